/*
 * Works out which modes, plays and limits the form offers and what is chosen with them. A choice
 * is filled from the top down: a mode brings its first creatable play, and a play brings its first
 * level limit.
 */
import type { OrderedMap } from 'immutable';
import { creatablePlays, levelLimits, NOVICE } from '../../state/boards';
import type { BoardWolfType, CreateBoard } from '../../state/catalogue';

export type Boards = OrderedMap<string, CreateBoard>;

export interface RoomChoice {
  /** The key of the board. */
  activityGameMode: string;
  /** None on a board without a creatable play. */
  play?: BoardWolfType;
  /** 0 for no limit. */
  gameLimitLevel: number;
}

/**
 * Keeps the order of the boards, which makes the first one the default.
 */
export const offeredModes = (boards: Boards, displayNovice: boolean): string[] =>
  [...boards.keys()].filter((key) => displayNovice || key !== NOVICE);

/**
 * A play with limits 3, 10 and 20 starts at 3; one without limits, or no play, gives 0.
 */
export const choosePlay = (activityGameMode: string, play?: BoardWolfType): RoomChoice => ({
  activityGameMode,
  play,
  gameLimitLevel: levelLimits(play)[0] ?? 0,
});

export const chooseMode = (boards: Boards, key: string): RoomChoice =>
  choosePlay(key, creatablePlays(boards.get(key))[0]);

/**
 * Starts with the novice board if it is displayed and exists, otherwise with the first of the
 * others. Without boards the key is '', with no play and a limit of 0.
 */
export function defaultChoice(boards: Boards, displayNovice: boolean): RoomChoice {
  const key = displayNovice && boards.has(NOVICE) ? NOVICE : offeredModes(boards, false)[0];
  return chooseMode(boards, key ?? '');
}

/**
 * An empty title falls back too, not only a missing board.
 */
export const modeName = (boards: Boards, key: string): string => boards.get(key)?.title || '新手场';

export const levelName = (level: number): string => (level > 0 ? `${level}级` : '无限制');
