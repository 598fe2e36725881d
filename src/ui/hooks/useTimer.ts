import { useEffect, useState } from 'react';

export interface Timer {
  /** Takes the place of an action that still waits. */
  start(action: () => void, delay: number): void;
  stop(): void;
}

function createTimer(): Timer {
  let handle: ReturnType<typeof setTimeout> | undefined;
  return {
    start(action, delay) {
      clearTimeout(handle);
      handle = setTimeout(action, delay);
    },
    stop: () => clearTimeout(handle),
  };
}

/** One action that waits for its time, and is dropped when the view goes. The timer never changes. */
export function useTimer(): Timer {
  const [timer] = useState(createTimer);
  useEffect(() => timer.stop, [timer]);
  return timer;
}
