/*
 * Holds the latest batch of recommended expert players for the lobby. The answer to
 * getRecommendedExperts arrives here as an action, and the global declarations tie that action's
 * type to the endpoint's body and data. Signing out empties the state again.
 */
import { Record, type RecordOf } from 'immutable';
import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { createReducer } from '@/core/store/createReducer';
import type { Answered } from '@/core/store/types';

declare global {
  interface Endpoints {
    [apiPaths.RECOMMENDS_WOLF_USER]: {
      body: { limit: number; exclude_ids: string };
      data: RecommendUserFields['wolfData'];
    };
  }
  interface Actions {
    [legacyActionTypes.RECOMMENDS_WOLF_USER_DATA]: Answered<typeof apiPaths.RECOMMENDS_WOLF_USER>;
  }
}

export interface RecommendUserFields {
  /** The last batch of expert players, as the server answered it. */
  wolfData: {
    /** `status` tells in which room the player is */
    users?: ReadonlyArray<{ id: string; name: string; image: string; status?: string }>;
  } | null;
}

const RecommendUserState = Record<RecommendUserFields>({ wolfData: null }, 'RecommendUserState');

export const recommendUserReducer = createReducer<RecordOf<RecommendUserFields>>(RecommendUserState(), {
  // A new batch replaces the one before instead of being added to it, and an answer without data
  // leaves null.
  [legacyActionTypes.RECOMMENDS_WOLF_USER_DATA]: (state, { response }) =>
    state.set('wolfData', response?.data ?? null),
  [actionType.USER_LOGOUT]: (state) => state.set('wolfData', null),
});
