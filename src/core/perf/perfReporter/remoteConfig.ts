import { clamp, isRecord } from '@/core/utils/values';

/** What telemetry may do, as the server orders it. */
export interface PerfRemoteConfig {
  enabled: boolean;
  /** share of the slow and failed measurements that is reported */
  sampleRate: number;
  /** send events to the native host's analytics */
  analyticsSubmitEnabled: boolean;
  /** send events to the telemetry server */
  directSubmitEnabled: boolean;
  /** least time between two batches */
  flushIntervalMs: number;
  maxEventsPerMinute: number;
  /** share of the ordinary measurements that is reported */
  healthySampleRate: number;
  apiSlowThresholdMs: number;
  storageSlowThresholdMs: number;
  giftSlowThresholdMs: number;
  /** this many failed batches in a row pause sending to the telemetry server for `submitPauseMs` */
  submitFailureThreshold: number;
  submitPauseMs: number;
  /** how long the configuration holds without being renewed */
  ttlSeconds: number;
  /** orders the configurations */
  configVersion: number;
}

/** [value when missing, least, greatest] */
type Range = readonly [absent: number, least: number, greatest: number];

const wholeNumbers = {
  flushIntervalMs: ['flush_interval_ms', [30_000, 10_000, 60_000]],
  maxEventsPerMinute: ['max_events_per_minute', [6, 1, 30]],
  apiSlowThresholdMs: ['api_slow_threshold_ms', [1500, 100, 60_000]],
  storageSlowThresholdMs: ['storage_slow_threshold_ms', [200, 10, 60_000]],
  giftSlowThresholdMs: ['gift_slow_threshold_ms', [500, 50, 60_000]],
  submitFailureThreshold: ['submit_failure_threshold', [3, 1, 10]],
  submitPauseMs: ['submit_pause_ms', [300_000, 30_000, 3_600_000]],
  ttlSeconds: ['ttl_seconds', [600, 60, 86_400]],
} as const satisfies Partial<Record<keyof PerfRemoteConfig, readonly [key: string, range: Range]>>;

type WholeNumberField = keyof typeof wholeNumbers;
const wholeNumberFields = Object.keys(wholeNumbers) as WholeNumberField[];

const rangeOf = (field: WholeNumberField): Range => wholeNumbers[field][1];

export const clampField = (field: WholeNumberField, value: number) => {
  const [, least, greatest] = rangeOf(field);
  return clamp(value, least, greatest);
};

const defaults = Object.fromEntries(wholeNumberFields.map((field) => [field, rangeOf(field)[0]])) as Pick<
  PerfRemoteConfig,
  WholeNumberField
>;

/** Telemetry that reports nothing. */
const disabled = (configVersion = 0): PerfRemoteConfig => ({
  enabled: false,
  sampleRate: 0,
  analyticsSubmitEnabled: false,
  directSubmitEnabled: false,
  ...defaults,
  healthySampleRate: 0,
  configVersion,
});

/** Before anything is configured: nowhere to send to, so nothing is measured. */
export const configAtLoad: PerfRemoteConfig = { ...disabled(), enabled: true, sampleRate: 0.1 };

class Malformed extends Error {}

/** The server's `perf_reporting` object. Whatever is malformed in it switches telemetry off. */
export function normalizeRemoteConfig(raw: unknown): PerfRemoteConfig {
  if (!isRecord(raw)) return disabled();
  const version = Object.hasOwn(raw, 'config_version') ? raw.config_version : 0;
  if (!Number.isSafeInteger(version) || (version as number) < 0) return disabled();
  const configVersion = version as number;
  if (raw.enabled !== true) return disabled(configVersion);
  try {
    return { ...readEnabled(raw), configVersion };
  } catch (error) {
    if (error instanceof Malformed) return disabled(configVersion);
    throw error;
  }
}

function readEnabled(raw: Record<string, unknown>): Omit<PerfRemoteConfig, 'configVersion'> {
  const sampleRate = raw.sample_rate;
  if (typeof sampleRate !== 'number' || !(sampleRate > 0 && sampleRate <= 1)) throw new Malformed();
  const analyticsSubmitEnabled = readFlag(raw.analytics_submit_enabled);
  const directSubmitEnabled = readFlag(raw.direct_submit_enabled);
  if (!analyticsSubmitEnabled && !directSubmitEnabled) throw new Malformed();

  const healthy = raw.healthy_sample_rate ?? 0;
  if (raw.healthy_sample_rate === null || !Number.isFinite(healthy)) throw new Malformed();

  const numbers = { ...defaults };
  for (const field of wholeNumberFields) {
    const value = raw[wholeNumbers[field][0]];
    if (value === undefined) continue;
    if (!Number.isSafeInteger(value)) throw new Malformed();
    numbers[field] = clampField(field, value as number);
  }
  return {
    enabled: true,
    sampleRate,
    analyticsSubmitEnabled,
    directSubmitEnabled,
    ...numbers,
    healthySampleRate: clamp(healthy as number, 0, 1),
  };
}

function readFlag(value: unknown): boolean {
  if (value === undefined) return false;
  if (typeof value !== 'boolean') throw new Malformed();
  return value;
}
