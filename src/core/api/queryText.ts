export type QueryParams = Readonly<Record<string, unknown>> | null | undefined;

/**
 * The query text of a GET request. Entries holding an empty text are left out.
 *
 * Inside values only "&" and "#" are escaped, since they would end the value. Everything else stays as it
 * is: callers pass values that are encoded already, and phone numbers travel with their "+".
 */
export function requireGetParam(params: QueryParams, prefix = ''): string {
  if (!params || typeof params !== 'object') return '';
  const pairs = Object.entries(params)
    .filter(([, value]) => value !== '')
    .map(([key, value]) => `${key}=${valueText(value)}&`);
  // With nothing to join, this also drops a prefix of "&"; a "?" stays.
  return (prefix + pairs.join('')).replace(/&$/, '');
}

/** `requireGetParam`, begun with "?". */
export function requireParam(params: QueryParams): '' | `?${string}` {
  return params && typeof params === 'object' ? `?${requireGetParam(params)}` : '';
}

/** Marks a GET value as typed by a person, so that "C++" and "100%" reach the server as they are. */
export function freeText(text: string): string {
  // Half an emoji, as a length limit leaves it, can't be encoded.
  return encodeURIComponent(text.replace(/[\ud800-\udfff]/gu, ''));
}

/** The text behind a link's value, which the router hands over as written. One with a bare "%" stays as it is. */
export function linkText(value: string): string {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}

/** A value from outside as one step of a path; null when it could lead elsewhere. Send no request then. */
export function pathSegment(value: unknown): string | null {
  const text = typeof value === 'number' ? String(value) : value;
  return typeof text === 'string' && /^[\w-]+$/.test(text) ? text : null;
}

function valueText(value: unknown): string {
  return String(value ?? '')
    .replace(/&/g, '%26')
    .replace(/#/g, '%23');
}
