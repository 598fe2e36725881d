import type { TextStyle } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { BOTTOM_PADDING, NAV_PADDING, WINDOW_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';

export const IS_TALL = WINDOW_HEIGHT / WINDOW_WIDTH >= 2;

/** What stands in the lobby stands on this line, above the news. */
export const BASELINE = scaleSizeW(IS_TALL ? 330 : 254) + BOTTOM_PADDING;

/** Of the lobby's header, and the margin below it. */
export const HEADER_HEIGHT = scaleSizeW(77);
export const TOP_MARGIN = scaleSizeW(20);

/** The lobby's height between its header and the baseline. */
export const LOBBY_ROOM = WINDOW_HEIGHT - NAV_PADDING - HEADER_HEIGHT - TOP_MARGIN - BASELINE;

/**
 * The entrances stand above the battle's buttons. In the fullest phase these eight signs take 664 design units,
 * and their captions, countdowns and gaps another 410: where less is left between the insets, the signs shrink.
 */
const signScale = Math.min(1, (LOBBY_ROOM / scaleSizeW(1) - 410) / 664);

export const signSize = (units: number): number => units * signScale;

export const inks = {
  light: '#FFFFFF',
  gold: '#FFE39A',
  dark: '#33305C',
  quiet: '#6E7096',
  amber: '#B5651A',
};

/** A text of this size, in design units. */
export const writing = (size: number, color = inks.light, fontWeight: TextStyle['fontWeight'] = '400') =>
  ({ fontSize: setSpText(size), lineHeight: setSpText(size * 1.36), color, fontWeight }) satisfies TextStyle;
