import { useRef } from 'react';
import { signInNumber } from '@/core/store/signIn';
import { useOnRefocus } from './useOnRefocus';

/** Runs when the user comes back to this screen and has signed in meanwhile: it still shows what a tourist may see. */
export function useOnSignIn(action: () => void): void {
  const shownIn = useRef(signInNumber());
  useOnRefocus(() => {
    if (shownIn.current === signInNumber()) return;
    shownIn.current = signInNumber();
    action();
  });
}
