/*
 * Shows one of two dialogs about an activity's recruitment, opened by the parent through the ref.
 * A single state value drives both: null closes them, and for an activity mayManageRecruit decides
 * between the list of applicants and the form for signing up.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { ApplyRecruitModal } from '@/activity/shared/ApplyRecruitModal';
import { RecruitUserListModal } from '@/activity/shared/RecruitUserListModal';
import type { Activity } from '@/activity/state/Activity';
import { mayManageRecruit, signUpRecruit } from '@/activity/state/participation';
import { useAppDispatch } from '@/store/connect';

export interface RecruitDialogsHandle {
  open(activity: Activity): void;
}

/** Who may manage an activity's recruitment sees its applicants; anybody else can sign up. */
export function RecruitDialogs({ ref }: { ref: Ref<RecruitDialogsHandle> }) {
  const dispatch = useAppDispatch();
  const [activity, setActivity] = useState<Activity | null>(null);
  // A state setter keeps its identity, so the handle can be built once.
  useImperativeHandle(ref, () => ({ open: setActivity }), []);
  const close = () => setActivity(null);
  const manages = activity !== null && mayManageRecruit(activity);
  // The callback given to signUpRecruit closes the form only if the same activity is still open:
  // if the one for A runs after B was opened, B stays.
  return (
    <>
      <ApplyRecruitModal
        visible={activity !== null && !manages}
        recruitTypes={activity?.recruit_info?.type}
        confirmFunc={(offer) =>
          activity &&
          dispatch(
            signUpRecruit(activity, offer, () => setActivity((open) => (open === activity ? null : open))),
          )
        }
        cancelFunc={close}
      />
      <RecruitUserListModal visible={manages} activityId={activity?._id} cancelFunc={close} />
    </>
  );
}
