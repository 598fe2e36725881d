import { CoustomError } from '@/core/api/callApi';
import { showToast, uMengReport } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { reportFault } from '@/core/platform/faults';
import { NETWORK_FAILURE } from '@/core/platform/http';
import { isWithin } from '@/core/utils/isWithin';
import type { Next } from './delivery';
import { TIMEOUT_MESSAGE } from './exchange';
import { type ApiRequest, SHOW_TOAST } from './request';

type Failure = Parameters<Exclude<ApiRequest['options']['fail'], string>>[0];

/** Hands a failure to the request's target: by default the user reads its message. */
export function deliverFailure(request: ApiRequest, raised: unknown, next: Next): void {
  const { action, options, isInFront } = request;
  const failure = raised instanceof Error ? inUsersWords(raised) : readErrorBody(raised);
  if (options.fail === SHOW_TOAST) {
    showFailure(options.api, failure?.message, raised instanceof CoustomError, next);
    options.failHandleSecond?.();
  } else if (typeof options.fail === 'string') {
    next({ ...action, type: options.fail, error: failure });
  } else {
    options.fail(failure, isInFront);
  }
}

/** What the engine says of an answer that is no JSON, or of an error of the program, means nothing to the user. */
function inUsersWords(error: Error): Failure {
  if (error instanceof CoustomError || error.message === TIMEOUT_MESSAGE) return error;
  if (error.message === NETWORK_FAILURE) return new Error(tranlationText('当前网络不可用，请联网后重试'));
  if (error.name !== 'SyntaxError') reportFault(error);
  return new Error('请求出错');
}

/** The server may describe an error in the body of its answer; an error page stays a text. */
function readErrorBody(raised: unknown): Failure {
  if (typeof raised !== 'string') return raised as Failure;
  try {
    return JSON.parse(raised) ?? raised;
  } catch {
    return raised as Failure;
  }
}

/** In ms: how long a toast can be read. */
const TOAST_TIME = 2000;

/** What each store's user was last told. */
const told = new WeakMap<Next, { message: string; time: number }>();

/** Without a network all requests fail for the same reason, which is told once. A refusal answers what the user did. */
function showFailure(path: string, message: string | undefined, isRefusal: boolean, next: Next): void {
  if (!message) {
    uMengReport('api_error_no_message', { key: 'path', value: path });
    return;
  }
  const last = told.get(next);
  if (!isRefusal && last?.message === message && isWithin(TOAST_TIME, last.time)) return;
  told.set(next, { message, time: Date.now() });
  showToast(message);
}
