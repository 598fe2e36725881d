import type { AppThunk, RootState } from '@/core/store/types';

/** What is under way in one store, and who wants to know. */
interface Work {
  targets: Set<string>;
  watchers: Set<() => void>;
}

const works = new WeakMap<() => RootState, Work>();

export function workOf(getState: () => RootState): Work {
  const work = works.get(getState) ?? { targets: new Set(), watchers: new Set() };
  works.set(getState, work);
  return work;
}

/**
 * One run at a time for a target: another is dropped without a sign until `work` has called `end`. Dispatching
 * answers whether it began. For a single request there is `callOnce`; a view learns of both by `useIsRunning`.
 */
export const runOnce =
  (target: string, work: (end: () => void) => void): AppThunk<boolean> =>
  (_dispatch, getState) => {
    const { targets, watchers } = workOf(getState);
    const tell = () => {
      for (const watcher of watchers) watcher();
    };
    if (targets.has(target)) return false;
    targets.add(target);
    tell();
    work(() => {
      if (targets.delete(target)) tell();
    });
    return true;
  };
