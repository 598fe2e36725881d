// @ts-nocheck: its actions and answers have no types yet

import { actionType } from '@/constants/actionTypes';
import type { ApiResponse, CallApiOptions } from '@/core/api/callApi';
import type { AppDispatch, RootState } from '@/core/store/types';
import type { RoomsAnswer } from '@/features/voiceRoom/state/roomLists';
import { keyedList, type RoomSource, roomPageRequest } from '@/features/voiceRoom/state/roomSources';
import { allGames, noFilter } from './higGameState';

declare global {
  interface Endpoints {
    '/room/higList': { body: Todo; data: Todo; others: Todo };
  }
  interface Actions {
    [actionType.REFRESH_ROOM_LIST_DATA]: { key: string; data: { rooms: Todo[] } };
  }
}

/** The server counts 0 pages for no rooms, so its numbers alone may never tell the end. */
export const hasNoRooms = ({ data }: ApiResponse): boolean => !(data as RoomsAnswer | null)?.rooms?.length;

/** The rooms of a lobby tab, under the filter of this type. */
export const gameRooms = (type: string, filter = noFilter.type): RoomSource => ({
  api: '/room/higList',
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
): CallApiOptions<RoomsAnswer | null> {
  const { success, ...request } = roomPageRequest(store, source, page);
  return {
    ...request,
    success: (response) => {
      if (!response.data || typeof success !== 'function') return;
      success(response);
      onStored?.();
    },
  };
}
