import { settings } from '@/constants/settings';
import { DAY, HOUR } from '@/constants/time';
import { textOf } from '@/core/utils/values';

const isOnImageHost = (address: string) => settings.imageHostWords.some((word) => address.indexOf(word) > 0);

/** The address of a picture itself, where this one names a scaled copy on the app's own hosts. */
export function fullSizeImage(address: string): string {
  if (typeof address !== 'string') return '';
  const query = address.indexOf('?image');
  return query > 0 && isOnImageHost(address) ? address.slice(0, query) : address;
}

/** The address of a scaled copy, for pictures on the app's own hosts; others stay as they are, and what is no text is none. */
export function updateImageWithLimit(
  address: string,
  width?: number | null,
  height?: number | null,
  jpg?: boolean,
): string;
export function updateImageWithLimit(
  address: string | null | undefined,
  width?: number | null,
  height?: number | null,
  jpg?: boolean,
): string | null | undefined;
export function updateImageWithLimit(
  address: string | null | undefined,
  width?: number | null,
  height?: number | null,
  jpg = true,
): string | null | undefined {
  if (!address) return address;
  if (typeof address !== 'string') return '';
  if (!isOnImageHost(address)) return address;
  const base = fullSizeImage(address);
  if (!width || !height) return `${base}?${jpg ? 'imageMogr2/format/jpg' : 'imageslim'}`;
  const scaled = jpg
    ? `imageMogr2/format/jpg/thumbnail/${width}x${height}|imageslim`
    : `imageView2/0/w/${width}/h/${height}/q/90|imageslim`;
  return `${base}?${encodeURIComponent(scaled)}`;
}

/** A copy of so many pixels square, whatever the address asks for; nothing without an address. */
export function thumbnailOf(address: unknown, pixels: number): string | undefined {
  if (!address || typeof address !== 'string') return undefined;
  return updateImageWithLimit(address.replace(/\?.*/, ''), pixels, pixels);
}

/** Rounds to so many decimals, without zeros at the end. */
export function noZeroFixed(value: number, digits: number): number {
  const power = 10 ** (Number(digits) || 0);
  return Math.round(value * power) / power;
}

type Count = number | string | null | undefined;

function numberOf(count: Count): number {
  return count === null || count === '' ? Number.NaN : Number(count);
}

/** Counters of the feed: 999, 1.23k, 12.3k, 1.5m. */
export function formatSquareCount(count: Count): string {
  const value = numberOf(count);
  if (Number.isNaN(value)) return '';
  if (value < 1e3) return String(value);
  if (value < 1e4) return `${noZeroFixed(value / 1e3, 2)}k`;
  if (value < 1e5) return `${noZeroFixed(value / 1e3, 1)}k`;
  if (value < 1e6) return `${noZeroFixed(value / 1e3, 0)}k`;
  if (value < 1e7) return `${noZeroFixed(value / 1e6, 2)}m`;
  if (value < 1e8) return `${noZeroFixed(value / 1e6, 1)}m`;
  return `${noZeroFixed(value / 1e6, 0)}m`;
}

/** Counters of the cultivation game: 9999, 1.23万, 1亿. */
export function formatXiuXianCount(count: Count): string {
  const value = numberOf(count);
  if (Number.isNaN(value)) return '';
  if (value < 1e4) return String(value);
  return value < 1e8 ? `${noZeroFixed(value / 1e4, 2)}万` : `${noZeroFixed(value / 1e8, 2)}亿`;
}

const NUMERALS = '零一二三四五六七八九';

/** 0 to 99 in Chinese numerals; nothing for other numbers. */
export function numberConvertToUppercase(value: number): string | undefined {
  if (!Number.isInteger(value) || value < 0 || value > 99) return undefined;
  if (value < 10) return NUMERALS[value];
  const tens = Math.floor(value / 10);
  const units = value % 10;
  return `${tens > 1 ? NUMERALS[tens] : ''}十${units ? NUMERALS[units] : ''}`;
}

/** The two ends come half as often as the numbers between them. */
export function randomInt(min = 0, max = 1): number {
  return min + Math.round(Math.random() * (max - min));
}

export function replaceWrap(text: string | null | undefined, replacement = ' '): string {
  return textOf(text).split('\n').join(replacement);
}

/** Shares travel on one line. */
export function transferShareString<T>(text: T): T | string {
  return typeof text === 'string' ? text.replace(/\r\n|\n|↵/g, ' ') : text;
}

const LINE_LENGTH = 80;

/** Whether a post's text is long enough to be folded. */
export function stringJudgeFold(text: string | null | undefined, maxLines = 5): boolean {
  const shown = text ?? '';
  const breaks = shown.split('\n').length - 1;
  return breaks + Math.ceil(shown.length / LINE_LENGTH) > maxLines;
}

export interface Size {
  width: number;
  height: number;
}

/** The cell of a post with one picture of this aspect ratio (width over height). */
export function squareImageOneCellWH(width: number, height: number, ratio: number): Size {
  return ratio > 1
    ? { width, height: width / Math.min(ratio, 5) }
    : { width: height * Math.max(ratio, 0.4), height };
}

/** Shrinks the given record itself until it fits the box. */
export function zoomImage<T extends Partial<Size>>(size: T, maxWidth = 1080, maxHeight = 1920): T {
  const { width = 0, height = 0 } = size;
  if (!(width > 0 && height > 0)) return size;
  if (width / height >= maxWidth / maxHeight) {
    if (width > maxWidth) Object.assign(size, { width: maxWidth, height: (height * maxWidth) / width });
  } else if (height > maxHeight) {
    Object.assign(size, { width: (width * maxHeight) / height, height: maxHeight });
  }
  return size;
}

/** A local path as an address with three slashes. */
export function normalizeFileURI(path: string): string;
export function normalizeFileURI(path: string | null | undefined): string | null | undefined;
export function normalizeFileURI(path: string | null | undefined): string | null | undefined {
  if (!path) return path;
  const bare = path.replace(/^file:\/+/, '');
  return bare.startsWith('/') ? `file://${bare}` : `file:///${bare}`;
}

/** The host names a picture on the device by its address or by a bare path, which Android's pictures don't take. */
export const hostPicture = (place: string): string =>
  place.startsWith('/') ? normalizeFileURI(place) : place;

/** 21:00 in UTC+8 on the day that it is there at this time. */
export function getTodayBeijing21Time(time: number): number {
  return Math.floor((time + 8 * HOUR) / DAY) * DAY - 8 * HOUR + 21 * HOUR;
}
