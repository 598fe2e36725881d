/*
 * Loads banners for three places from one endpoint, told apart by the query. Each place has its
 * own pair of action types, one for a list and one for a failure, so a load for one place can't
 * overwrite the list of another. The exported creators only choose the query and the pair;
 * loadBanners does the work for them.
 */
import { legacyActionTypes as types } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { SUCCESS } from '@/constants/resultCodes';
import { refreshFrom } from '@/core/api/refresh';
import type { OperaAnswer } from '@/core/store/state/operaReducer';
import type { AppThunk } from '@/core/store/types';

declare global {
  interface Endpoints {
    [apiPaths.GET_OPERA_LIST]: { data: OperaAnswer };
  }
  interface Actions {
    [types.GET_OPERA_LIST_DATA]: BannersLoaded;
    [types.GET_OPERA_LIST_DATA_REEOR]: Outcome;
    [types.GET_AUDIO_OPERA_LIST_DATA]: BannersLoaded;
    [types.GET_AUDIO_OPERA_LIST_DATA_REEOR]: Outcome;
    [types.GET_FEED_AUDIO_OPERA_LIST_DATA]: BannersLoaded;
    [types.GET_FEED_AUDIO_OPERA_LIST_DATA_REEOR]: Outcome;
  }
}

interface Outcome {
  code: number;
  message?: string;
}

interface BannersLoaded extends Outcome {
  data?: OperaAnswer;
}

/**
 * A further place needs its loaded type here, since the type of the failure action is derived from
 * this union.
 */
type Loaded =
  | typeof types.GET_OPERA_LIST_DATA
  | typeof types.GET_AUDIO_OPERA_LIST_DATA
  | typeof types.GET_FEED_AUDIO_OPERA_LIST_DATA;

/**
 * The type of `failed` admits the failure of any place in the union, not just the one that belongs
 * to `loaded`, so callers have to keep the pair together.
 */
const loadBanners =
  (query: '' | `?use_type=${string}`, loaded: Loaded, failed: `${Loaded}_reeor`): AppThunk =>
  (dispatch) => {
    // There are two ways to fail. An answer with another code passes its code and message on,
    // while no usable answer gives code 0 and an empty message. Number lets a code sent as text,
    // such as "1000", count like the number.
    dispatch(
      refreshFrom(
        `${apiPaths.GET_OPERA_LIST}${query}`,
        (code, message, data) =>
          dispatch(
            Number(code) === SUCCESS
              ? { type: loaded, code, message, data }
              : { type: failed, code, message },
          ),
        () => dispatch({ type: failed, code: 0, message: '' }),
      ),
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
