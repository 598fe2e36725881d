/*
 * Stores the server's answers about fun games, championships and team battles in one immutable
 * record. An answer carries the body of its request, and the paged lists use it to choose between
 * starting over and adding to what is held. Handlers made by takeMatches and takeVexorPage serve
 * two lists each by building the field names from a prefix. Several handlers return the same state
 * when data is missing, while others fall back to empty values. Signing out puts the user's own
 * fields back to the values in start.
 */
import { Map as ImmutableMap, List } from 'immutable';
import { actionType, newActionTypes } from '@/constants/actionTypes';
import type { SuccessType } from '@/core/store/actions';
import { readAnswer, readRows } from '@/core/store/answers';
import { createReducer, type Handler } from '@/core/store/createReducer';
import { mergeRooms } from '@/features/voiceRoom/state/roomLists';
import { allGames, HigGameState, type MatchPlayer, toFilterMap } from './higGameState';
import { Ticket } from './Ticket';

/**
 * Besides being the first state, this supplies the empty lists for a first page and the values
 * after sign-out.
 */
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

/**
 * Adds a page of tickets, or starts the list over when skip 0 was asked for.
 */
const takeTickets: Handler<HigGameState, SuccessType<'/championships/getTicketList'>> = (state, action) => {
  const { body, data } = readAnswer(action);
  if (!data) return state;
  const rows = readRows(data.docs);
  const held = body.skip === 0 ? start.ticketsList : state.ticketsList;
  // merge is shallow, so the joined list replaces the held one instead of being added to it again.
  // Only a page that came with no rows ends the list; with docs missing, rows is not a list and
  // noMoreTickets stays false.
  return state.merge({
    ticketsList: held.concat((rows ?? []).map((row) => Ticket(row))),
    ticketsListSkip: data.skip,
    ticketsListLimit: data.limit,
    noMoreTickets: rows?.length === 0,
  });
};

/**
 * Makes the handler for one of the two match lists. With 'record' it writes recordList,
 * recordUserInfos, recordUserInfoMaps, recordListSkip and recordListLimit, so the fields of the
 * state must keep to this naming.
 */
const takeMatches =
  (
    name: 'record' | 'publicRecord',
  ): Handler<
    HigGameState,
    SuccessType<'/championships/getRecordList' | '/championships/getServerRecordList'>
  > =>
  (state, action) => {
    const { body, data } = readAnswer(action);
    if (!data) return state;
    // At skip 0 matches and players both start from the empty state, so no players of dropped
    // matches remain.
    const held = body.skip === 0 ? start : state;
    // The rows may be missing, which is kept apart from an empty page: both add nothing, but only
    // the empty page sets the flag for the end.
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

/**
 * Makes the handler for running battles or for teams; both answers have the same shape.
 */
const takeVexorPage =
  (
    name: 'vexorBattleList' | 'vexorTeamList',
  ): Handler<
    HigGameState,
    SuccessType<'/room/hig/sud_battle/team/list' | '/room/hig/sud_battle/room/list'>
  > =>
  (state, action) => {
    const { body, data } = readAnswer(action);
    // A request that names no page counts as page 1, which starts the list over.
    const held = (body.page ?? 1) > 1 ? state[name] : List();
    const rows = readRows(data?.items) ?? [];
    const noMore = name === 'vexorBattleList' ? 'noMoreVexorBattleList' : 'noMoreVexorTeamList';
    // An answer without data is taken as an empty page: it ends the list and sets page 1 and size
    // 10. Page 3 of 2 also ends it, as 3 >= 2. Where page or pages is missing, Number gives NaN,
    // the comparison is false, and only an empty page can end the list.
    return state.merge({
      [name]: held.concat(rows),
      [`${name}Page`]: data?.page ?? 1,
      [`${name}Size`]: data?.size ?? 10,
      [noMore]: rows.length === 0 || Number(data?.page) >= Number(data?.pages),
    });
  };

export const higGameReducer = createReducer<HigGameState>(start, {
  [newActionTypes.ACTION_UPDATE_NEW_HIG_GAME_TYPES]: (state, action) => {
    const { data } = readAnswer(action);
    if (!data) return state;
    const types = readRows(data.type_list) ?? [];
    // The built-in tab goes first in the tabs but not into quickStartTypes, since it is no game
    // that could be started. The covers are replaced as a whole, the built-in one included.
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
  // The whole map is replaced, so an answer without data leaves no championship configured.
  [newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_CONFIG]: (state, action) =>
    state.set('championshipsMap', ImmutableMap(Object.entries(readAnswer(action).data ?? {}))),
  [newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_SELF_INFO]: (state, action) => {
    const { body, data } = readAnswer(action);
    // The answer does not name its game, so without game_type in the body there is no key to store
    // it under.
    if (!data || !body.game_type) return state;
    const own = { count: data.ticketCount ?? 0, rank_url: data.rankSelf?.rank_url ?? '' };
    // A new map is set instead of adding to the old one, so it holds a single game. A game without
    // an entry has not been counted, which differs from a count of 0: startChampionship asks the
    // server first in that case.
    return state.set('championshipSelfInfoMap', ImmutableMap([[String(body.game_type), own]]));
  },
  [newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_TICKETS_LIST]: takeTickets,
  [newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_RECORD]: takeMatches('record'),
  [newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_PUBLIC_RECORD]: takeMatches('publicRecord'),
  [newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_WATCHOTHERS]: (state, action) => {
    const { body, data } = readAnswer(action);
    // The page asked for goes to mergeRooms, as it is known even when the answer has no data. The
    // list ends with a page without rooms or when the page equals the number of pages, such as 2
    // of 2.
    return state.merge({
      watchOthers: mergeRooms(state.watchOthers, { rooms: data?.rooms, page: body.page }),
      watchOthersPage: data?.page ?? 1,
      noMoreWatchOthers: !data?.rooms?.length || data.page === data.pages,
    });
  },
  [newActionTypes.ACTION_UPDATE_VEXOR_BATTLE_LIST]: takeVexorPage('vexorBattleList'),
  [newActionTypes.ACTION_UPDATE_VEXOR_TEAM_LIST]: takeVexorPage('vexorTeamList'),
  [newActionTypes.ACTION_UPDATE_VEXOR_CROWD_INFO]: (state, action) =>
    state.set('sudBattleCrowdInfo', readAnswer(action).data),
  // Copies each own field from start, so a field that ownFields does not name outlasts the
  // sign-out.
  [actionType.USER_LOGOUT]: (state) =>
    state.merge(Object.fromEntries(ownFields.map((field) => [field, start[field]]))),
});
