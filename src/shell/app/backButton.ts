import { BackHandler, Platform } from 'react-native';
import { exitApp } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { dangerouslyGetState, pop } from '@/core/routing/navigationService';
import { isWithin } from '@/core/utils/isWithin';
import { musicPlayer } from '@/features/square/shared/music';

/** A second press within this time leaves the app, in ms. */
const EXIT_TIME = 2000;

/**
 * Takes Android's back button where no screen does: the one who listens first is asked last, so this must
 * run before the navigation listens.
 */
export function listenToBackButton(): () => void {
  if (Platform.OS !== 'android') return () => {};
  let lastPress = Number.NEGATIVE_INFINITY;

  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    try {
      if (dangerouslyGetState()?.index !== 0) {
        exitApp();
        return true;
      }
      if (isWithin(EXIT_TIME, lastPress)) {
        musicPlayer().stopPlayMusic();
        exitApp();
        return false;
      }
      lastPress = Date.now();
      toast('再按一次退出应用');
    } catch {
      pop();
    }
    return true;
  });
  return () => subscription.remove();
}
