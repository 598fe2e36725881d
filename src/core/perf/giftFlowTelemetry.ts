/*
 * Reports the stages of sending a gift through the host: start, missing method, time-out, callback
 * and final outcome. A sampled gift gets a trace that is kept in `openTraces`, while its id
 * travels to the host inside the parameters. The host's callback is wrapped, so it is tracked
 * before the caller's own runs. The outcome arrives separately, and `trackGiftNativeResult` uses
 * the returned id to find the start time and close the trace. Gifts that are not sampled leave no
 * state behind.
 */
import type { ServerRecord } from '@/core/platform/hostTypes';
import type { perfReporter } from './perfReporter';

type Reporter = Pick<typeof perfReporter, 'beginTrace' | 'now' | 'trackGiftFlow'>;
type Trace = ReturnType<Reporter['beginTrace']>;
type GiftParams = ServerRecord;
/** The host's outcome brings back what `traceFields` gave along. */
type GiftOutcome = GiftParams & {
  /**
   * Decides whether an outcome is tracked at all; without it `trackGiftNativeResult` reports
   * nothing.
   */
  perfTraceId?: string;
  perfConfigGeneration?: number;
  perfSampleValue?: number;
  gift_type?: string | number;
};
type Callback = (...outcome: unknown[]) => void;

const CALLBACK_TIMEOUT = 15_000;
/**
 * Outcomes may never arrive, so without a bound the map would keep growing.
 */
const MAX_OPEN_TRACES = 50;
const TRACE_PREFIX = 'rn-gift';
const SUCCESS_CODE = 1000;

/** Never the place that started a gift: these modules stand between it and the host. */
const skipPatterns = ['host/rnToNativeUtils', 'perf/giftFlowTelemetry', 'utils/press'];

interface OpenTrace {
  /**
   * Milliseconds by the reporter's `now()`. The outcome's duration is measured with the same
   * clock.
   */
  startedAt: number;
  callSite?: string;
  generation: number;
  sampleValue?: number;
}

/** Gifts on their way, oldest first, until the host reports their outcome. */
const openTraces = new Map<string, OpenTrace>();

/**
 * A `Map` iterates in insertion order, so the first key is the oldest. With 51 entries one is
 * deleted and the loop stops at 50. A gift pushed out this way can still be reported, but without
 * its duration and call site.
 */
function remember(traceId: string, trace: OpenTrace): void {
  openTraces.set(traceId, trace);
  for (const oldest of openTraces.keys()) {
    if (openTraces.size <= MAX_OPEN_TRACES) break;
    openTraces.delete(oldest);
  }
}

export interface GiftBridgeTelemetry<Params> {
  /** What goes to the host: it brings the trace's fields back with the outcome. */
  params: Params;
  /** Goes to the host in place of the caller's. */
  callback: Callback;
  /**
   * Call it when the gift is handed to the host: it also starts the time limit, which the callback
   * or `trackMissing` ends.
   */
  trackStart: () => void;
  trackMissing: () => void;
}

const nothing = () => {};

/** Follows a gift from the tap to the host's callback. Gifts that are not sampled pass through as they are. */
export function createGiftBridgeTelemetry<Params extends object>(options: {
  perfReporter: Reporter;
  params: Params;
  callback?: Callback;
  timeoutMs?: number;
}): GiftBridgeTelemetry<Params> {
  const { perfReporter: reporter, params, callback = nothing, timeoutMs } = options;
  // Has to run in the call that starts the gift, since the trace carries the place it was called
  // from.
  const trace = reporter.beginTrace(TRACE_PREFIX, { skipPatterns });
  if (!trace.sampled || !trace.traceId)
    return { params, callback, trackStart: nothing, trackMissing: nothing };

  const startMs = reporter.now();
  const { traceId, callSite, generation, sampleValue } = trace;
  remember(traceId, { startedAt: startMs, callSite, generation, sampleValue });

  // The fields shared by the events of this gift up to the callback. They are fixed here, so later
  // changes to `params` don't show in them.
  const flow = {
    perfSampled: true,
    perfConfigGeneration: generation,
    perfSampleValue: sampleValue,
    traceId,
    callSite,
    startMs,
    entry: 'rn_send_gift',
    transport: 'native_bridge',
    ...describeGift(params as GiftParams),
  };
  const track = (phase: string, details: object = {}) =>
    reporter.trackGiftFlow({ ...flow, phase, ...details });
  // Only a missing limit falls back to the default. An explicit 0 stays 0 and means that no
  // callback is awaited.
  const limit = typeof timeoutMs === 'number' ? timeoutMs : CALLBACK_TIMEOUT;
  let timer: ReturnType<typeof setTimeout> | undefined;

  return {
    params: { ...params, ...traceFields(trace) },
    trackStart() {
      track('rn_native_panel_start');
      // A repeated start replaces the running time limit, so two timers never run for one gift.
      clearTimeout(timer);
      if (limit <= 0) return;
      // The time-out is only reported. The trace stays open and the caller isn't told, so a late
      // callback or outcome still counts.
      timer = setTimeout(() => {
        track('rn_native_panel_timeout', {
          success: false,
          errorType: 'native_callback_timeout',
          timeoutMs: limit,
        });
      }, limit);
    },
    trackMissing() {
      clearTimeout(timer);
      track('rn_native_panel_missing', { success: false, errorType: 'native_method_missing' });
    },
    // Tracks first, so the event is recorded even if the caller's callback throws. The arguments
    // are passed on unchanged, and the trace stays open for the outcome.
    callback(...outcome) {
      clearTimeout(timer);
      track('rn_native_panel_callback', callbackOutcome(outcome[0]));
      callback(...outcome);
    },
  };
}

