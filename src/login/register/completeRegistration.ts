import { updateLoginType } from '@/actions/app';
import { Constant } from '@/constants/constant';
import { updateTourist, userInfo } from '@/socialdata/state/userActions';
import type { SignedInUser } from '@/socialdata/state/userInfoReducer';
import type { AppThunk } from '@/store/types';
import { legacyStorage } from '@/utils/storage';
import { reportLogin } from '../flow/reports';
import { leaveLogin, restoreFeedback } from '../flow/signedIn';
import { storeLogin } from '../flow/storedLogin';
import type { PendingRegistration } from '../state/registerReducer';
import { introduceToHost, loadAppStyle, loadHomeConfig, openLocalData } from '../state/signInSteps';
import { saveRegisterData } from './registerActions';

/** Signs in somebody who has just registered; they have told their first profile already. */
export const completeRegistration =
  (user: SignedInUser, { phone, password }: PendingRegistration): AppThunk =>
  (dispatch) => {
    const loginType = Constant.PHONE_LOGIN;
    dispatch(updateLoginType({ phone, loginType, account: true }));
    dispatch(restoreFeedback(user.id));
    // The answer may name a page to open, which must not be among the screens that close.
    dispatch(leaveLogin());
    dispatch(userInfo(user));
    dispatch(loadAppStyle());
    dispatch(updateTourist(false));
    legacyStorage.saveUserInfo(JSON.stringify(user));
    dispatch(introduceToHost(user));
    dispatch(openLocalData(user));
    dispatch(loadHomeConfig());
    reportLogin({ loginType, isNewUser: true });
    storeLogin({ loginType, phone }, password);
    // From here on the password is in the device's secure store alone.
    dispatch(saveRegisterData(null));
  };
