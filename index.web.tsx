import '@expo/metro-runtime';
import { AppRegistry } from 'react-native';
import { WrappedApp } from '@/app/WrappedApp';
import { prepareSqlite } from '@/platform/sqlite';
import { Gallery } from './dev/gallery';
import { installStandInHost } from './dev/host';
import { hideFocusRings } from './dev/web/focusRings';
import { launchProps } from './dev/web/launchProps';
import { mountPhoneFrame } from './dev/web/phoneFrame';

/**
 * The browser build: the same app in a page, with the stand-ins of `dev/` for the host and the service.
 * Every import above runs when its name is first used, so the app's modules find the host in place.
 */
async function start() {
  // On a wide page the app runs in a frame of a phone's size, since it lays itself out by the window.
  if (mountPhoneFrame()) return;
  hideFocusRings();
  const rootTag = document.getElementById('root')!;
  if (new URLSearchParams(location.search).has('gallery')) {
    AppRegistry.registerComponent('gallery', () => Gallery);
    AppRegistry.runApplication('gallery', { rootTag });
    return;
  }
  installStandInHost();
  await prepareSqlite();
  AppRegistry.registerComponent('zuri_ravozeri', () => WrappedApp);
  AppRegistry.runApplication('zuri_ravozeri', { rootTag, initialProps: launchProps() });
}

start();
