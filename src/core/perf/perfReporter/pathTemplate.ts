import { truncateString } from './cleaning';

const ID = '{id}';

/** What follows one of these in a path is an identifier, whatever it looks like. */
const announcing = new Set(['user', 'users', 'uid', 'user_id', 'player', 'players', 'player_id', 'token']);

const apiVersion = /^v\d+$/i;
const identifiers = [
  /^\d+$/,
  /^\+?\d[\d -]{6,}$/, // telephone number
  /^[0-9a-f]{8}-[0-9a-f-]{27,}$/i, // UUID
  /^[0-9a-f]{12,}$/i, // object id, hash
  /^[^/@\s]+@[^/\s]+$/, // e-mail address
  /^(?=.*[a-z])(?=.*\d)[\w-]{8,}$/i, // token
];

/** The path of an address with its identifiers replaced, so that it names an endpoint and no person. */
export function normalizeUrlPath(address: unknown = ''): string {
  const [path = ''] = String(address ?? '')
    .replace(/^https?:\/\/[^/]*/i, '')
    .split(/[?#]/, 1);
  const segments = path.split('/');
  return truncateString(
    segments
      .map((segment, index) => (isDynamicPathSegment(segment, segments[index - 1]) ? ID : segment))
      .join('/'),
  );
}

export function isDynamicPathSegment(segment: string, before = ''): boolean {
  if (segment === '') return false;
  const text = decoded(segment);
  if (apiVersion.test(text)) return false;
  return announcing.has(before.toLowerCase()) || identifiers.some((pattern) => pattern.test(text));
}

function decoded(segment: string): string {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}

/** Requests are named by an action type or by their path. */
export function normalizeRequestName(name: unknown): string | undefined {
  const text = String(name ?? '');
  if (text === '') return undefined;
  if (/[/?]|^https?:/i.test(text)) return normalizeUrlPath(text);
  return isDynamicPathSegment(text) ? ID : truncateString(text);
}

const userScoped = /^(PROMPT_USER_JOIN_FAMILY|SYSTEM_MESSAGE)_/i;
const sensitive = /token|password|session|cookie|auth|userid|user_id|playerid|player_id/i;

/** The kind of a storage key. The key itself is never sent. */
export function storageKeyDimensions(key: unknown): { keyCategory: string; keyTemplate: string } {
  if (typeof key === 'string') {
    const api = cachedApi(key);
    if (api !== undefined) return { keyCategory: 'api_cache', keyTemplate: normalizeUrlPath(api) };
    if (userScoped.test(key)) return { keyCategory: 'user_scoped', keyTemplate: 'user_scoped/{id}' };
    if (sensitive.test(key)) return { keyCategory: 'sensitive', keyTemplate: 'sensitive' };
  }
  return { keyCategory: 'app_storage', keyTemplate: 'opaque' };
}

/** Stored responses have the JSON text of {api, body} as their key. */
function cachedApi(key: string): string | undefined {
  if (!key.trimStart().startsWith('{')) return undefined;
  try {
    const { api } = JSON.parse(key);
    return typeof api === 'string' ? api : undefined;
  } catch {
    return undefined;
  }
}
