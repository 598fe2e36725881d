/*
 * Draws a round button with an arrow glyph, placed absolutely over its parent. The quiet form
 * swaps the gradient for a flat mask colour, drops the shadow and shrinks button and glyph. It
 * does no scrolling itself: that is left to onPress.
 */
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { scaleSizeW } from '@/utils/screen';
import { NAV_BOTTOM, NAV_BOTTOM_H } from '@/utils/styleConstants';
import { tranlationText } from '@/utils/tranlation';
import { iconGlyphs } from './iconGlyphs';
import { ReactButton } from './ReactButton';
import { colors, gradients, shadows } from './theme';

interface ToTopButtonProps {
  onPress: () => void;
  /** Small and translucent, as over a feed. */
  quiet?: boolean;
  /**
   * When given, it also becomes the accessibility label in place of the translated text.
   */
  testID?: string;
  /** For another place than the lower right, above the bottom tab bar. */
  style?: StyleProp<ViewStyle>;
}

/**
 * Half of it is the corner radius. The quiet button is 60 wide and keeps the radius of 44, which
 * is more than its half of 30, so it stays round.
 */
const SIZE = scaleSizeW(88);

/** Floats over a list; takes one tap in two seconds. */
export function ToTopButton({ onPress, quiet, testID, style }: ToTopButtonProps) {
  return (
    <ReactButton
      testID={testID}
      accessibilityLabel={testID ?? tranlationText('回到顶部')}
      noRepeatTime={2000}
      colorsArray={quiet ? [colors.mask] : gradients.main}
      gradientDirection="maindiagonal"
      onPress={onPress}
      style={[styles.button, quiet ? styles.quiet : shadows.button, style]}
    >
      <Text style={[styles.glyph, quiet && styles.quietGlyph]}>{iconGlyphs.toTop}</Text>
    </ReactButton>
  );
}

/**
 * Later entries of the style array win: quiet overrides the size in button, and the caller's style
 * overrides both.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: scaleSizeW(30),
    bottom: NAV_BOTTOM_H + NAV_BOTTOM + scaleSizeW(50),
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  quiet: { width: scaleSizeW(60), height: scaleSizeW(60) },
  quietGlyph: { fontSize: scaleSizeW(32) },
  glyph: { fontFamily: 'iconfont', fontSize: scaleSizeW(40), color: colors.onMain },
});
