import { actionType, newActionTypes } from '@/constants/actionTypes';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import type { ServerRecord } from '@/core/platform/hostTypes';
import { actionCreator } from '../actionCreator';
import type { GeneralRemindFields, HotUpdatePackage } from './appRecords';

declare global {
  interface Actions {
    [actionType.UPDATE_APP_ENTER_STATUS]: { payload: { status: number } };
    [actionType.UPDATE_ENTER_CHAMPIONSHIP_STATUS]: { payload: { status: number } };
    [actionType.UPDATE_ENTER_ROOM_STATUS]: { payload: { status: number } };
    [actionType.UPDATE_APP_RNVIEW_APPEAR_STATUS]: { payload: { status: boolean } };
    [actionType.UPDATE_LOBAL_SOCKET_STATUS]: { payload: { status: boolean } };
    [actionType.ACTION_SQUARE_VIDEO_STATUS]: { payload: { visible: boolean } };
    [actionType.UPDATE_UPDATE_SOLAR_ID]: { payload: { solarId: string } };
    [newActionTypes.ACTION_UPDATE_SHARE_TO_SQUARE_DATA]: {
      payload: { params: ServerRecord | null | undefined };
    };
    [newActionTypes.SHIPLY_HOT_UPDATE_CURRENT]: { payload: { update: HotUpdatePackage | null } };
    [newActionTypes.SHIPLY_HOT_UPDATE_NEW]: { payload: { update: HotUpdatePackage | null } };
    [newActionTypes.SHIPLY_HOT_UPDATE_NEW_STATUS]: { payload: { status: string; errorMessage: string } };
    [actionType.UPDATE_SHOW_NEWBIE_GUIDE_LEVEL]: { payload: { level: number } };
    [actionType.UPDATE_SHOW_NEWBIE_GUIDE_FINISH_COUNT_MANUAL]: { payload: { count: number } };
    [actionType.UPDATE_SHOW_USER_BACK_LEVEL]: { payload: { level: number } };
    [newActionTypes.UPDATE_BATTLE_LABEL_READ_TIME]: { payload: { time: number } };
    [newActionTypes.XIUXIAN_HAS_NEW]: { payload: { status: number } };
    [newActionTypes.ACTION_CHAMPIONSHIP_APPLY_VISIBLE]: { payload: { visible: boolean } };
    [newActionTypes.ACTION_UPDATE_HIG_GAME_FILTER]: {
      payload: { fillter: { type: string; name: string; icon: unknown } };
    };
    [newActionTypes.ACTION_SET_APP_STYLE_KEY]: { payload: { style: string; isLocalAppHomeStyle?: boolean } };
    [newActionTypes.ACTION_SET_APP_STYLE_VERSION]: { payload: { version: number } };
    [actionType.WOLF_LABORATORY_VISIBLE]: { payload: { visible: boolean } };
    [actionType.UPDATE_ANDROID_REALHEIGHT]: { payload: { realHeight: number } };
    [newActionTypes.ACTION_UPDATE_APP_BAR_STYLE]: {
      payload: { barStyle?: 'light-content' | 'dark-content' };
    };
    [newActionTypes.ACTION_UPDATE_APP_GESTURE_ENABLED]: { payload: { enabled: boolean } };
    [newActionTypes.UPDATE_CURRENT_BLUR_STATUS]: { payload: { visible: boolean } };
    [actionType.SHOW_RN_MODAL]: { payload: { name: string } };
    [actionType.HIDE_RN_MODAL]: {};
    [actionType.SHOW_APP_TOKEN_CANCELLATION]: { payload: { loginMessage: string | undefined } };
    [actionType.DISMISS_APP_TOKEN_CANCELLATION]: {};
    [actionType.SHOW_APP_BAN_CANCELLATION]: { payload: { code?: number; message?: string; data?: Data } };
    [actionType.DISMISS_APP_BAN_CANCELLATION]: {};
    [actionType.DISMISS_APP_REMIND_TOURIST]: {};
    [actionType.SHOW_APP_GENERAL_CANCELLATION]: { payload: Partial<GeneralRemindFields> };
    [actionType.DISMISS_APP_GENERAL_CANCELLATION]: {};
    [actionType.SHOW_VIP_EXPIRED_CANCELLATION]: { payload: Partial<GeneralRemindFields> };
    [actionType.DISMISS_VIP_EXPIRED_CANCELLATION]: {};
    [actionType.CLOSE_WARING_MESSAGE]: {};
    [newActionTypes.SET_ADD_FRIENDS_MODAL]: { payload: { data?: Data | null } };
    [newActionTypes.ACTION_SET_APP_SEARCH_MODAL]: { payload: { visible: boolean } };
    [newActionTypes.ACTION_HISTORICAL_SEARCH_NUMBERS]: { payload: { numbers: readonly string[] } };
    [actionType.UPDATE_SET_PASSWORD_VISIBLE]: { payload: { visible: boolean } };
    [newActionTypes.ACTION_UPDATE_ROLE_POP_INFO]: { payload: { data?: Data } };
    [newActionTypes.ACTION_RESET_ROLE_POP]: { payload: {} };
    [newActionTypes.ACTION_UPDATE_OPERATIONS_POP]: {
      payload: { data?: { pop_list: unknown[]; can_show: boolean; operations_id?: number } };
    };
    [newActionTypes.ACTION_RESET_OPERATIONS_POP]: { payload: {} };
    [actionType.UPDATE_LOGIN_TYPE]: { payload: LoginRecord };
    [newActionTypes.SET_SIGNED_ON_DEVICE_ID]: { payload: { id: string } };
    [actionType.UPDATE_LOGIN_NUMBER_HISTORY]: {
      payload: { type: 'id' | 'phone'; action: 'all' | 'update' | 'delete'; list?: unknown[]; id?: string };
    };
    [actionType.UPDATE_THIRDPARTY_STATUS]: { payload: { type: string; visible: boolean } };
    [actionType.UPDATE_USER_AGGREMENT]: { payload: { aggrement: boolean } };
    [newActionTypes.ACTION_UPDATE_BINDEDEMAIL]: { payload: ServerRecord };
  }
}

