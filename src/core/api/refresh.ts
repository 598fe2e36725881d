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
  /** Of each subject, the number of the run whose answer was taken last. */
  taken: Map<string, number>;
}

const missingIn = new WeakMap<() => RootState, Missing>();

function missingOf(getState: () => RootState): Missing {
  const missing = missingIn.get(getState) ?? { loads: new Map(), returns: 0, taken: new Map() };
  missingIn.set(getState, missing);
  return missing;
}

/** In ms: all that a start asks for must not come at once when the network is back. */
const BETWEEN_LOADS = 100;

/** In ms: whoever asks again waits no longer for a request that hangs. */
const PATIENCE = 5000;

let runs = 0;

/** For one question: has a later one's answer been taken? `isNewest` takes this one's, if not. */
function takeNumber(subject: string, { taken }: Missing) {
  runs += 1;
  const number = runs;
  const isOvertaken = () => (taken.get(subject) ?? 0) > number;
  const isNewest = () => {
    if (isOvertaken()) return false;
    taken.set(subject, number);
    return true;
  };
  return { isOvertaken, isNewest };
}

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
    const { isNewest } = takeNumber(subject, missingOf(getState));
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
        if (isWanted() && isNewest()) onResult(...result);
      };
      simpleApi.get(address, takeResult, takeError, done);
    };
    dispatch(runRefresh(address, ask));
  };

/** Calls `done` with whether the service has answered, and takes an answer only if it then `isNewest`. */
export type RefreshWork = (done: (isAnswered: boolean) => void, isNewest: () => boolean) => void;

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
      const { returns } = missing;
      const { isOvertaken, isNewest } = takeNumber(subject, missing);
      const giveWay = patience === null ? undefined : setTimeout(end, patience);
      work((isAnswered) => {
        clearTimeout(giveWay);
        end();
        if (isAnswered || isOvertaken()) missing.loads.delete(target);
        // The network may be back before the request has noticed that it went.
        else if (returns !== missing.returns) again();
        else missing.loads.set(target, again);
      }, isNewest);
    };
    dispatch(runOnce(target, run, again));
  };
