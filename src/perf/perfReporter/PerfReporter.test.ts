/*
 * Exercises a fresh PerfReporter in each test, with fake timers, an injected elapsed-time clock
 * and HTTP answers that the test installs. A test usually applies a raw configuration made of
 * `all` with single fields overridden, then tracks something or lets time pass. It judges the
 * outcome by return values, by the events given to the sender or by the bodies of posted batches.
 * Advancing the fake timers also moves Date.now and with it the injected clock, so expiry, limits
 * and flushes stay in step.
 */
import { type HttpCall, type HttpReply, installHttp, setPlatform } from '@/testing';
import type { PerfEnvelope } from './measurements';
import { PerfReporter } from './PerfReporter';

// Jest hoists this call above the imports, so the modules they load already get the test hosts;
// the other settings stay real.
jest.mock('@/settings', () => ({
  settings: {
    ...jest.requireActual('@/settings').settings,
    apiHosts: { URL_HOST_ZURI_RAVOZERI_ONLINE: 'https://api.test' },
    perfHosts: { production: 'https://perf.test', development: 'http://dev.test:81' },
  },
}));

/**
 * Repeats the production host of the mocked settings, so the two must change together.
 */
const EVENTS = 'https://perf.test/api/perf/events';
const DEV_EVENTS = 'http://dev.test:81/api/perf/events';
/** Everything is reported, to the server only. */
const all = { enabled: true, sample_rate: 1, healthy_sample_rate: 1, direct_submit_enabled: true };
/**
 * Brings no sampling decision of a trace, and five seconds count as slow: it is reported even
 * where the healthy rate is 0.
 */
const slow = { durationMs: 5000, perfSampled: undefined };

let reporter: PerfReporter;
let elapsed: () => number;
/**
 * Also lets promise callbacks run; with 0 it does so without moving the clock.
 */
const wait = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const state = () => reporter.runtimeConfigForTesting();

beforeEach(() => {
  // Comes first, so that the reporter and `start` below already use the fake clock.
  jest.useFakeTimers();
  setPlatform('android');
  reporter = new PerfReporter();
  const start = Date.now();
  // Starts at 1 and follows the fake clock: after wait(50) it gives 51.
  elapsed = () => Date.now() - start + 1;
  // Calls through the variable, so that a test which reassigns `elapsed` reaches the reporter that
  // is already set up.
  reporter.setElapsedRealtimeProviderForTesting(() => elapsed());
});
afterEach(() => {
  jest.useRealTimers();
  // Puts back Math.random, which the sampling tests replace.
  jest.restoreAllMocks();
});

