import type { AppThunk } from '@/core/store/types';
import type { AnyRequest } from './apiTypes';
import { type CallApiOptions, callAnyApi } from './callApi';
import { runOnce } from './runOnce';

/**
 * One request at a time for a target, such as `like:${postId}`: another one for it is dropped without a sign
 * until the first is over. Dispatching answers whether the request went out. Not for cached requests.
 */
export const callOnce: (target: string, options: CallApiOptions) => AppThunk<boolean> = callAnyOnce;

/** `callOnce` without the compiler's check, for code that wraps requests. */
export function callAnyOnce(target: string, options: AnyRequest): AppThunk<boolean> {
  const { done, checkoutNet } = options;
  return (dispatch) =>
    dispatch(
      runOnce(target, (end) => {
        const ending =
          <Args extends unknown[]>(then?: (...args: Args) => void) =>
          (...args: Args) => {
            end();
            then?.(...args);
          };
        dispatch(
          callAnyApi({ ...options, done: ending(done), checkoutNet: checkoutNet && ending(checkoutNet) }),
        );
      }),
    );
}
