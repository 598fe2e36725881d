import { StyleSheet, Text } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { Glyph } from '../Glyph';

export function LocationText({ text, color, maxWidth }: { text: string; color: string; maxWidth: number }) {
  return (
    <Text numberOfLines={1} style={[styles.text, { color, maxWidth }]}>
      <Glyph name="location" size={22} color={color} />
      {` ${text}`}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { flexShrink: 1, marginLeft: scaleSizeW(18), fontSize: setSpText(22) },
});
