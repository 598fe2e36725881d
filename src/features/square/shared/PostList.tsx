/*
 * Draws a paged list of posts mixed with recommendation cards, and gives its owner a handle to
 * scroll it. Rows pass through `renderRow`, which sends cards to `renderCard` and posts to `Cell`,
 * unless they are hidden or ignored. `useCellVisibility` ties the list to its cells: it supplies
 * each cell's ref, and is told which rows are in view and when the list moves. Other props go on
 * to `PagedList`, where they may replace the defaults for window and batch sizes.
 */
import { List } from 'immutable';
import {
  type ComponentType,
  type ReactNode,
  type Ref,
  useCallback,
  useImperativeHandle,
  useRef,
} from 'react';
import { useAppSelector } from '@/core/store/connect';
import type { FeedItem } from '@/features/square/state/postLists';
import { isMoment, type Moment, type SquareRecommend } from '@/features/square/state/records';
import { useEvent } from '@/ui/hooks/useEvent';
import { PagedList, type PagedListHandle, type PagedListProps } from '@/ui/list/PagedList';
import type { PostActions, PostListHandle } from './actions/types';
import { SquareCell } from './cell/SquareCell';
import type { PostCellProps } from './cell/types';
import { useCellVisibility } from './useCellVisibility';

export type { PostListHandle } from './actions/types';

export interface PostListProps
  extends Omit<PagedListProps<FeedItem>, 'ref' | 'rows' | 'renderRow' | 'onViewableRows'> {
  ref?: Ref<PostListHandle>;
  rows: List<FeedItem> | List<Moment> | null | undefined;
  actions: PostActions;
  /** The next four redraw every row when they change: keep them the same. */
  cellProps?: Omit<Partial<PostCellProps>, 'ref' | 'moment' | 'index'>;
  Cell?: ComponentType<PostCellProps>;
  renderCard?: (card: SquareRecommend) => ReactNode;
  hides?: (post: Moment) => boolean;
  /** Pinned posts that the user asked not to see again are drawn all the same. */
  showsIgnored?: boolean;
  /** A post has come into view; told only once the user has moved the list. */
  onPostSeen?: (post: Moment) => void;
}

/**
 * Shared by all renders, so that missing `rows` don't look like a new list each time.
 */
const noRows = List<FeedItem>();
/**
 * With a threshold of 0 a row counts as in view as soon as the smallest part of it shows.
 */
const anyPart = { viewAreaCoveragePercentThreshold: 0 };

/** Posts, page by page. A row that leaves the view stops its video, one that enters it retries its pictures. */
export function PostList(props: PostListProps) {
  const {
    ref,
    rows: given,
    actions,
    cellProps,
    Cell = SquareCell,
    renderCard,
    hides,
    showsIgnored,
    ...others
  } = props;
  // `onScroll` is taken out because the list's own handler below calls it, after reporting the
  // move to `useCellVisibility`.
  const { onPostSeen, onScroll, ...passed } = others;
  const rows: List<FeedItem> = given ?? noRows;
  const list = useRef<PagedListHandle>(null);
  const { handleOf, onViewableRows, onMoved } = useCellVisibility(onPostSeen);

  // Looks only among the rows loaded so far and returns whether the post is there. Cards are
  // passed over, as they are no moments.
  const scrollToPost = useEvent((postId: string | null, viewOffset?: number) => {
    const index = rows.findIndex((row) => isMoment(row) && row._id === postId);
    list.current?.scrollToRow(index, { animated: true, viewOffset });
    return index >= 0;
  });
  useImperativeHandle(
    ref,
    () => ({
      getOffset: () => list.current?.getOffset() ?? 0,
      scrollToOffset: (offset, animated) => list.current?.scrollToOffset(offset, animated),
      scrollToRow: (index, options) => list.current?.scrollToRow(index, options),
      scrollToPost,
    }),
    [scrollToPost],
  );

  // `cellProps` override `actions.cell`, while ref, moment and index override both. A hidden post
  // stays in `rows` and merely draws nothing, so the indexes of the others still fit
  // `scrollToRow`.
  const renderRow = useCallback(
    (item: FeedItem, index: number) => {
      if (!isMoment(item)) return renderCard?.(item);
      if (hides?.(item)) return null;
      const cell = <Cell {...actions.cell} {...cellProps} ref={handleOf(item)} moment={item} index={index} />;
      return item.set_top && !showsIgnored ? <UnlessIgnored postId={item._id}>{cell}</UnlessIgnored> : cell;
    },
    [actions, cellProps, Cell, renderCard, hides, showsIgnored, handleOf],
  );

  return (
    <PagedList
      windowSize={5}
      initialNumToRender={4}
      maxToRenderPerBatch={4}
      viewabilityConfig={anyPart}
      {...passed}
      ref={list}
      rows={rows}
      renderRow={renderRow}
      onViewableRows={onViewableRows}
      onScroll={(event) => {
        onMoved();
        onScroll?.(event);
      }}
    />
  );
}

/**
 * Subscribes to the store by itself, so that ignoring a pinned post needs no new `renderRow`,
 * which would redraw every row.
 */
function UnlessIgnored({ postId, children }: { postId: string | null; children: ReactNode }) {
  const isIgnored = useAppSelector(({ square }) => square.get('ignoreRecommendList')?.has(postId ?? ''));
  return isIgnored ? null : children;
}
