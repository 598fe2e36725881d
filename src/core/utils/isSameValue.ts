import { isImmutable } from 'immutable';
import { isRecord } from './values';

/**
 * Whether two values hold the same, however deep plain and immutable data are mixed. An answer that repeats
 * what is known then need not replace it, which would draw its views again.
 */
export function isSameValue(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (Array.isArray(a) && Array.isArray(b)) {
    return a.length === b.length && a.every((entry, index) => isSameValue(entry, b[index]));
  }
  if (!isRecord(a) || !isRecord(b)) return false;
  const kind = Object.getPrototypeOf(a);
  if (kind !== Object.getPrototypeOf(b)) return false;
  if (isImmutable(a) && isImmutable(b)) return isSameValue([...a], [...b]);
  // Dates, maps and the like keep what they hold out of sight.
  return kind === Object.prototype && isSameValue(Object.entries(a), Object.entries(b));
}

/** The known value while the new one holds the same. */
export const keepSame = <Value>(known: Value, next: Value): Value =>
  isSameValue(known, next) ? known : next;
