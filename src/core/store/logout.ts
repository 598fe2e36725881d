import { actionType } from '@/constants/actionTypes';
import { storageKeys } from '@/constants/storageKeys';
import { simpleApi } from '@/core/api/simpleApi';
import { sendMessage, setDraftSignle } from '@/core/host/rnToNativeUtils';
import { NavigationManager } from '@/core/routing/linkRouter';
import type { NavigationTarget } from '@/core/routing/navigationService';
import { DB, legacyStorage, secureStorage } from '@/core/storage';
import { checkOpenRegister } from '@/core/store/state/appConfigActions';
import { guarded } from '@/core/utils/guarded';
import type * as ConversationStore from '@/socialData/conversationStore';
import type * as FamilyChatStore from '@/socialData/familyChatStore';
import type * as LocalDatabase from '@/socialData/localDatabase';
import { actionCreator } from './actionCreator';
import {
  type LoginRecord,
  setSignedOnDeviceId,
  updateAppHistoricalSearchNumbers,
  updateLoginType,
} from './state/appActions';
import type { AppDispatch, AppThunk } from './types';

declare global {
  interface Actions {
    [actionType.USER_LOGOUT]: {};
  }
}

interface LeavingUser {
  id?: string;
  name?: string;
  image?: string;
}

/**
 * Ends the sign-in on this side: when it returns, nothing of the user is left in the store, in the local
 * database or on the screen. `resetNavigation` replaces the whole navigation state. With `keepAccount` the
 * login view offers the user's name and picture for one-tap login.
 */
export function logout(
  user: LeavingUser | null | undefined,
  resetNavigation: (state: NavigationTarget) => void,
  dispatch: AppDispatch,
  keepAccount = true,
): void {
  rememberAccount(user, dispatch, keepAccount);
  restoreDeviceId(dispatch);

  // One step that fails must not leave the rest of the user behind.
  guarded(() => sendMessage({ action: 'ACTION_LOGIN_OUT', type: 'RN_Native' }));
  legacyStorage.removeUserInfo();
  legacyStorage.removeSignTourist();
  dispatch(forgetTourist());
  forgetUser(dispatch);
  // The login needs the configuration, so it stays until the one for nobody in particular has come.
  dispatch(checkOpenRegister());
  resetNavigation({ index: 0, routes: [{ name: 'Splash', params: { type: actionType.USER_LOGOUT } }] });
}

/** Entries of the storage that are the user's own without naming them. */
const ownEntries = [storageKeys.LOCATION_DATA, storageKeys.SELECTED_SUBJECT];
/** Those that wait for the same user, and that nobody else may see. */
const histories = [storageKeys.HISTORICAL_SEARCH_NUMBERS, storageKeys.HISTORY_HASHTAGS];

/** Takes what is the user's out of the store, the database, the storage and the requests to come. */
export function forgetUser(dispatch: AppDispatch): void {
  // Loaded only now, since the social data builds on this module. The first empties what the others close.
  guarded(() => (require('@/socialData/localDatabase') as typeof LocalDatabase).resetRealmManger());
  guarded(() => (require('@/socialData/familyChatStore') as typeof FamilyChatStore).resetFamilyDB());
  guarded(() => (require('@/socialData/conversationStore') as typeof ConversationStore).resetMessageDB());
  for (const key of ownEntries) DB.remove(key).catch(() => {});
  simpleApi.initToken('');
  NavigationManager.resetInitStatus();
  setDraftSignle(new Map());
  dispatch(actionCreator({ type: actionType.USER_LOGOUT }));
}

/** Takes away what the sign-out of an account leaves for its user's return. */
export function forgetHistories(dispatch: AppDispatch): void {
  for (const key of histories) DB.remove(key).catch(() => {});
  dispatch(updateAppHistoricalSearchNumbers());
}

/** Nobody can come back as the same tourist. */
const forgetTourist = (): AppThunk => (dispatch, getState) => {
  if (getState().userInfoReducer.isTourist) forgetHistories(dispatch);
};

/** The storage answers after the sign-out, so the login slice gets the account back once it is empty. */
async function rememberAccount(
  user: LeavingUser | null | undefined,
  dispatch: AppDispatch,
  keepAccount: boolean,
): Promise<void> {
  try {
    const stored = await DB.get<LoginRecord>(storageKeys.LOGIN_TYPE);
    if (!keepAccount && !stored) return;
    const record: LoginRecord = keepAccount
      ? { ...stored, name: user?.name, image: user?.image, id: user?.id }
      : { loginType: stored?.loginType };
    const written = DB.put(storageKeys.LOGIN_TYPE, record);
    if (!keepAccount && stored) secureStorage.removePassword(stored);
    dispatch(updateLoginType({ ...record, account: true }));
    await written;
  } catch {
    // the login view then offers no account
  }
}

async function restoreDeviceId(dispatch: AppDispatch): Promise<void> {
  try {
    const id = await DB.get<string>(storageKeys.SIGNED_ON_DEVICE_ID, true);
    if (id) dispatch(setSignedOnDeviceId({ id }));
  } catch {
    // the next sign-in stores it again
  }
}
