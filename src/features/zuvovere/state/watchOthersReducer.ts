// @ts-nocheck: its actions and answers have no types yet

import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { readAnswer, readRows } from '@/core/store/answers';
import { createReducer } from '@/core/store/createReducer';
import type { Answered, StoreAction } from '@/core/store/types';
import { getStartTime } from '@/core/utils/dateUtils';
import { GameRoom, type GameRoomFields, PageInfo, type RecommendedRoom, RoomUserInfo } from './roomPages';

declare global {
  interface Endpoints {
    [apiPaths.API_ROOM_LUDO_LIST]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_HIGH_ROOM_RECOMMEND_LIST]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_ROOM_OBSERVER_LIST]: { body: Todo; data: Todo; others: Todo };
  }
  interface Actions {
    [actionType.UPDATE_OBSERVER_FLYING_ROOM_LIST]: Answered<typeof apiPaths.API_ROOM_LUDO_LIST>;
    [actionType.UPDATE_HIG_RECOMMEND_ROOM_LIST]: Answered<typeof apiPaths.API_HIGH_ROOM_RECOMMEND_LIST>;
    [actionType.UPDATE_OBSERVER_ROOM_LIST]: Answered<typeof apiPaths.API_ROOM_OBSERVER_LIST>;
  }
}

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
  action: StoreAction,
  toEntries: (rooms: readonly Row[], before: List<Entry>) => readonly Entry[],
): PageInfo<Entry> {
  const { body, data } = readAnswer(action);
  if (!data) return held;
  const before = body.page > 1 ? held.dataList : List<Entry>();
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

type ServerRoom = Partial<Omit<GameRoomFields, 'users'>> & { users?: unknown };

const gameRoom = (room: ServerRoom, startTime: string | number | null): GameRoom =>
  GameRoom({ ...room, startTime, users: (readRows(room.users) ?? []).map((user) => RoomUserInfo(user)) });

/** This server repeats rooms over its pages. */
function newFlyingRooms(rooms: readonly ServerRoom[], before: List<GameRoom>): GameRoom[] {
  const known = new Set(before.map(({ room_id }) => room_id));
  return rooms
    .filter(({ room_id = null }) => !known.has(room_id) && known.add(room_id))
    .map((room) => gameRoom(room, room.start_time ?? null));
}

/** Rooms to join or to watch, page by page. They outlast the sign-out: the next first page replaces them. */
export const watchOthersReducer = createReducer<WatchOthersState>(WatchOthersState(), {
  [actionType.UPDATE_HIG_RECOMMEND_ROOM_LIST]: (state, action) =>
    state.update('recommendRoomData', (held) =>
      takePage(held, action, (rooms: readonly RecommendedRoom[]) => rooms),
    ),
  [actionType.UPDATE_OBSERVER_ROOM_LIST]: (state, action) =>
    state.update('observerRoomData', (held) =>
      takePage(held, action, (rooms: readonly ServerRoom[]) =>
        rooms.map((room) => gameRoom(room, getStartTime(room.start_time))),
      ),
    ),
  [actionType.UPDATE_OBSERVER_FLYING_ROOM_LIST]: (state, action) =>
    state.update('observerFlyingRoomData', (held) => takePage(held, action, newFlyingRooms)),
});
