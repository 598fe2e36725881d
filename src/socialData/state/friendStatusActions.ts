import { legacyActionTypes } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { refreshFrom } from '@/core/api/refresh';
import type { AppThunk } from '@/core/store/types';
import type { FriendStatusEntry } from './friendStatusDataReducer';

declare global {
  interface Endpoints {
    [apiPaths.GET_FRIEND_STATUSLIST]: { data: { data?: FriendStatusEntry[] } | null };
  }
  interface Actions {
    [legacyActionTypes.FRIEND_STATUS_DATA_ERROR]: { code: number; message: string };
    [legacyActionTypes.FRIEND_STATUS_DATA]: { code: number; message?: string; data?: FriendStatusEntry[] };
    [legacyActionTypes.FRIEND_STATUS_MORE_DATA]: {};
    [legacyActionTypes.REMOVE_FRIEND_STATUS_DATA]: {};
  }
}

const PLAYING_OR_ONLINE = '2,3,1';

/** Asks for the friends who are online or in a room. */
export function fetchFriendStatus(): AppThunk {
  return (dispatch) => {
    const fail = () => {
      dispatch({ type: legacyActionTypes.FRIEND_STATUS_DATA_ERROR, code: 1100, message: 'error' });
    };
    dispatch(
      refreshFrom(
        `${apiPaths.GET_FRIEND_STATUSLIST}${PLAYING_OR_ONLINE}${apiPaths.PARAMETER_WITHINFO}1`,
        (code, message, data) => {
          if (!data) fail();
          else dispatch({ type: legacyActionTypes.FRIEND_STATUS_DATA, code, message, data: data.data });
        },
        fail,
      ),
    );
  };
}

/** The next friends of those fetched; after the last ones come the first again. */
export function getMoreFriendStatus(): AppThunk {
  return (dispatch) => {
    dispatch({ type: legacyActionTypes.FRIEND_STATUS_MORE_DATA });
  };
}

export function removeFriendStatus(): AppThunk {
  return (dispatch) => {
    dispatch({ type: legacyActionTypes.REMOVE_FRIEND_STATUS_DATA });
  };
}