type Data = ServerRecord;

// What the host reports

export const changeAppEnterStatus = (status: number) =>
  actionCreator({ type: actionType.UPDATE_APP_ENTER_STATUS, payload: { status } });

export const changeEnterChampionshipStatus = (status: number) =>
  actionCreator({ type: actionType.UPDATE_ENTER_CHAMPIONSHIP_STATUS, payload: { status } });

export const changeEnterRoomStatus = (status: number) =>
  actionCreator({ type: actionType.UPDATE_ENTER_ROOM_STATUS, payload: { status } });

export const changeRNViewAppearStatus = (status: boolean) =>
  actionCreator({ type: actionType.UPDATE_APP_RNVIEW_APPEAR_STATUS, payload: { status } });

export const lobalSocketStatus = (status: boolean) =>
  actionCreator({ type: actionType.UPDATE_LOBAL_SOCKET_STATUS, payload: { status } });

export const squareVideoStatus = (visible: boolean) =>
  actionCreator({ type: actionType.ACTION_SQUARE_VIDEO_STATUS, payload: { visible } });

export const updatePropsSolarId = (solarId = '') =>
  actionCreator({ type: actionType.UPDATE_UPDATE_SOLAR_ID, payload: { solarId } });

/** Content that the host shares to the feed; without it the waiting content is dropped. */
export const updateShareToSquareData = (params?: Data | null) =>
  actionCreator({ type: newActionTypes.ACTION_UPDATE_SHARE_TO_SQUARE_DATA, payload: { params } });

// Hot update

export const updateShiplyLocal = (update: HotUpdatePackage | null) =>
  actionCreator({ type: newActionTypes.SHIPLY_HOT_UPDATE_CURRENT, payload: { update } });

export const updateShiplyRemote = (update: HotUpdatePackage | null) =>
  actionCreator({ type: newActionTypes.SHIPLY_HOT_UPDATE_NEW, payload: { update } });

