/*
 * Shows the games tab: one large featured tile and below it a wrapping grid of smaller games, of
 * which only those passed by `useShownTiles` appear. The screen component owns the dispatcher and
 * the elf games' own element, while the memoized list inside the scroll view only reports the id
 * of the tapped game. That id travels through the dispatcher, which has been given the opener of
 * the elf games.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { NAV_PADDING } from '@/core/utils/sizes';
import { ThemeBackground } from '@/features/settings/shared/ThemeBackground';
import { colors } from '@/ui/theme/theme';
import { HomeScroll } from '../layers/HomeFrame';
import { type OnPressModule, useDispatcher } from '../modules/useDispatcher';
import { useElfGames } from '../modules/useElfGames';
import { lifted, Tile, type TileLook, type TileShape, typed } from '../tiles/Tile';
import { type Switchable, useShownTiles, whenOn, withMiniGames } from '../tiles/useShownTiles';

/**
 * The line height after `typed(40)` replaces the looser one it brings. The title thus ends at 254
 * + 40 = 294 in design units, and the message line of about 30 still fits into the frame's 340.
 */
const featured: TileShape = {
  frame: { ...sized(690, 340), marginTop: scaleSizeW(20) },
  words: { left: scaleSizeW(30), top: scaleSizeW(254) },
  title: { ...typed(40), lineHeight: scaleSizeW(40) },
  message: typed(22),
};

/**
 * `shadow` tints the title's shadow and `color` the message. The tile's title style already has
 * `lifted`, but it is spread again in full so that the new colour comes with its offset and
 * radius; the colour must stand after the spread to win. Two frames of 345 together are as wide as
 * the featured tile.
 */
const smallShape = (shadow: string, color: string): TileShape => ({
  frame: { ...sized(345, 200), marginTop: scaleSizeW(20) },
  words: { left: scaleSizeW(20), top: scaleSizeW(116) },
  title: { ...typed(30), lineHeight: scaleSizeW(36), ...lifted, textShadowColor: shadow },
  message: { ...typed(20), color },
});
/**
 * The colours go with the game, not with its place in the grid. With all six shown the rows are
 * blue and green, violet twice, then blue and green; a hidden game shifts those after it.
 */
const blue = smallShape('#275692', '#C0FFFE');
const green = smallShape('#3A6634', '#F1FFB7');
const violet = smallShape('#343766', '#DFCAFF');

/**
 * A look without id or address: the tap passes the id itself, and the picture is the bundled one
 * whatever the theme.
 */
const zuvovere = {
  title: 'zoz',
  message: '高手绝对发言、竞技秀翻全场！',
  picture: require('@assets/img/home/games/zuvovere.png'),
};

/**
 * The order here is the order offered to the grid. `id` is what a tap sends and needn't equal the
 * name of the switch: `ludo` depends on 'hig_ludo'. The mini games and the block elf share one
 * condition.
 */
const moreGames: readonly (TileLook & Switchable & { id: string; shape: TileShape })[] = [
  {
    id: 'mini_game',
    title: '小游戏对战',
    message: '等你来挑战',
    shape: blue,
    picture: require('@assets/img/home/games/mini_game.png'),
    ...withMiniGames,
  },
  {
    id: 'pet_home',
    title: '家园',
    message: '属于你的小天地',
    shape: green,
    picture: require('@assets/img/home/games/pet_home.png'),
    ...whenOn('pet_home'),
  },
  {
    id: 'hig_rocket',
    title: 'Skarrow',
    message: '带你上天去看看',
    shape: violet,
    picture: require('@assets/img/home/games/hig_rocket.png'),
    ...whenOn('hig_rocket'),
  },
  {
    id: 'solo_sing',
    title: '抢唱',
    message: '谁动了我的麦克风',
    shape: violet,
    picture: require('@assets/img/home/games/solo_sing.png'),
    ...whenOn('solo_sing'),
  },
  {
    id: 'ludo',
    title: '飞行棋',
    message: '王牌飞行员出战',
    shape: blue,
    picture: require('@assets/img/home/games/ludo.png'),
    ...whenOn('hig_ludo'),
  },
  {
    id: 'block_elf',
    title: '方块精灵',
    message: '你的方块爱消除',
    shape: green,
    picture: require('@assets/img/home/games/block_elf.png'),
    ...withMiniGames,
  },
];

/** The games tab of the tabbed style. */
export default function HomeGame() {
  const { openElfGames, elfGames } = useElfGames('游戏');
  // Needs the opener from the line above. `Games` is memoized, so it skips a redraw of this screen
  // only while this function stays the same.
  const onClick = useDispatcher('gamesTab', { openElfGames });
  // `elfGames` stays outside the scroll view, so it neither scrolls with the page nor takes room
  // in it.
  return (
    <View style={styles.screen}>
      <ThemeBackground name="game_bg" />
      <HomeScroll>
        <Games onPress={onClick} />
      </HomeScroll>
      {elfGames}
    </View>
  );
}

const Games = memo(function Games({ onPress }: { onPress: OnPressModule }) {
  const internalTestVoravu = useAppSelector(({ square }) => square.get('internalTestVoravu'));
  // `useShownTiles` is a hook and has to run on each render, so its call must not move into a
  // condition. 'both' makes the tiles show title and message as written, while the label for
  // screen readers is still translated.
  return (
    <View style={styles.page}>
      <Title text="zoz" above={20} />
      <Tile shape={featured} look={zuvovere} onPress={() => onPress('zuvovere')} />
      {internalTestVoravu ? <Title text="Voravu" above={20} /> : null}
      <Title text="更多游戏" above={40} />
      <View style={styles.tiles}>
        {useShownTiles(moreGames).map((tile) => (
          <Tile
            key={tile.id}
            shape={tile.shape}
            look={{ ...tile, untranslated: 'both' }}
            onPress={() => onPress(tile.id)}
          />
        ))}
      </View>
    </View>
  );
});

/**
 * `above` is in design units and is scaled here; callers pass plain numbers.
 */
function Title({ text, above }: { text: string; above: number }) {
  return (
    <Text accessibilityRole="header" style={[styles.title, { marginTop: scaleSizeW(above) }]}>
      {tranlationText(text)}
    </Text>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.page },
  page: { marginLeft: scaleSizeW(30), paddingTop: NAV_PADDING, paddingBottom: scaleSizeW(40) },
  title: { ...typed(34), width: scaleSizeW(690), fontWeight: '600', color: '#272727' },
  // As wide as the rest of the window, so that rounding never pushes the second tile into the next row.
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
});
