import { useMemo } from 'react';
import { useAppSelector } from '@/core/store/connect';
import { isHallOpen, isPoolMatchOpen, poolGame } from '../shared/funGameEntries';

const GRID_SIZE = 8;

/** The grid's games and the sheet's are cut from one list, so that none is lost or shown twice. */
export function useListedGames() {
  const types = useAppSelector(({ higGame }) => higGame.quickStartTypes);
  const poolLeads = useAppSelector((state) => isPoolMatchOpen(state) && !isHallOpen(state));
  return useMemo(() => {
    const hasPoolBanner = poolLeads && types.some(({ type }) => type === poolGame.type);
    const games = types.toArray().filter(({ type }) => !(hasPoolBanner && type === poolGame.type));
    return {
      isEmpty: types.isEmpty(),
      hasPoolBanner,
      grid: games.slice(0, GRID_SIZE),
      more: games.slice(GRID_SIZE),
    };
  }, [types, poolLeads]);
}
