// @ts-nocheck: its actions and answers have no types yet

import { Map as ImmutableMap, List } from 'immutable';
import { actionType, newActionTypes } from '@/constants/actionTypes';
import { readAnswer, readRows } from '@/core/store/answers';
import { createReducer, type Handler } from '@/core/store/createReducer';
import type { Answered } from '@/core/store/types';
import { mergeRooms } from '@/features/voiceRoom/state/roomLists';
import { allGames, HigGameState, type HigType, type MatchPlayer, toFilterMap } from './higGameState';
import { Ticket } from './Ticket';

declare global {
  interface Endpoints {
    '/hig/typeList': { body: Todo; data: Todo; others: Todo };
    '/championships/getSelfInfo': { body: Todo; data: Todo; others: Todo };
    '/room/sudMatchList': { body: Todo; data: Todo; others: Todo };
    '/championships/getTicketList': { body: Todo; data: Todo; others: Todo };
    '/championships/getRecordList': { body: Todo; data: Todo; others: Todo };
    '/championships/getServerRecordList': { body: Todo; data: Todo; others: Todo };
    '/championships/config': { body: Todo; data: Todo; others: Todo };
    '/room/hig/sud_battle/team/list': { body: Todo; data: Todo; others: Todo };
    '/room/hig/sud_battle/room/list': { body: Todo; data: Todo; others: Todo };
    '/crowd_chat/crowd_info_v2': { body: Todo; data: Todo; others: Todo };
  }
  interface Actions {
    [newActionTypes.ACTION_UPDATE_NEW_HIG_GAME_TYPES]: Answered<'/hig/typeList'>;
    [newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_SELF_INFO]: Answered<'/championships/getSelfInfo'>;
    [newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_WATCHOTHERS]: Answered<'/room/sudMatchList'>;
    [newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_TICKETS_LIST]: Answered<'/championships/getTicketList'>;
    [newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_RECORD]: Answered<'/championships/getRecordList'>;
    [newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_PUBLIC_RECORD]: Answered<'/championships/getServerRecordList'>;
    [newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_CONFIG]: Answered<'/championships/config'>;
    [newActionTypes.ACTION_UPDATE_VEXOR_BATTLE_LIST]: Answered<'/room/hig/sud_battle/room/list'>;
    [newActionTypes.ACTION_UPDATE_VEXOR_TEAM_LIST]: Answered<'/room/hig/sud_battle/team/list'>;
    [newActionTypes.ACTION_UPDATE_VEXOR_CROWD_INFO]: Answered<'/crowd_chat/crowd_info_v2'>;
  }
}

const start = HigGameState();

/** The user's own data; what everybody sees outlasts the sign-out. */
const ownFields = [
  'championshipSelfInfoMap',
  'ticketsList',
  'ticketsListLimit',
  'ticketsListSkip',
  'noMoreTickets',
  'recordUserInfos',
  'recordUserInfoMaps',
  'recordList',
  'recordListLimit',
  'recordListSkip',
  'noMoreRecords',
  'sudBattleCrowdInfo',
] as const;

const takeTickets: Handler<HigGameState> = (state, action) => {
  const { body, data } = readAnswer(action);
  if (!data) return state;
  const rows = readRows(data.docs);
  const held = body.skip === 0 ? start.ticketsList : state.ticketsList;
  return state.merge({
    ticketsList: held.concat((rows ?? []).map((row) => Ticket(row))),
    ticketsListSkip: data.skip,
    ticketsListLimit: data.limit,
    noMoreTickets: rows?.length === 0,
  });
};

const takeMatches =
  (name: 'record' | 'publicRecord'): Handler<HigGameState> =>
  (state, action) => {
    const { body, data } = readAnswer(action);
    if (!data) return state;
    const held = body.skip === 0 ? start : state;
    const rows = readRows(data.docs);
    const users = readRows(data.userInfos) ?? [];
    return state.merge({
      [`${name}List`]: held[`${name}List` as const].concat(rows ?? []),
      [`${name}UserInfos`]: held[`${name}UserInfos` as const].concat(users),
      [`${name}UserInfoMaps`]: held[`${name}UserInfoMaps` as const].merge(
        users.map((user): [string, MatchPlayer] => [String(user._id), user]),
      ),
      [`${name}ListSkip`]: data.skip,
      [`${name}ListLimit`]: data.limit,
      [name === 'record' ? 'noMoreRecords' : 'noMorePublicRecords']: rows?.length === 0,
    });
  };

const takeVexorPage =
  (name: 'vexorBattleList' | 'vexorTeamList'): Handler<HigGameState> =>
  (state, action) => {
    const { body, data } = readAnswer(action);
    const held = body.page > 1 ? state[name] : List();
    const noMore = name === 'vexorBattleList' ? 'noMoreVexorBattleList' : 'noMoreVexorTeamList';
    return state.merge({
      [name]: held.concat(readRows(data?.items) ?? []),
      [`${name}Page`]: data?.page ?? 1,
      [`${name}Size`]: data?.size ?? 10,
      [noMore]: !!data && data.page >= data.pages,
    });
  };

export const higGameReducer = createReducer<HigGameState>(start, {
  [newActionTypes.ACTION_UPDATE_NEW_HIG_GAME_TYPES]: (state, action) => {
    const { data } = readAnswer(action);
    if (!data) return state;
    const types: HigType[] = readRows(data.type_list) ?? [];
    return state.merge({
      higTypes: List([allGames, ...types]),
      quickStartTypes: List(types),
      higCover: ImmutableMap(types.map(({ type, cover }): [string, string] => [type, cover || ''])),
    });
  },
  [newActionTypes.ACTION_UPDATE_HIG_GAME_FILTER]: (state, { payload }) =>
    payload?.fillter ? state.set('currentFillter', toFilterMap(payload.fillter)) : state,
  [newActionTypes.ACTION_CHAMPIONSHIP_APPLY_VISIBLE]: (state, { payload }) =>
    state.set('higApplyVisible', payload?.visible ?? false),
  [newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_CONFIG]: (state, action) =>
    state.set('championshipsMap', ImmutableMap(Object.entries(readAnswer(action).data ?? {}))),
  [newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_SELF_INFO]: (state, action) => {
    const { body, data } = readAnswer(action);
    if (!data || !body.game_type) return state;
    const own = { count: data.ticketCount ?? 0, rank_url: data.rankSelf?.rank_url ?? '' };
    return state.set('championshipSelfInfoMap', ImmutableMap([[String(body.game_type), own]]));
  },
  [newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_TICKETS_LIST]: takeTickets,
  [newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_RECORD]: takeMatches('record'),
  [newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_PUBLIC_RECORD]: takeMatches('publicRecord'),
  [newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_WATCHOTHERS]: (state, action) => {
    const { body, data } = readAnswer(action);
    return state.merge({
      watchOthers: mergeRooms(state.watchOthers, { rooms: data?.rooms, page: body.page }),
      watchOthersPage: data?.page ?? 1,
      noMoreWatchOthers: !!data && data.page === data.pages,
    });
  },
  [newActionTypes.ACTION_UPDATE_VEXOR_BATTLE_LIST]: takeVexorPage('vexorBattleList'),
  [newActionTypes.ACTION_UPDATE_VEXOR_TEAM_LIST]: takeVexorPage('vexorTeamList'),
  [newActionTypes.ACTION_UPDATE_VEXOR_CROWD_INFO]: (state, action) =>
    state.set('sudBattleCrowdInfo', readAnswer(action).data),
  [actionType.USER_LOGOUT]: (state) =>
    state.merge(Object.fromEntries(ownFields.map((field) => [field, start[field]]))),
});
