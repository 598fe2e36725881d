import { List } from 'immutable';
import { actionType, newActionTypes } from '@/constants/actionTypes';
import { createReducer, type HandlerMap } from '../createReducer';
import { type AppState, asTourist, noRemind, start } from './appFields';
import { GeneralRemind } from './appRecords';

function change(state: AppState, fields: Partial<AppState>): AppState {
  const keys = Object.keys(fields) as (keyof AppState)[];
  return keys.some((key) => fields[key] !== state[key]) ? { ...state, ...fields } : state;
}

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

const dialogs: HandlerMap<AppState> = {
  [actionType.SHOW_RN_MODAL]: (state, { payload }) => change(state, { currentModal: payload?.name || '' }),
  [actionType.HIDE_RN_MODAL]: (state) => change(state, { currentModal: '' }),

  [actionType.SHOW_APP_TOKEN_CANCELLATION]: (state, { payload }) =>
    change(state, {
      remindTokenCancellationModalVisible: true,
      remindTokenCancellationMessage: isText(payload?.loginMessage)
        ? payload.loginMessage
        : state.remindTokenCancellationMessage,
    }),
  [actionType.DISMISS_APP_TOKEN_CANCELLATION]: (state) =>
    change(state, { remindTokenCancellationModalVisible: false }),

  [actionType.SHOW_APP_REMIND_TOURIST]: (state, { payload }) =>
    change(state, {
      remindTouristModalVisible: true,
      remindTouristMessage: isText(payload?.loginMessage) ? payload.loginMessage : state.remindTouristMessage,
    }),
  [actionType.DISMISS_APP_REMIND_TOURIST]: (state) => change(state, { remindTouristModalVisible: false }),

  [actionType.SHOW_APP_BAN_CANCELLATION]: (state, { payload }) =>
    payload?.message
      ? change(state, {
          banUserTempData: payload.data ? asTourist(payload.data) : state.banUserTempData,
          remindBanCancellationMessage: payload.message,
          remindBanCancellationModalVisible: true,
        })
      : state,
  [actionType.DISMISS_APP_BAN_CANCELLATION]: (state) =>
    change(state, { remindBanCancellationModalVisible: false, banUserTempData: null }),

  [actionType.SHOW_APP_GENERAL_CANCELLATION]: (state, { payload }) =>
    change(state, { generalRemind: GeneralRemind(payload ?? {}) }),
  [actionType.DISMISS_APP_GENERAL_CANCELLATION]: (state) => change(state, { generalRemind: noRemind }),
  [actionType.SHOW_VIP_EXPIRED_CANCELLATION]: (state, { payload }) =>
    change(state, { vipExpiredRemind: GeneralRemind(payload ?? {}) }),
  [actionType.DISMISS_VIP_EXPIRED_CANCELLATION]: (state) => change(state, { vipExpiredRemind: noRemind }),

  [newActionTypes.SET_ADD_FRIENDS_MODAL]: (state, { payload }) =>
    change(state, { addFriendsModal: payload?.data || null }),
  [newActionTypes.ACTION_UPDATE_ROLE_POP_INFO]: (state, { payload }) =>
    payload?.data ? change(state, { rolePopInfo: { ...payload.data, can_show: true } }) : state,
  [newActionTypes.ACTION_RESET_ROLE_POP]: (state) =>
    change(state, { rolePopInfo: { ...state.rolePopInfo, can_show: false } }),
  [newActionTypes.ACTION_UPDATE_OPERATIONS_POP]: (state, { payload }) =>
    payload?.data ? change(state, { operationsPopInfo: payload.data }) : state,
  [newActionTypes.ACTION_RESET_OPERATIONS_POP]: (state) =>
    change(state, { operationsPopInfo: { ...state.operationsPopInfo, can_show: false } }),

  [newActionTypes.ACTION_SET_APP_SEARCH_MODAL]: (state, { payload }) =>
    change(state, { searchModalVisible: payload?.visible || false }),
  [newActionTypes.ACTION_HISTORICAL_SEARCH_NUMBERS]: (state, { payload }) =>
    change(state, { historicalSearchNumbers: List(payload?.numbers ?? []) }),
  [actionType.UPDATE_SET_PASSWORD_VISIBLE]: (state, { payload }) =>
    change(state, { setPasswordVisible: payload?.visible || false }),
  [newActionTypes.ACTION_UPDATE_SHARE_TO_SQUARE_DATA]: (state, { payload }) =>
    change(state, { shareSquareData: payload?.params || null }),
};

const hostReports: HandlerMap<AppState> = {
  [actionType.ACTION_SQUARE_VIDEO_STATUS]: (state, { payload }) =>
    change(state, { squareVideoVisible: payload?.visible }),
  [actionType.UPDATE_APP_RNVIEW_APPEAR_STATUS]: (state, { payload }) =>
    change(state, { rnViewAppear: payload?.status }),
  [actionType.UPDATE_APP_ENTER_STATUS]: (state, { payload }) =>
    change(state, { appEnterStatus: payload?.status }),
  [actionType.UPDATE_ENTER_ROOM_STATUS]: (state, { payload }) =>
    change(state, { enterRoomStatus: payload?.status }),
  [actionType.UPDATE_ENTER_CHAMPIONSHIP_STATUS]: (state, { payload }) =>
    change(state, { enterChampionshipStatus: payload?.status }),
  [actionType.UPDATE_LOBAL_SOCKET_STATUS]: (state, { payload }) =>
    change(state, { lobalSocketConnection: payload?.status }),
};

