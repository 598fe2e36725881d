/*
 * Shows the gifts of a redeemed code as a grid in a modal, with a button that closes it. The
 * component keeps no state: the caller owns the visibility and the list, and the button merely
 * calls the caller's onClose. GiftCell draws one gift and copes with any field that is absent.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { PillButton } from '@/ui/controls/PillButton';
import { TcModal, type TcModalProps } from '@/ui/dialog/TcModal';
import { FastImage } from '@/ui/pictures/FastImage';
import { card, colors, radii, shadows, textStyles } from '@/ui/theme/theme';

/**
 * Each field is optional, so code that draws a gift has to check it first. Only type goes into the
 * list key; the rest is for display.
 */
export interface Gift {
  type?: string | number;
  icon?: string;
  count?: number;
  name?: string;
}

/**
 * These three props are passed to TcModal as they are, so their meaning and types stay those of
 * the modal.
 */
interface GetGiftModalProps extends Pick<TcModalProps, 'visible' | 'onClose' | 'onAnimationEnd'> {
  gifts?: readonly Gift[];
}

/** What a gift code has yielded. */
export function GetGiftModal({ gifts = [], ...frame }: GetGiftModalProps) {
  return (
    <TcModal {...frame} haveMask={false} wrapStyle={styles.veil}>
      <View style={styles.card}>
        <Text style={textStyles.title}>{tranlationText('礼品奖励')}</Text>
        <ScrollView style={styles.scroller} contentContainerStyle={styles.grid}>
          {gifts.map((gift, position) => (
            <GiftCell key={`${gift.type}-${position}`} {...gift} />
          ))}
        </ScrollView>
        <PillButton text="确认" onPress={() => frame.onClose?.()} style={styles.button} />
      </View>
    </TcModal>
  );
}

/**
 * The tile keeps its size without an icon, so the grid stays even. A count of 0 or none gives no
 * badge; the explicit null matters, as `count && ...` would yield a bare 0, which React Native
 * refuses outside a Text.
 */
function GiftCell({ icon, count, name }: Gift) {
  return (
    <View style={styles.cell}>
      <View style={styles.tile}>
        {icon ? (
          <FastImage source={{ uri: icon }} resizeMode="contain" showLoading style={styles.icon} />
        ) : null}
        {count ? <Text numberOfLines={1} style={styles.count}>{`x${count}`}</Text> : null}
      </View>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
    </View>
  );
}

/**
 * Four cells of 25% fill a row exactly, so a column gap would push the fourth to the next line;
 * only rowGap is set. Inside a card 630 wide with 30 of padding on each side, a cell gets 142.5
 * and holds the 126 tile. The scroller takes the height of its content up to 620 and scrolls
 * beyond that, which keeps the button in view.
 */
const styles = StyleSheet.create({
  veil: { backgroundColor: 'rgba(38, 36, 58, 0.3)' },
  card: {
    ...card,
    ...shadows.floating,
    width: scaleSizeW(630),
    padding: scaleSizeW(30),
    alignItems: 'center',
  },
  scroller: { alignSelf: 'stretch', flexGrow: 0, maxHeight: scaleSizeW(620), marginVertical: scaleSizeW(28) },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: scaleSizeW(20) },
  cell: { width: '25%', alignItems: 'center', gap: scaleSizeW(8) },
  tile: {
    width: scaleSizeW(126),
    height: scaleSizeW(126),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.medium,
    backgroundColor: colors.soft,
  },
  icon: { width: scaleSizeW(80), height: scaleSizeW(80) },
  count: { ...textStyles.caption, fontWeight: '700', color: colors.deep },
  name: { ...textStyles.note, textAlign: 'center', color: colors.text },
  button: { width: scaleSizeW(380) },
});
