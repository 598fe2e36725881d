/*
 * Collects the pages of the user's own rooms into one list and remembers how far loading has come.
 * Each answer carries the request's body along, and the page asked for there decides whether its
 * rooms replace the list or follow it. Logout restores the starting state.
 */
import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { readAnswer, readRows } from '@/core/store/answers';
import { createReducer } from '@/core/store/createReducer';
import type { Answered } from '@/core/store/types';
import type { AudioRoomFields } from './AudioRoom';

declare global {
  interface Endpoints {
    [apiPaths.ROOM_OWNED_LIST]: {
      body: { page: number; limit: number };
      data: { rooms?: OwnedRoom[]; page?: number; pages?: number } | null;
    };
  }
  interface Actions {
    [actionType.UPDATE_OWNER_DATA]: Answered<typeof apiPaths.ROOM_OWNED_LIST>;
  }
}

/** One of the user's rooms, as the server sends it. */
export interface OwnedRoom {
  _id: string;
  room_id: string;
  level: string;
  child_type?: string;
  anonymous?: { child_type?: string } | null;
  cover?: { url?: string } | null;
  image?: string;
  subject?: string;
  title?: string;
  like?: number;
  pop?: number;
  userCount?: number;
  grp_info?: AudioRoomFields['grp_info'];
  owner_grp_info?: AudioRoomFields['owner_grp_info'];
  room_level?: number;
  set_top?: string;
  needPassword?: boolean;
  /** "user" for the owner without a deed, "purchased" with one */
  owner_type?: string;
  active_info?: unknown;
  /** when the deed was bought, in milliseconds */
  purchase_time?: number;
}

export interface RoomOwnedFields {
  roomList: List<OwnedRoom>;
  /** the last page loaded */
  page: number;
  noMoreData: boolean;
}

const RoomOwnedState = Record<RoomOwnedFields>(
  { roomList: List(), page: 1, noMoreData: false },
  'RoomOwnedState',
);
const start = RoomOwnedState();

export const roomOwnedReducer = createReducer<RecordOf<RoomOwnedFields>>(start, {
  [actionType.UPDATE_OWNER_DATA]: (state, action) => {
    const { body, data } = readAnswer(action);
    // Asking for page 1 starts from an empty list, so a reload drops the old rooms; page 2 is
    // added after them.
    const before = body.page === 1 ? List<OwnedRoom>() : state.roomList;
    const rooms = readRows(data?.rooms);
    // Without readable rows, a first page empties the list and a later page leaves it as it was.
    // `page` and `noMoreData` keep their values in both cases.
    if (!data || !rooms) return state.set('roomList', before);
    // Loading ends with an empty page or when the answer's page equals its page count, such as 3
    // of 3.
    return state.merge({
      roomList: before.concat(rooms),
      page: data.page ?? body.page,
      noMoreData: rooms.length === 0 || data.page === data.pages,
    });
  },
  [actionType.USER_LOGOUT]: () => start,
});
