import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { isThemed } from '../state/homeSelectors';

/** The factor by which the menu home scales its cards. */
export const SCALE_V3 = 0.6;

/** Over a section of the menu home or its game centre; `children` stand at the right. */
export function SectionTitle({ text, children }: { text: string; children?: ReactNode }) {
  const color = useAppSelector(isThemed) ? '#FFFFFF' : '#000000';
  return (
    <View style={styles.row}>
      <Image source={require('@assets/img/home/title_marker.png')} style={styles.marker} />
      <Text accessibilityRole="header" style={[styles.text, { color }]}>
        {tranlationText(text)}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: scaleSizeW(84),
    marginTop: scaleSizeW(6),
    paddingHorizontal: scaleSizeW(24),
    flexDirection: 'row',
    alignItems: 'center',
  },
  marker: { width: scaleSizeW(24), height: scaleSizeW(32), marginRight: scaleSizeW(10) },
  text: { flex: 1, fontSize: setSpText(32), fontWeight: 'bold' },
});
