import { newActionTypes } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import { onNetworkChange } from '@/core/platform/network';
import { checkOpenRegister, getAudioConfig } from '@/core/store/state/appConfigActions';
import type { AppDispatch, AppThunk } from '@/core/store/types';
import { HotUpdateHelper } from '@/shell/hotUpdate/HotUpdateHelper';
import { hotUpdateOptions } from './hotUpdateOptions';
import { setNetStatus } from './startUpActions';

const gameTypes = () =>
  callApi({
    api: '/hig/typeList',
    method: 'GET',
    body: {},
    success: newActionTypes.ACTION_UPDATE_NEW_HIG_GAME_TYPES,
  });

const themes = () =>
  callApi({
    api: apiPaths.API_APP_THEME_CONFIG,
    method: 'GET',
    success: newActionTypes.UPDATE_APP_THEME_LIST,
  });

export const loadConfiguration = (): AppThunk => (dispatch) => {
  dispatch(gameTypes());
  dispatch(themes());
  dispatch(checkOpenRegister());
  dispatch(getAudioConfig());
};

/** One look for a new bundle in each run of the app. */
const shiplyUpdateSync = (): AppThunk => (dispatch, getState) => {
  HotUpdateHelper.getInstance(hotUpdateOptions({ dispatch, getState })).getManager().performUpdateCheck();
};

/** Keeps the store's network flag, and loads the app's configuration once, as soon as the device is online. */
export function followNetwork(dispatch: AppDispatch): () => void {
  let isLoaded = false;
  return onNetworkChange((isConnected) => {
    dispatch(setNetStatus(isConnected));
    if (!isConnected || isLoaded) return;
    isLoaded = true;
    dispatch(shiplyUpdateSync());
    dispatch(loadConfiguration());
  });
}
