import { askOnceForUser } from '@/core/api/askForUser';
import type { CallApiOptions } from '@/core/api/callApi';
import type { AppThunk, RootState } from '@/core/store/types';
import { refreshUser } from './refreshUser';

/** Payments and rewards that follow each other this closely cost one request. */
const BURST = 300;

/** The stores that are about to ask. */
const waiting = new WeakSet<() => RootState>();

/** Has every screen show the user's diamonds and coins anew, after something was paid or earned. */
export const refreshMoney = (): AppThunk => (dispatch, getState) => {
  if (waiting.has(getState)) return;
  waiting.add(getState);
  setTimeout(() => {
    waiting.delete(getState);
    dispatch(refreshUser());
  }, BURST);
};

/**
 * `askOnceForUser` for a request that spends or earns diamonds or coins. The user's record follows whatever the
 * outcome: an answer may be lost after the payment, and a refusal may mean that less is left than was shown.
 */
export const moveMoney =
  (target: string, options: CallApiOptions): AppThunk<boolean> =>
  (dispatch) =>
    dispatch(askOnceForUser(target, { ...options, finallyCallback: () => dispatch(refreshMoney()) }));
