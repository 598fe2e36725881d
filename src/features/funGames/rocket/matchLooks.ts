/*
 * Turns the raw fields of a match record into what the rocket screens show: tier text and badge
 * address, sign and stars of a change, players in order. These are plain functions without state,
 * and they put defaults in place of missing fields instead of throwing.
 */
import { settings } from '@/constants/settings';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { clamp } from '@/core/utils/values';
import type { RocketMatchMode, RocketTier } from '@/features/zuvovere/state/RocketMatchMode';

export type RocketPlayer = RocketMatchMode['userInfos'][number];

const tierNames = new Map([
  ['maxking', '最强王者'],
  ['maxmaster', '傲视宗师'],
  ['master', '超凡大师'],
  ['dim', '璀璨钻石'],
  ['jade', '流光翡翠'],
  ['platinum', '华贵铂金'],
  ['gold', '荣耀黄金'],
  ['silver', '不屈白银'],
  ['copper', '英勇黄铜'],
  ['iron', '坚韧黑铁'],
]);

/** A tier's text and badge; `level` is 0 where it has no sub-level. */
export function getMatchInfo({ stageKey = '', level: given, remainderStar }: RocketTier) {
  // The top and bottom tiers ignore the level sent: iron with level 2 gives 0, hence "iron.png"
  // and no "阶" in the text. A level that isn't a number becomes 0 too.
  const level = stageKey === 'maxking' || stageKey === 'iron' ? 0 : Number(given) || 0;
  const address = `${settings.tierBadgePrefix}${stageKey}${level > 0 ? `_${level}` : ''}.png`;
  return {
    level,
    text: `${tierNames.get(stageKey) ?? ''}${level ? `${level}阶` : ''}\n${remainderStar ?? 0}星`,
    badge: updateImageWithLimit(address, 240, 165, false) ?? address,
  };
}

/** What stands between the old tier and the new one. A spent shield takes the place of the stars. */
export function starChange(event: RocketMatchMode['event'] | null) {
  // Must come first, since an event may carry both a spent shield and a star.
  if (event?.shieldCost) return { sign: '-', stars: 0, hasShield: true };
  if (!event?.star) return { sign: '-', stars: 1, hasShield: false };
  const { flag, count } = event.star;
  return {
    sign: flag === 'add' ? '+' : '-',
    stars: clamp(Number(count) || 0, 0, 2),
    hasShield: false,
  };
}

/**
 * `filter` makes a new array, so `sort` doesn't reorder the one in the record.
 */
export const playersByRank = ({ userInfos }: RocketMatchMode): RocketPlayer[] =>
  (Array.isArray(userInfos) ? userInfos : []).filter(Boolean).sort((a, b) => a.rank - b.rank);

export const isUser = (player: RocketPlayer, uid: string | number | undefined): boolean =>
  String(player.uid) === String(uid);

/**
 * Expects the order of `playersByRank`, as it looks at the first two only.
 */
export const hasWon = (players: readonly RocketPlayer[], uid: string | number | undefined): boolean =>
  players.slice(0, 2).some((player) => isUser(player, uid) && player.rank < 3);
