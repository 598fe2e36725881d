import { useEffect, useMemo, useRef } from 'react';
import { Animated, type LayoutChangeEvent, Platform } from 'react-native';
import { useEvent } from '@/ui/hooks/useEvent';
import { useTimer } from '@/ui/hooks/useTimer';
import type { PagedListProps, ScrollEvent } from './types';

/** Without a move for this long the list is at rest; a browser tells no end of a drag or fling. */
const REST_MS = 150;
/** Time for a page's rows to be laid out. */
const LAYOUT_MS = 300;
/** So many pages in a row may bring only rows that are held: more have come in front since. Some lists never end. */
const MOST_VAIN_PAGES = 5;

/**
 * The handlers that follow a list's scrolling, and ask for the next page at its end. They set no state. While the list
 * still has rows to draw, its content is no measure of where it ends.
 */
export function useListScroll<Item>(
  props: PagedListProps<Item>,
  threshold: number,
  hasRowsToDraw: () => boolean,
) {
  const { paging, scrollY } = props;
  const place = useRef({ offset: 0, visible: 0, content: 0, isDragged: false }).current;
  const end = useRef({ wasMissed: false, wasLeft: true, askedWith: null as unknown, vainPages: 0 }).current;
  /** All rows were drawn when the content was last measured, or at the last look at its end. */
  const isMeasured = useRef(false);
  const restTimer = useTimer();
  const followReader = paging?.followReader;
  useEffect(() => followReader?.(place), [followReader, place]);

  const isAtEnd = () => place.content - place.visible - place.offset <= threshold * place.visible;

  const onEndReached = useEvent(() => {
    if (!paging) return;
    end.wasMissed = paging.busy || !paging.loaded;
    // The failed footer changes the content's height, which alone must not ask again.
    if (end.wasMissed || (paging.failed === 'next' && !end.wasLeft)) return;
    end.wasLeft = false;
    end.vainPages = end.askedWith === props.rows ? end.vainPages + 1 : 0;
    end.askedWith = props.rows;
    paging.loadMore();
  });

  // The list tells of its end once for each height. That misses an end that came too early, one after a page
  // that has brought nothing new or still doesn't fill the window, and one that was reached before the last rows were
  // drawn.
  const makeUpForEnd = useEvent(() => {
    if (place.visible === 0 || !isAtEnd()) return;
    const wasMeasured = isMeasured.current;
    isMeasured.current = !hasRowsToDraw();
    if (!wasMeasured || !isMeasured.current) lookAtEndSoon();
    else if (end.wasMissed || end.askedWith !== props.rows || end.vainPages < MOST_VAIN_PAGES) onEndReached();
  });
  const isReady = paging?.loaded && !paging.busy && !paging.failed && !paging.ended;
  const endTimer = useTimer();
  const lookAtEndSoon = useEvent(() => {
    endTimer.stop();
    if (isReady) endTimer.start(makeUpForEnd, LAYOUT_MS);
  });
  useEffect(() => {
    if (!isReady) return;
    lookAtEndSoon();
    return endTimer.stop;
  }, [isReady]);

  const tellRest = useEvent(() => props.onScrollEnd?.(place.offset));
  const awaitRest = () => {
    restTimer.stop();
    if (props.onScrollEnd && !place.isDragged) restTimer.start(tellRest, REST_MS);
  };

  const listener = useEvent((event: ScrollEvent) => {
    place.offset = event.nativeEvent.contentOffset.y;
    if (isAtEnd()) lookAtEndSoon();
    else end.wasLeft = true;
    awaitRest();
    props.onScroll?.(event);
  });
  const onScroll = useMemo(
    () =>
      scrollY
        ? Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
            listener,
            useNativeDriver: Platform.OS !== 'web',
          })
        : listener,
    [scrollY, listener],
  );

  const handlers = {
    onScroll,
    onEndReached,
    onLayout: (event: LayoutChangeEvent) => {
      place.visible = event.nativeEvent.layout.height;
      props.onLayout?.(event);
    },
    onContentSizeChange: (width: number, height: number) => {
      place.content = height;
      isMeasured.current = !hasRowsToDraw();
      props.onContentSizeChange?.(width, height);
    },
    onScrollBeginDrag: (event: ScrollEvent) => {
      place.isDragged = true;
      restTimer.stop();
      props.onScrollBeginDrag?.(event);
    },
    onScrollEndDrag: (event: ScrollEvent) => {
      place.isDragged = false;
      awaitRest();
      props.onScrollEndDrag?.(event);
    },
  };
  return { place, handlers };
}
