import { Record, type RecordOf } from 'immutable';
import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import { readRows } from '@/core/store/answers';
import { createReducer } from '@/core/store/createReducer';
import { keepSame } from '@/core/utils/isSameValue';

/** A friend who is online or in a room, as the server describes them. */
export interface FriendStatusEntry {
  id: string;
  status: string;
  name: string;
  image: string;
  sex: number;
  conversation_id?: string;
}

export interface FriendStatusDataFields {
  code: number;
  message: string;
  allData: readonly FriendStatusEntry[];
  /** The batch on display. */
  data: readonly FriendStatusEntry[];
  /** The batch on display, counted from 1; 0 when there is none. */
  page: number;
  pages: number;
}

const BATCH = 8;

const none: readonly FriendStatusEntry[] = [];

const FriendStatusDataState = Record<FriendStatusDataFields>(
  { code: 0, message: '', allData: none, data: none, page: 0, pages: 0 },
  'FriendStatusDataState',
);

export type FriendStatusDataState = RecordOf<FriendStatusDataFields>;

const batch = (all: readonly FriendStatusEntry[], page: number) =>
  all.slice((page - 1) * BATCH, page * BATCH);

export const friendStatusDataReducer = createReducer<FriendStatusDataState>(FriendStatusDataState(), {
  [legacyActionTypes.FRIEND_STATUS_DATA]: (state, { code, message, data }) => {
    const allData: readonly FriendStatusEntry[] = readRows(data) ?? none;
    return state.merge({
      code,
      message,
      allData,
      data: keepSame(state.data, batch(allData, 1)),
      page: allData.length > 0 ? 1 : 0,
      pages: Math.ceil(allData.length / BATCH),
    });
  },
  [legacyActionTypes.FRIEND_STATUS_MORE_DATA]: (state) => {
    const page = state.page < state.pages ? state.page + 1 : 1;
    return state.merge({ page, data: batch(state.allData, page) });
  },
  [legacyActionTypes.REMOVE_FRIEND_STATUS_DATA]: (state) =>
    state.merge({ allData: none, data: none, page: 0, pages: 0 }),
  [actionType.USER_LOGOUT]: () => FriendStatusDataState(),
});
