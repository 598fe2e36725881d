/*
 * Builds the requests that fill the home and several other tabs, and declares the types of their
 * answers. Most creators hand `refresh` a name, an endpoint and the action type that carries the
 * answer to a reducer, so nothing here touches the state itself. The global declarations tie each
 * of these action types to its endpoint; path, action type and declaration therefore have to
 * change together. The creators don't check for an account: that is left to the callers.
 */
import { actionType, newActionTypes } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import { refresh } from '@/core/api/refresh';
import type { Answered, AppThunk } from '@/core/store/types';
import type { ServerPost, SquareTabFields, SubjectTabFields } from '@/features/square/state/records';
import type { WorldBattleRedDotFields } from '@/features/xiuxian/state/worldBattle';
import type { XiuXianInfoFields } from '@/features/xiuxian/state/XiuXianInfo';
import type { XiuXianFields } from '@/features/xiuxian/state/xiuxianReducer';

declare global {
  // Merges into the app-wide interface, so a key declared elsewhere with another type is a compile
  // error. Where a key has a '#', the part after it equals the `action` in the body, which gives
  // answers of one operator address types of their own. Data may be null, and reducers have to
  // cope with that.
  interface Endpoints {
    '/get_show_web_push': {};
    [apiPaths.API_NEWEST_BY_MIN_PIC_COUNT]: { data: { datas?: ServerPost[] } | null };
    [apiPaths.API_GET_CONFIG_SQUARE]: { data: SquareConfig | null };
    [apiPaths.API_SUBJECT_TOP_LIST]: { data: Partial<SubjectTabFields>[] | null };
    [apiPaths.API_FEED_M_PERMISSIONS]: { data: string[] | null };
    '/xx/activity/operator#xx_lobby_user_info': {
      body: { type: 'cultivation'; action: 'xx_lobby_user_info' };
      data: XiuXianLobby | null;
    };
    '/activity/operator#world_battle_red_dots': {
      body: { type: 'zongmen_battle'; action: 'world_battle_red_dots'; user_id: string };
      data: Partial<WorldBattleRedDotFields> | null;
    };
  }
  // Gives each action the answer type of the endpoint that its request calls. If a creator below
  // is pointed at another path, its entry here must follow, or the reducer is checked against the
  // wrong answer.
  interface Actions {
    [actionType.SQUARE_HOME_RECOMMEND]: Answered<typeof apiPaths.API_NEWEST_BY_MIN_PIC_COUNT>;
    [actionType.UPDATE_SQUARE_CONFIG]: Answered<typeof apiPaths.API_GET_CONFIG_SQUARE>;
    [actionType.UPDATE_SQUARE_SUBJECT_TOP_CONFIG]: Answered<typeof apiPaths.API_SUBJECT_TOP_LIST>;
    [actionType.UPDATE_FEED_M_PERMISSIONS]: Answered<typeof apiPaths.API_FEED_M_PERMISSIONS>;
    [newActionTypes.UPDATE_XIUXIAN_INFO]: Answered<'/xx/activity/operator#xx_lobby_user_info'>;
    [newActionTypes.UPDATE_WORLD_BATTLE_RED_DOT]: Answered<'/activity/operator#world_battle_red_dots'>;
  }
}

/**
 * Each field is optional, so an answer may carry just some of the settings.
 */
interface SquareConfig {
  squareTabs?: Partial<SquareTabFields>[];
  voravu_open?: boolean;
  open_youtube_video?: boolean;
  isNewUser?: boolean;
  /** the tab on which a new user starts */
  activityTab?: number;
}

interface XiuXianLobby {
  game_info?: Partial<XiuXianInfoFields> | null;
  app_config?: XiuXianFields['appConfig'];
  era_info?: XiuXianFields['eraInfo'];
}

/**
 * Serves both as a `fail` that shows nothing and as a `success` for an answer that nobody needs.
 */
const ignore = () => {};

// What the homes show

