/*
 * Fades in a back arrow as the lobby scrolls, with the opacity derived straight from the shared
 * `scrollY` value, so scrolling needs no React state here.
 */
import { useMemo } from 'react';
import { Animated, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText, sized } from '@/core/utils/screen';
import { NAV_PADDING } from '@/core/utils/sizes';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { centred } from '@/ui/theme/theme';
import { night } from '../../parts/NightScreen';

/** The way out once the header has scrolled away, beside the tabs. */
export function FloatingBack({ scrollY, onPress }: { scrollY: Animated.Value; onPress: () => void }) {
  // Memoised so that renders reuse one interpolation per `scrollY`.
  const opacity = useMemo(() => {
    // With `from` at 85 the opacity is 0 up to 84.99, jumps to 85 / 93.5 = 0.91 at 85 and reaches
    // 1 at 93.5. Clamping keeps it between 0 and 1 outside that range.
    const from = 2 * NAV_PADDING + scaleSizeW(10);
    return scrollY.interpolate({
      inputRange: [from - 0.01, from, 1.1 * from],
      outputRange: [0, 1 / 1.1, 1],
      extrapolate: 'clamp',
    });
  }, [scrollY]);
  return (
    <Animated.View style={[styles.place, { opacity }]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={tranlationText('离开大厅')}
        onPress={() => onPress()}
        style={styles.button}
      >
        <Text style={styles.arrow}>{iconGlyphs.back}</Text>
      </TouchableOpacity>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: 0 },
  // As wide as the margin before the first tab.
  button: { ...sized(43, 88), ...centred },
  arrow: { fontFamily: 'iconfont', fontSize: setSpText(34), color: night.gold },
});
