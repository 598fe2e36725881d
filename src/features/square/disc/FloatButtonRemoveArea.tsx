/*
 * Raises a strip from beneath the window while the store's moving flag is set and lowers it when
 * the flag clears. One animated value between 0 and 1 drives both the opacity and the vertical
 * place, so the two stay in step. The flag is the only input, and nothing is reported back to the
 * store.
 */
import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { NAV_BOTTOM, WINDOW_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { glide } from './motion';

const isAndroid = Platform.OS === 'android';
const HEIGHT = scaleSizeW(120) + NAV_BOTTOM;
/** On Android the screen can reach below the window. */
const OVERHANG = isAndroid ? 90 : 0;
/**
 * On Android the raised bar starts 20 points higher but is 90 taller, so its lower edge ends 70
 * points below the window and leaves no gap there.
 */
const SHOWN_TOP = WINDOW_HEIGHT - HEIGHT - (isAndroid ? 20 : 0);

/** The red bar that rises while the disc is dragged. It only shows: the disc decides whether it was hit. */
export function FloatButtonRemoveArea() {
  const moving = useAppSelector(({ squareMedia }) => squareMedia.floatBtnStatus.moving);
  const [areaHeight] = useState(() => new Animated.Value(0));
  // A new run on the same value replaces the one in progress, so a quick release turns the bar
  // round from wherever it has got to.
  useEffect(() => glide(areaHeight, moving ? 1 : 0, 200).start(), [areaHeight, moving]);

  const translateY = areaHeight.interpolate({
    inputRange: [0, 1],
    outputRange: [WINDOW_HEIGHT + OVERHANG, SHOWN_TOP],
  });
  return (
    <>
      {isAndroid && moving ? (
        <View onStartShouldSetResponder={() => true} style={StyleSheet.absoluteFill} />
      ) : null}
      <View aria-hidden style={styles.window}>
        <Animated.View style={[styles.bar, { opacity: areaHeight, transform: [{ translateY }] }]}>
          <Text style={styles.glyph}>{iconGlyphs.delete}</Text>
          <Text style={styles.text}>{tranlationText('拖动到该区域删除~')}</Text>
        </Animated.View>
      </View>
    </>
  );
}

/**
 * The bar's bottom padding equals the inset plus the overhang, which centres glyph and text in the
 * upper 120 scaled units.
 */
const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  bar: {
    width: WINDOW_WIDTH,
    height: HEIGHT + OVERHANG,
    paddingBottom: NAV_BOTTOM + OVERHANG,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#DB4343',
  },
  glyph: { fontFamily: 'iconfont', fontSize: setSpText(40), color: '#fff' },
  text: { fontSize: setSpText(24), lineHeight: setSpText(34), color: '#fff' },
});
