/*
 * Keeps the state that belongs to no single screen and changes it through tables of handlers, one
 * per concern, which are spread into a single reducer at the end. A type listed in two tables
 * would be handled by the later one only. Handlers read `payload` for actions sent by the app and
 * `response` for answers to requests. A few also send messages to the host before they return the
 * new state, and those go through `tellHost`. State is an immutable record, so a handler that
 * returns it unchanged causes no update.
 */
import { List, Record, type RecordOf } from 'immutable';
import { actionType, newActionTypes } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { Constant } from '@/constants/constant';
import {
  loginSuccess,
  nativeLogout,
  sendMessageToNative,
  setHeaderPrivacyKey,
} from '@/support/common/rnToNativeUtils';
import { NAV_BOTTOM, NAV_BOTTOM_H, NAV_HEIGHT, THEME_COLOR, WINDOW_HEIGHT } from '@/utils/styleConstants';
import { createReducer, type HandlerMap } from '../createReducer';
import { GeneralRemind, type GeneralRemindFields, type HotUpdatePackage } from './appRecords';

type Data = { [field: string]: any };

/**
 * A new field needs an entry here and a default in the record below, since the record ignores keys
 * that it does not declare.
 */
export interface AppFields {
  /** Display name of the one dialog now shown by a screen; "" when there is none. */
  currentModal: string;

  remindTokenCancellationModalVisible: boolean;
  /**
   * Kept when the dialog closes, so a later show without a text can use it again.
   */
  remindTokenCancellationMessage: string | null;
  remindBanCancellationModalVisible: boolean;
  remindBanCancellationMessage: string | null;
  /** The banned account as the tourist that the host holds while the dialog is up. */
  banUserTempData: Data | null;
  remindTouristModalVisible: boolean;
  remindTouristMessage: string | null;
  generalRemind: RecordOf<GeneralRemindFields>;
  vipExpiredRemind: RecordOf<GeneralRemindFields>;
  /** The user offered as a friend; none closes the dialog. */
  addFriendsModal: Data | null;
  /**
   * Carries `can_show`, which decides about showing; closing turns the flag off and keeps the
   * rest.
   */
  rolePopInfo: Data | null;
  operationsPopInfo: Data | null;
  searchModalVisible: boolean;
  historicalSearchNumbers: List<any>;
  setPasswordVisible: boolean;
  /** Content that the host shares to the feed, waiting for the post composer. */
  shareSquareData: Data | null;

  squareVideoVisible: boolean;
  /** No native page covers the screens. */
  rnViewAppear: boolean;
  /** 1 in the foreground, 0 in the background. */
  appEnterStatus: number;
  /** 1 from a successful room entry until the user left. */
  enterRoomStatus: number;
  enterChampionshipStatus: number;
  lobalSocketConnection: boolean;

  /** None until the first report after a sign-in. */
  newbieGuideShowLevel: number | null;
  /**
   * Null after an answer that held no count, which differs from a count of 0.
   */
  newbieGuideHadFinishCount: number | null;
  /** -1 once the activity is over. */
  userBackActivityShowLevel: number | null;
  /**
   * Holds just 0 or 1, from whether the answer has `awarding`.
   */
  userBackHadFinishCount: number;

  update: HotUpdatePackage | null;
  nextUpdate: HotUpdatePackage | null;
  isDownloaded: unknown;
  rnsv: number;

  appHomeStyle: string;
  /** The user's own choice, which the server's does not replace. */
  isLocalAppHomeStyle: boolean;
  appHomeStyleVersion: number;
  /**
   * Set by comparing the reported version with `appHomeStyleVersion`.
   */
  hasNewStyle: boolean;

  barStyle: 'dark-content' | 'light-content';
  StatusBarColor: string;
  /** Height of the home content on Android, between header and tab bar. */
  realHeight: number;
  /** Open profile pages whose user has loaded. */
  currentBlurCount: number;
  wolfLaboratoryVisible: boolean;
  userBindedEmail: Data | null;
  miBaoState: any;
  storeGiftState: any;
  gestureEnabled: boolean;
}

