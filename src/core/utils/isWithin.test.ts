import { HOUR, SECOND } from '@/constants/time';
import { isWithin } from './isWithin';

test('a time is near for its span, and far away once the clock was set back', () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(10 * HOUR);
  const then = Date.now();
  const nearAfter = (passed: number) => {
    now.mockReturnValue(then + passed);
    return isWithin(5 * SECOND, then);
  };
  expect([0, 5 * SECOND, 6 * SECOND, -2 * HOUR].map(nearAfter)).toEqual([true, true, false, false]);
  now.mockRestore();
});
