import { apiPaths } from '@/constants/apiPaths';
import { storageKeys } from '@/constants/storageKeys';
import { callApi } from '@/core/api/callApi';
import { type RefreshWork, runRefresh } from '@/core/api/refresh';
import { DB } from '@/core/storage';
import { watchSignIn } from '@/core/store/signIn';
import type { AppThunk } from '@/core/store/types';
import { userIdOf } from '@/socialData/state/selectors';
import { getFriendRequest, updateriendRequestServerTime } from './friendRequestActions';

/** By user id: the server's time when the user last looked at the requests. */
type SeenTimes = Record<string, { serverTime?: number } | undefined>;

/**
 * Puts the newest friend requests before those that a page has loaded on to, and counts those that the user has not
 * seen. An answer from before a refusal would bring that request back, and one from before a look at them the badge:
 * then they are asked for again.
 */
export const loadFriendRequests =
  (done?: () => void): AppThunk =>
  (dispatch, getState) => {
    const isSameUser = watchSignIn(getState);
    const heldIds = () =>
      getState()
        .friendRequest.requetList.map(({ id }) => id)
        .toSet();
    const ask: RefreshWork = async (end, isNewest) => {
      const seen = await DB.get<SeenTimes>(storageKeys.REQUEST_FRIEND_SERVER_DATA).catch(() => null);
      if (!isSameUser()) return;
      const serverTime = seen?.[userIdOf(getState())]?.serverTime ?? 0;
      dispatch(updateriendRequestServerTime({ serverTime }));
      const held = heldIds();
      const seenTime = () => getState().friendRequest.serverTime;
      const seenBefore = seenTime();
      dispatch(
        callApi({
          api: apiPaths.API_FRIEND_REQUEST_LIST,
          method: 'GET',
          body: { server_time: serverTime, page: 0 },
          success: (response) => {
            if (!isNewest()) return;
            if (held.isSubset(heldIds()) && seenTime() === seenBefore)
              dispatch(getFriendRequest({}, response));
            else dispatch(loadFriendRequests());
          },
          others: { refreshFirstPage: true },
          done: (isAnswered) => {
            done?.();
            end(isAnswered);
          },
        }),
      );
    };
    dispatch(runRefresh('friend requests', ask));
  };
