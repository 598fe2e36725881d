import { useAppSelector } from '@/core/store/connect';
import { useScreenVisible } from '@/ui/hooks/useScreenVisible';

/** The home is the screen on top, and no screen of the host covers it. */
export const useHomeShown = (): boolean => useScreenVisible({ ignoreBackground: true });

/** Whether pictures and carousels may move: in the foreground, and while the home is shown unless `whileHidden`. */
export function useAnimates(whileHidden = false): boolean {
  const isShown = useHomeShown();
  return useAppSelector(({ app }) => app.appEnterStatus === 1) && (isShown || whileHidden);
}
