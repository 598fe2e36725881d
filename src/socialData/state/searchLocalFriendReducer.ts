import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { createReducer } from '@/core/store/createReducer';
import type { FriendRow } from '../types';

export interface SearchLocalFriendFields {
  /** Every match of the last search. */
  friendList: List<FriendRow>;
  /** The first of them, as many as are shown. */
  displayList: List<FriendRow>;
  page: number;
  noMoreData: boolean;
}

const SearchLocalFriendState = Record<SearchLocalFriendFields>(
  { friendList: List(), displayList: List(), page: 1, noMoreData: false },
  'SearchLocalFriendState',
);

export type SearchLocalFriendState = RecordOf<SearchLocalFriendFields>;

const PAGE = 10;

function show(state: SearchLocalFriendState, friendList: List<FriendRow>, page: number, limit: number) {
  const displayList = friendList.take(page * limit);
  return state.merge({ friendList, displayList, page, noMoreData: displayList.size === friendList.size });
}

export const searchLocalFriendReducer = createReducer<SearchLocalFriendState>(SearchLocalFriendState(), {
  [actionType.SEARCH_LOCAL_FRIENDS]: (state, { payload }) =>
    show(state, List(payload?.list ?? []), 1, payload?.limit || PAGE),
  [actionType.GET_LOCAL_FRIENDS]: (state, { payload }) =>
    payload ? show(state, state.friendList, payload.page || 1, payload.limit || PAGE) : state,
  [actionType.USER_LOGOUT]: () => SearchLocalFriendState(),
});
