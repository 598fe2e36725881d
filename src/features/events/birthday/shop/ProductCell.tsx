/*
 * Draws one discounted product as a tile with its discount, old price and new price. A product
 * already bought is faded, cannot be pressed and carries a stamp. The cell holds no choice of its
 * own: a press hands the whole record to the parent, and the result comes back as `isChosen`.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText, sized } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import { textStyles } from '@/ui/theme/theme';
import { Backdrop } from '../../parts/pictures';
import type { BirthdayProduct } from '../../state/birthdayRecords';
import { GoodsTile } from '../GoodsTile';
import { party } from '../look';

interface ProductCellProps {
  product: BirthdayProduct;
  isChosen: boolean;
  onChoose: (product: BirthdayProduct) => void;
}

/**
 * The memo pays off while `product` and `onChoose` keep their identity. BirthdayShop passes a
 * state setter, which React keeps stable; an inline function there would render every cell on each
 * change.
 */
export const ProductCell = memo(function ProductCell({ product, isChosen, onChoose }: ProductCellProps) {
  const { name, image, rate_off, old_price, new_price, had_buy } = product;
  // The stamp is a sibling of the tile, not a child, because the tile's opacity of 0.3 would fade
  // its children too. It comes second so that it is painted on top.
  return (
    <View>
      <GoodsTile
        {...{ name, image, isChosen }}
        label={`优惠 ${textOf(rate_off)}`}
        disabled={had_buy}
        onPress={() => onChoose(product)}
        style={had_buy && styles.bought}
      >
        <Text numberOfLines={1} style={styles.oldPrice}>
          {tranlationText(`原价：${textOf(old_price)}`)}
        </Text>
        <Text numberOfLines={1} style={styles.newPrice}>
          {tranlationText(`现价：${textOf(new_price)}`)}
        </Text>
      </GoodsTile>
      {had_buy ? (
        <View style={styles.stamp}>
          <Backdrop source={require('@assets/img/birthday/bought.png')} />
          <Text style={styles.stampText}>{tranlationText('已购买')}</Text>
        </View>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  bought: { opacity: 0.3 },
  oldPrice: { ...textStyles.caption, color: party.faint, textDecorationLine: 'line-through' },
  newPrice: { ...textStyles.note, fontWeight: 'bold', color: party.accent },
  stamp: {
    ...sized(130),
    position: 'absolute',
    top: scaleSizeW(60),
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    transform: [{ rotate: '-16deg' }],
  },
  stampText: { fontSize: setSpText(28), fontWeight: 'bold', color: party.accent },
});
