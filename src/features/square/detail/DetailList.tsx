/*
 * Lays out a post's page as a single paged list: the post and its tabs form the header, and the
 * rows of the selected tab follow. `page` supplies the tab's kind, rows and paging state, and
 * `renderRow` picks a cell by the type of record. A given `publishView`, or a tab that needs VIP,
 * puts one view in place of the rows and switches paging off, while pulling to refresh stays.
 * `Footer` shows how loading stands and offers the next request.
 */
import { List } from 'immutable';
import { type ReactElement, useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { ONE_PIXEL_HEIGHT } from '@/core/utils/sizes';
import type { PostActions } from '@/features/square/shared/actions/usePostActions';
import { SquareCell } from '@/features/square/shared/cell/SquareCell';
import { LoadMore, loadMoreStates } from '@/features/square/shared/LoadMore';
import { isMoment, type Moment, SquareGift, UserLike, Views } from '@/features/square/state/records';
import { PagedList } from '@/ui/list/PagedList';
import type { Paging } from '@/ui/list/usePaging';
import { colors } from '@/ui/theme/theme';
import { NoVipBrowseView } from './NoVipBrowseView';
import { ReplyTitleView } from './ReplyTitleView';
import { AudioCell } from './rows/AudioCell';
import { GiftCell } from './rows/GiftCell';
import { BrowseCell, LikeCell } from './rows/personRows';
import { type CommentCallbacks, ReplyCell } from './rows/ReplyCell';
import type { DetailPageData } from './useDetailPage';

type Row = Moment | UserLike | SquareGift | Views;

interface DetailListProps {
  post: Moment;
  page: DetailPageData;
  actions: PostActions;
  comments: CommentCallbacks;
  /** For a private song: stands in place of the tabs and their rows. */
  publishView?: ReactElement;
}

/**
 * One shared empty list: a new one on each draw would make the `useMemo` over `held` run again.
 */
const noRows = List<Row>();

/**
 * Takes the first key that the kind of row has: `_id`, then `id`, then the user id of its poster,
 * which is undefined without a poster.
 */
const idOf = (row: Row) => ('_id' in row ? row._id : 'id' in row ? row.id : row.poster?.user_id);

/** The post, its tabs and the rows of the selected one, in one list. */
export function DetailList({ post, page, actions, comments, publishView }: DetailListProps) {
  const { kind, paging } = page;
  const giftSources = useAppSelector(({ giftManifestReducer }) => giftManifestReducer.giftSources);
  // `publishView` wins over the VIP notice if both apply.
  const inPlaceOfRows = publishView ?? (page.needsVip ? <NoVipBrowseView /> : undefined);
  const held: List<Row> = (!inPlaceOfRows && page.rows) || noRows;
  // A gift that the host doesn't know would leave a hole in its line.
  const rows = useMemo(
    () =>
      kind === 'gifts'
        ? held.filter((row) => row instanceof SquareGift && giftSources.has(String(row.gift_type)))
        : held,
    [kind, held, giftSources],
  );

  // Likes and gifts are sorted out first, then a row that is no post is drawn if it is a `Views`.
  // The posts left are songs on the 'works' tab and comments otherwise. The function stays the
  // same until the tab or the callbacks change.
  const renderRow = useCallback(
    (row: Row, index: number) => {
      if (row instanceof UserLike) return <LikeCell data={row} />;
      if (row instanceof SquareGift) return <GiftCell data={row} />;
      if (!isMoment(row)) return row instanceof Views && <BrowseCell data={row} />;
      return kind === 'works' ? (
        <AudioCell data={row} index={index} />
      ) : (
        <ReplyCell moment={row} index={index} {...comments} />
      );
    },
    [kind, comments],
  );

  // This one element also serves as the empty, loading and failed face. That is why `footer` is
  // null while there are no rows: it would appear twice.
  const end = inPlaceOfRows ?? <Footer paging={paging} />;
  return (
    <PagedList
      rows={rows}
      renderRow={renderRow}
      idOf={idOf}
      columns={kind === 'gifts' ? 3 : 1}
      lineStyle={styles.giftLine}
      paging={inPlaceOfRows ? undefined : paging}
      threshold={0.1}
      refreshing={paging.refreshing}
      onRefresh={() => page.refreshReplyList()}
      header={
        <>
          <SquareCell isDetailCell noShowFold ignoreDisable moment={post} index={0} {...actions.cell} />
          <View style={publishView ? styles.strip : styles.band} />
          {publishView ? null : (
            <ReplyTitleView data={post} bottomSelectType={page.tab} onPressTitle={page.onPressTitle} />
          )}
        </>
      }
      {...{ empty: end, loadingFace: end, failedFace: end, failedFooter: end }}
      footer={rows.isEmpty() ? null : end}
    />
  );
}

/**
 * A running load wins over `ended`. Until a first page has arrived, a tap calls `retry` to ask for
 * that page again; afterwards `loadMore` goes on from the rows held.
 */
function Footer({ paging: { loading, loadingMore, loaded, ended, loadMore, retry } }: { paging: Paging }) {
  const { loading: busy, noMore, tip } = loadMoreStates;
  return (
    <LoadMore
      loadAnim
      state={loading || loadingMore ? busy : ended ? noMore : tip}
      onRetry={loaded ? loadMore : retry}
    />
  );
}

/**
 * `giftLine` packs gifts to the left, so a last line of one or two stays under the columns above.
 */
const styles = StyleSheet.create({
  giftLine: { justifyContent: 'flex-start', paddingLeft: scaleSizeW(18) },
  band: { height: scaleSizeW(16), marginVertical: scaleSizeW(18), backgroundColor: colors.page },
  strip: { height: scaleSizeW(40), borderBottomWidth: ONE_PIXEL_HEIGHT, borderBottomColor: colors.line },
});
