import { Map as ImmutableMap, List, type MapOf, Record, type RecordOf } from 'immutable';
import type { ImageSourcePropType } from 'react-native';
import { settings } from '@/constants/settings';
import type { AudioRoom } from '@/features/voiceRoom/state/AudioRoom';
import type { Ticket } from './Ticket';

/** A fun game, as the server sends it. */
export interface HigType {
  /** such as "ZHUOQIU2" for pool */
  type: string;
  name: string;
  icon?: string;
  /** for its rooms */
  cover?: string;
  /** has a tab in the lobby */
  show_tab?: boolean;
  trainable?: boolean;
}

export type RoomFilter = {
  type: string;
  name: string;
  icon: ImageSourcePropType;
};

/** A match of a championship, as the server sends it. */
export interface MatchRecord {
  _id?: string;
  /** milliseconds, or a date's text */
  create_time?: number | string;
  game_type?: string;
  room_id?: string;
  info?: {
    /** only the host reads it */
    table_info?: unknown;
    result?: {
      /** the players' ids */
      ranks?: readonly PlayerId[] | null;
      /** the ids of the third and fourth, the runner-up and the champion */
      reward_user?: ReadonlyArray<readonly PlayerId[] | null> | null;
    } | null;
  } | null;
}

type PlayerId = string | number;

export interface MatchPlayer {
  _id: PlayerId;
  /** what a profile is opened with */
  id: string;
  name?: string;
  image?: string;
}

export interface Reward {
  url?: string;
  name?: string;
  /** "dim" for diamonds */
  type?: string;
  count?: number;
}

export interface ChampionshipLevel {
  url?: string;
  /** the lowest of the level */
  score: number;
}

export interface ChampionshipConfig {
  /** "HH:mm" in UTC+8 */
  start_time?: string;
  end_time?: string;
  /** the price of a ticket: in diamonds for "dim", else in coins */
  cost_count?: number;
  cost_type?: string;
  /** for the third and fourth, the runner-up and the champion */
  reward_map?: ReadonlyArray<readonly Reward[] | null> | null;
  /** lowest first */
  rank_map?: readonly ChampionshipLevel[] | null;
}

/** A team that gathers players, or a running battle. */
export interface VexorRow {
  /** "team", or anything else for a battle */
  type?: string;
  members?: ReadonlyArray<{ userId?: string; image?: string } | null> | null;
  member_count?: number;
  max_members?: number;
  team_id?: string;
  game_type?: string;
  room_id?: string;
  mode_name?: string;
  title_color?: string;
  sub_mode?: { title?: string; text?: string; color?: string } | null;
}

/** The host gets it whole, with all that the server sent. */
export interface CrowdInfo {
  conversation_id: string;
  is_member?: boolean;
  unread_count?: number;
}

export interface HigGameFields {
  /** the lobby's tabs; the first one is built in */
  higTypes: List<HigType>;
  quickStartTypes: List<HigType>;
  /** game type → cover of its rooms */
  higCover: ImmutableMap<string, string>;
  currentFillter: MapOf<RoomFilter>;
  fillterMenu: List<RoomFilter>;
  higApplyVisible: boolean;
  /** by game type */
  championshipsMap: ImmutableMap<string, ChampionshipConfig>;
  /** Holds the game asked for last: usable tickets and the picture of the user's level, "" for none. */
  championshipSelfInfoMap: ImmutableMap<string, { count: number; rank_url: string }>;
  ticketsList: List<Ticket>;
  ticketsListLimit: number;
  ticketsListSkip: number;
  noMoreTickets: boolean;
  /** the players of the user's own matches */
  recordUserInfos: List<MatchPlayer>;
  /** the same by `_id` as text */
  recordUserInfoMaps: ImmutableMap<string, MatchPlayer>;
  recordList: List<MatchRecord>;
  recordListLimit: number;
  recordListSkip: number;
  noMoreRecords: boolean;
  /** the same four for everybody's matches */
  publicRecordUserInfos: List<MatchPlayer>;
  publicRecordUserInfoMaps: ImmutableMap<string, MatchPlayer>;
  publicRecordList: List<MatchRecord>;
  publicRecordListLimit: number;
  publicRecordListSkip: number;
  noMorePublicRecords: boolean;
  /** running matches */
  watchOthers: List<AudioRoom>;
  watchOthersPage: number;
  noMoreWatchOthers: boolean;
  vexorBattleList: List<VexorRow>;
  vexorBattleListSize: number;
  vexorBattleListPage: number;
  noMoreVexorBattleList: boolean;
  vexorTeamList: List<VexorRow>;
  vexorTeamListSize: number;
  vexorTeamListPage: number;
  noMoreVexorTeamList: boolean;
  /** the game's official group chat */
  sudBattleCrowdInfo: CrowdInfo | null;
}

export const allGames: HigType = { type: 'allHig', name: '推荐', show_tab: true };

export const noFilter: RoomFilter = {
  type: 'all',
  name: '全部',
  icon: require('@assets/img/room_status_all.png'),
};

const filters: readonly RoomFilter[] = [
  noFilter,
  { type: 'preparing', name: '未开始', icon: require('@assets/img/room_status_preparing.png') },
  { type: 'started', name: '已开始', icon: require('@assets/img/room_status_started.png') },
];

/** An icon stays as it is: on some platforms it is an object that pictures take whole. */
export const toFilterMap = (filter: RoomFilter): MapOf<RoomFilter> => ImmutableMap({ ...filter });

export const HigGameState = Record<HigGameFields>(
  {
    higTypes: List(),
    quickStartTypes: List(),
    higCover: ImmutableMap({ MONKEY_ROB: `${settings.imageHost}/img/cover/monkey_rob.png` }),
    currentFillter: toFilterMap(noFilter),
    fillterMenu: List(filters),
    higApplyVisible: false,
    championshipsMap: ImmutableMap(),
    championshipSelfInfoMap: ImmutableMap(),
    ticketsList: List(),
    ticketsListLimit: 10,
    ticketsListSkip: 0,
    noMoreTickets: false,
    recordUserInfos: List(),
    recordUserInfoMaps: ImmutableMap(),
    recordList: List(),
    recordListLimit: 10,
    recordListSkip: 0,
    noMoreRecords: false,
    publicRecordUserInfos: List(),
    publicRecordUserInfoMaps: ImmutableMap(),
    publicRecordList: List(),
    publicRecordListLimit: 10,
    publicRecordListSkip: 0,
    noMorePublicRecords: false,
    watchOthers: List(),
    watchOthersPage: 1,
    noMoreWatchOthers: false,
    vexorBattleList: List(),
    vexorBattleListSize: 10,
    vexorBattleListPage: 1,
    noMoreVexorBattleList: false,
    vexorTeamList: List(),
    vexorTeamListSize: 10,
    vexorTeamListPage: 1,
    noMoreVexorTeamList: false,
    sudBattleCrowdInfo: null,
  },
  'HigGameState',
);
export type HigGameState = RecordOf<HigGameFields>;