/**
 * These defaults also stand in for undefined: a record field set to undefined reads as its default
 * again. A handler that stores `payload?.status` from an action without a payload therefore resets
 * the field, for example `appEnterStatus` to 1.
 */
const AppState = Record<AppFields>(
  {
    currentModal: '',
    remindTokenCancellationModalVisible: false,
    remindTokenCancellationMessage: null,
    remindBanCancellationModalVisible: false,
    remindBanCancellationMessage: null,
    banUserTempData: null,
    remindTouristModalVisible: false,
    remindTouristMessage: null,
    generalRemind: GeneralRemind(),
    vipExpiredRemind: GeneralRemind(),
    addFriendsModal: null,
    rolePopInfo: null,
    operationsPopInfo: null,
    searchModalVisible: false,
    historicalSearchNumbers: List(),
    setPasswordVisible: false,
    shareSquareData: null,
    squareVideoVisible: false,
    rnViewAppear: true,
    appEnterStatus: 1,
    enterRoomStatus: 0,
    enterChampionshipStatus: 0,
    lobalSocketConnection: true,
    newbieGuideShowLevel: null,
    newbieGuideHadFinishCount: 0,
    userBackActivityShowLevel: null,
    userBackHadFinishCount: 0,
    update: null,
    nextUpdate: null,
    isDownloaded: null,
    rnsv: 1,
    appHomeStyle: 'appStyleV3',
    isLocalAppHomeStyle: false,
    appHomeStyleVersion: 1,
    hasNewStyle: false,
    barStyle: 'dark-content',
    StatusBarColor: THEME_COLOR,
    realHeight: WINDOW_HEIGHT - NAV_HEIGHT - NAV_BOTTOM_H - NAV_BOTTOM,
    currentBlurCount: 0,
    wolfLaboratoryVisible: false,
    userBindedEmail: null,
    miBaoState: false,
    storeGiftState: false,
    gestureEnabled: true,
  },
  'AppState',
);

/**
 * Type and record factory share a name, so `AppState()` makes a value and `AppState` in a type
 * position describes it.
 */
export type AppState = RecordOf<AppFields>;

/** A host that fails must not keep the store from changing. */
function tellHost(send: () => void): void {
  // Only what is thrown during the call is caught; a rejected promise would not be.
  try {
    send();
  } catch {
    // the host misses this message; the next one brings it up to date
  }
}

/**
 * The message is a JSON text, and the same action type names the change in the store and in the
 * host.
 */
function sendHomeStyle(styleKey: string): void {
  tellHost(() =>
    sendMessageToNative(
      JSON.stringify({
        action: newActionTypes.ACTION_SET_APP_STYLE_KEY,
        params: { app_style_key: styleKey },
        type: Constant.RN_NATIVE,
      }),
    ),
  );
}

/**
 * An empty string does not count as a text, so it cannot wipe a message or a style that is already
 * set.
 */
const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