export const getSquareRecommend = () =>
  refresh('home posts', {
    api: apiPaths.API_NEWEST_BY_MIN_PIC_COUNT,
    method: 'GET',
    body: {},
    success: actionType.SQUARE_HOME_RECOMMEND,
  });

/**
 * An empty body is valid and sets no number of rooms; the menu home passes an `audioCount` of 4.
 */
export const getAudioRecommend = (body: { audioCount?: number }) =>
  refresh('home rooms', {
    api: apiPaths.API_AUDIO_ROOM_AT_MAIN_SCREEN,
    method: 'GET',
    body,
    success: actionType.AUDIO_ROOM_AT_MAIN_SCREEN,
  });

/** The red dots of the treasures and of the store. */
export const updateShopDots = (): AppThunk => (dispatch) => {
  // The two requests are independent: if one fails, the other dot is still updated. This one
  // shares its address with the world battle's dots, and only `type` and `action` in the body tell
  // them apart.
  dispatch(
    refresh('treasures dot', {
      api: apiPaths.API_ACTIVITY_OPERATOR,
      method: 'GET',
      body: { type: 'mibao2021', action: 'state' },
      success: newActionTypes.ACTION_UPDATE_MIBAO_STATE,
    }),
  );
  dispatch(
    refresh('shop dot', {
      api: apiPaths.API_SHOP_SHOW_DETAIL,
      method: 'GET',
      success: newActionTypes.ACTION_UPDATE_STORE_GIFT_STATE,
    }),
  );
};

/**
 * The caller passes the id, so it must come from a state with an account. The literal `type` and
 * `action` have to match the declared body above.
 */
export const updateWorldBattleRedDots = (user_id: string) =>
  refresh('world battle dots', {
    api: apiPaths.API_ACTIVITY_OPERATOR,
    method: 'GET',
    body: { user_id, action: 'world_battle_red_dots', type: 'zongmen_battle' },
    success: newActionTypes.UPDATE_WORLD_BATTLE_RED_DOT,
  });

// What the other tabs and screens lean on

export const getConfigSquare = () =>
  refresh('square tabs', {
    api: apiPaths.API_GET_CONFIG_SQUARE,
    method: 'GET',
    success: actionType.UPDATE_SQUARE_CONFIG,
  });

export const geSquareSubjectTopConfig = () =>
  refresh('square topics', {
    api: apiPaths.API_SUBJECT_TOP_LIST,
    method: 'GET',
    success: actionType.UPDATE_SQUARE_SUBJECT_TOP_CONFIG,
  });

export const getSquarePerimssions = () =>
  refresh('square rights', {
    api: apiPaths.API_FEED_M_PERMISSIONS,
    method: 'GET',
    success: actionType.UPDATE_FEED_M_PERMISSIONS,
  });

/**
 * Has a `fail` of its own, unlike the other `refresh` calls here, so a failure passes without a
 * trace.
 */
export const getConfigChatList = () =>
  refresh('message entries', {
    api: apiPaths.API_GET_CONFIG_CHAT_LIST,
    method: 'GET',
    body: {},
    success: actionType.GET_MESSAGE_UI_DATA,
    fail: ignore,
  });

/** The server answers by a push, if at all. */
export const apiShowWebPush = () =>
  callApi({ api: '/get_show_web_push', method: 'GET', body: {}, success: ignore });

/**
 * The answer bundles game, configuration and era data under one action, and each of the three may
 * be absent.
 */
export const getXiuXianInfo = () =>
  refresh('xiuxian', {
    api: apiPaths.API_BASE_XIUXIAN,
    method: 'GET',
    body: { action: 'xx_lobby_user_info', type: 'cultivation' },
    success: newActionTypes.UPDATE_XIUXIAN_INFO,
  });

/**
 * Names no method, unlike the rest, so the default of `refresh` applies; adding 'GET' for
 * uniformity could change the request.
 */
export const getRecommendUserConfig = () =>
  refresh('own recommendation', {
    api: apiPaths.API_GET_RECOMMEND_USER_INFO,
    body: {},
    success: newActionTypes.UPDATE_RECOMMEND_USER_CONFIG,
  });
