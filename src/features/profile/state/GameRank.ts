import { Record, type RecordOf } from 'immutable';
import type { ProfileUser } from '@/socialData/serverUser';
import { entriesOf } from './ProfileUser';

interface GameRankFields {
  gameType: string | null;
  /** The place, counted from 1. */
  rank: number;
  /** 0 for the first ten places, 1 up to the thirtieth, 2 up to the hundredth */
  rankLevel: number;
}

/** A place in the ranking of a mini-game that is worth a medal. */
export const GameRank = Record<GameRankFields>({ gameType: null, rank: 0, rankLevel: 2 }, 'GameRank');
export type GameRank = RecordOf<GameRankFields>;

const lastPlaces = [10, 30, 100];

export function honoursOf(games: ProfileUser['mini_game_datas']): GameRank[] {
  return entriesOf(games?.rank?.all).flatMap(({ gameType, rank: fromZero }) => {
    const rank = Number(fromZero ?? Number.NaN) + 1;
    const rankLevel = lastPlaces.findIndex((last) => rank <= last);
    return rank >= 1 && rankLevel >= 0 ? [GameRank({ gameType, rank, rankLevel })] : [];
  });
}
