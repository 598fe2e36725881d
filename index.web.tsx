import '@expo/metro-runtime';
import { showLaunchScreen } from './dev/host/launchScreen';
import { mountPhoneFrame } from './dev/web/phoneFrame';

// Lets `import()` fetch the files that a build is split into.
require('expo/src/async-require');

/**
 * The browser build: the same app in a page, with the stand-ins of `dev/` for the host and the service.
 * This file is small, so that the launch screen is there at once; the app follows in a file of its own.
 */
async function start() {
  // On a wide page the app runs in a frame of a phone's size, since it lays itself out by the window.
  if (mountPhoneFrame()) return;
  showLaunchScreen();
  // The development server builds one file.
  const { openApp } = __DEV__ ? require('./dev/web/openApp') : await import('./dev/web/openApp');
  openApp();
}

start();
