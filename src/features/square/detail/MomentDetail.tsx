/*
 * Renders one post page from route params. The page hook loads the post and its lists, the post
 * actions call back into it to reload comments, and the comment actions build on both. All three
 * hooks get the route key, which keeps the state of several open pages apart. A private song takes
 * its own branch: publish buttons and two dialogs replace the comment bar, and the local
 * songDialog state decides which of those dialogs is visible.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { storageKeys } from '@/constants/storageKeys';
import { tranlationText } from '@/core/language/tranlation';
import type { ScreenProps } from '@/core/routing/routes';
import { DB } from '@/core/storage';
import { useAppStore } from '@/core/store/connect';
import { isTrue } from '@/core/utils/values';
import { takePlace } from '@/features/square/compose/writing/place';
import { PostDialogs } from '@/features/square/shared/actions/PostDialogs';
import { usePostActions } from '@/features/square/shared/actions/usePostActions';
import { readPost } from '@/features/square/shared/readPost';
import { SimulateModal } from '@/features/square/shared/SimulateModal';
import { SquareModal } from '@/features/square/shared/SquareModal';
import { updateEditMomentData } from '@/features/square/state/momentEditActions';
import { showedTo } from '@/features/square/state/postKinds';
import { changeVisibility } from '@/features/square/state/postRequests';
import type { Moment } from '@/features/square/state/records';
import { OptionModalView } from '@/ui/dialog/OptionModalView';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useControllerSwitch } from '@/ui/hooks/useControllerSwitch';
import { useMount } from '@/ui/hooks/useMount';
import { useOnRefocus } from '@/ui/hooks/useOnRefocus';
import { EmptyView } from '@/ui/list/EmptyView';
import { FailedFace, LoadingFace } from '@/ui/list/faces';
import { PageHeader } from '@/ui/page/PageHeader';
import { colors } from '@/ui/theme/theme';
import { CommentBottom } from './CommentBottom';
import { DetailList } from './DetailList';
import { isPrivateSong } from './detailTabs';
import { PublishView } from './PublishView';
import { useCommentActions } from './useCommentActions';
import { useDetailPage } from './useDetailPage';

declare global {
  interface RouteParams {
    /** Takes the post, or only its id. */
    MomentDetail: {
      item?: Moment;
      /**
       * Wins over the id inside `item` when both are given; null or an empty string falls back to
       * the item's id.
       */
      postId?: string | null;
      /** Opens the input for a comment at once. */
      needReply?: boolean;
      /**
       * Goes unchanged to useControllerSwitch, whose returned function runs when the header's left
       * button is pressed.
       */
      switch_controller?: string;
      /** Callers pass these two along; the page needs neither. */
      index?: number;
      poster?: { user_id?: string | null };
    };
  }
}

/** A post with its comments, likes, gifts and viewers. Several of these pages can be open at once. */
export default function MomentDetail({ route: { key: pageKey, params = {} } }: ScreenProps<'MomentDetail'>) {
  const { dispatch, getState } = useAppStore();
  const closeSelf = useCloseSelf();
  const switchBack = useControllerSwitch(params.switch_controller);
  const item = readPost(params.item);
  // The final `|| undefined` turns a null or empty id into a missing one, the case in which the
  // request builders return null and ask the server for nothing.
  const page = useDetailPage({ pageKey, postId: params.postId || item?._id || undefined }, item);
  const actions = usePostActions({
    screenName: 'MomentDetail',
    pageKey,
    onCommented: page.reloadComments,
    onDeleted: closeSelf,
  });
  const comments = useCommentActions(page, pageKey, actions);
  // One value for both dialogs, so publishing and editing can't be open together; null means
  // neither is.
  const [songDialog, setSongDialog] = useState<'publish' | 'edit' | null>(null);
  const closeSongDialog = () => setSongDialog(null);

  useMount(() => {
    const needReply = isTrue(params.needReply);
    // Works from the route's `item`, not the loaded post: a page opened with only a postId and
    // needReply doesn't open the input here. Tourists are skipped as well.
    if (needReply && item && !getState().userInfoReducer.isTourist)
      actions.cell.onPressMessage({ item, needReply });
  });

  const { post } = page;
  // Undefined both while the post is missing and when it isn't a private song, so the code below
  // tests this one value instead of repeating the check.
  const song = post && isPrivateSong(post) ? post : undefined;
  // Also tests `song`, so once the post stops being a private song the page no longer counts as
  // editing, even if songDialog still says 'edit'.
  const isEditing = Boolean(song) && songDialog === 'edit';
  // A place that the song's form doesn't take must not turn up in the next post.
  useOnRefocus(() => {
    if (!isEditing) takePlace();
  });
  const sendMoment = (published: Moment) => {
    closeSongDialog();
    // Handed over as a function, so the write happens when changeVisibility calls it, not at the
    // press. The catch keeps a failed write from becoming an unhandled rejection.
    const tellOwnPage = () => DB.put(storageKeys.REFRESH_MOMENT, 'true').catch(() => {});
    dispatch(changeVisibility({ item: published, pageKey }, showedTo.everyone, tellOwnPage));
  };
  const publishView = song && (
    <PublishView
      onPressPublish={() => setSongDialog('publish')}
      onPressShare={() => actions.cell.onPressShare({ item: song })}
      onPressEdit={() => {
        // The song has to be in the store before the form shows, because SimulateModal receives no
        // post through its props.
        dispatch(updateEditMomentData(song));
        setSongDialog('edit');
      }}
    />
  );

  // A post at hand wins over every load state, so its content stays up during a reload or after a
  // failure. Without one the order matters: first load, then unreachable with a retry, and only
  // what remains is shown as deleted.
  return (
    <View style={styles.page}>
      <PageHeader
        title={tranlationText('动态正文')}
        onPressLeft={() => {
          // Only this way out runs switchBack; after a deletion the page closes through closeSelf
          // alone.
          switchBack();
          closeSelf();
        }}
      />
      {post ? (
        <DetailList {...{ post, page, actions, publishView }} comments={comments.callbacks} />
      ) : page.firstLoad ? (
        <LoadingFace />
      ) : page.isUnreachable ? (
        <FailedFace onRetry={() => page.refreshReplyList(false)} />
      ) : (
        <EmptyView nullText={tranlationText('动态已被删除~')} />
      )}
      {post && !song ? (
        <CommentBottom
          parised={post.is_liked}
          anonymous={post.anonymous}
          onPressMessage={() => actions.cell.onPressMessage({ item: post, needReply: true })}
          onPressPraise={() => actions.cell.onPressPraise({ item: post })}
          onPressGift={() => actions.cell.onPressGift({ item: post })}
        />
      ) : null}
      <OptionModalView {...comments.sheet} />
      {song ? (
        <>
          <SquareModal
            visible={songDialog === 'publish'}
            remindText={tranlationText('确定要发布到广场')}
            rightButtonOnpress={() => sendMoment(song)}
            onClose={closeSongDialog}
          />
          <SimulateModal visible={isEditing} onClose={closeSongDialog} />
        </>
      ) : null}
      <PostDialogs actions={actions} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.card } });
