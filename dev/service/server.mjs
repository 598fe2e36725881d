import { createServer } from 'node:http';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { parseArgs } from 'node:util';
import { signedInUser } from './data/accounts.mjs';
import { Answer, codes, envelope, fail } from './lib/answers.mjs';
import { picture } from './lib/pictures.mjs';
import { createRequestLog } from './lib/requestLog.mjs';
import { parseAddress, parseBody, readBytes } from './lib/requests.mjs';
import { findRoute, loadRoutes } from './lib/router.mjs';
import { sound } from './lib/sounds.mjs';
import { changedConfig, createState } from './lib/state.mjs';
import { staticFile } from './lib/staticFiles.mjs';
import { createTrouble } from './lib/trouble.mjs';
import { keepUpload, uploadedFile } from './lib/uploads.mjs';

const wait = (ms) => new Promise((done) => setTimeout(done, ms));

/** Drawn pictures, and the files of a browser build, which carry their digest in their names. */
const NEVER_CHANGES = /^\/(img|_expo|assets)\//;

/** Trouble must not reach the addresses that order and end it. Uploads are the app's, and can have it. */
const isSteering = (path) => path.startsWith('/__dev/') && path !== '/__dev/upload';

/** The service's own addresses, below `/__dev/`. */
function steer({ method, path, body, bytes, headers }, { state, trouble, log }) {
  const name = `${method} ${path}`;
  if (name === 'POST /__dev/trouble') {
    if (typeof body?.path !== 'string') return fail(codes.badRequest, 'trouble needs a path');
    trouble.order(body);
    return trouble.list();
  }
  if (name === 'GET /__dev/trouble') return trouble.list();
  if (name === 'DELETE /__dev/trouble') return trouble.clear();
  if (name === 'POST /__dev/config') return Object.assign(changedConfig(state), body);
  if (name === 'POST /__dev/reset') return state.reset();
  if (name === 'GET /__dev/log') return log.list();
  if (name === 'DELETE /__dev/log') return log.clear();
  if (name === 'POST /__dev/upload') return keepUpload(state, bytes, headers['content-type']);
  return fail(codes.notFound, `unknown path ${path}`);
}

async function runHandler(handler, request) {
  try {
    return await handler(request);
  } catch (error) {
    if (error instanceof Answer) return error;
    throw error;
  }
}

