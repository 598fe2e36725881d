import { readRows } from '@/core/store/answers';
import { clamp } from '@/core/utils/values';
import type { GiftGroup, RankedGift } from '../state/rankReducer';

/** Null for a group without a list of gifts. */
export const giftsOf = (group: GiftGroup | undefined): readonly RankedGift[] | null => readRows(group?.gifts);

/** The nearest place that a group of this size has; 0 for an empty one. */
export const placeWithin = (index: number, count: number): number => clamp(index, 0, count - 1);
