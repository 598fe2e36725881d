import { Constant } from '@/constants/constant';
import { updateLoginType } from '@/core/store/state/appActions';
import type { AppThunk } from '@/core/store/types';
import type { SignedInUser } from '@/socialData/serverUser';
import { signIn } from '../flow/signedIn';
import { reportLogin } from '../shared/reports';
import type { PendingRegistration } from '../state/registerReducer';
import { loadHomeConfig, openLocalData } from '../state/signInSteps';
import { saveRegisterData } from './registerActions';

/** Signs in somebody who has just registered; they have told their first profile already. */
export const completeRegistration =
  (user: SignedInUser, { phone, password }: PendingRegistration): AppThunk =>
  (dispatch) => {
    const login = { loginType: Constant.PHONE_LOGIN, phone };
    dispatch(signIn(user, login, { password }));
    dispatch(updateLoginType({ ...login, account: true }));
    dispatch(openLocalData(user));
    dispatch(loadHomeConfig());
    reportLogin({ loginType: login.loginType, isNewUser: true });
    // From here on the password is in the device's secure store alone.
    dispatch(saveRegisterData(null));
  };
