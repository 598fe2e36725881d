import { AppRegistry } from 'react-native';
import { installStandInHost } from './dev/host';
import { mountPhoneFrame } from './dev/web/phoneFrame';

/** The browser build: the same app in a page, with the stand-ins of `dev/` for the host and the service. */
async function start() {
  // On a wide page the app runs in a frame of a phone's size, since it lays itself out by the window.
  if (mountPhoneFrame()) return;
  const page = document.getElementById('root')!;
  if (new URLSearchParams(location.search).has('gallery')) {
    const { Gallery } = await import('./dev/gallery');
    AppRegistry.registerComponent('gallery', () => Gallery);
    AppRegistry.runApplication('gallery', { rootTag: page });
    return;
  }
  installStandInHost();
  const { prepareSqlite } = await import('@/platform/sqlite');
  await prepareSqlite();
  const { WrappedApp } = await import('@/app/WrappedApp');
  const { launchProps } = await import('./dev/web/launchProps');
  AppRegistry.registerComponent('zuri_ravozeri', () => WrappedApp);
  AppRegistry.runApplication('zuri_ravozeri', { rootTag: page, initialProps: launchProps() });
}

start();
