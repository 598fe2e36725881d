interface Swipe {
  translationX: number;
  velocityX: number;
}

/** Points a second. A finger that turns back faster than this takes its swipe back. */
const RESTING = 100;

/**
 * The page that a swipe has pulled more than half into view when the finger comes to rest and lets go; null for
 * every other swipe. `position` counts pages, and runs past both ends in a loop.
 */
export function pageOfRestingSwipe(
  { translationX, velocityX }: Swipe,
  position: number,
  count: number,
  loop: boolean,
): number | null {
  'worklet';
  if (velocityX * translationX > 0 || Math.abs(velocityX) > RESTING) return null;
  const page = Math.floor(position + 0.5);
  const liesAhead = (page - position) * translationX < 0;
  return liesAhead && (loop || (page >= 0 && page < count)) ? page : null;
}
