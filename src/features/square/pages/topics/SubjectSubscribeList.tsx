/*
 * Lists the followed topics page by page, with both the rows and the paging position taken from
 * the store. A pick opens the topic through openSubject and not through the picker, from which
 * only replaceBy is used, for the search button.
 */
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { useAppSelector } from '@/core/store/connect';
import { openSubject } from '@/features/square/shared/topics/openSubject';
import { useOnRefocus } from '@/ui/hooks/useOnRefocus';
import { LoadMoreFooter } from '@/ui/list/LoadMoreFooter';
import { skipPages } from '@/ui/list/skipPages';
import { usePaging } from '@/ui/list/usePaging';
import { Page } from '@/ui/page/Page';
import { EmptyNotice } from '../frame';
import { SearchButton } from '../SearchBar';
import { TopicRows } from './TopicRows';
import { type TopicPickerParams, useTopicPicker } from './useTopicPicker';

declare global {
  interface RouteParams {
    SubjectSubscribeList: TopicPickerParams;
  }
}

/**
 * Built once for the module, since it needs nothing from the component: the paging position is
 * read from the state that the selector is given.
 */
const pages = skipPages(
  { api: apiPaths.API_SUBJECT_SUBSCRIBE_LIST, success: actionType.UPDATE_SUBJECT_SUBSCRIBE_LIST },
  ({ subjcet }) => ({
    skip: subjcet.get('subjectSubscribeSkip'),
    limit: subjcet.get('subjectSubscribeLimit'),
    noMoreData: subjcet.get('subjectSubscribeNoMoreData'),
  }),
);

/** The topics that the user follows. The mode is only handed on to the search. */
export default function SubjectSubscribeList() {
  const { replaceBy } = useTopicPicker();
  const topics = useAppSelector(({ subjcet }) => subjcet.get('subjectSubscribeList'));
  // With a skip of 0 the footer is left out; another value, undefined included, draws it.
  const skip = useAppSelector(({ subjcet }) => subjcet.get('subjectSubscribeSkip'));
  const paging = usePaging(pages);
  // What the user follows can change on another page, so the list is refreshed when this one gets
  // the focus back.
  useOnRefocus(paging.refresh);
  return (
    <Page isTinted title="我关注的话题">
      <SearchButton placeholder="搜索话题" onPress={() => replaceBy('SearchSubject')} />
      <TopicRows
        rows={topics}
        paging={paging}
        onPick={openSubject}
        empty={<EmptyNotice text="还没有关注的话题~" />}
        footer={skip === 0 ? null : <LoadMoreFooter isNoMore={paging.ended} />}
      />
    </Page>
  );
}
