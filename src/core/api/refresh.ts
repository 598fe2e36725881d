import { SUCCESS } from '@/constants/resultCodes';
import { signInNumber, watchAudience } from '@/core/store/signIn';
import type { AppThunk, RootState } from '@/core/store/types';
import { answeredWhile } from './askForUser';
import { type CallApiOptions, callAnyApi } from './callApi';
import type { Address } from './endpoints';
import { runOnce } from './runOnce';
import { type OnResult, simpleApi } from './simpleApi';

/** What one store lacks for want of a network, by target, and how often the network has returned. */
interface Missing {
  loads: Map<string, () => void>;
  returns: number;
  /** What was begun last for each target and is not over: only that decides whether the target is missing. */
  latest: Map<string, () => void>;
  /** Of each subject, the number of the question whose answer was taken last. */
  taken: Map<string, number>;
}

const missingIn = new WeakMap<() => RootState, Missing>();

function missingOf(getState: () => RootState): Missing {
  const missing = missingIn.get(getState) ?? {
    loads: new Map(),
    returns: 0,
    latest: new Map(),
    taken: new Map(),
  };
  missingIn.set(getState, missing);
  return missing;
}

/** In ms: all that a start asks for must not come at once when the network is back. */
const BETWEEN_LOADS = 100;

/** In ms: whoever asks again waits no longer for a request that hangs. */
const PATIENCE = 5000;

let questions = 0;

/** Says whether no later question's answer has been taken, and takes this one's, unless it `replaces` nothing. */
type IsNewest = (replaces?: boolean) => boolean;

function takeNumber(subject: string, { taken }: Missing): IsNewest {
  questions += 1;
  const number = questions;
  return (replaces = true) => {
    if ((taken.get(subject) ?? 0) > number) return false;
    if (replaces) taken.set(subject, number);
    return true;
  };
}

/** Called whenever the device is connected anew: asks for what no answer has come for. */
export const loadMissing = (): AppThunk => (_dispatch, getState) => {
  const missing = missingOf(getState);
  const loads = [...missing.loads.values()];
  missing.loads.clear();
  missing.returns += 1;
  // Under a page of the host Android runs no timers, and draws nothing that the answers could hold up.
  const isCovered = !getState().app.rnViewAppear;
  for (const [place, load] of loads.entries()) {
    if (isCovered) load();
    else setTimeout(load, place * BETWEEN_LOADS);
  }
};

/**
 * Brings something that the store holds up to date: one request at a time for a subject, and however often it is
 * called meanwhile, one more. It is done when the service has answered: without a network it is asked for again when
 * that returns, for the same user. A count of what is unread names it in `watched`: when the user reads something
 * meanwhile, the answer is out of date, and it is asked for again.
 */
export const refresh =
  (subject: string, options: CallApiOptions, watched?: (state: RootState) => unknown): AppThunk =>
  (dispatch, getState) => {
    const isWanted = options.forAll ? () => true : watchAudience(getState);
    const ask: RefreshWork = (done, isNewest) => {
      const before = watched?.(getState());
      const takes = () => {
        if (!isWanted() || !isNewest()) return false;
        if (watched?.(getState()) === before) return true;
        dispatch(refresh(subject, options, watched));
        return false;
      };
      const end = (isAnswered: boolean) => {
        options.done?.(isAnswered);
        done(isAnswered);
      };
      dispatch(callAnyApi({ ...answeredWhile(takes, options, dispatch), done: end }));
    };
    dispatch(runRefresh(subject, ask));
  };

/** For a list that shows what `refresh` keeps up to date: its request, whose answer replaces no newer one. */
export const inTurn =
  (subject: string, options: CallApiOptions): AppThunk<CallApiOptions> =>
  (dispatch, getState) => {
    const isNewest = takeNumber(subject, missingOf(getState));
    // The request is the same but for its `success`, which hands on what it gets.
    return answeredWhile(isNewest, options, dispatch) as CallApiOptions;
  };

/** `refresh` by `simpleApi`, which knows no sign-ins; its subject is the address. */
export const refreshFrom =
  <Given extends Address>(
    address: Given,
    onResult: OnResult<Given>,
    onError?: (error: unknown) => void,
  ): AppThunk =>
  (dispatch, getState) => {
    const isWanted = watchAudience(getState);
    const takeError = (error: unknown) => {
      if (isWanted()) onError?.(error);
    };
    const ask: RefreshWork = (done, isNewest) => {
      const takeResult: OnResult<Given> = (...result) => {
        if (isWanted() && isNewest(Number(result[0]) === SUCCESS)) onResult(...result);
      };
      simpleApi.get(address, takeResult, takeError, done);
    };
    dispatch(runRefresh(address, ask));
  };

/** Calls `done` with whether the service has answered, and takes an answer only if it then `isNewest`. */
export type RefreshWork = (done: (isAnswered: boolean) => void, isNewest: IsNewest) => void;

/**
 * `refresh` for any work. Whoever asks again waits for the running one, unless that takes longer than `patience`:
 * null for a download of many requests.
 */
export const runRefresh =
  (subject: string, work: RefreshWork, patience: number | null = PATIENCE): AppThunk =>
  (dispatch, getState) => {
    const target = `${subject}:${signInNumber()}`;
    const isWanted = watchAudience(getState);
    const again = () => {
      if (isWanted()) dispatch(runRefresh(subject, work, patience));
    };
    const missing = missingOf(getState);
    const run = (end: () => void) => {
      const { latest, loads, returns } = missing;
      latest.set(target, again);
      const giveWay = patience === null ? undefined : setTimeout(end, patience);
      work(
        (isAnswered) => {
          clearTimeout(giveWay);
          end();
          if (latest.get(target) !== again) return;
          latest.delete(target);
          if (isAnswered) loads.delete(target);
          // The network may be back before the request has noticed that it went.
          else if (returns !== missing.returns) again();
          else loads.set(target, again);
        },
        takeNumber(subject, missing),
      );
    };
    dispatch(runOnce(target, run, again));
  };