describe('the server’s configuration', () => {
  // Numbers out of range are clamped here: a flush interval of 1 becomes 10 000 ms and 99 999
  // becomes 60 000, while a missing one gives 30 000. A healthy rate of 2 is cut to 1.
  test.each<[object, object]>([
    [{ sample_rate: 1 }, { enabled: true, sampleRate: 1, flushIntervalMs: 30_000, ttlSeconds: 600 }],
    [{ flush_interval_ms: 1 }, { flushIntervalMs: 10_000 }],
    [{ flush_interval_ms: 99_999 }, { flushIntervalMs: 60_000 }],
    [{ healthy_sample_rate: 2 }, { healthySampleRate: 1 }],
    [{ config_version: 4 }, { enabled: true, configVersion: 4 }],
  ])('%j is taken as %j', (raw, config) => {
    expect(reporter.normalizeRemoteConfig({ ...all, ...raw })).toMatchObject(config);
  });

  // These values void the whole configuration instead of being clamped. An explicit null differs
  // from a missing field: `ttl_seconds` null switches off, whereas its absence gives 600 seconds.
  // The version survives a bad neighbour, but becomes 0 when it is itself negative or a text.
  // Without direct submission there is no other channel here, because `all` does not enable
  // analytics.
  test.each<[object | null, number]>([
    [{ enabled: 'true' }, 7],
    [{ sample_rate: 0 }, 7],
    [{ sample_rate: 1.1 }, 7],
    [{ sample_rate: '1' }, 7],
    [{ direct_submit_enabled: false }, 7],
    [{ analytics_submit_enabled: 1 }, 7],
    [{ flush_interval_ms: 10_000.5 }, 7],
    [{ ttl_seconds: null }, 7],
    [{ config_version: -1 }, 0],
    [{ config_version: '7' }, 0],
    [null, 0],
  ])('%j switches telemetry off, version %d', (raw, configVersion) => {
    // The row is spread last so that it can override version 7; null is passed on as null.
    const config = reporter.normalizeRemoteConfig(raw && { ...all, config_version: 7, ...raw });
    expect(config).toMatchObject({
      enabled: false,
      sampleRate: 0,
      directSubmitEnabled: false,
      configVersion,
    });
  });

  test('a newer one replaces, the same renews, an older is ignored', () => {
    const listener = jest.fn();
    reporter.setRemoteConfigListener(listener);
    const apply = (config_version: number) =>
      reporter.applyVersionedRemoteConfig({ ...all, config_version }, { notify: true }).status;
    // Version 2 arrives after 3 and is ignored without a call of the listener. The renewal with 3
    // does call it, hence 3, 3, 4 below.
    expect([apply(3), apply(2), apply(3), apply(4)]).toEqual(['replaced', 'ignored', 'renewed', 'replaced']);
    expect(listener.mock.calls.map(([raw]) => raw.config_version)).toEqual([3, 3, 4]);
  });

  test('it ends when its time is up, and a renewal does not bring it back', async () => {
    reporter.applyRemoteConfig({ ...all, ttl_seconds: 60 });
    await wait(50_000);
    // Renewed at 50 s for another 60 s, so the end moves from 60 s to 110 s: at 109.999 s a trace
    // is still sampled, one millisecond later it is not.
    reporter.applyVersionedRemoteConfig({ ...all, ttl_seconds: 60 });
    await wait(59_999);
    expect(reporter.beginTrace().sampled).toBe(true);
    await wait(1);
    expect(reporter.beginTrace().sampled).toBe(false);
    // The status is still "renewed" because the version is 0 again, but what has expired stays off
    // until version 1 replaces it.
    expect(reporter.applyVersionedRemoteConfig(all).status).toBe('renewed');
    expect(reporter.beginTrace().sampled).toBe(false);
    reporter.applyVersionedRemoteConfig({ ...all, config_version: 1 });
    expect(reporter.beginTrace().sampled).toBe(true);
  });

  test('a clock that goes backwards switches telemetry off until the next configuration', () => {
    reporter.applyRemoteConfig(all);
    const now = elapsed();
    // One millisecond less than the last reading is enough. Setting the clock right again does not
    // help; telemetry returns with the next applied configuration.
    elapsed = () => now - 1;
    expect(reporter.beginTrace().sampled).toBe(false);
    elapsed = () => now;
    expect(reporter.beginTrace().sampled).toBe(false);
    reporter.applyRemoteConfig(all);
    expect(reporter.beginTrace().sampled).toBe(true);
  });

  // The configuration may lie under `data` or at the top of the answer. Code 1001, a list in its
  // place, status 500, a body that is not JSON and a lost connection all resolve to false instead
  // of rejecting.
  test.each<[HttpReply, boolean]>([
    [{ json: { code: 1000, data: { perf_reporting: all } } }, true],
    [{ json: { perf_reporting: all } }, true],
    [{ json: { code: 1001, data: { perf_reporting: all } } }, false],
    [{ json: { perf_reporting: [all] } }, false],
    [{ status: 500, json: { perf_reporting: all } }, false],
    [{ text: 'no json' }, false],
    ['offline', false],
  ])('asked for at the start, %j switches it on: %s', async (reply, isOn) => {
    const calls = installHttp(() => reply);
    // Starting the fetch sets this configuration aside at once, so nothing is sampled while the
    // answer is awaited. Version 9 no longer counts either: the answer, which has version 0, is
    // accepted.
    reporter.applyRemoteConfig({ ...all, config_version: 9 });
    const fetched = reporter.fetchInitialRemoteConfig();
    expect(reporter.beginTrace().sampled).toBe(false);
    expect(await fetched).toBe(isOn);
    expect(reporter.beginTrace().sampled).toBe(isOn);
    expect(calls).toMatchObject([
      {
        method: 'GET',
        url: 'https://perf.test/api/perf/config?platform=rn',
        headers: { Accept: 'application/json' },
      },
    ]);
  });

  test('a late first answer does not undo a newer configuration', async () => {
    installHttp(() => ({ json: { perf_reporting: { ...all, config_version: 1 } } }));
    const fetched = reporter.fetchInitialRemoteConfig();
    // Applied while the request is still open, so the answer with version 1 finds version 2 in
    // force and loses.
    reporter.applyVersionedRemoteConfig({ ...all, config_version: 2 });
    expect(await fetched).toBe(false);
    expect(state().configVersion).toBe(2);
  });

  test('local settings hold without end, and void what was measured before', () => {
    // Local values are clamped too: the rate 5 to 1, the threshold of 1 ms to 100 ms. Unlike a
    // server's configuration, they have no expiry.
    reporter.configure({ directSubmitEnabled: true, sampleRate: 5, apiSlowThresholdMs: 1 });
    expect(state()).toMatchObject({
      sampleRate: 1,
      apiSlowThresholdMs: 100,
      configExpiresAtMs: Number.POSITIVE_INFINITY,
    });
    const { generation } = reporter.beginTrace();
    // An app version does not change what is measured, so the generation stays and running traces
    // remain valid.
    reporter.configure({ appVersion: '2' });
    expect(state().configGeneration).toBe(generation);
    // Raises the generation by one although the value is no boolean and telemetry stays enabled.
    reporter.configure({ enabled: 'yes' as any });
    expect(state()).toMatchObject({ enabled: true, configGeneration: generation + 1 });
  });
});

