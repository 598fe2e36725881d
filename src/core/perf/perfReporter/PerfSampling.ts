import { clamp, isRecord } from '@/core/utils/values';
import type { ElapsedClock } from './ElapsedClock';
import { clampField, configAtLoad, normalizeRemoteConfig, type PerfRemoteConfig } from './remoteConfig';

/** What a measurement brings along for the decision whether it is sent. */
export interface SamplingOptions {
  /** It belongs to a trace that was sampled at its start. */
  forceSampled?: boolean;
  configGeneration?: number;
  /** the random draw of its trace */
  sampleValue?: number;
  /** the rate of its class: slow and failed, or ordinary */
  effectiveSampleRate?: number;
}

export interface ApplyRemoteConfigResult {
  config: PerfRemoteConfig;
  status: 'ignored' | 'renewed' | 'replaced';
}

interface ApplyOptions {
  /** Ignore older versions; let an equal one only renew the lifetime. */
  versionPolicy?: boolean;
  /** Tell the listener. */
  notify?: boolean;
}

const WINDOW = 60_000;

const flags = ['enabled', 'analyticsSubmitEnabled', 'directSubmitEnabled'] as const;
const rates = ['sampleRate', 'healthySampleRate'] as const;
const limits = [
  'apiSlowThresholdMs',
  'storageSlowThresholdMs',
  'giftSlowThresholdMs',
  'submitFailureThreshold',
  'submitPauseMs',
] as const;

export type LocalConfig = Partial<
  Pick<PerfRemoteConfig, (typeof flags)[number] | (typeof rates)[number] | (typeof limits)[number]>
>;

/**
 * The configuration in force, how long it holds, and which events it lets through.
 *
 * Everything that outlives a call (a trace, a timer, a batch) remembers the generation it was made under
 * and is void once that has moved on.
 */
export class PerfSampling {
  config: PerfRemoteConfig = { ...configAtLoad };
  generation = 0;
  /** A reading of the elapsed clock; 0 when no lifetime runs, infinite for a local configuration. */
  expiresAt = 0;
  /** When the events of the last minute were let through. */
  sentAt: number[] = [];

  private wasRemote = false;
  private expiryTimer: ReturnType<typeof setTimeout> | undefined;
  private listener: ((raw: unknown) => void) | undefined;

  /** `onVoid` drops the events made under the former configuration. */
  constructor(
    private readonly clock: ElapsedClock,
    private readonly onVoid: () => void,
  ) {}

  get hasExpiryTimer(): boolean {
    return this.expiryTimer !== undefined;
  }

  setListener(listener: unknown): void {
    this.listener = typeof listener === 'function' ? (listener as (raw: unknown) => void) : undefined;
  }

  /** Whether anything may be reported now; ends a configuration whose time is up. */
  isActive(): boolean {
    const { enabled, sampleRate, analyticsSubmitEnabled, directSubmitEnabled } = this.config;
    if (!enabled || sampleRate <= 0 || !(analyticsSubmitEnabled || directSubmitEnabled)) return false;
    const now = this.clock.now();
    if (!this.clock.isBroken && now < this.expiresAt) return true;
    this.switchOff();
    return false;
  }

  switchOff(): void {
    this.stopExpiry();
    this.config = {
      ...this.config,
      enabled: false,
      sampleRate: 0,
      analyticsSubmitEnabled: false,
      directSubmitEnabled: false,
    };
    this.expiresAt = 0;
    this.generation += 1;
    this.onVoid();
  }

  apply(raw: unknown, { versionPolicy = false, notify = false }: ApplyOptions = {}): ApplyRemoteConfigResult {
    let incoming = normalizeRemoteConfig(raw);
    this.clock.isBroken = false;
    const now = this.clock.now();
    if (this.clock.isBroken) incoming = normalizeRemoteConfig(undefined);

    const age = versionPolicy && this.wasRemote ? incoming.configVersion - this.config.configVersion : 1;
    if (age < 0) return { config: { ...this.config }, status: 'ignored' };
    if (age === 0) this.renew(incoming.ttlSeconds, now);
    else this.replace(incoming, now);
    if (notify) this.tellListener(raw);
    return { config: { ...this.config }, status: age === 0 ? 'renewed' : 'replaced' };
  }

  /** Settings of this device; they hold until a remote configuration replaces them. */
  configure(given: LocalConfig): boolean {
    const next = { ...this.config };
    for (const flag of flags) if (typeof given[flag] === 'boolean') next[flag] = given[flag];
    for (const rate of rates) if (isNumber(given[rate])) next[rate] = clamp(given[rate], 0, 1);
    for (const limit of limits) if (isNumber(given[limit])) next[limit] = clampField(limit, given[limit]);
    if (![...flags, ...rates, ...limits].some((name) => name in given)) return false;
    this.stopExpiry();
    this.config = next;
    this.expiresAt = Number.POSITIVE_INFINITY;
    this.generation += 1;
    this.sentAt = [];
    this.onVoid();
    return true;
  }

  shouldSend({ forceSampled, sampleValue, effectiveSampleRate }: SamplingOptions): boolean {
    if (!this.isActive()) return false;
    const rate = isNumber(effectiveSampleRate) ? clamp(effectiveSampleRate, 0, 1) : this.config.sampleRate;
    if (forceSampled) return !isNumber(sampleValue) || sampleValue < rate;
    return Math.random() < rate;
  }

  matchesCurrentGeneration({ forceSampled, configGeneration }: SamplingOptions): boolean {
    return !forceSampled || configGeneration === this.generation;
  }

  /** Counts one event of the minute's budget; false when that is spent. */
  consumeEventBudget(): boolean {
    const now = this.clock.now();
    if (this.clock.isBroken) {
      this.switchOff();
      return false;
    }
    this.sentAt = this.sentAt.filter((time) => time > now - WINDOW);
    if (this.sentAt.length >= this.config.maxEventsPerMinute) return false;
    this.sentAt.push(now);
    return true;
  }

  private renew(ttlSeconds: number, now: number): void {
    this.config = { ...this.config, ttlSeconds };
    this.startLifetime(now);
  }

  private replace(config: PerfRemoteConfig, now: number): void {
    this.generation += 1;
    this.onVoid();
    this.config = config;
    this.wasRemote = true;
    this.startLifetime(now);
  }

  private startLifetime(now: number): void {
    this.stopExpiry();
    if (!this.config.enabled) {
      this.expiresAt = 0;
      return;
    }
    const lifetime = this.config.ttlSeconds * 1000;
    const generation = this.generation;
    this.expiresAt = now + lifetime;
    this.expiryTimer = setTimeout(() => {
      if (generation === this.generation) this.switchOff();
    }, lifetime);
  }

  private stopExpiry(): void {
    clearTimeout(this.expiryTimer);
    this.expiryTimer = undefined;
  }

  private tellListener(raw: unknown): void {
    try {
      this.listener?.(raw);
    } catch {
      // Telemetry goes on without its listener.
    }
  }
}

const isNumber = (value: unknown): value is number => typeof value === 'number' && !Number.isNaN(value);

/** The configuration in a server's answer, if it brings one. */
export function configInAnswer(body: unknown): object | undefined {
  if (!isRecord(body)) return undefined;
  const inData = isRecord(body.data) ? body.data.perf_reporting : undefined;
  return [inData, body.perf_reporting].find(isRecord);
}
