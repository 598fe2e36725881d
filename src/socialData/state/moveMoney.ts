import { askOnceForUser } from '@/core/api/askForUser';
import type { CallApiOptions } from '@/core/api/callApi';
import type { AppThunk } from '@/core/store/types';
import { refreshUser } from './refreshUser';

/**
 * `askOnceForUser` for a request that spends or earns diamonds or coins. The user's record follows whatever the
 * outcome: an answer may be lost after the payment, and a refusal may mean that less is left than was shown.
 */
export const moveMoney =
  (target: string, options: CallApiOptions): AppThunk<boolean> =>
  (dispatch) =>
    dispatch(askOnceForUser(target, { ...options, finallyCallback: () => dispatch(refreshUser()) }));
