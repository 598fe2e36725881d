import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { colors, textStyles } from '@/ui/theme/theme';
import { PetPicture } from '../parts/PetPicture';
import type { PetLevelGiftInfoFields } from '../state/petItems';

export type Gifts = PetLevelGiftInfoFields['gifts'];

const forms = {
  small: { width: 50, height: 64, thumbnail: 80 },
  large: { width: 120, height: 156, thumbnail: 160 },
};

/** The gifts of a level side by side; what does not fit is cut off. */
export function LevelGifts({ gifts, large = false }: { gifts: Gifts; large?: boolean }) {
  return (
    <View style={[styles.line, large ? styles.largeLine : styles.smallLine]}>
      {(gifts ?? []).map((gift, place) =>
        gift ? (
          <View key={place} style={styles.giftView}>
            <PetPicture uri={gift.icon} {...forms[large ? 'large' : 'small']} jpg />
            <View>
              <Text style={[styles.count, large && styles.largeCount]}>{`*${gift.count || 1}`}</Text>
              {gift.days ? <Text style={styles.days}>{tranlationText(`(${gift.days}天)`)}</Text> : null}
            </View>
          </View>
        ) : null,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  smallLine: { flex: 1, marginLeft: scaleSizeW(50) },
  largeLine: { maxWidth: '100%', height: scaleSizeW(156), gap: scaleSizeW(12) },
  giftView: { flexDirection: 'row', alignItems: 'center' },
  count: { ...textStyles.caption, color: colors.text },
  largeCount: { ...textStyles.name },
  days: { fontSize: setSpText(16), color: colors.danger },
});
