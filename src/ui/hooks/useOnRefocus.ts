import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { useEvent } from './useEvent';

/** Runs when the user comes back to this screen from another one; never for its opening. */
export function useOnRefocus(action: () => void): void {
  const navigation = useContext(NavigationContext);
  const onRefocus = useEvent(action);
  useEffect(() => {
    if (!navigation) return;
    let wasAway = !navigation.isFocused();
    const endBlur = navigation.addListener('blur', () => {
      wasAway = true;
    });
    const endFocus = navigation.addListener('focus', () => {
      if (wasAway) onRefocus();
      wasAway = false;
    });
    return () => {
      endBlur();
      endFocus();
    };
  }, [navigation, onRefocus]);
}
