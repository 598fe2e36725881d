import { Dimensions, Platform, StyleSheet } from 'react-native';
import { isIOS } from '@/core/platform/system';
import { windowFrame } from '@/core/platform/windowFrame';
import { scaleSizeW } from './screen';

/** Sizes that many screens share: points, read once at the start. */

const { height: windowHeight, ...insets } = windowFrame();

export const WINDOW_WIDTH = Dimensions.get('window').width;
export const WINDOW_HEIGHT = windowHeight;

const TITLE_BAR_HEIGHT = 44;

/** The inset above a page header: the status bar, or the notch. */
export let NAV_PADDING = isIOS() ? Math.max(insets.top, 20) : insets.top;
/** A page header with that inset. */
export let NAV_HEIGHT = TITLE_BAR_HEIGHT + NAV_PADDING;
/** Where the content of a page begins, for pictures of the screen. */
export let NAV_PAGEY = NAV_HEIGHT;

/** The host knows the height of Android's status bar; start-up passes it on before any screen runs. */
export function setAndroidStatusBarHeight(height: number): void {
  if (isIOS() || !Number.isFinite(height) || height < 0) return;
  NAV_PADDING = height;
  NAV_HEIGHT = TITLE_BAR_HEIGHT + NAV_PADDING;
  NAV_PAGEY = NAV_HEIGHT;
}

/** A page of the square, until it has been measured. */
export const SQUARE_HEIGHT = WINDOW_HEIGHT - NAV_HEIGHT;

export const BOTTOM_PADDING = insets.bottom;
/** For the content of a list that reaches the window's lower edge. */
export const listEnd = { paddingBottom: BOTTOM_PADDING };
/** For the box around a web page that does. On iOS a page learns of the inset, and keeps clear of it itself. */
export const webPageEnd = { paddingBottom: isIOS() ? 0 : BOTTOM_PADDING };
/** The cells of the bottom tab bar, and the band below them. */
export const NAV_BOTTOM_H = scaleSizeW(100);
export const NAV_BOTTOM = BOTTOM_PADDING;
export const TABBAR_WIDTH = WINDOW_WIDTH / 5;

export const ONE_PIXEL_HEIGHT = StyleSheet.hairlineWidth;
export const BORDER_SIZE = StyleSheet.hairlineWidth;
export const BORDER_RADIUS_1 = scaleSizeW(16);
export const BORDER_RADIUS_2 = scaleSizeW(24);

/** Browsers have no native animation driver. */
export const USE_NATIVE_DRIVER = Platform.OS !== 'web';
export const ACTIVEOPACITY = 0.7;
