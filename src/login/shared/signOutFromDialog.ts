import { logout } from '@/actions/logout';
import { reset } from '@/actions/navigationService';
import type { AppThunk } from '@/store/types';
import { legacyStorage } from '@/utils/storage';

/** Ends the sign-in, a tourist's too, and leads to the login face. */
export const signOutFromDialog = (): AppThunk => (dispatch, getState) => {
  const { data, isTourist } = getState().userInfoReducer;
  if (isTourist) legacyStorage.removeSignTourist();
  legacyStorage.removeUserInfo(() => logout(data, reset, dispatch));
};
