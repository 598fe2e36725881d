import { useEffect, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { isIOS } from '@/core/platform/system';
import { useEvent } from '@/ui/hooks/useEvent';
import type { HeaderLists } from './HeaderLists';

interface HeaderDragOptions {
  /** A quick drag goes on after the release, as far as the header reaches; read once. */
  flings?: boolean;
  /** The header is dragged down beyond the top by this negative offset, where lists don't bounce. */
  onPull?: (offset: number) => void;
}

const DRAG_START = 5;
const SLOWEST_FLING = 0.2;

/** Lets a drag that starts on the header scroll the current list. Hand the result to `CollapsingHeader`. */
export function useHeaderDrag(lists: HeaderLists, { flings = false, onPull }: HeaderDragOptions = {}) {
  const pull = useEvent((offset: number) => onPull?.(offset));
  const [drag] = useState(() => createDrag(lists, flings, pull));
  useEffect(() => drag.stopFling, [drag]);
  return drag;
}

export type HeaderDrag = ReturnType<typeof createDrag>;

function createDrag(lists: HeaderLists, flings: boolean, onPull: (offset: number) => void) {
  const headerScrollY = new Animated.Value(0);
  let headerScrollStart = 0;

  const stopFling = () => {
    headerScrollY.removeAllListeners();
    headerScrollY.stopAnimation();
  };
  const fling = (velocity: number) => {
    headerScrollY.setValue(lists.y);
    headerScrollY.addListener(({ value }) => {
      if (value > lists.headerHeight || value < 0) stopFling();
      if (value <= lists.headerHeight) lists.scrollCurrentTo(Math.max(value, 0));
    });
    Animated.decay(headerScrollY, { velocity, useNativeDriver: false }).start(lists.syncScrollOffset);
  };
  /** iOS leaves a list where it was put, also beyond its top: only one that was dragged itself springs back. */
  const endPull = (dy: number) => {
    if (isIOS() && headerScrollStart - dy < 0) lists.scrollCurrentTo(0, true);
  };

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponderCapture: () => {
      stopFling();
      lists.syncScrollOffset();
      return false;
    },
    onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.abs(dy) > Math.max(DRAG_START, Math.abs(dx)),
    onPanResponderGrant: () => {
      headerScrollStart = lists.y;
    },
    onPanResponderMove: (_event, { dy }) => {
      const offset = headerScrollStart - dy;
      if (offset > 0) lists.scrollCurrentTo(offset);
      else if (isIOS()) lists.scrollCurrentTo(offset / 3);
      else {
        lists.scrollCurrentTo(0);
        onPull(offset);
      }
    },
    onPanResponderRelease: (_event, { dy, vy }) => {
      lists.syncScrollOffset();
      if (flings && Math.abs(vy) >= SLOWEST_FLING) fling(-vy);
      else endPull(dy);
    },
    onPanResponderTerminate: (_event, { dy }) => {
      lists.syncScrollOffset();
      endPull(dy);
    },
  });
  /** `stopFling` also suits a list's `onScrollBeginDrag`. */
  return { panHandlers, stopFling };
}
