import { apiPaths } from '@/constants/apiPaths';
import { callOnce } from '@/core/api/callOnce';
import { mayLogout } from '@/core/host/rnToNativeUtils';
import { callHost } from '@/core/host/rnToNativeUtils/transport';
import { toast } from '@/core/host/toast';
import { isIOS } from '@/core/platform/system';
import { reset } from '@/core/routing/navigationService';
import { logout } from '@/core/store/logout';
import { watchSignIn } from '@/core/store/signIn';
import type { AppThunk } from '@/core/store/types';

declare global {
  interface Endpoints {
    [apiPaths.API_USER_LOGOUT]: {};
  }
}

/** The host may refuse, as during a game; it tells the user why. One that can't be asked has no objection. */
function whenHostAgrees(goOn: () => void): void {
  const wasAsked = isIOS()
    ? callHost('couldLogout', (...answer) => mayLogout(...answer) && goOn())
    : callHost('permissionExit', (result) => result === 0 && goOn());
  if (!wasAsked) goOn();
}

const ignore = () => {};

/** Tells the server, then signs out on the device whatever it answers. */
export const signOut = (): AppThunk => (dispatch, getState) => {
  const isSameUser = watchSignIn(getState);
  whenHostAgrees(() => {
    if (!isSameUser()) return;
    const wasSent = dispatch(
      callOnce('logout', {
        api: apiPaths.API_USER_LOGOUT,
        body: {},
        loading: true,
        success: ignore,
        fail: ignore,
        done: () => isSameUser() && logout(getState().userInfoReducer.data, reset, dispatch, false),
      }),
    );
    if (!wasSent) toast('正在操作中...');
  });
};
