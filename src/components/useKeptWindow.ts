import { type ReactElement, useMemo, useState } from 'react';

/**
 * A window that outlives `visible` until its closing animation has ended. While the dialog is closed or
 * closing, its owner's redraws don't reach it: screens keep many closed dialogs mounted.
 */
export function useKeptWindow(visible: boolean, draw: () => ReactElement) {
  const [kept, setKept] = useState(visible);
  if (visible && !kept) setKept(true);
  const exists = visible || kept;
  const drawn = useMemo(() => (exists ? draw() : null), [visible ? draw : false, exists]);
  /** Does nothing to a dialog that has been shown again since it began to close. */
  const remove = () => setKept(false);
  return { drawn, remove };
}
