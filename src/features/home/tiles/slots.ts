import type { StyleSlotEntry } from '@/features/settings/state/appThemeReducer';
import type { ThemeResourceKey } from '@/features/settings/state/themeResourceKeys';
import type { ThemeRecord } from '@/features/settings/state/wornTheme';
import type { TileTarget } from '../modules/useTileTaps';
import type { TileLook } from './Tile';

/** A tile that a theme may give another picture, and that the server may replace by its slot. */
export interface ReplaceableTile extends TileLook {
  id: string;
  themeKey?: ThemeResourceKey;
  slot?: `replaceable_${number}`;
}

export interface ResolvedTile {
  look: TileLook;
  target: TileTarget;
}

/** The picture of an entry that has one; the theme may have its own for that entry. */
function slotPicture(entry: StyleSlotEntry | undefined, theme: ThemeRecord | undefined): string | undefined {
  if (!entry?.background) return undefined;
  return (entry.theme_module && theme?.[entry.theme_module]) || entry.background;
}

const themed = (tile: ReplaceableTile, theme?: ThemeRecord): ResolvedTile => ({
  look: { ...tile, address: (tile.themeKey && theme?.[tile.themeKey]) || undefined },
  target: { type: tile.id, name: tile.title },
});

/** The tabbed home: an entry replaces its tile whole, but only with a picture. The themed zuvovere tile stays. */
export function resolveTabbedTile(
  tile: ReplaceableTile,
  entry?: StyleSlotEntry,
  theme?: ThemeRecord,
): ResolvedTile {
  const own = themed(tile, theme);
  const address = slotPicture(entry, theme);
  if (!entry || !address || (tile.id === 'zuvovere' && own.look.address)) return own;
  return {
    look: { picture: tile.picture, address, label: entry.name },
    target: { type: entry.type, name: entry.name, item: entry },
  };
}

/** The game tiles of the menu home: an entry's type counts also without a picture. Only the large tile takes its message. */
export function resolveGameTile(
  tile: ReplaceableTile,
  entry?: StyleSlotEntry,
  theme?: ThemeRecord,
): ResolvedTile {
  const own = themed(tile, theme);
  if (!entry) return own;
  const address = slotPicture(entry, theme);
  const message = tile.id === 'zuvovere' ? entry.message : undefined;
  return {
    look: address
      ? { picture: tile.picture, title: tile.title, address, message, label: entry.name }
      : own.look,
    target: { ...(entry.type ? { type: entry.type, name: entry.name } : own.target), item: entry },
  };
}
