import { List, Record, type RecordOf } from 'immutable';

export interface PageFields<Entry> {
  limit: number | null;
  /** the last page loaded; null while there is none */
  page: number | null;
  /** how many there are */
  pages: number | null;
  dataList: List<Entry>;
  skip: number | null;
  total: number | null;
}

/** The part of a list of the server that has been fetched so far. */
export type PageInfo<Entry> = RecordOf<PageFields<Entry>>;
export const PageInfo = Record<PageFields<unknown>>(
  { limit: null, page: null, pages: null, dataList: List(), skip: null, total: null },
  'Page',
) as <Entry>(fields?: Partial<PageFields<Entry>>) => PageInfo<Entry>;

export interface RoomUserFields {
  avatar: string | null;
  id: string | null;
  is_master: boolean | null;
  name: string | null;
  p: unknown;
  uid: number | string | null;
  avatar_box: { avatar_box_type?: string; [field: string]: unknown } | null;
  vipInfo: { active?: boolean; [field: string]: unknown } | null;
}

export const RoomUserInfo = Record<RoomUserFields>(
  {
    avatar: null,
    id: null,
    is_master: null,
    name: null,
    p: null,
    uid: null,
    avatar_box: null,
    vipInfo: null,
  },
  'RoomUserInfo',
);
export type RoomUserInfo = RecordOf<RoomUserFields>;

export interface GameRoomFields {
  created_at: unknown;
  image: string | null;
  name: string | null;
  roomStatus: unknown;
  type: string | null;
  export_time: unknown;
  /** the room type, with which the room is entered */
  level: string | null;
  /** the lowest level of a player who may come in */
  limit_level: number;
  needPassword: boolean | null;
  /** "purchased" for a bought room */
  owner_type: string | null;
  room_id: string | null;
  /** milliseconds; none while the room waits */
  start_time: number | null;
  /** the kind of game; for flying chess the number of seats */
  child_type: string | number | null;
  userCount: number | null;
  /** by seat */
  users: readonly RoomUserInfo[];
  /** what a row shows of the start: how long ago, or for flying chess the time itself */
  startTime: string | number | null;
  background: { current?: { list_bg?: string }; [field: string]: unknown } | null;
  title: string | null;
}

/** A room that can be watched. */
export const GameRoom = Record<GameRoomFields>(
  {
    created_at: null,
    image: null,
    name: null,
    roomStatus: null,
    type: null,
    export_time: null,
    level: null,
    limit_level: 0,
    needPassword: null,
    owner_type: null,
    room_id: null,
    start_time: null,
    child_type: null,
    userCount: null,
    users: [],
    startTime: null,
    background: null,
    title: null,
  },
  'GameRoom',
);
export type GameRoom = RecordOf<GameRoomFields>;

/** A card of the recommended rooms, as the server sends it. */
export interface RecommendedRoom {
  room_id: string;
  level: string;
  child_type?: string;
  min_level?: number;
  title?: string;
  users?: ReadonlyArray<{ avatar?: string }>;
  user_count?: number;
  player_count?: number;
  /** 1 while the team is forming */
  status?: number;
}
