/*
 * Drives one shared reporter through its public methods and checks what it then lets through, with
 * HTTP answers stubbed and time moved by Jest's fake timers. A test first applies a configuration,
 * then takes a trace or tracks a request, and reads the outcome from the returned booleans or the
 * runtime snapshot. Because the reporter keeps its generation, version and event budget between
 * calls, the order of calls within a test is part of what is tested.
 */
import { type HttpReply, installHttp } from '@/testing';
import { all, clock, reporter } from '@/testing/perf';

// Only the hosts are replaced; the remaining settings stay real. The first API host is the one
// paired with the production telemetry host in the address table below.
jest.mock('@/constants/settings', () => ({
  settings: {
    ...jest.requireActual('@/constants/settings').settings,
    apiHosts: { URL_HOST_ZURI_RAVOZERI_ONLINE: 'https://api.test' },
    perfHosts: { production: 'https://perf.test', development: 'http://dev.test:81' },
  },
}));

const EVENTS = 'https://perf.test/api/perf/events';
const DEV_EVENTS = 'http://dev.test:81/api/perf/events';
/**
 * With `perfSampled` undefined the request belongs to no trace, so it passes the early refusal
 * that `false` meets and gets its own random draw when tracked.
 */
const slow = { durationMs: 5000, perfSampled: undefined };

const wait = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const state = () => reporter.runtimeConfigForTesting();

describe('the server’s configuration', () => {
  // Numbers out of range are pulled to the nearest bound instead of voiding the configuration: a
  // flush interval of 1 becomes 10,000 and 99,999 becomes 60,000.
  test.each<[object, object]>([
    [{ sample_rate: 1 }, { enabled: true, sampleRate: 1, flushIntervalMs: 30_000, ttlSeconds: 600 }],
    [{ flush_interval_ms: 1 }, { flushIntervalMs: 10_000 }],
    [{ flush_interval_ms: 99_999 }, { flushIntervalMs: 60_000 }],
    [{ healthy_sample_rate: 2 }, { healthySampleRate: 1 }],
    [{ config_version: 4 }, { enabled: true, configVersion: 4 }],
  ])('%j is taken as %j', (raw, config) => {
    expect(reporter.normalizeRemoteConfig({ ...all, ...raw })).toMatchObject(config);
  });

  // Here one bad field turns the whole configuration off. A valid version survives this, so later
  // versions are still compared with 7; an unusable version counts as 0.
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
    expect([apply(3), apply(2), apply(3), apply(4)]).toEqual(['replaced', 'ignored', 'renewed', 'replaced']);
    // The ignored version 2 returns before the listener is told, while the renewal with version 3
    // does reach it.
    expect(listener.mock.calls.map(([raw]) => raw.config_version)).toEqual([3, 3, 4]);
  });

  test('it ends when its time is up, and a renewal does not bring it back', async () => {
    reporter.applyRemoteConfig({ ...all, ttl_seconds: 60 });
    await wait(50_000);
    // The same version renews at 50,000 ms, which moves the end from 60,000 to 110,000 ms. The
    // trace at 109,999 is still sampled, the one at 110,000 no longer.
    reporter.applyVersionedRemoteConfig({ ...all, ttl_seconds: 60 });
    await wait(59_999);
    expect(reporter.beginTrace().sampled).toBe(true);
    await wait(1);
    expect(reporter.beginTrace().sampled).toBe(false);
    // Expiry leaves the version in place but clears the enabled flag. An equal version only
    // changes the lifetime, and a disabled configuration gets none, so it takes a higher version
    // to switch on again.
    expect(reporter.applyVersionedRemoteConfig(all).status).toBe('renewed');
    expect(reporter.beginTrace().sampled).toBe(false);
    reporter.applyVersionedRemoteConfig({ ...all, config_version: 1 });
    expect(reporter.beginTrace().sampled).toBe(true);
  });

  test('a clock that goes backwards switches telemetry off until the next configuration', () => {
    reporter.applyRemoteConfig(all);
    const now = clock.elapsed();
    clock.elapsed = () => now - 1;
    expect(reporter.beginTrace().sampled).toBe(false);
    // A good reading alone changes nothing, since the backward step has already switched the
    // configuration off. Applying one clears the broken mark and reads the clock anew.
    clock.elapsed = () => now;
    expect(reporter.beginTrace().sampled).toBe(false);
    reporter.applyRemoteConfig(all);
    expect(reporter.beginTrace().sampled).toBe(true);
  });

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
    reporter.applyRemoteConfig({ ...all, config_version: 9 });
    const fetched = reporter.fetchInitialRemoteConfig();
    // The fetch voids version 9 before its first await, so this holds even though the answer is
    // not in yet.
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
    // This moves the generation on while the request is under way. The answer is therefore judged
    // by version, and 1 against 2 is ignored; with an unchanged generation it would have replaced
    // the configuration.
    reporter.applyVersionedRemoteConfig({ ...all, config_version: 2 });
    expect(await fetched).toBe(false);
    expect(state().configVersion).toBe(2);
  });

  test('local settings hold without end, and void what was measured before', () => {
    reporter.configure({ directSubmitEnabled: true, sampleRate: 5, apiSlowThresholdMs: 1 });
    expect(state()).toMatchObject({
      sampleRate: 1,
      apiSlowThresholdMs: 100,
      configExpiresAtMs: Number.POSITIVE_INFINITY,
    });
    const { generation } = reporter.beginTrace();
    reporter.configure({ appVersion: '2' });
    expect(state().configGeneration).toBe(generation);
    // The value is not a boolean and is dropped, yet the mere presence of a sampling field starts
    // a new generation. `appVersion` above is no such field, so it leaves traces valid.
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
  expect(reporter.configUrlForServer()).toContain(serverUrl === DEV_EVENTS ? 'dev.test' : 'perf.test');
  reporter.configure({ serverUrl: 'https://evil.example' });
  expect(reporter.configUrlForServer()).not.toContain('evil');
});

