/*
 * Draws a topic as a rounded chip of the form #name#, followed by a coloured glyph if the topic is
 * marked, and lays several chips out in wrapping lines. The choice of glyph is kept apart from the
 * drawing in markOf, which needs only the marks and the date. Taps are throttled before the caller
 * gets the chip's own data.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { DAY } from '@/constants/time';
import { scaleSizeW } from '@/core/utils/screen';
import type { Subject, SubjectFields } from '@/features/square/state/records';
import { testIds } from '@/ui/controls/testIds';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { radii, textStyles } from '@/ui/theme/theme';

/**
 * Only the name is required, so a chip can also stand for a topic without a record, such as the
 * text of a search.
 */
type Topic = Pick<SubjectFields, 'name'> & Partial<Pick<SubjectFields, 'mark' | 'created_at'>>;

const NEW_FOR_MS = 30 * DAY;

/** The server only says that a topic is marked: its age decides which mark it gets. */
export function markOf({ mark, created_at }: Topic) {
  // Either flag lets a mark through, but neither decides which one: a topic with is_hot that is 10
  // days old gets the new glyph, and one with is_new that is 40 days old gets the hot glyph.
  if (!mark?.is_new && !mark?.is_hot) return null;
  // Without a date the topic counts as created in 1970, far beyond the 30 days, and so gets the
  // hot glyph.
  return new Date(created_at ?? 0).getTime() >= Date.now() - NEW_FOR_MS
    ? { glyph: iconGlyphs.newTopic, color: '#499bf8' }
    : { glyph: iconGlyphs.hotTopic, color: '#ec667f' };
}

interface RecommendSubjectCellProps<Data> {
  data: Data;
  onPress: (data: Data) => void;
  backgroundColor?: string;
  /** Of the name, in design units. */
  maxWidth?: number;
}

/** A topic as a chip. */
export function RecommendSubjectCell<Data extends Topic>({
  data,
  onPress,
  backgroundColor = '#f5f5f7',
  maxWidth = 640,
}: RecommendSubjectCellProps<Data>) {
  // Throttled over 2000 ms, so a quick double tap makes a single pick.
  const tap = useThrottle(() => onPress(data), 2000);
  const mark = markOf(data);
  return (
    <Pressable
      testID={testIds.ID_BUTTON_TOPIC_SEARCH_LIST_ITEM}
      accessibilityRole="button"
      style={[styles.chip, { backgroundColor }]}
      onPress={tap}
    >
      <Text style={textStyles.body}>#</Text>
      <Text numberOfLines={1} style={[styles.name, { maxWidth: scaleSizeW(maxWidth) }]}>
        {data.name}
      </Text>
      <Text style={textStyles.body}>#</Text>
      {mark ? <Text style={[styles.mark, { color: mark.color }]}>{` ${mark.glyph}`}</Text> : null}
    </Pressable>
  );
}

/**
 * Takes an Iterable, so an immutable List can be passed as it is. A topic without an _id uses its
 * name as key.
 */
export function TopicChips({
  topics,
  onPress,
}: {
  topics: Iterable<Subject>;
  onPress: (topic: Subject) => void;
}) {
  return (
    <View style={styles.chips}>
      {[...topics].map((topic) => (
        <RecommendSubjectCell key={topic._id ?? topic.name} data={topic} onPress={onPress} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: scaleSizeW(20),
    paddingHorizontal: scaleSizeW(30),
    paddingBottom: scaleSizeW(20),
  },
  chip: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSizeW(64),
    paddingHorizontal: scaleSizeW(24),
    borderRadius: radii.round,
  },
  name: { ...textStyles.body, flexShrink: 1 },
  mark: { ...textStyles.body, fontFamily: 'iconfont' },
});
