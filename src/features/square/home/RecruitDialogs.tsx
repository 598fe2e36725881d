/*
 * Chooses between two dialogs for one activity, which a parent supplies through the ref's open
 * method. The activity in state is the only switch: null hides both dialogs, and otherwise
 * mayManageRecruit decides which one shows.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { useIsRunning } from '@/core/api/useIsRunning';
import { useAppDispatch } from '@/core/store/connect';
import { ApplyRecruitModal } from '@/features/activity/shared/ApplyRecruitModal';
import { RecruitUserListModal } from '@/features/activity/shared/RecruitUserListModal';
import type { Activity } from '@/features/activity/state/Activity';
import {
  mayManageRecruit,
  type RecruitOffer,
  signUpRecruit,
  signUpTarget,
} from '@/features/activity/state/participation';
import { useAfterClose } from '@/ui/dialog/useAfterClose';

export interface RecruitDialogsHandle {
  open(activity: Activity): void;
}

/** Who may manage an activity's recruitment sees its applicants; anybody else can sign up. */
export function RecruitDialogs({ ref }: { ref: Ref<RecruitDialogsHandle> }) {
  const dispatch = useAppDispatch();
  const [activity, setActivity] = useState<Activity | null>(null);
  // The state setter serves as open directly. React keeps it the same across renders, so the
  // handle never needs rebuilding.
  useImperativeHandle(ref, () => ({ open: setActivity }), []);
  const close = () => setActivity(null);
  const manages = activity !== null && mayManageRecruit(activity);

  // The busy state follows the request belonging to this activity's id, not a flag kept here.
  const isSending = useIsRunning(signUpTarget(activity?._id));
  const afterClose = useAfterClose();
  const signUp = (offer: RecruitOffer) => {
    if (!activity) return;
    dispatch(
      signUpRecruit(activity, offer, (openChat) => {
        // The dialog stays open until signUpRecruit calls back. The chat is held before closing,
        // so that it opens once the dialog's animation has ended.
        afterClose.hold(openChat);
        close();
      }),
    );
  };

  return (
    <>
      <ApplyRecruitModal
        visible={activity !== null && !manages}
        recruitTypes={activity?.recruit_info?.type}
        isBusy={isSending}
        confirmFunc={signUp}
        cancelFunc={close}
        onAnimationEnd={afterClose.onAnimationEnd}
      />
      <RecruitUserListModal visible={manages} activityId={activity?._id} cancelFunc={close} />
    </>
  );
}
