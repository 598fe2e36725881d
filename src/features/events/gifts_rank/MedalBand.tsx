import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { Backdrop } from '../parts/pictures';

/** The title of a gift's first collector. `width` is in design units. */
export function MedalBand({ text, width }: { text: string; width: number }) {
  return (
    <View style={[styles.band, { width: scaleSizeW(width), height: scaleSizeW(width * 0.2) }]}>
      <Backdrop source={require('@assets/img/giftsRank/band.png')} />
      <Text numberOfLines={1} style={[styles.text, { fontSize: setSpText(width * 0.082) }]}>
        {tranlationText(text)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { alignItems: 'center', justifyContent: 'center' },
  text: { maxWidth: '72%', fontWeight: 'bold', color: '#7A3B00' },
});
