import { scaleSizeW } from '@/core/utils/screen';
import { NAV_BOTTOM, NAV_HEIGHT, WINDOW_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';

export const DISC_SIZE = scaleSizeW(150);
export const PANEL_WIDTH = scaleSizeW(350);
export const MID_HEIGHT = WINDOW_HEIGHT / 2;

const EDGE_MARGIN = scaleSizeW(10);
/** In points, above the bottom inset. */
const REMOVAL_BAND = 88;

export type Side = 'left' | 'right';

export const edgeOf = (side: Side) =>
  side === 'left' ? EDGE_MARGIN : WINDOW_WIDTH - DISC_SIZE - EDGE_MARGIN;

/** What becomes of the disc when the finger lets go at this point. Places are those of its top left corner. */
export function dropAt(fingerX: number, fingerY: number) {
  const underFinger = { x: fingerX - DISC_SIZE / 2, y: fingerY - DISC_SIZE / 2 };
  const side: Side = fingerX < WINDOW_WIDTH / 2 ? 'left' : 'right';
  const isRemoved = fingerY > WINDOW_HEIGHT - NAV_BOTTOM - REMOVAL_BAND;
  const top = underFinger.y < NAV_HEIGHT ? NAV_HEIGHT / 2 : underFinger.y;
  return { underFinger, side, isRemoved, rest: { x: edgeOf(side), y: isRemoved ? MID_HEIGHT : top } };
}
