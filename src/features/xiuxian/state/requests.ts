// @ts-nocheck: its actions and answers have no types yet

import { actionType, newActionTypes } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { askForUser } from '@/core/api/askForUser';
import { type CallApiOptions, callApi } from '@/core/api/callApi';
import { callLatest } from '@/core/api/callLatest';
import { callOnce } from '@/core/api/callOnce';
import { freeText } from '@/core/api/queryText';
import { enterRoom, sendMessage, showToast } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import type { AppThunk, RootState } from '@/core/store/types';
import { getXiuXianInfo } from '@/features/home/state/homeRequests';
import { userIdOf } from '@/socialData/state/selectors';

declare global {
  interface Endpoints {
    [apiPaths.API_ADD_FRIEND]: { body: Todo; data: Todo; others: Todo };
  }
  interface Actions {
    [newActionTypes.UPDATE_WORLD_BATTLE_INFO]: { payload?: Todo; response?: Todo; data?: Todo };
    [newActionTypes.UPDATE_ZONG_MEN_NOTICE]: { response: Todo; payload: { body: { notice: string } } };
  }
}

const lobby = (action: string) =>
  ({ api: apiPaths.API_BASE_XIUXIAN, method: 'GET', body: { action, type: 'cultivation' } }) as const;

const battle = (state: RootState, action: string, more?: object) =>
  ({
    api: apiPaths.API_ACTIVITY_OPERATOR,
    method: 'GET',
    body: { user_id: userIdOf(state), action, type: 'zongmen_battle', ...more },
  }) as const;

const silently = () => {};

/** The player's record, and how the sect stands in the world battle. */
export const updateXiuXianInfo = (): AppThunk => (dispatch, getState) => {
  dispatch(getXiuXianInfo());
  if (!userIdOf(getState())) return;
  const success = newActionTypes.UPDATE_WORLD_BATTLE_INFO;
  dispatch(askForUser({ ...battle(getState(), 'world_battle_info'), success }));
};

export const updateXiuXianAchievement = () =>
  askForUser({ ...lobby('xx_lobby_achievements'), success: newActionTypes.UPDATE_XIUXIAN_ACHIEVEMENT });

export const updateXiuXianRecommendUsers = () =>
  askForUser({
    ...lobby('xx_lobby_friend_list'),
    success: newActionTypes.UPDATE_XIUXIAN_RECOMMEND_USERS,
    fail: silently,
  });

export const updateXiuXianNewsletter = (onInfos: (infos: unknown) => void) =>
  callApi<{ infos?: unknown } | undefined>({
    ...lobby('xx_lobby_infos'),
    success: ({ data }) => onInfos(data?.infos),
    fail: silently,
  });

export const getClipAddress =
  (onAddress: (address: string) => void): AppThunk =>
  (dispatch, getState) =>
    void dispatch(
      callApi<{ video_url?: string } | undefined>({
        ...battle(getState(), 'world_battle_get_video_url'),
        success: ({ data }) => onAddress(data?.video_url || ''),
      }),
    );

export const worldBattleRooms = (state: RootState): CallApiOptions => ({
  ...battle(state, 'world_battle_rooms'),
  success: newActionTypes.UPDATE_XIUXIAN_WORLD_LIST,
});

export const saveNotice =
  (notice: string, onSaved: () => void): AppThunk =>
  (dispatch, getState) =>
    void dispatch(
      callLatest(
        'sect notice',
        {
          ...battle(getState(), 'world_battle_update_notice', { notice: freeText(notice) }),
          success: (response) =>
            dispatch({
              type: newActionTypes.UPDATE_ZONG_MEN_NOTICE,
              response,
              payload: { body: { notice } },
            }),
        },
        onSaved,
      ),
    );

interface Room {
  room_id?: string;
  entry_from?: string;
}

/** Without a room the server chooses one. */
export const enterGameRoom =
  (room: Room = {}): AppThunk =>
  (dispatch) => {
    const enter = ({ room_id, entry_from }: Room) => {
      if (room_id) enterRoom({ room_id, room_password: '', entry_from: entry_from || '' });
    };
    if (room.room_id) return enter(room);
    dispatch({ type: actionType.SHOW_LOADING });
    dispatch(
      callApi<{ room_info?: Room & { reason?: string } } | undefined>({
        ...lobby('xx_lobby_activity_room'),
        success: ({ data }) => {
          enter(data?.room_info ?? {});
          if (data?.room_info?.reason) showToast(data.room_info.reason);
        },
        done: () => dispatch({ type: actionType.HIDE_LOADING }),
      }),
    );
  };

/** Opens the native game at one of its entrances. */
export const openGame =
  (source: string, xiuxian_dynamic?: { audience_room_id: string }): AppThunk =>
  (_, getState) =>
    sendMessage({
      action: 'ACTION_OPEN_XIUXIAN',
      params: { source, app_config: getState().xiuxian.appConfig, xiuxian_dynamic },
    });

/** What the user is to a fellow, and where that fellow is. */
export interface FellowStatus {
  is_friend?: boolean | number;
  room_status?: { room_id?: string } | null;
}

export const getFellowStatus = (user_id: string, onStatus: (id: string, status: FellowStatus) => void) =>
  callApi<(FellowStatus & { id: string }) | undefined>({
    api: apiPaths.API_GET_USER_INFO,
    method: 'GET',
    body: { user_id, room_status: true },
    success: ({ data }) => {
      if (data) onStatus(data.id, { is_friend: data.is_friend, room_status: data.room_status });
    },
  });

export const addFellowAsFriend = (friend_id: string) =>
  callOnce(`add friend:${friend_id}`, {
    api: apiPaths.API_ADD_FRIEND,
    method: 'GET',
    body: { friend_id },
    success: () => toast('好友申请已发送'),
  });
