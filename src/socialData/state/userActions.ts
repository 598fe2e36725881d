import { actionType, legacyActionTypes, newActionTypes } from '@/constants/actionTypes';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { apiPaths } from '@/constants/apiPaths';
import { Constant } from '@/constants/constant';
import { SUCCESS } from '@/constants/resultCodes';
import { legacyStorageKeys } from '@/constants/storageKeys';
import { refreshFrom } from '@/core/api/refresh';
import { simpleApi } from '@/core/api/simpleApi';
import {
  firebaseReport,
  initFamilyGroup,
  sendMessage,
  sendMessageToNative,
} from '@/core/host/rnToNativeUtils';
import { isIOS } from '@/core/platform/system';
import { NavigationManager } from '@/core/routing/linkRouter';
import { legacyStorage } from '@/core/storage';
import { actionCreator } from '@/core/store/actionCreator';
import { beginSignIn, watchSignIn } from '@/core/store/signIn';
import { showVipExpiredRemind } from '@/core/store/state/appActions';
import type { AppDispatch, AppThunk, PayloadOf } from '@/core/store/types';
import type { BirthdayInfo, SignedInUser } from '@/socialData/serverUser';
import { resetSynFriendCount } from './friendActions';
import { getNewMemberState, getUserBackState } from './welcomeActions';

declare global {
  interface Endpoints {
    /** What only the user themselves may know is missing from another's record. */
    [apiPaths.API_GET_USER_INFO]: { body: UserQuery; data: SignedInUser | null };
  }
  interface Actions {
    [newActionTypes.REMOVE_AI_AVATORS]: { payload: { order_ids: readonly string[] } };
    [newActionTypes.REMOVE_AI_CP_AVATORS]: { payload: { order_ids: readonly string[] } };
    [newActionTypes.REMOVE_AI_CP_AVATOR_INVITE]: { payload: { order_id: string } };
    [newActionTypes.UPDATE_AI_CP_AVATOR_HIDE_STATUS]: {
      payload: { order_id: string; hide_status: number | boolean };
    };
    [newActionTypes.UPDATE_USER_PRIVACY_STATE]: { payload: { state: number } };
    [legacyActionTypes.TEMP_USER_INFO]: { data: SignedInUser | null; token: string };
    [legacyActionTypes.UPDATE_USER_INFO]: { code?: number; message?: string; data: SignedInUser };
    /**
     * Marks a picture, and hands it to the profile's editor: with its `url`, when the history may not hold it yet. With
     * null it was handed over before.
     */
    [actionType.SELECT_AVATAR_HISTORY]: { payload: { id: string; url?: string | null } };
    [actionType.SELECT_AVATAR_CURRENT_INDEX]: { payload: { index: number } };
    [legacyActionTypes.USER_INFO]: {
      code: number;
      message: string;
      data: SignedInUser;
      token: string;
      isNewUser: boolean;
    };
    [legacyActionTypes.USER_INFO_ACTION_ERRO]: { code: number; message?: string };
    [legacyActionTypes.IS_TOURIST]: { Tourist: boolean };
    [actionType.UPDATE_BIRTH_INFO]: { payload: BirthdayInfo };
    [newActionTypes.UPDATE_USERINFO_VOICE_INTRODUCE]: { payload: { data?: SignedInUser['voice_introduce'] } };
  }
}

export interface UserQuery {
  user_id: string;
  room_status?: boolean;
  with_mg_ranks?: string | number | boolean;
}

export { updateGroupInfo, updateGroupReq } from './groupActions';
export { getNewMemberState, getUserBackState } from './welcomeActions';

/** Whose record `getUserInfo` asks for. "/user/info" never answers the token, so it is kept here. */
let current: { id: string; token?: SignedInUser['token'] } = { id: '' };
/** Set by the start of a home, which compares the next record with the one that it had. */
let homeStart: { hadVip: boolean } | null = null;
/** The public number of the user for whom the newbie task was last looked up. */
let welcomedUid: SignedInUser['uid'] | undefined;

