/*
 * Finds a couple photo's style by its type and shows the style's example picture with its name. An
 * unknown type gives no address and an empty caption, so Thumbnail shows its fallback picture with
 * an empty band.
 */
import type { List } from 'immutable';
import { useAppSelector } from '@/core/store/connect';
import type { AIAvatorStyle } from '../../state/AiAvator';
import { couplePhotos } from '../../state/pictureKinds';
import { Thumbnail } from './Thumbnail';

/**
 * Keyed by the list itself: the map is built once per list and can be collected with it. A changed
 * Immutable list is another object, so it gets a new map.
 */
const catalogues = new WeakMap<List<AIAvatorStyle>, Map<string, AIAvatorStyle>>();

function byType(styles: List<AIAvatorStyle>) {
  const known = catalogues.get(styles) ?? new Map(styles.map((style) => [style.type, style]));
  catalogues.set(styles, known);
  return known;
}

/** The example of the style that a couple photo was ordered in. */
export function StyleSample({ type, size, whole }: { type: string; size: number; whole?: boolean }) {
  const style = useAppSelector((state) => byType(couplePhotos.stylesOf(state)).get(type));
  return <Thumbnail address={style?.ex_woman} caption={style?.name ?? ''} size={size} whole={whole} />;
}
