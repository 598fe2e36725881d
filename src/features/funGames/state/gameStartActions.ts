// @ts-nocheck: its actions and answers have no types yet

import { newActionTypes } from '@/constants/actionTypes';
import { askOnceForUser } from '@/core/api/askForUser';
import type { CallApiOptions } from '@/core/api/callApi';
import { callApi } from '@/core/api/callApi';
import { enterRoom } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import type { EnterRoomParams } from '@/core/platform/hostTypes';
import { showRemindTourist } from '@/core/routing/navigation';
import type { AppThunk } from '@/core/store/types';
import type { AudioRoom } from '@/features/voiceRoom/state/AudioRoom';

declare global {
  interface Endpoints {
    '/room/hig/quick_start': { body: Todo; data: Todo; others: Todo };
    '/room/hig/start_sud_train': { body: Todo; data: Todo; others: Todo };
    '/room/ktv/quick_start': { body: Todo; data: Todo; others: Todo };
  }
}

type RoomRequest = Pick<CallApiOptions, 'api' | 'method' | 'body' | 'fail' | 'handleError'>;

/** An answer without a number enters nothing: the host would take an empty one for "find me any room". */
export function enterAnsweredRoom(
  room: { room_id?: string } | null | undefined,
  params: Omit<EnterRoomParams, 'room_id'>,
): void {
  if (room?.room_id) enterRoom({ room_id: room.room_id, ...params });
  else toast('网络异常，请稍后重试');
}

export function enterListedRoom({ room_id, level }: AudioRoom): void {
  enterRoom({ room_id, room_password: '', room_type: level, entry_from: 'new_list' });
}

/** Asks the server for a room and hands it to the host. A tourist gets the login screen. Tap guards are the callers'. */
export const requestRoomAndEnter =
  (request: RoomRequest, entry_from = 'new_list'): AppThunk =>
  (dispatch, getState) => {
    if (getState().userInfoReducer.isTourist) return showRemindTourist();
    dispatch(
      askOnceForUser<{ room_id?: string; level?: string } | null>('startGame', {
        ...request,
        loading: true,
        success: ({ data }) =>
          enterAnsweredRoom(data, { room_password: '', room_type: data?.level, entry_from }),
      }),
    );
  };

export const quickStartHig = (game_type: string) =>
  requestRoomAndEnter({ api: '/room/hig/quick_start', body: { game_type } });

export const startSudTrain = (game_type: string) =>
  requestRoomAndEnter({ api: '/room/hig/start_sud_train', body: { game_type } });

export const quickStartKtv = () =>
  requestRoomAndEnter({ api: '/room/ktv/quick_start', method: 'GET', body: {} }, 'ktv_quick_start');

export const higTypesRequest: CallApiOptions = {
  api: '/hig/typeList',
  method: 'GET',
  body: {},
  success: newActionTypes.ACTION_UPDATE_NEW_HIG_GAME_TYPES,
};

export const apiHigTypes = () => callApi(higTypesRequest);

export const apiChampionshipsConfig = (done?: () => void) =>
  callApi({
    api: '/championships/config',
    method: 'GET',
    body: {},
    success: newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_CONFIG,
    done,
  });
