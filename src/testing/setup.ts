import { Dimensions } from 'react-native';
import { buildConfig } from '@/constants/buildConfig';

/** What the device supplies and Jest does not. Runs before every test file. */
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('expo-audio', () => ({ createAudioPlayer: jest.fn(), setAudioModeAsync: async () => {} }));
jest.mock('expo-file-system/legacy', () => ({
  getInfoAsync: async () => ({ exists: false }),
  readDirectoryAsync: async () => [],
  deleteAsync: async () => {},
}));
jest.mock('expo-sqlite', () => require('./sqlite'));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
// In Jest's own window, as wide as the design, nobody could tell points from design units.
const phone = { width: 375, height: 812, scale: 3, fontScale: 1 };
Dimensions.set({ window: phone, screen: phone });
// As colleagues run the app: each request's options are checked.
buildConfig.DEBUG = true;
// Jest's Modal comes and goes at once, and reports neither.
jest.mock('@/core/platform/windows', () => ({ windowsTakeTime: () => false }));
// The navigation library asks for what the framework gives up, and each test file would say so.
jest.mock('react-native/Libraries/Utilities/warnOnce', () => {
  const { default: warnOnce } = jest.requireActual('react-native/Libraries/Utilities/warnOnce');
  return {
    __esModule: true,
    default: (key: string, message: string) =>
      key === 'interaction-manager-deprecated' || warnOnce(key, message),
  };
});
