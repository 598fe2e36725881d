/*
 * Plays a drag on the header through the pan handlers with handmade touch events, and checks where
 * the list ends up. The fake handle reports each offset at once, even for an animated scroll, so
 * `lists.y` can be read without waiting.
 */
import { renderHook } from '@testing-library/react-native';
import type { GestureResponderEvent } from 'react-native';
import { setPlatform } from '@/testing';
import type { PagedListHandle } from '../types';
import { HeaderLists } from './HeaderLists';
import { useHeaderDrag } from './useHeaderDrag';

/** One finger, which has moved down by `y` since it came. */
function fingerAt(y: number): GestureResponderEvent {
  const touch = {
    touchActive: true,
    ...{ startPageX: 0, startPageY: 0, startTimeStamp: 0 },
    ...{ currentPageX: 0, currentPageY: y, currentTimeStamp: 1 + y },
    ...{ previousPageX: 0, previousPageY: 0, previousTimeStamp: 0 },
  };
  // The time grows with `y` because `PanResponder` skips a move whose latest time it has already
  // counted.
  const touchHistory = {
    touchBank: [touch],
    numberActiveTouches: 1,
    indexOfSingleActiveTouch: 0,
    mostRecentTimeStamp: 1 + y,
  };
  return { nativeEvent: { touches: [{}] }, touchHistory } as unknown as GestureResponderEvent;
}

test.each(['onResponderRelease', 'onResponderTerminate'] as const)(
  'a list that the header has pulled beyond its top is back there after %s, on iOS too',
  (end) => {
    setPlatform('ios');
    const lists = new HeaderLists(100, 'a');
    const scrollToOffset = (offset: number) => lists.scrolled('a', offset);
    lists.attach('a', { scrollToOffset } as PagedListHandle);
    const { panHandlers } = renderHook(() => useHeaderDrag(lists)).result.current;

    panHandlers.onResponderGrant?.(fingerAt(0));
    panHandlers.onResponderMove?.(fingerAt(60));
    // The drag starts at 0, so 60 down asks for -60, of which iOS gets a third.
    expect(lists.y).toBe(-20);
    panHandlers[end]?.(fingerAt(60));
    expect(lists.y).toBe(0);
  },
);
