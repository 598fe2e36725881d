/*
 * Builds the actions of the app's own state and does the side work that some of them need with the
 * host and the device's storage. Most functions only wrap their arguments in a typed action, which
 * the caller has to dispatch. A few plain creators also message the host while they build the
 * action, so calling one has an effect even if the result is never dispatched. The thunks do their
 * work on dispatch, where they can read the state before or after their own action. Payload types
 * come from the declared actions, so a changed payload shows up here as a type error.
 */
import { actionType, newActionTypes } from '@/constants/actionTypes';
import { storageKeys } from '@/constants/storageKeys';
import {
  closeLeanCloud,
  loginSuccess,
  nativeLogout,
  sendMessage,
  setHeaderPrivacyKey,
} from '@/core/host/rnToNativeUtils';
import type { ServerRecord } from '@/core/platform/hostTypes';
import { DB } from '@/core/storage';
import { guarded } from '@/core/utils/guarded';
import { actionCreator } from '../actionCreator';
import type { ActionOf, AppThunk, PayloadOf } from '../types';
import { asTourist, type EmailBinding } from './appFields';
import type { ComebackStatus, LoginRecord } from './appPayloads';
import type { HotUpdatePackage } from './appRecords';

/**
 * The payload type of `updateLoginType`, passed on so that callers can import both from one
 * module.
 */
export type { LoginRecord };

/** Nothing waits for the write; the store has its value when that fails. */
const keep = (key: string, value: unknown) => void DB.put(key, value).catch(() => {});

// What the host reports

export const changeAppEnterStatus = (status: number) =>
  actionCreator({ type: actionType.UPDATE_APP_ENTER_STATUS, payload: { status } });

export const changeEnterChampionshipStatus = (status: number) =>
  actionCreator({ type: actionType.UPDATE_ENTER_CHAMPIONSHIP_STATUS, payload: { status } });

export const changeEnterRoomStatus = (status: number) =>
  actionCreator({ type: actionType.UPDATE_ENTER_ROOM_STATUS, payload: { status } });

/**
 * `status` is a boolean here and in the socket action below, but a number in the enter statuses
 * above.
 */
export const changeRNViewAppearStatus = (status: boolean) =>
  actionCreator({ type: actionType.UPDATE_APP_RNVIEW_APPEAR_STATUS, payload: { status } });

export const lobalSocketStatus = (status: boolean) =>
  actionCreator({ type: actionType.UPDATE_LOBAL_SOCKET_STATUS, payload: { status } });

export const squareVideoStatus = (visible: boolean) =>
  actionCreator({ type: actionType.ACTION_SQUARE_VIDEO_STATUS, payload: { visible } });

/**
 * The default replaces only undefined, so a call without an id carries an empty text and not a
 * missing field.
 */
export const updatePropsSolarId = (solarId = '') =>
  actionCreator({ type: actionType.UPDATE_UPDATE_SOLAR_ID, payload: { solarId } });

/** Content that the host shares to the feed; without it the waiting content is dropped. */
export const updateShareToSquareData = (params?: ServerRecord | null) =>
  actionCreator({ type: newActionTypes.ACTION_UPDATE_SHARE_TO_SQUARE_DATA, payload: { params } });

// Hot update

export const updateShiplyLocal = (update: HotUpdatePackage | null) =>
  actionCreator({ type: newActionTypes.SHIPLY_HOT_UPDATE_CURRENT, payload: { update } });

export const updateShiplyRemote = (update: HotUpdatePackage | null) =>
  actionCreator({ type: newActionTypes.SHIPLY_HOT_UPDATE_NEW, payload: { update } });

/**
 * A status without an error carries an empty `errorMessage`, so the payload has both fields in
 * either case.
 */
export const updateShiplyRemoteStatus = (status: string, errorMessage = '') =>
  actionCreator({ type: newActionTypes.SHIPLY_HOT_UPDATE_NEW_STATUS, payload: { status, errorMessage } });

// Guides and activities

export const showNewbieGuide = (level = 0) =>
  actionCreator({ type: actionType.UPDATE_SHOW_NEWBIE_GUIDE_LEVEL, payload: { level } });

/**
 * Carries the count itself, not a step to add to it; a call without one sends 0.
 */
export const updateNewbieGuideFinishCount = (count = 0) =>
  actionCreator({ type: actionType.UPDATE_SHOW_NEWBIE_GUIDE_FINISH_COUNT_MANUAL, payload: { count } });

