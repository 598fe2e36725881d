// @ts-nocheck: its actions and answers have no types yet

import { legacyActionTypes as types } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { SUCCESS } from '@/constants/resultCodes';
import { simpleApi } from '@/core/api/simpleApi';
import { watchSignIn } from '@/core/store/signIn';
import type { AppThunk } from '@/core/store/types';

declare global {
  interface Endpoints {
    [apiPaths.GET_OPERA_LIST]: { body: Todo; data: Todo; others: Todo };
  }
  interface Actions {
    [types.GET_OPERA_LIST_DATA]: { payload?: Todo; response?: Todo; data?: Todo };
    [types.GET_OPERA_LIST_DATA_REEOR]: { payload?: Todo; response?: Todo; data?: Todo };
    [types.GET_AUDIO_OPERA_LIST_DATA]: { payload?: Todo; response?: Todo; data?: Todo };
    [types.GET_AUDIO_OPERA_LIST_DATA_REEOR]: { payload?: Todo; response?: Todo; data?: Todo };
    [types.GET_FEED_AUDIO_OPERA_LIST_DATA]: { payload?: Todo; response?: Todo; data?: Todo };
    [types.GET_FEED_AUDIO_OPERA_LIST_DATA_REEOR]: { payload?: Todo; response?: Todo; data?: Todo };
  }
}

const loadBanners =
  (query: string, loaded: string, failed: string): AppThunk =>
  (dispatch, getState) => {
    const isSameUser = watchSignIn(getState);
    simpleApi.get(
      apiPaths.GET_OPERA_LIST + query,
      (code, message, data) => {
        if (!isSameUser()) return;
        dispatch(
          Number(code) === SUCCESS ? { type: loaded, code, message, data } : { type: failed, code, message },
        );
      },
      () => dispatch({ type: failed, code: 0, message: '' }),
    );
  };

/** The banners of the homes. A failure shows nothing and leaves the last list, here and below. */
export const getOperaList = () => loadBanners('', types.GET_OPERA_LIST_DATA, types.GET_OPERA_LIST_DATA_REEOR);

/** The banners of the voice-room tab. */
export const getAudioOperaList = () =>
  loadBanners('?use_type=audio', types.GET_AUDIO_OPERA_LIST_DATA, types.GET_AUDIO_OPERA_LIST_DATA_REEOR);

/** The banners of the square's audio tab. */
export const getSquareAudioOperaList = () =>
  loadBanners(
    '?use_type=feed',
    types.GET_FEED_AUDIO_OPERA_LIST_DATA,
    types.GET_FEED_AUDIO_OPERA_LIST_DATA_REEOR,
  );

export const operaListActions = { getOperaList, getAudioOperaList, getSquareAudioOperaList };
