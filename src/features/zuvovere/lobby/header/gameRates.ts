export interface GameRecord {
  level?: number;
  win?: number;
  lose?: number;
  escape?: number;
}

/** The share of all games, from 0 to 1; 0 without games, and for a record that lacks a count. */
export function rateOf(game: GameRecord | null | undefined, kind: 'win' | 'escape'): number {
  const total = Number(game?.win) + Number(game?.lose) + Number(game?.escape);
  return total > 0 ? Number(game?.[kind]) / total : 0;
}

/** Places beyond 999 are not counted. */
export const honourPlace = (position?: number): string =>
  position && position <= 999 ? `${position}` : '1000+';