/** Turns what a handler gave into the bytes to send. Pictures, sounds and links of the data get this server's address. */
function toBytes(result, origin) {
  const answer = result instanceof Answer ? result : envelope({ data: result });
  const { body } = answer;
  if (typeof body === 'string' || Buffer.isBuffer(body)) return { answer, bytes: Buffer.from(body) };
  const text = JSON.stringify(body)
    .replace(/"\/(img|audio|upload|default_avatar)\//g, `"${origin}/$1/`)
    .replaceAll('https://own.example', origin);
  return { answer, bytes: Buffer.from(text) };
}

/** Players ask for parts of a sound, and need them to seek. */
function cutRange(bytes, header) {
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(header ?? '') ?? [];
  if (!from && !to) return null;
  const start = from ? Number(from) : Math.max(bytes.length - Number(to), 0);
  const end = Math.min(from && to ? Number(to) : bytes.length - 1, bytes.length - 1);
  if (start > end) return null;
  return { part: bytes.subarray(start, end + 1), range: `bytes ${start}-${end}/${bytes.length}` };
}

/**
 * Starts the stand-in service.
 * @param {{port?: number, host?: string, webRoot?: string, quiet?: boolean}} [options] port 0 takes
 *   any free one; `webRoot` is the folder of the browser build, served at "/"
 * @returns {Promise<{port: number, close: () => Promise<void>}>}
 */
export async function startService({ port = 8090, host = '127.0.0.1', webRoot, quiet = false } = {}) {
  const routes = await loadRoutes();
  const context = { state: createState(), trouble: createTrouble(), log: createRequestLog() };
  const { state, trouble, log } = context;
  const say = quiet ? () => {} : (text) => console.warn(text);

  async function answer(request) {
    const { method, path, query, bytes, headers } = request;
    if (path.startsWith('/__dev/')) return steer(request, context);
    const route = findRoute(routes, request);
    if (route) {
      if (request.body === null) return fail(codes.badRequest, '请求内容不是 JSON');
      return runHandler(route.handler, {
        method,
        path,
        query,
        headers,
        bytes,
        state,
        body: request.body,
        params: route.params,
        get visitor() {
          return signedInUser(state, headers['x-access-token']);
        },
        get user() {
          const user = signedInUser(state, headers['x-access-token']);
          if (!user) throw fail(codes.tokenInvalid, '登录已失效，请重新登录');
          return user;
        },
      });
    }
    const file =
      uploadedFile(state, path) ??
      picture(path, query) ??
      sound(path) ??
      (webRoot && (await staticFile(resolve(webRoot), path)));
    if (file) return file;
    if (path === '/favicon.ico') return picture('/img/avatar/f7.svg', query);
    request.known = false;
    say(`The stand-in service doesn't know ${method} ${path}. Add it in dev/service/routes/.`);
    return fail(codes.notFound, `unknown path ${path}`);
  }

  const server = createServer(async (message, response) => {
    const started = Date.now();
    const origin = `http://${message.headers.host ?? `${host}:${port}`}`;
    response.setHeader('access-control-allow-origin', '*');
    response.setHeader('access-control-allow-methods', 'GET, POST, PUT, DELETE, OPTIONS');
    response.setHeader(
      'access-control-allow-headers',
      message.headers['access-control-request-headers'] ?? '*',
    );
    response.setHeader('access-control-max-age', '600');
    if (message.method === 'OPTIONS') return response.writeHead(204).end();

    const request = {
      method: message.method,
      headers: message.headers,
      known: true,
      ...parseAddress(message.url),
    };
    try {
      request.bytes = await readBytes(message);
      request.body = parseBody(request.bytes, message.headers['content-type']);

      const ordered = isSteering(request.path) ? null : trouble.take(request.path);
      if (ordered?.delay) await wait(ordered.delay);
      if (ordered?.drop) return message.socket.destroy();
      let result;
      if (ordered?.raw !== undefined)
        result = new Answer(String(ordered.raw), { type: 'text/plain; charset=utf-8' });
      else if (ordered?.code !== undefined) result = fail(ordered.code, ordered.message ?? '', ordered.data);
      else if (ordered?.status) result = fail(ordered.status, ordered.message ?? `HTTP ${ordered.status}`);
      else result = await answer(request);

      const { answer: sent, bytes } = toBytes(result, origin);
      const status = ordered?.status ?? sent.status;
      const cut = status === 200 ? cutRange(bytes, message.headers.range) : null;
      if (cut) response.setHeader('content-range', cut.range);
      response.writeHead(cut ? 206 : status, {
        'content-type': sent.type,
        'content-length': (cut ? cut.part : bytes).length,
        'cache-control': NEVER_CHANGES.test(request.path) && !ordered ? 'max-age=3600' : 'no-store',
        'accept-ranges': 'bytes',
        ...sent.headers,
      });
      response.end(cut ? cut.part : bytes);
      if (sent.type.startsWith('application/json') && !request.path.startsWith('/__dev/')) {
        log.add({ ...request, status, code: sent.body?.code ?? codes.ok, ms: Date.now() - started });
      }
    } catch (error) {
      console.error(`${request.method} ${request.path} failed:`, error);
      if (!response.headersSent)
        response.writeHead(500, { 'content-type': 'application/json; charset=utf-8' });
      response.end(JSON.stringify({ code: 500, message: `the stand-in service failed at ${request.path}` }));
    }
  });

  await new Promise((done, failed) => {
    server.once('error', (error) =>
      failed(
        error.code === 'EADDRINUSE'
          ? new Error(`Port ${port} is taken: end the program that uses it, or choose another with --port.`)
          : error,
      ),
    );
    server.listen(port, host, () => done());
  });
  return {
    port: server.address().port,
    close: () =>
      new Promise((done) => {
        server.close(() => done());
        server.closeAllConnections();
      }),
  };
}

if (process.argv[1] && import.meta.url === pathToFileURL(process.argv[1]).href) {
  const { values } = parseArgs({
    options: {
      port: { type: 'string', default: '8090' },
      host: { type: 'string', default: '127.0.0.1' },
      web: { type: 'string' },
      quiet: { type: 'boolean', default: false },
    },
  });
  try {
    const { port } = await startService({
      port: Number(values.port),
      host: values.host,
      webRoot: values.web,
      quiet: values.quiet,
    });
    console.log(`Stand-in service: http://${values.host}:${port}`);
  } catch (error) {
    // A mistake in a route's file is found by its place.
    console.error(error.constructor === Error ? error.message : error.stack);
    process.exitCode = 1;
  }
}
