/*
 * Defines what callers hand in for a request, a storage operation or a gift step, and turns each
 * into the properties of an event. The functions pick fields by name, so a member that they don't
 * list, such as those of the trace, stays out. Paths, keys, errors, durations and bodies go
 * through the helpers imported here, while the remaining fields are passed on as they came. The
 * functions keep no state and leave their input unchanged.
 */
import { normalizeDuration, safeSize } from './cleaning';
import { normalizeErrorCode, normalizeErrorStage, normalizeErrorType } from './errorKinds';
import { normalizeRequestName, normalizeUrlPath, storageKeyDimensions } from './pathTemplate';

/** The trace that a measurement belongs to. It steers the decision to send and is not sent. */
export interface TraceFields {
  perfSampled?: boolean;
  perfConfigGeneration?: number;
  perfSampleValue?: number;
}

interface Measurement extends TraceFields {
  eventVersion?: number;
  traceId?: string;
  callSite?: string;
  category?: string;
  success?: boolean;
  errorType?: string;
  errorStage?: string;
  durationMs?: number;
}

/** One request of the store. */
export interface ApiMeasurement extends Measurement {
  appVersion?: string;
  buildNumber?: string;
  rnBundleVersion?: string;
  requestName?: string;
  actionType?: string;
  failAction?: string;
  scene?: string;
  method?: string;
  url?: string;
  /**
   * Counts only when `url` is missing or empty.
   */
  path?: string;
  originalPath?: string;
  httpStatus?: number;
  /** the server's result code */
  code?: number;
  cachePolicy?: string;
  hasCache?: boolean;
  timeoutMs?: number;
  /**
   * Bodies are measured and not passed on: a text or byte buffer gives its size, an object gives
   * undefined.
   */
  requestBody?: unknown;
  responseBody?: unknown;
}

/** One operation of the key-value store. */
export interface StorageMeasurement extends Measurement {
  operation?: string;
  /**
   * Counts only when `operation` is missing or empty.
   */
  op?: string;
  /**
   * Goes out only as the `keyCategory` and `keyTemplate` derived from it.
   */
  key?: string;
  keyCount?: number;
  value?: unknown;
}

/** One step of a gift's way through the native host. */
export interface GiftMeasurement extends Measurement {
  phase?: string;
  /** wall clock; counts when there is no `durationMs` */
  startMs?: number;
  scene?: string;
  entry?: string;
  resultAction?: string;
  transport?: string;
  giftKind?: string;
  giftType?: string | number;
  sendCount?: number;
  targetType?: string;
  targetCount?: number;
  timeoutMs?: number;
  /**
   * Of any type, since only a number or 'non_numeric' is made of it.
   */
  errorCode?: unknown;
}

/** One event as it is sent: its cleaned properties and these members. */
export interface PerfEnvelope {
  schemaVersion: 1;
  eventVersion: unknown;
  platform: 'android' | 'ios';
  source: 'rn';
  timestamp: number;
  sampleRate: number;
  configVersion: number;
  eventName: string;
  appVersion?: string;
  buildNumber?: string;
  rnBundleVersion?: string;
  /**
   * Makes room for the cleaned properties beside the fixed members. Reading a name not listed
   * above gives `unknown`.
   */
  [property: string]: unknown;
}

export function apiSuccess({ success, httpStatus }: ApiMeasurement): boolean | undefined {
  // An explicit result wins over the status. Otherwise 304 counts as success and 404 as failure,
  // and without a status the result stays undefined instead of becoming false.
  if (typeof success === 'boolean') return success;
  return typeof httpStatus === 'number' ? httpStatus >= 200 && httpStatus <= 399 : undefined;
}

/**
 * A new member of ApiMeasurement is not reported until it is added here. Missing values stay as
 * undefined members, which JSON.stringify leaves out when the queue posts the event. Durations are
 * rounded and never negative: 12.5 gives 13, -5 gives 0, and a missing one also gives 0.
 */
export function apiProperties(request: ApiMeasurement): object {
  const { eventVersion, appVersion, buildNumber, rnBundleVersion, traceId } = request;
  const { actionType, failAction, callSite, category, method } = request;
  return {
    eventVersion,
    appVersion,
    buildNumber,
    rnBundleVersion,
    traceId,
    requestName: normalizeRequestName(request.requestName),
    actionType,
    failAction,
    callSite,
    category,
    method,
    path: normalizeUrlPath(request.url || request.path),
    originalPath: normalizeUrlPath(request.originalPath),
    durationMs: normalizeDuration(request.durationMs),
    success: apiSuccess(request),
    httpStatus: typeof request.httpStatus === 'number' ? request.httpStatus : undefined,
    code: normalizeErrorCode(request.code),
    errorType: normalizeErrorType(request.errorType),
    errorStage: normalizeErrorStage(request.errorStage),
    cachePolicy: request.cachePolicy,
    hasCache: Boolean(request.hasCache),
    timeoutMs: request.timeoutMs,
    requestSize: safeSize(request.requestBody),
    responseSize: safeSize(request.responseBody),
    scene: request.scene,
  };
}

/**
 * The name goes out under both `operation` and `op`, whichever of the two was given. Unlike in
 * `apiProperties`, a missing `success` is reported as false.
 */
export function storageProperties(operation: StorageMeasurement): object {
  const { eventVersion, traceId, callSite, category, keyCount } = operation;
  const name = operation.operation || operation.op;
  return {
    eventVersion,
    traceId,
    callSite,
    category,
    operation: name,
    op: name,
    ...storageKeyDimensions(operation.key),
    keyCount,
    durationMs: normalizeDuration(operation.durationMs),
    success: Boolean(operation.success),
    errorType: normalizeErrorType(operation.errorType),
    valueSize: safeSize(operation.value),
  };
}

/**
 * The duration comes as an argument: `durationMs` and `startMs` of the step are not read here. The
 * category is 'gift' even when the step names another one, and a missing `success` stays
 * undefined.
 */
export function giftProperties(step: GiftMeasurement, durationMs: number): object {
  const { eventVersion, traceId, callSite, phase, scene, entry, resultAction, transport } = step;
  const { giftKind, giftType, sendCount, targetType, targetCount, timeoutMs, success } = step;
  return {
    eventVersion,
    traceId,
    callSite,
    category: 'gift',
    phase,
    durationMs: normalizeDuration(durationMs),
    scene,
    entry,
    resultAction,
    transport,
    giftKind,
    giftType,
    sendCount,
    targetType,
    targetCount,
    timeoutMs,
    success,
    errorCode: normalizeErrorCode(step.errorCode),
    errorType: normalizeErrorType(step.errorType),
  };
}
