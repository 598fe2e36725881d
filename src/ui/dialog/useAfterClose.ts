import { useLayoutEffect, useRef, useState } from 'react';

export interface AfterClose {
  /** Keeps the action, in place of an earlier one; null forgets it. */
  hold(action: (() => void) | null): void;
  /** For the dialog's `onAnimationEnd`: runs the held action, once, when the dialog has gone. */
  onAnimationEnd(shown: boolean): void;
}

/** What a dialog's choice does must wait until it has closed: iOS shows nothing new over a closing one. */
export function useAfterClose(): AfterClose {
  const isNew = useRef(false);
  // The dialog has begun to leave: what it contains is updated before its owner.
  useLayoutEffect(() => {
    isNew.current = false;
  });
  const [afterClose] = useState<AfterClose>(() => {
    let held: (() => void) | null = null;
    return {
      hold(action) {
        held = action;
        isNew.current = true;
      },
      onAnimationEnd(shown) {
        const action = held;
        // A choice that cuts an arrival short ends it at once. If one arrives later, the dialog was removed before it
        // had gone, and has come again: what it had been told to do is out of date.
        if (!shown || !isNew.current) held = null;
        if (!shown) action?.();
      },
    };
  });
  return afterClose;
}
