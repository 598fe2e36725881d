/*
 * Lays out one settings line with its title at the left and a switch at the right. The row holds
 * no state: the caller owns `value` and must change it in answer to `onValueChange`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { AppSwitch } from '@/ui/controls/AppSwitch';
import { colors } from '@/ui/theme/theme';

interface SwitchRowProps {
  /** Already translated. */
  title: string;
  value: boolean;
  onValueChange: (value: boolean) => void;
}

/**
 * The title is both drawn and given to the switch as its accessibility label, since a screen
 * reader would otherwise meet a switch without a name.
 */
export function SwitchRow({ title, ...control }: SwitchRowProps) {
  return (
    <View style={styles.row}>
      <Text style={styles.title}>{title}</Text>
      <AppSwitch accessibilityLabel={title} {...control} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: scaleSizeW(90),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: scaleSizeW(30),
  },
  title: { fontSize: setSpText(30), color: colors.strong },
});
