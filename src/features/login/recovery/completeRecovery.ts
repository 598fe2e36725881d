import { Constant } from '@/constants/constant';
import type { AppThunk } from '@/core/store/types';
import type { SignedInUser } from '@/socialData/serverUser';
import { signIn } from '../flow/signedIn';
import { openLocalData } from '../state/signInSteps';

/**
 * Signs in the user of the phone whose password was just set; opened from the settings, one is signed in already.
 * With `stays` the form was left before the answer came.
 */
export const completeRecovery =
  (user: SignedInUser, phone: string, password: string, stays: boolean): AppThunk =>
  (dispatch, getState) => {
    const { data: former, isLoginIn } = getState().userInfoReducer;
    const isSameUser = isLoginIn && former?.id === user.id;
    dispatch(signIn(user, { loginType: Constant.PHONE_LOGIN, phone }, { password, stays }));
    if (!isSameUser) dispatch(openLocalData(user));
  };
