/*
 * Checks the conversion from UTC+8 to the device's time zone, and that incomplete hours give no
 * period.
 */
import { getChampionshipPeriod } from './championshipPeriod';

test.each([
  ['20:00', 8, '20:00'],
  ['20:00', 0, '12:00'],
  ['20:00', 9.5, '21:30'],
  ['20:00', -3.5, '8:30'],
  ['23:00', 9, '0:00'],
  ['20:30', 8, '20:00'],
])('%s in UTC+8 is, %d hours from UTC, %s', (start_time, offset, text) => {
  // `getTimezoneOffset` counts minutes with the sign reversed: 9.5 hours give -570, so 20:00 moves
  // by 570 - 480 = 90 minutes to 21:30.
  const now = Object.assign(new Date(2026, 0, 15, 10), { getTimezoneOffset: () => -60 * offset });
  expect(getChampionshipPeriod({ start_time, end_time: '23:00' }, now)?.strStarTime).toBe(text);
});

test('there is none without both times', () => {
  expect(getChampionshipPeriod(undefined)).toBeUndefined();
  expect(getChampionshipPeriod({ start_time: '20:00' })).toBeUndefined();
});
