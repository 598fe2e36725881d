/*
 * Loads the users of a room into the store and empties that list again. Both thunks raise the
 * shared request counter, so an answer still under way when either of them runs no longer counts
 * as data.
 */
import { legacyActionTypes as legacy } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { SUCCESS } from '@/constants/resultCodes';
import { readRows } from '@/store/answers';
import { watchSignIn } from '@/store/signIn';
import type { AppThunk } from '@/store/types';
import { simpleApi } from '@/utils/simpleApi';

/** A deed must not go to somebody in another room: only the answer for the last one asked for counts. */
let latestRequest = 0;

export const fetchRoomUsersList =
  (roomId: string): AppThunk =>
  (dispatch, getState) => {
    latestRequest += 1;
    const request = latestRequest;
    const isSameUser = watchSignIn(getState);
    simpleApi.get(
      apiPaths.ROOM_USERS + roomId,
      (code, message, data) => {
        // With requests 4 and 5 under way, the answer to 4 finds `latestRequest` at 5 and goes out
        // as the error action, even when its code is SUCCESS.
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
  latestRequest += 1;
  dispatch({ type: legacy.CLEAR_ROOM_USERS_DATA });
};
