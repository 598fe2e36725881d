import '@expo/metro-runtime';
import { AppRegistry } from 'react-native';
import { standInForHost } from '@/core/platform/host';
import { createRoot } from '@/shell/app/createRoot';
import { hideLaunchScreen } from './dev/host/launchScreen';
import { launchProps } from './dev/web/launchProps';
import { showLoadFailure } from './dev/web/loadFailed';
import { mountPhoneFrame } from './dev/web/phoneFrame';

// Lets `import()` fetch the files that a build is split into.
require('expo/src/async-require');

type Rest = typeof import('./dev/web/openApp');

/** The development server builds one file. */
const fetchRest = async (): Promise<Rest> =>
  __DEV__ ? require('./dev/web/openApp') : import('./dev/web/openApp');

let app: ReturnType<Rest['prepareApp']> | undefined;

function loadApp() {
  if (!app) {
    app = fetchRest().then(({ prepareApp }) => prepareApp());
    app.catch(showLoadFailure);
  }
  return app;
}

/**
 * The browser build: the same app in a page, with the stand-ins of `dev/` for the host and the service.
 * This file holds what the launch picture needs; the rest follows in a file of its own while that shows.
 */
async function start() {
  // On a wide page the app runs in a frame of a phone's size, since it lays itself out by the window.
  if (mountPhoneFrame()) return;
  const rootTag = document.getElementById('root')!;
  if (new URLSearchParams(location.search).has('gallery')) return (await fetchRest()).openGallery(rootTag);

  // All that the launch picture asks of the host.
  standInForHost({ NativeJSModule: { hideLaunchScreen } });
  AppRegistry.registerComponent('zuri_ravozeri', () => createRoot(loadApp));
  AppRegistry.runApplication('zuri_ravozeri', { rootTag, initialProps: launchProps() });
}

start().catch(showLoadFailure);
