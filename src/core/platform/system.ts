import { Platform } from 'react-native';

/** Everything that is not iOS follows the Android branch, the browser included. */
export const isIOS = (): boolean => Platform.OS === 'ios';

export const platformName = (): 'android' | 'ios' => (isIOS() ? 'ios' : 'android');
