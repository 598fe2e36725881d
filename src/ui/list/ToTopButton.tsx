/*
 * Draws a round, half-transparent button that floats over the lower right of its parent and passes
 * taps on to the caller. It scrolls nothing and keeps no state: the caller decides when it is
 * drawn and what `onPress` does.
 */
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { NAV_BOTTOM, NAV_BOTTOM_H } from '@/core/utils/sizes';
import { ReactButton } from '@/ui/controls/ReactButton';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors } from '@/ui/theme/theme';

interface ToTopButtonProps {
  onPress: () => void;
  /**
   * Also becomes the accessibility label, in place of the translated text.
   */
  testID?: string;
  /** For another place than the lower right, above the bottom tab bar. */
  style?: StyleProp<ViewStyle>;
}

/**
 * Width and height share this and the radius is half of it, which is what keeps the button a
 * circle.
 */
const SIZE = scaleSizeW(60);
const translucent = ['rgba(111, 99, 217, 0.75)'];

/** Floats over a list; takes one tap in two seconds. */
export function ToTopButton({ onPress, testID, style }: ToTopButtonProps) {
  return (
    <ReactButton
      testID={testID}
      accessibilityLabel={testID ?? tranlationText('回到顶部')}
      noRepeatTime={2000}
      colorsArray={translucent}
      onPress={onPress}
      style={[styles.button, style]}
    >
      <Text style={styles.glyph}>{iconGlyphs.toTop}</Text>
    </ReactButton>
  );
}

/**
 * The caller's `style` is merged after `button`, so it can replace `right` or `bottom` alone and
 * keep the rest.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: scaleSizeW(64),
    bottom: NAV_BOTTOM_H + NAV_BOTTOM + scaleSizeW(50),
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    boxShadow: '0px 0px 0px 1px rgba(255, 255, 255, 0.8)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  glyph: { fontFamily: 'iconfont', fontSize: scaleSizeW(32), color: colors.onMain },
});
