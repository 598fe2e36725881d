import type { ReactElement, ReactNode, Ref } from 'react';
import type {
  Animated,
  NativeScrollEvent,
  NativeSyntheticEvent,
  RefreshControlProps,
  StyleProp,
  ViewStyle,
  VirtualizedListProps,
} from 'react-native';
import type { Rows } from './rows';
import type { Paging } from './usePaging';

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

export type PullToRefreshProps = Pick<
  RefreshControlProps,
  'refreshing' | 'onRefresh' | 'progressViewOffset' | 'tintColor' | 'children' | 'style'
>;

export interface PagedListHandle {
  scrollToOffset(offset: number, animated?: boolean): void;
  /** Puts the row at the top, or at `viewPosition` (0.5 is the middle). */
  scrollToRow(
    index: number,
    options?: { animated?: boolean; viewPosition?: number; viewOffset?: number },
  ): void;
  getOffset(): number;
}

type Passed = Pick<
  VirtualizedListProps<unknown>,
  | 'style'
  | 'contentContainerStyle'
  | 'testID'
  | 'initialNumToRender'
  | 'windowSize'
  | 'maxToRenderPerBatch'
  | 'removeClippedSubviews'
  | 'stickyHeaderIndices'
  | 'scrollEnabled'
  | 'nestedScrollEnabled'
  | 'bounces'
  | 'scrollToOverflowEnabled'
  | 'pagingEnabled'
  | 'keyboardDismissMode'
  | 'keyboardShouldPersistTaps'
  | 'showsVerticalScrollIndicator'
  | 'onLayout'
  | 'onContentSizeChange'
  | 'onScrollBeginDrag'
  | 'onScrollEndDrag'
  | 'onMomentumScrollBegin'
  | 'onMomentumScrollEnd'
  | 'viewabilityConfig'
  | 'ItemSeparatorComponent'
>;

export interface PagedListProps<Item> extends Passed {
  ref?: Ref<PagedListHandle>;
  rows: Rows<Item>;
  /** While this function stays the same, a row is drawn again only when its item or index changes. */
  renderRow: (item: Item, index: number) => ReactNode;
  /** `_id`, or else `id`, when left out. */
  idOf?: (item: Item) => unknown;
  /** Left out for a list that asks for nothing. */
  paging?: Paging;
  /** How near the end the next page is asked for, in visible heights; 0.2 when left out. */
  threshold?: number;
  /** False for a list without pull-to-refresh. */
  canPull?: boolean;
  /** In place of `paging.refresh`, for a pull that does more. */
  onRefresh?: () => void;
  /** In place of `paging.refreshing`. */
  refreshing?: boolean;
  pullColor?: string;

  columns?: number;
  /** The style of one line of columns. */
  lineStyle?: StyleProp<ViewStyle>;
  /** The height of every row, its separator included; spares measuring them, and the list opens with one screenful. */
  rowHeight?: number;

  header?: ReactElement | null;
  /** Left out: `LoadMoreFooter` under the rows of a paged list. None shows beside the loading and failed faces. */
  footer?: ReactElement | null;
  /** Stands for the footer when a page failed; left out, a line that asks again when tapped. */
  failedFooter?: ReactElement | null;
  /** The three faces of a list without rows; each has a shared look when left out. */
  empty?: ReactElement | null;
  loadingFace?: ReactElement | null;
  failedFace?: ReactElement | null;
  /** The shared faces write in a light colour. */
  onDark?: boolean;

  /** Room above the content for a header that lies over the list; the pull indicator shows below it. */
  topInset?: number;
  /** Follows the offset, on the native side where there is one. */
  scrollY?: Animated.Value;
  onScroll?: (event: ScrollEvent) => void;
  /** The list has come to rest, however it was moved. */
  onScrollEnd?: (offset: number) => void;
  onViewableRows?: (rows: { item: Item; index: number }[]) => void;
}
