import { Platform } from 'react-native';

/** Runs the code that follows as on this platform. */
export function setPlatform(platform: 'android' | 'ios'): void {
  Platform.OS = platform;
}

/** What Android's back key hands its listeners. */
export const backPress = { type: 'hardwareBackPress', timeStamp: 0 };