const dialogs: HandlerMap<AppState> = {
  // One name is held at a time, so showing a second dialog replaces the first.
  [actionType.SHOW_RN_MODAL]: (state, { payload }) => state.set('currentModal', payload?.name || ''),
  // Closes whichever dialog is up; a name in the payload is not compared.
  [actionType.HIDE_RN_MODAL]: (state) => state.set('currentModal', ''),

  // The dialog opens in any case; only a non-empty text replaces the earlier message.
  [actionType.SHOW_APP_TOKEN_CANCELLATION]: (state, { payload }) =>
    state.merge({
      remindTokenCancellationModalVisible: true,
      remindTokenCancellationMessage: isText(payload?.loginMessage)
        ? payload.loginMessage
        : state.remindTokenCancellationMessage,
    }),
  [actionType.DISMISS_APP_TOKEN_CANCELLATION]: (state) =>
    state.set('remindTokenCancellationModalVisible', false),

  [actionType.SHOW_APP_REMIND_TOURIST]: (state, { payload }) =>
    state.merge({
      remindTouristModalVisible: true,
      remindTouristMessage: isText(payload?.loginMessage) ? payload.loginMessage : state.remindTouristMessage,
    }),
  [actionType.DISMISS_APP_REMIND_TOURIST]: (state) => state.set('remindTouristModalVisible', false),

  /** The banned account goes on as a tourist, so that the user can still write to the feedback. */
  [actionType.SHOW_APP_BAN_CANCELLATION]: (state, { payload }) => {
    // Without a message nothing happens at all: no dialog, and no word to the host.
    if (!payload?.message) return state;
    // A repeated ban message without user data keeps the tourist from before, whose id is needed
    // when the dialog closes.
    let banUserTempData = state.banUserTempData;
    if (payload.data) {
      // The tourist fields come after the spread, so they win over the tokens of the banned
      // account.
      const tourist = {
        ...payload.data,
        isTourist: true,
        access_token: apiPaths.DEFAULT_ACCESS_TOKEN,
        token: apiPaths.DEFAULT_ACCESS_TOKEN,
      };
      // The key goes to the host before the sign-in. Each message has its own `tellHost`, so a
      // failure of the first does not hold back the second.
      tellHost(() => setHeaderPrivacyKey(tourist.tmp_chat_id || ''));
      tellHost(() => loginSuccess(tourist));
      banUserTempData = tourist;
    }
    return state.merge({
      banUserTempData,
      remindBanCancellationMessage: payload.message,
      remindBanCancellationModalVisible: true,
    });
  },
  // Undoes what showing the dialog did in the host: the key is emptied, then the tourist is signed
  // out by the id kept in the state. With no tourist stored, the id sent is an empty string.
  [actionType.DISMISS_APP_BAN_CANCELLATION]: (state) => {
    tellHost(() => setHeaderPrivacyKey(''));
    tellHost(() => nativeLogout(state.banUserTempData?.id || ''));
    return state.merge({ remindBanCancellationModalVisible: false, banUserTempData: null });
  },

  // A fresh record is made each time, so fields of the previous reminder do not linger where the
  // new payload leaves them out.
  [actionType.SHOW_APP_GENERAL_CANCELLATION]: (state, { payload }) =>
    state.set('generalRemind', GeneralRemind(payload ?? {})),
  [actionType.DISMISS_APP_GENERAL_CANCELLATION]: (state) => state.set('generalRemind', GeneralRemind()),
  [actionType.SHOW_VIP_EXPIRED_CANCELLATION]: (state, { payload }) =>
    state.set('vipExpiredRemind', GeneralRemind(payload ?? {})),
  [actionType.DISMISS_VIP_EXPIRED_CANCELLATION]: (state) => state.set('vipExpiredRemind', GeneralRemind()),

  [newActionTypes.SET_ADD_FRIENDS_MODAL]: (state, { payload }) =>
    state.set('addFriendsModal', payload?.data || null),
  // An update without data is ignored. With data, `can_show` is forced to true, even if the data
  // says otherwise.
  [newActionTypes.ACTION_UPDATE_ROLE_POP_INFO]: (state, { payload }) =>
    payload?.data ? state.set('rolePopInfo', { ...payload.data, can_show: true }) : state,
  // Works before any data has come too: spreading null adds nothing, which leaves just `can_show:
  // false`.
  [newActionTypes.ACTION_RESET_ROLE_POP]: (state) =>
    state.set('rolePopInfo', { ...state.rolePopInfo, can_show: false }),
  // Unlike the role dialog, the data is stored as it came, so its own `can_show` counts.
  [newActionTypes.ACTION_UPDATE_OPERATIONS_POP]: (state, { payload }) =>
    payload?.data ? state.set('operationsPopInfo', payload.data) : state,
  [newActionTypes.ACTION_RESET_OPERATIONS_POP]: (state) =>
    state.set('operationsPopInfo', { ...state.operationsPopInfo, can_show: false }),

  [newActionTypes.ACTION_SET_APP_SEARCH_MODAL]: (state, { payload }) =>
    state.set('searchModalVisible', payload?.visible || false),
  // The whole history is replaced, so the sender has to include the older numbers.
  [newActionTypes.ACTION_HISTORICAL_SEARCH_NUMBERS]: (state, { payload }) =>
    state.set('historicalSearchNumbers', List(payload?.numbers ?? [])),
  [actionType.UPDATE_SET_PASSWORD_VISIBLE]: (state, { payload }) =>
    state.set('setPasswordVisible', payload?.visible || false),
  // The content is under `params`, not `data`; an action without it clears what was waiting.
  [newActionTypes.ACTION_UPDATE_SHARE_TO_SQUARE_DATA]: (state, { payload }) =>
    state.set('shareSquareData', payload?.params || null),
};