test.each<[unknown, string | undefined]>([
  ['https://api.test', EVENTS],
  [' https://api.test// ', EVENTS],
  ['https://API.test', DEV_EVENTS],
  ['http://192.168.1.2', DEV_EVENTS],
  ['', undefined],
  [7, undefined],
])('an app on the API host %j reports to %s', (host, serverUrl) => {
  expect(reporter.readLaunchConfigFromProps({ host })).toEqual(serverUrl ? { serverUrl } : {});
  reporter.configureDefaultServerSubmission(host);
  // The two rows without an address fall back to the production server here.
  expect(reporter.configUrlForServer()).toContain(serverUrl === DEV_EVENTS ? 'dev.test' : 'perf.test');
  // A server address from local settings does not move the request for the configuration to that
  // host.
  reporter.configure({ serverUrl: 'https://evil.example' });
  expect(reporter.configUrlForServer()).not.toContain('evil');
});

describe('sampling', () => {
  // Fixes the random number, so that the sampling decision of a trace can be foretold.
  const draw = (value: number) => jest.spyOn(Math, 'random').mockReturnValue(value);
  /** A request's trace with this draw, and whether each outcome is reported. */
  const outcomes = (value: number) => {
    draw(value);
    const { sampled, generation, sampleValue, traceId } = reporter.beginTrace('api');
    const trace = {
      perfSampled: sampled,
      perfConfigGeneration: generation,
      perfSampleValue: sampleValue,
      traceId,
    };
    // An ordinary, a failed and a slow request share the trace's one draw, so only their outcome
    // decides between the two rates.
    return [{ success: true }, { success: false }, { success: true, durationMs: 1500 }].map((outcome) =>
      reporter.trackApiRequest({ ...trace, ...outcome }),
    );
  };

  test('slow and failed work has one rate, ordinary work another', () => {
    reporter.applyRemoteConfig({ ...all, sample_rate: 0.5, healthy_sample_rate: 0.1 });
    installHttp(() => ({ json: {} }));
    // The draw must be below the rate. 0.05 is below both 0.1 and 0.5; 0.3 is below 0.5 only,
    // which leaves failed and slow work; 0.5 is not below 0.5, so nothing is reported.
    expect(outcomes(0.05)).toEqual([true, true, true]);
    expect(outcomes(0.3)).toEqual([false, true, true]);
    expect(outcomes(0.5)).toEqual([false, false, false]);
  });

  test('a trace from before a change of the configuration reports nothing', () => {
    installHttp(() => ({ json: {} }));
    reporter.applyRemoteConfig(all);
    const { generation, traceId } = reporter.beginTrace('api');
    const measured = {
      perfSampled: true,
      perfConfigGeneration: generation,
      traceId,
      ...{ durationMs: 9999 },
    };
    expect(reporter.trackApiRequest(measured)).toBe(true);
    // Applying even the same values begins a new generation, and the measurement still carries the
    // old one.
    reporter.applyRemoteConfig(all);
    expect(reporter.trackApiRequest(measured)).toBe(false);
  });

  test('six events a minute; refused ones spend nothing', async () => {
    installHttp(() => ({ json: {} }));
    reporter.applyRemoteConfig({ ...all, healthy_sample_rate: 0, ttl_seconds: 6000 });
    const send = (count: number, request: object) =>
      Array.from({ length: count }, () => reporter.trackApiRequest(request)).filter(Boolean).length;
    // Twenty healthy requests are refused by the rate of 0 and use up none of the six places,
    // which the slow ones below then fill.
    expect(send(20, { success: true })).toBe(0);
    expect(send(20, slow)).toBe(6);
    // The six were spent at the same moment, so their places come free together after exactly 60
    // 000 ms.
    await wait(59_999);
    expect(send(1, slow)).toBe(0);
    await wait(1);
    expect(send(20, slow)).toBe(6);
  });
});

