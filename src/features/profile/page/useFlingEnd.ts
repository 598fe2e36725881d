import type { ScrollEvent } from '@/ui/list/types';

export interface FlingEndHandlers {
  /** For each scroll event; it never changes. */
  listener?: (event: ScrollEvent) => void;
  onMomentumScrollEnd?: (event: ScrollEvent) => void;
}

/** The handlers with which a scroll view tells where a fling has come to rest. */
export function useFlingEnd(onRest: (place: ScrollEvent['nativeEvent']) => void): FlingEndHandlers {
  return { onMomentumScrollEnd: ({ nativeEvent }) => onRest(nativeEvent) };
}
