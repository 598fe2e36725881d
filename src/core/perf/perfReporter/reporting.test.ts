/*
 * Drives the shared reporter from the outside and checks what comes out at its ends. The first
 * group feeds it stack texts, the second catches events in a sender function, and the third lets
 * them run through the queue to a stubbed HTTP layer. Time is Jest's fake clock, moved by hand, so
 * that intervals and pauses can be checked to the millisecond. The expected figures follow from
 * the limits in the cleaning, the queue and the remote configuration, and change with them.
 */
import { type HttpCall, type HttpReply, installHttp } from '@/testing';
import { all, reporter } from '@/testing/perf';
import type { PerfEnvelope } from './measurements';

// Jest hoists this call above the imports. It has to come first, because the endpoints module
// builds its addresses from these hosts while it loads.
jest.mock('@/constants/settings', () => ({
  settings: {
    ...jest.requireActual('@/constants/settings').settings,
    apiHosts: { URL_HOST_ZURI_RAVOZERI_ONLINE: 'https://api.test' },
    perfHosts: { production: 'https://perf.test', development: 'http://dev.test:81' },
  },
}));

/**
 * The async form also lets promises settle between timers, so a batch and its answer are finished
 * afterwards. `wait()` without a time serves for that alone.
 */
const wait = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const state = () => reporter.runtimeConfigForTesting();

describe('the call site', () => {
  // The 'Error' line is cut off as the head of the stack, and the first frame is skipped as the
  // reporter's own. Of a frame, what follows the last '/src/' is kept, without the closing
  // bracket.
  const stack = [
    'Error',
    '    at beginTrace (/app/src/perf/perfReporter/PerfReporter.ts:1:2)',
    '    at put (/app/src/utils/storage/DB.ts:3:4)',
    '    at async saveDraft (/app/src/message/drafts.ts:5:6)',
  ].join('\n');
  test.each<[string, { stack: string; skipPatterns?: string[] }, string | undefined]>([
    ['the module that measures', { stack }, 'utils/storage/DB.ts:3:4'],
    ['the caller of skipped modules', { stack, skipPatterns: ['utils/storage'] }, 'message/drafts.ts:5:6'],
    ['unknown when all are skipped', { stack, skipPatterns: ['utils/', 'message/'] }, undefined],
    ['unknown without a stack', { stack: '' }, undefined],
  ])('is %s', (_name, options, callSite) => {
    expect(reporter.captureCallSite(options)).toBe(callSite);
  });
});

