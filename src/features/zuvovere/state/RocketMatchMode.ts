import { Record, type RecordOf } from 'immutable';

export interface RocketTier {
  stageKey?: string;
  /** 0 or absent for a tier without levels */
  level?: number;
  remainderStar?: number;
}

export interface RocketMatchFields {
  gameId: string;
  roomId: string;
  /** milliseconds, or a date's text */
  createTime: string | number;
  newMatchInfo: RocketTier | null;
  oldMatchInfo: RocketTier | null;
  /** what the match brought and cost the user */
  event: {
    /** "add" for a gain */
    star?: { flag: string; count: number };
    shieldCost?: unknown;
    continueWin?: { count: number };
    energy?: { add: number; new: number };
    shieldAdd?: { count: number };
  };
  userInfos: ReadonlyArray<{
    uid: number | string;
    userId: string;
    /** from 1 */
    rank: number;
    image: string;
    name: string;
  }>;
  continueWin: unknown;
}

/** A ranked match of the rocket game. */
export const RocketMatchMode = Record<RocketMatchFields>(
  {
    gameId: '',
    roomId: '',
    createTime: '',
    newMatchInfo: null,
    oldMatchInfo: null,
    event: {},
    userInfos: [],
    continueWin: null,
  },
  'RocketMatchMode',
);
export type RocketMatchMode = RecordOf<RocketMatchFields>;
