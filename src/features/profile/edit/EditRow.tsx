import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { onPress } from '@/core/utils/press';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { colors } from '@/ui/theme/theme';
import { Arrow } from '../parts/Glyph';

interface EditRowProps {
  /** The Chinese source texts. */
  title: string;
  value?: string;
  /** Without it the row takes no taps. */
  onTap?: () => void;
  /** It holds a text field: no arrow, and the field is read out by itself. */
  isInput?: boolean;
  /** Room above a row that begins a group, in design units. */
  gap?: number;
  style?: StyleProp<ViewStyle>;
  /** In place of `value`. */
  children?: ReactNode;
}

export function EditRow({ title, value, onTap, isInput, gap, style, children }: EditRowProps) {
  return (
    <Pressable
      accessible={!isInput}
      accessibilityRole={isInput ? undefined : 'button'}
      disabled={!onTap}
      onPress={() => onTap && onPress(onTap)}
      style={[styles.row, gap ? [styles.first, { marginTop: scaleSizeW(gap) }] : null, style]}
    >
      <Text style={styles.title}>{tranlationText(title)}</Text>
      <View style={styles.end}>
        {children ?? (
          <Text numberOfLines={1} style={valueStyle}>
            {tranlationText(value)}
          </Text>
        )}
      </View>
      {onTap && !isInput ? <Arrow style={styles.arrow} /> : null}
    </Pressable>
  );
}

export const valueStyle = { maxWidth: scaleSizeW(490), fontSize: setSpText(29), color: colors.secondary };

const styles = StyleSheet.create({
  row: {
    minHeight: scaleSizeW(120),
    paddingHorizontal: scaleSizeW(30),
    flexDirection: 'row',
    alignItems: 'center',
    borderColor: colors.line,
    borderBottomWidth: StyleSheet.hairlineWidth,
    backgroundColor: colors.card,
  },
  first: { borderTopWidth: StyleSheet.hairlineWidth },
  title: { fontSize: setSpText(32), color: colors.strong },
  end: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  arrow: { marginLeft: scaleSizeW(14) },
});
