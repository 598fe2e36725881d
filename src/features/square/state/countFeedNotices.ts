import { apiPaths } from '@/constants/apiPaths';
import { Constant } from '@/constants/constant';
import { callApi, type RequestOptions } from '@/core/api/callApi';
import { type RefreshWork, runRefresh } from '@/core/api/refresh';
import { watchSignIn } from '@/core/store/signIn';
import type { AppThunk } from '@/core/store/types';
import { isSameValue } from '@/core/utils/isSameValue';
import { type SquareNotice, updateSquareMessage } from '@/socialData/conversationStore';
import { type FeedCountParams, feedReadMarks, getFeedCountParams } from '@/socialData/localDatabase';
import { type CountsAnswer, type NoticeCount, updateMessageCount } from './messageCountActions';

declare global {
  interface Endpoints {
    [apiPaths.API_FEED_NOTI_COUNT]: { body: FeedCountParams; data: NoticeCount[] | null };
  }
}

interface Callbacks extends Pick<RequestOptions, 'done' | 'fail'> {
  onCounted?: () => void;
  isNewest?: () => boolean;
}

/**
 * Asks how many likes, comments, followers and mentions the user has not seen. Counts from before the user read some
 * would bring the badge back: then they are asked for again.
 */
export const countFeedNotices =
  (callbacks: Callbacks = {}): AppThunk =>
  async (dispatch, getState) => {
    const isSameUser = watchSignIn(getState);
    const body = await getFeedCountParams();
    if (!isSameUser()) return;
    const { onCounted, isNewest = () => true, fail, done } = callbacks;
    let isOutdated = false;
    dispatch(
      callApi({
        api: apiPaths.API_FEED_NOTI_COUNT,
        method: 'GET',
        body,
        fail,
        success: (response) => {
          if (!isSameUser() || !isNewest()) return;
          isOutdated = !isSameValue(feedReadMarks(), body);
          if (isOutdated) return;
          dispatch(onGetFeedNotifySuccess(response));
          onCounted?.();
        },
        done: (isAnswered) => {
          if (isOutdated) dispatch(countFeedNotices(callbacks));
          else done?.(isAnswered);
        },
      }),
    );
  };

/** For whoever only wants the counts to be right. Nobody waits for it, so it fails silently. */
export const refreshFeedNotices = (): AppThunk => (dispatch) => {
  const count: RefreshWork = (done, isNewest) =>
    dispatch(countFeedNotices({ fail: () => {}, done, isNewest }));
  dispatch(runRefresh('feed notices', count));
};

const noticeRows: { readonly [type: string]: string | undefined } = {
  1: Constant.SQUARE_MESSAGE_LIKE_ID,
  2: Constant.SQUARE_MESSAGE_COMMENTED_ID,
  3: Constant.SQUARE_MESSAGE_FOLLWOER_ID,
  4: Constant.SQUARE_MESSAGE_AT_ID,
};

/** Takes the counts of unseen feed notices into the feed and into the conversation list. */
export const onGetFeedNotifySuccess =
  (response: CountsAnswer): AppThunk =>
  (dispatch) => {
    dispatch(updateMessageCount(response));
    const counts = Array.isArray(response.data) ? response.data : [];
    if (counts.length === 0) return;
    const notices = counts.flatMap((count): SquareNotice[] => {
      const id = noticeRows[count?.type ?? ''];
      return id ? [{ ...count, id }] : [];
    });
    dispatch(updateSquareMessage(notices));
  };
