import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { BackHandler, Platform } from 'react-native';
import { useEvent } from './useEvent';

/** Android's back key while this screen is on top. The handler answers whether it took the key. */
export function useBackKey(handler: () => boolean): void {
  const navigation = useContext(NavigationContext);
  const onBack = useEvent(() => (navigation?.isFocused() ?? true) && handler());
  useEffect(() => {
    if (Platform.OS === 'web') return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', onBack);
    return () => subscription.remove();
  }, [onBack]);
}
