import { actionType } from '@/constants/actionTypes';
import { buildConfig } from '@/constants/buildConfig';
import { callAnyApi } from '@/core/api/callApi';
import { perfReporter } from '@/core/perf/perfReporter';
import { DB } from '@/core/storage';
import { type HttpReply, installHost, ming, ok, onEmptyPhone, type RecordingHost } from '@/testing';
import { takeFaults } from '@/testing/faults';
import { HOST, signedInStore } from '@/testing/requests';

let host: RecordingHost;

const settle = (ms = 0) => jest.advanceTimersByTimeAsync(ms);

onEmptyPhone();
beforeEach(() => {
  host = installHost();
});

test('a request reaches the server and its answer the store, in a fixed order', async () => {
  const { dispatch, calls, actions, types, getState } = signedInStore(() => ok({ gold: 5 }));
  const heard: string[] = [];
  const returned = dispatch(
    callAnyApi({
      api: '/gold',
      body: { kind: 1 },
      success: 'GOT_GOLD',
      others: 'mine',
      loading: true,
      successHandleSecond: () => heard.push('second'),
      finallyCallback: () => heard.push('finally'),
      done: () => heard.push(`done, loading ${getState().loading.count}`),
    }),
  );
  expect(returned).toBeUndefined();
  await settle();

  expect(types()).toEqual(['SHOW_LOADING', 'REQUEST_BEGIN', 'GOT_GOLD', 'HIDE_LOADING']);
  expect(actions[1]!.payload.id).toBe('{"api":"https://api.test/gold","body":{"kind":1}}');
  expect(actions[2]!.response).toEqual({ code: 1000, data: { gold: 5 }, others: 'mine' });
  expect(heard).toEqual(['second', 'finally', 'done, loading 1']);
  expect(getState().loading.count).toBe(0);
  expect(calls).toMatchObject([{ method: 'POST', url: `${HOST}/gold`, body: { kind: 1 } }]);
  expect(calls[0]!.headers).toMatchObject({
    'x-access-token': ming.token,
    app: 'zuvovere',
    pt: 'android',
    v: '1.2',
    sv: '',
    channel: '官方',
    tz: expect.stringMatching(/^[+-]\d\d:\d\d$/),
  });
});

test('an answer after a sign-out is no failure, and arrives if it is the same for every user', async () => {
  const track = jest.spyOn(perfReporter, 'trackApiRequest');
  const { dispatch, types } = signedInStore(() => ok());
  dispatch(callAnyApi({ api: '/gold', success: 'GOT_GOLD' }));
  dispatch(callAnyApi({ api: '/themes', success: 'GOT_THEMES', forAll: true }));
  dispatch({ type: actionType.USER_LOGOUT });
  await settle();
  expect(types()).not.toContain('GOT_GOLD');
  expect(types()).toContain('GOT_THEMES');
  expect(track.mock.calls.map(([measured]) => measured?.success)).toEqual([true, true]);
});

test('a request that fails after a sign-out tells the next user nothing', async () => {
  const { dispatch, types } = signedInStore(() => 'offline');
  dispatch(callAnyApi({ api: '/gold', success: 'GOT_GOLD', fail: 'NO_GOLD' }));
  dispatch(callAnyApi({ api: '/pets', success: 'GOT_PETS' }));
  dispatch({ type: actionType.USER_LOGOUT });
  await settle();
  expect(types()).not.toContain('NO_GOLD');
  expect(host.toasts()).toEqual([]);
});

test.each<[string, HttpReply | 'silent', string]>([
  ['a slow server', 'silent', '网络请求超时'],
  ['no network', 'offline', '当前网络不可用，请联网后重试'],
  ['a refusal', { json: { code: 1005, message: '余额不足' } }, '余额不足'],
  ['a refusal in the older form', { json: { code: 1005, msg: '余额不足' } }, '余额不足'],
  ['an error with a message', { status: 500, json: { message: '服务器忙' } }, '服务器忙'],
  ['an answer that is no JSON', { text: '<html>' }, '请求出错'],
])('%s is told in a toast', async (_name, reply, message) => {
  const { dispatch, getState } = signedInStore(() => (reply === 'silent' ? new Promise(() => {}) : reply));
  const failHandleSecond = jest.fn();
  const done = jest.fn();
  dispatch(callAnyApi({ api: '/x', success: 'X', loading: true, failHandleSecond, done }));
  await settle(44_999);
  expect(done).toHaveBeenCalledTimes(reply === 'silent' ? 0 : 1);
  await settle(1);
  expect(host.toasts()).toEqual([message]);
  expect(failHandleSecond).toHaveBeenCalledTimes(1);
  expect(done).toHaveBeenCalledTimes(1);
  expect(getState().loading.count).toBe(0);
});

