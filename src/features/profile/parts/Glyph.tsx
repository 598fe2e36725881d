import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { setSpText } from '@/core/utils/screen';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors } from '@/ui/theme/theme';

interface GlyphProps {
  name: keyof typeof iconGlyphs;
  /** In font units. */
  size: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

export function Glyph({ name, size, color = colors.quiet, style }: GlyphProps) {
  return (
    <Text aria-hidden style={[styles.glyph, { fontSize: setSpText(size), color }, style]}>
      {iconGlyphs[name]}
    </Text>
  );
}

/** Ends a row that leads somewhere. */
export function Arrow({ style }: Pick<GlyphProps, 'style'>) {
  return <Glyph name="arrow" size={26} style={style} />;
}

const styles = StyleSheet.create({ glyph: { fontFamily: 'iconfont' } });
