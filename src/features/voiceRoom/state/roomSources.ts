import { List } from 'immutable';
import { actionType, legacyActionTypes as legacy } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { Constant } from '@/constants/constant';
import { askForUser } from '@/core/api/askForUser';
import type { CallApiOptions, ResponseOf } from '@/core/api/callApi';
import { getNamed } from '@/core/store/namedFields';
import type { AppDispatch, AppThunk, RootState } from '@/core/store/types';
import type { AudioRoom } from './AudioRoom';
import type { RoomsAnswer } from './roomLists';
import { type RoomStates, roomStates, subscribeRooms } from './roomStates';
import { type RoomPageType, roomListOf } from './voiceRoomReducer';

declare global {
  interface Endpoints {
    [apiPaths.API_KTV_ROOM_LIST]: RoomListEndpoint;
    [apiPaths.API_FM_ROOM_LIST]: RoomListEndpoint;
    [apiPaths.API_AUDIO_ROOM_LIST]: RoomListEndpoint;
    [apiPaths.API_COLLECT_ROOM_LIST]: RoomListEndpoint;
  }
}

interface RoomsQuery {
  /** The kind of voice room; left out for all kinds. */
  childType?: string;
  need_disco_dancing_image?: boolean;
  /** These two are the games hall's. */
  gameType?: string;
  isGaming?: boolean;
}

export interface RoomListEndpoint {
  body: RoomsQuery & { limit: number; page: number };
  data: RoomsAnswer | null;
}

export type RoomListPath =
  | typeof apiPaths.API_KTV_ROOM_LIST
  | typeof apiPaths.API_FM_ROOM_LIST
  | typeof apiPaths.API_AUDIO_ROOM_LIST
  | typeof apiPaths.API_COLLECT_ROOM_LIST
  | '/room/higList';

/** Where a list of rooms comes from, and where the store keeps it. */
export interface RoomSource {
  api: RoomListPath;
  /** What is asked besides `limit` and `page`. */
  query?: (isFirstPage: boolean, state: RootState) => RoomsQuery;
  fields: { list: string; page: string; isNoMore: string };
  /** The types of the actions that store a first and a later page, and the `key` that they carry. */
  actions: { first: RoomPageType; next: RoomPageType; key?: string };
  /** The rooms of each answered page are subscribed for these. */
  states?: RoomStates;
}

const PAGE_SIZE = 10;

const named = (name: string) => ({
  list: `data${name}List`,
  page: `data${name}Page`,
  isNoMore: `isNoMore${name}`,
});

const askForDancers = (isFirstPage: boolean, state: RootState) =>
  isFirstPage && { need_disco_dancing_image: state.voiceRoomReducer.get('discoDancingBoxList').isEmpty() };

export const ktvRooms: RoomSource = {
  api: apiPaths.API_KTV_ROOM_LIST,
  fields: named('Ktv'),
  actions: { first: legacy.RECREATION_KTV_DATA, next: legacy.RECREATION_KTV_MORE_DATA },
  states: roomStates.ktv,
};

/** `ktvRooms` as one of the kinds of voice room. */
export const ktvKindRooms: RoomSource = { ...ktvRooms, states: roomStates.ktvKind };

export const fmRooms: RoomSource = {
  api: apiPaths.API_FM_ROOM_LIST,
  fields: named('Fm'),
  actions: { first: legacy.RECREATION_FM_DATA, next: legacy.RECREATION_FM_MORE_DATA },
};

export const themeRooms: RoomSource = {
  api: apiPaths.API_AUDIO_ROOM_LIST,
  query: (...asked) => ({ childType: Constant.VOICE_TYPE_SCENE, ...askForDancers(...asked) }),
  fields: named('Scene'),
  actions: { first: legacy.RECREATION_SCENE_DATA, next: legacy.RECREATION_SCENE_MORE_DATA },
};

export const collectedRooms: RoomSource = {
  api: apiPaths.API_COLLECT_ROOM_LIST,
  fields: named('Collect'),
  actions: { first: legacy.RECREATION_COLLECT_DATA, next: legacy.RECREATION_COLLECT_MORE_DATA },
};

/** A list that the store makes under this key with its first page. */
export const keyedList = (key: string): Pick<RoomSource, 'fields' | 'actions'> => ({
  fields: { list: key, page: `${key}Page`, isNoMore: `isNoMore${key}` },
  actions: { first: actionType.REFRESH_ROOM_LIST_DATA, next: actionType.GET_MORE_ROOM_LIST_DATA, key },
});

/** The voice rooms of one kind, or with "all" of every kind. */
export const roomsOfKind = (childType: string): RoomSource => ({
  api: apiPaths.API_AUDIO_ROOM_LIST,
  query: (...asked) => ({
    ...askForDancers(...asked),
    ...(childType !== Constant.VOICE_TYPE_ALL && { childType }),
  }),
  ...keyedList(childType),
  states: roomStates.miniGames,
});

const noRooms = List<AudioRoom>();

export const roomsIn = (state: RootState, { fields }: RoomSource): List<AudioRoom> =>
  roomListOf(state.voiceRoomReducer, fields.list) ?? noRooms;

/** Null when the list has ended, and while it is empty. */
export function nextPageOf(state: RootState, source: RoomSource): number | null {
  const { page, isNoMore } = source.fields;
  if (getNamed(state.voiceRoomReducer, isNoMore, false) || roomsIn(state, source).isEmpty()) return null;
  return Number(getNamed(state.voiceRoomReducer, page, 1)) + 1;
}

interface Store {
  dispatch: AppDispatch;
  getState: () => RootState;
}

export function roomPageRequest(
  { dispatch, getState }: Store,
  source: RoomSource,
  page: number,
): CallApiOptions<RoomListPath> {
  const { first, next, key } = source.actions;
  return {
    api: source.api,
    method: 'GET',
    body: { limit: PAGE_SIZE, page, ...source.query?.(page === 1, getState()) },
    success: ({ data }: ResponseOf<RoomListPath>) => {
      // Somebody else may have reloaded the list meanwhile: this page would then leave a gap.
      if (page > 1 && page !== nextPageOf(getState(), source)) return;
      // The store takes an answer that names no page for the first one.
      const answer = page > 1 && !data?.page ? { ...data, page, pages: data?.pages ?? page } : data;
      dispatch({ type: page === 1 ? first : next, code: 1000, data: answer, key });
      if (source.states) subscribeRooms(Array.isArray(data?.rooms) ? data.rooms : [], source.states);
    },
  };
}

export const reloadCollectedRooms = (): AppThunk => (dispatch, getState) =>
  dispatch(askForUser(roomPageRequest({ dispatch, getState }, collectedRooms, 1)));
