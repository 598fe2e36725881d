/*
 * Keeps the latest ranking answer whole in an immutable record that starts at null, and empties it
 * on logout so the next user doesn't see it.
 */
import { Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { createReducer } from '../createReducer';

/** A ranking list as the server answered it. */
const RankingState = Record<{ data: any }>({ data: null }, 'RankingState');

export const rankingReducer = createReducer<RecordOf<{ data: any }>>(RankingState(), {
  [actionType.GET_RANKING_LIST_DATA]: (state, action) => state.set('data', action.data),
  [actionType.USER_LOGOUT]: (state) => state.set('data', null),
});
