/*
 * Pins down the texts that the time helpers give for fixed moments. Tests that depend on the
 * current time call setNow first, and the hook after each test gives the real clock back. The
 * tables run one moment through several functions, so that each row shows where their wording
 * parts. Expected texts are the untranslated Chinese ones.
 */
import { DAY, HOUR, MINUTE, SECOND } from '@/constants/time';
import { formatDate, formatSeconds, getStartTime } from './dateUtils';
import {
  formatChatTime,
  formatCountDown,
  formatMomentCreatTime,
  getDaysDifference,
  getFormatChatTime,
  getFormatPeriod,
  getFormattedSquareTime,
  getFormattedTime,
} from './timeFormat';

/** Times are given and shown in the zone of the machine. */
const at = (text: string) => new Date(text.replace(' ', 'T')).getTime();

function setNow(text: string): number {
  // Fake timers replace Date as well, so Date.now() and new Date() inside the helpers stay at this
  // moment.
  jest.useFakeTimers({ now: at(text) });
  return at(text);
}

// Runs after a failed test too, so a frozen clock can't leak into the next one.
afterEach(() => jest.useRealTimers());

test('patterns of formatDate', () => {
  const time = at('2024-05-06 07:08:09');
  expect(formatDate(time, 'yyyyMMdd')).toBe('20240506');
  expect(formatDate(time, 'yy-M-d h:m:s q S')).toBe('24-5-6 7:8:9 2 0');
  expect(formatDate(0, 'yyyy')).toBe('');
  expect(formatChatTime(time / SECOND)).toBe('05月06日 07:08');
  expect(formatMomentCreatTime(time)).toBe('2024-05-06 07:08');
  expect(formatMomentCreatTime(undefined)).toBe('');
});

test('lengths of recordings and countdowns', () => {
  // Rounding comes before the split into minutes: 59.6 becomes 60 and carries over to 01:00.
  expect([9.6, 59.6, 65, 3661, -1].map(formatSeconds)).toEqual(['00:10', '01:00', '01:05', '01:01', '00:00']);
  // 90,061,000 ms is 1 day, 1 hour, 1 minute and 1 second, of which the two largest units stay.
  // 999 ms is cut, not rounded.
  expect([90_061_000, 3_661_000, 61_000, 999, 0].map(formatCountDown)).toEqual([
    '1d:01h',
    '01h:01m',
    '01m:01s',
    '00m:00s',
    '00m:00s',
  ]);
});

// No time zone's clocks stood otherwise 45 or 400 days before that morning.
test.each([
  [180_000, '刚刚', '3分钟前', '3分钟前'],
  [180_001, '3分钟前', '3分钟前', '3分钟前'],
  [-30 * SECOND, '刚刚', '刚刚', '刚刚'],
  [-2 * MINUTE, '刚刚', '0分钟前', '0分钟前'],
  [HOUR, '60分钟前', '1小时前', '1小时前'],
  [5 * HOUR, '1小时前', '5小时前', '5小时前'],
  [29 * DAY, '1小时前', '29天前', '29天前'],
  [45 * DAY, '1小时前', '1个月前', '2022年05月31日 上午09:05'],
  [400 * DAY, '1小时前', '', '2021年06月10日 上午09:05'],
])('%d ms ago: room %s, preview %s, post %s', (passed, room, preview, post) => {
  const now = setNow('2022-07-15 09:05:00');
  expect(getStartTime(now - passed)).toBe(room);
  // Two minutes ahead gives -2 whole minutes, held at 0; 30 seconds ahead is cut to zero and reads
  // as just now.
  expect(getFormattedTime(now - passed)).toBe(preview);
  expect(getFormattedSquareTime(now - passed)).toBe(post);
});

test('posts: other forms, and the time of the server', () => {
  const time = at('2023-05-06 14:30:00');
  const later = at('2023-07-01 00:00:00');
  expect(getFormattedSquareTime(time, 0, later)).toBe('2023年05月06日 下午14:30');
  expect(getFormattedSquareTime(time, 1, later)).toBe('2023年05月06日 14:30');
  expect(getFormattedSquareTime(time, 2, later)).toBe('2023年05月06日');
  expect(getFormattedSquareTime(time, 0, time + 2 * MINUTE)).toBe('2分钟前');
  expect(getFormattedSquareTime('')).toBe('');
  expect(getFormattedTime(undefined)).toBe('');
});

// 2024-05-01 is a Wednesday.
test.each([
  ['2024-05-01 08:07', '08:07', '08:07'],
  ['2024-04-30 23:00', '昨天', '昨天'],
  ['2024-04-30 11:00', '昨天', '昨天'],
  ['2024-04-29 10:00', '星期一', '星期一'],
  ['2024-04-27 10:00', '04-27', '星期六'],
  ['2024-03-01 10:00', '03-01', '03-01'],
  ['2023-12-31 10:00', '2023-12-31', '2023-12-31'],
  ['not a date', '', ''],
])('%s: conversation %s, message %s', (time, conversation, message) => {
  setNow('2024-05-01 12:00:00');
  // The conversation list goes by the calendar week from Sunday, April 28, so Saturday the 27th
  // shows its date. The message counts 4 whole days, fewer than 7, and shows the weekday.
  expect(getFormatPeriod(time.replace(' ', 'T'))).toBe(conversation);
  expect(getFormatChatTime(time.replace(' ', 'T'))).toBe(message);
});

test('whole days between two times', () => {
  // 47 hours hold one whole span of 24, though the dates are two apart.
  expect(getDaysDifference(at('2024-05-03 11:00'), new Date(at('2024-05-01 12:00')))).toBe(1);
});
