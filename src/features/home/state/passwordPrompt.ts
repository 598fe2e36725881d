import { apiPaths } from '@/constants/apiPaths';
import { Constant } from '@/constants/constant';
import { askForUser, askOnceForUser } from '@/core/api/askForUser';
import { watchSignIn } from '@/core/store/signIn';
import { updateSetPasswordVisible } from '@/core/store/state/appActions';
import type { AppThunk } from '@/core/store/types';
import type { MadeAccount } from '@/features/login/shared/prompts/AccountCard';
import { hasAccount, userIdOf } from '@/socialData/state/selectors';
import { getUserInfo } from '@/socialData/state/userActions';

declare global {
  interface Endpoints {
    '/ex_login_no_pw/set_pw': { body: { ex_type: string }; data: MadeAccount | null };
  }
}

/** An account is left alone for three days. */
const GRACE = 259_200_000;

/**
 * The password that the service made, in memory only: the store's actions are logged, and a screen is built anew
 * when the home style changes.
 */
let made: { account: MadeAccount; isSameUser: () => boolean } | undefined;

export function dropPasswordOfFormerUser(): void {
  if (!made?.isSameUser()) made = undefined;
}

export const madeAccount = (): MadeAccount | undefined => (made?.isSameUser() ? made.account : undefined);

const showPrompt = () => updateSetPasswordVisible(true);

/** Each request makes another password, so there is one at a time. */
const apiGetOriginalPW =
  (ex_type: string): AppThunk =>
  (dispatch, getState) => {
    dispatch(
      askOnceForUser('makePassword', {
        api: '/ex_login_no_pw/set_pw',
        body: { ex_type },
        success: ({ data }) => {
          if (!data) return;
          made = { account: data, isSameUser: watchSignIn(getState) };
          dispatch(showPrompt());
        },
      }),
    );
  };

/** Has the user of an account without a password choose one, or keep the one that the service makes. */
export const checkFbLoginSetPassword = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const { loginType } = state.login;
  if (!hasAccount(state) || loginType === Constant.APPLE_ID_LOGIN || state.userInfoReducer.data?.has_pwd)
    return;
  dispatch(
    askForUser({
      api: apiPaths.API_GET_USER_INFO,
      method: 'GET',
      body: { user_id: userIdOf(state) },
      success: ({ data }) => {
        if (!data || data.has_pwd || getState().app.setPasswordVisible) return;
        if (loginType === Constant.FACEBOOK_LOGIN) dispatch(apiGetOriginalPW(loginType));
        else if (Date.now() - (data.reg_time ?? 0) >= GRACE) dispatch(showPrompt());
      },
    }),
  );
};

/** The made password stays: whoever leaves the page for another one unchanged sees it again. */
export const endPasswordPrompt = (): AppThunk => (dispatch, getState) => {
  dispatch(getUserInfo(userIdOf(getState())));
  dispatch(updateSetPasswordVisible(false));
};