export const updateShiplyRemoteStatus = (status: string, errorMessage = '') =>
  actionCreator({ type: newActionTypes.SHIPLY_HOT_UPDATE_NEW_STATUS, payload: { status, errorMessage } });

// Guides and activities

export const showNewbieGuide = (level = 0) =>
  actionCreator({ type: actionType.UPDATE_SHOW_NEWBIE_GUIDE_LEVEL, payload: { level } });

export const updateNewbieGuideFinishCount = (count = 0) =>
  actionCreator({ type: actionType.UPDATE_SHOW_NEWBIE_GUIDE_FINISH_COUNT_MANUAL, payload: { count } });

export const showUserBack = (level = 0) =>
  actionCreator({ type: actionType.UPDATE_SHOW_USER_BACK_LEVEL, payload: { level } });

/** In the form of a request's result, because the request for the same data has the same target. */
export const updateUserBackFinishInfo = (data?: Data) => ({
  type: actionType.UPDATE_SHOW_USER_BACK_FINISH_INFO,
  response: { data },
});

export const updateBattleLabelReadTime = (time = 0) =>
  actionCreator({ type: newActionTypes.UPDATE_BATTLE_LABEL_READ_TIME, payload: { time } });

export const updateXiuXianHasNew = (status = 0) =>
  actionCreator({ type: newActionTypes.XIUXIAN_HAS_NEW, payload: { status } });

export const updateHigApplyVisible = (payload: { visible: boolean }) =>
  actionCreator({ type: newActionTypes.ACTION_CHAMPIONSHIP_APPLY_VISIBLE, payload });

export const updateHigGameFillter = (payload: { fillter: { type: string; name: string; icon: unknown } }) =>
  actionCreator({ type: newActionTypes.ACTION_UPDATE_HIG_GAME_FILTER, payload });

// Home style and looks

export const setAppStyle = (payload: { style: string; isLocalAppHomeStyle?: boolean }) =>
  actionCreator({ type: newActionTypes.ACTION_SET_APP_STYLE_KEY, payload });

export const setAppStyleVersion = (payload: { version: number }) =>
  actionCreator({ type: newActionTypes.ACTION_SET_APP_STYLE_VERSION, payload });

export const setWolfLaboratoryVisible = (payload: { visible: boolean }) =>
  actionCreator({ type: actionType.WOLF_LABORATORY_VISIBLE, payload });

export const updateAndroidRealHeight = (payload: { realHeight: number }) =>
  actionCreator({ type: actionType.UPDATE_ANDROID_REALHEIGHT, payload });

export const updateAppBarStyle = (payload: { barStyle?: 'light-content' | 'dark-content' }) =>
  actionCreator({ type: newActionTypes.ACTION_UPDATE_APP_BAR_STYLE, payload });

export const updateAppGestureEnabled = (payload: { enabled: boolean }) =>
  actionCreator({ type: newActionTypes.ACTION_UPDATE_APP_GESTURE_ENABLED, payload });

/** A profile page reports that its user has loaded, and later that it closes. */
export const updateCurrentBlurStatus = (payload: { visible: boolean }) =>
  actionCreator({ type: newActionTypes.UPDATE_CURRENT_BLUR_STATUS, payload });

// Dialogs of the app

/** A dialog tells its display name when it is open; a screen draws a dialog only while no other is. */
export const showRNModal = (name = '') =>
  actionCreator({ type: actionType.SHOW_RN_MODAL, payload: { name } });

export const hideRNModal = (_name?: string) => actionCreator({ type: actionType.HIDE_RN_MODAL });

export const showTokenCancellation = (loginMessage?: string) =>
  actionCreator({ type: actionType.SHOW_APP_TOKEN_CANCELLATION, payload: { loginMessage } });

export const dismissTokenCancellation = () =>
  actionCreator({ type: actionType.DISMISS_APP_TOKEN_CANCELLATION });

/** Takes the server's whole answer to a banned user. */
export const showBanCancellation = (payload: { code?: number; message?: string; data?: Data }) =>
  actionCreator({ type: actionType.SHOW_APP_BAN_CANCELLATION, payload });

export const dismissBanCancellation = () => actionCreator({ type: actionType.DISMISS_APP_BAN_CANCELLATION });

