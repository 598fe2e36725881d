import { SUCCESS } from '@/constants/resultCodes';
import { canRequest, startRequest } from '@/core/platform/http';
import { platformName } from '@/core/platform/system';
import { parseJson } from '@/core/utils/parseJson';
import { type CallSiteOptions, captureCallSite } from './callSite';
import { normalizeDimension, sanitizeProperties } from './cleaning';
import { ElapsedClock } from './ElapsedClock';
import { configUrlForServer, eventsUrlForHost, isEventsUrl, productionEventsUrl } from './endpoints';
import {
  type ApiMeasurement,
  apiProperties,
  apiSuccess,
  type GiftMeasurement,
  giftProperties,
  type PerfEnvelope,
  type StorageMeasurement,
  storageProperties,
  type TraceFields,
} from './measurements';
import { configInAnswer, type LocalConfig, PerfSampling, type SamplingOptions } from './PerfSampling';
import { normalizeRemoteConfig } from './remoteConfig';
import { runtimeSnapshot } from './runtimeSnapshot';
import { SubmitQueue } from './SubmitQueue';

/** One measured piece of work, from its start. */
export interface PerfTrace {
  /** Whether it may produce events. */
  sampled: boolean;
  generation: number;
  sampleValue?: number;
  traceId?: string;
  callSite?: string;
}

type VersionDimension = 'appVersion' | 'buildNumber' | 'rnBundleVersion';
type Sender = (eventName: string, event: PerfEnvelope) => void;

export interface ConfigureOptions extends LocalConfig, Partial<Record<VersionDimension, unknown>> {
  /** taken only when it is one of the two telemetry addresses */
  serverUrl?: string;
}

const versionDimensions: readonly VersionDimension[] = ['appVersion', 'buildNumber', 'rnBundleVersion'];
const TRACE_IDS = 1_000_000;

/**
 * Measures requests, storage and gifts, and reports a small sample of them: to the native host's analytics
 * and to the telemetry server. Off until the server's configuration switches it on.
 * No operation raises, and operations that are not sampled cost next to nothing.
 */
export class PerfReporter {
  private readonly clock = new ElapsedClock();
  private readonly sampling = new PerfSampling(this.clock, () => this.queue.clear());
  private readonly queue = new SubmitQueue(this.clock, this.sampling, () => this.eventsUrl);
  private eventsUrl = productionEventsUrl;
  private traceCount = 0;
  private versions: Partial<Record<VersionDimension, string>> = {};
  private sender: Sender | undefined;

  /** Wall-clock time, to measure with. */
  readonly now = (): number => Date.now();
  readonly captureCallSite = captureCallSite;
  readonly normalizeRemoteConfig = normalizeRemoteConfig;

  // --- Configuration ---

  readonly configure = (options: ConfigureOptions = {}): void => {
    if (isEventsUrl(options.serverUrl)) this.eventsUrl = options.serverUrl;
    for (const name of versionDimensions) {
      if (name in options) this.versions[name] = normalizeDimension(options[name]);
    }
    if (this.sampling.configure(options)) this.queue.endPause();
  };

  /** The telemetry server that belongs to the API host of the launch properties. */
  readonly readLaunchConfigFromProps = (props: { host?: unknown } = {}): { serverUrl?: string } => {
    const serverUrl = eventsUrlForHost(props?.host);
    return serverUrl ? { serverUrl } : {};
  };

  readonly setServerUrl = (address: unknown): void => {
    this.eventsUrl = isEventsUrl(address) ? address : productionEventsUrl;
  };

  readonly defaultServerUrlForTesting = (apiHost?: unknown): string =>
    eventsUrlForHost(apiHost) ?? productionEventsUrl;

  readonly configureDefaultServerSubmission = (apiHost?: unknown): void => {
    this.eventsUrl = this.defaultServerUrlForTesting(apiHost);
  };

  readonly configUrlForServer = (eventsUrl: string = this.eventsUrl): string => configUrlForServer(eventsUrl);

  /** Replaces the configuration, whatever its version. */
  readonly applyRemoteConfig = (raw: unknown) => this.sampling.apply(raw).config;

  /** A newer version replaces the configuration, the same one renews its lifetime, an older one is ignored. */
  readonly applyVersionedRemoteConfig = (raw: unknown, options: { notify?: boolean } = {}) =>
    this.sampling.apply(raw, { versionPolicy: true, notify: options.notify === true });

  /** The listener gets every configuration that was applied from the telemetry server, as it came. */
  readonly setRemoteConfigListener = (listener: unknown): void => this.sampling.setListener(listener);

  /** Asks the server what may be measured. Until it answers, nothing is. */
  readonly fetchInitialRemoteConfig = async (): Promise<boolean> => {
    this.sampling.apply(undefined);
    const { generation } = this.sampling;
    if (!canRequest()) return false;
    try {
      const exchange = startRequest({
        url: this.configUrlForServer(),
        method: 'GET',
        headers: { Accept: 'application/json' },
        anonymous: true,
      });
      const { status, text } = await exchange.answer;
      const body = parseJson(text);
      if (status < 200 || status > 299 || !body) return false;
      if (Object.hasOwn(body, 'code') && Number(body.code) !== SUCCESS) return false;
      const config = configInAnswer(body);
      if (!config) return false;
      const versionPolicy = generation !== this.sampling.generation;
      return this.sampling.apply(config, { versionPolicy, notify: true }).status !== 'ignored';
    } catch {
      return false;
    }
  };

  // --- Traces ---