export const showUserBack = (level = 0) =>
  actionCreator({ type: actionType.UPDATE_SHOW_USER_BACK_LEVEL, payload: { level } });

/** In the form of a request's result, because the request for the same data has the same target. */
export const updateUserBackFinishInfo = (
  data?: ComebackStatus | null,
): ActionOf<typeof actionType.UPDATE_SHOW_USER_BACK_FINISH_INFO> => ({
  type: actionType.UPDATE_SHOW_USER_BACK_FINISH_INFO,
  response: { data },
});

export const updateBattleLabelReadTime = (time = 0) =>
  actionCreator({ type: newActionTypes.UPDATE_BATTLE_LABEL_READ_TIME, payload: { time } });

export const updateXiuXianHasNew = (status = 0) =>
  actionCreator({ type: newActionTypes.XIUXIAN_HAS_NEW, payload: { status } });

export const updateHigApplyVisible = (
  payload: PayloadOf<typeof newActionTypes.ACTION_CHAMPIONSHIP_APPLY_VISIBLE>,
) => actionCreator({ type: newActionTypes.ACTION_CHAMPIONSHIP_APPLY_VISIBLE, payload });

export const updateHigGameFillter = (
  payload: PayloadOf<typeof newActionTypes.ACTION_UPDATE_HIG_GAME_FILTER>,
) => actionCreator({ type: newActionTypes.ACTION_UPDATE_HIG_GAME_FILTER, payload });

// Home style and looks

const tellHomeStyle = (app_style_key: string) =>
  guarded(() =>
    sendMessage({ action: 'ACTION_SET_APP_STYLE_KEY', params: { app_style_key }, type: 'RN_Native' }),
  );

/**
 * The host hears the style while the action is being built, before the store can know it. Call
 * this only when the result is dispatched at once, or host and store will differ.
 */
export function setAppStyle(payload: PayloadOf<typeof newActionTypes.ACTION_SET_APP_STYLE_KEY>) {
  tellHomeStyle(payload.style);
  return actionCreator({ type: newActionTypes.ACTION_SET_APP_STYLE_KEY, payload });
}

/** Takes the server's choice, unless one was made here meanwhile; without one the host hears the style in use. */
export const takeServerStyle =
  (answer: Omit<ActionOf<typeof newActionTypes.ACTION_GET_APP_STYLE_KEY>, 'type'>): AppThunk =>
  (dispatch, getState) => {
    // Read when the answer is handed in, not when the request began, so a style chosen while the
    // request was under way is seen. The early return comes before the host call: the host must
    // not hear a style that the store then refuses.
    const { appHomeStyle, isLocalAppHomeStyle } = getState().app;
    if (isLocalAppHomeStyle) return;
    // `||` makes an empty key count as none. If the answer has no `styleKey` and the state holds
    // style X, the host is told X.
    tellHomeStyle(answer.response?.data?.styleKey || appHomeStyle);
    // Dispatched even when the answer named no style; what that means for the state is left to the
    // reducer. The parameter's type leaves out `type`, since the spread comes last and would
    // override the one set here.
    dispatch({ type: newActionTypes.ACTION_GET_APP_STYLE_KEY, ...answer });
  };

export const setAppStyleVersion = (payload: PayloadOf<typeof newActionTypes.ACTION_SET_APP_STYLE_VERSION>) =>
  actionCreator({ type: newActionTypes.ACTION_SET_APP_STYLE_VERSION, payload });

export const setWolfLaboratoryVisible = (payload: PayloadOf<typeof actionType.WOLF_LABORATORY_VISIBLE>) =>
  actionCreator({ type: actionType.WOLF_LABORATORY_VISIBLE, payload });

export const updateAndroidRealHeight = (payload: PayloadOf<typeof actionType.UPDATE_ANDROID_REALHEIGHT>) =>
  actionCreator({ type: actionType.UPDATE_ANDROID_REALHEIGHT, payload });

export const updateAppBarStyle = (payload: PayloadOf<typeof newActionTypes.ACTION_UPDATE_APP_BAR_STYLE>) =>
  actionCreator({ type: newActionTypes.ACTION_UPDATE_APP_BAR_STYLE, payload });

export const updateAppGestureEnabled = (
  payload: PayloadOf<typeof newActionTypes.ACTION_UPDATE_APP_GESTURE_ENABLED>,
) => actionCreator({ type: newActionTypes.ACTION_UPDATE_APP_GESTURE_ENABLED, payload });