export const dismissRemindTourist = () => actionCreator({ type: actionType.DISMISS_APP_REMIND_TOURIST });

export const showGeneralRemind = (payload: Partial<GeneralRemindFields>) =>
  actionCreator({ type: actionType.SHOW_APP_GENERAL_CANCELLATION, payload });

export const dismissGeneralRemind = () =>
  actionCreator({ type: actionType.DISMISS_APP_GENERAL_CANCELLATION });

export const showVipExpiredRemind = (payload: Partial<GeneralRemindFields>) =>
  actionCreator({ type: actionType.SHOW_VIP_EXPIRED_CANCELLATION, payload });

export const dismissVipExpiredRemind = () =>
  actionCreator({ type: actionType.DISMISS_VIP_EXPIRED_CANCELLATION });

export const closeSystemMessageModal = () => actionCreator({ type: actionType.CLOSE_WARING_MESSAGE });

/** `data` is the user offered as a friend; none closes the dialog. */
export const setAddFriendsModal = (payload?: { data?: Data | null }) =>
  actionCreator({ type: newActionTypes.SET_ADD_FRIENDS_MODAL, payload });

export const setAppSearchModal = (visible: boolean) =>
  actionCreator({ type: newActionTypes.ACTION_SET_APP_SEARCH_MODAL, payload: { visible } });

export const updateAppHistoricalSearchNumbers = (numbers: readonly string[] = []) =>
  actionCreator({ type: newActionTypes.ACTION_HISTORICAL_SEARCH_NUMBERS, payload: { numbers } });

export const updateSetPasswordVisible = (visible: boolean) =>
  actionCreator({ type: actionType.UPDATE_SET_PASSWORD_VISIBLE, payload: { visible } });

// Pop-ups that the server pushes

export const updateRolePopInfo = (payload: { data?: Data }) =>
  actionCreator({ type: newActionTypes.ACTION_UPDATE_ROLE_POP_INFO, payload });

export const resetRolePopInfo = (payload?: {}) =>
  actionCreator({ type: newActionTypes.ACTION_RESET_ROLE_POP, payload });

export const updateOperationsPopInfo = (payload: {
  data?: { pop_list: unknown[]; can_show: boolean; operations_id?: number };
}) => actionCreator({ type: newActionTypes.ACTION_UPDATE_OPERATIONS_POP, payload });

export const resetOperationsPopInfo = (payload?: {}) =>
  actionCreator({ type: newActionTypes.ACTION_RESET_OPERATIONS_POP, payload });

// Login

export interface LoginRecord {
  loginType?: string;
  phone?: string;
  uid?: string | number;
  name?: string;
  image?: string;
  id?: string;
  /** To be offered as the remembered account. */
  account?: boolean;
  [field: string]: unknown;
}

export const updateLoginType = (payload: LoginRecord) =>
  actionCreator({ type: actionType.UPDATE_LOGIN_TYPE, payload });

export const setSignedOnDeviceId = (payload: { id: string }) =>
  actionCreator({ type: newActionTypes.SET_SIGNED_ON_DEVICE_ID, payload });

export const updateLoginHistoryNumber = (payload: {
  type: 'id' | 'phone';
  action: 'all' | 'update' | 'delete';
  list?: unknown[];
  id?: string;
}) => actionCreator({ type: actionType.UPDATE_LOGIN_NUMBER_HISTORY, payload });

export const updateThirdPartyStatus = (payload: { type: string; visible: boolean }) =>
  actionCreator({ type: actionType.UPDATE_THIRDPARTY_STATUS, payload });

export const updateAggrement = (aggrement = false) =>
  actionCreator({ type: actionType.UPDATE_USER_AGGREMENT, payload: { aggrement } });

/** The host gets the binding too, unless it was the one that reported it. */
export function updateBindedEmail(params: Data, notifyNative = true) {
  if (notifyNative) {
    sendMessage({ action: 'ACTION_UPDATE_BINDEDEMAIL', params });
  }
  return actionCreator({ type: newActionTypes.ACTION_UPDATE_BINDEDEMAIL, payload: params });
}
