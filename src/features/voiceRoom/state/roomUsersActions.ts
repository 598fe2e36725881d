/*
 * Loads the people of one room into the store and clears them again. Both thunks raise the shared
 * latestRequest, so an answer is stored only if neither has run since it was asked for and the
 * user is still the same.
 */
import { legacyActionTypes as legacy } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { SUCCESS } from '@/constants/resultCodes';
import { simpleApi } from '@/core/api/simpleApi';
import { readRows } from '@/core/store/answers';
import { watchSignIn } from '@/core/store/signIn';
import type { AppThunk } from '@/core/store/types';
import type { RoomUser } from './roomUsersReducer';

declare global {
  interface Endpoints {
    [apiPaths.ROOM_USERS]: { data: { users?: RoomUser[] } | null };
  }
  interface Actions {
    [legacy.ROOM_USERS_DATA]: { code: number; message?: string; data: RoomUser[] };
    [legacy.ROOM_USERS_DATA_ERROR]: { code: number; message?: string };
    [legacy.CLEAR_ROOM_USERS_DATA]: {};
  }
}

/** A deed must not go to somebody in another room: only the answer for the last one asked for counts. */
let latestRequest = 0;

export const fetchRoomUsersList =
  (roomId: string): AppThunk =>
  (dispatch, getState) => {
    latestRequest += 1;
    const request = latestRequest;
    const isSameUser = watchSignIn(getState);
    simpleApi.get(
      `${apiPaths.ROOM_USERS}${roomId}`,
      (code, message, data) => {
        // With rooms 1 and 2 asked for in turn, the late answer for room 1 compares 1 with 2 and
        // ends as the error action, which leaves the stored list alone.
        const isAwaited = request === latestRequest && isSameUser();
        dispatch(
          code === SUCCESS && isAwaited
            ? { type: legacy.ROOM_USERS_DATA, code, message, data: readRows(data?.users) ?? [] }
            : { type: legacy.ROOM_USERS_DATA_ERROR, code, message },
        );
      },
      () => dispatch({ type: legacy.ROOM_USERS_DATA_ERROR, code: 0, message: '' }),
    );
  };

export const clearRoomUsersList = (): AppThunk => (dispatch) => {
  // Without this step an answer still on its way would fill the list again.
  latestRequest += 1;
  dispatch({ type: legacy.CLEAR_ROOM_USERS_DATA });
};
