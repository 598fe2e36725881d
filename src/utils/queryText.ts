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

/** The same, begun with "?". */
export function requireParam(params: QueryParams): string {
  return requireGetParam(params, '?');
}

function valueText(value: unknown): string {
  return String(value ?? '')
    .replace(/&/g, '%26')
    .replace(/#/g, '%23');
}
