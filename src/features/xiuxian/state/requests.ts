import { actionType, newActionTypes } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import type { IsInFront } from '@/core/api/apiTypes';
import { type CallApiOptions, callApi, type ResponseOf } from '@/core/api/callApi';
import { callOnce } from '@/core/api/callOnce';
import { freeText } from '@/core/api/queryText';
import { refresh } from '@/core/api/refresh';
import { enterRoom, sendMessage, showToast } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import type { AppThunk, RootState } from '@/core/store/types';
import { getXiuXianInfo } from '@/features/home/state/homeRequests';
import { userIdOf } from '@/socialData/state/selectors';
import type { GameRoom, NewsRow } from './xiuxianAnswers';

declare global {
  interface Endpoints {
    [apiPaths.API_ADD_FRIEND]: { body: { friend_id: string } };
  }
}

const lobby = <Action extends string>(action: Action) =>
  ({ api: apiPaths.API_BASE_XIUXIAN, method: 'GET', body: { action, type: 'cultivation' } }) as const;

const battle = <Action extends string>(state: RootState, action: Action) =>
  ({
    api: apiPaths.API_ACTIVITY_OPERATOR,
    method: 'GET',
    body: { user_id: userIdOf(state), action, type: 'zongmen_battle' },
  }) as const;

const silently = () => {};

/** The player's record, and how the sect stands in the world battle. */
export const updateXiuXianInfo = (): AppThunk => (dispatch, getState) => {
  dispatch(getXiuXianInfo());
  if (!userIdOf(getState())) return;
  const success = newActionTypes.UPDATE_WORLD_BATTLE_INFO;
  dispatch(refresh('world battle', { ...battle(getState(), 'world_battle_info'), success }));
};

export const updateXiuXianAchievement = () =>
  refresh('xiuxian achievements', {
    ...lobby('xx_lobby_achievements'),
    success: newActionTypes.UPDATE_XIUXIAN_ACHIEVEMENT,
  });

export const updateXiuXianRecommendUsers = () =>
  refresh('xiuxian people', {
    ...lobby('xx_lobby_friend_list'),
    success: newActionTypes.UPDATE_XIUXIAN_RECOMMEND_USERS,
    fail: silently,
  });

export const updateXiuXianNewsletter = (onInfos: (infos?: NewsRow[]) => void) =>
  callApi({
    ...lobby('xx_lobby_infos'),
    success: ({ data }: ResponseOf<'/xx/activity/operator#xx_lobby_infos'>) => onInfos(data?.infos),
    fail: silently,
  });

export const getClipAddress =
  (onAddress: (address: string) => void): AppThunk =>
  (dispatch, getState) =>
    void dispatch(
      callApi({
        ...battle(getState(), 'world_battle_get_video_url'),
        success: ({ data }: ResponseOf<'/activity/operator#world_battle_get_video_url'>) =>
          onAddress(data?.video_url || ''),
      }),
    );

export const worldBattleRooms = (state: RootState): CallApiOptions => ({
  ...battle(state, 'world_battle_rooms'),
  success: newActionTypes.UPDATE_XIUXIAN_WORLD_LIST,
});

export const saveNotice =
  (notice: string, onSaved: () => void): AppThunk =>
  (dispatch, getState) => {
    const request = battle(getState(), 'world_battle_update_notice');
    const body = { ...request.body, notice };
    const success = (response: ResponseOf<'/activity/operator#world_battle_update_notice'>) => {
      dispatch({ type: newActionTypes.UPDATE_ZONG_MEN_NOTICE, response, payload: { body } });
      onSaved();
    };
    dispatch(
      callOnce('sect notice', {
        ...request,
        body: { ...body, notice: freeText(notice) },
        loading: true,
        success,
      }),
    );
  };

/** Without a room the server chooses one. */
export const enterGameRoom =
  (room: GameRoom = {}): AppThunk =>
  (dispatch) => {
    const enter = ({ room_id, entry_from }: GameRoom) => {
      if (room_id) enterRoom({ room_id, room_password: '', entry_from: entry_from || '' });
    };
    if (room.room_id) return enter(room);
    dispatch({ type: actionType.SHOW_LOADING });
    dispatch(
      callApi({
        ...lobby('xx_lobby_activity_room'),
        success: (
          { data }: ResponseOf<'/xx/activity/operator#xx_lobby_activity_room'>,
          isInFront: IsInFront,
        ) => {
          if (isInFront()) enter(data?.room_info ?? {});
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
  callApi({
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
