import { useIsFocused } from '@react-navigation/native';
import { memo, useEffect, useImperativeHandle, useState } from 'react';
import { useIsRunning } from '@/core/api/useIsRunning';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { updateGiftPlayMap } from '@/core/store/state/giftManifestActions';
import { textOf } from '@/core/utils/values';
import { masterFeedSetTop } from '@/features/square/state/moderationRequests';
import { posterOf } from '@/features/square/state/postKinds';
import { ignorePinnedPost, toggleFollow } from '@/features/square/state/postRequests';
import { OptionModalView } from '@/ui/dialog/OptionModalView';
import { RnShareView } from '@/ui/dialog/shareSheet/RnShareView';
import { TcModal } from '@/ui/dialog/TcModal';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { useWhileVisible } from '@/ui/hooks/useScreenVisible';
import { SentGift } from '@/ui/hostViews/SentGift';
import { ExportView, reportTarget } from '../dialogs/ExportView';
import { SquareTopModal, type SquareTopModalProps } from '../dialogs/SquareTopModal';
import { postScreens } from './postScreens';
import type { PostActions, PostDialog } from './types';

/** The sheets and dialogs of `usePostActions`, one at a time, and the gift animation. */
export const PostDialogs = memo(function PostDialogs({ actions }: { actions: PostActions }) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { screenName } = actions.getOptions();
  useEffect(() => {
    if (!isFocused) return;
    return () => void dispatch(updateGiftPlayMap({ type: screenName }));
  }, [isFocused, screenName]);
  // A room, a chat or a video of the host covers it too.
  useWhileVisible(() => actions.closeVideo);

  return (
    <>
      <Dialogs actions={actions} />
      <SentGift from={screenName} />
    </>
  );
});

function Dialogs({ actions }: { actions: PostActions }) {
  const dispatch = useAppDispatch();
  const isAdministrator = useAppSelector((state) => state.configReducer.administrator);
  const afterClose = useAfterClose();
  /** A closed dialog's target stays: its choice may act after it has gone. */
  const [last, setLast] = useState<PostDialog>();
  const [isOpen, setOpen] = useState(false);
  const closing =
    <Choice,>(choose: (choice: Choice) => void) =>
    (choice: Choice) => {
      setOpen(false);
      choose(choice);
    };
  const open = (dialog: PostDialog) => {
    setLast(dialog);
    setOpen(true);
  };
  useImperativeHandle(actions.dialogs, () => ({ open }));

  const { screenName, listType } = actions.getOptions();
  const frameOf = (dialog: PostDialog['dialog']) => ({
    visible: isOpen && last?.dialog === dialog,
    onClose: () => setOpen(false),
  });
  const sheet = last?.dialog === 'share' ? last : undefined;
  const target = last?.dialog === 'share' ? undefined : last?.target;
  const poster = target && posterOf(target.item);
  const isReporting = useIsRunning(reportTarget(target?.item._id));

  const choose = closing((key: string) => {
    sheet?.onChoose?.(key);
    afterClose.hold(() => sheet?.onClosed(key));
  });
  const clickFollowOption = closing(() => {
    if (poster) dispatch(toggleFollow({ userId: poster.user_id, isFollowed: true }));
  });
  const clickRecommendModalOption = closing((index: number) => {
    if (!target) return;
    if (index === 0) dispatch(ignorePinnedPost(target));
    else afterClose.hold(() => open({ dialog: 'report', target }));
  });
  const pin: SquareTopModalProps['onPressRight'] = (minutes, intop, onRecommendPage, onlyInSubject) => {
    const subjectId = onlyInSubject ? actions.getOptions().subject?._id : null;
    if (target) dispatch(masterFeedSetTop(target.item, { minutes, intop, onRecommendPage, subjectId }));
  };

  return (
    <>
      <OptionModalView
        {...frameOf('unfollow')}
        title={`${tranlationText('取消关注')} ${textOf(poster?.name)} ？`}
        optionArray={[tranlationText(postScreens[screenName].unfollowOption)]}
        selectItemFunc={clickFollowOption}
      />
      <OptionModalView
        {...frameOf('ignore')}
        optionArray={['不再看到此条内容', '举报此条内容'].map(tranlationText)}
        selectItemFunc={clickRecommendModalOption}
        onAnimationEnd={afterClose.onAnimationEnd}
      />
      <TcModal {...frameOf('report')} isBusy={isReporting} avoidsKeyboard maskStyle={mask}>
        <ExportView
          data={target && { item: { _id: target.item._id, poster } }}
          cancelFunc={() => setOpen(false)}
        />
      </TcModal>
      <RnShareView
        {...frameOf('share')}
        handleData={{ item: sheet?.post }}
        operations={sheet?.operations.map((share_channel) => ({ share_channel }))}
        onPress={({ share_channel }) => choose(share_channel)}
        onAnimationEnd={(_key, isShown) => afterClose.onAnimationEnd(isShown)}
      />
      {isAdministrator ? <SquareTopModal {...frameOf('pin')} listType={listType} onPressRight={pin} /> : null}
    </>
  );
}

const mask = { backgroundColor: '#000' };
