import { apiPaths } from '@/constants/apiPaths';
import { Constant } from '@/constants/constant';
import { callApi } from '@/core/api/callApi';
import { watchSignIn } from '@/core/store/signIn';
import type { AppThunk } from '@/core/store/types';
import { type SquareNotice, updateSquareMessage } from '@/socialData/conversationStore';
import { getFeedCountParams } from '@/socialData/localDatabase';
import { shownConversations } from '@/socialData/state/selectors';
import { updateMessageCount } from './messageCountActions';

declare global {
  interface Endpoints {
    [apiPaths.API_FEED_NOTI_COUNT]: { body: Todo; data: Todo; others: Todo };
  }
}

/** Asks how many likes, comments, followers and mentions the user has not seen. */
export const countFeedNotices =
  (onCounted?: () => void, done?: () => void, fail?: () => void): AppThunk =>
  async (dispatch, getState) => {
    const isSameUser = watchSignIn(getState);
    const body = await getFeedCountParams();
    if (!isSameUser()) return;
    dispatch(
      callApi({
        api: apiPaths.API_FEED_NOTI_COUNT,
        method: 'GET',
        body,
        done,
        ...(fail && { fail }),
        success: (response) => {
          if (!isSameUser()) return;
          dispatch(onGetFeedNotifySuccess(response));
          onCounted?.();
        },
      }),
    );
  };

/** For the square, where the counts only come along with a list. */
export const countFeedNoticesSilently = () => countFeedNotices(undefined, undefined, () => {});

const noticeRows: { readonly [type: string]: string | undefined } = {
  1: Constant.SQUARE_MESSAGE_LIKE_ID,
  2: Constant.SQUARE_MESSAGE_COMMENTED_ID,
  3: Constant.SQUARE_MESSAGE_FOLLWOER_ID,
  4: Constant.SQUARE_MESSAGE_AT_ID,
};

/** Takes the counts of unseen feed notices into the feed and into the conversation list. */
export const onGetFeedNotifySuccess =
  (response: { data?: unknown }): AppThunk =>
  (dispatch, getState) => {
    dispatch(updateMessageCount(response));
    const counts: ({ type?: string | number } | null)[] = Array.isArray(response.data) ? response.data : [];
    if (counts.length === 0) return;
    const notices = counts.flatMap((count): SquareNotice[] => {
      const id = noticeRows[count?.type ?? ''];
      return id ? [{ ...(count as object), id }] : [];
    });
    dispatch(updateSquareMessage(notices, shownConversations(getState())));
  };
