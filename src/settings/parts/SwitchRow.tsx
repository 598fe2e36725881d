import { StyleSheet, Switch, Text, View } from 'react-native';
import { colors } from '@/components/theme';
import { scaleSizeW, setSpText } from '@/utils/screen';

interface SwitchRowProps {
  /** Already translated. */
  title: string;
  value: boolean;
  onValueChange: (value: boolean) => void;
}

const track = { false: '#D9D6EC', true: colors.main };
/** Only browsers know it; their thumb would be green. */
const thumb = { thumbColor: '#fff', activeThumbColor: '#fff' };

export function SwitchRow({ title, ...control }: SwitchRowProps) {
  return (
    <View style={styles.row}>
      <Text style={styles.title}>{title}</Text>
      <Switch accessibilityLabel={title} trackColor={track} {...thumb} {...control} />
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