/** A profile page reports that its user has loaded, and later that it closes. */
export const updateCurrentBlurStatus = (
  payload: PayloadOf<typeof newActionTypes.UPDATE_CURRENT_BLUR_STATUS>,
) => actionCreator({ type: newActionTypes.UPDATE_CURRENT_BLUR_STATUS, payload });

// Dialogs of the app

/** A dialog tells its display name when it is open; a screen draws a dialog only while no other is. */
export const showRNModal = (name = '') =>
  actionCreator({ type: actionType.SHOW_RN_MODAL, payload: { name } });

/**
 * The name is accepted but not sent on. The action therefore cannot tell which dialog closed, and
 * hiding is not limited to the dialog that `showRNModal` named.
 */
export const hideRNModal = (_name?: string) => actionCreator({ type: actionType.HIDE_RN_MODAL });

export const showTokenCancellation = (loginMessage?: string) =>
  actionCreator({ type: actionType.SHOW_APP_TOKEN_CANCELLATION, payload: { loginMessage } });

export const dismissTokenCancellation = () =>
  actionCreator({ type: actionType.DISMISS_APP_TOKEN_CANCELLATION });

/** Takes the server's whole answer to a banned user, whom the host then holds as a tourist. */
export function showBanCancellation(payload: PayloadOf<typeof actionType.SHOW_APP_BAN_CANCELLATION>) {
  const { data, message } = payload;
  // The host is told only when both the message and the data are there. With either one missing
  // its sign-in stays as it was, while the action below still goes to the store.
  if (message && data) {
    // An answer without a chat id sets an empty key, so no key of an earlier user stays in use. It
    // is set before the host's sign-in, and `dismissBanCancellation` empties it again.
    guarded(() => setHeaderPrivacyKey(data.tmp_chat_id || ''));
    guarded(() => loginSuccess(asTourist(data)));
  }
  return actionCreator({ type: actionType.SHOW_APP_BAN_CANCELLATION, payload });
}

/** Ends the host's sign-in of the banned user. With `signsOut` the app's own sign-out follows, which tells the host. */
export const dismissBanCancellation =
  (signsOut = false): AppThunk =>
  (dispatch, getState) => {
    // Taken before the dismissal is dispatched, so the id does not depend on what that action does
    // to `banUserTempData`.
    const bannedId = getState().app.banUserTempData?.id || '';
    guarded(() => setHeaderPrivacyKey(''));
    // Without `signsOut` the host's logout is called here in any case, with an empty id if no
    // banned user is held. With it, only the chat connection of a known id is closed here: a host
    // logout at this point would come on top of the one that the app's sign-out brings.
    if (!signsOut) guarded(() => nativeLogout(bannedId));
    else if (bannedId) closeLeanCloud(bannedId);
    dispatch(actionCreator({ type: actionType.DISMISS_APP_BAN_CANCELLATION }));
  };

export const dismissRemindTourist = () => actionCreator({ type: actionType.DISMISS_APP_REMIND_TOURIST });

export const showGeneralRemind = (payload: PayloadOf<typeof actionType.SHOW_APP_GENERAL_CANCELLATION>) =>
  actionCreator({ type: actionType.SHOW_APP_GENERAL_CANCELLATION, payload });

export const dismissGeneralRemind = () =>
  actionCreator({ type: actionType.DISMISS_APP_GENERAL_CANCELLATION });

export const showVipExpiredRemind = (payload: PayloadOf<typeof actionType.SHOW_VIP_EXPIRED_CANCELLATION>) =>
  actionCreator({ type: actionType.SHOW_VIP_EXPIRED_CANCELLATION, payload });

export const dismissVipExpiredRemind = () =>
  actionCreator({ type: actionType.DISMISS_VIP_EXPIRED_CANCELLATION });

export const closeSystemMessageModal = () => actionCreator({ type: actionType.CLOSE_WARING_MESSAGE });

/** `data` is the user offered as a friend; none closes the dialog. */
export const setAddFriendsModal = (payload?: PayloadOf<typeof newActionTypes.SET_ADD_FRIENDS_MODAL>) =>
  actionCreator({ type: newActionTypes.SET_ADD_FRIENDS_MODAL, payload });

export const setAppSearchModal = (visible: boolean) =>
  actionCreator({ type: newActionTypes.ACTION_SET_APP_SEARCH_MODAL, payload: { visible } });

/**
 * The list in the payload is the whole list of numbers; a call without one sends an empty list.
 */
