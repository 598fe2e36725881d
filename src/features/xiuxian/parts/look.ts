import type { TextStyle } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { BOTTOM_PADDING, WINDOW_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';

export const IS_TALL = WINDOW_HEIGHT / WINDOW_WIDTH >= 2;

/** What stands in the lobby stands on this line, above the news. */
export const BASELINE = scaleSizeW(IS_TALL ? 330 : 254) + BOTTOM_PADDING;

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