/** For the gift panel, which is opened by a message and calls nothing back. */
export function createGiftNativeMessageTelemetry<Params extends object>(options: {
  perfReporter: Reporter;
  params: Params;
}): Pick<GiftBridgeTelemetry<Params>, 'params' | 'trackStart'> {
  // The limit of 0 comes after the spread, so no time-out is reported for a callback that will not
  // come.
  const { params, trackStart } = createGiftBridgeTelemetry({ ...options, timeoutMs: 0 });
  return { params, trackStart };
}

/** Ends the trace that the host's outcome names. Answers whether it named one. */
export function trackGiftNativeResult(options: {
  perfReporter: Reporter;
  action: string;
  params?: GiftOutcome | null;
}): boolean {
  const { perfReporter: reporter, action, params } = options;
  if (!params?.perfTraceId) return false;
  const traceId = params.perfTraceId;
  const trace = openTraces.get(traceId);
  // Removed as soon as it is read: a second outcome with the same id is still reported, but with
  // duration 0 and no call site.
  openTraces.delete(traceId);
  const { code } = params;
  // An outcome without a code counts as success. `Number` lets the code arrive as text, so
  // `'1000'` succeeds and 1011 fails.
  const success = code === undefined || code === null || Number(code) === SUCCESS_CODE;
  reporter.trackGiftFlow({
    perfSampled: true,
    perfConfigGeneration: trace?.generation ?? params.perfConfigGeneration,
    perfSampleValue: trace?.sampleValue ?? params.perfSampleValue,
    traceId,
    callSite: trace?.callSite,
    phase: 'rn_native_result_received',
    durationMs: trace ? Math.max(0, reporter.now() - trace.startedAt) : 0,
    entry: 'rn_native_result',
    resultAction: action,
    transport: 'native_bridge',
    ...describeGift(params),
    giftKind: giftKind(params),
    giftType: params.gift_type,
    success,
    ...(!success && { errorCode: code, errorType: 'native_result_code' }),
  });
  return true;
}

/**
 * The names must match those in `GiftOutcome`, because the host returns them under the same keys.
 * Values of the wrong type are left out, not sent as undefined.
 */
function traceFields({ traceId, generation, sampleValue }: Trace): object {
  return {
    perfTraceId: traceId,
    ...(Number.isInteger(generation) && { perfConfigGeneration: generation }),
    ...(typeof sampleValue === 'number' && { perfSampleValue: sampleValue }),
  };
}

/**
 * Reads the first callback argument as the error: undefined, null and false mean success. A code
 * is reported only when the error is an object that has one, so `{ code: 7 }` gives `errorCode` 7
 * and a plain text gives none.
 */
function callbackOutcome(error: unknown): object {
  if (error === undefined || error === null || error === false) return { success: true };
  const code = typeof error === 'object' ? (error as { code?: unknown }).code : undefined;
  return { success: false, errorType: 'native_callback_error', ...(isSet(code) && { errorCode: code }) };
}

/**
 * Takes both spellings of each field, since parameters come in camel case and snake case. The
 * target count is the stated number, else the number of peers, else 1 if a target is known: `{
 * petId: 'p' }` gives 1.
 */
function describeGift(params: GiftParams): object {
  const targetType = targetTypeOf(params);
  return {
    scene: params.type,
    targetType,
    sendCount: toCount(params.sendCount ?? params.send_count),
    targetCount:
      toCount(params.targetCount ?? params.target_count) ??
      countPeers(params.peer_ids ?? params.peerIds) ??
      (targetType && 1),
  };
}

/**
 * The order matters: a gift on a post may also name a user, and then it counts as a gift to the
 * post.
 */
function targetTypeOf({ post_id, petId, pet_id, user_id, userId, id }: GiftParams): string | undefined {
  if (isSet(post_id)) return 'feed_post';
  if (isSet(petId) || isSet(pet_id)) return 'pet';
  if (isSet(user_id) || isSet(userId) || isSet(id)) return 'user';
  return undefined;
}

/**
 * Without a gift type the kind stays open. Only a real `true` marks a card, so 1 or `'true'` gives
 * `'gift'`.
 */
function giftKind({ gift_type, isCard, is_card, use_card }: GiftParams): string | undefined {
  if (!isSet(gift_type)) return undefined;
  return isCard === true || is_card === true || use_card === true ? 'card' : 'gift';
}

/**
 * A list without a usable entry gives undefined instead of 0, so that `??` in `describeGift` moves
 * on to the next source.
 */
function countPeers(peers: unknown): number | undefined {
  return Array.isArray(peers) ? peers.filter(isSet).length || undefined : undefined;
}

/**
 * Accepts numbers and numeric texts: `'3'` gives 3 and 2.9 gives 2. Zero, negative and non-finite
 * values give undefined, as does an empty text, which `Number` turns into 0.
 */
function toCount(value: unknown): number | undefined {
  const count = typeof value === 'string' ? Number(value) : value;
  return typeof count === 'number' && Number.isFinite(count) && count > 0 ? Math.trunc(count) : undefined;
}

/**
 * 0 and false count as set; only undefined, null and the empty text don't.
 */
function isSet(value: unknown): boolean {
  return value !== undefined && value !== null && value !== '';
}
