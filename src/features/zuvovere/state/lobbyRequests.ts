// @ts-nocheck: its actions and answers have no types yet

import { actionType, legacyActionTypes, newActionTypes } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { type CallApiOptions, callApi } from '@/core/api/callApi';
import { callOnce } from '@/core/api/callOnce';
import type { PageFields } from './roomPages';

declare global {
  interface Endpoints {
    [apiPaths.API_LOCK_TYPE_CONFIG]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_EXAMINATION_STATUS]: { body: Todo; data: Todo; others: Todo };
    '/examination/game/forfirstplayer': { body: Todo; data: Todo; others: Todo };
    '/server/get': { body: Todo; data: Todo; others: Todo };
  }
  interface Actions {
    [actionType.UPDATE_ZUVOVERE_DATA]: { payload?: Todo; response?: Todo; data?: Todo };
    [newActionTypes.ACTION_UPDATE_WOLF_DISPLAY_CONFIG]: { payload?: Todo; response?: Todo; data?: Todo };
    [newActionTypes.ACTION_UPDATE_WOLF_RECOMMEND_CONFIG]: { payload?: Todo; response?: Todo; data?: Todo };
    [actionType.ZUVOVERE_LOCK_TYPE_CONFIG]: { payload?: Todo; response?: Todo; data?: Todo };
    [actionType.UPDATE_ZUVOVERE_ROLES]: { payload?: Todo; response?: Todo; data?: Todo };
  }
}

const get = (api: string, success: string, noRepeat = false) =>
  callApi({ api, method: 'GET', body: {}, success, noRepeat });

export const updateZuvovereData = () => get('/wolf/display/data', actionType.UPDATE_ZUVOVERE_DATA);

export const updateWolfDisplayConfig = () =>
  get('/zuvovere_display_config', newActionTypes.ACTION_UPDATE_WOLF_DISPLAY_CONFIG, true);

export const updateWolfRecommendConfig = () =>
  get('/zuvovere_recommend_config', newActionTypes.ACTION_UPDATE_WOLF_RECOMMEND_CONFIG, true);

export const getLockTypeConfig = () =>
  get(apiPaths.API_LOCK_TYPE_CONFIG, actionType.ZUVOVERE_LOCK_TYPE_CONFIG);

export const updateZuvovereRoles = () => get('/wolf/role/data', actionType.UPDATE_ZUVOVERE_ROLES);

export const getHigRecommendRoomList = (page: number): CallApiOptions => ({
  api: apiPaths.API_HIGH_ROOM_RECOMMEND_LIST,
  method: 'GET',
  body: { page, limit: 20 },
  success: actionType.UPDATE_HIG_RECOMMEND_ROOM_LIST,
});

export const getObserverList = (page: number): CallApiOptions => ({
  api: apiPaths.API_ROOM_OBSERVER_LIST,
  method: 'GET',
  // The server expects `statusType` without a value, and an empty text would be left out of the query.
  body: { page, limit: 6, maxUser: 4, level: 'total', statusType: undefined },
  success: actionType.UPDATE_OBSERVER_ROOM_LIST,
});

/** The request for the page after those held; null when there is none. */
export function pageAfter(
  { page, pages }: Pick<PageFields<unknown>, 'page' | 'pages'>,
  request: (page: number) => CallApiOptions,
): CallApiOptions | null {
  return page !== null && pages !== null && page < pages ? request(page + 1) : null;
}

/** A batch of expert players; `exclude_ids` holds ids, each followed by a comma. */
export const getRecommendedExperts = (exclude_ids = '') =>
  callApi({
    api: apiPaths.RECOMMENDS_WOLF_USER,
    method: 'GET',
    body: { limit: 8, exclude_ids },
    success: legacyActionTypes.RECOMMENDS_WOLF_USER_DATA,
  });

type Success<Data> = (response: { data?: Data | null }) => void;

export const getExaminationStatus = (success: Success<{ showNoviceEnter?: boolean }>) =>
  callApi({ api: apiPaths.API_EXAMINATION_STATUS, method: 'GET', body: {}, success });

/** The room of the robot tutorial. */
export const getExaminationGame = (success: Success<{ roomId: string; password: string }>) =>
  callOnce('tutorialRoom', { api: '/examination/game/forfirstplayer', method: 'GET', body: {}, success });

export const apiSearchRoom = (
  body: { room_id: string; user_id: string },
  success: Success<{ room_id?: string; level?: string }>,
) => callOnce(`searchRoom:${body.room_id}`, { api: '/server/get', body, loading: true, success });
