/*
 * Holds the list of recommended users with its paging. Answers go through takeUsers, which yields
 * the new list and paging together, and a follow made elsewhere in the square is carried into the
 * same list by toggleFollowed.
 */
import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { createReducer } from '@/core/store/createReducer';
import type { Answered } from '@/core/store/types';
import { type FollowPaging, isSkipGiven, noPaging, takeUsers, toggleFollowed } from './followLists';
import type { Fans } from './records';

declare global {
  interface Actions {
    [actionType.UPDATE_RECOMMEND_USER_LIST]: Answered<typeof apiPaths.API_FEED_USERLIST_RECOMMENDS>;
  }
}

export interface MoreFollowFields extends FollowPaging {
  recommendUserList: List<Fans>;
}

const MoreFollow = Record<MoreFollowFields>({ recommendUserList: List(), ...noPaging }, 'MoreFollow');
export type MoreFollowState = RecordOf<MoreFollowFields>;
const start = MoreFollow();

/** People whom the signed-in user might follow. */
export const moreFollowReducer = createReducer<MoreFollowState>(start, {
  [actionType.UPDATE_RECOMMEND_USER_LIST]: (state, action) => {
    // Arriving users start with concerned set to false, a definite value for a later follow to
    // change. When takeUsers gives nothing, the state stays the same object.
    const taken = takeUsers(state.recommendUserList, action, isSkipGiven, () => ({ concerned: false }));
    return taken ? state.merge({ recommendUserList: taken.list, ...taken.paging }) : state;
  },
  [actionType.UPDATE_SQUARE_CONCERN_ONE_STATUS]: (state, action) =>
    state.set('recommendUserList', toggleFollowed(state.recommendUserList, action)),
  // Only the end mark is taken back; the users and the other paging fields stay.
  [actionType.CLEAR_CANCERN_DATA_RECORD]: (state) => state.set('noMoreData', false),
  [actionType.USER_LOGOUT]: () => start,
});
