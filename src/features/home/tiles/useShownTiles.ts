import { shallowEqual, useAppSelector } from '@/core/store/connect';
import { type ConfigFlag, isSwitchedOn } from '@/core/store/state/appConfig';
import type { RootState } from '@/core/store/types';
import { showsMiniGames } from '../state/homeSelectors';

export interface Switchable {
  /** Always shown without it. */
  shownWhen?: (state: RootState) => boolean;
}

export const whenOn = (flag: ConfigFlag): Switchable => ({ shownWhen: (state) => isSwitchedOn(state, flag) });
export const withMiniGames: Switchable = { shownWhen: showsMiniGames };

/** The tiles of a table that the server's switches leave. */
export function useShownTiles<Tile extends Switchable>(tiles: readonly Tile[]): Tile[] {
  return useAppSelector((state) => tiles.filter(({ shownWhen }) => shownWhen?.(state) ?? true), shallowEqual);
}
