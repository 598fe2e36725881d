import { Map as ImmutableMap, List, type MapOf } from 'immutable';
import { actionType, legacyActionTypes as legacy } from '@/constants/actionTypes';
import { createReducer, type Handler } from '@/core/store/createReducer';
import { getNamed, setNamed } from '@/core/store/namedFields';
import type { AudioRoom, RoomMiniGame, RoomRow } from './AudioRoom';
import { changeRoom, mergeRooms, type RoomsAnswer } from './roomLists';
import { builtInThemes, type ThemeChildType } from './themeChildTypes';

declare global {
  interface Actions extends Record<RoomPageType, RoomPage> {
    [actionType.UPDATE_ROOM_MINIGAME]: MiniGameUpdate;
    [legacy.RECREATION_UPDATE_KTV_MINIGAME]: MiniGameUpdate;
    [legacy.RECREATION_UPDATE_KTV]: { data: SongsUpdate };
  }
}

/** The actions that bring a page of rooms. */
export type RoomPageType =
  | (typeof actionType)['REFRESH_ROOM_LIST_DATA' | 'GET_MORE_ROOM_LIST_DATA']
  | (typeof legacy)[`RECREATION_${'KTV' | 'FM' | 'SCENE' | 'COLLECT'}_${'DATA' | 'MORE_DATA'}`];

interface RoomPage {
  code?: number;
  data: RoomsAnswer | null;
  /** Names the list where the action's type doesn't. */
  key?: string;
}

interface MiniGameUpdate {
  /** the list that shows the room */
  key: string;
  roomId?: string;
  data?: RoomMiniGame | null;
}

export interface SongsUpdate {
  roomId?: string;
  payload?: Pick<RoomRow, 'ktv_curr_song' | 'ktv_next_song'> | null;
}

export type VoiceRoomFields = {
  dataKtvList: List<AudioRoom>;
  dataKtvPage: number;
  isNoMoreKtv: boolean;
  dataFmList: List<AudioRoom>;
  dataFmPage: number;
  isNoMoreFm: boolean;
  /** theme rooms */
  dataSceneList: List<AudioRoom>;
  dataScenePage: number;
  isNoMoreScene: boolean;
  dataCollectList: List<AudioRoom>;
  dataCollectPage: number;
  isNoMoreCollect: boolean;
  /** the key of the page that the voice-room tab shows */
  currentAudioMainTab: string;
  /** by theme */
  themeChildTypes: ImmutableMap<string, ThemeChildType>;
  /** decorations for the people in a dancing room */
  discoDancingBoxList: List<string>;
};
/**
 * Each kind of room, such as "chat", and each tab of the games hall has a list under its key as well, made with
 * its first page: "chat" the rooms, "chatPage" the last page loaded, "isNoMorechat" whether it was the last.
 */
export type VoiceRoomState = MapOf<VoiceRoomFields>;

const start: VoiceRoomState = ImmutableMap<VoiceRoomFields>({
  dataKtvList: List(),
  dataKtvPage: 1,
  isNoMoreKtv: false,
  dataFmList: List(),
  dataFmPage: 1,
  isNoMoreFm: false,
  dataSceneList: List(),
  dataScenePage: 1,
  isNoMoreScene: false,
  dataCollectList: List(),
  dataCollectPage: 1,
  isNoMoreCollect: false,
  currentAudioMainTab: '',
  themeChildTypes: builtInThemes,
  discoDancingBoxList: List(),
});

/** Nothing before the list's first page. A key from the server may also name a field that is no list. */
export function roomListOf(state: VoiceRoomState, name: string): List<AudioRoom> | undefined {
  const list = getNamed<unknown>(state, name, undefined);
  return List.isList(list) ? (list as List<AudioRoom>) : undefined;
}

interface ListNames {
  list: string;
  page: string;
  isNoMore: string;
}

function takePage(state: VoiceRoomState, names: ListNames, data?: RoomsAnswer | null): VoiceRoomState {
  return setNamed(state, {
    [names.list]: mergeRooms(roomListOf(state, names.list) ?? List(), data ?? {}),
    [names.page]: data?.page ?? 1,
    [names.isNoMore]: data ? !data.rooms?.length || Number(data.page) >= Number(data.pages) : false,
  });
}

