/*
 * Pins down how daily hours given in UTC+8 are shown on the device and when they count as open,
 * with times in several zones.
 */
import { getChampionshipPeriod, isChampionshipOpen } from './championshipPeriod';

test.each([
  ['20:00', 8, '20:00'],
  ['20:00', 0, '12:00'],
  ['20:00', 9.5, '21:30'],
  ['20:00', -3.5, '8:30'],
  ['23:00', 9, '0:00'],
  ['20:30', 8, '20:00'],
])('%s in UTC+8 is, %d hours from UTC, %s', (start_time, offset, text) => {
  // Only the offset is faked; its sign is reversed, so UTC+9.5 gives -570. Then 570 - 480 = 90
  // minutes turn "20:00" into "21:30".
  const now = Object.assign(new Date(2026, 0, 15, 10), { getTimezoneOffset: () => -60 * offset });
  expect(getChampionshipPeriod({ start_time, end_time: '23:00' }, now)?.strStarTime).toBe(text);
});

test('there is none without both times', () => {
  expect(getChampionshipPeriod(undefined)).toBeUndefined();
  expect(getChampionshipPeriod({ start_time: '20:00' })).toBeUndefined();
});

// Covers hours past midnight, the end second still being open, ignored minutes, and a missing end,
// which counts as open.
test.each([
  ['10:00', '12:00', '2026-01-14T21:30:00-05:00', true],
  ['10:00', '12:00', '2026-01-15T10:30:00-05:00', false],
  ['20:00', '22:00', '2026-01-15T17:30:00+05:30', true],
  ['20:00', '22:00', '2026-01-15T19:30:00.400+05:30', true],
  ['20:30', '22:45', '2026-01-15T22:30:00+08:00', false],
  ['22:00', '02:00', '2026-01-15T01:00:00+08:00', true],
  ['22:00', '02:00', '2026-01-15T03:00:00+08:00', false],
  ['20:00', undefined, '2026-01-15T03:00:00+08:00', true],
])('from %s to %s, at %s, it is open: %s', (start_time, end_time, now, isOpen) => {
  expect(isChampionshipOpen({ start_time, end_time }, Date.parse(now))).toBe(isOpen);
});
