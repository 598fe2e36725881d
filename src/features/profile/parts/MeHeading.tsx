import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { colors } from '@/ui/theme/theme';

interface MeHeadingProps {
  icon: number;
  /** In design units. */
  iconSize?: number;
  /** The Chinese source text. */
  title: string;
  /** Follows the title. */
  children?: ReactNode;
}

/** The line with an icon and a title that the rows and cards of the Me tab begin with. */
export function MeHeading({ icon, iconSize = 42, title, children }: MeHeadingProps) {
  // Larger icons keep the middle of the small ones, so that all titles stand in one column.
  const size = scaleSizeW(iconSize);
  const marginHorizontal = scaleSizeW((42 - iconSize) / 2);
  return (
    <View style={styles.row}>
      <Image source={icon} style={{ width: size, height: size, marginHorizontal }} />
      <Text numberOfLines={1} style={styles.title}>
        {tranlationText(title)}
      </Text>
      {children}
    </View>
  );
}

/** Pushes what it is given to the end of a heading. */
export const atRowEnd = { marginLeft: 'auto' } as const;

const styles = StyleSheet.create({
  row: { height: 50, paddingHorizontal: scaleSizeW(30), flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, marginLeft: scaleSizeW(22), fontSize: setSpText(28), color: colors.text },
});
