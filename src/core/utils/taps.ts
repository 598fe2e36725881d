import type { GestureResponderEvent } from 'react-native';
import { SECOND } from '@/constants/time';
import { isWithin } from './isWithin';

/** In points from the window's upper left corner. */
export interface Place {
  x: number;
  y: number;
}

/** The part of a window that takes no taps for a moment. */
interface Cover extends Place {
  reach: number;
  /** When the change that it was laid for could be seen; missing before that. */
  since?: number;
}

/** How far apart the taps of a double tap land, in points. Rows may have their buttons closer than the most. */
const USUAL_REACH = 30;
const FULL_REACH = 48;
const COVER_TIME = 400;

let lastTap: Place | undefined;
let covered: Cover | undefined;
let coverTimer: ReturnType<typeof setTimeout>;
const watchers = new Set<() => void>();
const waiting = new Set<() => void>();

/** For `onStartShouldSetResponderCapture` of whatever fills a window. It takes no touch. */
export function noteTap({ nativeEvent: { pageX, pageY } }: GestureResponderEvent): false {
  lastTap = { x: pageX, y: pageY };
  // Who taps three times or more must not buy with the third. Who still taps after a second means what is there now.
  if (
    covered?.reach === FULL_REACH &&
    isUnder(covered, lastTap) &&
    isWithin(SECOND, covered.since ?? Date.now())
  ) {
    layCover(FULL_REACH, covered.since);
  }
  for (const run of waiting) run();
  waiting.clear();
  return false;
}

/** For `onTouchEnd` of the cover. A finger that leaves it scrolls, and the next one must get to the list. */
export function noteRelease({ nativeEvent }: GestureResponderEvent): void {
  // A browser has the place only here.
  const [finger] = nativeEvent.changedTouches;
  if (finger && covered && !isSamePlace(lastTap, { x: finger.pageX, y: finger.pageY })) cover(undefined);
}

/** Runs once, when a finger next reaches the app. Answers the way to forget it. */
export function onNextTap(run: () => void): () => void {
  waiting.add(run);
  return () => void waiting.delete(run);
}

/** Where a finger last came down. */
export const placeOfLastTap = (): Place | undefined => lastTap;

export const isSamePlace = (a?: Place, b?: Place): boolean =>
  !a || !b || Math.hypot(a.x - b.x, a.y - b.y) <= USUAL_REACH;

const isUnder = ({ x, y, reach }: Cover, tap: Place): boolean =>
  Math.max(Math.abs(x - tap.x), Math.abs(y - tap.y)) <= reach;

function cover(next: Cover | undefined): void {
  covered = next;
  for (const tell of watchers) tell();
}

/**
 * What lies under the finger changes: the second tap of a double tap must not reach what is there now. All around,
 * taps arrive as ever. With `sparesNeighbours` that begins at the next row's button.
 */
export function coverLastTap({ sparesNeighbours = false } = {}): void {
  layCover(sparesNeighbours ? USUAL_REACH : FULL_REACH);
}

function layCover(reach: number, since?: number): void {
  if (!lastTap) return;
  cover({ ...lastTap, reach, since });
  clearTimeout(coverTimer);
  // Counted from when the change can be seen: on a busy phone, drawing a dialog takes as long as the cover lasts.
  coverTimer = setTimeout(() => {
    if (covered) covered.since ??= Date.now();
    coverTimer = setTimeout(() => cover(undefined), COVER_TIME);
  });
}

export const coveredPart = (): Cover | undefined => covered;

export function watchCover(onChange: () => void): () => void {
  watchers.add(onChange);
  return () => void watchers.delete(onChange);
}
