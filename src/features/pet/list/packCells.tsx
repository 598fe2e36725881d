/*
 * Draws the two kinds of cell on the pack page: a strip with the user's two balances and a store
 * button, and a tile for one item. Neither keeps state or reads the store; data comes in through
 * props and taps go back through callbacks.
 */
import { memo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { colors, radii, textStyles } from '@/ui/theme/theme';
import { ItemTile } from '../parts/ItemTile';
import { PetPicture } from '../parts/PetPicture';
import { PictureButton } from '../parts/PictureButton';
import type { PetProductInfo } from '../state/petItems';

interface PetStoreCellProps {
  /**
   * Optional at both levels, so the strip can be drawn before the wallet is known; `Balance` then
   * shows 0.
   */
  money?: { dim?: number; gold?: number };
  onPress: () => void;
}

/** The user's wallet, and the way to the store. */
export function PetStoreCell({ money, onPress }: PetStoreCellProps) {
  return (
    <View style={styles.strip}>
      <Balance picture={require('@assets/img/zuanshi.png')} amount={money?.dim} testID="pet-diamonds" />
      <Balance picture={require('@assets/img/jinbi.png')} amount={money?.gold} testID="pet-coins" />
      <PictureButton
        picture={require('@assets/img/pet/store.png')}
        label="宠物商城"
        size={84}
        onPress={onPress}
        style={styles.store}
      />
    </View>
  );
}

/**
 * Turns a missing amount into 0, since an undefined child would leave the pill without a number.
 * `picture` is a number because `require` of an image gives an asset id in React Native.
 */
function Balance({ picture, amount, testID }: { picture: number; amount?: number; testID: string }) {
  return (
    <View style={styles.pill}>
      <Image source={picture} style={styles.coin} />
      <Text testID={testID} style={styles.amount}>
        {amount || 0}
      </Text>
    </View>
  );
}

interface PetPackCellProps {
  data: PetProductInfo;
  onPress: (item: PetProductInfo) => void;
}

/**
 * Memoized so that a tile is skipped while `data` and `onPress` keep their identity. The badge
 * shows the count up to 99 and '99+' from 100 on. A count of 0 or undefined shows no badge, and
 * the explicit null matters, as a bare 0 outside a `Text` is an error in React Native.
 */
export const PetPackCell = memo(function PetPackCell({ data, onPress }: PetPackCellProps) {
  return (
    <ItemTile title={data.title} onPress={() => onPress(data)}>
      <PetPicture uri={data.img} width={200} height={260} thumbnail={150} />
      {data.count ? (
        <View style={styles.badge}>
          <Text style={styles.badgeText}>{data.count > 99 ? '99+' : data.count}</Text>
        </View>
      ) : null}
    </ItemTile>
  );
});

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSizeW(20),
    paddingTop: scaleSizeW(20),
    paddingHorizontal: scaleSizeW(35),
  },
  pill: {
    minWidth: scaleSizeW(170),
    height: scaleSizeW(60),
    paddingLeft: scaleSizeW(12),
    paddingRight: scaleSizeW(24),
    borderRadius: radii.round,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.card,
  },
  coin: { width: scaleSizeW(40), height: scaleSizeW(40), marginRight: scaleSizeW(10) },
  amount: { ...textStyles.body, fontWeight: '600' },
  store: { marginLeft: 'auto' },
  badge: {
    position: 'absolute',
    top: scaleSizeW(8),
    right: scaleSizeW(8),
    width: scaleSizeW(48),
    height: scaleSizeW(48),
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.danger,
  },
  badgeText: { ...textStyles.caption, fontWeight: '600', color: '#fff' },
});
