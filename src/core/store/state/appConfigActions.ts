import { actionType, legacyActionTypes, newActionTypes } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { Constant } from '@/constants/constant';
import { SUCCESS } from '@/constants/resultCodes';
import { storageKeys } from '@/constants/storageKeys';
import { type RefreshWork, refreshFrom, runRefresh } from '@/core/api/refresh';
import { type OnResult, simpleApi } from '@/core/api/simpleApi';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { perfReporter } from '@/core/perf/perfReporter';
import { platformName } from '@/core/platform/system';
import { DB } from '@/core/storage';
import { actionCreator } from '@/core/store/actionCreator';
import type { AppDispatch, AppThunk } from '@/core/store/types';
import type { AppConfig, AudioConfig } from './appConfig';

declare global {
  interface Endpoints {
    [apiPaths.API_APP_CONFIG]: { data: AppConfig | null };
    [apiPaths.API_AUDIO_CONFIG]: { data: AudioConfig | null };
  }
  interface Actions {
    [actionType.UPDATE_APP_CONFIG]: { payload: AppConfig };
    [newActionTypes.INTI_APP_THEME_MAP]: { payload: Partial<ThemeChoice> };
    [legacyActionTypes.CHECK_OPEN_REGISTER]: { code: number; data?: AppConfig | null };
    [legacyActionTypes.CONFIG_AUDIO]: { code: number; audioConfig?: AudioConfig | null };
    [legacyActionTypes.CHECK_OPEN_REGISTER_ERROR]: { code: number };
  }
}

interface ThemeChoice {
  theme: string;
  theme_lv: number;
  version?: number;
}

/** Loads the app's configuration for the store, telemetry, the host and the theme. */
export const checkOpenRegister = (): AppThunk => (dispatch) => {
  dispatch(
    refreshFrom(
      `${apiPaths.API_APP_CONFIG}?platform=${platformName()}`,
      (code, _message, data) => {
        if (code !== SUCCESS) return dispatch(failed(code));
        if (data && Object.hasOwn(data, 'perf_reporting')) {
          perfReporter.applyVersionedRemoteConfig(data.perf_reporting);
        }
        dispatch({ type: legacyActionTypes.CHECK_OPEN_REGISTER, code, data });
        dispatch(actionCreator({ type: actionType.UPDATE_APP_CONFIG, payload: data ?? {} }));
        sendMessage({
          action: 'ACTION_RACT_APP_CONFIG',
          params: { ...data },
          type: Constant.RN_NATIVE,
        });
        if (data) settleTheme(data, dispatch);
      },
      () => dispatch(failed(0)),
    ),
  );
};

/** Loads the configuration of the voice rooms. It is the same for every user, and not asked for again by the next. */
export const getAudioConfig = (): AppThunk => (dispatch) => {
  const ask: RefreshWork = (done, isNewest) => {
    const take: OnResult<typeof apiPaths.API_AUDIO_CONFIG> = (code, _message, audioConfig) => {
      if (code !== SUCCESS) dispatch(failed(code));
      else if (isNewest()) dispatch({ type: legacyActionTypes.CONFIG_AUDIO, code, audioConfig });
    };
    simpleApi.get(apiPaths.API_AUDIO_CONFIG, take, () => dispatch(failed(0)), done);
  };
  dispatch(runRefresh(apiPaths.API_AUDIO_CONFIG, ask));
};

const failed = (code: number) => ({ type: legacyActionTypes.CHECK_OPEN_REGISTER_ERROR, code });

/** The theme chosen on the device stays until the server raises the level of its own above it. */
async function settleTheme({ display }: AppConfig, dispatch: AppDispatch): Promise<void> {
  const served: ThemeChoice = {
    theme: display?.theme || Constant.THEME_NORMAL,
    theme_lv: display?.theme_lv ?? 0,
  };
  try {
    const stored = await DB.get<Partial<ThemeChoice>>(storageKeys.LOCAL_THEME_V2);
    const storedLevel = stored?.theme_lv ?? 0;
    const keepsStored = stored !== null && storedLevel >= served.theme_lv;
    const choice = keepsStored
      ? { theme: stored.theme, theme_lv: storedLevel, version: stored.version }
      : { ...served, ...(stored && { version: stored.version }) };
    dispatch(actionCreator({ type: newActionTypes.INTI_APP_THEME_MAP, payload: choice }));
    if (!keepsStored) await DB.put(storageKeys.LOCAL_THEME_V2, choice);
  } catch {
    // the device's store failed: the next start settles the theme again
  }
}
