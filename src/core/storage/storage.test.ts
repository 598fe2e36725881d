import { Map as ImmutableMap } from 'immutable';
import { perfReporter } from '@/core/perf/perfReporter';
import { installHost, setPlatform } from '@/testing';
import { DB, legacyStorage, secureStorage } from '.';

/** The device's store, in memory: writes take longer than reads, and it breaks on demand. */
const mockDisk = { texts: new Map<string, string>(), failure: undefined as unknown };

jest.mock('@react-native-async-storage/async-storage', () => {
  const after = async <T>(ms: number, work: () => T) => {
    await new Promise((done) => setTimeout(done, ms));
    if (mockDisk.failure) throw mockDisk.failure;
    return work();
  };
  return {
    setItem: (key: string, text: string) => after(10, () => void mockDisk.texts.set(key, text)),
    removeItem: (key: string) => after(10, () => void mockDisk.texts.delete(key)),
    multiSet: (entries: [string, string][]) =>
      after(10, () => {
        for (const [key, text] of entries) mockDisk.texts.set(key, text);
      }),
    flushGetRequests: () => {},
    multiGet: (keys: string[]) => after(1, () => keys.map((key) => [key, mockDisk.texts.get(key)])),
  };
});
jest.mock('@/core/platform/secureStore', () => jest.requireActual('@/core/platform/secureStore.web'));

const wait = (ms = 50) => jest.advanceTimersByTimeAsync(ms);
/** Waits for an operation under fake timers. */
async function done<T>(operation: Promise<T>): Promise<T> {
  operation.catch(() => {});
  await wait();
  return operation;
}

beforeEach(() => {
  jest.useFakeTimers();
  mockDisk.texts.clear();
  mockDisk.failure = undefined;
});
afterEach(async () => {
  // What a test left unwritten is written now.
  mockDisk.failure = undefined;
  await jest.runAllTimersAsync();
  jest.useRealTimers();
});

test.each<[unknown, string, unknown]>([
  ['showed', 'showed', 'showed'],
  ['', '', ''],
  ['false', 'false', false],
  ['3', '3', 3],
  [3, '3', 3],
  [null, 'null', null],
  [{ a: [1] }, '{"a":[1]}', { a: [1] }],
  [ImmutableMap({ a: 1 }), '{"a":1}', { a: 1 }],
])('%j is kept as %j and read as %j', async (value, text, read) => {
  await done(DB.put('key', value));
  expect(mockDisk.texts.get('key')).toBe(text);
  expect(await done(DB.get('key'))).toEqual(read);
  expect(await done(DB.get('key', true))).toBe(text);
});

test('many at once, missing and removed keys read as null', async () => {
  await done(
    DB.multiSet([
      ['a', { x: 1 }],
      ['b', 'text'],
    ]),
  );
  await done(DB.remove('b'));
  expect(await done(DB.multiGet(['a', 'b', 'c']))).toEqual({ a: { x: 1 }, b: null, c: null });
});

test('operations on one key run in the order in which they were asked for', async () => {
  const writing = DB.put('a', 1);
  const reading = DB.get('a');
  legacyStorage.saveCountryData('{"code":886}');
  const both = DB.multiGet(['a', 'country_data']);
  const removing = DB.remove('a');
  const last = DB.get('a');
  expect(await done(Promise.all([writing, reading, both, removing, last]))).toEqual([
    undefined,
    1,
    { a: 1, country_data: { code: 886 } },
    undefined,
    null,
  ]);
});

test('a failure reaches the caller and does not hold up what follows', async () => {
  mockDisk.failure = [new Error('disk full')];
  await expect(done(DB.multiSet([['a', 1]]))).rejects.toThrow('disk full');
  mockDisk.failure = undefined;
  const circular: Record<string, unknown> = {};
  circular.self = circular;
  await expect(done(DB.put('a', circular))).rejects.toThrow(TypeError);
  await expect(done(DB.put('a', undefined))).rejects.toThrow("can't be stored");
  expect(mockDisk.texts.size).toBe(0);
  await done(DB.put('a', 2));
  expect(await done(DB.get('a'))).toBe(2);
});

