import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';

/**
 * Whether a dialog is visible on a screen or tab that is not in front, whose views a phone takes out of its window.
 * What is on no screen is never covered, and a hidden dialog's owner is not drawn again for it.
 */
export function useIsCovered(visible: boolean): boolean {
  const navigation = useContext(NavigationContext);
  const watch = useCallback(
    (onChange: () => void) => {
      const ends = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)];
      return () => {
        for (const end of ends) end?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(watch, () => visible && navigation?.isFocused() === false);
}
