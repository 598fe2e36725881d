/*
 * Shapes for the menu home's three tile sizes, with the data and figure of its zuvovere tile. In
 * all three the title counts as part of the bundled picture.
 */
import { Image, StyleSheet } from 'react-native';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { type TileShape, typed } from './Tile';

/**
 * The small shape spreads `typed(20)` after this, which replaces size and line height but keeps
 * the colour.
 */
const message = { ...typed(22), color: '#fefefe' };
const left = scaleSizeW(30);

/** The tiles of the menu home and of its game centre. */
export const menuShapes = {
  large: {
    frame: sized(355, 355),
    words: { left, bottom: scaleSizeW(20) },
    title: { ...typed(60), lineHeight: scaleSizeW(64), fontWeight: '900' },
    message,
    titleIsArt: true,
  },
  medium: {
    frame: sized(355, 172),
    words: { left, top: 0, bottom: 0, justifyContent: 'center', gap: scaleSizeW(2) },
    title: typed(34),
    message,
    titleIsArt: true,
  },
  small: {
    frame: sized(236, 155),
    words: { left, top: scaleSizeW(40) },
    title: { ...typed(30), lineHeight: scaleSizeW(36) },
    message: { ...message, ...typed(20) },
    titleIsArt: true,
  },
} satisfies Record<string, TileShape>;

export const zuvovereTile = {
  id: 'zuvovere',
  title: 'zoz',
  message: '竞技秀翻全场',
  picture: require('@assets/img/home/styleV3/zuvovere.png'),
};

/** Over the top right of the large tile. */
export function WolfFigure() {
  return <Image source={require('@assets/img/home/styleV3/wolf.png')} style={styles.wolf} />;
}

/**
 * Of the figure's 343 units 20 stand above the tile, so it ends at 323, inside the large tile's
 * 355.
 */
const styles = StyleSheet.create({
  wolf: { ...sized(302, 343), position: 'absolute', right: 0, top: -scaleSizeW(20) },
});
