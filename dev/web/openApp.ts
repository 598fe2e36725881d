import { AppRegistry } from 'react-native';
import { WrappedApp } from '@/app/WrappedApp';
import { prepareSqlite } from '@/platform/sqlite';
import { prepareDictionaries } from '@/utils/dictionaries';
import { Gallery } from '../gallery';
import { installStandInHost } from '../host';
import { hideLaunchScreen } from '../host/launchScreen';
import { swallowClicksAfterDrags } from './dragIsNoClick';
import { hideFocusRings } from './focusRings';
import { launchProps } from './launchProps';
import { exposeApp } from './standInApp';
import { setVectorTextFont } from './vectorTextFont';

/** Every import above runs when its name is first used, so the app's modules find the host in place. */
export async function openApp(): Promise<void> {
  hideFocusRings();
  setVectorTextFont();
  swallowClicksAfterDrags();
  const rootTag = document.getElementById('root')!;
  if (new URLSearchParams(location.search).has('gallery')) {
    hideLaunchScreen();
    AppRegistry.registerComponent('gallery', () => Gallery);
    AppRegistry.runApplication('gallery', { rootTag });
    return;
  }
  installStandInHost();
  exposeApp();
  await Promise.all([prepareSqlite(), prepareDictionaries()]);
  AppRegistry.registerComponent('zuri_ravozeri', () => WrappedApp);
  AppRegistry.runApplication('zuri_ravozeri', { rootTag, initialProps: launchProps() });
}
