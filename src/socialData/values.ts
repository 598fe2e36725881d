/**
 * What the host, the server and older versions of the app send: a field may be missing, a number may come
 * as text. These give what a column of the device's database takes.
 */

export function textFrom(value: unknown): string {
  if (typeof value === 'string') return value;
  return value === undefined || typeof value === 'object' ? '' : String(value);
}

export function integerFrom(value: unknown): number {
  if (typeof value === 'number' && value % 1 === 0) return value;
  const number = Math.trunc(Number(value));
  return Number.isFinite(number) ? number : 0;
}

/** Milliseconds as a number or as digits, or a date text. */
export function dateFrom(value: unknown): Date | null {
  if (!value) return null;
  if (value instanceof Date) return Number.isNaN(value.getTime()) ? null : value;
  const milliseconds = Number(value);
  const date = new Date(Number.isNaN(milliseconds) ? String(value) : milliseconds);
  return Number.isNaN(date.getTime()) ? null : date;
}
