import { actionType } from '@/constants/actionTypes';
import { actionCreator } from '@/core/store/actionCreator';

declare global {
  interface Actions {
    [actionType.CLEAR_CANCERN_DATA_RECORD]: {};
    [actionType.CLEAR_FANS_DATA_RECORD]: {};
    [actionType.UPDATE_NEW_USER_RECOMMEND_STATUS]: { payload: { index: number } };
  }
}

/** Lets the lists page again when their screen opens the next time; the rows stay. */
export const clearConcernDataRecord = () => actionCreator({ type: actionType.CLEAR_CANCERN_DATA_RECORD });

export const clearFansDataRecord = () => actionCreator({ type: actionType.CLEAR_FANS_DATA_RECORD });

/** Ticks or unticks a row of the list for new users. */
export const updateNewUserRecommendSelectStatus = (payload: { index: number }) =>
  actionCreator({ type: actionType.UPDATE_NEW_USER_RECOMMEND_STATUS, payload });
