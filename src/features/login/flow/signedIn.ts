import { storageKeys } from '@/constants/storageKeys';
import { popRoutes, push, resetTab } from '@/core/routing/navigation';
import { dangerouslyGetState, dispatch as navigate } from '@/core/routing/navigationService';
import { DB, legacyStorage } from '@/core/storage';
import { forgetHistories, forgetUser } from '@/core/store/logout';
import { updateLoginType } from '@/core/store/state/appActions';
import { checkOpenRegister } from '@/core/store/state/appConfigActions';
import type { AppThunk } from '@/core/store/types';
import type { SignedInUser } from '@/socialData/serverUser';
import type { FeedbackFields } from '@/socialData/state/feedbackReducer';
import { getFeedBack } from '@/socialData/state/noticeActions';
import { hasAccount, isSignedIn, userIdOf } from '@/socialData/state/selectors';
import { updateTourist, userInfo } from '@/socialData/state/userActions';
import { reportLogin } from '../shared/reports';
import { type StoredLogin, storeLogin } from '../shared/storedLogin';
import { introduceToHost, loadAppStyle, loadHomeConfig, openLocalData } from '../state/signInSteps';

interface SignInOptions {
  /** Of a phone or ID login, for the next one. */
  password?: string;
  /** The login's screens are left by the caller. */
  stays?: boolean;
}

/** Makes the user of a login's answer the signed-in one: in the store, on the device and for the host. */
export const signIn =
  (user: SignedInUser, login: StoredLogin, { password, stays = false }: SignInOptions = {}): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const formerId = hasAccount(state) ? userIdOf(state) : state.login.signedId;
    // What a tourist has searched for is their own.
    const wasTourist = isSignedIn(state) && !hasAccount(state);
    if (!wasTourist && formerId !== user.id) {
      forgetHistories(dispatch);
      // A link, a web page or the password recovery can lead to a login while an account is signed in.
      if (hasAccount(state)) forgetUser(dispatch);
    }
    dispatch(updateTourist(false));
    dispatch(updateLoginType({ loginType: login.loginType }));
    dispatch(restoreFeedback(user.id));
    // The answer may name a page to open, which must not be among the screens that close.
    if (!stays) dispatch(leaveLogin());
    dispatch(userInfo(user));
    // Until now it was the one for nobody in particular.
    dispatch(checkOpenRegister());
    dispatch(loadAppStyle());
    legacyStorage.saveUserInfo(JSON.stringify(user));
    dispatch(introduceToHost(user));
    storeLogin(login, password);
  };

/** Takes a login's answer to the tabs or the screen that asked for the login; a new user to their first profile. */
export const completeSignIn =
  (user: SignedInUser, login: StoredLogin, password?: string): AppThunk =>
  (dispatch) => {
    const isNewUser = user.is_new_user === true;
    dispatch(signIn(user, login, { password, stays: isNewUser }));
    if (isNewUser) push('PerfectUserInfo', { data: user });
    dispatch(openLocalData(user));
    dispatch(loadHomeConfig());
    reportLogin({ loginType: login.loginType, isNewUser });
  };

/** A login asked for inside the app closes its screens; any other one begins at the tabs. */
export const leaveLogin = (): AppThunk => (_dispatch, getState) => {
  const returns = getState().configReducer.resetAppUIConfig?.resetApp === false;
  const wasAskedFor = dangerouslyGetState()?.routes.some(({ name }) => name === 'SplashLogin');
  if (returns && wasAskedFor) popRoutes();
  else navigate(resetTab());
};

/** Shows the user's conversation with the service again, as this device last saw it. */
const restoreFeedback =
  (userId: string): AppThunk =>
  (dispatch) => {
    DB.get<Record<string, Partial<FeedbackFields>>>(storageKeys.LOCAL_FEEDBACK_MAP).then(
      (stored) => stored?.[userId] && dispatch(getFeedBack(stored[userId])),
      () => {},
    );
  };
