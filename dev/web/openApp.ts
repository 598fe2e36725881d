import { AppRegistry, InteractionManager } from 'react-native';
import { prepareDictionaries } from '@/core/language/dictionaries';
import { prepareSqlite } from '@/core/platform/sqlite';
import { WrappedApp } from '@/shell/app/WrappedApp';
import { Gallery } from '../gallery';
import { installStandInHost } from '../host';
import { hideLaunchScreen } from '../host/launchScreen';
import { readCopiedTextWhenPasted } from './copiedText';
import { swallowClicksAfterDrags } from './dragIsNoClick';
import { keepDragsFromText } from './dragMarksNothing';
import { dragRowsByMouse } from './dragRows';
import { hideFocusRings } from './focusRings';
import { openLateFileChoosers } from './lateFileChoosers';
import { keepPagesInPlace } from './pagesStay';
import { mimicPhoneFields } from './phoneFields';
import { exposeApp } from './standInApp';
import { setVectorTextFont } from './vectorTextFont';

function preparePage(): void {
  // By a timer, as on phones. Else lists wait with their later rows for an idle moment, which a busy computer never has.
  InteractionManager.setDeadline(50);
  hideFocusRings();
  mimicPhoneFields();
  openLateFileChoosers();
  setVectorTextFont();
  readCopiedTextWhenPasted();
  swallowClicksAfterDrags();
  keepDragsFromText();
  dragRowsByMouse();
  keepPagesInPlace();
}

/** Every import above runs when its name is first used, so the app's modules find the host in place. */
export async function prepareApp(): Promise<typeof WrappedApp> {
  preparePage();
  installStandInHost();
  exposeApp();
  await Promise.all([prepareSqlite(), prepareDictionaries()]);
  return WrappedApp;
}

export function openGallery(rootTag: HTMLElement): void {
  preparePage();
  hideLaunchScreen();
  AppRegistry.registerComponent('gallery', () => Gallery);
  AppRegistry.runApplication('gallery', { rootTag });
}
