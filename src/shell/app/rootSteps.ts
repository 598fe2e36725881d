import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { settings } from '@/constants/settings';
import { refresh } from '@/core/api/refresh';
import { simpleApi } from '@/core/api/simpleApi';
import { onCheckUpgrade, onReactNativeInitDone, sendMessage, showToast } from '@/core/host/rnToNativeUtils';
import { hostModule } from '@/core/platform/host';
import { removeOldPicks } from '@/core/platform/pickedFiles';
import { platformName } from '@/core/platform/system';
import { setTextDefaults } from '@/core/platform/textDefaults';
import { NavigationManager } from '@/core/routing/linkRouter';
import type { AppStore } from '@/core/store/types';
import { locationCodes, locationInformation } from '@/features/settings/state/locationActions';
import { musicPlayer, setMusicPlayer } from '@/features/square/shared/music';
import { followMusicRequests } from '@/features/square/shared/music/musicRequests';
import { createSquareMusicPlayer } from '@/features/square/shared/music/squareMusicPlayer';
import { initIgonreRecommend } from '@/features/square/state/squareActions';
import { openHub } from './hub';
import { loadLauncherConfig } from './launcherConfig';
import { followNetwork } from './onlineLoads';
import {
  applyOlderPreferences,
  applyPreferences,
  firstPreferences,
  laterPreferences,
} from './storedPreferences';
import { noteInstalledKits } from './thirdPartyKits';

const LATER_DELAY = 1000;
const ENGINE_LOG_DELAY = 1500;

/** What goes on before the first screen is drawn. Everything read here acts on its own, when it arrives. */
export function prepareRoot({ dispatch, getState }: AppStore): void {
  // On Android the code outlives the screens of a user who left by the back key.
  NavigationManager.resetInitStatus();
  setTextDefaults();
  applyPreferences(firstPreferences, dispatch);
  applyOlderPreferences(dispatch);
  onCheckUpgrade(false);
  if (!getState().userInfoReducer.isTourist) {
    dispatch(
      refresh('mini games', {
        api: apiPaths.GAME_LIST,
        method: 'GET',
        body: {},
        success: actionType.UPDATE_MINIGAME_INFO,
      }),
    );
  }
  dispatch(locationInformation({ code: locationCodes.locating }));
}

/** What goes on once the first screen stands, in this order. The returned function ends it. */
export function startRoot(store: AppStore): () => void {
  const { dispatch } = store;
  setTimeout(logEngine, ENGINE_LOG_DELAY);
  hostModule('WeChatKit')
    ?.registerApp?.(settings.weChatAppId)
    .catch(() => {});
  noteInstalledKits(dispatch);

  const closeHub = openHub(store);
  setMusicPlayer(createSquareMusicPlayer(store));
  const leaveMusic = followMusicRequests(store);
  const leaveNetwork = followNetwork(dispatch);

  applyPreferences(laterPreferences, dispatch);
  dispatch(initIgonreRecommend()).catch(() => {});
  warnOfTestHost();
  const laterTimer = setTimeout(() => {
    dispatch(loadLauncherConfig());
    removeOldPicks();
  }, LATER_DELAY);
  onReactNativeInitDone();
  sendMessage({ action: 'ACTION_GET_APP_SUPPORT_GIFTS', params: {} });
  sendMessage({ action: 'ACTION_REPORT_EVENT', params: { event: 'app_launch', properties: {} } });

  return () => {
    closeHub();
    leaveMusic();
    musicPlayer().releaseAudio();
    setMusicPlayer(undefined);
    leaveNetwork();
    clearTimeout(laterTimer);
  };
}

function logEngine(): void {
  const engine = 'HermesInternal' in globalThis ? 'Hermes' : 'JavaScript engine of the system';
  sendMessage({
    action: 'ACTION_RN_LOGGER',
    params: { type: 'rn_engine', data: `${engine}, ${platformName()}` },
  });
}

function warnOfTestHost(): void {
  const { URL_HOST_ZURI_RAVOZERI_ONLINE } = settings.apiHosts;
  if (simpleApi.getHost() !== URL_HOST_ZURI_RAVOZERI_ONLINE) {
    showToast('Currently for the test environment');
  }
}
