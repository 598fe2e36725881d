import type { MiniGameResult, ProfileUser } from '@/socialData/serverUser';
import { entriesOf } from '../../state/ProfileUser';

/** In whole per cent, halves upward. */
export const shareOf = (part: number, all: number) => (all > 0 ? Math.round((part * 100) / all) : 0);

/** Escapes count for both rates, but not as games played. */
export function recorderData(game: ProfileUser['game']) {
  const counts = typeof game?.level === 'number' && typeof game.lose === 'number' ? game : undefined;
  const win = counts?.win ?? 0;
  const lose = counts?.lose ?? 0;
  const escapes = counts?.escape ?? 0;
  const begun = win + lose + escapes;
  return { win, lose, total: win + lose, odds: shareOf(win, begun), escapeRate: shareOf(escapes, begun) };
}

export type RecordSummary = ReturnType<typeof recorderData>;

/** The highest level first. A game without a total counts as played once. */
export function sortMiniGameDatas(results: readonly MiniGameResult[] | undefined) {
  return entriesOf(results)
    .map(({ gameType = '', name, icon, level, count }) => {
      const games = count?.total || 1;
      const rate = Math.trunc(((count?.win ?? 0) * 100) / games);
      return { gameType, name, icon, level: level?.val || 1, games, rate };
    })
    .sort((a, b) => b.level - a.level);
}
