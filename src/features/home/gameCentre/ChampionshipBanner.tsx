/*
 * Chooses at most one championship banner for the game centre and draws it. The choice is a plain
 * selector, exported so that the games grid can ask the same question and agree with what the
 * banner shows.
 */
import { useAppSelector } from '@/core/store/connect';
import { isSwitchedOn } from '@/core/store/state/appConfig';
import type { RootState } from '@/core/store/types';
import { HallBanner, PoolBanner, type PoolBannerProps } from '@/features/funGames/shared/ChampionshipBanners';
import { isHallOpen } from '@/features/funGames/shared/funGameEntries';

/** Which championship the game centre opens with. */
export function topBanner(state: RootState): 'hall' | 'pool' | undefined {
  // The hall goes first: with both open, the pool banner stays away.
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
