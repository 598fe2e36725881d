/*
 * Keeps three lists of rooms, each as the pages fetched so far. Every answer passes through
 * readAnswer, which yields the request's body and the data, and then takePage, which adds the
 * rooms to the list or starts it over. The lists differ in the function that turns server rows
 * into entries: recommended rooms stay as sent, observed rooms get a text for their start, and
 * flying chess rooms lose their repeats and keep the start time as a number.
 */
import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { readAnswer, readRows } from '@/core/store/answers';
import { createReducer } from '@/core/store/createReducer';
import type { Answered } from '@/core/store/types';
import { getStartTime } from '@/core/utils/dateUtils';
import {
  GameRoom,
  type GameRoomFields,
  type PageFields,
  PageInfo,
  type RecommendedRoom,
  type RoomUserFields,
  RoomUserInfo,
} from './roomPages';

declare global {
  interface Endpoints {
    [apiPaths.API_ROOM_LUDO_LIST]: {
      body: PageAsked & { maxUser: number; statusType: string; childType: number | null };
      data: RoomPage<ServerRoom> | null;
    };
    [apiPaths.API_HIGH_ROOM_RECOMMEND_LIST]: { body: PageAsked; data: RoomPage<RecommendedRoom> | null };
    [apiPaths.API_ROOM_OBSERVER_LIST]: {
      body: PageAsked & { maxUser: number; level: string; statusType: undefined };
      data: RoomPage<ServerRoom> | null;
    };
  }
  interface Actions {
    [actionType.UPDATE_OBSERVER_FLYING_ROOM_LIST]: Answered<typeof apiPaths.API_ROOM_LUDO_LIST>;
    [actionType.UPDATE_HIG_RECOMMEND_ROOM_LIST]: Answered<typeof apiPaths.API_HIGH_ROOM_RECOMMEND_LIST>;
    [actionType.UPDATE_OBSERVER_ROOM_LIST]: Answered<typeof apiPaths.API_ROOM_OBSERVER_LIST>;
  }
}

type PageAsked = { page: number; limit: number };

/**
 * Rows arrive under `rooms` and are kept as `dataList`; the other page fields have the same names
 * on both sides, and any of them may be missing.
 */
type RoomPage<Row> = Partial<Omit<PageFields<Row>, 'dataList'>> & { rooms?: Row[] };

type ServerRoom = Partial<Omit<GameRoomFields, 'users'>> & { users?: Partial<RoomUserFields>[] };

export interface WatchOthersFields {
  recommendRoomData: PageInfo<RecommendedRoom>;
  observerRoomData: PageInfo<GameRoom>;
  /** flying chess */
  observerFlyingRoomData: PageInfo<GameRoom>;
}

const WatchOthersState = Record<WatchOthersFields>(
  { recommendRoomData: PageInfo(), observerRoomData: PageInfo(), observerFlyingRoomData: PageInfo() },
  'WatchOthersState',
);
export type WatchOthersState = RecordOf<WatchOthersFields>;

/** Puts an answer's rooms after those held, or in their place for a first page. */
function takePage<Row, Entry>(
  held: PageInfo<Entry>,
  { body, data }: { body: Partial<PageAsked>; data: RoomPage<Row> | null },
  toEntries: (rooms: readonly Row[], before: List<Entry>) => readonly Entry[],
): PageInfo<Entry> {
  // Returning the same object leaves the state unchanged, so a list survives an answer without
  // data.
  if (!data) return held;
  // The requested page decides, not the one in the answer. A request without a page number counts
  // as the first: asking for page 2 appends, asking for page 1 or none starts from an empty list.
  const before = (body.page ?? 1) > 1 ? held.dataList : List<Entry>();
  const { limit, page, pages, skip, total } = data;
  return PageInfo({
    limit,
    page,
    pages,
    skip,
    total,
    dataList: before.concat(toEntries(readRows(data.rooms) ?? [], before)),
  });
}

/**
 * `startTime` and `users` come after the spread so that they win over fields of the same name from
 * the server. The records fill missing fields with their defaults and ignore unknown ones.
 */
const gameRoom = (room: ServerRoom, startTime: string | number | null): GameRoom =>
  GameRoom({ ...room, startTime, users: (readRows(room.users) ?? []).map((user) => RoomUserInfo(user)) });

/** This server repeats rooms over its pages. */
function newFlyingRooms(rooms: readonly ServerRoom[], before: List<GameRoom>): GameRoom[] {
  // Starts with the rooms already held and grows while filtering, so repeats inside one page are
  // caught as well: with 1 and 2 held, a page of 2, 3, 3 adds a single 3. `add` returns the set,
  // which is truthy and lets a new room pass. A missing id is read as null, the record's default,
  // so at most one room without an id is kept.
  const known = new Set(before.map(({ room_id }) => room_id));
  return rooms
    .filter(({ room_id = null }) => !known.has(room_id) && known.add(room_id))
    .map((room) => gameRoom(room, room.start_time ?? null));
}

/** Rooms to join or to watch, page by page. They outlast the sign-out: the next first page replaces them. */
export const watchOthersReducer = createReducer<WatchOthersState>(WatchOthersState(), {
  // A first page passes an empty `before`, and just the flying chess list makes use of that
  // argument.
  [actionType.UPDATE_HIG_RECOMMEND_ROOM_LIST]: (state, action) =>
    state.update('recommendRoomData', (held) => takePage(held, readAnswer(action), (rooms) => rooms)),
  [actionType.UPDATE_OBSERVER_ROOM_LIST]: (state, action) =>
    state.update('observerRoomData', (held) =>
      takePage(held, readAnswer(action), (rooms) =>
        rooms.map((room) => gameRoom(room, getStartTime(room.start_time))),
      ),
    ),
  [actionType.UPDATE_OBSERVER_FLYING_ROOM_LIST]: (state, action) =>
    state.update('observerFlyingRoomData', (held) => takePage(held, readAnswer(action), newFlyingRooms)),
});
