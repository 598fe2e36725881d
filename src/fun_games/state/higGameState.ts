import { Map as ImmutableMap, List, Record, type RecordOf } from 'immutable';
import type { ImageSourcePropType } from 'react-native';
import { settings } from '@/settings';
import type { AudioRoom } from '@/voiceRoom/state/AudioRoom';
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

export interface RoomFilter {
  type: string;
  name: string;
  icon: ImageSourcePropType;
}

/** A match of a championship, as the server sends it. */
export interface MatchRecord {
  _id?: string;
  [field: string]: any;
}

export interface HigGameFields {
  /** the lobby's tabs; the first one is built in */
  higTypes: List<HigType>;
  quickStartTypes: List<HigType>;
  /** game type → cover of its rooms */
  higCover: ImmutableMap<string, string>;
  currentFillter: ImmutableMap<keyof RoomFilter, any>;
  fillterMenu: List<RoomFilter>;
  higApplyVisible: boolean;
  /** game type → when the championship is open; times are "HH:mm" in UTC+8 */
  championshipsMap: ImmutableMap<string, { start_time: string; end_time: string; [field: string]: any }>;
  /** Holds the game asked for last: usable tickets and the picture of the user's level, "" for none. */
  championshipSelfInfoMap: ImmutableMap<string, { count: number; rank_url: string }>;
  ticketsList: List<Ticket>;
  ticketsListLimit: number;
  ticketsListSkip: number;
  noMoreTickets: boolean;
  /** the players of the user's own matches */
  recordUserInfos: List<any>;
  /** the same by `_id` as text */
  recordUserInfoMaps: ImmutableMap<string, any>;
  recordList: List<MatchRecord>;
  recordListLimit: number;
  recordListSkip: number;
  noMoreRecords: boolean;
  /** the same four for everybody's matches */
  publicRecordUserInfos: List<any>;
  publicRecordUserInfoMaps: ImmutableMap<string, any>;
  publicRecordList: List<MatchRecord>;
  publicRecordListLimit: number;
  publicRecordListSkip: number;
  noMorePublicRecords: boolean;
  /** running matches */
  watchOthers: List<AudioRoom>;
  watchOthersPage: number;
  noMoreWatchOthers: boolean;
  vexorBattleList: List<any>;
  vexorBattleListSize: number;
  vexorBattleListPage: number;
  noMoreVexorBattleList: boolean;
  vexorTeamList: List<any>;
  vexorTeamListSize: number;
  vexorTeamListPage: number;
  noMoreVexorTeamList: boolean;
  /** the game's official group chat */
  sudBattleCrowdInfo: { [field: string]: any } | null;
}

export const allGames: HigType = { type: 'allHig', name: '推荐', show_tab: true };

const filters: readonly RoomFilter[] = [
  { type: 'all', name: '全部', icon: require('@assets/img/room_status_all.png') },
  { type: 'preparing', name: '未开始', icon: require('@assets/img/room_status_preparing.png') },
  { type: 'started', name: '已开始', icon: require('@assets/img/room_status_started.png') },
];

/** An icon stays as it is: on some platforms it is an object that pictures take whole. */
export const toFilterMap = (filter: RoomFilter): HigGameFields['currentFillter'] =>
  ImmutableMap<keyof RoomFilter, any>(Object.entries(filter) as [keyof RoomFilter, any][]);

export const HigGameState = Record<HigGameFields>(
  {
    higTypes: List(),
    quickStartTypes: List(),
    higCover: ImmutableMap({ MONKEY_ROB: `${settings.imageHost}/img/cover/monkey_rob.png` }),
    currentFillter: toFilterMap(filters[0]!),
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
