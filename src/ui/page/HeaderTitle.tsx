import { StyleSheet, Text, View } from 'react-native';
import { Constant } from '@/constants/constant';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { COLOR_1F1F1F, COLOR_FFFFFF } from '@/ui/theme/theme';

interface HeaderTitleProps {
  /** The Chinese source text. */
  title?: string;
  /** `DARK` or `LIGHT` of `Constant`: the ground that the title stands on. */
  mode?: string;
}

/** The heading of a section inside a profile. */
export function HeaderTitle({ title = '', mode = Constant.DARK }: HeaderTitleProps) {
  return (
    <View style={styles.row}>
      <Text style={[styles.title, { color: mode === Constant.DARK ? COLOR_FFFFFF : COLOR_1F1F1F }]}>
        {tranlationText(title)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: scaleSizeW(750),
    height: scaleSizeW(70),
    marginTop: scaleSizeW(20),
    paddingLeft: scaleSizeW(30),
    justifyContent: 'center',
  },
  title: { fontSize: setSpText(28), fontWeight: '600' },
});
