import type { Middleware } from 'redux';
import { actionType } from '@/constants/actionTypes';
import { showRemindTourist } from '@/core/routing/navigation';
import type { ActionMarks } from '@/core/store/actionCreator';
import type { RootState, StoreAction } from '@/core/store/types';

declare global {
  interface Actions {
    [actionType.NEED_LOGIN]: {};
  }
}

/** Opens the login screen in place of an action that needs an account which the user does not have. */
export const loginGuardMiddleware: Middleware<{}, RootState> =
  ({ getState }) =>
  (next) =>
  (given) => {
    const action = given as StoreAction & ActionMarks;
    const needsLogin = action.needLogin === true;
    if (!needsLogin && action.type !== actionType.NEED_LOGIN) return next(action);
    const user = getState().userInfoReducer;
    if (!user?.data || user.isTourist) return showRemindTourist();
    return needsLogin ? next(action) : undefined;
  };
