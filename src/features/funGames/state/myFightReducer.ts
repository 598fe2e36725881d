/*
 * Keeps a catalogue of small games in an immutable record, keyed by each game's type. It starts
 * from the built-in games, and the answer to the game list request puts a freshly built map in
 * their place. The other fields only have starting values here, as the one handler touches nothing
 * but `miniGame`.
 */
import { Map as ImmutableMap, List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { readAnswer, readRows } from '@/core/store/answers';
import { createReducer } from '@/core/store/createReducer';
import type { Answered } from '@/core/store/types';
import { builtInMiniGames, type MiniGame } from './builtInMiniGames';
import { UserInfo } from './UserInfo';

declare global {
  interface Endpoints {
    [apiPaths.GAME_LIST]: { data: { games?: MiniGame[] } | null };
  }
  interface Actions {
    [actionType.UPDATE_MINIGAME_INFO]: Answered<typeof apiPaths.GAME_LIST>;
  }
}

export interface MyFightFields {
  /** The catalogue of small games for two, by type. */
  miniGame: ImmutableMap<string, MiniGame>;
  photos: null;
  userInfo: UserInfo;
  recentlyPlay: List<never>;
  rankList: List<never>;
}

/**
 * Two games of the same type share one key, so the later one in the array wins.
 */
const byType = (games: readonly MiniGame[]) =>
  ImmutableMap(games.map((game): [string, MiniGame] => [game.type, game]));

const MyFightState = Record<MyFightFields>(
  {
    miniGame: byType(builtInMiniGames),
    photos: null,
    userInfo: UserInfo(),
    recentlyPlay: List(),
    rankList: List(),
  },
  'MyFightState',
);

/**
 * An answer replaces the whole map and merges nothing, so a built-in game stays only if the answer
 * lists it too.
 */
export const myFightReducer = createReducer<RecordOf<MyFightFields>>(MyFightState(), {
  [actionType.UPDATE_MINIGAME_INFO]: (state, action) =>
    state.set('miniGame', byType(readRows(readAnswer(action).data?.games) ?? [])),
});
