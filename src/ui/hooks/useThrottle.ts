import { useCallback } from 'react';
import { type Action, type Limited, useRateLimitRecord } from './rateLimit';

/** The first call runs at once; calls within the interval that it opens are dropped. */
export function useThrottle<Fn extends Action>(
  fn: Fn,
  interval: number,
  deps: readonly unknown[] = [],
): Limited<Fn> {
  const record = useRateLimitRecord(fn);
  return useCallback(function (this: ThisParameterType<Fn>, ...args: Parameters<Fn>) {
    if (record.timer !== undefined) return;
    record.timer = setTimeout(() => {
      record.timer = undefined;
    }, interval);
    record.fn.apply(this, args);
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says when the function is made anew
  }, deps);
}
