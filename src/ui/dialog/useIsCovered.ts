import { NavigationContext } from '@react-navigation/native';
import { createContext, useCallback, useContext, useSyncExternalStore } from 'react';
import { useAppStore } from '@/core/store/connect';
import type { RootState } from '@/core/store/types';

/** Around the notice of an expired sign-in or a ban, to which every other dialog gives way. */
export const Urgent = createContext(false);

const hasUrgentNotice = ({ app }: RootState) =>
  app.remindTokenCancellationModalVisible || app.remindBanCancellationModalVisible;

/**
 * Whether a dialog is visible on a screen or tab that is not in front, whose views a phone takes out of its window,
 * or behind an urgent notice. A hidden dialog watches nothing, and its owner is not drawn again for it.
 */
export function useIsCovered(visible: boolean): boolean {
  const navigation = useContext(NavigationContext);
  const isUrgent = useContext(Urgent);
  const { getState, subscribe } = useAppStore();
  const watch = useCallback(
    (onChange: () => void) => {
      if (!visible) return () => {};
      const ends = [
        navigation?.addListener('focus', onChange),
        navigation?.addListener('blur', onChange),
        subscribe(onChange),
      ];
      return () => {
        for (const end of ends) end?.();
      };
    },
    [navigation, subscribe, visible],
  );
  const isCovered = () => navigation?.isFocused() === false || (!isUrgent && hasUrgentNotice(getState()));
  return useSyncExternalStore(watch, () => visible && isCovered());
}
