import { Record, type RecordOf } from 'immutable';
import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import { createReducer } from '@/store/createReducer';

export interface RecommendUserFields {
  /** The last batch of expert players, as the server answered it. */
  wolfData: {
    /** `status` tells in which room the player is */
    users?: ReadonlyArray<{ id: string; name: string; image: string; status?: string }>;
  } | null;
}

const RecommendUserState = Record<RecommendUserFields>({ wolfData: null }, 'RecommendUserState');

export const recommendUserReducer = createReducer<RecordOf<RecommendUserFields>>(RecommendUserState(), {
  [legacyActionTypes.RECOMMENDS_WOLF_USER_DATA]: (state, { response }) =>
    state.set('wolfData', response?.data ?? null),
  [actionType.USER_LOGOUT]: (state) => state.set('wolfData', null),
});
