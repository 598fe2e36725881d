import { newActionTypes } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { loadMissing, refresh } from '@/core/api/refresh';
import { raiseAppEvent } from '@/core/platform/host';
import { onNetworkChange } from '@/core/platform/network';
import { checkOpenRegister, getAudioConfig } from '@/core/store/state/appConfigActions';
import type { AppDispatch, AppThunk } from '@/core/store/types';
import { apiHigTypes } from '@/features/funGames/state/gameStartActions';
import { HotUpdateHelper } from '@/shell/hotUpdate/HotUpdateHelper';
import { hotUpdateOptions } from './hotUpdateOptions';
import { setNetStatus } from './startUpActions';

const themes = () =>
  refresh('themes', {
    api: apiPaths.API_APP_THEME_CONFIG,
    method: 'GET',
    forAll: true,
    success: newActionTypes.UPDATE_APP_THEME_LIST,
  });

export const loadConfiguration = (): AppThunk => (dispatch) => {
  dispatch(apiHigTypes());
  dispatch(themes());
  dispatch(checkOpenRegister());
  dispatch(getAudioConfig());
};

/** One look for a new bundle in each run of the app. */
const shiplyUpdateSync = (): AppThunk => (dispatch, getState) => {
  HotUpdateHelper.getInstance(hotUpdateOptions({ dispatch, getState })).getManager().performUpdateCheck();
};

/**
 * Keeps the store's network flag. Once the device is online, loads the app's configuration; at each later return, what
 * is still missing.
 */
export function followNetwork(dispatch: AppDispatch): () => void {
  let isLoaded = false;
  return onNetworkChange((isConnected) => {
    dispatch(setNetStatus(isConnected));
    if (!isConnected) return;
    dispatch(loadMissing());
    raiseAppEvent('NETWORK_RETURN', undefined);
    if (isLoaded) return;
    isLoaded = true;
    dispatch(shiplyUpdateSync());
    dispatch(loadConfiguration());
  });
}
