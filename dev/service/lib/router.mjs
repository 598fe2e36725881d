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
 * Reads every file in `routes/`. The default export of each maps 'POST /path', or '/path' for any
 * method, to its handler.
 */
export async function loadRoutes() {
	const exact = new Map();
	const patterns = [];
	const files = (await readdir(fileURLToPath(folder))).filter((name) => name.endsWith('.mjs')).sort();
	for (const file of files) {
		const module = await import(new URL(file, folder).href);
		for (const [key, handler] of Object.entries(module.default)) {
			const [method, path] = key.includes(' ') ? key.split(' ') : ['', key];
			const name = `${method} ${path}`;
			const earlier = exact.get(name);
			if (earlier) throw new Error(`"${key}" stands in routes/${earlier.file} and routes/${file}`);
			const route = { file, method, path, handler };
			exact.set(name, route);
			if (path.includes('/:')) patterns.push({ ...route, parts: path.split('/') });
		}
	}
	return { exact, patterns };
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

/** The handler for a request and the path's parameters, or null. */
export function findRoute(routes, method, path) {
	const route = routes.exact.get(`${method} ${path}`) ?? routes.exact.get(` ${path}`);
	if (route) return { handler: route.handler, params: {} };
	for (const { method: wanted, parts, handler } of routes.patterns) {
		const params = (!wanted || wanted === method) && matchParts(parts, path);
		if (params) return { handler, params };
	}
	return null;
}
