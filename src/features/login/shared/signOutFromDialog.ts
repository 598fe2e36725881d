import { reset } from '@/core/routing/navigationService';
import { legacyStorage } from '@/core/storage';
import { logout } from '@/core/store/logout';
import type { AppThunk } from '@/core/store/types';

/** Ends the sign-in, a tourist's too, and leads to the login face. */
export const signOutFromDialog = (): AppThunk => (dispatch, getState) => {
  const { data, isTourist } = getState().userInfoReducer;
  if (isTourist) legacyStorage.removeSignTourist();
  legacyStorage.removeUserInfo(() => logout(data, reset, dispatch));
};
