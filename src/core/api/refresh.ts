import { signInNumber, watchAudience } from '@/core/store/signIn';
import type { AppThunk, RootState } from '@/core/store/types';
import { answeredWhile } from './askForUser';
import { type CallApiOptions, callAnyApi } from './callApi';
import type { Address } from './endpoints';
import { runLatest } from './runLatest';
import { type OnResult, simpleApi } from './simpleApi';

/** What one store lacks for want of a network, by target, and how often the network has returned. */
interface Missing {
  loads: Map<string, () => void>;
  returns: number;
}

const missingIn = new WeakMap<() => RootState, Missing>();

function missingOf(getState: () => RootState): Missing {
  const missing = missingIn.get(getState) ?? { loads: new Map(), returns: 0 };
  missingIn.set(getState, missing);
  return missing;
}

/** In ms: all that a start asks for must not come at once when the network is back. */
const BETWEEN_LOADS = 100;

/** Called whenever the device is connected anew: asks for what no answer has come for. */
export const loadMissing = (): AppThunk => (_dispatch, getState) => {
  const missing = missingOf(getState);
  const loads = [...missing.loads.values()];
  missing.loads.clear();
  missing.returns += 1;
  for (const [place, load] of loads.entries()) setTimeout(load, place * BETWEEN_LOADS);
};

/**
 * Brings something that the store holds up to date: one request at a time for a subject, and however often it is
 * called meanwhile, one more. It is done when the service has answered: without a network it is asked for again when
 * that returns, for the same user.
 */
export const refresh =
  (subject: string, options: CallApiOptions): AppThunk =>
  (dispatch, getState) => {
    const isWanted = options.forAll ? () => true : watchAudience(getState);
    const request = answeredWhile(isWanted, options, dispatch);
    dispatch(runRefresh(subject, (onEnd) => dispatch(callAnyApi({ ...request, onEnd }))));
  };

/** The same by `simpleApi`, which knows no sign-ins; its subject is the address. */
export const refreshFrom =
  <Given extends Address>(
    address: Given,
    onResult: OnResult<Given>,
    onError?: (error: unknown) => void,
  ): AppThunk =>
  (dispatch, getState) => {
    const isWanted = watchAudience(getState);
    const takeResult: OnResult<Given> = (...result) => {
      if (isWanted()) onResult(...result);
    };
    const takeError = (error: unknown) => {
      if (isWanted()) onError?.(error);
    };
    dispatch(runRefresh(address, (end) => simpleApi.get(address, takeResult, takeError, end)));
  };

/** The same for any work, which calls `end` with whether the service has answered. */
export const runRefresh =
  (subject: string, work: (end: (isAnswered: boolean) => void) => void): AppThunk =>
  (dispatch, getState) => {
    const target = `${subject}:${signInNumber()}`;
    const isWanted = watchAudience(getState);
    const load = () => {
      if (isWanted()) dispatch(runRefresh(subject, work));
    };
    const missing = missingOf(getState);
    const run = (end: () => void) => {
      const { returns } = missing;
      work((isAnswered) => {
        end();
        if (isAnswered) missing.loads.delete(target);
        // The network may be back before the request has noticed that it went.
        else if (returns !== missing.returns) load();
        else missing.loads.set(target, load);
      });
    };
    dispatch(runLatest(target, run));
  };
