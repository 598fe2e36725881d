/*
 * Shows and loads the topics of one category, whose rows and paging fields sit in the store under
 * keys that begin with the tab's id. The first tab and the one with pages load by themselves;
 * another tab loads when it is shown and still empty. A stored flag makes the shown tab load
 * again.
 */
import { List } from 'immutable';
import { useEffect } from 'react';
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { storageKeys } from '@/constants/storageKeys';
import { useAppSelector } from '@/core/store/connect';
import type { RootState } from '@/core/store/types';
import type { Subject, SubjectTab } from '@/features/square/state/records';
import { useEvent } from '@/ui/hooks/useEvent';
import { LoadMoreFooter } from '@/ui/list/LoadMoreFooter';
import { skipPages } from '@/ui/list/skipPages';
import { usePaging } from '@/ui/list/usePaging';
import { EmptyNotice } from '../frame';
import { useStoredFlag } from '../useStoredFlag';
import { TopicRows } from './TopicRows';

/** The only tab that has more than one page. */
const ALL_TOPICS = '0000';

interface FeaturedTopicsProps {
  tab: SubjectTab;
  isFirst: boolean;
  isShown: boolean;
  onPick: (topic: Subject) => void;
}

/** The topics of one category. Those of an earlier visit are shown as they are, but for the first tab's. */
export function FeaturedTopics({ tab, isFirst, isShown, onPick }: FeaturedTopicsProps) {
  const id = tab._id;
  const hasPages = id === ALL_TOPICS;
  const topics = useAppSelector(({ subjcet }) => subjcet.get(`${id}subjectList`)) ?? List<Subject>();
  // Undefined until the store has a value for this tab. Both undefined and 0 keep the empty notice
  // off.
  const skip = useAppSelector(({ subjcet }) => subjcet.get(`${id}skip`));
  // A tab without pages reports noMoreData from the start, so no second page is asked for.
  const lastPage = ({ subjcet }: RootState) => ({
    skip: subjcet.get(`${id}skip`),
    limit: subjcet.get(`${id}limit`),
    noMoreData: !hasPages || subjcet.get(`${id}noMoreData`),
  });
  const request = {
    api: apiPaths.API_SUBJECT_TOP_SUBJECT_LIST,
    body: { subject_id: id },
    success: actionType.UPDATE_SUBJECT_TOP_LIST,
    others: tab,
  };
  const loadsAtOnce = isFirst || hasPages;
  const paging = usePaging({ ...skipPages(request, lastPage), auto: loadsAtOnce });

  // A tab that loads by itself still has no rows while its first request runs, so without the
  // isOpening check it would be asked for twice. Going through useEvent, the effect below can
  // depend on isShown alone and still see the current rows and paging.
  const fillIfEmpty = useEvent(() => {
    const isOpening = loadsAtOnce && paging.loading;
    if (topics.isEmpty() && !isOpening) paging.refresh();
  });
  useEffect(() => {
    if (isShown) fillIfEmpty();
  }, [isShown]);
  // A hidden tab passes null instead of the key, which leaves the flag to the tab on screen.
  useStoredFlag(isShown ? storageKeys.REFRESH_SUBJECT_LIST : null, paging.reload);

  return (
    <TopicRows
      rows={topics}
      paging={paging}
      onPick={onPick}
      // The pull indicator says it already.
      loadingFace={paging.refreshing ? null : undefined}
      empty={skip ? <EmptyNotice text="话题正在抓紧赶路中~" /> : null}
      footer={<LoadMoreFooter isNoMore={!hasPages || paging.ended} />}
    />
  );
}
