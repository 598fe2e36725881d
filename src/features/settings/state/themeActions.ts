import { newActionTypes } from '@/constants/actionTypes';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { actionCreator } from '@/core/store/actionCreator';
import type { PayloadOf } from '@/core/store/types';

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

/** Puts a theme on; "normal" takes it off. */
export const updateAppThemeStatus = (payload: PayloadOf<typeof newActionTypes.UPDATE_APP_THEME_STATUS>) =>
  actionCreator({ type: newActionTypes.UPDATE_APP_THEME_STATUS, payload });

/** The user has seen this version of the list of themes. */
export const updateAppThemeVersion = (payload: PayloadOf<typeof newActionTypes.UPDATE_APP_THEME_VERSION>) =>
  actionCreator({ type: newActionTypes.UPDATE_APP_THEME_VERSION, payload });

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
