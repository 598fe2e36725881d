import { actionType } from '@/constants/actionTypes';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { apiPaths } from '@/constants/apiPaths';
import type { ApiFailure, ResponseOf } from '@/core/api/apiTypes';
import { callApi } from '@/core/api/callApi';
import { callOnce } from '@/core/api/callOnce';
import { failureText } from '@/core/api/failureText';
import type { TypedText } from '@/core/host/askForText';
import { sendMessage, showToast, shushuReport } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { clipboard } from '@/core/platform/clipboard';
import type { AppThunk } from '@/core/store/types';
import {
  deleteOneMoment,
  type HandleData,
  updateMomentConcernOneStatus,
  updateMomentFavoriteStatus,
  updateMomentPraiseStatus,
  updateMomentShowedTo,
} from './momentActions';
import { updateMomentLikeComment } from './momentDetailActions';
import type { NewComment, OfComment, OfPost } from './postEndpoints';
import { isSongPost, isVideoPost } from './postKinds';
import type { Moment } from './records';
import { addIgonreRecommend, updateFeedSelfSetTopStatus } from './squareActions';

/**
 * What a reader or an author can do with a post. Each request keeps the post that it was sent for, and the lists
 * change only when the server has agreed. What flips a mark is sent once at a time: a second success would flip it back.
 */

export const likePost =
  (handle: HandleData): AppThunk =>
  (dispatch) => {
    const { _id, is_liked, anonymous } = handle.item;
    const likeApi = anonymous ? apiPaths.API_TREE_HOLE_LIKE_POST : apiPaths.API_LIKE_USER;
    dispatch(
      callOnce(`like:${_id}`, {
        api: is_liked ? apiPaths.API_REMOVE_LIKE_USER : likeApi,
        body: { post_id: _id },
        noRepeat: true,
        success: () => dispatch(updateMomentPraiseStatus({ data: handle })),
      }),
    );
  };

/** The host's input can't be opened with a text, so the clipboard is the only way back into it. */
async function keepUnsent(text: string, failure: ApiFailure | undefined): Promise<void> {
  const reason = tranlationText(failureText(failure, '发送失败'));
  const isKept = await clipboard.copy(text);
  showToast(isKept ? `${reason}\n${tranlationText('评论内容已复制，可粘贴后重发')}` : reason);
}

/** Sends a comment on a post, or a reply to a comment. */
export const sendComment =
  (
    target: (OfPost | OfComment) & { anonymous: boolean },
    { text, mentions }: TypedText,
    onSent: (comment: NewComment | undefined) => void,
  ): AppThunk =>
  (dispatch) => {
    if (!text) return toast('发送内容为空');
    const { anonymous, ...id } = target;
    dispatch(
      callApi({
        api: anonymous ? apiPaths.API_MOMENT_TREE_HOLE_ADD_COMMENT : apiPaths.API_MOMENT_ADD_COMMENT,
        body: { ...id, text, mentions },
        noRepeat: true,
        success: ({ data }: ResponseOf<typeof apiPaths.API_MOMENT_ADD_COMMENT>) => onSent(data),
        fail: (failure) => void keepUnsent(text, failure),
      }),
    );
  };

/** The lists count the comment and show it under the post. */
export const submitComment =
  (handle: HandleData, typed: TypedText, onCommented?: () => void): AppThunk =>
  (dispatch) => {
    const post_id = handle.item._id ?? '';
    const commentData = { post_id, text: typed.text, mentions: typed.mentions };
    const show = (comment?: NewComment) => {
      dispatch(updateMomentLikeComment({ ...comment, ...handle, commentData }));
      onCommented?.();
    };
    dispatch(sendComment({ post_id, anonymous: handle.item.anonymous }, typed, show));
  };

interface FollowTarget {
  userId: string;
  /** As the tapped button shows it. */
  isFollowed?: boolean | null;
  /** The card of recommended users that the button stands in. */
  feedId?: string | null;
  pageKey?: string;
}

export const toggleFollow =
  ({ userId, isFollowed, ...place }: FollowTarget): AppThunk =>
  (dispatch) => {
    dispatch(
      callOnce(`follow:${userId}`, {
        api: isFollowed ? apiPaths.API_MOMENT_REMOVE_FOLLOWER : apiPaths.API_MOMENT_ADD_FOLLOWER,
        body: { user_id: userId },
        noRepeat: true,
        success: () => {
          dispatch(updateMomentConcernOneStatus({ followId: userId, follows: !isFollowed, ...place }));
          if (!isFollowed) toast('关注成功');
        },
      }),
    );
  };

