import { useEvent } from './useEvent';

/**
 * A dialog's button that acts only while the dialog is up. A closing dialog still takes taps and keeps its last
 * drawing, so a plain handler would see it as open and act again.
 */
export function useDialogChoice<Args extends unknown[]>(
  visible: boolean | undefined,
  choose: (...args: Args) => void,
): (...args: Args) => void {
  return useEvent((...args: Args) => {
    if (visible) choose(...args);
  });
}
