/*
 * Builds the requests that a post makes about itself and its poster. Both functions return what
 * `callApi` builds, which the caller has to dispatch.
 */
import { callApi } from '@/actions/callApi';
import { apiPaths } from '@/constants/apiPaths';
import { updateMomentConcernOneStatus } from '@/square/state/momentActions';
import type { Moment } from '@/square/state/records';
import type { AppDispatch } from '@/store/types';
import { showToast } from '@/support/common/rnToNativeUtils';
import { tranlationText } from '@/utils/tranlation';

export const countView = ({ _id }: Moment) =>
  callApi({ api: apiPaths.API_FEED_VIEW_POST, body: { post_id: _id }, success: () => {} });

/**
 * `dispatch` is needed here only for the follow-up action after the answer.
 */
export const followPoster = (userId: string, dispatch: AppDispatch, done: () => void) =>
  callApi({
    api: apiPaths.API_FOLLOWER_USER,
    body: { user_id: userId },
    noRepeat: true,
    // Posts are marked and the toast appears only after the server has accepted the follow, so a
    // failure leaves the store as it was.
    success: () => {
      dispatch(updateMomentConcernOneStatus({ followId: userId }));
      showToast(tranlationText('关注成功'));
    },
    done,
  });
