import { useAppSelector } from '@/core/store/connect';

/** Draws its caller anew with the store's first change of each hour, as at the user's return: for texts like "昨天". */
export const useHour = (): number => useAppSelector(() => new Date().setMinutes(0, 0, 0));