export const updateAppHistoricalSearchNumbers = (numbers: readonly string[] = []) =>
  actionCreator({ type: newActionTypes.ACTION_HISTORICAL_SEARCH_NUMBERS, payload: { numbers } });

export const updateSetPasswordVisible = (visible: boolean) =>
  actionCreator({ type: actionType.UPDATE_SET_PASSWORD_VISIBLE, payload: { visible } });

// Pop-ups that the server pushes

export const updateRolePopInfo = (payload: PayloadOf<typeof newActionTypes.ACTION_UPDATE_ROLE_POP_INFO>) =>
  actionCreator({ type: newActionTypes.ACTION_UPDATE_ROLE_POP_INFO, payload });

/**
 * The payload is optional and goes through unchanged, so what a reset with extra fields does is
 * decided in the reducer.
 */
export const resetRolePopInfo = (payload?: object) =>
  actionCreator({ type: newActionTypes.ACTION_RESET_ROLE_POP, payload });

export const updateOperationsPopInfo = (
  payload: PayloadOf<typeof newActionTypes.ACTION_UPDATE_OPERATIONS_POP>,
) => actionCreator({ type: newActionTypes.ACTION_UPDATE_OPERATIONS_POP, payload });

export const resetOperationsPopInfo = (payload?: object) =>
  actionCreator({ type: newActionTypes.ACTION_RESET_OPERATIONS_POP, payload });

// Login

export const updateLoginType = (payload: LoginRecord) =>
  actionCreator({ type: actionType.UPDATE_LOGIN_TYPE, payload });

export const setSignedOnDeviceId = (payload: PayloadOf<typeof newActionTypes.SET_SIGNED_ON_DEVICE_ID>) =>
  actionCreator({ type: newActionTypes.SET_SIGNED_ON_DEVICE_ID, payload });

/** Changes the list of accounts that signed in here, and keeps it, unless "all" has just been read. */
export const updateLoginHistoryNumber =
  (payload: PayloadOf<typeof actionType.UPDATE_LOGIN_NUMBER_HISTORY>): AppThunk =>
  (dispatch, getState) => {
    // This has to come first. The reducer works out the new list within the dispatch, and the
    // lines below store that result; read earlier, the state would give the list without this
    // change.
    dispatch(actionCreator({ type: actionType.UPDATE_LOGIN_NUMBER_HISTORY, payload }));
    if (payload.action === 'all') return;
    const { idHistory, phoneHistory } = getState().login;
    // Only the list that changed is written. For type 'id' that is the id list; any other type
    // writes the phone list, so a new type would need a branch of its own here.
    if (payload.type === 'id') keep(storageKeys.LOGIN_ID_HISTORY, idHistory);
    else keep(storageKeys.LOGIN_PHONE_HISTORY, phoneHistory);
  };

export const updateThirdPartyStatus = (payload: PayloadOf<typeof actionType.UPDATE_THIRDPARTY_STATUS>) =>
  actionCreator({ type: actionType.UPDATE_THIRDPARTY_STATUS, payload });

/** `isRestored`: read from the device at start. With the agreement the host may count its users. */
export const updateAggrement =
  (aggrement = false, isRestored = false): AppThunk =>
  (dispatch) => {
    // The store takes the answer in each case, a refusal included; the two steps below depend on
    // where it came from and what it was.
    dispatch(actionCreator({ type: actionType.UPDATE_USER_AGGREMENT, payload: { aggrement } }));
    // Stored as an object with the one field, not as a bare boolean, so whoever reads the key at
    // start has to unwrap it.
    if (!isRestored) keep(storageKeys.AGGREMENT_STATUS, { aggrement });
    // Sent for a restored agreement as well as a new one, since the host needs it at each start. A
    // refusal sends nothing. The message is not held back if it was sent before, so a second call
    // with true repeats it.
    if (aggrement) sendMessage({ action: 'ACTION_INIT_UMENG_SDK', type: 'RN_Native' });
  };

/** The host gets the binding too, unless it was the one that reported it. */
export function updateBindedEmail(params: EmailBinding, notifyNative = true) {
  // Sent while the action is being built, before it is dispatched. A handler of the host's own
  // report has to pass false, or the host gets its own news back.
  if (notifyNative) {
    sendMessage({ action: 'ACTION_UPDATE_BINDEDEMAIL', params });
  }
  // The store receives the same object that the host got, not a copy, so callers should not change
  // it afterwards.
  return actionCreator({ type: newActionTypes.ACTION_UPDATE_BINDEDEMAIL, payload: params });
}
