import type { AppThunk } from '@/store/types';
import { type CallApiOptions, callApi } from './callApi';
import { runOnce } from './runOnce';

/**
 * One request at a time for a target, such as `like:${postId}`: another one for it is dropped without a sign
 * until the first is over. Dispatching answers whether the request went out. Not for cached requests.
 */
export function callOnce<Data = unknown>(target: string, options: CallApiOptions<Data>): AppThunk<boolean> {
  const { done, checkoutNet } = options;
  return (dispatch) =>
    dispatch(
      runOnce(target, (end) => {
        const ending = (then?: () => void) => () => {
          end();
          then?.();
        };
        dispatch(
          callApi({ ...options, done: ending(done), checkoutNet: checkoutNet && ending(checkoutNet) }),
        );
      }),
    );
}
