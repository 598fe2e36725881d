import {
  type ComponentType,
  memo,
  type ReactNode,
  type Ref,
  useCallback,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  StyleSheet,
  View,
  type ViewToken,
  VirtualizedList,
  type VirtualizedListProps,
} from 'react-native';
import { WINDOW_HEIGHT } from '@/core/utils/sizes';
import { useEvent } from '@/ui/hooks/useEvent';
import { DrawingGuard } from '@/ui/page/DrawingGuard';
import { SectionGuard } from '@/ui/page/SectionGuard';
import { EmptyFace, FailedFace, FailedFooter, LoadingFace } from './faces';
import { LoadMoreFooter } from './LoadMoreFooter';
import { PullToRefresh } from './PullToRefresh';
import { countOf, indexesOf, keysOf, preferringHeld, rowAt, usualId } from './rows';
import type { PagedListProps } from './types';
import { useListScroll } from './useListScroll';

export type { PagedListHandle, PagedListProps } from './types';

/** The list below sees only lines, each known by its number; a line holds one row for each column. */
type Lines = VirtualizedList<number> & {
  /** Whether rows are left to draw; the framework's types lack it. */
  hasMore(): boolean;
};
const AnimatedLines = Animated.createAnimatedComponent(VirtualizedList) as unknown as ComponentType<
  VirtualizedListProps<number> & { ref: Ref<Lines> }
>;
const lineAt = (_rows: unknown, line: number) => line;

interface RowProps<Item> {
  item: Item;
  index: number;
  renderRow: PagedListProps<Item>['renderRow'];
  height?: number;
}

const RowContent = <Item,>({ item, index, renderRow }: RowProps<Item>) => renderRow(item, index);

/** A row that can't be drawn is left out, until another item comes. Where places are reckoned, it keeps its `height`. */
const Row = memo(<Item,>(props: RowProps<Item>) => (
  <DrawingGuard isRow shows={props.item} fallback={() => <View style={{ height: props.height }} />}>
    <RowContent {...props} />
  </DrawingGuard>
)) as <Item>(props: RowProps<Item>) => ReactNode;

/** A window of memoised rows that asks `paging` for more, with pull-to-refresh and the faces of a list without rows. */
export function PagedList<Item>(props: PagedListProps<Item>) {
  const {
    ref,
    rows,
    renderRow,
    idOf = usualId,
    paging,
    threshold = 0.2,
    columns = 1,
    lineStyle,
    rowHeight,
    header,
    topInset = 0,
    ...others
  } = props;
  const {
    canPull = true,
    onRefresh = paging?.refresh,
    refreshing = paging?.refreshing,
    pullColor,
    onViewableRows,
    ...rest
  } = others;
  const { footer, failedFooter, empty, loadingFace, failedFace, onDark, scrollY, onScrollEnd, ...passed } =
    rest;
  const list = useRef<Lines>(null);
  const { place, handlers } = useListScroll(props, threshold, () => list.current?.hasMore() ?? false);
  const keyAt = useMemo(() => keysOf(rows, idOf), [rows, idOf]);
  const [headerHeight, setHeaderHeight] = useState(0);
  const count = countOf(rows);
  const face = count === 0 ? faceOf(props) : null;
  const lineCount = Math.ceil(count / columns);
  const guardedHeader = header && <SectionGuard>{header}</SectionGuard>;

  useImperativeHandle(
    ref,
    () => ({
      getOffset: () => place.offset,
      scrollToOffset: (offset, animated = true) => list.current?.scrollToOffset({ offset, animated }),
      scrollToRow: (index, options) => {
        if (index >= 0 && index < count)
          list.current?.scrollToIndex({ index: Math.floor(index / columns), ...options });
      },
    }),
    [place, count, columns],
  );

  const [readRow] = useState(() => preferringHeld(paging?.loading ? rows : []));
  const renderLine = useCallback(
    ({ index: line }: { index: number }) => {
      const cells = indexesOf(line, columns, rows).map((index) => (
        <Row
          key={keyAt(index)}
          item={readRow(rows, index)}
          index={index}
          renderRow={renderRow}
          height={rowHeight}
        />
      ));
      return columns > 1 ? <View style={[styles.line, lineStyle]}>{cells}</View> : (cells[0] ?? null);
    },
    [rows, columns, keyAt, readRow, renderRow, lineStyle, rowHeight],
  );
  const tellViewable = useEvent(({ viewableItems }: { viewableItems: ViewToken<number>[] }) =>
    onViewableRows?.(
      viewableItems
        .flatMap(({ item }) => indexesOf(item, columns, rows))
        .map((index) => ({ item: rowAt(rows, index), index })),
    ),
  );

  return (
    <AnimatedLines
      windowSize={7}
      initialNumToRender={rowHeight ? Math.ceil(WINDOW_HEIGHT / rowHeight) : undefined}
      scrollEventThrottle={16}
      keyboardShouldPersistTaps="handled"
      {...passed}
      {...handlers}
      ref={list}
      data={rows}
      getItem={lineAt}
      getItemCount={() => lineCount}
      keyExtractor={(line) => keyAt(line * columns)}
      renderItem={renderLine}
      getItemLayout={
        rowHeight
          ? (_rows, index) => ({
              index,
              length: rowHeight,
              offset: topInset + headerHeight + index * rowHeight,
            })
          : undefined
      }
      onScrollToIndexFailed={({ index, averageItemLength }) =>
        list.current?.scrollToOffset({ offset: index * averageItemLength })
      }
      onEndReachedThreshold={threshold}
      onViewableItemsChanged={onViewableRows && tellViewable}
      contentContainerStyle={[
        styles.content,
        passed.contentContainerStyle,
        topInset > 0 && { paddingTop: topInset },
      ]}
      ListHeaderComponent={
        header && rowHeight ? (
          <View onLayout={(event) => setHeaderHeight(event.nativeEvent.layout.height)}>{guardedHeader}</View>
        ) : (
          guardedHeader
        )
      }
      ListEmptyComponent={face ? <View style={styles.content}>{face}</View> : null}
      ListFooterComponent={footerOf(props, count)}
      refreshControl={
        canPull && onRefresh ? (
          <PullToRefresh
            refreshing={Boolean(refreshing)}
            onRefresh={onRefresh}
            progressViewOffset={topInset}
            tintColor={pullColor}
          />
        ) : undefined
      }
    />
  );
}

function faceOf<Item>({
  paging,
  onDark,
  empty = <EmptyFace onDark={onDark} />,
  loadingFace = <LoadingFace onDark={onDark} />,
  failedFace,
}: PagedListProps<Item>) {
  if (paging?.loading) return loadingFace;
  if (paging?.failed !== 'first') return empty;
  return failedFace === undefined ? <FailedFace onDark={onDark} onRetry={paging.retry} /> : failedFace;
}

function footerOf<Item>({ paging, footer, failedFooter }: PagedListProps<Item>, count: number) {
  if (!paging) return footer;
  if (count === 0) return paging.loading || paging.failed ? null : footer;
  // After a failed refresh the rows held can still be paged on.
  const isStuck = paging.failed === 'next' || (paging.failed === 'first' && !paging.loaded);
  if (isStuck) return failedFooter === undefined ? <FailedFooter onRetry={paging.retry} /> : failedFooter;
  return footer === undefined ? <LoadMoreFooter isNoMore={paging.ended} /> : footer;
}

const styles = StyleSheet.create({ content: { flexGrow: 1 }, line: { flexDirection: 'row' } });