describe('the call site', () => {
  // Innermost frame first. The reporter's own frame is passed over, and the result drops
  // everything up to "src/" as well as the function's name.
  const stack = [
    'Error',
    '    at beginTrace (/app/src/perf/perfReporter/PerfReporter.ts:1:2)',
    '    at put (/app/src/utils/storage/DB.ts:3:4)',
    '    at async saveDraft (/app/src/message/drafts.ts:5:6)',
  ].join('\n');
  // Skipping "utils/storage" passes over the DB.ts frame, so its async caller is named. When no
  // frame is left, the result is undefined rather than a guess.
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
    // With direct submission off and analytics on, events reach the sender set below and can be
    // read at once, without waiting for a flush.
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
    // The event's own version 2.0 wins over the configured 1.0. The duration 12.5 is rounded to
    // 13, the code becomes a number, the unlisted stage becomes "other", and of the body only its
    // length of 4 is kept. With no `success` given, this request counts as failed.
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
    // The comparison is exact, so a further field would fail it: this also shows that the full
    // address, its query and the body's text are not sent.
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

  // A cache key that is JSON text yields its API path with ids replaced and the query removed; the
  // others yield a fixed word, with "/{id}" for a key that belongs to a user.
  test.each([
    ['{"api":"https://api.test/user/5/gallery?x=1","body":{}}', 'api_cache', '/user/{id}/gallery'],
    ['SYSTEM_MESSAGE_5f00', 'user_scoped', 'user_scoped/{id}'],
    ['MYFIGHT_USER_ID', 'sensitive', 'sensitive'],
    ['LOGIN_TYPE', 'app_storage', 'opaque'],
  ])('the storage key %s is reported as %s', (key, keyCategory, keyTemplate) => {
    reporter.trackStorageOperation({ key, operation: 'get', success: true });
    // The operation goes out under two names, `operation` and `op`.
    expect(sent[0]).toMatchObject({ keyCategory, keyTemplate, operation: 'get', op: 'get' });
    expect(JSON.stringify(sent)).not.toContain(key);
  });

  // A digit is enough to have SQUARE_LIST2 replaced, while a bare version such as v2 stays. Phone
  // numbers, mail addresses, UUIDs and percent-encoded names are replaced whole.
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
    // Gives p0 to p49, more properties than one event keeps.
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
    // Every sensitive field holds "x", so one survivor at any depth would show. The quotes are
    // needed because the event's name contains an x too.
    expect(JSON.stringify(sent)).not.toContain('"x"');
    // Four properties come before p0, so p35 is the fortieth passed in and the last one kept.
    expect([sent[0]!.p35, sent[0]!.p36]).toEqual([35, undefined]);
  });

  test('gifts are reported for sampled traces only, other names not at all', () => {
    // No duration is given: it is reckoned from `startMs`, and since the fake clock stands still
    // it is exactly 600.
    const step = { perfSampled: true, traceId: 't', phase: 'start', startMs: Date.now() - 600 };
    const trace = { perfConfigGeneration: state().configGeneration, perfSampleValue: 0 };
    expect(reporter.trackGiftFlow({ ...step, ...trace, errorCode: 'E1' })).toBe(true);
    expect(sent[0]).toMatchObject({ eventName: 'perf_gift_flow', durationMs: 600, errorCode: 'non_numeric' });
    // Neither an unsampled trace nor a step without its start is reported.
    expect(reporter.trackGiftFlow({ ...step, ...trace, perfSampled: false })).toBe(false);
    expect(reporter.trackGiftFlow({ ...step, ...trace, startMs: undefined })).toBe(false);
    // Refused for its name, which lacks the "perf_" that the accepted events here begin with.
    expect(reporter.track('other_event')).toBe(false);
  });

  test('nothing raises: not a broken sender, not properties that hold themselves', () => {
    const circular: Record<string, unknown> = {};
    // Cannot be turned into JSON; the caller gets false instead of an exception.
    circular.self = circular;
    expect(reporter.track('perf_x', circular)).toBe(false);
    reporter.setSender(() => {
      throw new Error('host');
    });
    // The event itself is fine, but false tells that the sender failed.
    expect(reporter.track('perf_x')).toBe(false);
  });
});