describe('events', () => {
  const sent: PerfEnvelope[] = [];
  beforeEach(() => {
    // Emptied in place, because the sender and the tests share this one array.
    sent.length = 0;
    // With direct submission off the queue refuses events, so what lands in `sent` came through
    // the sender.
    reporter.applyRemoteConfig({
      ...all,
      direct_submit_enabled: false,
      analytics_submit_enabled: true,
      max_events_per_minute: 30,
    });
    reporter.setSender((_name: string, event: PerfEnvelope) => sent.push(event));
  });

  test('a request is described without what names a person', () => {
    reporter.configure({ buildNumber: 88, appVersion: '1.0' });
    // 'ming' looks like no identifier and is replaced only because it follows 'user'; the last
    // segment is recognised as a long run of hexadecimal digits. Queries and fragments are cut
    // off. The version given with the request wins over the configured one.
    reporter.trackApiRequest({
      appVersion: '2.0',
      requestName: '/user/912000001/info?token=x',
      originalPath: '/user/912000001/info',
      url: 'https://api.test/v2/user/ming/photos/5f0000000000000000000001?phone=912000001#x',
      durationMs: 12.5,
      httpStatus: 404,
      code: '1005' as any,
      errorType: 'Network request failed',
      errorStage: 'somewhere',
      responseBody: 'four',
    });
    // Compared as JSON, the form in which the queue posts events: undefined members are gone.
    expect(JSON.parse(JSON.stringify(sent))).toEqual([
      {
        schemaVersion: 1,
        eventVersion: 1,
        platform: 'android',
        source: 'rn',
        eventName: 'perf_api_request',
        timestamp: Date.now(),
        sampleRate: 1,
        configVersion: 0,
        appVersion: '2.0',
        buildNumber: '88',
        requestName: '/user/{id}/info',
        originalPath: '/user/{id}/info',
        path: '/v2/user/{id}/photos/{id}',
        durationMs: 13,
        success: false,
        httpStatus: 404,
        code: 1005,
        errorType: 'network',
        errorStage: 'other',
        hasCache: false,
        responseSize: 4,
      },
    ]);
  });

  // The first key is the JSON text of a stored response, so its `api` address is reduced like any
  // other path. The others are sorted by prefix, by a telling word such as 'user_id' in either
  // case, or not at all.
  test.each([
    ['{"api":"https://api.test/user/5/gallery?x=1","body":{}}', 'api_cache', '/user/{id}/gallery'],
    ['SYSTEM_MESSAGE_5f00', 'user_scoped', 'user_scoped/{id}'],
    ['MYFIGHT_USER_ID', 'sensitive', 'sensitive'],
    ['LOGIN_TYPE', 'app_storage', 'opaque'],
  ])('the storage key %s is reported as %s', (key, keyCategory, keyTemplate) => {
    reporter.trackStorageOperation({ key, operation: 'get', success: true });
    expect(sent[0]).toMatchObject({ keyCategory, keyTemplate, operation: 'get', op: 'get' });
    expect(JSON.stringify(sent)).not.toContain(key);
  });

  // 'SQUARE_LIST2' falls to the token rule: eight or more characters with both a letter and a
  // digit. 'SQUARE_LIST' has no digit and stays. '%35%36' is decoded to '56' before it is tested.
  test.each([
    ['v2', 'v2'],
    ['SQUARE_LIST', 'SQUARE_LIST'],
    ['SQUARE_LIST2', '{id}'],
    ['+886 912-000', '{id}'],
    ['a@b.example', '{id}'],
    ['0190b3c4-1234-7abc-8def-0123456789ab', '{id}'],
    ['%35%36', '{id}'],
  ])('the request name %s is sent as %s', (requestName, name) => {
    reporter.trackApiRequest({ requestName });
    expect(sent[0]?.requestName).toBe(name);
  });

  test('sensitive names go at any depth, long values are cut', () => {
    const nested = { access_token: 'x', deep: [{ deviceId: 'x', kept: 1 }] };
    const many = Object.fromEntries(Array.from({ length: 50 }, (_, index) => [`p${index}`, index]));
    reporter.track('perf_x', {
      user_id: 'x',
      nested,
      list: Array(20).fill(1),
      text: 'y'.repeat(300),
      ...many,
    });
    expect(sent[0]).toMatchObject({
      nested: { deep: [{ kept: 1 }] },
      list: Array(10).fill(1),
      text: 'y'.repeat(200),
    });
    expect(JSON.stringify(sent)).not.toContain('"x"');
    // The limit of 40 is applied before sensitive names are removed, so `user_id` takes a place
    // too: four named members and p0 to p35 make 40, and p36 is cut.
    expect([sent[0]!.p35, sent[0]!.p36]).toEqual([35, undefined]);
  });

  test('gifts are reported for sampled traces only, other names not at all', () => {
    // There is no `durationMs`, so the duration comes from `startMs`: exactly 600, as the fake
    // clock stands still. Without either of them the step is refused below.
    const step = { perfSampled: true, traceId: 't', phase: 'start', startMs: Date.now() - 600 };
    const trace = { perfConfigGeneration: state().configGeneration, perfSampleValue: 0 };
    expect(reporter.trackGiftFlow({ ...step, ...trace, errorCode: 'E1' })).toBe(true);
    expect(sent[0]).toMatchObject({ eventName: 'perf_gift_flow', durationMs: 600, errorCode: 'non_numeric' });
    expect(reporter.trackGiftFlow({ ...step, ...trace, perfSampled: false })).toBe(false);
    expect(reporter.trackGiftFlow({ ...step, ...trace, startMs: undefined })).toBe(false);
    expect(reporter.track('other_event')).toBe(false);
  });

  test('nothing raises: not a broken sender, not properties that hold themselves', () => {
    const circular: Record<string, unknown> = {};
    // Cleaning such an object recurses until the stack overflows; the caller should see false and
    // no RangeError.
    circular.self = circular;
    expect(reporter.track('perf_x', circular)).toBe(false);
    reporter.setSender(() => {
      throw new Error('host');
    });
    expect(reporter.track('perf_x')).toBe(false);
  });
});

