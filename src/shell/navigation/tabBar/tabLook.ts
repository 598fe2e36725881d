/*
 * Works out sizes, icon addresses and label styles for the tabs from the home style, the worn
 * theme and whether a tab is selected or the centre one. Nothing is kept between calls, so the
 * same input gives the same look.
 */
import type { ImageStyle, TextStyle } from 'react-native';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { isIOS } from '@/core/platform/system';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { type ThemeResourceKey, themeResourceKeys } from '@/features/settings/state/themeResourceKeys';
import type { ThemeRecord } from '@/features/settings/state/wornTheme';

export interface ThemeIcons {
  plain?: string;
  selected?: string;
}

/** A theme gives its icons by position, whatever tab stands there. */
export function themeIcons(theme: ThemeRecord | undefined, index: number): ThemeIcons {
  // Theme keys count from 1: index 0 reads tab1 and tab1_activity. A missing selected icon falls
  // back to the plain one.
  const plain = theme?.[`tab${index + 1}` as ThemeResourceKey];
  return { plain, selected: theme?.[`tab${index + 1}_activity` as ThemeResourceKey] || plain };
}

/**
 * In a cell that centres its content, the bottom margin lifts the icon.
 */
const size = (width: number, height: number, marginBottom = 0): ImageStyle => ({
  width: scaleSizeW(width),
  height: scaleSizeW(height),
  marginBottom: scaleSizeW(marginBottom),
});

export function iconSize(homeStyle: string, isCentre: boolean): ImageStyle {
  if (homeStyle === analyticsEvents.APP_TAB_STYLE_V3) {
    return isCentre ? size(95, 96, isIOS() ? 30 : 10) : size(46, 46);
  }
  // The second home style differs from the remaining ones just in the width of its centre icon, 84
  // instead of 130.
  if (!isCentre) return size(130, 46);
  return homeStyle === analyticsEvents.APP_TAB_STYLE_V2 ? size(84, 90) : size(130, 90);
}

export const themeIconSize = (isCentre: boolean): ImageStyle =>
  isCentre ? size(115, 115, isIOS() ? 20 : 30) : size(70, 70);

/**
 * The theme's colours are spread last to override the built-in one, and only if both are given, so
 * a label never mixes a theme colour with a built-in colour.
 */
export function labelStyle(homeStyle: string, selected: boolean, theme: ThemeRecord | undefined): TextStyle {
  const tabColor = theme?.[themeResourceKeys.tabColor];
  const tabActivityColor = theme?.[themeResourceKeys.tabActivityColor];
  return {
    ...builtInLabel(homeStyle, selected, theme ? 0 : 8),
    ...(tabColor && tabActivityColor && { color: selected ? tabActivityColor : tabColor }),
  };
}

/**
 * The third home style sets its own top margin and ignores marginTop.
 */
function builtInLabel(homeStyle: string, selected: boolean, marginTop: number): TextStyle {
  const usual = { fontSize: setSpText(20), marginTop: scaleSizeW(marginTop) };
  switch (homeStyle) {
    case analyticsEvents.APP_TAB_STYLE_V2:
      return { ...usual, color: selected ? '#897FFF' : '#A7A9BB', fontWeight: selected ? '600' : '400' };
    case analyticsEvents.APP_TAB_STYLE_V3:
      return {
        color: selected ? '#8F86FF' : '#A6A7B3',
        fontWeight: 'bold',
        fontSize: setSpText(18),
        marginTop: setSpText(2),
      };
    default:
      return { ...usual, color: selected ? '#ef58ff' : '#444444' };
  }
}
