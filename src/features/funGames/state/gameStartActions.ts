/*
 * Starts games by asking the server for a room and handing the answered room to the host. The
 * quick starts and the training start differ only in endpoint, body and entry_from;
 * requestRoomAndEnter does the rest: it turns tourists away, sends the request and passes the
 * answer to enterAnsweredRoom. The requests for the game types and the championship config are
 * kept as constants beside the thunks that refresh them.
 */
import { newActionTypes } from '@/constants/actionTypes';
import type { IsInFront, Question } from '@/core/api/apiTypes';
import { askOnceForUser } from '@/core/api/askForUser';
import type { CallApiOptions, RequestOptions, ResponseOf } from '@/core/api/callApi';
import { refresh } from '@/core/api/refresh';
import { enterRoom } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import type { EnterRoomParams } from '@/core/platform/hostTypes';
import { showRemindTourist } from '@/core/routing/navigation';
import type { AppThunk } from '@/core/store/types';
import type { AudioRoom } from '@/features/voiceRoom/state/AudioRoom';
import type { AnsweredRoom } from '@/features/voiceRoom/state/roomAnswers';

declare global {
  interface Endpoints {
    '/room/hig/quick_start': StartEndpoint;
    '/room/hig/start_sud_train': StartEndpoint;
    '/room/ktv/quick_start': { data: AnsweredRoom | null };
  }
}

/**
 * Shared by the endpoints that start a game by its type; data is null where the server has no room
 * to give.
 */
export interface StartEndpoint {
  body: { game_type: string };
  data: AnsweredRoom | null;
}

type StartPath =
  | '/room/hig/quick_start'
  | '/room/hig/start_sud_train'
  | '/room/hig/sud_match_start'
  | '/room/ktv/quick_start';

/**
 * A caller may set its own method and error handling, but not success or loading, which
 * requestRoomAndEnter fills in itself.
 */
type RoomRequest = Question<StartPath> & Pick<RequestOptions, 'method' | 'fail' | 'handleError'>;

/** An answer without a number enters nothing: the host would take an empty one for "find me any room". */
export function enterAnsweredRoom(
  room: AnsweredRoom | null | undefined,
  params: Omit<EnterRoomParams, 'room_id'>,
): void {
  // A missing room, a missing number and an empty one all end in the toast.
  if (room?.room_id) enterRoom({ room_id: room.room_id, ...params });
  else toast('网络异常，请稍后重试');
}

/**
 * A listed room's level serves as the host's room_type, just as an answered room's does in
 * requestRoomAndEnter.
 */
export function enterListedRoom({ room_id, level }: AudioRoom): void {
  enterRoom({ room_id, room_password: '', room_type: level, entry_from: 'new_list' });
}

/** Asks the server for a room and hands it to the host. A tourist gets the login screen. Tap guards are the callers'. */
export const requestRoomAndEnter =
  (request: RoomRequest, entry_from = 'new_list'): AppThunk =>
  (dispatch, getState) => {
    // Checked before anything is sent, so a tourist's tap costs no request and takes no room.
    if (getState().userInfoReducer.isTourist) return showRemindTourist();
    dispatch(
      askOnceForUser('startGame', {
        ...request,
        loading: true,
        // These keys come after the spread request and so win over it. The screen is checked when
        // the answer arrives: a user who has moved on meanwhile is not pulled into a room, and
        // sees no toast about a missing one either.
        success: ({ data }: ResponseOf<StartPath>, isInFront: IsInFront) => {
          if (isInFront()) enterAnsweredRoom(data, { room_password: '', room_type: data?.level, entry_from });
        },
      }),
    );
  };

export const quickStartHig = (game_type: string) =>
  requestRoomAndEnter({ api: '/room/hig/quick_start', body: { game_type } });

export const startSudTrain = (game_type: string) =>
  requestRoomAndEnter({ api: '/room/hig/start_sud_train', body: { game_type } });

export const quickStartKtv = () =>
  requestRoomAndEnter({ api: '/room/ktv/quick_start', method: 'GET', body: {} }, 'ktv_quick_start');

/**
 * Here success is an action type instead of a function: the answer goes to the reducer's handler
 * for that type.
 */
export const higTypesRequest: CallApiOptions<'/hig/typeList'> = {
  api: '/hig/typeList',
  method: 'GET',
  body: {},
  forAll: true,
  success: newActionTypes.ACTION_UPDATE_NEW_HIG_GAME_TYPES,
};

export const apiHigTypes = () => refresh('game types', higTypesRequest);

export const championshipsRequest: CallApiOptions<'/championships/config'> = {
  api: '/championships/config',
  method: 'GET',
  body: {},
  success: newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_CONFIG,
};

export const apiChampionshipsConfig = () => refresh('championships', championshipsRequest);
