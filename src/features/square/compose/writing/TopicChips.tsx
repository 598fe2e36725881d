/*
 * Shows topics as wrapping chips and reports the tapped one through `onPress`. One component
 * serves both the topics already in a post and those on offer; `areChosen` decides between the
 * cross and the official badge. It changes no list itself, so adding and removing are left to the
 * caller.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, radii } from '@/ui/theme/theme';
import type { Topic } from './topics';

interface TopicChipsProps {
  topics: readonly Topic[];
  /** The topics of the post: a tap removes one. Otherwise they are offered, the official ones marked. */
  areChosen?: boolean;
  onPress: (topic: Topic) => void;
}

/**
 * The key joins index and name, which keeps keys distinct when a name occurs twice: '翻唱' and '翻唱'
 * get '0翻唱' and '1翻唱'.
 */
export function TopicChips({ topics, areChosen = false, onPress }: TopicChipsProps) {
  // Without this an empty list would still take up the vertical padding of the `chips` style.
  if (topics.length === 0) return null;
  return (
    <View style={styles.chips}>
      {topics.map((topic, index) => (
        <TouchableOpacity
          key={`${index}${topic.name}`}
          accessibilityRole="button"
          activeOpacity={0.7}
          onPress={() => onPress(topic)}
          style={styles.chip}
        >
          <Text numberOfLines={1} style={styles.name}>
            {`${areChosen ? '# ' : '#'}${topic.name}`}
          </Text>
          {areChosen ? <Text style={styles.cross}>{iconGlyphs.close}</Text> : null}
          {!areChosen && topic.mark?.is_official ? (
            <Text style={styles.official}>{iconGlyphs.official}</Text>
          ) : null}
        </TouchableOpacity>
      ))}
    </View>
  );
}

/**
 * The negative offsets of `official` let the badge stick out over the chip's corner without taking
 * room from the name.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSizeW(18), paddingVertical: scaleSizeW(12) },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: scaleSizeW(560),
    height: scaleSizeW(58),
    paddingHorizontal: scaleSizeW(24),
    borderRadius: radii.round,
    backgroundColor: colors.soft,
  },
  name: { flexShrink: 1, fontSize: setSpText(26), color: colors.deep },
  cross: { marginLeft: scaleSizeW(10), fontFamily: 'iconfont', fontSize: setSpText(20), color: colors.main },
  official: {
    position: 'absolute',
    top: -scaleSizeW(8),
    right: -scaleSizeW(4),
    fontFamily: 'iconfont',
    fontSize: setSpText(28),
    color: colors.gold,
  },
});