describe('sending', () => {
  // Installs `reply` as the server and returns a function that lists the `n` of the events in each
  // request so far: [[0, 1], [2]] stands for two batches.
  const answers = (reply: (call: HttpCall) => HttpReply | Promise<HttpReply>) => {
    const calls = installHttp(reply);
    return () => calls.map(({ body }) => body.events.map(({ n }: { n: number }) => n));
  };
  const track = (n: number) => reporter.track('perf_x', { n });
  // The interval is the shortest that the configuration allows and the event limit the highest.
  // The lifetime is the longest, so that the configuration doesn't run out while the clock is
  // moved ahead.
  const start = (config: object = {}) =>
    reporter.applyRemoteConfig({
      ...all,
      max_events_per_minute: 30,
      ttl_seconds: 86_400,
      flush_interval_ms: 10_000,
      ...config,
    });

  test('ten at a time, an interval apart, without anything that names the user', async () => {
    const batches = answers(() => ({ json: {} }));
    start();
    for (let n = 0; n < 12; n++) track(n);
    // Event 0 entered an empty queue and set the flush 10,000 ms ahead. One millisecond earlier
    // nothing may have left.
    await wait(9999);
    expect(batches()).toEqual([]);
    await wait(1);
    expect(batches()).toEqual([[0, 1, 2, 3, 4, 5, 6, 7, 8, 9]]);
    await wait(10_000);
    expect(batches()[1]).toEqual([10, 11]);
    // The queue is empty now, so no timer is left that could send a third batch.
    await wait(60_000);
    expect(batches()).toHaveLength(2);
  });

  test('a full queue drops its oldest event', async () => {
    let answer = (_: HttpReply) => {};
    // The test holds the answer's `resolve` and so decides when the first batch ends.
    const batches = answers(() => new Promise((resolve) => (answer = resolve)));
    start({ max_events_per_minute: 30 });
    track(-1);
    await wait(10_000); // a batch that doesn't end keeps the others waiting
    for (let n = 0; n < 101; n++) {
      // At most 30 events a minute are accepted, so a minute passes before each group of 30. Event
      // -1 is under way and not in the queue: of 0 to 100 the queue keeps 1 to 100.
      if (n % 30 === 0) await wait(60_000);
      track(n);
    }
    expect(state().queueSize).toBe(100);
    answer({ json: {} });
    await wait(10_000);
    expect(batches()[1]?.[0]).toBe(1);
  });

  test.each<HttpReply>([{ status: 500, text: '' }, 'offline'])(
    'three failures in a row pause it for five minutes: %j',
    async (failure) => {
      let reply = failure;
      // Reads the variable at each call, so that the server recovers when `reply` is changed
      // below.
      const batches = answers(() => reply);
      start();
      for (let n = 0; n < 3; n++) {
        track(n);
        await wait(10_000);
      }
      expect(state()).toMatchObject({ directSubmitPaused: true, queueSize: 0 });
      reply = { json: {} };
      expect(track(3)).toBe(false);
      // The third failure came at the very end of the last wait and started a pause of 300,000 ms.
      // One millisecond before its end events are still refused.
      await wait(299_999);
      expect(track(4)).toBe(false);
      await wait(1);
      expect(track(5)).toBe(true);
      await wait(10_000);
      expect(batches()).toEqual([[0], [1], [2], [5]]);
      expect(state().consecutiveSubmitFailures).toBe(0);
    },
  );

  test('an answer may bring a configuration; what waited under the old one is dropped', async () => {
    const batches = answers(() => ({ json: { data: { perf_reporting: { ...all, config_version: 2 } } } }));
    start({ config_version: 1 });
    // Events 0 to 9 leave in the first batch; 10 and 11 still wait when its answer brings version
    // 2, and are dropped.
    for (let n = 0; n < 12; n++) track(n);
    await wait(10_000);
    expect(state()).toMatchObject({ configVersion: 2, queueSize: 0 });
    await wait(60_000);
    expect(batches()).toHaveLength(1);
  });

  test('a batch cancelled by a new configuration does not count against it', async () => {
    // This answer never comes, so only a cancellation can end the batch.
    answers(() => new Promise(() => {}));
    start();
    track(1);
    await wait(10_000);
    expect(state().submitInFlight).toBe(true);
    start({ config_version: 5 });
    // Lets the cancellation reach `send`, which then clears the in-flight mark.
    await wait();
    expect(state()).toMatchObject({ submitInFlight: false, consecutiveSubmitFailures: 0 });
  });
});
