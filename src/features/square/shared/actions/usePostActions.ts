import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { askForText } from '@/core/host/askForText';
import { rnStartCommentShare, rnSubjectShare } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { takeSoundTurn } from '@/core/platform/soundTurn';
import { useAppDispatch, useAppStore } from '@/core/store/connect';
import { pressInPlace } from '@/core/utils/press';
import type { HandleData } from '@/features/square/state/momentActions';
import { isVideoPost, posterOf } from '@/features/square/state/postKinds';
import {
  likePost,
  removeFavorite,
  submitComment,
  toggleFavorite,
  toggleFollow,
} from '@/features/square/state/postRequests';
import type { Subject } from '@/features/square/state/records';
import { shareChannelKeys } from '@/ui/dialog/shareSheet/shareChannels';
import { useEvent } from '@/ui/hooks/useEvent';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import type { InlinePlayer } from '../cell/types';
import { PLAYER_OPENED } from '../youtube/SquareCellYoutube';
import { copyLink, openPost, openVideo, playMusic, sendGift } from './hostActions';
import { menuViewerOf, postMenu } from './postMenu';
import { operationsAfterClose, operationsAtTap } from './postOperations';
import { postScreens } from './postScreens';
import type { PostActionOptions, PostActions, PostDialog, PostDialogsHandle } from './types';
import { useShare } from './useShare';

export type { PostActionOptions, PostActions, PostListHandle } from './types';

/**
 * All that can be done with the posts of a screen. The object never changes; the screen draws `PostDialogs`
 * with it, last, so that an open dialog redraws no list.
 */
export function usePostActions(options: PostActionOptions): PostActions {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const withAccount = useTouristGate();
  const getOptions = useEvent(() => options);
  const prepareShare = useShare(options);
  const dialogs = useRef<PostDialogsHandle>(null);

  const [actions] = useState((): PostActions => {
    const { screenName } = options;
    const screen = postScreens[screenName];
    const open = (dialog: PostDialog) => dialogs.current?.open(dialog);
    const onThisPage = (handle: HandleData) => ({ ...handle, pageKey: getOptions().pageKey });
    const gated =
      <Args extends unknown[]>(action: (...args: Args) => void) =>
      (...args: Args) =>
        withAccount(() => action(...args));

    const openSheet = (handle: HandleData, view: View | null | undefined, operations: readonly string[]) => {
      const scene = () => ({ target: onThisPage(handle), options: getOptions(), dispatch, open });
      const share = prepareShare({
        view,
        bringToTop: (offset) => getOptions().list?.()?.scrollToPost(handle.item._id, offset) ?? false,
        send: (channel, frame) => rnStartCommentShare(handle, channel, frame),
      });
      open({
        dialog: 'share',
        post: handle.item,
        operations,
        onChoose: (key) => operationsAtTap[key]?.(scene()),
        onClosed: (key) => (key in operationsAfterClose ? operationsAfterClose[key]?.(scene()) : share(key)),
      });
    };

    const shareTopic = (subject: Subject, view?: View | null) =>
      open({
        dialog: 'share',
        operations: [shareChannelKeys.copy_link],
        onChoose: (key) => {
          if (key === shareChannelKeys.copy_link) copyLink(`/share/topic?topic_id=${subject.id ?? ''}`);
        },
        onClosed: prepareShare({
          view,
          bringToTop: () => {
            getOptions().list?.()?.scrollToOffset(0);
            return true;
          },
          send: (channel, frame) => rnSubjectShare(subject, channel, frame),
        }),
      });

    const comment = (handle: HandleData) => {
      if (isVideoPost(handle.item) && !screen.commentsOnVideos)
        return dispatch(openVideo(handle.item, screenName, true));
      askForText(tranlationText('评论') + (posterOf(handle.item)?.name ?? ''), (typed) =>
        dispatch(submitComment(onThisPage(handle), typed, getOptions().onCommented)),
      );
    };

    const follow = (target: HandleData) => {
      const userId = posterOf(target.item)?.user_id;
      if (target.item.concerned) open({ dialog: 'unfollow', target });
      else if (userId) dispatch(toggleFollow({ userId }));
    };

    let playing: InlinePlayer | undefined;
    const closeVideo = () => {
      playing?.removeYoutubeIframe();
      playing = undefined;
    };

    return {
      cell: {
        onPressCell(handle) {
          getOptions().onOpen?.();
          dispatch(openPost(handle, screenName));
        },
        onPressMore: gated((handle, view, isIgnorable) => {
          const place = { screenName, isOwnPage: getOptions().isOwnPage, isIgnorable };
          openSheet(handle, view, postMenu(handle.item, menuViewerOf(store.getState()), place));
        }),
        onPressShare: gated((handle, view) => openSheet(handle, view, [])),
        onPressMessage: gated(comment),
        onPressPraise: gated((handle) => dispatch(likePost(onThisPage(handle)))),
        onPressCollect: gated((handle) => dispatch(toggleFavorite(onThisPage(handle)))),
        onPressGift: gated(({ item }) => sendGift(item, screenName)),
        onPressConcernButton: screen.unfollowOption ? gated(follow) : undefined,
        onPressRemoveFavorite: screen.showsFavorites
          ? gated((post) => pressInPlace(() => dispatch(removeFavorite(post))))
          : undefined,
        playMusic: (post) => dispatch(playMusic(post)),
        onYoutubeStateChange(state, post, player) {
          if (state !== PLAYER_OPENED) return;
          if (playing !== player) closeVideo();
          playing = player;
          takeSoundTurn(closeVideo);
          getOptions().onVideoPlay?.(post);
        },
      },
      report: gated((target) => open({ dialog: 'report', target })),
      shareTopic: gated(shareTopic),
      chooseChannel: gated((share) => open({ dialog: 'share', operations: [], onClosed: share })),
      closeVideo,
      dialogs,
      getOptions,
    };
  });
  return actions;
}