/**
 * Values are stored as reported, with no check of their range.
 */
const hostReports: HandlerMap<AppState> = {
  [actionType.ACTION_SQUARE_VIDEO_STATUS]: (state, { payload }) =>
    state.set('squareVideoVisible', payload?.visible),
  [actionType.UPDATE_APP_RNVIEW_APPEAR_STATUS]: (state, { payload }) =>
    state.set('rnViewAppear', payload?.status),
  [actionType.UPDATE_APP_ENTER_STATUS]: (state, { payload }) => state.set('appEnterStatus', payload?.status),
  [actionType.UPDATE_ENTER_ROOM_STATUS]: (state, { payload }) =>
    state.set('enterRoomStatus', payload?.status),
  [actionType.UPDATE_ENTER_CHAMPIONSHIP_STATUS]: (state, { payload }) =>
    state.set('enterChampionshipStatus', payload?.status),
  [actionType.UPDATE_LOBAL_SOCKET_STATUS]: (state, { payload }) =>
    state.set('lobalSocketConnection', payload?.status),
};

const guides: HandlerMap<AppState> = {
  [actionType.UPDATE_SHOW_NEWBIE_GUIDE_LEVEL]: (state, { payload }) =>
    state.set('newbieGuideShowLevel', payload?.level),
  // A state of 'finished' sets the level to 0 and others leave it alone. The count becomes null
  // rather than undefined, because undefined would read as the default 0.
  [actionType.UPDATE_SHOW_NEWBIE_GUIDE_FINISH_COUNT]: (state, { response }) =>
    state.merge({
      newbieGuideShowLevel: response?.data?.state === 'finished' ? 0 : state.newbieGuideShowLevel,
      newbieGuideHadFinishCount: response?.data?.complete_count ?? null,
    }),
  [actionType.UPDATE_SHOW_NEWBIE_GUIDE_FINISH_COUNT_MANUAL]: (state, { payload }) =>
    state.set('newbieGuideHadFinishCount', payload?.count),
  [actionType.UPDATE_SHOW_USER_BACK_LEVEL]: (state, { payload }) =>
    state.set('userBackActivityShowLevel', payload?.level),
  [actionType.UPDATE_SHOW_USER_BACK_FINISH_INFO]: (state, { response }) => {
    const data = response?.data;
    // An answer with an empty or zero `status` ends the activity with -1, while a missing answer
    // keeps the level. The count has no such care: without an answer it becomes 0.
    return state.merge({
      userBackActivityShowLevel: data && !data.status ? -1 : state.userBackActivityShowLevel,
      userBackHadFinishCount: data?.awarding ? 1 : 0,
    });
  },
};

const hotUpdate: HandlerMap<AppState> = {
  [newActionTypes.SHIPLY_HOT_UPDATE_CURRENT]: (state, { payload }) => state.set('update', payload?.update),
  [newActionTypes.SHIPLY_HOT_UPDATE_NEW]: (state, { payload }) => state.set('nextUpdate', payload?.update),
  [newActionTypes.SHIPLY_HOT_UPDATE_NEW_STATUS]: (state, { payload }) => {
    // A status that arrives before its package has nothing to belong to and is dropped.
    if (!state.nextUpdate) return state;
    // Works on a copy, since the package held in the state must not be changed in place.
    const next = { ...state.nextUpdate, hotStatus: payload?.status };
    // A status without an error leaves an earlier error message standing.
    if (payload?.errorMessage) next.errorMessage = payload.errorMessage;
    return state.set('nextUpdate', next);
  },
};

