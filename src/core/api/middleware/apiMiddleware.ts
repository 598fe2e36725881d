import type { Action, Middleware } from 'redux';
import { actionType } from '@/constants/actionTypes';
import { cacheType } from '@/core/api/cachePolicy';
import { type ApiResponse, CoustomError } from '@/core/api/callApi';
import { toast } from '@/core/host/toast';
import { perfReporter } from '@/core/perf/perfReporter';
import type { ApiMeasurement } from '@/core/perf/perfReporter/measurements';
import { sha256 } from '@/core/platform/sha256';
import { showBanCancellation } from '@/core/store/state/appActions';
import type { BannedUser } from '@/core/store/state/appPayloads';
import type { CallApiAction, RootState } from '@/core/store/types';
import { messageOf, watchExpiry } from './accountCodes';
import { deliver, deliverFresh, type Next } from './delivery';
import { exchange } from './exchange';
import { deliverFailure } from './failure';
import { measure, measureFailure } from './measurement';
import { type ApiRequest, describeRequest } from './request';
import { type ApiCacheEntry, isFreshEnough, readEntry, writeEntry } from './responseCache';

declare global {
  interface Actions {
    [actionType.REQUEST_BEGIN]: { payload: { id: string; timestamp: number } };
  }
}

const codes = { success: 1000, otherSuccess: 1200, tokenInvalid: 1004, banned: 1301 };

/**
 * Performs the requests that `callApi` describes. What it dispatches for them goes on from here, past the
 * thunks and itself. An empty action, of a creator that only acted, ends here.
 */
export const apiMiddleware: Middleware<{}, RootState> = (store) => {
  let signOuts = 0;
  return (next) => (action) => {
    if (!action) return undefined;
    const { type } = action as Action;
    if (type === actionType.USER_LOGOUT) signOuts += 1;
    if (type !== actionType.CALL_API) return next(action);
    const began = signOuts;
    const request = describeRequest(action as CallApiAction, store.getState);
    perform(request, store.getState, next as Next, () => signOuts !== began && !request.options.forAll);
    return undefined;
  };
};

/** What arrives after the user signed out belongs to nobody, least of all to the next user. */
type IsTooLate = () => boolean;

async function perform(
  request: ApiRequest,
  getState: () => RootState,
  next: Next,
  isTooLate: IsTooLate,
): Promise<void> {
  const { action, options, key, state } = request;
  const tellExpiry = watchExpiry(getState, next);
  if (options.checkoutNet && !state.net.isNetConnected) {
    toast('网络异常，请检查您的网络连接');
    options.checkoutNet();
    return;
  }

  const stored = await readEntry(request);
  const entry = stored && takesStored(request, stored, next) ? stored : null;
  if (entry && isFreshEnough(request, entry)) return;

  const showsLoading = Boolean(options.loading) && !entry;
  const hideLoading = () => {
    if (showsLoading) next({ ...action, type: actionType.HIDE_LOADING });
  };
  if (showsLoading) next({ ...action, type: actionType.SHOW_LOADING });

  if (options.noRepeat && isRepeat(request, getState())) {
    toast('操作过于频繁，请休息一下哟');
    hideLoading();
    options.done?.(true);
    return;
  }
  next({ ...action, type: actionType.REQUEST_BEGIN, payload: { id: idOf(key), timestamp: Date.now() } });

  const startedAt = perfReporter.now();
  const measured = measure(request, Boolean(entry));
  let isAnswered = true;
  try {
    try {
      const response = await exchange(request);
      Object.assign(measured, { code: response.code, responseBody: response, success: isSuccess(response) });
      if (!isTooLate())
        handleResponse(request, response, { measured, hasEntry: Boolean(entry), next, tellExpiry });
    } catch (failure) {
      isAnswered = failure instanceof CoustomError;
      measureFailure(measured, failure);
      if (!isTooLate()) deliverFailure(request, failure, next);
    }
  } finally {
    perfReporter.trackApiRequest({ ...measured, durationMs: perfReporter.now() - startedAt });
    finish([options.finallyCallback, () => options.done?.(isAnswered), hideLoading]);
  }
}

/**
 * Delivers a stored response. One that its target can't take, such as that of an older version, is as good as
 * none: the fresh one then replaces it and reaches the target.
 */
function takesStored(request: ApiRequest, { response }: ApiCacheEntry, next: Next): boolean {
  try {
    deliver(request, request.options.success, response, next);
    return true;
  } catch {
    return false;
  }
}

/** The store keeps the id until the next request, so it must not spell out a password. */
const idOf = (key: string): string => (/password/i.test(key) ? sha256(key) : key);

/** Only the request begun last counts: another one in between allows the repeat. */
function isRepeat({ key, options }: ApiRequest, { net }: RootState): boolean {
  const { id, timestamp } = net.lastRequest;
  const elapsed = Date.now() - Number(timestamp);
  // A clock that was set back must not refuse requests until it catches up.
  return id === idOf(key) && elapsed >= 0 && elapsed < (options.noRepeatTime || 1000);
}

const isSuccess = ({ code }: ApiResponse): boolean => code === codes.success || code === codes.otherSuccess;

const isBan = (response: ApiResponse): response is ApiResponse<BannedUser | undefined> =>
  response.code === codes.banned;

interface Progress {
  measured: ApiMeasurement;
  hasEntry: boolean;
  next: Next;
  tellExpiry: (response: ApiResponse) => void;
}

function handleResponse(
  request: ApiRequest,
  response: ApiResponse,
  { measured, hasEntry, next, tellExpiry }: Progress,
): void {
  const { code } = response;
  const { handleError, cache } = request.options;

  if (code === codes.tokenInvalid) {
    measured.errorStage = 'token_invalid';
    tellExpiry(response);
    return;
  }
  if (isBan(response)) {
    measured.errorStage = 'ban';
    next(showBanCancellation(response));
    return;
  }
  if (handleError && code !== codes.success) {
    measured.errorStage = 'handled_business_code';
    deliver(request, handleError, response, next);
    return;
  }
  if (!isSuccess(response)) {
    measured.errorStage = 'business_code';
    throw new CoustomError(messageOf(response), code, response.data, response.payload);
  }

  if (cache !== cacheType.NO_CACHE) writeEntry(request, response);
  // With "USE_LATEST" and "ONLY_CACHE" the stored response was the answer; this one is for the next request.
  if (!hasEntry || cache === cacheType.DOUBLE_CB || cache === cacheType.NO_CACHE) {
    deliverFresh(request, response, next);
  }
}

/** Runs the last steps in order; one that raises doesn't keep the others from running. */
function finish([step, ...others]: readonly ((() => void) | undefined)[]): void {
  try {
    step?.();
  } finally {
    if (others.length > 0) finish(others);
  }
}
