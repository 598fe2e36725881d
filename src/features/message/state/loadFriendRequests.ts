import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { storageKeys } from '@/constants/storageKeys';
import { callApi } from '@/core/api/callApi';
import { runRefresh } from '@/core/api/refresh';
import { DB } from '@/core/storage';
import { watchSignIn } from '@/core/store/signIn';
import type { AppThunk } from '@/core/store/types';
import { userIdOf } from '@/socialData/state/selectors';
import { updateriendRequestServerTime } from './friendRequestActions';

/** By user id: the server's time when the user last looked at the requests. */
type SeenTimes = Record<string, { serverTime?: number } | undefined>;

/** Loads the friend requests, and with them the count of those that the user has not seen. */
export const loadFriendRequests = (): AppThunk => (dispatch, getState) => {
  const isSameUser = watchSignIn(getState);
  const ask = async (onEnd: (isAnswered: boolean) => void) => {
    const seen = await DB.get<SeenTimes>(storageKeys.REQUEST_FRIEND_SERVER_DATA).catch(() => null);
    if (!isSameUser()) return;
    const serverTime = seen?.[userIdOf(getState())]?.serverTime ?? 0;
    dispatch(updateriendRequestServerTime({ serverTime }));
    dispatch(
      callApi({
        api: apiPaths.API_FRIEND_REQUEST_LIST,
        method: 'GET',
        body: { server_time: serverTime },
        success: actionType.UPDATE_FRIEND_REQUEST,
        others: { refreshFirstPage: true },
        onEnd,
      }),
    );
  };
  dispatch(runRefresh('friend requests', ask));
};
