/*
 * Checks which page a released swipe leads to, given three pages.
 */
import { pageOfRestingSwipe } from './restingSwipe';

// Columns: translation, velocity, position, loop, expected page. For -200 at 0.8 the nearest page
// is floor(1.3) = 1, which lies ahead; at 2.8 it is 3, past the last page.
test.each([
  ['rests past the middle', -200, 0, 0.8, false, 1],
  ['trembles as it lets go', -200, 30, 0.8, false, 1],
  ['goes back to the first page', 200, 0, 0.2, false, 0],
  ['goes back round a loop', 200, 0, -0.8, true, -1],
  ['pulls at the first page', 200, 0, -0.8, false, null],
  ['pulls at the last page', -200, 0, 2.8, false, null],
  ['rests before the middle', -80, 0, 0.3, false, null],
  ['is still moving', -200, -40, 0.8, false, null],
  ['is taken back', -200, 600, 0.8, false, null],
])('a swipe that %s', (_story, translationX, velocityX, position, loop, page) =>
  expect(pageOfRestingSwipe({ translationX, velocityX }, position, 3, loop)).toBe(page),
);
