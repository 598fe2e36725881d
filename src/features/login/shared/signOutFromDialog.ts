import { reset } from '@/core/routing/navigationService';
import { logout } from '@/core/store/logout';
import type { AppThunk } from '@/core/store/types';

/** Ends the sign-in, a tourist's too, and leads to the login face. */
export const signOutFromDialog = (): AppThunk => (dispatch, getState) =>
  logout(getState().userInfoReducer.data, reset, dispatch);
