import type { AppThunk, RootState } from '@/store/types';
import { type CallApiOptions, callApi } from './callApi';

/** The targets with a request under way, for each store. */
const running = new WeakMap<() => RootState, Set<string>>();

/**
 * One request at a time for a target, such as `like:${postId}`: another one for it is dropped without a sign
 * until the first is over. Dispatching answers whether the request went out. Not for cached requests.
 */
export function callOnce<Data = unknown>(target: string, options: CallApiOptions<Data>): AppThunk<boolean> {
  return (dispatch, getState) => {
    const targets = running.get(getState) ?? new Set();
    running.set(getState, targets);
    if (targets.has(target)) return false;
    targets.add(target);
    const freeing = (then?: () => void) => () => {
      targets.delete(target);
      then?.();
    };
    const { done, checkoutNet } = options;
    dispatch(callApi({ ...options, done: freeing(done), checkoutNet: checkoutNet && freeing(checkoutNet) }));
    return true;
  };
}
