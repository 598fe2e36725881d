/*
 * Draws the hub's scrolling cards from one table and sends each tap to the hub by name. The card
 * helper looks up picture, size and title under the same key that it hands to onPress, so the
 * table and the hub's tap names have to agree. The championship card also shows the daily hours
 * from the store's config and shares its place with a separate button for watching.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { centred } from '@/ui/theme/theme';
import { bold, lettering, spread, typed } from '../../parts/looks';
import { PictureButton } from '../../parts/pictures';
import { getChampionshipPeriod } from '../../shared/championshipPeriod';
import { championshipConfigOf } from '../../state/championshipActions';
import type { OnHubPress } from './useHub';

/**
 * Each key is also the tap sent to onPress, so a new card needs a matching name in HubTap and an
 * effect in useHub. Two cards of 333 share a row of 690, which leaves 24 between them.
 */
const cards = {
  training: {
    title: '训练场',
    size: sized(690, 220),
    picture: require('@assets/img/fun_games/pool/training.png'),
  },
  championship: {
    title: '赏金挑战赛',
    size: sized(690, 330),
    picture: require('@assets/img/fun_games/pool/championship.png'),
  },
  quick_start: {
    title: '快速开始',
    size: sized(690, 220),
    picture: require('@assets/img/fun_games/pool/quick_start.png'),
  },
  record: { title: '战绩', size: sized(333, 180), picture: require('@assets/img/fun_games/pool/record.png') },
  rank: { title: '排行榜', size: sized(333, 180), picture: require('@assets/img/fun_games/pool/rank.png') },
};

export function HubCards({ onPress }: { onPress: OnHubPress }) {
  // There may be no period before the config has loaded; the hours are then left blank and the
  // card can still be pressed.
  const period = getChampionshipPeriod(useAppSelector(championshipConfigOf));
  // The second line also picks the title's size: with text it is 56, without it 40, as on the two
  // half-width cards.
  const card = (tap: keyof typeof cards, text?: string) => (
    <PictureButton
      picture={cards[tap].picture}
      onPress={() => onPress(tap)}
      style={[styles.card, cards[tap].size]}
    >
      <Text style={text ? styles.title : styles.smallTitle}>{tranlationText(cards[tap].title)}</Text>
      {text ? <Text style={styles.text}>{tranlationText(text)}</Text> : null}
    </PictureButton>
  );
  // The watch button is a sibling of the championship card, not its child, so pressing it sends
  // watchOthers and not the card's own tap.
  return (
    <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.cards}>
      {card('training', '弯道超车 提前热身')}
      <View>
        {card('championship', `每天${period?.strStarTime ?? ''} - ${period?.strEndTime ?? ''}开始`)}
        <PictureButton
          picture={require('@assets/img/fun_games/pool/watch.png')}
          onPress={() => onPress('watchOthers')}
          style={styles.watch}
        >
          <Text style={styles.watchText}>{tranlationText('观战')}</Text>
        </PictureButton>
      </View>
      {card('quick_start', '在线匹配 即刻开球')}
      <View style={spread}>
        {card('record')}
        {card('rank')}
      </View>
    </ScrollView>
  );
}

const SHADOW = 'rgba(30, 14, 80, 0.5)';

const styles = StyleSheet.create({
  cards: { padding: scaleSizeW(30), paddingBottom: BOTTOM_PADDING + scaleSizeW(30), gap: scaleSizeW(28) },
  card: { justifyContent: 'center', paddingLeft: scaleSizeW(40) },
  title: lettering(56, SHADOW),
  smallTitle: lettering(40, SHADOW),
  text: { ...typed(28), marginTop: scaleSizeW(8), fontWeight: '600' },
  watch: { ...sized(170, 64), ...centred, position: 'absolute', paddingLeft: scaleSizeW(44) },
  watchText: bold(28),
});
