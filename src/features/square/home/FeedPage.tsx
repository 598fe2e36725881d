/*
 * Shows one tab's posts, with the recommendation cards that appear among them, in a shared post
 * list. Rows and cursor are read from the store for the given tab, and useFeedPaging turns them,
 * with the request, into the list's loading props. The first page also sets off side requests that
 * depend on the tab. Video tabs replace the cell and report watched posts, while the other tabs
 * keep the list's own defaults.
 */
import { memo, useEffect, useMemo, useRef } from 'react';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { uMengReport } from '@/core/host/rnToNativeUtils';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/connect';
import type { AppThunk } from '@/core/store/types';
import { refreshFeedNotices } from '@/features/square/state/countFeedNotices';
import {
  deleteRecommendSubItem,
  getFeedListData,
  getRecommendUser,
  tabCursor,
  tabRows,
} from '@/features/square/state/feedRequests';
import { getSquareAudioOperaList } from '@/features/square/state/operaListActions';
import {
  feedDataType,
  isRecommendUser,
  type Moment,
  momentListType,
  type SquareRecommend,
  type SquareTab,
} from '@/features/square/state/records';
import { hasAccount } from '@/socialData/state/selectors';
import { PostList, type PostListHandle } from '../shared/PostList';
import { RecommendSubject } from '../shared/RecommendSubject';
import { SquareVideoCell } from '../shared/SquareVideoCell';
import { EmptyFeed } from './EmptyFeed';
import { FeedHeader } from './headers/FeedHeader';
import { RecommendUsers } from './headers/RecommendUsers';
import type { PageProps } from './types';
import { useFeedPaging } from './useFeedPaging';

/** What is loaded beside the first page of a tab. */
const refreshDataAways =
  ({ type }: SquareTab): AppThunk =>
  (dispatch, getState) => {
    // Only the notices depend on an account; the two requests below depend on the tab's type
    // alone.
    if (hasAccount(getState())) dispatch(refreshFeedNotices());
    if (type === momentListType.follow) dispatch(getRecommendUser());
    if (type === momentListType.goodVoice) dispatch(getSquareAudioOperaList());
  };

/**
 * A post counts as seen once it covers 70 percent of the visible area. The object lives outside
 * the component because React Native's lists refuse a viewabilityConfig that changes between
 * renders.
 */
const mostOfVideo = { viewAreaCoveragePercentThreshold: 70 };

/** The posts of one of the server's tabs. */
export const FeedPage = memo(function FeedPage({
  tab,
  visit,
  actions,
  shownList,
}: PageProps & { tab: SquareTab }) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const rows = useAppSelector((state) => tabRows(state, tab));
  // Tabs other than goodVoice select undefined, so a change of the sorting neither renders them
  // again nor alters their paging input.
  const sortOrder = useAppSelector(({ square }) =>
    tab.type === momentListType.goodVoice ? square.get('audioSortIndex') : undefined,
  );
  const list = useRef<PostListHandle>(null);
  const scrollToTop = () => list.current?.scrollToOffset(0);
  const feed = useFeedPaging({
    name: tab.type,
    visit,
    hasRows: Boolean(rows?.size),
    request: (state, from) => getFeedListData(state, tab, from),
    cursor: (state) => tabCursor(state, tab),
    sortOrder,
    onFirstPage: () => dispatch(refreshDataAways(tab)),
    scrollToTop,
  });
  useEffect(() => {
    // The ref is shared between pages: the visited one puts its list there and doesn't clear it on
    // leaving, so the next visited page overwrites it.
    if (visit) shownList.current = list.current;
  }, [visit, shownList]);

  const { type, showSetTop } = tab;
  const cellProps = useMemo(() => ({ squareListType: type, showSetTop }), [type, showSetTop]);
  // A post is reported only while this page is visited, the post has an id and the setting is
  // exactly true; settings that haven't loaded count as off. The store is read at the moment of
  // the call, so the page needn't subscribe to the setting.
  const reportWatch = ({ _id }: Moment) => {
    if (!visit || !_id || store.getState().checkRegisterReducer.data?.open_report_watch_video !== true)
      return;
    uMengReport(analyticsEvents.EVENT_WATCH_SQUARE_VIDEO, { key: 'video_id', value: _id });
  };
  // The list returns to the top first, so the newly sorted posts are read from their beginning.
  const onSorted = () => {
    scrollToTop();
    feed.onRefresh();
  };
  return (
    <PostList
      {...feed}
      {...(type === momentListType.video && {
        Cell: SquareVideoCell,
        viewabilityConfig: mostOfVideo,
        onPostSeen: reportWatch,
      })}
      ref={list}
      rows={rows}
      actions={actions}
      cellProps={cellProps}
      renderCard={renderCard}
      threshold={2}
      header={<FeedHeader type={type} onSorted={onSorted} />}
      empty={<EmptyFeed type={type} />}
    />
  );
});

const renderCard = (card: SquareRecommend) => <RecommendCard card={card} />;

function RecommendCard({ card }: { card: SquareRecommend }) {
  const dispatch = useAppDispatch();
  // A card without data yields null rather than an empty list. The hook has to stand before the
  // hashtag branch, since hooks must run in the same order on every render.
  const users = useMemo(() => card.data?.filter(isRecommendUser) ?? null, [card.data]);
  if (card.feed_data_type === feedDataType.hashtag) {
    return (
      <RecommendSubject
        data={card}
        onPressDeleteItem={({ _id }) => dispatch(deleteRecommendSubItem(_id, card))}
      />
    );
  }
  return <RecommendUsers users={users} card={card} />;
}
