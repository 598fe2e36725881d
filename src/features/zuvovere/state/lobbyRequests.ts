/*
 * Builds the lobby's requests in three kinds. The refresh and callApi ones come ready to dispatch
 * and mostly name the action that carries the answer to a reducer; the status, tutorial and search
 * requests hand it to a callback instead. The two paged lists are plain options, which the caller
 * has to send, so that pageAfter can build the next page from the same function as the first.
 */
import { actionType, legacyActionTypes, newActionTypes } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import type { IsInFront } from '@/core/api/apiTypes';
import { type CallApiOptions, callApi, type ResponseOf } from '@/core/api/callApi';
import { callOnce } from '@/core/api/callOnce';
import type { Endpoint } from '@/core/api/endpoints';
import { refresh } from '@/core/api/refresh';
import type { PageFields } from './roomPages';

/**
 * Both answers can have null data, so a success callback has to test it before reading a field.
 */
declare global {
  interface Endpoints {
    [apiPaths.API_EXAMINATION_STATUS]: { data: { showNoviceEnter?: boolean } | null };
    '/examination/game/forfirstplayer': { data: { roomId?: string; password?: string } | null };
  }
}

/**
 * The const assertion keeps 'GET' a literal type when this is spread into the options; as a
 * mutable field it would widen to string.
 */
const plainGet = { method: 'GET', body: {} } as const;

export const updateZuvovereData = () =>
  refresh('zuvovere data', {
    ...plainGet,
    api: '/wolf/display/data',
    success: actionType.UPDATE_ZUVOVERE_DATA,
  });

export const updateWolfDisplayConfig = () =>
  refresh('zuvovere boards', {
    ...plainGet,
    api: '/zuvovere_display_config',
    success: newActionTypes.ACTION_UPDATE_WOLF_DISPLAY_CONFIG,
  });

export const updateWolfRecommendConfig = () =>
  refresh('zuvovere recommendations', {
    ...plainGet,
    api: '/zuvovere_recommend_config',
    success: newActionTypes.ACTION_UPDATE_WOLF_RECOMMEND_CONFIG,
  });

export const getLockTypeConfig = () =>
  refresh('zuvovere locks', {
    ...plainGet,
    api: apiPaths.API_LOCK_TYPE_CONFIG,
    success: actionType.ZUVOVERE_LOCK_TYPE_CONFIG,
  });

export const updateZuvovereRoles = () =>
  refresh('zuvovere roles', {
    ...plainGet,
    api: '/wolf/role/data',
    success: actionType.UPDATE_ZUVOVERE_ROLES,
  });

/**
 * Passed to pageAfter uncalled, as its `request`.
 */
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
  // With page 1 of 2 held this asks for page 2; with page 2 of 2 it gives null. Before the first
  // answer both numbers are null, which gives null too, so the first page has to be requested
  // directly.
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

/**
 * Types a callback by its endpoint's declared answer, so a change to an Endpoints entry shows up
 * in the callbacks that read it.
 */
type Success<Name extends Endpoint> = (response: ResponseOf<Name>, isInFront: IsInFront) => void;

export const getExaminationStatus = (success: Success<typeof apiPaths.API_EXAMINATION_STATUS>) =>
  callApi({ api: apiPaths.API_EXAMINATION_STATUS, method: 'GET', body: {}, success });

/** The room of the robot tutorial. */
export const getExaminationGame = (success: Success<'/examination/game/forfirstplayer'>) =>
  callOnce('tutorialRoom', {
    api: '/examination/game/forfirstplayer',
    method: 'GET',
    body: {},
    loading: true,
    success,
  });

/**
 * The room id is part of the key, so searches for two different rooms do not share one.
 */
export const apiSearchRoom = (body: { room_id: string; user_id: string }, success: Success<'/server/get'>) =>
  callOnce(`searchRoom:${body.room_id}`, { api: '/server/get', body, loading: true, success });
