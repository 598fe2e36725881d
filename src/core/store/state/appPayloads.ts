import type { ImageSourcePropType } from 'react-native';
import type { actionType, newActionTypes } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import type { ServerRecord } from '@/core/platform/hostTypes';
import type { Answered } from '../types';
import type { EmailBinding } from './appFields';
import type { GeneralRemindFields, HotUpdatePackage } from './appRecords';
import type { InvitingUser, OperationsPopInfo, RolePopInfo } from './popUps';

declare global {
  interface Endpoints {
    '/activity/operator#comeback_status': {
      body: { type: 'userback_activity'; action: 'comeback_status' };
      data: ComebackStatus | null;
    };
    '/activity/operator#mibao': {
      body: { type: 'mibao2021'; action: 'state' };
      data: { state?: boolean } | null;
    };
    [apiPaths.API_SHOP_SHOW_DETAIL]: { data: { is_show?: boolean } | null };
    /** The newcomer's tasks: `state` is "on_going" or "finished". */
    [apiPaths.API_TASK_NEW_MEMBER_STATE]: {
      data: { state?: string; display?: boolean; complete_count?: number } | null;
    };
  }
  interface Actions {
    [actionType.UPDATE_SHOW_USER_BACK_FINISH_INFO]: Answered<'/activity/operator#comeback_status'>;
    [newActionTypes.ACTION_UPDATE_MIBAO_STATE]: Answered<'/activity/operator#mibao'>;
    [newActionTypes.ACTION_UPDATE_STORE_GIFT_STATE]: Answered<typeof apiPaths.API_SHOP_SHOW_DETAIL>;
    [actionType.UPDATE_SHOW_NEWBIE_GUIDE_FINISH_COUNT]: Answered<typeof apiPaths.API_TASK_NEW_MEMBER_STATE>;

    [actionType.UPDATE_APP_ENTER_STATUS]: { payload: { status: number } };
    [actionType.UPDATE_ENTER_CHAMPIONSHIP_STATUS]: { payload: { status: number } };
    [actionType.UPDATE_ENTER_ROOM_STATUS]: { payload: { status: number } };
    [actionType.UPDATE_APP_RNVIEW_APPEAR_STATUS]: { payload: { status: boolean } };
    [actionType.UPDATE_LOBAL_SOCKET_STATUS]: { payload: { status: boolean } };
    [actionType.ACTION_SQUARE_VIDEO_STATUS]: { payload: { visible: boolean } };
    [actionType.UPDATE_UPDATE_SOLAR_ID]: { payload: { solarId: string } };
    [newActionTypes.ACTION_UPDATE_SHARE_TO_SQUARE_DATA]: {
      payload: { params?: ServerRecord | null };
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
      payload: { fillter: { type: string; name: string; icon: ImageSourcePropType } };
    };

    [newActionTypes.ACTION_SET_APP_STYLE_KEY]: { payload: { style: string; isLocalAppHomeStyle?: boolean } };
    [newActionTypes.ACTION_SET_APP_STYLE_VERSION]: { payload: { version: number } };
    [actionType.STATUSBAR_COLOR]: { payload: { StatusBarColor: string } };
    [actionType.WOLF_LABORATORY_VISIBLE]: { payload: { visible: boolean } };
    [actionType.UPDATE_ANDROID_REALHEIGHT]: { payload: { realHeight: number } };
    [newActionTypes.ACTION_UPDATE_APP_BAR_STYLE]: {
      payload: { barStyle?: 'light-content' | 'dark-content' };
    };
    [newActionTypes.ACTION_UPDATE_APP_GESTURE_ENABLED]: { payload: { enabled: boolean } };
    [newActionTypes.UPDATE_CURRENT_BLUR_STATUS]: { payload: { visible: boolean } };

    [actionType.SHOW_RN_MODAL]: { payload: { name: string } };
    [actionType.HIDE_RN_MODAL]: {};
    [actionType.SHOW_APP_TOKEN_CANCELLATION]: { payload: { loginMessage?: string } };
    [actionType.DISMISS_APP_TOKEN_CANCELLATION]: {};
    [actionType.SHOW_APP_BAN_CANCELLATION]: {
      payload: { code?: number; message?: string; data?: BannedUser | null };
    };
    [actionType.DISMISS_APP_BAN_CANCELLATION]: {};
    [actionType.SHOW_APP_REMIND_TOURIST]: { payload?: { loginMessage?: string } };
    [actionType.DISMISS_APP_REMIND_TOURIST]: {};
    [actionType.SHOW_APP_GENERAL_CANCELLATION]: { payload: Partial<GeneralRemindFields> };
    [actionType.DISMISS_APP_GENERAL_CANCELLATION]: {};
    [actionType.SHOW_VIP_EXPIRED_CANCELLATION]: { payload: Partial<GeneralRemindFields> };
    [actionType.DISMISS_VIP_EXPIRED_CANCELLATION]: {};
    [actionType.CLOSE_WARING_MESSAGE]: {};
    [newActionTypes.SET_ADD_FRIENDS_MODAL]: { payload: { data?: InvitingUser | null } };
    [newActionTypes.ACTION_SET_APP_SEARCH_MODAL]: { payload: { visible: boolean } };
    [newActionTypes.ACTION_HISTORICAL_SEARCH_NUMBERS]: { payload: { numbers: readonly string[] } };
    [actionType.UPDATE_SET_PASSWORD_VISIBLE]: { payload: { visible: boolean } };

    [newActionTypes.ACTION_UPDATE_ROLE_POP_INFO]: { payload: { data?: RolePopInfo } };
    [newActionTypes.ACTION_RESET_ROLE_POP]: {};
    [newActionTypes.ACTION_UPDATE_OPERATIONS_POP]: {
      payload: { data?: OperationsPopInfo };
    };
    [newActionTypes.ACTION_RESET_OPERATIONS_POP]: {};

    [actionType.UPDATE_LOGIN_TYPE]: { payload: LoginRecord };
    [newActionTypes.SET_SIGNED_ON_DEVICE_ID]: { payload: { id: string } };
    [actionType.UPDATE_LOGIN_NUMBER_HISTORY]: {
      payload: {
        type: 'id' | 'phone';
        action: 'all' | 'update' | 'delete';
        list?: readonly { id?: string; time?: number }[];
        id?: string;
      };
    };
    [actionType.UPDATE_THIRDPARTY_STATUS]: { payload: { type: string; visible: boolean } };
    [actionType.UPDATE_USER_AGGREMENT]: { payload: { aggrement: boolean } };
    [newActionTypes.ACTION_UPDATE_BINDEDEMAIL]: { payload: EmailBinding };
  }
}

/** The activity for users who were away for long. */
export interface ComebackStatus {
  /** It is running for this user. */
  status?: boolean;
  /** A reward waits. */
  awarding?: boolean;
}

/** What the server's refusal tells of a banned account. */
export type BannedUser = { id?: string; tmp_chat_id?: string };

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
