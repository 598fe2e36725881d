/*
 * Shows the day's people as a pile of cards with a counter above it. The store holds the people,
 * the index of the top card and the day's total; a swipe is dispatched from here, and the pile is
 * drawn anew from the index that the store then has. When the cards held run out before the total
 * is reached, more are asked for. Taps on a card come back through one handler, which opens the
 * chat, the feedback or the profile.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { onFeedback, openChatMessage, shushuReport } from '@/core/host/rnToNativeUtils';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { openProfile } from '@/features/profile/shared/openProfile';
import type { RecommendUser } from '@/features/square/state/records';
import { Spinner } from '@/ui/controls/Spinner';
import { useEvent } from '@/ui/hooks/useEvent';
import { useOnRefocus } from '@/ui/hooks/useOnRefocus';
import { remarkOf } from '@/ui/hooks/useShownName';
import { usePaging } from '@/ui/list/usePaging';
import { colors, textStyles } from '@/ui/theme/theme';
import { swipeCard, todaysUsers } from '../state/recommendActions';
import { CARD_HEIGHT, type CardTap, DECK_SCALE, LimitCard } from './RecommendCell';
import { SwipeCard } from './SwipeCard';
import { useDeckVoice } from './useDeckVoice';

const FROM = 'recommendFriends';

/** The day's people, of whom only the top two cards are drawn, and how far the user has come. */
export function Deck() {
  const { dispatch, getState } = useAppStore();
  const users = useAppSelector(({ recommendUser }) => recommendUser.recommendNewUserList);
  const cardIndex = useAppSelector(({ recommendUser }) => recommendUser.cardIndex);
  // The place in the whole day: a `cardIter` of 20 and a `cardIndex` of 3 make 23, which the
  // counter shows as 24 of the total.
  const swiped = useAppSelector(({ recommendUser }) => recommendUser.cardIter) + cardIndex;
  const total = useAppSelector(({ recommendUser }) => recommendUser.realRecommendSize);
  // With 10 people held and the index at 10, cards are lacking while 10 of 30 are swiped, but not
  // at 30 of 30, where the day is over.
  const lacksCards = users.isEmpty() || (cardIndex >= users.size && swiped < total);
  const { loading, failed, reload } = usePaging({ first: () => todaysUsers, isHeld: !lacksCards });
  // Coming back to the screen leaves a deck that still has cards as it is.
  useOnRefocus(() => {
    if (lacksCards) reload();
  });
  const voice = useDeckVoice();

  const onSwiped = useEvent((index: number, isLiked: boolean) => {
    voice.release();
    dispatch(swipeCard(index, isLiked));
  });
  const onPressCard = useEvent((kind: CardTap, user: RecommendUser) => {
    const id = user._id ?? '';
    if (kind === 'chat') shushuReport(analyticsEvents.EVENT_ENTER_RECOMMEND_CHAT);
    onPress(() => {
      voice.stop();
      if (kind === 'chat') {
        // An empty remark falls through to the user's own name, hence `||` and not `??`. In the
        // call below, a sex that is missing or no number becomes 0 in the same way.
        const name = remarkOf(getState(), id) || user.name;
        openChatMessage({ image: user.image ?? '', id, sex: Number(user.sex) || 0, name, where: FROM });
      } else if (kind === 'feedback') {
        onFeedback();
        shushuReport(analyticsEvents.EVENT_ENTER_RECOMMEND_FEEDBACK);
      } else {
        openProfile(id, { from: FROM, userInfo: user });
        shushuReport(analyticsEvents.EVENT_ENTER_RECOMMEND_PROFILE);
      }
    });
  });

  // The next card comes first, as later siblings are drawn over earlier ones. Keyed by index, card
  // 4 keeps its instance when the index goes from 3 to 4 and merely turns into the top one, while
  // card 5 is mounted beneath it. Past the last person nothing is drawn.
  const cards = [cardIndex + 1, cardIndex].flatMap((index) => {
    const user = users.get(index);
    if (!user) return [];
    const shared = { onSwiped, onPress: onPressCard, playMusic: voice.playMusic };
    return <SwipeCard key={index} index={index} data={user} isOnTop={index === cardIndex} {...shared} />;
  });
  // An empty list says nothing about the day while it loads or after a failure; only otherwise
  // does it count as used up.
  const isUnknown = users.isEmpty() && (loading || failed !== null);
  const isUsedUp = !isUnknown && (users.isEmpty() || swiped >= total);
  const nothing = loading ? (
    <Spinner color={colors.onMain} />
  ) : (
    <Image
      testID="no-recommendation"
      source={require('@assets/img/recommend/no_recommend.png')}
      style={sized(410)}
    />
  );
  return (
    <>
      <Text style={styles.counter}>{isUnknown ? ' ' : `${Math.min(swiped + 1, total)}/${total}`}</Text>
      <View style={styles.table}>
        <View style={styles.pile}>
          {(isUsedUp || cards.length > 0) && (
            <>
              <View pointerEvents="none" style={[styles.edge, styles.farEdge]} />
              <View pointerEvents="none" style={[styles.edge, styles.nearEdge]} />
            </>
          )}
          {isUsedUp ? <LimitCard /> : cards.length > 0 ? cards : nothing}
        </View>
      </View>
    </>
  );
}

/**
 * The edges peek out above the card, the farther one higher and narrower. The near one starts 24
 * above and is 880 high, so it ends at 856, within the card's 894.
 */
const styles = StyleSheet.create({
  counter: { ...textStyles.name, textAlign: 'center', color: colors.onMain },
  table: { flex: 1, paddingTop: scaleSizeW(42), justifyContent: 'center' },
  pile: {
    height: CARD_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    transform: [{ scale: DECK_SCALE }],
  },
  edge: { position: 'absolute', height: scaleSizeW(880), borderRadius: scaleSizeW(50) },
  nearEdge: { top: -scaleSizeW(24), width: scaleSizeW(610), backgroundColor: 'rgba(255, 255, 255, 0.5)' },
  farEdge: { top: -scaleSizeW(42), width: scaleSizeW(550), backgroundColor: 'rgba(255, 255, 255, 0.25)' },
});
