import { DAY, HOUR, MINUTE } from '@/constants/time';
import type { PetInfo } from './PetInfo';
import type { PetProductInfo } from './petItems';

export const SPEED_CARD = 'pet_func_speed_card';
export const EXP_CARD = 'pet_func_exp_card';

/** Minutes are rounded up and never carried into the hours. */
export function durationText(duration: number | undefined): string {
  const time = Math.max(0, duration || 0);
  const parts = [
    [Math.floor(time / DAY), '天'],
    [Math.floor((time % DAY) / HOUR), '小时'],
    [Math.ceil((time % HOUR) / MINUTE), '分钟'],
  ];
  return parts.map(([count, unit]) => (count ? `${count}${unit}` : '')).join('');
}

/** What a growing pet or one that is being released says; null for all others. */
export function getCountdownTime({ state, profile }: PetInfo): string | null {
  if (state === 'hatching') return `主人，我还有${durationText(profile?.hatch_left)}就长大啦`;
  return state === 'give_uping' ? `${durationText(profile?.give_up_left)}后放生` : null;
}

export function getPetActive({ active, wake }: PetInfo) {
  const count = active?.count || 0;
  return { count, max: active?.max || 100, isWeak: count < (wake?.max ?? 0) };
}

/** The experience gathered within the pet's level, and what the level takes. */
export function levelProgress({ experience, level }: PetInfo) {
  const min = level?.min || 0;
  return { count: Math.max(0, (experience || 0) - min), max: Math.max(0, (level?.max || 0) - min) };
}

/** From 0 to 1, whatever the bounds. */
export const fillOf = (count: number, max: number): number =>
  count > 0 ? Math.min(1, max > 0 ? count / max : 1) : 0;

/** Days of doubled experience, begun ones included; 0 for none. */
export const doubleExpDays = ({ exp_double_end_time }: PetInfo): number =>
  Math.max(0, Math.ceil(((exp_double_end_time || 0) - Date.now()) / DAY));

/** The number of the pet that wears the card, "" for none. The server sends texts and numbers alike. */
export function wearerOf({ pet }: PetProductInfo): string {
  const pid = String(pet?.pid ?? '');
  return pid === '0' ? '' : pid;
}
