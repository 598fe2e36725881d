import type { GestureResponderEvent } from 'react-native';

/** In points from the window's upper left corner. */
export interface Place {
  x: number;
  y: number;
}

/** The taps of a double tap land no farther apart, in points; two buttons that are meant one after the other do. */
export const DOUBLE_TAP_REACH = 30;
const COVER_TIME = 400;

let lastTap: Place | undefined;
let covered: Place | undefined;
let coverTimer: ReturnType<typeof setTimeout>;
const watchers = new Set<() => void>();
const waiting = new Set<() => void>();

/** For `onStartShouldSetResponderCapture` of whatever fills a window. It takes no touch. */
export function noteTap({ nativeEvent: { pageX, pageY } }: GestureResponderEvent): false {
  lastTap = { x: pageX, y: pageY };
  for (const run of waiting) run();
  waiting.clear();
  return false;
}

/** Runs once, when a finger next reaches the app. Answers the way to forget it. */
export function onNextTap(run: () => void): () => void {
  waiting.add(run);
  return () => void waiting.delete(run);
}

/** Where a finger last came down. */
export const placeOfLastTap = (): Place | undefined => lastTap;

export const isSamePlace = (a?: Place, b?: Place): boolean =>
  !a || !b || Math.hypot(a.x - b.x, a.y - b.y) <= DOUBLE_TAP_REACH;

function cover(place: Place | undefined): void {
  covered = place;
  for (const tell of watchers) tell();
}

/**
 * What lies under the finger changes: the second tap of a double tap must not reach what is there now. All around,
 * taps arrive as ever.
 */
export function coverLastTap(): void {
  if (!lastTap) return;
  cover(lastTap);
  clearTimeout(coverTimer);
  // Counted from when the change can be seen: on a busy phone, drawing a dialog takes as long as the cover lasts.
  coverTimer = setTimeout(() => {
    coverTimer = setTimeout(() => cover(undefined), COVER_TIME);
  });
}

export const coveredPlace = (): Place | undefined => covered;

export function watchCover(onChange: () => void): () => void {
  watchers.add(onChange);
  return () => void watchers.delete(onChange);
}
