import { Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { ServerRecord } from '@/core/platform/hostTypes';
import { createReducer } from '../createReducer';

declare global {
  interface Actions {
    [actionType.GET_RANKING_LIST_DATA]: { data: ServerRecord | null };
  }
}

/** A ranking list as the server answered it. */
const RankingState = Record<{ data: ServerRecord | null }>({ data: null }, 'RankingState');

export const rankingReducer = createReducer<RecordOf<{ data: ServerRecord | null }>>(RankingState(), {
  [actionType.GET_RANKING_LIST_DATA]: (state, action) => state.set('data', action.data),
  [actionType.USER_LOGOUT]: (state) => state.set('data', null),
});
