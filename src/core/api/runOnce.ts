import type { AppThunk, RootState } from '@/core/store/types';

/** The targets with work under way, for each store. */
const running = new WeakMap<() => RootState, Set<string>>();

/**
 * One run at a time for a target: another is dropped without a sign until `work` has called `end`. Dispatching
 * answers whether it began. For a single request there is `callOnce`.
 */
export const runOnce =
  (target: string, work: (end: () => void) => void): AppThunk<boolean> =>
  (_dispatch, getState) => {
    const targets = running.get(getState) ?? new Set();
    running.set(getState, targets);
    if (targets.has(target)) return false;
    targets.add(target);
    work(() => targets.delete(target));
    return true;
  };
