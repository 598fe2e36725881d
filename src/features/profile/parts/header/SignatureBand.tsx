import { Image, StyleSheet, Text } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { lookOf } from '../look';
import { SectionPanel } from '../SectionPanel';

const darkQuotes = [
  require('@assets/img/profile/quote_left_dark.png'),
  require('@assets/img/profile/quote_right_dark.png'),
];
const lightQuotes = [
  require('@assets/img/profile/quote_left_light.png'),
  require('@assets/img/profile/quote_right_light.png'),
];

export function SignatureBand({ text, color, mode }: { text: string; color: string; mode: string }) {
  const [left, right] = lookOf(mode).isDark ? darkQuotes : lightQuotes;
  return (
    <SectionPanel mode={mode} height={60} style={styles.band}>
      <Image source={left} style={styles.quote} />
      <Text numberOfLines={1} style={[styles.text, { color }]}>
        {text}
      </Text>
      <Image source={right} style={styles.quote} />
    </SectionPanel>
  );
}

const styles = StyleSheet.create({
  band: { justifyContent: 'space-between' },
  quote: { width: scaleSizeW(36), height: scaleSizeW(36) },
  text: { maxWidth: setSpText(500), fontSize: setSpText(24) },
});
