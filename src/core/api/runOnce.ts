import type { AppThunk, RootState } from '@/core/store/types';

interface Run {
  /** What waits for its end. */
  next?: () => void;
}

/** What is under way in one store, and who wants to know. */
interface Work {
  runs: Map<string, Run>;
  watchers: Set<() => void>;
}

const works = new WeakMap<() => RootState, Work>();

export function workOf(getState: () => RootState): Work {
  const work = works.get(getState) ?? { runs: new Map(), watchers: new Set() };
  works.set(getState, work);
  return work;
}

/**
 * One run at a time for a target: another is dropped without a sign until `work` has called `end`. Dispatching
 * answers whether it began. For a single request there is `callOnce`; a view learns of both by `useIsRunning`.
 * With `next` it is not dropped: that follows the running one, of several callers the last one's.
 */
export const runOnce =
  (target: string, work: (end: () => void) => void, next?: () => void): AppThunk<boolean> =>
  (_dispatch, getState) => {
    const { runs, watchers } = workOf(getState);
    const tell = () => {
      for (const watcher of watchers) watcher();
    };
    const running = runs.get(target);
    if (running) {
      running.next = next ?? running.next;
      return false;
    }
    const run: Run = {};
    runs.set(target, run);
    tell();
    work(() => {
      if (runs.get(target) !== run) return;
      runs.delete(target);
      tell();
      run.next?.();
    });
    return true;
  };
