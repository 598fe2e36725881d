/** What may leave the device in an event: nothing that names a person, a device or a session. */

const MAX_TEXT = 200;
const MAX_PROPERTIES = 40;
const MAX_NESTED = 10;

/** Compared in lower case, without anything but letters and digits. */
const sensitiveNames = new Set([
  'id',
  'uid',
  'userid',
  'playerid',
  'deviceid',
  'did',
  'pid',
  'distinctid',
  'solarid',
  'accountid',
  'diagnosticuserkey',
  'targetid',
  'targetuserid',
  'peerid',
  'peerids',
  'token',
  'accesstoken',
  'authorization',
  'password',
  'passwd',
  'cookie',
  'sessionid',
]);

const isSensitive = (name: string) => sensitiveNames.has(name.toLowerCase().replace(/[^a-z0-9]/g, ''));

export const truncateString = (text: string): string => text.slice(0, MAX_TEXT);

/** The text of a value; none for an empty one. */
export function normalizeDimension(value: unknown): string | undefined {
  const text = value === undefined || value === null ? '' : String(value);
  return text === '' ? undefined : truncateString(text);
}

export function sanitizeProperties(properties: object): Record<string, unknown> {
  return cleanMembers(properties, MAX_PROPERTIES);
}

function cleanMembers(members: object, most: number): Record<string, unknown> {
  const kept = Object.entries(members)
    .slice(0, most)
    .filter(([name]) => !isSensitive(name));
  return Object.fromEntries(kept.map(([name, value]) => [name, normalizeValue(value)]));
}

function normalizeValue(value: unknown): unknown {
  if (value === undefined || value === null) return value;
  if (typeof value === 'number' || typeof value === 'boolean') return value;
  if (Array.isArray(value)) return value.slice(0, MAX_NESTED).map(normalizeValue);
  if (typeof value === 'object') return cleanMembers(value, MAX_NESTED);
  return truncateString(String(value));
}

export function normalizeDuration(duration: unknown): number {
  return Math.max(Math.round(Number(duration) || 0), 0);
}

/** The length of a text or a byte buffer; of other values none, since measuring them means writing them. */
export function safeSize(value: unknown): number | undefined {
  if (typeof value === 'string') return value.length;
  if (value instanceof ArrayBuffer || ArrayBuffer.isView(value)) return value.byteLength;
  return undefined;
}
