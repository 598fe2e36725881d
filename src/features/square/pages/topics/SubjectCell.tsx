/*
 * Draws a topic as a card of fixed height with its picture, name, number of posts and description.
 * The height and the gap below are also exported as one sum, which the list uses as its row
 * height. A topic without a picture gets a glyph on a tile, and one without posts gives the freed
 * line to its description.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { formatSquareCount, updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import type { Subject } from '@/features/square/state/records';
import { testIds, testProps } from '@/ui/controls/testIds';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { TcImage } from '@/ui/pictures/TcImage';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { card, colors, radii, textStyles } from '@/ui/theme/theme';

/**
 * The row style fixes this height, so long texts are cut by numberOfLines and do not stretch the
 * card.
 */
const HEIGHT = scaleSizeW(240);
const GAP = scaleSizeW(20);
/**
 * Must stay equal to the height plus the marginBottom of the row style. In a list that places rows
 * by this number, a difference would add up from row to row.
 */
export const SUBJECT_ROW_HEIGHT = HEIGHT + GAP;

interface SubjectCellProps {
  data: Subject;
  onPressCell: (subject: Subject) => void;
}

/**
 * Memo skips a row only if data and onPressCell are the same as before, so the caller should pass
 * a stable callback.
 */
export const SubjectCell = memo(function SubjectCell({ data, onPressCell }: SubjectCellProps) {
  const tap = useThrottle(() => onPressCell(data), 2000);
  // The || also passes over an empty img1_url, which ?? would keep. With neither address the glyph
  // tile is drawn.
  const picture = data.img1_url || data.img_tmp_url;
  // A topic without a count is treated as having 0 posts. The text comes to at most four lines
  // either way: name, count and two of description, or name and three of description.
  const count = data.posts?.count ?? 0;
  return (
    <Pressable
      {...testProps(testIds.ID_BUTTON_TOPIC_ITEM)}
      accessibilityRole="button"
      style={styles.row}
      onPress={tap}
    >
      {picture ? (
        <TcImage
          source={{ uri: updateImageWithLimit(picture, 200, 200) }}
          resizeMode="cover"
          style={styles.picture}
        />
      ) : (
        <View style={styles.noPicture}>
          <Text style={styles.glyph}>{iconGlyphs.topic}</Text>
        </View>
      )}
      <View style={styles.texts}>
        <Text {...testProps(testIds.ID_BUTTON_TOPIC_ITEM_TITLE)} numberOfLines={1} style={textStyles.title}>
          {data.name}
        </Text>
        {count > 0 ? (
          <Text style={styles.count}>{formatSquareCount(count) + tranlationText('条动态')}</Text>
        ) : null}
        <Text numberOfLines={count > 0 ? 2 : 3} style={styles.description}>
          {data.desc}
        </Text>
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: {
    ...card,
    width: scaleSizeW(690),
    height: HEIGHT,
    marginBottom: GAP,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSizeW(26),
    paddingHorizontal: scaleSizeW(30),
  },
  picture: { width: scaleSizeW(180), height: scaleSizeW(180), borderRadius: radii.medium },
  noPicture: {
    width: scaleSizeW(130),
    height: scaleSizeW(130),
    borderRadius: radii.medium,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.line,
  },
  glyph: { fontFamily: 'iconfont', fontSize: setSpText(64), color: colors.quiet },
  texts: { flex: 1, gap: scaleSizeW(8) },
  count: { ...textStyles.note, color: colors.deep },
  description: { ...textStyles.note, color: colors.secondary },
});
