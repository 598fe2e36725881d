import { useCallback, useInsertionEffect, useRef } from 'react';

/** A callback that never changes and always runs the latest function: for memoised rows and for listeners. */
export function useEvent<Args extends unknown[], Result>(
  handler: (...args: Args) => Result,
): (...args: Args) => Result {
  const latest = useRef(handler);
  useInsertionEffect(() => {
    latest.current = handler;
  });
  return useCallback((...args) => latest.current(...args), []);
}