const takeDancers = (state: VoiceRoomState, data?: RoomsAnswer | null): VoiceRoomState =>
  Array.isArray(data?.disco_dancing_image)
    ? state.set('discoDancingBoxList', List(data.disco_dancing_image))
    : state;

type TakePage = Handler<VoiceRoomState, RoomPageType>;

const namedList = (name: 'Ktv' | 'Fm' | 'Scene' | 'Collect'): TakePage => {
  const names = { list: `data${name}List`, page: `data${name}Page`, isNoMore: `isNoMore${name}` };
  return (state, { data }) => takePage(state, names, data);
};
const takeKtv = namedList('Ktv');
const takeFm = namedList('Fm');
const takeCollected = namedList('Collect');
const takeScenes: TakePage = (state, action) => takeDancers(namedList('Scene')(state, action), action.data);

const takeKeyedPage: TakePage = (state, { key, data }) => {
  if (!key) return state;
  const names = { list: key, page: `${key}Page`, isNoMore: `isNoMore${key}` };
  const next = takeDancers(takePage(state, names, data), data);
  const isFirstPage = (data?.page ?? 1) <= 1;
  return isFirstPage && data?.anonymous
    ? next.set('themeChildTypes', ImmutableMap(Object.entries(data.anonymous)))
    : next;
};

function changeRoomIn(
  state: VoiceRoomState,
  listName: string,
  roomId: string | undefined,
  change: (room: AudioRoom) => AudioRoom,
): VoiceRoomState {
  const list = roomListOf(state, listName);
  return roomId && list ? setNamed(state, { [listName]: changeRoom(list, roomId, change) }) : state;
}

/**
 * The lists of the voice-room tab and of the games hall, kept up to date by pushes. The public ones outlast the
 * sign-out: each is replaced when its first page is loaded again.
 */
export const voiceRoomReducer = createReducer<VoiceRoomState>(start, {
  [actionType.REFRESH_ROOM_LIST_DATA]: takeKeyedPage,
  [actionType.GET_MORE_ROOM_LIST_DATA]: takeKeyedPage,
  [legacy.RECREATION_KTV_DATA]: takeKtv,
  [legacy.RECREATION_KTV_MORE_DATA]: takeKtv,
  [legacy.RECREATION_FM_DATA]: takeFm,
  [legacy.RECREATION_FM_MORE_DATA]: takeFm,
  [legacy.RECREATION_SCENE_DATA]: takeScenes,
  [legacy.RECREATION_SCENE_MORE_DATA]: takeScenes,
  [legacy.RECREATION_COLLECT_DATA]: takeCollected,
  [legacy.RECREATION_COLLECT_MORE_DATA]: takeCollected,
  [actionType.UPDATE_ROOM_MINIGAME]: (state, { key, roomId, data }) =>
    key ? changeRoomIn(state, key, roomId, (room) => room.set('higStatus', data ?? {})) : state,
  [legacy.RECREATION_UPDATE_KTV_MINIGAME]: (state, { roomId, data }) =>
    changeRoomIn(state, 'dataKtvList', roomId, (room) => room.set('higStatus', data ?? {})),
  [legacy.RECREATION_UPDATE_KTV]: (state, { data }) => {
    const { ktv_curr_song, ktv_next_song } = data?.payload ?? {};
    return changeRoomIn(state, 'dataKtvList', data?.roomId, (room) =>
      room.merge({
        ktv_curr_song: ktv_curr_song || room.ktv_curr_song,
        ktv_next_song: ktv_next_song || room.ktv_next_song,
      }),
    );
  },
  [legacy.UPDATE_AUDIO_MAIN_TABS]: (state, { data }) => state.set('currentAudioMainTab', data ?? ''),
  [actionType.USER_LOGOUT]: (state) =>
    state.set('dataCollectList', List()).set('dataCollectPage', 1).set('isNoMoreCollect', false),
});