export const toggleFavorite =
  (handle: HandleData & { momentListType?: string }): AppThunk =>
  (dispatch) => {
    const { _id: post_id, is_favorite } = handle.item;
    if (isVideoPost(handle.item)) {
      const desc = is_favorite ? '取消收藏' : '收藏';
      shushuReport(analyticsEvents.EVENT_VIDEO_FAVORITE_COUNT, { post_id, app_square: '广场', desc });
    }
    dispatch(
      callOnce(`favorite:${post_id}`, {
        api: is_favorite ? apiPaths.API_REMOVE_FAVORITE : apiPaths.API_ADD_FAVORITE,
        body: { post_id },
        success: () => {
          toast(is_favorite ? '取消成功' : '收藏成功');
          dispatch(updateMomentFavoriteStatus({ data: handle }));
        },
      }),
    );
  };

/** For a favourite that its author has deleted. */
export const removeFavorite = ({ _id }: Moment) =>
  callApi({
    api: apiPaths.API_REMOVE_FAVORITE,
    body: { post_id: _id },
    noRepeat: true,
    loading: true,
    success: actionType.REMOVE_ONE_FAVORITE_MOMENT,
  });

export const deletePost =
  (
    handle: HandleData,
    { asAdministrator, onDeleted }: { asAdministrator?: boolean; onDeleted?: () => void } = {},
  ): AppThunk =>
  (dispatch) => {
    const post = handle.item;
    const success = () => {
      toast('删除成功');
      dispatch(deleteOneMoment(handle));
      // The host marks the recording that the song was made from as unpublished again.
      const audio = !asAdministrator && isSongPost(post) && post.audios?.[0];
      if (audio) {
        const params = { music_id: audio.local_id ?? '', option: 0 };
        sendMessage({ action: 'ACTION_CHANGE_MUSIC_STATE', params, type: 'RN_Native' });
      }
      onDeleted?.();
    };
    const api = asAdministrator ? apiPaths.API_FEED_OPERATOR_REMOVE : apiPaths.API_REMOVE_MOMENT;
    dispatch(callOnce(`delete:${post._id}`, { api, body: { post_id: post._id }, noRepeat: true, success }));
  };

export const changeVisibility =
  (handle: HandleData, showed_to: number, onChanged?: () => void): AppThunk =>
  (dispatch) =>
    dispatch(
      callApi({
        api: apiPaths.API_POST_CHANGE_SHOWED_TO,
        body: { post_id: handle.item._id, showed_to },
        success: () => {
          dispatch(updateMomentShowedTo({ ...handle, showed_to }));
          onChanged?.();
        },
        fail: (failure) => toast(failureText(failure, '请求失败')),
      }),
    );

/** Pins a post on its author's own page, or takes it off. */
export const pinOnOwnPage =
  ({ _id }: Moment, pins: boolean, onChanged?: () => void): AppThunk =>
  (dispatch) =>
    dispatch(
      callApi({
        api: pins ? apiPaths.API_FEED_POST_SELF_SET_UP : apiPaths.API_FEED_POST_SELF_CANCEL_UP,
        method: 'GET',
        body: { post_id: _id },
        success: () => {
          toast(pins ? '置顶成功' : '取消置顶成功');
          dispatch(updateFeedSelfSetTopStatus({ postId: _id ?? '', status: pins ? 1 : 0 }));
          onChanged?.();
        },
      }),
    );

/** The pinned post goes at once, whatever the server says. */
export const ignorePinnedPost =
  (handle: HandleData): AppThunk =>
  (dispatch) => {
    dispatch(addIgonreRecommend(handle));
    const body = { post_id: handle.item._id };
    dispatch(callApi({ api: apiPaths.API_IGNORE_MOMENT_SETTOP, body, noRepeat: true, success: () => {} }));
  };

/** Without `fail` a failure is a toast. */
export const countView = ({ _id }: Moment, fail?: () => void) =>
  callApi({
    api: apiPaths.API_FEED_VIEW_POST,
    body: { post_id: _id },
    success: () => {},
    ...(fail && { fail }),
  });
