/*
 * Draws a cover picture and a grid with a tile for each entry of `zuvovereHomeArray`. A tap only
 * hands the entry's `type` to `onPress`; `ZuvovereHelp` decides whether that opens a page or sends
 * a message to the host.
 */
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { colors } from '@/ui/theme/theme';
import { Plate } from '../parts/Plate';
import { helpStyles } from './helpParts';
import { zuvovereHomeArray } from './helpTypes';

/**
 * Without `onPress` the tiles still show but lead nowhere. `type` is the key, so no two entries
 * may share it.
 */
export function HelpHome({ onPress }: { onPress?: (type: string) => void }) {
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={helpStyles.list}>
      <CachedImage
        source={require('@assets/img/zuvovere/zuvovereHelp/titleCover.jpg')}
        style={styles.cover}
      />
      <View style={styles.grid}>
        {zuvovereHomeArray.map(({ type, message, cover }) => (
          <TouchableOpacity
            key={type}
            accessibilityRole="button"
            activeOpacity={0.8}
            onPress={() => onPress?.(type)}
          >
            <Plate source={cover} style={styles.tile}>
              <Text style={styles.label}>{tranlationText(message)}</Text>
            </Plate>
          </TouchableOpacity>
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * Two tiles of 280 leave 60 of the grid's 620 units between them, and a third wraps to the next
 * line. With an odd count the last tile stands at the left.
 */
const styles = StyleSheet.create({
  cover: { width: scaleSizeW(750), height: scaleSizeW(245), backgroundColor: '#FABE4B' },
  grid: {
    alignSelf: 'center',
    width: scaleSizeW(620),
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
  },
  tile: {
    width: scaleSizeW(280),
    height: scaleSizeW(275),
    marginVertical: scaleSizeW(20),
    justifyContent: 'flex-end',
  },
  label: {
    marginBottom: scaleSizeW(26),
    fontSize: setSpText(30),
    fontWeight: 'bold',
    textAlign: 'center',
    color: colors.strong,
  },
});
