/*
 * Runs the menu for another user: a sheet of options, then a removal, report or remark dialog, or
 * a direct request. One open state names the dialog on show, and a step that leads from the sheet
 * to a dialog is held until the sheet has finished closing. Blocking and removing a friend hand
 * closePage to their requests, so that success there ends the page.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { useIsRunning } from '@/core/api/useIsRunning';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { ExportView } from '@/features/square/shared/dialogs/ExportView';
import { OptionModalView } from '@/ui/dialog/OptionModalView';
import { RemindModal } from '@/ui/dialog/RemindModal';
import { TcModal } from '@/ui/dialog/TcModal';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useOverride } from '../useOverride';
import type { Profile } from '../useProfileUser';
import {
  apiBlockUser,
  apiDeleteFriend,
  apiReport,
  apiSetRemark,
  apiTopStatus,
  getReportInfo,
  userReportTarget,
} from './friendRequests';
import { type MoreOption, moreOptions } from './moreOptions';
import { type RemarkOutcome, RemarksNameModal } from './RemarksNameModal';

export interface MoreActionsHandle {
  showActionMoreView(): void;
}

interface MoreActionsProps {
  ref: Ref<MoreActionsHandle>;
  profile: Profile;
  remark: string;
  /** The page shows a remark before the service has taken it. */
  showRemark: (remark: string) => void;
}

/**
 * A single value of this type, or null, is held at a time, so two of these dialogs are never open
 * together.
 */
type Dialog = 'sheet' | 'removeContact' | 'reportContact' | 'remarkContact';

/** The sheet behind another user's three dots, and the dialogs that it leads to. */
export function MoreActions({ ref, profile: { id, user, merged }, remark, showRemark }: MoreActionsProps) {
  const dispatch = useAppDispatch();
  const closePage = useCloseSelf();
  const isTourist = useAppSelector(({ userInfoReducer }) => userInfoReducer.isTourist);
  const reportTypes = useAppSelector(({ configReducer }) => configReducer.reportTypes);
  // The pin state starts from the store's inTops; togglePin sets the new value from the callback
  // of its request, not at the tap.
  const [isPinned, setPinned] = useOverride(
    useAppSelector(({ friendReducer }) => !!friendReducer.inTops[id]),
  );
  const [open, setOpen] = useState<Dialog | null>(null);
  // Marks the report dialog busy while the report on this user is running. That dialog passes
  // close to apiReport instead of closing at the tap.
  const isReporting = useIsRunning(userReportTarget(id));
  const afterSheet = useAfterClose();
  // The empty list is enough because a state setter keeps its identity between draws.
  useImperativeHandle(ref, () => ({ showActionMoreView: () => setOpen('sheet') }), []);

  const close = () => setOpen(null);
  const togglePin = () => dispatch(apiTopStatus(id, !isPinned, () => setPinned(!isPinned)));
  // The keys are the untranslated option labels, and the Record type demands an action for each
  // MoreOption. Both pin labels share togglePin, since it works out the direction from isPinned.
  const actions: Record<MoreOption, () => void> = {
    解除好友关系: () => afterSheet.hold(() => setOpen('removeContact')),
    拉黑: () => dispatch(apiBlockUser(id, closePage)),
    举报: () =>
      afterSheet.hold(() => {
        // The dialog can open before the answer is in: it reads reportTypes from the store and
        // draws again when they change.
        dispatch(getReportInfo());
        setOpen('reportContact');
      }),
    修改备注: () => afterSheet.hold(() => setOpen('remarkContact')),
    置顶: togglePin,
    取消置顶: togglePin,
  };

  // A tourist gets the options for null, whatever merged holds.
  const options = moreOptions(isTourist ? null : merged, isPinned);
  // The index fits because the sheet shows these same options in the same order, only translated.
  // Closing comes first, as the held actions wait for the end of that animation. An index without
  // an option, or a missing user, only closes the sheet.
  const clickOptionItem = (index: number) => {
    close();
    const option = options[index];
    if (user && option) actions[option]();
  };

  // 'cancle' changes nothing and 'reset' becomes an empty remark. The page shows the new text
  // first, and the callback restores the one from this draw: going from "A" to "B" shows "B", then
  // "A" again if the callback runs.
  const changeRemarks = (kind: RemarkOutcome, text: string) => {
    if (kind === 'cancle') return;
    const next = kind === 'remarks' ? text : '';
    showRemark(next);
    dispatch(apiSetRemark(id, next, () => showRemark(remark)));
  };

  return (
    <>
      <OptionModalView
        visible={open === 'sheet'}
        optionArray={options.map(tranlationText)}
        selectItemFunc={clickOptionItem}
        onClose={close}
        onAnimationEnd={afterSheet.onAnimationEnd}
      />
      <RemindModal
        visible={open === 'removeContact'}
        remindText={tranlationText('你确定要删除该好友吗？')}
        leftButtonText={tranlationText('取消')}
        rightButtonText={tranlationText('删除')}
        rightButtonOnpress={() => dispatch(apiDeleteFriend(id, closePage))}
        onClose={close}
      />
      <TcModal
        visible={open === 'reportContact'}
        isBusy={isReporting}
        avoidsKeyboard
        haveMask={false}
        onClose={close}
      >
        <ExportView
          exportOptions={reportTypes}
          data={{ item: { poster: { name: user?.name ?? '' } } }}
          onPressReport={(report) => dispatch(apiReport({ ...report, user_id: id }, close))}
          cancelFunc={close}
        />
      </TcModal>
      <RemarksNameModal
        visible={open === 'remarkContact'}
        remarksName={remark}
        onChangeRemarks={changeRemarks}
        onClose={close}
      />
    </>
  );
}
