import { useCallback, useSyncExternalStore } from 'react';
import { useAppStore } from '@/core/store/connect';
import { workOf } from './runOnce';

/**
 * Whether work for this target of `callOnce` or `runOnce` is under way, whoever began it: a dialog that is opened
 * again while its request still runs learns of it too.
 */
export function useIsRunning(target: string): boolean {
  const { runs, watchers } = workOf(useAppStore().getState);
  const watch = useCallback(
    (onChange: () => void) => {
      watchers.add(onChange);
      return () => watchers.delete(onChange);
    },
    [watchers],
  );
  return useSyncExternalStore(watch, () => runs.has(target));
}
