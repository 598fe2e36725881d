import { memo } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { useAppSelector } from '@/core/store/connect';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import { openSubject } from '@/features/square/shared/topics/openSubject';
import type { Subject } from '@/features/square/state/records';
import { testIds, testProps } from '@/ui/controls/testIds';
import { useEvent } from '@/ui/hooks/useEvent';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import { FastImage } from '@/ui/pictures/FastImage';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors } from '@/ui/theme/theme';

const MOST_TOPICS = 12;

/** The featured topics at the head of the recommend tab. */
export const SquareSubjectRecommendList = memo(function SquareSubjectRecommendList() {
  const topics = useAppSelector(({ square }) => square.get('subjectRecommendList'));
  const withAccount = useTouristGate();
  const guard = useTapGuard(1000);
  const open = useEvent((topic: Subject) => withAccount(() => guard(() => openSubject(topic))));
  const openAll = () => withAccount(() => guard(() => push('SubjectList', { onPressFuncType: 1 })));
  if (topics.isEmpty()) return null;
  return (
    <View style={styles.block}>
      <View style={styles.titleRow}>
        <Text style={styles.title}>{tranlationText('精选话题')}</Text>
        <Pressable {...testProps(testIds.ID_TEXT_SQUARE_RECOMMEND_TOPIC_MORE)} hitSlop={10} onPress={openAll}>
          <Text style={styles.more}>
            {tranlationText('更多 ')}
            <Text style={styles.glyph}>{iconGlyphs.arrow}</Text>
          </Text>
        </Pressable>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.tiles}
      >
        {topics
          .take(MOST_TOPICS)
          .toArray()
          .map((topic, place) => (
            <SquareSubject key={place} data={topic} onPressItem={open} />
          ))}
      </ScrollView>
    </View>
  );
});

interface SquareSubjectProps {
  data: Subject;
  onPressItem: (subject: Subject) => void;
}

const SquareSubject = memo(function SquareSubject({ data: topic, onPressItem }: SquareSubjectProps) {
  const guard = useTapGuard(2000);
  return (
    <Pressable
      {...testProps(testIds.ID_TEXT_SQUARE_RECOMMEND_TOPIC_ITEM)}
      onPress={() => guard(() => onPressItem(topic))}
      style={styles.tile}
    >
      <FastImage source={{ uri: updateImageWithLimit(topic.img1_url, 200, 200) }} style={styles.picture} />
      <View style={styles.words}>
        <Text numberOfLines={1} style={styles.name}>{`#${textOf(topic.name)}`}</Text>
        {topic.desc_short ? (
          <Text numberOfLines={1} style={styles.line}>
            {topic.desc_short}
          </Text>
        ) : null}
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  block: { paddingBottom: scaleSizeW(28), borderBottomWidth: scaleSizeW(14), borderBottomColor: colors.page },
  titleRow: {
    height: scaleSizeW(92),
    paddingHorizontal: scaleSizeW(30),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  title: { fontSize: setSpText(34), fontWeight: '500', color: colors.strong },
  more: { fontSize: setSpText(28), color: colors.quiet },
  glyph: { fontFamily: 'iconfont' },
  strip: { width: scaleSizeW(690), alignSelf: 'center' },
  tiles: { gap: scaleSizeW(20) },
  tile: {
    width: scaleSizeW(334),
    height: scaleSizeW(100),
    marginRight: scaleSizeW(22),
    flexDirection: 'row',
    alignItems: 'center',
  },
  picture: {
    width: scaleSizeW(100),
    height: scaleSizeW(100),
    borderRadius: scaleSizeW(18),
    backgroundColor: colors.placeholder,
  },
  words: { maxWidth: scaleSizeW(220), marginLeft: scaleSizeW(14), gap: scaleSizeW(6) },
  name: { fontSize: setSpText(24), fontWeight: '700', color: colors.strong },
  line: { fontSize: setSpText(22), color: colors.quiet },
});
