/*
 * Draws the page shared by the following, fans and recommended lists. They differ in their entry
 * of kinds, which says what to request, which rows to read from the store and what to show when
 * there are none. usePaging runs the requests, rowsOf picks up the rows from the store, and a
 * follow pressed in a row goes out as an action, so the row changes when its record in the store
 * does.
 */
import { useCallback } from 'react';
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import type { RootState } from '@/core/store/types';
import { toggleFollow } from '@/features/square/state/postRequests';
import type { Fans } from '@/features/square/state/records';
import { useEvent } from '@/ui/hooks/useEvent';
import { LoadMoreFooter } from '@/ui/list/LoadMoreFooter';
import { PagedList } from '@/ui/list/PagedList';
import { skipPages } from '@/ui/list/skipPages';
import { usePaging } from '@/ui/list/usePaging';
import { Page } from '@/ui/page/Page';
import { EmptyNotice, Hairline } from '../frame';
import { FansCell } from './FansCell';

const FOLLOWS_NOBODY = '还没有关注别人，赶快去关注有趣的人吧~';

/**
 * Built once at load, so pages and rowsOf stay the same objects between renders. Each entry names
 * its slice twice, for skipPages and in rowsOf, and the two have to agree: a mismatch would page
 * by one list and show another.
 */
const kinds = {
  following: {
    pages: skipPages(
      { api: apiPaths.API_MOMENT_USERLIST_CONCERN, success: actionType.UPDATE_CONCERNS_LIST },
      (state) => state.concernList,
    ),
    rowsOf: (state: RootState) => state.concernList.concernList,
    emptyText: FOLLOWS_NOBODY,
  },
  fans: {
    pages: skipPages(
      { api: apiPaths.API_MOMENT_USERLIST_FOLLOWER, success: actionType.UPDATE_FANS_LIST },
      (state) => state.fansList,
    ),
    rowsOf: (state: RootState) => state.fansList.fansList,
    emptyText: '还没有粉丝关注，多发布有趣的动态会增加关注机会哦~',
  },
  recommended: {
    pages: skipPages(
      { api: apiPaths.API_FEED_USERLIST_RECOMMENDS, success: actionType.UPDATE_RECOMMEND_USER_LIST },
      (state) => state.moreFollow,
    ),
    rowsOf: (state: RootState) => state.moreFollow.recommendUserList,
    emptyText: FOLLOWS_NOBODY,
  },
};

/** A page of users, each of whom can be followed on the spot. */
export function PeopleList({ kind, title }: { kind: keyof typeof kinds; title: string }) {
  const { pages, rowsOf, emptyText } = kinds[kind];
  const dispatch = useAppDispatch();
  const paging = usePaging(pages);
  const rows = useAppSelector(rowsOf);

  // No isFollowed is passed, because FansCell offers the button only for users not yet followed.
  // PageHead does pass it, since its button can unfollow too.
  const follow = useEvent(({ item }: { item: Fans }) => dispatch(toggleFollow({ userId: item.id ?? '' })));
  // Whoever is on the fans list follows the reader, so isFans is true there whatever be_followed
  // says. In the other kinds be_followed decides, and a missing value counts as false.
  const renderRow = useCallback(
    (person: Fans) => (
      <FansCell
        data={person}
        isFans={kind === 'fans' || Boolean(person.be_followed)}
        onPressConcernButton={follow}
      />
    ),
    [kind],
  );

  return (
    <Page title={title}>
      <PagedList
        rows={rows}
        renderRow={renderRow}
        paging={paging}
        ItemSeparatorComponent={Hairline}
        empty={<EmptyNotice text={emptyText} />}
        footer={<LoadMoreFooter isNoMore={paging.ended} />}
      />
    </Page>
  );
}
