import { useAppSelector } from '@/core/store/connect';

/** Draws its caller anew with the store's first change of each hour, as when the user returns: for texts like "昨天". */
export const useHour = (): number => useAppSelector(() => new Date().setMinutes(0, 0, 0));
