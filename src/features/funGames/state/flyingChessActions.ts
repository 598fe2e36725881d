import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { Constant } from '@/constants/constant';
import type { CallApiOptions } from '@/core/api/callApi';
import { callOnce } from '@/core/api/callOnce';
import { refresh } from '@/core/api/refresh';
import type { AppThunk } from '@/core/store/types';
import { apiSearchRoom } from '@/features/zuvovere/state/lobbyRequests';
import { enterAnsweredRoom } from './gameStartActions';

export interface NewRoom {
  /** "" or four digits */
  password: string;
  /** The throws with which a piece takes off, such as "5,6". */
  start_dices: string;
  active_count: number;
}

export interface RoomListFilter {
  statusType: 'all' | 'ready' | 'start';
  /** The number of players; null for any. */
  childType: number | null;
}

const type = Constant.ROOM_TYPE_FLYING_CHESS;

export const getFlyingChessData = () =>
  refresh('flying chess', {
    api: apiPaths.API_FLYING_CHESS_DATA,
    method: 'GET',
    body: {},
    success: actionType.UPDATE_FLYING_CHESS_DATA,
  });

export const createRoom = (room: NewRoom) =>
  callOnce('createFlyingChessRoom', {
    api: apiPaths.CREATE_AUDIO_ROOM,
    body: { ...room, type },
    loading: true,
    success: ({ data }, isInFront) => {
      const { password: room_password, active_count } = room;
      if (isInFront()) enterAnsweredRoom(data, { room_password, room_type: type, active_count });
    },
  });

/** A room of another game is entered as that game. */
export const searchRoom =
  (room_id: string): AppThunk =>
  (dispatch, getState) => {
    const user_id = getState().userInfoReducer.data?.id ?? '';
    dispatch(
      apiSearchRoom({ room_id, user_id }, ({ data }, isInFront) => {
        if (isInFront()) enterAnsweredRoom(data, { room_type: data?.level });
      }),
    );
  };

export const getObserverList = (page: number, { statusType, childType }: RoomListFilter): CallApiOptions => ({
  api: apiPaths.API_ROOM_LUDO_LIST,
  method: 'GET',
  body: { page, limit: 6, maxUser: 4, statusType, childType },
  success: actionType.UPDATE_OBSERVER_FLYING_ROOM_LIST,
  // Given, it keeps the request from going out while there is no network.
  checkoutNet: () => {},
});