const guides: HandlerMap<AppState> = {
  [actionType.UPDATE_SHOW_NEWBIE_GUIDE_LEVEL]: (state, { payload }) =>
    change(state, { newbieGuideShowLevel: payload?.level }),
  [actionType.UPDATE_SHOW_NEWBIE_GUIDE_FINISH_COUNT]: (state, { response }) =>
    change(state, {
      newbieGuideShowLevel: response?.data?.state === 'finished' ? 0 : state.newbieGuideShowLevel,
      newbieGuideHadFinishCount: response?.data?.complete_count ?? null,
    }),
  [actionType.UPDATE_SHOW_NEWBIE_GUIDE_FINISH_COUNT_MANUAL]: (state, { payload }) =>
    change(state, { newbieGuideHadFinishCount: payload?.count }),
  [actionType.UPDATE_SHOW_USER_BACK_LEVEL]: (state, { payload }) =>
    change(state, { userBackActivityShowLevel: payload?.level }),
  [actionType.UPDATE_SHOW_USER_BACK_FINISH_INFO]: (state, { response }) => {
    const data = response?.data;
    return change(state, {
      userBackActivityShowLevel: data && !data.status ? -1 : state.userBackActivityShowLevel,
      userBackHadFinishCount: data?.awarding ? 1 : 0,
    });
  },
};

const hotUpdate: HandlerMap<AppState> = {
  [newActionTypes.SHIPLY_HOT_UPDATE_CURRENT]: (state, { payload }) =>
    change(state, { update: payload?.update }),
  [newActionTypes.SHIPLY_HOT_UPDATE_NEW]: (state, { payload }) =>
    change(state, { nextUpdate: payload?.update }),
  [newActionTypes.SHIPLY_HOT_UPDATE_NEW_STATUS]: (state, { payload }) => {
    if (!state.nextUpdate) return state;
    const next = { ...state.nextUpdate, hotStatus: payload?.status };
    if (payload?.errorMessage) next.errorMessage = payload.errorMessage;
    return change(state, { nextUpdate: next });
  },
};

const looks: HandlerMap<AppState> = {
  [newActionTypes.ACTION_SET_APP_STYLE_KEY]: (state, { payload }) =>
    change(state, { appHomeStyle: payload?.style, isLocalAppHomeStyle: payload?.isLocalAppHomeStyle }),
  [newActionTypes.ACTION_GET_APP_STYLE_KEY]: (state, { response }) => {
    const styleKey = response?.data?.styleKey;
    return isText(styleKey) ? change(state, { appHomeStyle: styleKey }) : state;
  },
  [newActionTypes.ACTION_SET_APP_STYLE_VERSION]: (state, { payload }) =>
    change(state, { hasNewStyle: payload?.version !== state.appHomeStyleVersion }),
  [newActionTypes.ACTION_UPDATE_APP_BAR_STYLE]: (state, { payload }) =>
    change(state, { barStyle: payload?.barStyle || 'dark-content' }),
  [actionType.STATUSBAR_COLOR]: (state, { payload }) =>
    change(state, { StatusBarColor: payload?.StatusBarColor }),
  [newActionTypes.ACTION_UPDATE_APP_GESTURE_ENABLED]: (state, { payload }) =>
    change(state, { gestureEnabled: payload?.enabled || false }),
  [actionType.UPDATE_ANDROID_REALHEIGHT]: (state, { payload }) =>
    payload?.realHeight ? change(state, { realHeight: payload.realHeight }) : state,
  [newActionTypes.UPDATE_CURRENT_BLUR_STATUS]: (state, { payload }) =>
    payload
      ? change(state, { currentBlurCount: Math.max(0, state.currentBlurCount + (payload.visible ? 1 : -1)) })
      : state,
  [actionType.WOLF_LABORATORY_VISIBLE]: (state, { payload }) =>
    change(state, { wolfLaboratoryVisible: payload?.visible }),
};

const account: HandlerMap<AppState> = {
  [newActionTypes.ACTION_UPDATE_BINDEDEMAIL]: (state, { payload }) =>
    payload ? change(state, { userBindedEmail: payload }) : state,
  [newActionTypes.ACTION_UPDATE_MIBAO_STATE]: (state, { response }) =>
    response?.data ? change(state, { miBaoState: response.data.state || false }) : state,
  [newActionTypes.ACTION_UPDATE_STORE_GIFT_STATE]: (state, { response }) =>
    response?.data ? change(state, { storeGiftState: response.data.is_show || false }) : state,

  /** What belongs to the user goes; dialogs, host reports, hot update and home style stay. */
  [actionType.USER_LOGOUT]: (state) =>
    change(state, {
      newbieGuideShowLevel: null,
      newbieGuideHadFinishCount: 0,
      userBindedEmail: null,
      userBackActivityShowLevel: null,
      userBackHadFinishCount: 0,
      rolePopInfo: null,
      miBaoState: false,
      storeGiftState: false,
      operationsPopInfo: null,
      shareSquareData: null,
      setPasswordVisible: false,
      searchModalVisible: false,
    }),
};

/** State of the app as a whole: dialogs over all screens, what the host reports, guides, hot update, looks. */
export const appReducer = createReducer(start, {
  ...dialogs,
  ...hostReports,
  ...guides,
  ...hotUpdate,
  ...looks,
  ...account,
});