test.each<[string, HttpReply]>([
  ['a refusal without a message', { json: { code: 1005 } }],
  ['an error page', { status: 502, text: '<html>Bad gateway</html>' }],
])('%s is reported, not shown', async (_name, reply) => {
  const { dispatch } = signedInStore(() => reply);
  dispatch(callAnyApi({ api: '/x', success: 'X' }));
  await settle();
  expect(host.toasts()).toEqual([]);
  expect(host.calls).toEqual([
    { name: 'uMengReportEvents', args: ['api_error_no_message', '{"key":"path","value":"/x"}'] },
  ]);
});

test('without a network the user reads it once for all requests, and again later', async () => {
  const { dispatch } = signedInStore(() => 'offline');
  const ask = async () => {
    for (const api of ['/a', '/b', '/c']) dispatch(callAnyApi({ api, success: 'X' }));
    await settle();
    return host.toasts().length;
  };
  expect([await ask(), await ask()]).toEqual([1, 1]);
  await settle(2001);
  expect(await ask()).toBe(2);
});

test('a failure goes to the caller that asks for it', async () => {
  const { dispatch, actions } = signedInStore(() => ({
    json: { code: 5302, message: 'captcha', data: { times: 3 }, payload: { key: 'k' } },
  }));
  const fail = jest.fn();
  dispatch(callAnyApi({ api: '/x', success: 'X', fail }));
  dispatch(callAnyApi({ api: '/x', success: 'X', fail: 'X_FAILED' }));
  await settle();
  const failure = {
    name: 'CoustomError',
    code: 5302,
    message: 'captcha',
    data: { times: 3 },
    others: { key: 'k' },
  };
  expect(fail.mock.calls).toEqual([[expect.objectContaining(failure), expect.any(Function)]]);
  expect(actions.at(-1)).toMatchObject({ type: 'X_FAILED', error: failure });
  expect(host.toasts()).toEqual([]);
});

test('a target that raises counts as a failure, and the request still ends', async () => {
  const { dispatch } = signedInStore(() => ok());
  const done = jest.fn();
  const success = () => {
    throw new Error('boom');
  };
  dispatch(callAnyApi({ api: '/x', success, done }));
  await settle();
  expect(host.toasts()).toEqual(['请求出错']);
  expect(takeFaults()).toEqual(['Error: boom']);
  expect(done).toHaveBeenCalledTimes(1);
});

test('an answer after the time-out is ignored', async () => {
  const { dispatch } = signedInStore(async () => {
    await new Promise((answer) => setTimeout(answer, 3000));
    return ok();
  });
  const success = jest.fn();
  const fail = jest.fn();
  dispatch(callAnyApi({ api: '/x', success, fail, timeout: 2000 }));
  await settle(5000);
  expect(fail).toHaveBeenCalledTimes(1);
  expect(success).not.toHaveBeenCalled();
});

test('`handleError` takes every code but 1000', async () => {
  let code = 1200;
  const { dispatch } = signedInStore(() => ({ json: { code } }));
  const success = jest.fn();
  const handleError = jest.fn();
  dispatch(callAnyApi({ api: '/x', success }));
  await settle();
  expect(success).toHaveBeenCalledTimes(1);
  dispatch(callAnyApi({ api: '/x', success, handleError }));
  await settle();
  code = 1005;
  dispatch(callAnyApi({ api: '/x', success, handleError }));
  await settle();
  expect(handleError.mock.calls.map(([response]) => response)).toEqual([{ code: 1200 }, { code: 1005 }]);
  expect(success).toHaveBeenCalledTimes(1);
  expect(host.toasts()).toEqual([]);
});

test('a repeat is refused until the window has passed or another request came between', async () => {
  const { dispatch, calls, getState } = signedInStore(() => ok());
  const done = jest.fn();
  const finallyCallback = jest.fn();
  const ask = async (api: string, wait = 0) => {
    await settle(wait);
    dispatch(callAnyApi({ api, success: 'X', noRepeat: true, loading: true, done, finallyCallback }));
    await settle();
  };
  await ask('/a');
  await ask('/a', 900);
  expect(host.toasts()).toEqual(['操作过于频繁，请休息一下哟']);
  expect(done).toHaveBeenCalledTimes(2);
  expect(finallyCallback).toHaveBeenCalledTimes(1);
  expect(getState().loading.count).toBe(0);
  await ask('/a', 100);
  await ask('/b');
  await ask('/a');
  jest.setSystemTime(Date.now() - 3_600_000);
  await ask('/a');
  expect(calls.map(({ url }) => url.slice(-1))).toEqual(['a', 'a', 'b', 'a', 'a']);
});

