import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { scaleSizeW } from '@/utils/screen';
import { NAV_BOTTOM, NAV_BOTTOM_H } from '@/utils/styleConstants';
import { tranlationText } from '@/utils/tranlation';
import { iconGlyphs } from './iconGlyphs';
import { ReactButton } from './ReactButton';
import { colors, gradients, shadows } from './theme';

interface ToTopButtonProps {
  onPress: () => void;
  /** For another place than the lower right, above the bottom tab bar. */
  style?: StyleProp<ViewStyle>;
}

const SIZE = scaleSizeW(88);

/** Floats over a list; takes one tap in two seconds. */
export function ToTopButton({ onPress, style }: ToTopButtonProps) {
  return (
    <ReactButton
      accessibilityLabel={tranlationText('回到顶部')}
      noRepeatTime={2000}
      colorsArray={gradients.main}
      gradientDirection="maindiagonal"
      onPress={onPress}
      style={[styles.button, style]}
    >
      <Text style={styles.glyph}>{iconGlyphs.toTop}</Text>
    </ReactButton>
  );
}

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
    ...shadows.button,
  },
  glyph: { fontFamily: 'iconfont', fontSize: scaleSizeW(40), color: colors.onMain },
});
