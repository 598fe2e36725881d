import { useCallback, useEffect, useState } from 'react';

/** `later(ms, action)` is a timer that ends with the screen. */
export function useTimers(): (delay: number, action: () => void) => void {
  const [timers] = useState(() => new Set<ReturnType<typeof setTimeout>>());
  useEffect(() => () => timers.forEach(clearTimeout), [timers]);
  return useCallback((delay, action) => void timers.add(setTimeout(action, delay)), [timers]);
}