test('a caller that checks the network sends nothing while offline', async () => {
  const { dispatch, calls, actions } = signedInStore(() => ok());
  dispatch({ type: 'NET_CONNECTED', payload: { isNetStatus: false } });
  actions.length = 0;
  const checkoutNet = jest.fn();
  const done = jest.fn();
  dispatch(callAnyApi({ api: '/x', success: 'X', checkoutNet, done }));
  await settle();
  expect(checkoutNet).toHaveBeenCalledTimes(1);
  expect([calls, actions, done.mock.calls]).toEqual([[], [], []]);
  expect(host.toasts()).toEqual(['网络异常，请检查您的网络连接']);
});

test('a request that uses no stored answer does not wait for the storage', async () => {
  const read = jest.spyOn(DB, 'get').mockReturnValue(new Promise(() => {}));
  const { dispatch } = signedInStore(() => ok('new'));
  const success = jest.fn();
  dispatch(callAnyApi({ api: '/x', success }));
  await settle();
  expect(success).toHaveBeenCalledTimes(1);
  read.mockRestore();
});

test.each([
  ['NO_CACHE', ['new 1'], ['new 2'], ['new 3']],
  ['USE_LATEST', ['new 1'], ['old 1'], ['old 2']],
  ['DOUBLE_CB', ['new 1'], ['old 1', 'new 2'], ['old 2', 'new 3']],
  ['ONLY_CACHE', ['new 1'], ['old 1'], ['old 2']],
] as const)('%s: what three equal requests hear', async (cache, ...expected) => {
  // No address has a lifetime yet, and a debug build asks for one.
  const debugging = jest.replaceProperty(buildConfig, 'DEBUG', cache !== 'ONLY_CACHE');
  let count = 0;
  const { dispatch, types } = signedInStore(() => ok(++count));
  for (const answers of expected) {
    const heard: string[] = [];
    const success = ({ data, others }: any) => heard.push(`${others ?? 'old'} ${data}`);
    dispatch(callAnyApi({ api: `/${cache}`, success, cache, others: 'new', loading: true }));
    await settle();
    expect(heard).toEqual(answers);
  }
  const indicators = types().filter((type) => type === 'SHOW_LOADING').length;
  expect(indicators).toBe(cache === 'NO_CACHE' ? 3 : 1);
  debugging.restore();
});

test('a stored response that its target cannot take makes way for the fresh one', async () => {
  const answers = [ok('old form'), ok('new form'), ok('newer form')];
  const { dispatch } = signedInStore(() => answers.shift()!);
  const heard: string[] = [];
  const ask = async (success: (response: any) => void) => {
    dispatch(callAnyApi({ api: '/form', cache: 'USE_LATEST', success, done: () => heard.push('done') }));
    await settle();
  };
  await ask(() => {});
  const reader = ({ data }: { data: string }) => {
    if (data === 'old form') throw new TypeError('unreadable');
    heard.push(data);
  };
  await ask(reader);
  await ask(reader);
  expect(heard).toEqual(['done', 'new form', 'done', 'new form', 'done']);
  expect(host.toasts()).toEqual([]);
});

test('a store that fails to read or write does not stop requests', async () => {
  const { dispatch } = signedInStore(() => ok());
  const broken = () => Promise.reject(new Error('disk'));
  const spies = [
    jest.spyOn(DB, 'get').mockImplementation(broken),
    jest.spyOn(DB, 'put').mockImplementation(broken),
  ];
  const success = jest.fn();
  dispatch(callAnyApi({ api: '/x', success, cache: 'USE_LATEST' }));
  await settle();
  expect(success).toHaveBeenCalledTimes(1);
  for (const spy of spies) spy.mockRestore();
});

test.each([
  ['/x', { a: '', b: 'R&B #1 +86 %20' }, `${HOST}/x?b=R%26B %231 +86 %20`, true],
  ['/x?y=1', undefined, `${HOST}/x?y=1?`, true],
  ['https://sub.own.example/x', {}, 'https://sub.own.example/x?', true],
  ['https://evil.example/?x=.own.example', {}, 'https://evil.example/?x=.own.example?', false],
  ['https://api.test@evil.example/', {}, 'https://api.test@evil.example/?', false],
])('GET %s: address, and who gets the token', async (api, body, url, hasToken) => {
  const { dispatch, calls } = signedInStore(() => ok());
  dispatch(callAnyApi({ api, method: 'GET', body, success: 'X' }));
  await settle();
  expect(calls).toMatchObject([{ method: 'GET', url, body: undefined }]);
  expect(calls[0]!.headers['x-access-token']).toBe(hasToken ? ming.token : '');
});

test('an empty action ends quietly, others pass', () => {
  const { dispatch, types } = signedInStore(() => ok());
  expect(dispatch(undefined)).toBeUndefined();
  const action = { type: 'OTHER' };
  expect(dispatch(action)).toBe(action);
  expect(types()).toEqual(['OTHER']);
});