  /** Draws whether a piece of work is measured. Only then is the call stack read. */
  readonly beginTrace = (prefix = 'rn', options: CallSiteOptions = {}): PerfTrace => {
    const active = this.sampling.isActive();
    const { generation, config } = this.sampling;
    if (!active) return { sampled: false, generation };
    const sampleValue = Math.random();
    if (sampleValue >= Math.max(config.sampleRate, config.healthySampleRate)) {
      return { sampled: false, generation };
    }
    return {
      sampled: true,
      generation,
      sampleValue,
      traceId: this.createTraceId(prefix),
      callSite: captureCallSite(options),
    };
  };

  readonly createTraceId = (prefix = 'rn'): string => {
    this.traceCount = (this.traceCount + 1) % TRACE_IDS;
    return `${prefix}-${Date.now().toString(36)}-${this.traceCount.toString(36)}`;
  };

  // --- Events. Each answers whether the event was handed on. ---

  readonly trackApiRequest = (request: ApiMeasurement = {}): boolean => {
    if (request.perfSampled === false) return false;
    const measured = { ...request, success: apiSuccess(request) };
    return this.trackMeasured('perf_api_request', measured, this.sampling.config.apiSlowThresholdMs, () =>
      apiProperties(request),
    );
  };

  readonly trackStorageOperation = (operation: StorageMeasurement = {}): boolean => {
    if (operation.perfSampled === false) return false;
    const { storageSlowThresholdMs } = this.sampling.config;
    return this.trackMeasured('perf_storage_operation', operation, storageSlowThresholdMs, () =>
      storageProperties(operation),
    );
  };

  readonly trackGiftFlow = (step: GiftMeasurement = {}): boolean => {
    const { perfSampled, traceId, phase, startMs } = step;
    if (perfSampled !== true || !traceId || !phase) return false;
    const sinceStart = typeof startMs === 'number' ? Date.now() - startMs : undefined;
    const durationMs = typeof step.durationMs === 'number' ? step.durationMs : sinceStart;
    if (durationMs === undefined) return false;
    const measured = { ...step, durationMs };
    return this.trackMeasured('perf_gift_flow', measured, this.sampling.config.giftSlowThresholdMs, () =>
      giftProperties(step, durationMs),
    );
  };

  readonly track = (eventName: string, properties: object = {}, options: SamplingOptions = {}): boolean => {
    if (typeof eventName !== 'string' || !eventName.startsWith('perf_')) return false;
    const { sampling } = this;
    // The budget comes last: an event that is refused anyway spends none of it.
    if (!sampling.matchesCurrentGeneration(options) || !sampling.shouldSend(options)) return false;
    if (!sampling.consumeEventBudget()) return false;
    try {
      const event = this.buildEnvelope(eventName, properties, options.effectiveSampleRate);
      const analysed = this.submitToAnalytics(eventName, event);
      return this.queue.submit(event) || analysed;
    } catch {
      return false; // such as properties that hold themselves
    }
  };

  readonly buildEnvelope = (
    eventName: string,
    properties: object = {},
    sampleRate: number = this.sampling.config.sampleRate,
  ): PerfEnvelope => {
    const cleaned = sanitizeProperties(properties);
    const event: PerfEnvelope = {
      ...cleaned,
      schemaVersion: 1,
      eventVersion: cleaned.eventVersion || 1,
      platform: platformName(),
      source: 'rn',
      timestamp: Date.now(),
      sampleRate,
      configVersion: this.sampling.config.configVersion,
      eventName,
    };
    for (const name of versionDimensions) {
      const version = normalizeDimension(cleaned[name]) ?? this.versions[name];
      if (version === undefined) delete event[name];
      else event[name] = version;
    }
    return event;
  };

  readonly flushQueue = (): boolean => this.queue.flush();

  /** The way to the native host's analytics; anything but a function removes it. */
  readonly setSender = (sender: unknown): void => {
    this.sender = typeof sender === 'function' ? (sender as Sender) : undefined;
  };

  // --- For tests and the developer screen ---

  readonly setElapsedRealtimeProviderForTesting = (source: unknown): void => this.clock.setSource(source);

  readonly runtimeConfigForTesting = () => runtimeSnapshot(this.sampling, this.queue);

  private submitToAnalytics(eventName: string, event: PerfEnvelope): boolean {
    if (!this.sampling.config.analyticsSubmitEnabled || !this.sender) return false;
    try {
      this.sender(eventName, event);
      return true;
    } catch {
      return false;
    }
  }

  /** Slow and failed measurements have their own rate. Properties are built only for those that are sent. */
  private trackMeasured(
    eventName: string,
    measured: TraceFields & {
      success?: boolean;
      errorType?: string;
      errorStage?: string;
      durationMs?: number;
    },
    slowThreshold: number,
    properties: () => object,
  ): boolean {
    const isAbnormal =
      measured.success === false ||
      Boolean(measured.errorType) ||
      String(measured.errorStage ?? '')
        .toLowerCase()
        .includes('timeout') ||
      Number(measured.durationMs ?? 0) >= slowThreshold;
    const { sampleRate, healthySampleRate } = this.sampling.config;
    const options: SamplingOptions = {
      forceSampled: measured.perfSampled === true,
      configGeneration: measured.perfConfigGeneration,
      sampleValue: measured.perfSampleValue,
      effectiveSampleRate: isAbnormal ? sampleRate : healthySampleRate,
    };
    if (options.forceSampled) {
      if (!this.sampling.matchesCurrentGeneration(options) || !this.sampling.shouldSend(options))
        return false;
    }
    return this.track(eventName, properties(), options);
  }
}
