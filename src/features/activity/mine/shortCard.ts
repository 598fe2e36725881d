/*
 * Derives from an activity what its short card needs: the badge, the first number of avatar lines
 * and the height.
 */
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import type { Activity } from '../state/Activity';
import { isOwnActivity, timesAhead } from '../state/participation';

export const AVATARS_IN_LINE = 5;

export type Badge = 'timeout' | 'pending' | 'pass' | 'reject' | 'waiting_online';

export const isOver = (activity: Activity) => !timesAhead(activity)?.length;

const reviews = new Map<string | null, Badge>([
  ['pending', 'pending'],
  ['success', 'pass'],
  ['faild', 'reject'],
  ['waiting_online', 'waiting_online'],
]);

/**
 * For an own activity the review shows, and 'timeout' replaces it only after a pass; a rejected
 * one stays 'reject' when over.
 */
export function badgeOf(activity: Activity): Badge | undefined {
  const own = isOwnActivity(activity);
  const review = own ? reviews.get(activity.review) : undefined;
  return isOver(activity) && (!own || review === 'pass') ? 'timeout' : review;
}

/**
 * Seven participants give ceil(7 / 5) = 2 lines, 30 are capped at 4, and none gives 0.
 */
export const firstJoinLines = (activity: Activity): number =>
  isOwnActivity(activity) ? Math.min(4, Math.ceil((activity.join_list?.length ?? 0) / AVATARS_IN_LINE)) : 1;

/**
 * The base covers the first avatar line, so only further lines add height.
 */
export function cardHeight(activity: Activity, joinLines: number): number {
  const base = scaleSizeW(442);
  if (!isOwnActivity(activity)) return base;
  const avatars = Math.max(0, joinLines - 1) * (scaleSizeW(48) + 4);
  const times = (activity.beginTimeDisplay?.length ?? 0) > 2 ? scaleSizeW(40) + setSpText(48) : 0;
  return base + avatars + times;
}
