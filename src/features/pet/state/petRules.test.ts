/*
 * Pins the pet rules with worked values, mostly at their edges.
 */
import { PetInfo } from './PetInfo';
import { durationText, fillOf, getPetActive, levelProgress } from './petRules';

// 7,170,000 ms are 1 hour and 59.5 minutes, which round up to 60 without a carry.
test.each([
  [90_000_000, '1天1小时'],
  [30_000, '1分钟'],
  [7_170_000, '1小时60分钟'],
  [undefined, ''],
])('%s ms read as "%s"', (duration, text) => expect(durationText(duration)).toBe(text));

// Against 100 to 120, 150 is 50 of 20, capped at a full bar.
test.each([
  [{ min: 100, max: 300 }, 50, 200, 0.25],
  [{ min: 100, max: 120 }, 50, 20, 1],
  [{ min: 150, max: 150 }, 0, 0, 0],
  [{ min: 200, max: 300 }, 0, 100, 0],
  [{}, 150, 0, 1],
])('150 experience within %j is %d of %d and fills %d of the bar', (level, count, max, fill) => {
  expect(levelProgress(PetInfo({ experience: 150, level }))).toEqual({ count, max });
  expect(fillOf(count, max)).toBe(fill);
});

// Neither pet names `wake`, so the limit comes from the defaults of `PetInfo`.
test('a pet is weak below its limit, and holds 100 where the server names no maximum', () => {
  expect(getPetActive(PetInfo({ active: { count: 19 } }))).toEqual({ count: 19, max: 100, isWeak: true });
  expect(getPetActive(PetInfo({ active: { count: 20 } })).isWeak).toBe(false);
});
