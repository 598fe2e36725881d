/**
 * Keeps the last 300 requests in memory, with values under secret-looking keys masked before they
 * are stored.
 */
const kept = 300;
const secret = /token|password|pwd|gesture|captcha|validate|secret|^code$/i;

/**
 * Goes down through arrays and objects and builds new ones, so the request being handled keeps its
 * real values.
 */
function withoutSecrets(value) {
  if (Array.isArray(value)) return value.map(withoutSecrets);
  if (!value || typeof value !== 'object') return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, inner]) => [key, secret.test(key) ? '…' : withoutSecrets(inner)]),
  );
}

/** The last requests, newest last, without tokens and passwords. */
export function createRequestLog() {
  let entries = [];
  return {
    add({ method, path, query, body, status, code, ms, known }) {
      entries.push({
        at: Date.now(),
        method,
        path,
        query: withoutSecrets(query),
        body: withoutSecrets(body),
        status,
        code,
        ms,
        ...(known ? {} : { unknown: true }),
      });
      // Trimming makes a new array; one that `list` gave out earlier stops growing.
      if (entries.length > kept) entries = entries.slice(-kept);
    },
    clear() {
      entries = [];
    },
    list: () => entries,
  };
}
