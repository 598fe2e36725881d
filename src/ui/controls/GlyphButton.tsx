import type { ReactNode } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  Text,
  type ViewStyle,
} from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { setSpText } from '@/core/utils/screen';
import { colors } from '@/ui/theme/theme';

interface GlyphButtonProps extends Pick<PressableProps, 'hitSlop' | 'testID'> {
  glyph: string;
  /** For screen readers; translated here. */
  label: string;
  /** In design units. */
  size?: number;
  color?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** Beside the sign, such as a count. */
  children?: ReactNode;
}

/** A sign of the icon font that can be tapped. */
export function GlyphButton(props: GlyphButtonProps) {
  const { glyph, label, size = 36, color = colors.quiet, style, children, ...touch } = props;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={tranlationText(label)}
      style={[children ? styles.line : null, style]}
      {...touch}
    >
      <Text style={[styles.glyph, { fontSize: setSpText(size), color }]}>{glyph}</Text>
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  glyph: { fontFamily: 'iconfont' },
});
