/*
 * Shows the gifts of a group in two parts: an animation of the centred gift over the whole screen,
 * and a carousel of cards with a counter. The parts share no props beyond the gifts; they meet in
 * the slider index of the store. A swipe writes that index, and both the animation and the counter
 * follow from it.
 */
import { useCallback } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { GiftAnimateView } from '@/ui/hostViews/GiftAnimateView';
import { Carousel } from '@/ui/tabs/Carousel';
import { textStyles } from '@/ui/theme/theme';
import { updateGiftSliderActiveIndex } from '../state/giftRankActions';
import type { RankedGift } from '../state/rankReducer';
import { CARD_HEIGHT, CARD_WIDTH, GiftCard } from './GiftCard';
import { placeWithin } from './giftIndex';

interface Gifts {
  gifts: readonly RankedGift[];
}

/**
 * The stored index can come from a larger group, so it is fitted to this one on reading: index 4
 * with 3 gifts becomes 2, and the counter shows 3/3. Both parts must read it through here to
 * agree.
 */
const useCentredIndex = (gifts: Gifts['gifts']) =>
  useAppSelector(({ rank }) => placeWithin(rank.giftSliderActiveIndex, gifts.length));

/** Plays the centred gift over the whole screen. */
export function GiftShow({ gifts }: Gifts) {
  // An empty group has no gift at any index, which is why the type is read with `?.` below.
  const gift = gifts[useCentredIndex(gifts)];
  return (
    <View style={styles.show}>
      <GiftAnimateView giftType={gift?.gift_type} style={StyleSheet.absoluteFill} />
    </View>
  );
}

/** The cards of a group under their counter. */
export function GiftCards({ gifts, onPressCard }: Gifts & { onPressCard: (gift: RankedGift) => void }) {
  const dispatch = useAppDispatch();
  const centred = useCentredIndex(gifts);
  // Keeps the same function for the carousel as long as the caller's handler stays the same.
  const renderCard = useCallback(
    (gift: RankedGift, index: number) => <GiftCard gift={gift} index={index} onPress={onPressCard} />,
    [onPressCard],
  );
  return (
    <>
      <Text style={styles.counter}>{`${centred + 1}/${gifts.length}`}</Text>
      <Carousel
        testID="gift-cards"
        data={gifts}
        renderItem={renderCard}
        height={CARD_HEIGHT}
        itemWidth={CARD_WIDTH}
        sideScale={0.85}
        initialIndex={centred}
        onChange={(index) => dispatch(updateGiftSliderActiveIndex({ index }))}
      />
    </>
  );
}

/**
 * The show covers the screen, so without `pointerEvents: 'none'` it could take the touches meant
 * for what lies beneath.
 */
const styles = StyleSheet.create({
  show: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  counter: { ...textStyles.name, marginBottom: scaleSizeW(12), textAlign: 'center', color: '#FFE3A8' },
});
