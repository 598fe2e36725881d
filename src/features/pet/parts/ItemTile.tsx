/*
 * Draws one pressable tile, a clipped card with a title under it, and exports the grid settings
 * that a list of such tiles needs. The tile's width and the grid's side padding are derived from
 * the same margin, so the two belong together.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { BOTTOM_PADDING, WINDOW_WIDTH } from '@/core/utils/sizes';
import { colors, radii, textStyles } from '@/ui/theme/theme';

interface ItemTileProps {
  title: string;
  /**
   * Tints the card, lays a frame over its content and changes the title's colour and weight.
   */
  highlighted?: boolean;
  /** Under the title. */
  note?: ReactNode;
  onPress: () => void;
  /** What the card of 200 by 260 units shows. */
  children: ReactNode;
}

/**
 * Used both in the padding of a line and in the width of a tile: with a window of 390 points and a
 * margin of 8, each tile is (390 - 16) / 3, about 124.7 points, and three fill the line. Changing
 * `columns` means changing that divisor too.
 */
const MARGIN = scaleSizeW(15);

/** For a `PagedList` of these tiles. */
export const tileGrid = {
  columns: 3,
  windowSize: 2,
  contentContainerStyle: { paddingBottom: BOTTOM_PADDING + scaleSizeW(24) },
  lineStyle: { paddingHorizontal: MARGIN },
};

/** An item of the pack, the wardrobe or the store. */
export function ItemTile({ title, highlighted = false, note, onPress, children }: ItemTileProps) {
  return (
    <Pressable accessibilityRole="button" onPress={() => onPress()} style={styles.tile}>
      <View style={[styles.card, highlighted && styles.tinted]}>
        {children}
        {highlighted ? <View style={styles.frame} /> : null}
      </View>
      <Text numberOfLines={1} style={[styles.title, highlighted && styles.highlightedTitle]}>
        {tranlationText(title)}
      </Text>
      {note}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: { width: (WINDOW_WIDTH - 2 * MARGIN) / 3, alignItems: 'center', paddingTop: scaleSizeW(24) },
  card: {
    width: scaleSizeW(200),
    height: scaleSizeW(260),
    borderRadius: radii.medium,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.card,
  },
  tinted: { backgroundColor: colors.placeholder },
  frame: { ...StyleSheet.absoluteFill, borderRadius: radii.medium, borderWidth: 2, borderColor: colors.main },
  title: { ...textStyles.note, maxWidth: scaleSizeW(210), marginTop: scaleSizeW(10), color: colors.strong },
  highlightedTitle: { color: colors.deep, fontWeight: '600' },
});
