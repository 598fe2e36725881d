import { Record, type RecordOf } from 'immutable';
import { actionType, legacyActionTypes, newActionTypes } from '@/constants/actionTypes';
import { createReducer, type Handler } from '@/core/store/createReducer';
import { reachesEnd } from '../listPage';
import type { FriendRow, ListPage } from '../types';
import type { FriendListType } from './friendActions';

export interface FriendFields {
  code: number;
  message: string;
  /** The friends on display, in friend order; none before the device's list was read. */
  data: ListPage<FriendRow> | null;
  isRefreshing: boolean;
  isNoMore: boolean;
  /** When the list was last refreshed, in milliseconds. */
  updateTime: number | null;
  /** Friend id → remark, of all friends who have one. */
  remarks: Readonly<{ [friendId: string]: string }>;
  /** Friend id → 1, of all pinned friends. */
  inTops: Readonly<{ [friendId: string]: number }>;
  /** Complete friend downloads since the sign-in. */
  synFriendCount: number;
  isSyncingFriends: boolean;
}

const FriendState = Record<FriendFields>(
  {
    code: 0,
    message: '',
    data: null,
    isRefreshing: false,
    isNoMore: false,
    updateTime: null,
    remarks: {},
    inTops: {},
    synFriendCount: 0,
    isSyncingFriends: false,
  },
  'FriendState',
);

export type FriendState = RecordOf<FriendFields>;

const showList: Handler<FriendState, FriendListType> = (state, { code, message, data }) =>
  state.merge({
    code,
    message,
    data,
    isRefreshing: false,
    isNoMore: reachesEnd(data),
    updateTime: Date.now(),
  });

/** Changes one field of a friend on display. */
function changeShown(state: FriendState, id: string | undefined, change: Partial<FriendRow>): FriendState {
  const { data } = state;
  const at = id && data ? data.list.findIndex((friend) => friend.id === id) : -1;
  if (!data || at < 0) return state;
  const list = [...data.list];
  list[at] = { ...list[at], ...change };
  return state.set('data', { ...data, list });
}

function without<Value>(map: { readonly [id: string]: Value }, ids: readonly string[] | undefined) {
  if (!ids?.some((id) => id in map)) return map;
  const rest = { ...map };
  for (const id of ids) delete rest[id];
  return rest;
}

export const friendReducer = createReducer<FriendState>(FriendState(), {
  [legacyActionTypes.FRIEND_DATA]: showList,
  [legacyActionTypes.SYNCHRONIZATION_FRIEND_DATA]: showList,
  [legacyActionTypes.FRIEND_MORE_DATA]: (state, { code = 0, message = '', data }) =>
    state.merge({ code, message, data, isNoMore: reachesEnd(data) }),
  [legacyActionTypes.IS_REFRESHING_FRIEND]: (state, { refreshing }) => state.set('isRefreshing', refreshing),
  [legacyActionTypes.CLEAR_FRIEND_DATA]: (state) => state.merge({ code: 0, message: '', data: null }),
  [newActionTypes.SET_FRIEND_API_UPDATE_TIME]: (state, { payload }) =>
    state.set('updateTime', payload?.data ?? Date.now()),
  [legacyActionTypes.ACTION_UPDATE_REMARK]: (state, { payload }) =>
    changeShown(state, payload?.id, { remark: payload?.remark }),
  [legacyActionTypes.ACTION_UPDATE_INTOP]: (state, { payload }) =>
    changeShown(state, payload?.id, { inTop: payload?.inTop }),
  [legacyActionTypes.ACTION_UPDATE_REMARK_LIST]: (state, { payload }) => state.set('remarks', payload ?? {}),
  [legacyActionTypes.ACTION_UPDATE_INTOP_LIST]: (state, { payload }) => state.set('inTops', payload ?? {}),
  [legacyActionTypes.ACTION_REMARK_REMOVE]: (state, { payload }) =>
    state.set('remarks', without(state.remarks, payload)),
  [legacyActionTypes.ACTION_INTOP_REMOVE]: (state, { payload }) =>
    state.set('inTops', without(state.inTops, payload)),
  [legacyActionTypes.ACTION_UPDATE_SYNFRIENDCOUNT]: (state) =>
    state.set('synFriendCount', state.synFriendCount + 1),
  [newActionTypes.IS_SYNCING_FRIENDS]: (state, { payload }) =>
    state.set('isSyncingFriends', payload?.syncing ?? false),
  [newActionTypes.RESET_SYN_FRIEND_COUNT]: (state) =>
    state.merge({ synFriendCount: 0, isSyncingFriends: false }),
  [actionType.USER_LOGOUT]: () => FriendState(),
});
