/*
 * Builds the thunks and requests behind the lobby: starting a game and loading the game types and
 * championships. The starters differ only in their request and entry label; `requestRoomAndEnter`
 * does the rest.
 */
import type { CallApiOptions } from '@/actions/callApi';
import { callApi } from '@/actions/callApi';
import { callOnce } from '@/actions/callOnce';
import { showRemindTourist } from '@/actions/navigation';
import { newActionTypes } from '@/constants/actionTypes';
import { watchSignIn } from '@/store/signIn';
import type { AppThunk } from '@/store/types';
import { enterRoom, showToast } from '@/support/common/rnToNativeUtils';
import { tranlationText } from '@/utils/tranlation';

/**
 * `success` and `loading` are left out because `requestRoomAndEnter` sets them itself.
 */
type RoomRequest = Pick<CallApiOptions, 'api' | 'method' | 'body' | 'fail' | 'handleError'>;

/** Asks the server for a room and hands it to the host. A tourist gets the login screen. Tap guards are the callers'. */
export const requestRoomAndEnter =
  (request: RoomRequest, entry_from = 'new_list'): AppThunk =>
  (dispatch, getState) => {
    if (getState().userInfoReducer.isTourist) return showRemindTourist();
    // Has to be taken before the request goes out, so that the answer can be compared with the
    // user who asked.
    const isSameUser = watchSignIn(getState);
    dispatch(
      callOnce<{ room_id?: string; level?: string } | null>('startGame', {
        ...request,
        loading: true,
        success: ({ data }) => {
          // The user may have changed while the request ran; the room was meant for the earlier
          // one, so the answer is dropped silently.
          if (!isSameUser()) return;
          // An answer can succeed without naming a room. The user then sees the network error text
          // instead of entering.
          if (data?.room_id)
            enterRoom({ room_id: data.room_id, room_password: '', room_type: data.level, entry_from });
          else showToast(tranlationText('网络异常，请稍后重试'));
        },
      }),
    );
  };

export const quickStartHig = (game_type: string) =>
  requestRoomAndEnter({ api: '/room/hig/quick_start', body: { game_type } });

export const startSudTrain = (game_type: string) =>
  requestRoomAndEnter({ api: '/room/hig/start_sud_train', body: { game_type } });

/**
 * Passes its own entry label; the two starters above keep the default "new_list".
 */
export const quickStartKtv = () =>
  requestRoomAndEnter({ api: '/room/ktv/quick_start', method: 'GET', body: {} }, 'ktv_quick_start');

export const apiHigTypes = () =>
  callApi({
    api: '/hig/typeList',
    method: 'GET',
    body: {},
    success: newActionTypes.ACTION_UPDATE_NEW_HIG_GAME_TYPES,
  });

export const apiChampionshipsConfig = () =>
  callApi({
    api: '/championships/config',
    method: 'GET',
    body: {},
    success: newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_CONFIG,
  });
