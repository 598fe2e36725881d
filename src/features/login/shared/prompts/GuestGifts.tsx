/*
 * Draws gifts as a row of tiles that scrolls sideways, each a framed picture above a name of one
 * line. It only draws what it is given, and an empty object still makes a full-sized tile, which
 * lets the owner pass blanks as placeholders.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { FastImage } from '@/ui/pictures/FastImage';
import { colors } from '@/ui/theme/theme';

/** A gift that comes with an account. */
export interface GuestGift {
  /**
   * When it is absent or empty, the frame is drawn without a picture.
   */
  url?: string;
  /** Shown as it is. */
  name_zh_TW?: string;
}

export function GuestGifts({ gifts }: { gifts: readonly GuestGift[] }) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.content}
    >
      {gifts.map(({ url, name_zh_TW = '' }, index) => (
        <View key={index} style={styles.gift}>
          <View style={styles.frame}>
            {url ? <FastImage source={{ uri: url }} resizeMode="contain" style={styles.picture} /> : null}
          </View>
          <Text style={styles.name} numberOfLines={1}>
            {name_zh_TW}
          </Text>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * `flexGrow` with centring keeps a few tiles in the middle. Three need 3 × 140 + 2 × 18 + 2 × 16 =
 * 488 of the 500 units and fit; a fourth brings it to 646, and the row scrolls.
 */
const styles = StyleSheet.create({
  /** Within the light field of the card. */
  row: { position: 'absolute', top: scaleSizeW(310), width: scaleSizeW(500), height: scaleSizeW(240) },
  content: {
    flexGrow: 1,
    paddingHorizontal: scaleSizeW(16),
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSizeW(18),
  },
  gift: { width: scaleSizeW(140), alignItems: 'center' },
  frame: {
    width: scaleSizeW(140),
    height: scaleSizeW(140),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: scaleSizeW(3),
    borderColor: '#D9D2FF',
    borderRadius: scaleSizeW(24),
    backgroundColor: '#fff',
  },
  picture: { width: scaleSizeW(110), height: scaleSizeW(110) },
  name: { marginTop: scaleSizeW(14), fontSize: setSpText(24), color: colors.secondary },
});
