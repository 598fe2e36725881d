/*
 * Lays out a horizontal strip of entries and the tile that frames each of them. The strip knows
 * nothing about its entries: the owner supplies the keys and draws the tiles, usually by wrapping
 * its content in `RecommendTile`. Since `data` is an immutable List and no array,
 * `VirtualizedList` reads it through `getItem` and `getItemCount`. Closing a tile only calls
 * `onClose`; the tile goes once the owner passes a list without that entry.
 */
import type { List } from 'immutable';
import type { ReactElement, ReactNode } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
  VirtualizedList,
} from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { pressInPlace } from '@/core/utils/press';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, shadows } from '@/ui/theme/theme';

interface RecommendStripProps<Entry> {
  title?: string | null;
  data: List<Entry> | null | undefined;
  /**
   * Must be unique within the row. The index is there for entries that lack an id, but it shifts
   * when an earlier entry is removed.
   */
  keyOf: (entry: Entry, index: number) => string;
  renderTile: (entry: Entry) => ReactElement;
}

/** A band between the posts with a row of people or topics; gone when the row is empty. */
export function RecommendStrip<Entry>({ title, data, keyOf, renderTile }: RecommendStripProps<Entry>) {
  // Null, undefined and an empty list all end here, so the title goes too when the last tile is
  // removed.
  if (!data?.size) return null;
  return (
    <View style={styles.band}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <VirtualizedList<Entry>
        horizontal
        data={data}
        getItem={(entries, index) => entries.get(index)}
        getItemCount={(entries) => entries.size}
        keyExtractor={keyOf}
        renderItem={({ item }) => renderTile(item)}
        initialNumToRender={3}
        windowSize={3}
        showsHorizontalScrollIndicator={false}
        ItemSeparatorComponent={Gap}
        contentContainerStyle={styles.row}
      />
    </View>
  );
}

/**
 * Defined outside the component to stay the same component type between renders; an inline one
 * would make React mount the separators anew each time.
 */
const Gap = () => <View style={styles.gap} />;

interface RecommendTileProps {
  onClose: () => void;
  /** The tile's size. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A white tile of the strip, with a mark in its corner that takes it away. */
export function RecommendTile({ onClose, style, children }: RecommendTileProps) {
  return (
    <View style={[styles.tile, style]}>
      {children}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={tranlationText('移除')}
        onPress={() => pressInPlace(onClose)}
        style={({ pressed }) => [styles.close, pressed && styles.pressed]}
      >
        <Text style={styles.glyph}>{iconGlyphs.close}</Text>
      </Pressable>
    </View>
  );
}

/**
 * Before scaling, tiles stand 7.5 + 8 + 7.5 = 23 apart, as margins add up with the gap. The first
 * one starts at 22 + 7.5 = 29.5, almost in line with the title at 30.
 */
const styles = StyleSheet.create({
  band: { paddingBottom: scaleSizeW(20), backgroundColor: colors.page },
  title: {
    marginTop: scaleSizeW(32),
    marginBottom: scaleSizeW(14),
    marginHorizontal: scaleSizeW(30),
    fontSize: setSpText(30),
    fontWeight: '700',
    color: colors.strong,
  },
  row: { paddingHorizontal: scaleSizeW(22), paddingVertical: scaleSizeW(10) },
  gap: { width: scaleSizeW(8) },
  tile: {
    margin: scaleSizeW(7.5),
    alignItems: 'center',
    borderRadius: scaleSizeW(16),
    backgroundColor: colors.card,
    ...shadows.card,
  },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: scaleSizeW(60),
    height: scaleSizeW(60),
    alignItems: 'center',
    justifyContent: 'center',
    borderTopRightRadius: scaleSizeW(16),
    borderBottomLeftRadius: scaleSizeW(44),
    backgroundColor: colors.card,
  },
  pressed: { opacity: 0.7 },
  glyph: { fontFamily: 'iconfont', fontSize: setSpText(26), color: '#C9CBD9' },
});
