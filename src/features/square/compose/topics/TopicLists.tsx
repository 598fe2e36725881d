import type { List } from 'immutable';
import { StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import type { Subject } from '@/features/square/state/records';
import { FailedFace, LoadingFace } from '@/ui/list/faces';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, textStyles } from '@/ui/theme/theme';
import { TopicChips } from '../writing/TopicChips';
import { readTopics, type Topic } from '../writing/topics';
import type { OfferedTopics } from './useOfferedTopics';

type Pick = (topic: Topic) => void;

const asTopics = (subjects: List<Subject>) =>
  readTopics(subjects.toArray().map((subject) => subject.toObject()));

export function BrowseList({ offered, onPick }: { offered: OfferedTopics; onPick: Pick }) {
  const official = useAppSelector(({ subjcet }) => subjcet.get('officialSubjectList'));
  const hot = useAppSelector(({ subjcet }) => subjcet.get('hotSubjectList'));
  return (
    <>
      <Section heading="历史话题" topics={offered.history} onPick={onPick} />
      <Section heading="官方话题" topics={asTopics(official)} onPick={onPick} />
      <Section heading="热门话题" glyph={iconGlyphs.hot} topics={asTopics(hot)} onPick={onPick} />
      {official.isEmpty() && hot.isEmpty() ? <Face {...offered} /> : null}
    </>
  );
}

function Face({ isLoading, hasFailed, retry }: OfferedTopics) {
  if (isLoading) return <LoadingFace />;
  return hasFailed ? <FailedFace onRetry={retry} /> : null;
}

export function ResultList({ text, onPick }: { text: string; onPick: Pick }) {
  const found = asTopics(useAppSelector(({ subjcet }) => subjcet.get('searchSubjectList')));
  // Not the store's `hashtagMatch`: that may be of an earlier text.
  if (found.some(({ name }) => name === text)) return <TopicChips topics={found} onPress={onPick} />;
  return (
    <>
      <Section heading="创建新话题" topics={[{ name: text }]} onPick={onPick} />
      <Section heading="更多话题" topics={found} onPick={onPick} />
    </>
  );
}

function Section(props: { heading: string; glyph?: string; topics: readonly Topic[]; onPick: Pick }) {
  if (props.topics.length === 0) return null;
  return (
    <>
      <Text style={styles.heading}>
        {tranlationText(props.heading)}
        {props.glyph ? <Text style={styles.glyph}> {props.glyph}</Text> : null}
      </Text>
      <TopicChips topics={props.topics} onPress={props.onPick} />
    </>
  );
}

const styles = StyleSheet.create({
  heading: { ...textStyles.name, marginTop: scaleSizeW(28), marginBottom: scaleSizeW(8) },
  glyph: { fontFamily: 'iconfont', color: colors.danger },
});