test('what a device without room refuses is read all the same, and written when there is room', async () => {
  mockDisk.texts.set('userInfo', '{"id":"1"}').set('gone', 'x').set('changed', '0');
  mockDisk.failure = new Error('disk full');
  legacyStorage.removeUserInfo();
  const failed = [DB.remove('gone'), DB.put('changed', 1)].map((operation) =>
    operation.catch(() => 'failed'),
  );
  expect(await done(Promise.all(failed))).toEqual(['failed', 'failed']);
  expect(mockDisk.texts.get('userInfo')).toBe('{"id":"1"}');
  await wait(10_000);

  mockDisk.failure = undefined;
  expect(await done(DB.multiGet(['userInfo', 'gone', 'changed']))).toEqual({
    userInfo: '',
    gone: null,
    changed: 1,
  });
  await wait(9_940);
  // The next try must not undo what is just being written.
  await done(DB.put('changed', 2));
  await wait(100);
  expect(Object.fromEntries(mockDisk.texts)).toEqual({ userInfo: '', changed: '2' });
  expect(jest.getTimerCount()).toBe(0);
});

test('telemetry hears what was done, but neither key nor value', async () => {
  perfReporter.applyRemoteConfig({
    enabled: true,
    sample_rate: 1,
    healthy_sample_rate: 1,
    analytics_submit_enabled: true,
  });
  const events: any[] = [];
  perfReporter.setSender((_name: string, event: unknown) => events.push(event));
  await done(DB.put('secret-key', 'secret-value'));
  await done(DB.get('secret-key'));
  mockDisk.failure = new Error('timeout of secret-key');
  await done(DB.remove('secret-key').catch(() => {}));
  perfReporter.applyRemoteConfig(undefined);

  expect(events).toMatchObject([
    { operation: 'put', success: true, valueSize: 12, durationMs: 10, category: 'async_storage' },
    { operation: 'get', success: true, valueSize: 12, errorType: 'json_parse_fallback' },
    { operation: 'remove', success: false, errorType: 'timeout' },
  ]);
  expect(JSON.stringify(events)).not.toContain('secret');
});

describe('the older functions', () => {
  beforeEach(() => setPlatform('android'));

  const read = async (key: string) => {
    const answer = jest.fn();
    legacyStorage.getStorageData(key, answer);
    await wait();
    return answer.mock.calls;
  };

  test('a user is kept until sign-out, which a read right after it sees', async () => {
    const saved = jest.fn();
    legacyStorage.saveUserInfo('{"id":"1"}', saved);
    expect(await read('userInfo')).toEqual([[{ id: '1' }]]);
    expect(saved.mock.calls).toEqual([[]]);
    const removed = jest.fn();
    legacyStorage.removeUserInfo(removed);
    expect(await read('userInfo')).toEqual([[null]]);
    expect(removed).toHaveBeenCalledTimes(1);
    legacyStorage.saveLeanCloudNode('no json');
    expect(await read('leancloud_node')).toEqual([[null]]);
  });

  test('a failing store is reported and raises nothing', async () => {
    const host = installHost();
    mockDisk.failure = new Error('disk full');
    const saved = jest.fn();
    const removed = jest.fn();
    legacyStorage.saveUserInfo('{}', saved);
    legacyStorage.removeUserInfo(removed);
    legacyStorage.removeChatData();
    expect(await read('userInfo')).toEqual([[null]]);
    expect(host.calls).toMatchObject([
      { name: 'uMengErrorReport', args: ['保存用户信息:', expect.stringContaining('disk full')] },
      { name: 'uMengReport', args: ['remove_user_error'] },
    ]);
    expect(saved.mock.calls).toEqual([[mockDisk.failure]]);
    expect(removed).not.toHaveBeenCalled();
  });

  test('the host hears of a new API host once it is stored', async () => {
    const host = installHost();
    legacyStorage.updateHost({ host: 'https://b.test' }, 'https://b.test');
    await wait(1509);
    expect(host.calls).toEqual([]);
    await wait(1);
    expect(host.calls).toEqual([{ name: 'updateRequestUrl', args: ['https://b.test', 'https://b.test'] }]);
    expect(mockDisk.texts.get('HOST_URL')).toBe('{"host":"https://b.test"}');
  });
});

test('each account has its own password, in the secure store only', async () => {
  const phone = { loginType: 'phone_login', phone: '+886912' };
  const id = { loginType: 'id_login', uid: 886912 };
  await secureStorage.putPassword(phone, 'one');
  await secureStorage.putPassword(id, 'two');
  expect(await secureStorage.getPassword({ ...phone })).toBe('one');
  await secureStorage.removePassword(phone);
  expect(await secureStorage.getPassword(phone)).toBeNull();
  expect(await secureStorage.getPassword(id)).toBe('two');
  expect(mockDisk.texts.size).toBe(0);
});
