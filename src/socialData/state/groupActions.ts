import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { Constant } from '@/constants/constant';
import { SUCCESS } from '@/constants/resultCodes';
import type { ResponseOf } from '@/core/api/callApi';
import { refresh, refreshFrom } from '@/core/api/refresh';
import type { Answered, AppDispatch, AppThunk } from '@/core/store/types';
import { mergeExtraMessage } from '../pseudoConversations';
import type { Membership } from '../serverUser';

declare global {
  interface Endpoints {
    [apiPaths.GROUP_INFO]: { data: { group?: Membership | null } | null };
    [apiPaths.API_GET_GROUP_REQ]: { data: { count?: number; lastReqTime?: string | number } | null };
  }
  interface Actions {
    [actionType.GET_GROUP_REQ]: Answered<typeof apiPaths.API_GET_GROUP_REQ>;
    [legacyActionTypes.UPDATE_GROUP_INFO_ERROR]: { code: number; message?: string };
    [legacyActionTypes.UPDATE_GROUP_INFO]: { code: number; message?: string; data: Membership | null };
  }
}

/** Refreshes the count of requests to join the user's family. Nobody waits for it, so it fails silently. */
export function updateGroupReq(dispatch: AppDispatch): void {
  dispatch(
    refresh(
      'family requests',
      {
        api: apiPaths.API_GET_GROUP_REQ,
        method: 'GET',
        success: ({ data }: ResponseOf<typeof apiPaths.API_GET_GROUP_REQ>) => {
          dispatch({ type: actionType.GET_GROUP_REQ, response: { code: 1000, data } });
          const entry = { id: Constant.FAMILY_APPLY_MESSAGE_CONVERSION_ID, time: data?.lastReqTime };
          dispatch(mergeExtraMessage(entry));
        },
        fail: () => {},
      },
      (state) => state.groupReq.groupReq,
    ),
  );
}

/** Refreshes the user's family and the requests to join it. The argument of older callers says nothing. */
export function updateGroupInfo(_id?: unknown): AppThunk {
  return (dispatch) => {
    const fail = (code: number, message?: string) => {
      dispatch({ type: legacyActionTypes.UPDATE_GROUP_INFO_ERROR, code, message });
    };
    updateGroupReq(dispatch);
    dispatch(
      refreshFrom(
        apiPaths.GROUP_INFO,
        (code, message, data) => {
          if (code !== SUCCESS) fail(code, message);
          else {
            dispatch({
              type: legacyActionTypes.UPDATE_GROUP_INFO,
              code,
              message,
              data: data?.group ?? null,
            });
          }
        },
        (error) => fail(0, JSON.stringify(error)),
      ),
    );
  };
}
