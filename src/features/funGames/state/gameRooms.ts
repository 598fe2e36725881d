/*
 * Describes how the rooms of a lobby tab are asked for. A tab's type and filter become a room
 * source, and a source with a page number becomes a request that stores its rows only when the
 * answer holds data.
 */
import { actionType } from '@/constants/actionTypes';
import type { CallApiOptions, ResponseOf } from '@/core/api/callApi';
import type { AppDispatch, RootState } from '@/core/store/types';
import {
  keyedList,
  type RoomListEndpoint,
  type RoomListPath,
  type RoomSource,
  roomPageRequest,
} from '@/features/voiceRoom/state/roomSources';
import { allGames, noFilter } from './higGameState';

declare global {
  interface Endpoints {
    '/room/higList': RoomListEndpoint;
  }
}

/** The rooms of a lobby tab, under the filter of this type. */
export const gameRooms = (type: string, filter = noFilter.type): RoomSource => ({
  api: '/room/higList',
  // The built-in tab 'allHig' is sent as 'all'. With 'started' isGaming is true and with
  // 'preparing' false; without a filter the key is left out, as spreading false adds nothing.
  query: () => ({
    gameType: type === allGames.type ? 'all' : type,
    ...(filter !== noFilter.type && { isGaming: filter === 'started' }),
  }),
  ...keyedList(type),
});

export const dropGameRooms = (type: string) => ({
  type: actionType.REFRESH_ROOM_LIST_DATA,
  key: type,
  data: { rooms: [] },
});

/** An answer without data leaves the list as it is; after any other, `onStored` runs. */
export function gameRoomsPage(
  store: { dispatch: AppDispatch; getState: () => RootState },
  source: RoomSource,
  page: number,
  onStored?: () => void,
): CallApiOptions<RoomListPath> {
  const { success, ...request } = roomPageRequest(store, source, page);
  return {
    ...request,
    success: (response: ResponseOf<RoomListPath>, isInFront) => {
      // The built request may carry something other than a function as its success, so the check
      // is needed before it can be called here.
      if (!response.data || typeof success !== 'function') return;
      success(response, isInFront);
      onStored?.();
    },
  };
}
