import { useCallback } from 'react';
import { type Action, type Limited, useRateLimitRecord } from './rateLimit';

/** Runs the last call of a burst, one interval after it. */
export function useDebounce<Fn extends Action>(
  fn: Fn,
  interval: number,
  deps: readonly unknown[] = [],
): Limited<Fn> {
  const record = useRateLimitRecord(fn);
  return useCallback(function (this: ThisParameterType<Fn>, ...args: Parameters<Fn>) {
    clearTimeout(record.timer);
    record.timer = setTimeout(() => record.fn.apply(this, args), interval);
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says when the function is made anew
  }, deps);
}
