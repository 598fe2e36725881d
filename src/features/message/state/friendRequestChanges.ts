/*
 * Carries out what the user does with friend requests: seeing them, accepting them or refusing
 * them. A decision goes to the server first; its success then changes the store and calls
 * `onDecided`. `decisions` pairs each endpoint with the action that repeats its effect in the
 * store, for one request and for several. Seeing them works the other way round: the store changes
 * at once and the device's record follows.
 */
import { analyticsEvents } from '@/constants/analyticsEvents';
import { apiPaths } from '@/constants/apiPaths';
import { storageKeys } from '@/constants/storageKeys';
import type { ApiResponse } from '@/core/api/callApi';
import { callOnce } from '@/core/api/callOnce';
import { adjustReport, showToast, shushuReport } from '@/core/host/rnToNativeUtils';
import { DB } from '@/core/storage';
import type { AppThunk } from '@/core/store/types';
import { userIdOf } from '@/socialData/state/selectors';
import {
  acceptFriendListRequest,
  acceptFriendRequest,
  refuseFriendListRequest,
  refuseFriendRequest,
  updateriendRequestServerTime,
} from './friendRequestActions';

declare global {
  interface Endpoints {
    [apiPaths.API_ACCEPT_FRIEND]: { body: { friend_id: string } };
    [apiPaths.API_ACCEPT_FRIENDS]: { body: { friend_ids: string } };
    [apiPaths.API_REJECT_FRIEND]: { body: { friend_id: string } };
    [apiPaths.API_REJECT_FRIENDS]: { body: { friend_ids: string } };
  }
}

/** The attribution service's token for a new friendship. */
const ACCEPT_EVENT = 'g3hpxe';

/** Requests up to this time no longer count as new. Without a time the marks stay. */
export const markRequestsSeen =
  (serverTime: number | undefined): AppThunk =>
  async (dispatch, getState) => {
    // A time of 0 counts as none, too.
    if (!serverTime) return;
    // Read before the first `await`, so that the mark is stored for the user who looked, even if
    // another signs in meanwhile.
    const userId = userIdOf(getState());
    dispatch(updateriendRequestServerTime({ serverTime, resetCount: true }));
    const key = storageKeys.REQUEST_FRIEND_SERVER_DATA;
    const marks = await DB.get<Record<string, object | undefined>>(key).catch(() => null);
    // A failed read gives null and ends here. All users share one record under this key, so
    // writing without it would drop the marks of the others.
    if (!marks?.[userId]) return;
    // The two spreads keep the other users' entries and this user's other fields; only
    // `serverTime` changes.
    await DB.put(key, { ...marks, [userId]: { ...marks[userId], serverTime } }).catch(() => {});
  };

export type Decision = 'accept' | 'refuse';

const decisions = {
  accept: {
    word: '同意',
    one: { api: apiPaths.API_ACCEPT_FRIEND, action: acceptFriendRequest },
    several: { api: apiPaths.API_ACCEPT_FRIENDS, action: acceptFriendListRequest },
  },
  refuse: {
    word: '拒绝',
    one: { api: apiPaths.API_REJECT_FRIEND, action: refuseFriendRequest },
    several: { api: apiPaths.API_REJECT_FRIENDS, action: refuseFriendListRequest },
  },
};

export const decideRequest =
  (decision: Decision, id: string, onDecided: () => void): AppThunk =>
  (dispatch) => {
    const { word, one } = decisions[decision];
    const success = ({ message }: ApiResponse) => {
      // The store changes before `onDecided` runs, so the caller already finds the new list there.
      dispatch(one.action({ id }));
      if (decision === 'accept') adjustReport(ACCEPT_EVENT, { code: ACCEPT_EVENT });
      if (message) showToast(message);
      shushuReport(analyticsEvents.EVENT_FRIEND_REQUEST_DEAL_WITH, {
        decide_result: word,
        scene: '申请列表',
      });
      onDecided();
    };
    // The key names the request and not the decision: accepting and refusing the same id share one
    // key, while two different requests have separate ones.
    dispatch(
      callOnce(`friendRequest:${id}`, { api: one.api, body: { friend_id: id }, loading: true, success }),
    );
  };

export const decideRequests =
  (decision: Decision, ids: readonly string[], onDecided: () => void): AppThunk =>
  (dispatch) => {
    const { api, action } = decisions[decision].several;
    const success = () => {
      dispatch(action({ ids }));
      onDecided();
    };
    // One fixed key for whatever ids are chosen. They travel as a single string: `['a', 'b']`
    // becomes "a,b".
    dispatch(
      callOnce('friendRequests', { api, body: { friend_ids: ids.join(',') }, loading: true, success }),
    );
  };
