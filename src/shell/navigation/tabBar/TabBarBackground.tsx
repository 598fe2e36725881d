/*
 * Draws the layer behind the tab cells and lets touches through to them with pointerEvents. A worn
 * theme decides first, and the home style counts only without one. The negative top offsets let
 * the pictures rise above the bar's upper edge.
 */
import { Image, StyleSheet, View } from 'react-native';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { isIOS } from '@/core/platform/system';
import { scaleSizeW } from '@/core/utils/screen';
import { NAV_BOTTOM } from '@/core/utils/sizes';
import type { ThemeRecord } from '@/features/settings/state/wornTheme';
import { CachedImage } from '@/ui/pictures/CachedImage';

/** What lies behind the tabs: the theme's picture, or the third home style's hill under its centre button. */
export function TabBarBackground({ homeStyle, theme }: { homeStyle: string; theme?: ThemeRecord }) {
  // A theme without a picture of its own gives an empty background; it does not fall back to the
  // hill.
  if (theme) {
    const address = theme.bottom_tab_bar_bg;
    return address ? (
      <View style={styles.themed} pointerEvents="none">
        <CachedImage source={{ uri: address }} style={styles.themedPicture} resizeMode="contain" />
      </View>
    ) : null;
  }
  if (homeStyle !== analyticsEvents.APP_TAB_STYLE_V3) return null;
  return (
    <View style={[styles.hill, isIOS() ? styles.hillIOS : styles.hillAndroid]} pointerEvents="none">
      <Image
        source={require('@assets/img/tabbar/v3/tab_bar_bg.png')}
        style={styles.fill}
        resizeMode={isIOS() ? 'stretch' : 'contain'}
      />
    </View>
  );
}

/**
 * On Android the hill stops NAV_BOTTOM above the bar's lower edge, on iOS it runs down to it.
 */
const styles = StyleSheet.create({
  themed: { position: 'absolute', left: 0, right: 0, top: scaleSizeW(-28), bottom: 0 },
  themedPicture: { width: scaleSizeW(750), height: scaleSizeW(225) },
  hill: { position: 'absolute', left: 0, right: 0 },
  hillAndroid: { top: scaleSizeW(-20), bottom: NAV_BOTTOM },
  hillIOS: { top: scaleSizeW(-30), bottom: 0 },
  fill: { width: '100%', height: '100%' },
});
