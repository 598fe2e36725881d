import { useEffect, useRef } from 'react';

// biome-ignore lint/suspicious/noExplicitAny: the bound of every function, whose own types are kept
export type Action = (this: any, ...args: any[]) => unknown;
export type Limited<Fn extends Action> = (this: ThisParameterType<Fn>, ...args: Parameters<Fn>) => void;

/** The function of the latest finished drawing, and the timer that is cancelled when the component goes. */
export function useRateLimitRecord<Fn extends Action>(fn: Fn) {
  const record = useRef<{ fn: Fn; timer?: ReturnType<typeof setTimeout> }>({ fn }).current;
  useEffect(() => {
    record.fn = fn;
  }, [fn, record]);
  useEffect(() => () => clearTimeout(record.timer), [record]);
  return record;
}
