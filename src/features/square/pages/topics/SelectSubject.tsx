/*
 * Offers the hot topics as chips, below a button that leads to the search. The topics live in the
 * store and are requested only if that list is empty, so a later visit can show them at once.
 * Until there are topics, a face for loading, failure or an empty result takes the place of the
 * chips.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { EmptyFace, FailedFace, LoadingFace } from '@/ui/list/faces';
import { type PageSource, usePaging } from '@/ui/list/usePaging';
import { Page } from '@/ui/page/Page';
import { textStyles } from '@/ui/theme/theme';
import { SearchButton } from '../SearchBar';
import { TopicChips } from './RecommendSubjectCell';
import { type TopicPickerParams, useTopicPicker } from './useTopicPicker';

declare global {
  interface RouteParams {
    SelectSubject: TopicPickerParams;
  }
}

/**
 * Stands outside the component, so usePaging gets the same function at each render. It returns
 * null when the store already has topics, as there is nothing to request then.
 */
const first: PageSource['first'] = ({ square }) =>
  square.get('subjectRecommendList').isEmpty()
    ? {
        api: apiPaths.API_FEED_SUBJECT_LIST_RECOMMEND,
        method: 'GET',
        body: { skip: 0 },
        noRepeat: true,
        success: actionType.UPDATE_SQUARE_SUBJECT_RECOMMEND_LIST,
      }
    : null;

/** The hot topics, and the way to the search. */
export default function SelectSubject() {
  const { pickTopic, replaceBy } = useTopicPicker();
  const topics = useAppSelector(({ square }) => square.get('subjectRecommendList'));
  const { loading, failed, retry } = usePaging({ first });
  // Loading is tested before failure, so a retry shows the loading face even if the last failure
  // is still set.
  const face = loading ? <LoadingFace /> : failed ? <FailedFace onRetry={retry} /> : <EmptyFace />;
  return (
    <Page title="话题">
      <ScrollView>
        <SearchButton placeholder=" 搜索话题" onPress={() => replaceBy('SearchSubject')} />
        <Text style={styles.heading}>{tranlationText('热门话题')}</Text>
        {topics.isEmpty() ? face : <TopicChips topics={topics} onPress={pickTopic} />}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  heading: { ...textStyles.name, marginHorizontal: scaleSizeW(30), marginVertical: scaleSizeW(20) },
});
