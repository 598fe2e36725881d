/*
 * Draws one gift of the rank as a card, with its leading collector above and the gift itself
 * below. The name comes from the gift passed in, while the collector and the picture come from the
 * store entry for its `gift_type`. The card can therefore appear before that entry exists and
 * fills in when it arrives.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import { UserPicture } from '@/ui/pictures/UserPicture';
import { textStyles } from '@/ui/theme/theme';
import { Backdrop, SentPicture } from '../parts/pictures';
import type { RankedGift } from '../state/rankReducer';
import { MedalBand } from './MedalBand';

/**
 * Exported with the height because the carousel must lay out its items at the very size the card
 * draws itself.
 */
export const CARD_WIDTH = scaleSizeW(495);
export const CARD_HEIGHT = scaleSizeW(740);

/**
 * Indexed by the card's position from 0, so positions 0 to 2 get their own ground and position 3
 * finds nothing and falls back to the common one. Each path is written out because the bundler
 * resolves `require` from literals.
 */
const leadingGrounds = [
  require('@assets/img/giftsRank/card_1.png'),
  require('@assets/img/giftsRank/card_2.png'),
  require('@assets/img/giftsRank/card_3.png'),
];

interface GiftCardProps {
  gift: RankedGift;
  index: number;
  onPress: (gift: RankedGift) => void;
}

/** A gift under the user who collected most of it. */
export function GiftCard({ gift, index, onPress }: GiftCardProps) {
  const entry = useAppSelector(({ rank }) => rank.rankGiftInfo.get(gift.gift_type));
  // Takes the first user as the leader, so the card relies on the order in which the store keeps
  // them. No entry or an empty list leaves the place blank.
  const collector = entry?.users?.[0];
  const name = textOf(gift.name);
  return (
    <Pressable accessibilityRole="button" onPress={() => onPress(gift)} style={styles.card}>
      <Backdrop source={leadingGrounds[index] ?? require('@assets/img/giftsRank/card_other.png')} />
      <View style={sized(150)}>
        {collector ? <UserPicture uri={collector.image} size={150} showLoading /> : null}
      </View>
      <View style={styles.collector}>
        <Text numberOfLines={1} style={styles.collectorName}>
          {collector?.name}
        </Text>
      </View>
      <MedalBand text={`${name}之王`} width={380} />
      <View style={styles.gift}>{entry ? <SentPicture url={entry.image} size={210} /> : null}</View>
      <Text numberOfLines={1} style={styles.giftName}>
        {tranlationText(name)}
      </Text>
    </Pressable>
  );
}

/**
 * The boxes for the collector's picture, the collector's name and the gift have fixed sizes, so
 * the card does not jump when the entry arrives.
 */
const styles = StyleSheet.create({
  card: { width: CARD_WIDTH, height: CARD_HEIGHT, paddingTop: scaleSizeW(95), alignItems: 'center' },
  collector: { height: scaleSizeW(76), justifyContent: 'center', paddingTop: scaleSizeW(12) },
  collectorName: { ...textStyles.name, maxWidth: scaleSizeW(380), color: '#fff' },
  gift: { ...sized(210), marginTop: scaleSizeW(16), marginBottom: scaleSizeW(26) },
  giftName: { ...textStyles.title, maxWidth: scaleSizeW(400), color: '#fff' },
});
