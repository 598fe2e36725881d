import { type HttpReply, installHttp } from '@/testing';
import { simpleApi } from './simpleApi';

const wait = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const silent = () => new Promise<HttpReply>(() => {});
const startHost = simpleApi.getHost();

beforeEach(() => {
  jest.useFakeTimers();
  simpleApi.initHeaders({ 'x-access-token': '', sv: undefined }, 'https://api.test');
});
afterEach(() => jest.useRealTimers());

test('it starts on the production server, and keeps its host when start-up has none', () => {
  expect(startHost).toBe('http://127.0.0.1:8090');
  simpleApi.initHeaders({}, '');
  expect(simpleApi.getHost()).toBe('https://api.test');
});

test('every call sends the headers as they are then', async () => {
  const calls = installHttp(() => ({ status: 404, json: { code: 1404, message: 'no', data: 7 } }));
  const headers = simpleApi.getHeaders();
  const onResult = jest.fn();
  simpleApi.get('/config', onResult);
  simpleApi.initToken('secret');
  simpleApi.post('/recommend_pop/finish', { pop_ids: [1] }, onResult);
  await wait();
  expect(calls).toEqual([
    {
      method: 'GET',
      url: 'https://api.test/config',
      headers: { 'x-access-token': '', sv: '' },
      body: undefined,
    },
    {
      method: 'POST',
      url: 'https://api.test/recommend_pop/finish',
      headers: { 'x-access-token': 'secret', sv: '' },
      body: { pop_ids: [1] },
    },
  ]);
  expect(headers['x-access-token']).toBe('secret');
  expect(onResult.mock.calls).toEqual([
    [1404, 'no', 7],
    [1404, 'no', 7],
  ]);
});

test.each<[string, HttpReply]>([
  ['no network', 'offline'],
  ['no JSON', { text: '<html>' }],
])('%s reaches the error callback, once', async (_name, reply) => {
  installHttp(() => reply);
  const onResult = jest.fn();
  const onError = jest.fn();
  simpleApi.get('/config', onResult, onError);
  await wait(60_000);
  expect(onError.mock.calls).toEqual([[expect.any(Error)]]);
  expect(onResult).not.toHaveBeenCalled();
});

test('a server that never answers gives code 1101 after 30 seconds; a late answer is ignored', async () => {
  installHttp(async () => {
    await new Promise((answer) => setTimeout(answer, 31_000));
    return { json: { code: 1000 } };
  });
  const onResult = jest.fn();
  simpleApi.get('/config', onResult);
  await wait(29_999);
  expect(onResult).not.toHaveBeenCalled();
  await wait(10_000);
  expect(onResult.mock.calls).toEqual([[1101, '请求超时，请稍后尝试']]);
});

test.each([
  ['/a', { b: 1 }, 'https://api.test/a?b=1'],
  ['/a?c=2', { b: 1 }, 'https://api.test/a?c=2&b=1'],
  ['/a', {}, 'https://api.test/a?'],
  ['/a', undefined, 'https://api.test/a'],
  ['https://other.test/a', { b: 1 }, 'https://other.test/a?b=1'],
])('callSimpleApi asks %s with %j at %s, without headers', async (address, params, url) => {
  const calls = installHttp(() => ({ json: { any: 'body' } }));
  const heard: unknown[] = [];
  simpleApi.callSimpleApi(
    address,
    true,
    params,
    (body) => heard.push(body),
    undefined,
    () => heard.push('end'),
  );
  await wait(60_000);
  expect(calls).toEqual([{ method: 'GET', url, headers: {}, body: undefined }]);
  expect(heard).toEqual([{ any: 'body' }, 'end']);
});

test('callSimpleApi tells of a time-out and ends once', async () => {
  installHttp(silent);
  const heard: unknown[] = [];
  const fail = (error: any) => heard.push(error.message);
  simpleApi.callSimpleApi('/a', false, {}, fail, fail, () => heard.push('end'));
  await wait(30_000);
  expect(heard).toEqual(['请求超时，请稍后尝试', 'end']);
});

test('callSimpleApi names the type of what it posts, or Android would refuse it', () => {
  const calls = installHttp(() => ({ json: {} }));
  simpleApi.callSimpleApi('/a', false, { b: 1 }, () => {});
  expect(calls[0].headers).toEqual({ 'Content-Type': 'application/json' });
});
