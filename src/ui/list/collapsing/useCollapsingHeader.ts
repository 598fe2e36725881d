import { useEffect, useLayoutEffect, useMemo, useState } from 'react';
import type { Animated } from 'react-native';
import { WINDOW_HEIGHT } from '@/core/utils/sizes';
import type { PagedListProps } from '../types';
import { HeaderLists } from './HeaderLists';

interface CollapsingOptions {
  /** The key of the list that shows. */
  current: string;
  /** Until the header has been measured. */
  initialHeight: number;
  /** Of a tab bar that lies over the lists, under the header. */
  tabBarHeight?: number;
  /** A list that was scrolled past the header keeps its place when it is left; read once. */
  keepsPlace?: boolean;
}

/** What the pages get: the same object until the header's height changes, also over a change of tabs. */
export interface HeaderPages {
  lists: HeaderLists;
  height: number;
  tabBarHeight: number;
}

export interface CollapsingState {
  pages: HeaderPages;
  /** The offset of the current list. */
  scrollY: Animated.Value;
  setHeight: (height: number) => void;
}

/** One header over the lists of several tabs, which slides away as the current one scrolls. Scrolling draws nothing. */
export function useCollapsingHeader(options: CollapsingOptions): CollapsingState {
  const { current, initialHeight, tabBarHeight = 0, keepsPlace } = options;
  const [height, setHeight] = useState(initialHeight);
  const [lists] = useState(() => new HeaderLists(initialHeight, current, keepsPlace));
  useLayoutEffect(() => {
    lists.headerHeight = height;
    lists.select(current);
  }, [lists, height, current]);

  const pages = useMemo(() => ({ lists, height, tabBarHeight }), [lists, height, tabBarHeight]);
  const { scrollY } = lists.of(current);
  return useMemo(() => ({ pages, scrollY, setHeight }), [pages, scrollY]);
}

type HeaderListProps = Pick<
  PagedListProps<unknown>,
  | 'ref'
  | 'scrollY'
  | 'topInset'
  | 'contentContainerStyle'
  | 'onScroll'
  | 'onScrollEnd'
  | 'onContentSizeChange'
>;

/** The properties that put a `PagedList` under the header. Its handle is `pages.lists.of(key).handle`. */
export function useHeaderList({ lists, height, tabBarHeight }: HeaderPages, key: string): HeaderListProps {
  useEffect(() => () => lists.forget(key), [lists, key]);
  return useMemo(
    () => ({
      ref: (handle) => lists.attach(key, handle),
      scrollY: lists.of(key).scrollY,
      topInset: height + tabBarHeight,
      // Even a short list must be able to scroll the header away.
      contentContainerStyle: { minHeight: WINDOW_HEIGHT - tabBarHeight + height },
      onScroll: (event) => lists.scrolled(key, event.nativeEvent.contentOffset.y),
      onScrollEnd: lists.syncScrollOffset,
      onContentSizeChange: () => lists.filled(key),
    }),
    [lists, key, height, tabBarHeight],
  );
}
