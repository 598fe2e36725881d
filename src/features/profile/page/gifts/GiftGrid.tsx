/*
 * Lays out gift rows as a wrapping grid of small cells, or shows one row's height of spinner or
 * text when there are none. It doesn't scroll, and gridHeight lets the parent reserve the space in
 * advance, so the constants here and the cell styles have to stay in step.
 */
import { memo } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { isIOS } from '@/core/platform/system';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { TcImage } from '@/ui/pictures/TcImage';
import { colors } from '@/ui/theme/theme';
import { GREY, lookOf } from '../../parts/look';
import { pictureAt } from '../../parts/pictures';
import { countBadgeText, type GiftRow } from './giftRows';
import type { GiftPage } from './useGiftLists';

const COLUMNS = 4;
const CELL_HEIGHT = isIOS() ? 158 : 164;
/**
 * The extra 10 is the cell's top margin in the styles below. With four columns, 9 cells need
 * ceil(9 / 4) = 3 rows, and 0 cells still get 1.
 */
const ROW_HEIGHT = scaleSizeW(CELL_HEIGHT + 10);

/** An empty grid keeps one row for its text. */
export const gridHeight = (cells: number) => Math.max(Math.ceil(cells / COLUMNS), 1) * ROW_HEIGHT;

interface GiftGridProps extends GiftPage {
  emptyText: string;
  mode: string;
  onGiftPress?: () => void;
}

export function GiftGrid({ rows, isLoading, isWaiting, emptyText, mode, onGiftPress }: GiftGridProps) {
  // Loading shows the spinner, and waiting holds back the text so that the grid doesn't claim to
  // be empty too soon. A list being loaded sets both flags; gifts without their manifest set only
  // the second and leave the row blank.
  if (rows.length === 0) {
    return (
      <View style={styles.empty}>
        {isLoading ? <ActivityIndicator color={colors.main} /> : null}
        {isWaiting ? null : <Text style={styles.emptyText}>{tranlationText(emptyText)}</Text>}
      </View>
    );
  }
  // Rows carry no id, so the index is the key; rows added at the end leave the earlier keys alone.
  // The fields are passed one by one because rows are often rebuilt: memo then compares plain
  // values and skips cells whose content is the same.
  return (
    <View style={styles.grid}>
      {rows.map(({ gift_image, gift_name, count }, index) => (
        <GiftCell key={index} {...{ gift_image, gift_name, count, mode }} onPress={onGiftPress} />
      ))}
    </View>
  );
}

/**
 * A missing count and a count of 0 both show no badge. The test yields null, since a bare 0
 * outside a Text is an error in React Native.
 */
const GiftCell = memo(function GiftCell(props: GiftRow & { mode: string; onPress?: () => void }) {
  const { gift_image, gift_name, count, mode, onPress } = props;
  return (
    <Pressable
      testID="received-gift"
      accessibilityRole="button"
      onPress={() => onPress?.()}
      style={styles.cell}
    >
      <TcImage
        source={pictureAt(gift_image)}
        displayError={false}
        resizeMode="contain"
        style={styles.picture}
      />
      <Text numberOfLines={1} style={[styles.name, { color: lookOf(mode).text }]}>
        {tranlationText(gift_name)}
      </Text>
      {count ? <Text style={styles.count}>{countBadgeText(count)}</Text> : null}
    </Pressable>
  );
});

/**
 * Four cells take 736 units and the left padding 7, so the grid needs 743 to fit four in a row. In
 * a narrower one the cells would wrap earlier and outgrow gridHeight.
 */
const styles = StyleSheet.create({
  empty: { height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  emptyText: { fontSize: setSpText(24), color: GREY },
  grid: { paddingLeft: scaleSizeW(7), flexDirection: 'row', flexWrap: 'wrap' },
  cell: {
    width: scaleSizeW(736 / COLUMNS),
    height: scaleSizeW(CELL_HEIGHT),
    marginTop: scaleSizeW(10),
    alignItems: 'center',
  },
  picture: { width: scaleSizeW(114), height: scaleSizeW(114) },
  name: { fontSize: setSpText(20), lineHeight: scaleSizeW(26) },
  count: {
    position: 'absolute',
    bottom: 0,
    paddingHorizontal: scaleSizeW(10),
    borderRadius: scaleSizeW(11),
    overflow: 'hidden',
    fontSize: setSpText(18),
    lineHeight: scaleSizeW(22),
    fontWeight: '600',
    color: '#9C83FF',
    backgroundColor: 'rgba(138, 102, 255, 0.16)',
  },
});