describe('sending', () => {
  const answers = (reply: (call: HttpCall) => HttpReply | Promise<HttpReply>) => {
    const calls = installHttp(reply);
    // Reads the calls anew each time, giving one list of `n` values per posted batch, such as [[0,
    // 1], [2]].
    return () => calls.map(({ body }) => body.events.map(({ n }: { n: number }) => n));
  };
  const track = (n: number) => reporter.track('perf_x', { n });
  // The configuration lasts a day, so that it does not expire during the long waits, and events
  // may be flushed every 10 seconds.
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
    // Twelve events need two batches: 0 to 9 go at 10 s, 10 and 11 at 20 s. After that the queue
    // is empty and no request is made.
    for (let n = 0; n < 12; n++) track(n);
    await wait(9999);
    expect(batches()).toEqual([]);
    await wait(1);
    expect(batches()).toEqual([[0, 1, 2, 3, 4, 5, 6, 7, 8, 9]]);
    await wait(10_000);
    expect(batches()[1]).toEqual([10, 11]);
    await wait(60_000);
    expect(batches()).toHaveLength(2);
  });

  test('a full queue drops its oldest event', async () => {
    // Replaced when the request is made; calling it then lets the hanging batch end.
    let answer = (_: HttpReply) => {};
    const batches = answers(() => new Promise((resolve) => (answer = resolve)));
    start({ max_events_per_minute: 30 });
    track(-1);
    await wait(10_000); // a batch that doesn't end keeps the others waiting
    for (let n = 0; n < 101; n++) {
      // Only 30 events a minute are accepted, so a minute passes before each group of 30;
      // otherwise later ones would be refused and the queue would not fill.
      if (n % 30 === 0) await wait(60_000);
      track(n);
    }
    expect(state().queueSize).toBe(100);
    answer({ json: {} });
    await wait(10_000);
    // The batch with -1 is under way and not counted in the queue. Of 0 to 100, that is 101
    // events, the 0 had to go, so the next batch begins with 1.
    expect(batches()[1]?.[0]).toBe(1);
  });

  test.each<HttpReply>([{ status: 500, text: '' }, 'offline'])(
    'three failures in a row pause it for five minutes: %j',
    async (failure) => {
      // Read at each request, so that assigning it later lets the server recover.
      let reply = failure;
      const batches = answers(() => reply);
      start();
      for (let n = 0; n < 3; n++) {
        track(n);
        await wait(10_000);
      }
      // Failures came at 10, 20 and 30 s. A failed batch is not put back, which is why the queue
      // is empty.
      expect(state()).toMatchObject({ directSubmitPaused: true, queueSize: 0 });
      reply = { json: {} };
      // The server would answer again, but while the pause lasts events are refused, not kept for
      // later.
      expect(track(3)).toBe(false);
      await wait(299_999);
      expect(track(4)).toBe(false);
      await wait(1);
      expect(track(5)).toBe(true);
      await wait(10_000);
      // 0 to 2 were sent once and not repeated; 3 and 4 fell into the pause.
      expect(batches()).toEqual([[0], [1], [2], [5]]);
      expect(state().consecutiveSubmitFailures).toBe(0);
    },
  );

  test('an answer may bring a configuration; what waited under the old one is dropped', async () => {
    const batches = answers(() => ({ json: { data: { perf_reporting: { ...all, config_version: 2 } } } }));
    start({ config_version: 1 });
    // The first ten go out, and the answer replaces version 1 by 2. Events 10 and 11 were still
    // waiting and are dropped, so no second batch follows.
    for (let n = 0; n < 12; n++) track(n);
    await wait(10_000);
    expect(state()).toMatchObject({ configVersion: 2, queueSize: 0 });
    await wait(60_000);
    expect(batches()).toHaveLength(1);
  });

  test('a batch cancelled by a new configuration does not count against it', async () => {
    // Never settles, so only the new configuration can end the batch.
    answers(() => new Promise(() => {}));
    start();
    track(1);
    await wait(10_000);
    expect(state().submitInFlight).toBe(true);
    start({ config_version: 5 });
    // Lets the cancelled request's promise callbacks run before the state is read.
    await wait();
    expect(state()).toMatchObject({ submitInFlight: false, consecutiveSubmitFailures: 0 });
  });
});
