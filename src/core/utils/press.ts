import { coverLastTap, isSamePlace, type Place, placeOfLastTap } from './taps';

const GLOBAL_KEY = '__GLOBAL__';
const IN_PLACE_KEY = '__IN_PLACE__';
const MAX_KEYS = 200;
const DEFAULT_INTERVAL = 1000;
const DOUBLE_TAP_INTERVAL = 500;

/** When the action of each key last ran. */
const lastRuns = new Map<string, number>();

/**
 * Runs the action unless one with the same key ran within the interval: a repeated
 * tap is dropped, not delayed, and does not prolong the wait.
 */
export function press(key: string, action: () => void, interval = DEFAULT_INTERVAL): void {
  const now = Date.now();
  const last = lastRuns.get(key);
  // A clock that was set back must not block taps until it catches up.
  if (last !== undefined && now >= last && now - last <= interval) return;
  lastRuns.set(key, now);
  if (lastRuns.size > MAX_KEYS) {
    lastRuns.clear();
    lastRuns.set(key, now);
  }
  action();
}

/** One guard for all its callers, whatever they run. */
export function pressGlobal(action: () => void, interval = DEFAULT_INTERVAL): void {
  press(GLOBAL_KEY, action, interval);
}

export function onPress(action: () => void): void {
  pressGlobal(action);
}

let placeOfLastRun: Place | undefined;

/**
 * For a button whose tap brings another one under the finger, as when its row goes or its page gives way, and for
 * that other one: the second tap of a double tap is dropped. A tap elsewhere is not.
 */
export function pressInPlace(action: () => void): void {
  const place = placeOfLastTap();
  if (!isSamePlace(place, placeOfLastRun)) lastRuns.delete(IN_PLACE_KEY);
  press(
    IN_PLACE_KEY,
    () => {
      placeOfLastRun = place;
      action();
      coverLastTap({ sparesNeighbours: true });
    },
    DOUBLE_TAP_INTERVAL,
  );
}

export const pressGuard = { press, pressGlobal, onPress };
