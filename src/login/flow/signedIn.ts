import { popRoutes, push, resetTab, updateLoginType } from '@/actions/app';
import { storageKeys } from '@/constants/storageKeys';
import { dangerouslyGetState, dispatch as navigate } from '@/navigation/navigationService';
import { getFeedBack } from '@/socialdata/state/noticeActions';
import { updateTourist, userInfo } from '@/socialdata/state/userActions';
import type { SignedInUser } from '@/socialdata/state/userInfoReducer';
import type { AppThunk } from '@/store/types';
import { DB, legacyStorage } from '@/utils/storage';
import { introduceToHost, loadAppStyle, loadHomeConfig, openLocalData } from '../state/signInSteps';
import { reportLogin } from './reports';
import { type StoredLogin, storeLogin } from './storedLogin';

/**
 * Takes a login's answer to the home tabs, to the first profile of a new user, or back to the screen that asked
 * for the login. `password` is that of a phone or ID login, for the next one.
 */
export function completeSignIn(user: SignedInUser, login: StoredLogin, password?: string): AppThunk {
  return (dispatch) => {
    const { loginType } = login;
    const isNewUser = user.is_new_user === true;
    dispatch(updateTourist(false));
    dispatch(updateLoginType({ loginType }));
    dispatch(restoreFeedback(user.id));

    // The answer may name a page to open, which must not be among the screens that close.
    if (!isNewUser) dispatch(leaveLogin());
    dispatch(userInfo(user));
    if (isNewUser) push('PerfectUserInfo', { data: user });

    dispatch(loadAppStyle());
    legacyStorage.saveUserInfo(JSON.stringify(user));
    dispatch(openLocalData(user));
    dispatch(introduceToHost(user));
    dispatch(loadHomeConfig());
    storeLogin(login, password);
    reportLogin({ loginType, isNewUser });
  };
}

/** A login asked for inside the app closes its screens; any other one begins at the tabs. */
export const leaveLogin = (): AppThunk => (_dispatch, getState) => {
  const returns = getState().configReducer.resetAppUIConfig?.resetApp === false;
  const wasAskedFor = dangerouslyGetState()?.routes.some(({ name }) => name === 'SplashLogin');
  if (returns && wasAskedFor) popRoutes();
  else navigate(resetTab());
};

/** Shows the user's conversation with the service again, as this device last saw it. */
export const restoreFeedback =
  (userId: string): AppThunk =>
  (dispatch) => {
    DB.get(storageKeys.LOCAL_FEEDBACK_MAP).then(
      (stored) => stored?.[userId] && dispatch(getFeedBack(stored[userId])),
      () => {},
    );
  };
