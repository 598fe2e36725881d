import { useCallback, useRef } from 'react';

/**
 * One guard for several taps of a screen: `guard(action)` runs the action unless another one ran within the
 * interval. For a single handler there is `useThrottle`, for the whole app `onPress`.
 */
export function useTapGuard(interval = 1000): (action: () => void) => void {
  const lastRun = useRef(Number.NEGATIVE_INFINITY);
  return useCallback(
    (action) => {
      const elapsed = Date.now() - lastRun.current;
      // A clock that was set back must not block taps until it catches up.
      if (elapsed >= 0 && elapsed < interval) return;
      lastRun.current = Date.now();
      action();
    },
    [interval],
  );
}
