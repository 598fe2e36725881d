import { DAY, HOUR, MINUTE, SECOND } from '@/constants/time';
import { tranlationText } from '@/core/language/tranlation';
import { formatDate, type Time, twoDigits } from './dateUtils';

const MONTH = 30 * DAY;
const YEAR = 12 * MONTH;

let weekdays: string[] | undefined;

function weekdayOf(date: Date): string {
  weekdays ??= tranlationText('星期日_星期一_星期二_星期三_星期四_星期五_星期六').split('_');
  return weekdays[date.getDay()];
}

const clock = (date: Date) => `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;
const monthAndDay = (date: Date) => `${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
const fullDay = (date: Date) => `${date.getFullYear()}-${monthAndDay(date)}`;
const chineseDay = (date: Date) =>
  `${date.getFullYear()}年${twoDigits(date.getMonth() + 1)}月${twoDigits(date.getDate())}日`;

/** Midnight of the day that many days from the date, in the device's time zone. */
function dayStart(date: Date, days = 0): number {
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + days).getTime();
}

/** A valid date, or nothing. */
function readDate(time: Time): Date | undefined {
  if (time === null || time === undefined) return undefined;
  const date = new Date(time);
  return Number.isNaN(date.getTime()) ? undefined : date;
}

const wholeSeconds = (time: number) => Math.floor(time / SECOND) * SECOND;

/** "刚刚", minutes, hours or days ago; nothing from 30 days on. */
function recently(passed: number): string | undefined {
  if (passed < HOUR) {
    const minutes = Math.trunc(passed / MINUTE);
    return minutes === 0 ? tranlationText('刚刚') : Math.max(0, minutes) + tranlationText('分钟前');
  }
  if (passed < DAY) return Math.trunc(passed / HOUR) + tranlationText('小时前');
  if (passed < MONTH) return Math.trunc(passed / DAY) + tranlationText('天前');
  return undefined;
}

/** Time since a post, up to months; nothing from 360 days on. */
export function getFormattedTime(time: Time): string {
  const date = readDate(time);
  if (!date) return '';
  const passed = wholeSeconds(Date.now()) - date.getTime();
  return recently(passed) ?? (passed < YEAR ? Math.trunc(passed / MONTH) + tranlationText('个月前') : '');
}

/**
 * Time since a post or comment, and its date from 30 days on: with the hour (mode 1), as a
 * day only (mode 2), or with the half of the day and the hour.
 */
export function getFormattedSquareTime(time: Time, mode = 0, reference: Time = Date.now()): string {
  const date = time ? readDate(time) : undefined;
  if (!date) return '';
  const now = readDate(reference)?.getTime() ?? Date.now();
  const recent = recently(wholeSeconds(now) - wholeSeconds(date.getTime()));
  if (recent !== undefined) return recent;
  if (mode === 2) return tranlationText(chineseDay(date));
  const half = mode === 1 ? '' : date.getHours() < 12 ? '上午' : '下午';
  return tranlationText(`${chineseDay(date)} ${half}${clock(date)}`);
}

/** When a conversation was last used. */
export function getFormatPeriod(time: Time): string {
  const date = readDate(time);
  if (!date) return '';
  const now = new Date();
  const day = dayStart(date);
  if (date.getFullYear() !== now.getFullYear()) return fullDay(date);
  if (day === dayStart(now)) return clock(date);
  if (day === dayStart(now, -1)) return tranlationText('昨天');
  const sunday = -now.getDay();
  if (day >= dayStart(now, sunday) && day < dayStart(now, sunday + 7)) return weekdayOf(date);
  return monthAndDay(date);
}

/** When a message was sent. */
export function getFormatChatTime(time: Time): string {
  const date = readDate(time);
  if (!date?.getTime()) return '';
  const now = new Date();
  const days = getDaysDifference(now, date);
  if (days === 0) return dayStart(date) === dayStart(now, -1) ? tranlationText('昨天') : clock(date);
  if (days === 1) return tranlationText('昨天');
  if (days < 7) return weekdayOf(date);
  return days > 365 || date.getFullYear() !== now.getFullYear() ? fullDay(date) : monthAndDay(date);
}

export function formatMomentCreatTime(time: Time): string {
  const date = readDate(time);
  return date ? `${fullDay(date)} ${clock(date)}` : '';
}

export function formatChatTime(seconds: number): string {
  return formatDate(seconds * SECOND, 'MM月dd日 hh:mm');
}

/** The two largest units that are left: 1d:01h, 01h:01m or 01m:01s. */
export function formatCountDown(milliseconds: number): string {
  if (!(milliseconds > 0)) return '00m:00s';
  const days = Math.floor(milliseconds / DAY);
  const hours = twoDigits(Math.floor((milliseconds % DAY) / HOUR));
  const minutes = twoDigits(Math.floor((milliseconds % HOUR) / MINUTE));
  if (days > 0) return `${days}d:${hours}h`;
  if (hours !== '00') return `${hours}h:${minutes}m`;
  return `${minutes}m:${twoDigits(Math.floor((milliseconds % MINUTE) / SECOND))}s`;
}

/** Whole spans of 24 hours between two times. */
export function getDaysDifference(a: Time, b: Time): number {
  return Math.floor(Math.abs(new Date(a ?? 0).getTime() - new Date(b ?? 0).getTime()) / DAY);
}

/** Now, in whole seconds. */
export function currentTime(): number {
  return Math.floor(Date.now() / SECOND);
}
