/*
 * Draws a tappable sign from the icon font, and builds on it a back button that floats at the top
 * left of a page.
 */
import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { iconGlyphs } from '@/components/iconGlyphs';
import { scaleSizeW, setSpText } from '@/utils/screen';
import { NAV_PADDING } from '@/utils/styleConstants';
import { tranlationText } from '@/utils/tranlation';

interface GlyphButtonProps {
  glyph: string;
  /**
   * Chinese source text, translated by the button. It is read out by screen readers and not drawn.
   */
  label: string;
  onPress: () => void;
  /**
   * Applied after the button's own style, so it wins where both set the same field.
   */
  style?: StyleProp<ViewStyle>;
}

/** A white sign, as high as a page header's bar. */
export function GlyphButton({ glyph, label, onPress, style }: GlyphButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={tranlationText(label)}
      onPress={onPress}
      style={[styles.button, style]}
    >
      <Text style={styles.glyph}>{glyph}</Text>
    </Pressable>
  );
}

/** For a page without a header; draw it last. */
export function BackButton({ onPress }: { onPress: () => void }) {
  // Absolute placing takes the button out of the layout, and siblings drawn after it would cover
  // it and take its taps.
  return (
    <GlyphButton
      glyph={iconGlyphs.back}
      label="返回"
      onPress={onPress}
      style={[styles.back, { top: NAV_PADDING }]}
    />
  );
}

const styles = StyleSheet.create({
  button: { height: 44, justifyContent: 'center', paddingHorizontal: scaleSizeW(30) },
  glyph: { fontFamily: 'iconfont', fontSize: setSpText(36), color: '#fff' },
  back: { position: 'absolute', left: 0 },
});
