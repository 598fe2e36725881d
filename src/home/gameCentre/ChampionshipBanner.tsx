/*
 * Picks at most one championship banner for the game centre and draws it. The choice is a plain
 * selector that FunGamesGrid reads too, so banner and grid agree on whether the pool game has
 * already been shown.
 */
import { HallBanner, PoolBanner, type PoolBannerProps } from '@/fun_games/shared/ChampionshipBanners';
import { isHallOpen } from '@/fun_games/shared/funGameEntries';
import { useAppSelector } from '@/store/connect';
import { isSwitchedOn } from '@/store/state/appConfig';
import type { RootState } from '@/store/types';

/** Which championship the game centre opens with. */
export function topBanner(state: RootState): 'hall' | 'pool' | undefined {
  // The hall wins: with both open the answer is 'hall', and the pool switch isn't even read.
  if (isHallOpen(state)) return 'hall';
  return isSwitchedOn(state, 'open_sud_match') ? 'pool' : undefined;
}

interface ChampionshipBannerProps extends PoolBannerProps {
  onPressHall: () => void;
}

export function ChampionshipBanner({ onPressHall, ...pool }: ChampionshipBannerProps) {
  const banner = useAppSelector(topBanner);
  if (!banner) return null;
  return banner === 'hall' ? <HallBanner onPress={onPressHall} /> : <PoolBanner {...pool} />;
}
