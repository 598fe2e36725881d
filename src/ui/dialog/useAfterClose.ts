import { useState } from 'react';

export interface AfterClose {
  /** Keeps the action, in place of an earlier one; null forgets it. */
  hold(action: (() => void) | null): void;
  /** For the dialog's `onAnimationEnd`: runs the held action, once, when the dialog has gone. */
  onAnimationEnd(shown: boolean): void;
}

/** What a dialog's choice does must wait until it has closed: iOS shows nothing new over a closing one. */
export function useAfterClose(): AfterClose {
  const [afterClose] = useState<AfterClose>(() => {
    let held: (() => void) | null = null;
    let hasArrived = false;
    return {
      hold(action) {
        held = action;
      },
      onAnimationEnd(shown) {
        const action = held;
        // One that arrives twice was removed in between, and what it had been told to do is out of date.
        if (!shown || hasArrived) held = null;
        hasArrived = shown;
        if (!shown) action?.();
      },
    };
  });
  return afterClose;
}
