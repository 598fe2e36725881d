import { useDebounce } from '@/ui/hooks/useDebounce';
import type { ScrollEvent } from '@/ui/list/types';
import type { FlingEndHandlers } from './useFlingEnd';

const REST_MS = 150;

/** A browser tells no end of a fling: there it is over when the scrolling rests. */
export function useFlingEnd(onRest: (place: ScrollEvent['nativeEvent']) => void): FlingEndHandlers {
  return { listener: useDebounce(({ nativeEvent }: ScrollEvent) => onRest(nativeEvent), REST_MS) };
}
