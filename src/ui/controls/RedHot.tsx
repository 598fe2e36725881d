import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { RED_COLOR_11 } from '@/ui/theme/theme';

interface RedHotProps {
  /** A count, or a ready text such as "99+". */
  number?: number | string | null;
  /** Place and colour; the width follows the number. */
  style?: StyleProp<ViewStyle>;
}

/** The red badge with the count of what is new. */
export function RedHot({ number, style }: RedHotProps) {
  if (!number || Number(number) <= 0) return null;
  const digits = Math.min(3, String(number).length);
  return (
    <View style={[styles.badge, style, { width: scaleSizeW(15 + 15 * digits) }]}>
      <Text style={styles.number}>{Number(number) > 99 ? '99+' : number}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    height: scaleSizeW(30),
    borderRadius: scaleSizeW(15),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: RED_COLOR_11,
  },
  number: { color: '#fff', fontSize: scaleSizeW(20) },
});
