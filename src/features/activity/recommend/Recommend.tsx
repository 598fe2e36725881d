/*
 * Puts the deck between two header icons and two room tiles. The deck takes no props and looks
 * after its own data, so this screen deals just with the ways out of it. The icons and the
 * role-play tile go through one shared tap guard and push a route, while the private chat tile
 * calls the host app directly.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { rnEnterNativeRoom, shushuReport } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import type { ScreenProps } from '@/core/routing/routes';
import { onPress, pressInPlace } from '@/core/utils/press';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useMount } from '@/ui/hooks/useMount';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { colors, textStyles } from '@/ui/theme/theme';
import { Deck } from './Deck';
import { DiscoveryPage } from './DiscoveryPage';

declare global {
  interface RouteParams {
    RecommendFriends: object | undefined;
  }
}

/** Meeting people: the day's deck, and below it two kinds of rooms. */
export default function Recommend({ navigation }: ScreenProps<'RecommendFriends'>) {
  const close = useCloseSelf();
  const guard = useTapGuard();
  // The gesture for going back is a sideways swipe too, and would compete with dragging the cards.
  useMount(() => navigation.setOptions({ gestureEnabled: false }));

  // Makes one header button. `route` is limited to two screens that can be opened without
  // parameters, since `push` gets none here. The `hitSlop` widens the touch area beyond the small
  // picture without moving its neighbour.
  const icon = (
    source: number,
    label: string,
    route: 'EditRecommendInfo' | 'RecommendLikeList',
    event: string,
  ) => {
    const open = () => {
      push(route);
      shushuReport(event);
    };
    return (
      <Pressable
        role="button"
        aria-label={tranlationText(label)}
        hitSlop={7}
        onPress={() => pressInPlace(() => guard(open))}
      >
        <Image source={source} style={sized(40)} />
      </Pressable>
    );
  };
  // Given to the header as a function and not as an element, so the header decides when it is
  // drawn.
  const icons = () => (
    <View style={styles.icons}>
      {icon(
        require('@assets/img/recommend/edit.png'),
        '编辑',
        'EditRecommendInfo',
        analyticsEvents.EVENT_ENTER_RECOMMEND_EDIT,
      )}
      {icon(
        require('@assets/img/recommend/like_list.png'),
        '我的喜欢',
        'RecommendLikeList',
        analyticsEvents.EVENT_ENTER_RECOMMEND_LIKE,
      )}
    </View>
  );
  return (
    <DiscoveryPage title="didi" onPressLeft={() => onPress(close)} rightComponent={icons}>
      <Deck />
      <View style={styles.tiles}>
        <Tile
          picture={require('@assets/img/recommend/privacy_double.png')}
          title="私密聊天"
          line="私密悄悄话"
          onPress={() => rnEnterNativeRoom('', '', 'privacy_double')}
        />
        <Tile
          picture={require('@assets/img/recommend/anonymous.png')}
          title="角色扮演"
          line="和一群人畅所欲言"
          onPress={() => guard(() => push('AnonymousPage'))}
        />
      </View>
    </DiscoveryPage>
  );
}

/**
 * The picture is positioned absolutely and comes first, so it takes no room and the texts are
 * drawn over it. It shares the `tile` style with the button, which keeps both the same size. Title
 * and line are passed untranslated and translated here.
 */
const Tile = (props: { picture: number; title: string; line: string; onPress: () => void }) => (
  <Pressable role="button" onPress={props.onPress} style={[styles.tile, styles.words]}>
    <Image source={props.picture} style={[styles.tile, styles.picture]} />
    <Text style={[textStyles.title, styles.white]}>{tranlationText(props.title)}</Text>
    <Text style={[textStyles.caption, styles.white]}>{tranlationText(props.line)}</Text>
  </Pressable>
);

/**
 * Two tiles and their gap are 2 × 320 + 30 = 670 wide, as wide as a card of the deck. Margins and
 * height, 20 + 160 + 36 = 216, come out of the 300 design units that `room` in RecommendCell.tsx
 * sets aside; a taller tile needs a larger number there.
 */
const styles = StyleSheet.create({
  icons: { marginRight: scaleSizeW(30), flexDirection: 'row', gap: scaleSizeW(30) },
  tiles: {
    marginTop: scaleSizeW(20),
    marginBottom: scaleSizeW(36) + BOTTOM_PADDING,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: scaleSizeW(30),
  },
  tile: { width: scaleSizeW(320), height: scaleSizeW(160) },
  words: { paddingLeft: scaleSizeW(26), justifyContent: 'center', gap: scaleSizeW(4) },
  picture: { position: 'absolute', top: 0, left: 0 },
  white: { color: colors.onMain },
});