describe('sampling', () => {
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
    return [{ success: true }, { success: false }, { success: true, durationMs: 1500 }].map((outcome) =>
      reporter.trackApiRequest({ ...trace, ...outcome }),
    );
  };

  test('slow and failed work has one rate, ordinary work another', () => {
    reporter.applyRemoteConfig({ ...all, sample_rate: 0.5, healthy_sample_rate: 0.1 });
    installHttp(() => ({ json: {} }));
    // The draw made at the start is compared again with the rate of the outcome's class. 0.05 is
    // below both rates; 0.3 is below 0.5 only, so the quick success is dropped; 0.5 is not below
    // 0.5, so the trace is refused at its start. The five events sent fit into one minute's budget
    // of six.
    expect(outcomes(0.05)).toEqual([true, true, true]);
    expect(outcomes(0.3)).toEqual([false, true, true]);
    expect(outcomes(0.5)).toEqual([false, false, false]);
  });

  test('a trace from before a change of the configuration reports nothing', () => {
    installHttp(() => ({ json: {} }));
    reporter.applyRemoteConfig(all);
    const { generation, traceId } = reporter.beginTrace('api');
    // Without a sample value a sampled trace passes at any rate, which leaves the generation to
    // decide. Applying the same configuration again without the version policy is enough to change
    // it.
    const measured = {
      perfSampled: true,
      perfConfigGeneration: generation,
      traceId,
      ...{ durationMs: 9999 },
    };
    expect(reporter.trackApiRequest(measured)).toBe(true);
    reporter.applyRemoteConfig(all);
    expect(reporter.trackApiRequest(measured)).toBe(false);
  });

  test('six events a minute; refused ones spend nothing', async () => {
    installHttp(() => ({ json: {} }));
    reporter.applyRemoteConfig({ ...all, healthy_sample_rate: 0, ttl_seconds: 6000 });
    const send = (count: number, request: object) =>
      Array.from({ length: count }, () => reporter.trackApiRequest(request)).filter(Boolean).length;
    expect(send(20, { success: true })).toBe(0);
    expect(send(20, slow)).toBe(6);
    // An event counts until it is a full 60,000 ms old, so at 59,999 the six still fill the budget
    // and one millisecond later all of them drop out together.
    await wait(59_999);
    expect(send(1, slow)).toBe(0);
    await wait(1);
    expect(send(20, slow)).toBe(6);
  });
});
