import { newActionTypes } from '@/constants/actionTypes';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { actionCreator } from '@/core/store/actionCreator';
import type { AppThunk, PayloadOf } from '@/core/store/types';
import { type StoredTheme, storeTheme } from './storedTheme';

declare global {
  interface Actions {
    [newActionTypes.UPDATE_APP_THEME_STATUS]: { payload: { theme: string } };
    [newActionTypes.UPDATE_APP_THEME_VERSION]: { payload: { version: number } };
    [newActionTypes.UPDATE_NORU_DRESS_LOCAL_VERSION]: { payload: { version: number } };
    [newActionTypes.ACTION_UPDATE_PROFILE_MODE]: { payload: { mode: string } };
    [newActionTypes.ACTION_UPDATE_PROFILE_MODE_STATUS]: { payload: { status: number } };
  }
}

/** None of these clears anything: a value of 0, "" or none leaves what there was. */

/** The theme with which this run starts. */
export const initAppTheme = (payload: PayloadOf<typeof newActionTypes.INTI_APP_THEME_MAP>) =>
  actionCreator({ type: newActionTypes.INTI_APP_THEME_MAP, payload });

function keepForNextStart(change: Partial<StoredTheme>): AppThunk {
  return (_dispatch, getState) => {
    const { currentTheme: theme, version, currentThemeLv: theme_lv, isThemeSettled } = getState().appTheme;
    storeTheme({ theme, version, theme_lv }, change, isThemeSettled);
  };
}

/** Puts a theme on; "normal" takes it off. */
export function updateAppThemeStatus(
  payload: PayloadOf<typeof newActionTypes.UPDATE_APP_THEME_STATUS>,
): AppThunk {
  return (dispatch) => {
    dispatch({ type: newActionTypes.UPDATE_APP_THEME_STATUS, payload });
    if (payload.theme) dispatch(keepForNextStart({ theme: payload.theme }));
  };
}

/** The user has seen this version of the list of themes. */
export function updateAppThemeVersion(
  payload: PayloadOf<typeof newActionTypes.UPDATE_APP_THEME_VERSION>,
): AppThunk {
  return (dispatch) => {
    dispatch({ type: newActionTypes.UPDATE_APP_THEME_VERSION, payload });
    if (payload.version) dispatch(keepForNextStart({ version: payload.version }));
  };
}

/** The user has seen this version of the companion avatar's clothes. */
export const updateNoruDerssVersion = (
  payload: PayloadOf<typeof newActionTypes.UPDATE_NORU_DRESS_LOCAL_VERSION>,
) => actionCreator({ type: newActionTypes.UPDATE_NORU_DRESS_LOCAL_VERSION, payload });

export function updateProfileMode(payload: PayloadOf<typeof newActionTypes.ACTION_UPDATE_PROFILE_MODE>) {
  const { mode } = payload;
  if (mode) sendMessage({ action: 'ACTION_UPDATE_PROFILE_MODE', params: { mode } });
  return actionCreator({ type: newActionTypes.ACTION_UPDATE_PROFILE_MODE, payload });
}

/** 1 once the user has chosen a profile mode, else 0. */
export const updateProfileModeStatus = (
  payload: PayloadOf<typeof newActionTypes.ACTION_UPDATE_PROFILE_MODE_STATUS>,
) => actionCreator({ type: newActionTypes.ACTION_UPDATE_PROFILE_MODE_STATUS, payload });