const accessToken = (user: Partial<SignedInUser>) => user.token?.access_token || '';

/** The host shows the user in its own screens; with `forChats` also as the sender of messages. */
const tellHost = (user: SignedInUser, forChats = false) =>
  sendMessageToNative(
    JSON.stringify({ action: 'ACTION_UPDATE_USER_INFO', params: user, type: Constant.RN_NATIVE }),
    forChats,
  );

/**
 * Makes this the signed-in user. `isRestored` is set for a stored sign-in taken up again at start, and for a
 * tourist: neither is greeted.
 */
export function userInfo(user: SignedInUser, isRestored = false): AppThunk {
  return (dispatch) => {
    beginSignIn();
    welcomedUid = undefined;
    homeStart = null;
    current = { id: user.id, token: user.token };
    simpleApi.initToken(accessToken(user));
    tellHost(user);
    if (!isRestored) greet(user, dispatch);
    dispatch(updateUserPrivacy({ state: user.privacy?.state ?? 0 }));
    dispatch(resetSynFriendCount());
    dispatch({
      type: legacyActionTypes.USER_INFO,
      code: 0,
      message: 'ok',
      data: user,
      token: accessToken(user),
      isNewUser: !isRestored && !!user.is_new_user,
    });
  };
}

function greet(user: SignedInUser, dispatch: AppDispatch): void {
  if (user.page) NavigationManager.navigationTool('', user.page, dispatch, user);
  if (!user.is_new_user) return;
  firebaseReport(
    isIOS()
      ? analyticsEvents.EVENT_APP_REPORT_FIREBASE_REGISTER_IOS
      : analyticsEvents.EVENT_APP_REPORT_FIREBASE_REGISTER_ANDROID,
  );
}

/**
 * Refreshes the signed-in user's record, whoever `id` names. A home screen sets `isHomeStart` and gives the
 * record it has: then a VIP that has run out meanwhile is told.
 */
export function getUserInfo(
  id?: unknown,
  isHomeStart = false,
  previous: Partial<SignedInUser> | null = {},
): AppThunk {
  return (dispatch, getState) => {
    if (id !== current.id) warnHost(id);
    // A screen that is still closing after the sign-out.
    if (current.id && !getState().userInfoReducer.isLoginIn) return;
    if (isHomeStart) homeStart = { hadVip: Boolean(previous?.vipInfo?.active) };
    whenKnown(() => dispatch(loadUser()));
  };
}

const loadUser = (): AppThunk => (dispatch, getState) => {
  const isSameUser = watchSignIn(getState);
  const fail = (code: number, message?: string) => {
    if (isSameUser()) dispatch({ type: legacyActionTypes.USER_INFO_ACTION_ERRO, code, message });
  };
  dispatch(
    refreshFrom(
      `${apiPaths.API_GET_USER_INFO}?user_id=${current.id}`,
      (code, message, user) => {
        if (code !== SUCCESS) fail(code, message);
        else if (user && isSameUser()) dispatch(takeUser({ code, message, data: user }));
      },
      (error) => fail(0, JSON.stringify(error)),
    ),
  );
};

const takeUser =
  (answer: { code: number; message?: string; data: SignedInUser }): AppThunk =>
  (dispatch) => {
    const user = answer.data;
    const started = homeStart;
    homeStart = null;
    if (started?.hadVip && !user.vipInfo?.active) {
      dispatch(showVipExpiredRemind({ visible: true, type: 'vip' }));
    }
    dispatch(updateUserPrivacy({ state: user.privacy?.state ?? 0 }));
    dispatch({ type: legacyActionTypes.UPDATE_USER_INFO, ...answer });
    initFamilyGroup(user.group);
    tellHost(user, true);
    store(user);
    if (user.uid !== welcomedUid) {
      welcomedUid = user.uid;
      dispatch(getNewMemberState(user.uid));
    }
    if (started) dispatch(getUserBackState());
  };

