import { Dimensions } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

/** What the system covers of the app, in points: the status bar or notch, the navigation bar or home indicator. */
export interface Insets {
  top: number;
  bottom: number;
}

let stoodIn: Insets = { top: 0, bottom: 0 };

/** For what stands in for the host in the browser, before anything is laid out. */
export function standInForInsets(insets: Insets): void {
  stoodIn = insets;
}

/** The height that the app draws on, and its insets. */
export function windowFrame(): Insets & { height: number } {
  const { height } = Dimensions.get('window');
  if (!initialWindowMetrics) return { height, ...stoodIn };

  // Android gives the insets of the whole window, also where the host's content ends above the navigation bar.
  const { frame, insets } = initialWindowMetrics;
  const contentEnd = frame.y + frame.height;
  const endsAboveBar = Math.abs(Dimensions.get('screen').height - insets.bottom - contentEnd) < 1;
  // Before Android 15 the window's height leaves out the bars, even those that the app reaches under.
  return { height: Math.max(height, contentEnd), top: insets.top, bottom: endsAboveBar ? 0 : insets.bottom };
}
