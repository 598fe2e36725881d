// @ts-nocheck: its actions and answers have no types yet

import { actionType, newActionTypes } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { askForUser } from '@/core/api/askForUser';
import { callApi } from '@/core/api/callApi';
import type { AppThunk } from '@/core/store/types';
import { type UnreadConversations, updateUnreadConversations } from '@/socialData/chatSync';
import {
  insertAllData,
  realmUpdateInTopList,
  realmUpdateRemarksList,
  type ServerFriend,
} from '@/socialData/localDatabase';
import { getFriendList, updateUserInTopList, updateUserRemarkList } from '@/socialData/state/friendActions';

declare global {
  interface Endpoints {
    '/get_show_web_push': { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_CHAT_SYSTEM_UNREAD_LIST]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_NEWEST_BY_MIN_PIC_COUNT]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_GET_CONFIG_SQUARE]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_SUBJECT_TOP_LIST]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_FEED_M_PERMISSIONS]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_BASE_XIUXIAN]: { body: Todo; data: Todo; others: Todo };
  }
  interface Actions {
    [actionType.SQUARE_HOME_RECOMMEND]: { payload?: Todo; response?: Todo; data?: Todo };
    [newActionTypes.UPDATE_WORLD_BATTLE_RED_DOT]: { payload?: Todo; response?: Todo; data?: Todo };
    [actionType.UPDATE_SQUARE_CONFIG]: { payload?: Todo; response?: Todo; data?: Todo };
    [actionType.UPDATE_SQUARE_SUBJECT_TOP_CONFIG]: { payload?: Todo; response?: Todo; data?: Todo };
    [actionType.UPDATE_FEED_M_PERMISSIONS]: { payload?: Todo; response?: Todo; data?: Todo };
    [newActionTypes.UPDATE_XIUXIAN_INFO]: { payload?: Todo; response?: Todo; data?: Todo };
  }
}

const ignore = () => {};

/** A GET whose answer is the same for everybody. */
const get = (api: string, success: string) => callApi({ api, method: 'GET', body: {}, success });

const getForUser = (api: string, success: string, body?: object) =>
  askForUser({ api, method: 'GET', body, success });

// What the homes show

export const getSquareRecommend = () =>
  get(apiPaths.API_NEWEST_BY_MIN_PIC_COUNT, actionType.SQUARE_HOME_RECOMMEND);

export const getAudioRecommend = (body: { audioCount?: number }) =>
  callApi({
    api: apiPaths.API_AUDIO_ROOM_AT_MAIN_SCREEN,
    method: 'GET',
    body,
    success: actionType.AUDIO_ROOM_AT_MAIN_SCREEN,
  });

/** The red dots of the treasures and of the store. */
export const updateShopDots = (): AppThunk => (dispatch) => {
  dispatch(
    askForUser({
      api: apiPaths.API_ACTIVITY_OPERATOR,
      method: 'GET',
      body: { type: 'mibao2021', action: 'state' },
      success: newActionTypes.ACTION_UPDATE_MIBAO_STATE,
      noRepeat: true,
    }),
  );
  dispatch(
    askForUser({
      api: apiPaths.API_SHOP_SHOW_DETAIL,
      method: 'GET',
      success: newActionTypes.ACTION_UPDATE_STORE_GIFT_STATE,
      noRepeat: true,
    }),
  );
};

export const updateWorldBattleRedDots = (user_id: string) =>
  getForUser(apiPaths.API_ACTIVITY_OPERATOR, newActionTypes.UPDATE_WORLD_BATTLE_RED_DOT, {
    user_id,
    action: 'world_battle_red_dots',
    type: 'zongmen_battle',
  });

// What the other tabs and screens lean on

export const getConfigSquare = () =>
  getForUser(apiPaths.API_GET_CONFIG_SQUARE, actionType.UPDATE_SQUARE_CONFIG);

export const geSquareSubjectTopConfig = () =>
  getForUser(apiPaths.API_SUBJECT_TOP_LIST, actionType.UPDATE_SQUARE_SUBJECT_TOP_CONFIG);

export const getSquarePerimssions = () =>
  getForUser(apiPaths.API_FEED_M_PERMISSIONS, actionType.UPDATE_FEED_M_PERMISSIONS);

export const apiInitFriends = (): AppThunk => (dispatch) => {
  const showFriends = () => {
    dispatch(getFriendList(1));
    realmUpdateRemarksList((remarks) => dispatch(updateUserRemarkList(remarks)));
    realmUpdateInTopList((pinned) => dispatch(updateUserInTopList(pinned)));
  };
  dispatch(
    askForUser<{ list?: ServerFriend[] } | null>({
      api: apiPaths.API_INIT_FRIEND,
      method: 'GET',
      body: { limit: 80 },
      success: ({ data }) => {
        if (Array.isArray(data?.list)) insertAllData(data.list, showFriends);
      },
    }),
  );
};

export const apiGetNewSystemUnRead = (): AppThunk => (dispatch) =>
  dispatch(
    askForUser<UnreadConversations | null>({
      api: apiPaths.API_CHAT_SYSTEM_UNREAD_LIST,
      method: 'GET',
      body: { p2p_skip: 0, crowd_skip: 0, limit: 30 },
      success: ({ data }) => dispatch(updateUnreadConversations(data)),
    }),
  );

export const getConfigChatList = () =>
  askForUser({
    api: apiPaths.API_GET_CONFIG_CHAT_LIST,
    method: 'GET',
    body: {},
    success: actionType.GET_MESSAGE_UI_DATA,
    fail: ignore,
  });

/** The server answers by a push, if at all. */
export const apiShowWebPush = () =>
  callApi({ api: '/get_show_web_push', method: 'GET', body: {}, success: ignore });

export const getXiuXianInfo = () =>
  getForUser(apiPaths.API_BASE_XIUXIAN, newActionTypes.UPDATE_XIUXIAN_INFO, {
    action: 'xx_lobby_user_info',
    type: 'cultivation',
  });

export const getRecommendUserConfig = () =>
  askForUser({
    api: apiPaths.API_GET_RECOMMEND_USER_INFO,
    body: {},
    success: newActionTypes.UPDATE_RECOMMEND_USER_CONFIG,
  });
