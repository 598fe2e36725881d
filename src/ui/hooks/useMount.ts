import { type EffectCallback, useEffect } from 'react';
import { useEvent } from './useEvent';

/** Runs once when the screen opens; what it returns runs when the screen goes. */
export function useMount(effect: EffectCallback): void {
  const onMount = useEvent(effect);
  useEffect(() => onMount(), [onMount]);
}
