import { actionType } from '@/constants/actionTypes';
import { actionCreator } from '@/core/store/actionCreator';

declare global {
  interface Actions {
    [actionType.CLEAR_CANCERN_DATA_RECORD]: { payload: object };
    [actionType.CLEAR_FANS_DATA_RECORD]: { payload: object };
    [actionType.UPDATE_NEW_USER_RECOMMEND_STATUS]: { payload: { index: number; item?: unknown } };
  }
}

/** Lets the lists page again when their screen opens the next time; the rows stay. */
export const clearConcernDataRecord = (payload?: object) =>
  actionCreator({ type: actionType.CLEAR_CANCERN_DATA_RECORD, payload });

export const clearFansDataRecord = (payload?: object) =>
  actionCreator({ type: actionType.CLEAR_FANS_DATA_RECORD, payload });

/** Ticks or unticks a row of the list for new users. */
export const updateNewUserRecommendSelectStatus = (payload: { index: number; item?: unknown }) =>
  actionCreator({ type: actionType.UPDATE_NEW_USER_RECOMMEND_STATUS, payload });
