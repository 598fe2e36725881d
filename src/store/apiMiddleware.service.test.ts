/** The store's requests against the stand-in service, over a real connection. */
import { type ChildProcess, spawn } from 'node:child_process';
import { request } from 'node:http';
import { fromJS } from 'immutable';
import { type CallApiOptions, callApi } from '@/actions/callApi';
import {
  createTestStore,
  type HttpCall,
  type HttpReply,
  installHost,
  installHttp,
  setPlatform,
} from '@/testing';
import { apiMiddleware } from './apiMiddleware';

/**
 * Set before the test starts and shared with the cleanup, which has to end this process.
 */
let service: ChildProcess;
let origin: string;

beforeAll(async () => {
  // Port 0 lets the system choose a free port, so parallel runs do not collide. Only stdout is
  // piped, because the address is read from it. The script path is relative, so the tests must run
  // from the project's root.
  service = spawn(process.execPath, ['dev/service/server.mjs', '--port', '0', '--quiet'], {
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  origin = await new Promise<string>((found) => {
    service.stdout!.on('data', (text) => found(/http:\S+/.exec(String(text))![0]));
  });
});
afterAll(async () => {
  // The listener is attached before the kill; attached later, it could miss the event and wait
  // forever.
  const ended = new Promise((done) => service.once('close', done));
  service.kill();
  await ended;
});

/** Carries requests as a device does, with header values in UTF-8. */
function overTheWire({ url, method, headers, body }: HttpCall): Promise<HttpReply> {
  return new Promise((resolve) => {
    // Node writes header text one byte per character, so each UTF-8 byte becomes one latin1
    // character: '官方' turns into six.
    const texts = Object.entries(headers).map(([name, text]) => [name, Buffer.from(text).toString('latin1')]);
    // Without a shared agent each request opens its own connection, so a dropped one cannot affect
    // the next.
    const sent = request(url, { method, headers: Object.fromEntries(texts), agent: false }, (answer) => {
      // The parts are joined before decoding, since a character may be split between two of them.
      const parts: Buffer[] = [];
      answer.on('data', (part) => parts.push(part));
      answer.on('end', () => resolve({ status: answer.statusCode, text: Buffer.concat(parts).toString() }));
    });
    // A broken connection resolves rather than rejects; the test below meets it as 'Network
    // request failed'.
    sent.on('error', () => resolve('offline'));
    sent.end(body && JSON.stringify(body));
  });
}

test('sign in, then meet slow, broken, unreadable, refused and expired answers', async () => {
  setPlatform('android');
  const host = installHost();
  installHttp(overTheWire);
  const { dispatch, getState } = createTestStore(
    { props: fromJS({ host: origin, channel: '官方' }) as any },
    [apiMiddleware],
  );
  // Resolves with whatever success or failure handed over, but not before `done`, so a request
  // that gives neither yields undefined instead of hanging.
  const ask = (options: Omit<CallApiOptions, 'success'>) =>
    new Promise<any>((resolve) => {
      let answer: any;
      const keep = (given: unknown) => {
        answer = given;
      };
      dispatch(callApi({ success: keep, fail: keep, ...options, done: () => resolve(answer) }));
    });
  // Orders trouble for the next call of '/user/info' only, so the steps below do not disturb each
  // other.
  const trouble = (order: object) =>
    ask({ api: '/__dev/trouble', body: { path: '/user/info', times: 1, ...order } });
  const askForUser = (options = {}) => ask({ api: '/user/info', method: 'GET', ...options });

  const login = { phone: '912000001', password: 'wrong' };
  expect(await ask({ api: '/account/login_v2', body: login })).toMatchObject({ name: 'CoustomError' });
  const { data } = await ask({ api: '/account/login_v2', body: { ...login, password: 'hello123' } });
  // The token has to be in the store before the next step, which asks for the signed-in user.
  dispatch({ type: 'user_info', data, token: data.token.access_token });
  expect(await askForUser()).toMatchObject({ code: 1000, data: { uid: 100001 } });

  // The answer comes after 300 ms and the request waits only 50, so the timeout wins.
  await trouble({ delay: 300 });
  expect(await askForUser({ timeout: 50 })).toMatchObject({ message: '网络请求超时' });
  await trouble({ drop: true });
  expect(await askForUser()).toMatchObject({ message: 'Network request failed' });
  // The status is fine but the text is not JSON, so the parse error itself reaches the caller.
  await trouble({ raw: '<html>' });
  expect(await askForUser()).toMatchObject({ name: 'SyntaxError' });
  await trouble({ status: 500, message: '服务器忙' });
  expect(await askForUser()).toMatchObject({ message: '服务器忙' });
  // An expired sign-in gives the caller no answer; it shows in the app's state instead, and the
  // host hears of it once.
  await trouble({ code: 1004, message: '登录已失效' });
  expect(await askForUser()).toBeUndefined();
  expect(getState().app.remindTokenCancellationMessage).toBe('登录已失效');
  expect(host.sent('ACTION_TOKEN_INVALID')).toHaveLength(1);
});