/** Before the sign-in is taken up, the stored user is the current one. */
function whenKnown(ask: () => void): void {
  if (current.id) {
    ask();
    return;
  }
  legacyStorage.getStorageData<SignedInUser>(legacyStorageKeys.USER_INFO, (stored) => {
    if (!current.id && stored?.id) current = { id: stored.id, token: stored.token };
    if (current.id) ask();
  });
}

/** The next start signs in with this record: without a token it would sign the user out. */
function store(user: SignedInUser): void {
  if (current.token) legacyStorage.updateUserInfo(JSON.stringify({ ...user, token: current.token }));
}

function warnHost(id: unknown): void {
  sendMessage({
    action: 'ACTION_RN_LOGGER',
    params: {
      type: 'update_current_user_warning',
      errorMessage: '异常：非当前登录用户的ID请求更新用户信息,异常已纠正,仅做日志记录',
      fetchId: id,
      currentId: current.id,
    },
    type: 'RN_Native',
  });
}

/** Holds a user who still has to pass the second step of the login. */
export function tempInitUser(user: SignedInUser): AppThunk {
  return (dispatch) => {
    dispatch({ type: legacyActionTypes.TEMP_USER_INFO, data: user, token: accessToken(user) });
  };
}

export function updateTourist(flag: boolean): AppThunk {
  return (dispatch) => {
    dispatch({ type: legacyActionTypes.IS_TOURIST, Tourist: flag });
  };
}

/** `state` is the bit mask of `Constant`. */
export const updateUserPrivacy = (payload: PayloadOf<typeof newActionTypes.UPDATE_USER_PRIVACY_STATE>) =>
  actionCreator({ type: newActionTypes.UPDATE_USER_PRIVACY_STATE, payload });

export const updateBirthInfo = (payload: PayloadOf<typeof actionType.UPDATE_BIRTH_INFO>) =>
  actionCreator({ type: actionType.UPDATE_BIRTH_INFO, payload });

export const updateVoiceIntroduce = (
  payload: PayloadOf<typeof newActionTypes.UPDATE_USERINFO_VOICE_INTRODUCE>,
) => actionCreator({ type: newActionTypes.UPDATE_USERINFO_VOICE_INTRODUCE, payload });

export const removeAiAvators = (payload: PayloadOf<typeof newActionTypes.REMOVE_AI_AVATORS>) =>
  actionCreator({ type: newActionTypes.REMOVE_AI_AVATORS, payload });

export const removeAiCpAvators = (payload: PayloadOf<typeof newActionTypes.REMOVE_AI_CP_AVATORS>) =>
  actionCreator({ type: newActionTypes.REMOVE_AI_CP_AVATORS, payload });

export const removeAiCpIAvatorInvite = (
  payload: PayloadOf<typeof newActionTypes.REMOVE_AI_CP_AVATOR_INVITE>,
) => actionCreator({ type: newActionTypes.REMOVE_AI_CP_AVATOR_INVITE, payload });

export const updateAiCpAvatarHideStatus = (
  payload: PayloadOf<typeof newActionTypes.UPDATE_AI_CP_AVATOR_HIDE_STATUS>,
) => actionCreator({ type: newActionTypes.UPDATE_AI_CP_AVATOR_HIDE_STATUS, payload });

/** Marks one of the user's former avatars as the current one. */
export const selectAcatorHistory = (payload: PayloadOf<typeof actionType.SELECT_AVATAR_HISTORY>) =>
  actionCreator({ type: actionType.SELECT_AVATAR_HISTORY, payload });

export const setAcatorHistoryIndex = (payload: PayloadOf<typeof actionType.SELECT_AVATAR_CURRENT_INDEX>) =>
  actionCreator({ type: actionType.SELECT_AVATAR_CURRENT_INDEX, payload });
