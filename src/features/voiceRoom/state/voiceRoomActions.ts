/*
 * Brings the data of the voice-room tab into the store: the recommend page, the rooms entered
 * lately, the page shown and the pushes about songs. getAudioMainData makes its own request and
 * splits the answer into two actions, getEnteredHistorys leaves the request to refresh, and the
 * rest wrap their argument in an action. Entered rooms use one action type whichever way they
 * come.
 */
import { actionType, legacyActionTypes as legacy } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { SUCCESS } from '@/constants/resultCodes';
import { refresh } from '@/core/api/refresh';
import { simpleApi } from '@/core/api/simpleApi';
import { actionCreator } from '@/core/store/actionCreator';
import { watchSignIn } from '@/core/store/signIn';
import type { AppThunk } from '@/core/store/types';
import type { EnteredRooms } from './audioMainDataReducer';
import type { ThemesAnswer } from './themeChildTypes';
import type { RecommendedRooms } from './voiceMainReducer';
import type { SongsUpdate } from './voiceRoomReducer';

declare global {
  interface Endpoints {
    /**
     * Either part may be missing and data itself may be null, which is why the success callback
     * guards each.
     */
    [apiPaths.API_AUDIO_MAIN_V2]: { data: { data?: RecommendedRooms; anonymous?: ThemesAnswer } | null };
  }
  interface Actions {
    [legacy.AUDIO_MAIN_DATA]: { code: number; message?: string; data: RecommendedRooms };
    [legacy.AUDIO_MAIN_DATA_ERR]: { code: number; message?: string };
    [legacy.THEME_CHILD_TYPES]: { data: ThemesAnswer };
    [legacy.UPDATE_AUDIO_MAIN_TABS]: { data: string };
  }
}

/** Loads the recommend page. When that fails, the page keeps what it shows, and says nothing. */
export const getAudioMainData =
  (done?: (ok: boolean) => void): AppThunk =>
  (dispatch, getState) => {
    const isSameUser = watchSignIn(getState);
    simpleApi.get(
      `${apiPaths.API_AUDIO_MAIN_V2}?audioCount=4`,
      (code, message, data) => {
        // An answer for somebody who has signed out is dropped without an action, but the caller
        // still hears false, so whatever waits for done comes to an end.
        if (!isSameUser()) return done?.(false);
        if (code !== SUCCESS) {
          dispatch({ type: legacy.AUDIO_MAIN_DATA_ERR, code, message });
          done?.(false);
          return;
        }
        if (data?.anonymous) dispatch({ type: legacy.THEME_CHILD_TYPES, data: data.anonymous });
        // A success without sections counts as an empty page: {} replaces what was shown, whereas
        // the error action leaves it alone.
        dispatch({ type: legacy.AUDIO_MAIN_DATA, code, message, data: data?.data ?? {} });
        done?.(true);
      },
      () => {
        // No answer means no code from the server, so 0 takes its place.
        dispatch({ type: legacy.AUDIO_MAIN_DATA_ERR, code: 0, message: '' });
        done?.(false);
      },
    );
  };

export const getEnteredHistorys = (): AppThunk =>
  refresh('entered rooms', {
    api: apiPaths.API_ROOM_ENTERED_HISTORYS,
    method: 'GET',
    success: actionType.ROOM_ENTERED_HISTORYS,
  });

/** Tells which page the voice-room tab shows. */
export const updateAudioMainTabs =
  (key: string): AppThunk =>
  (dispatch) => {
    dispatch({ type: legacy.UPDATE_AUDIO_MAIN_TABS, data: key });
  };

/** Hands on what a push tells of a singing room. */
export const updateKtvRooms =
  (type: typeof legacy.RECREATION_UPDATE_KTV, data: SongsUpdate): AppThunk =>
  (dispatch) => {
    dispatch({ type, data });
  };

/** Keeps the rooms entered lately, for a screen that asked for them itself. */
export const updateRoomHistory = (payload?: EnteredRooms | null) =>
  actionCreator({ type: actionType.ROOM_ENTERED_HISTORYS, payload: payload ?? {} });