const looks: HandlerMap<AppState> = {
  // The host is told first, then the style and the mark of who chose it are stored together;
  // without the mark it reads as false.
  [newActionTypes.ACTION_SET_APP_STYLE_KEY]: (state, { payload }) => {
    sendHomeStyle(payload?.style);
    return state.merge({
      appHomeStyle: payload?.style,
      isLocalAppHomeStyle: payload?.isLocalAppHomeStyle,
    });
  },
  /** Both the answer and the failure of the request for the server's choice. */
  [newActionTypes.ACTION_GET_APP_STYLE_KEY]: (state, { response }) => {
    const styleKey = response?.data?.styleKey;
    const next = isText(styleKey) ? state.set('appHomeStyle', styleKey) : state;
    // The host is told in either case: with no key in the answer it gets the style already in the
    // state.
    sendHomeStyle(styleKey || next.appHomeStyle);
    return next;
  },
  // The comparison is strict and the stored version starts at 1, so a reported 2 gives true and 1
  // gives false, but the text '1' gives true.
  [newActionTypes.ACTION_SET_APP_STYLE_VERSION]: (state, { payload }) =>
    state.set('hasNewStyle', payload?.version !== state.appHomeStyleVersion),
  [newActionTypes.ACTION_UPDATE_APP_BAR_STYLE]: (state, { payload }) =>
    state.set('barStyle', payload?.barStyle || 'dark-content'),
  [actionType.STATUSBAR_COLOR]: (state, { payload }) => state.set('StatusBarColor', payload?.StatusBarColor),
  // A missing flag turns gestures off; without the fallback it would read as the default, which is
  // on.
  [newActionTypes.ACTION_UPDATE_APP_GESTURE_ENABLED]: (state, { payload }) =>
    state.set('gestureEnabled', payload?.enabled || false),
  // A height of 0 is ignored, so the computed start stays until a real measurement comes.
  [actionType.UPDATE_ANDROID_REALHEIGHT]: (state, { payload }) =>
    payload?.realHeight ? state.set('realHeight', payload.realHeight) : state,
  // Pages count up when shown and down when left: two open pages give 2, and closing one gives 1.
  // The floor of 0 keeps a surplus leave from making the next page count as none.
  [newActionTypes.UPDATE_CURRENT_BLUR_STATUS]: (state, { payload }) =>
    payload
      ? state.set('currentBlurCount', Math.max(0, state.currentBlurCount + (payload.visible ? 1 : -1)))
      : state,
  [actionType.WOLF_LABORATORY_VISIBLE]: (state, { payload }) =>
    state.set('wolfLaboratoryVisible', payload?.visible),
};

const account: HandlerMap<AppState> = {
  // The payload itself is stored, not a field of it.
  [newActionTypes.ACTION_UPDATE_BINDEDEMAIL]: (state, { payload }) =>
    payload ? state.set('userBindedEmail', payload) : state,
  // A failed request has no data and keeps the last known value; an answer without `state` sets it
  // to false.
  [newActionTypes.ACTION_UPDATE_MIBAO_STATE]: (state, { response }) =>
    response?.data ? state.set('miBaoState', response.data.state || false) : state,
  [newActionTypes.ACTION_UPDATE_STORE_GIFT_STATE]: (state, { response }) =>
    response?.data ? state.set('storeGiftState', response.data.is_show || false) : state,

  /** What belongs to the user goes; dialogs, host reports, hot update and home style stay. */
  [actionType.USER_LOGOUT]: (state) =>
    state.merge({
      newbieGuideShowLevel: null,
      newbieGuideHadFinishCount: 0,
      userBindedEmail: null,
      userBackActivityShowLevel: null,
      userBackHadFinishCount: 0,
      rolePopInfo: null,
      miBaoState: false,
      operationsPopInfo: null,
      shareSquareData: null,
      setPasswordVisible: false,
      searchModalVisible: false,
    }),
};

/** State of the app as a whole: dialogs over all screens, what the host reports, guides, hot update, looks. */
export const appReducer = createReducer<AppState>(AppState(), {
  ...dialogs,
  ...hostReports,
  ...guides,
  ...hotUpdate,
  ...looks,
  ...account,
});
