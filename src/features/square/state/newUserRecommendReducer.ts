/*
 * Holds the recommended users offered to a newcomer, with a tick on each row. An answer brings in
 * rows that are ticked already, and the status action flips one tick by its position in the list.
 * The endpoint is the one behind the other recommendation list, but the action type is separate,
 * so the two lists don't mix.
 */
import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { createReducer } from '@/core/store/createReducer';
import type { Answered } from '@/core/store/types';
import { type FollowPaging, isSkipGiven, noPaging, takeUsers } from './followLists';
import type { Fans } from './records';

declare global {
  interface Actions {
    [actionType.UPDATE_NEW_USER_RECOMMEND_LIST]: Answered<typeof apiPaths.API_FEED_USERLIST_RECOMMENDS>;
  }
}

export interface NewUserRecommendFields extends FollowPaging {
  recommendUserList: List<Fans>;
}

const NewUserRecommend = Record<NewUserRecommendFields>(
  { recommendUserList: List(), ...noPaging },
  'NewUserRecommend',
);
export type NewUserRecommendState = RecordOf<NewUserRecommendFields>;
const start = NewUserRecommend();

/** People whom a new user can follow in one go: all are ticked at first. */
export const newUserRecommendReducer = createReducer<NewUserRecommendState>(start, {
  [actionType.UPDATE_NEW_USER_RECOMMEND_LIST]: (state, action) => {
    const taken = takeUsers(state.recommendUserList, action, isSkipGiven, () => ({ selected: true }));
    return taken ? state.merge({ recommendUserList: taken.list, ...taken.paging }) : state;
  },
  [actionType.UPDATE_NEW_USER_RECOMMEND_STATUS]: (state, { payload }) => {
    const index = payload?.index;
    // List.get counts a negative index from the end, so -1 would flip the last user without this
    // check. A missing index fails the comparison too. With three users, index 1 flips the second
    // and index 3 finds nobody and changes nothing.
    const user = index >= 0 ? state.recommendUserList.get(index) : undefined;
    return user ? state.setIn(['recommendUserList', index, 'selected'], !user.selected) : state;
  },
  [actionType.USER_LOGOUT]: () => start,
});
