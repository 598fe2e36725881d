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
    return {
      hold(action) {
        held = action;
      },
      onAnimationEnd(shown) {
        if (shown) return;
        const action = held;
        held = null;
        action?.();
      },
    };
  });
  return afterClose;
}
