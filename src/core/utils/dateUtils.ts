import { HOUR, MINUTE } from '@/constants/time';
import { tranlationText } from '@/core/language/tranlation';

/** A date, milliseconds since 1970, or a text that names a date. */
export type Time = Date | number | string | null | undefined;

/**
 * Fills a pattern such as "yyyy-MM-dd hh:mm" in the device's time zone: y, M, d, h (0 to 23),
 * m, s, q (quarter) and S (milliseconds), the first run of each letter only.
 */
export function formatDate(time: Time, pattern: string): string {
  if (!time) return '';
  const date = new Date(time);
  if (Number.isNaN(date.getTime())) return '';
  let text = pattern.replace(/y{1,4}/, (run) => String(date.getFullYear()).slice(4 - run.length));
  const fields: [RegExp, number][] = [
    [/M+/, date.getMonth() + 1],
    [/d+/, date.getDate()],
    [/h+/, date.getHours()],
    [/m+/, date.getMinutes()],
    [/s+/, date.getSeconds()],
    [/q+/, Math.floor(date.getMonth() / 3) + 1],
  ];
  for (const [letters, value] of fields) {
    text = text.replace(letters, (run) => (run.length === 1 ? String(value) : twoDigits(value)));
  }
  return text.replace('S', String(date.getMilliseconds()));
}

/** "2001-02-03" is that day here, not in Greenwich. */
export function dayOf(text: string): Date {
  const [, year, month, day] = /^(\d{4})-(\d{1,2})-(\d{1,2})$/.exec(text) ?? [];
  return day ? new Date(Number(year), Number(month) - 1, Number(day)) : new Date(text);
}

export function twoDigits(value: number): string {
  return String(value).padStart(2, '0');
}

/** Minutes and seconds of a recording; hours are dropped, an unknown length is -1. */
export function formatSeconds(seconds: number): string {
  if (!(seconds > 0)) return '00:00';
  const whole = Math.round(seconds);
  return `${twoDigits(Math.floor(whole / 60) % 60)}:${twoDigits(whole % 60)}`;
}

/** How long ago a game room started; an hour is as far as it counts. */
export function getStartTime(time: number | null | undefined): string {
  if (!time) return tranlationText('准备中');
  const passed = Date.now() - time;
  if (passed <= 3 * MINUTE) return tranlationText('刚刚');
  if (passed > HOUR) return `1${tranlationText('小时前')}`;
  return Math.trunc(passed / MINUTE) + tranlationText('分钟前');
}
