const bodyLimit = 64 * 1024 * 1024;

const decode = (text) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

/**
 * The app joins queries by hand: values come unencoded ("+886…" means a plus), an address may end
 * with a lone "?" and may have a second "?" where the request pipeline added its own parameters.
 */
export function parseAddress(url) {
  const cut = url.indexOf('?');
  const path = decode(cut < 0 ? url : url.slice(0, cut));
  const query = {};
  for (const pair of cut < 0 ? [] : url.slice(cut + 1).split(/&|\?(?=$|[^&=?]*=)/)) {
    if (!pair) continue;
    const equals = pair.indexOf('=');
    const key = decode(equals < 0 ? pair : pair.slice(0, equals));
    query[key] = equals < 0 ? '' : decode(pair.slice(equals + 1));
  }
  return { path, query };
}

/** @param {import('node:http').IncomingMessage} message */
export async function readBytes(message) {
  const chunks = [];
  let length = 0;
  for await (const chunk of message) {
    length += chunk.length;
    if (length > bodyLimit) throw new Error('body too large');
    chunks.push(chunk);
  }
  return Buffer.concat(chunks);
}

/** The fields of a JSON or form body; null when it claims to be JSON and is not. */
export function parseBody(bytes, type = '') {
  if (bytes.length === 0) return {};
  if (type.includes('x-www-form-urlencoded'))
    return Object.fromEntries(new URLSearchParams(bytes.toString()));
  if (type && !type.includes('json') && !type.startsWith('text/')) return {};
  try {
    const value = JSON.parse(bytes.toString('utf8'));
    return value && typeof value === 'object' ? value : null;
  } catch {
    return null;
  }
}
