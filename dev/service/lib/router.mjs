import { readdir } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';

const folder = new URL('../routes/', import.meta.url);

/**
 * @typedef {object} ServiceRequest
 * @property {string} method
 * @property {string} path
 * @property {Record<string, any>} body what a POST sent as JSON, {} otherwise
 * @property {Record<string, string>} query
 * @property {Record<string, string>} params the parts of the path that a key names with a colon
 * @property {import('node:http').IncomingHttpHeaders} headers
 * @property {any} user the signed-in user's record; reading it without a valid token answers 1004
 * @property {any} visitor the same, or null when nobody is signed in
 * @property {any} state everything that the service remembers
 * @property {Buffer} bytes the body as it came
 *
 * @typedef {(request: ServiceRequest) => any} Handler
 */

/**
 * Reads every file below `routes/`. The default export of each maps a key to a handler:
 * 'POST /path', '/path' for any method, '/path/:id' for a part of the path, and
 * 'GET /path?type=a&action=b' for the requests that carry these values in their query or body.
 */
export async function loadRoutes() {
  const names = await readdir(fileURLToPath(folder), { recursive: true });
  const files = names.filter((name) => name.endsWith('.mjs')).sort();
  const routes = { exact: new Map(), patterns: [] };
  const seen = new Map();
  for (const file of files) {
    const module = await import(new URL(file, folder).href);
    for (const [key, handler] of Object.entries(module.default)) {
      if (seen.has(key)) throw new Error(`"${key}" stands in routes/${seen.get(key)} and in routes/${file}`);
      seen.set(key, file);
      addRoute(routes, key, handler);
    }
  }
  // The most particular key is asked first.
  const order = (a, b) => b.conditions.length - a.conditions.length || b.method.length - a.method.length;
  for (const list of [...routes.exact.values(), routes.patterns]) list.sort(order);
  return routes;
}

function addRoute({ exact, patterns }, key, handler) {
  const [, method = '', path, query = ''] = /^(?:([A-Z]+) )?([^?]+)(?:\?(.*))?$/.exec(key);
  const route = { method, parts: path.split('/'), conditions: [...new URLSearchParams(query)], handler };
  if (path.includes('/:')) patterns.push(route);
  else exact.set(path, [...(exact.get(path) ?? []), route]);
}

function matchParts(parts, path) {
  const given = path.split('/');
  if (given.length !== parts.length) return null;
  const params = {};
  for (let i = 0; i < parts.length; i++) {
    if (parts[i].startsWith(':')) params[parts[i].slice(1)] = given[i];
    else if (parts[i] !== given[i]) return null;
  }
  return params;
}

/** The handler for a request and the parameters of its path, or null. */
export function findRoute(routes, { method, path, query, body }) {
  const asked = method === 'HEAD' ? 'GET' : method;
  const fits = (route) =>
    (!route.method || route.method === asked) &&
    route.conditions.every(([name, value]) => String(query[name] ?? body?.[name]) === value);
  const exact = routes.exact.get(path)?.find(fits);
  if (exact) return { handler: exact.handler, params: {} };
  for (const route of routes.patterns) {
    const params = fits(route) && matchParts(route.parts, path);
    if (params) return { handler: route.handler, params };
  }
  return null;
}
