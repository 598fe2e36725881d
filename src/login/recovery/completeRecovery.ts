import { actionType } from '@/constants/actionTypes';
import { Constant } from '@/constants/constant';
import { resetMessageDB } from '@/socialdata/conversationStore';
import { resetFamilyDB } from '@/socialdata/familyChatStore';
import { resetRealmManger } from '@/socialdata/localDatabase';
import type { SignedInUser } from '@/socialdata/state/userInfoReducer';
import type { AppThunk } from '@/store/types';
import { signIn } from '../flow/signedIn';
import { openLocalData } from '../state/signInSteps';

/** Signs in the user of the phone whose password was just set; opened from the settings, one is signed in already. */
export const completeRecovery =
  (user: SignedInUser, phone: string, password: string): AppThunk =>
  (dispatch, getState) => {
    const { data: former, isLoginIn, isTourist } = getState().userInfoReducer;
    const isSameUser = isLoginIn && former?.id === user.id;
    if (isLoginIn && !isTourist && !isSameUser) dispatch(forgetUser());
    dispatch(signIn(user, { loginType: Constant.PHONE_LOGIN, phone }, { password }));
    if (!isSameUser) dispatch(openLocalData(user));
  };

/** One file holds the friends and chats of whoever is signed in: the next user must not find these. */
const forgetUser = (): AppThunk => (dispatch) => {
  resetRealmManger();
  resetFamilyDB();
  resetMessageDB();
  dispatch({ type: actionType.USER_LOGOUT });
};
