import { storageKeys } from '@/constants/storageKeys';
import { DB, type LoginAccount, secureStorage } from '@/core/storage';
import { updateLoginType } from '@/core/store/state/appActions';
import type { AppThunk } from '@/core/store/types';

/** How the user signed in: with a phone number or an account ID, that account can be offered again. */
export type StoredLogin = LoginAccount & { loginType: string };

const namesAccount = ({ phone, uid }: LoginAccount) => Boolean(phone || uid);

/**
 * Keeps the last login for the next one. The record holds no password: that of its account is in the device's
 * secure store, and only that one, so an earlier account's goes.
 */
export async function storeLogin(login: StoredLogin, password?: string): Promise<void> {
  try {
    const former = await DB.get<LoginAccount>(storageKeys.LOGIN_TYPE);
    if (former && namesAccount(former)) await secureStorage.removePassword(former);
    await DB.put(storageKeys.LOGIN_TYPE, login);
    if (password && namesAccount(login)) await secureStorage.putPassword(login, password);
  } catch {
    // the next login then begins without a remembered account
  }
}

/** The recent account is no longer offered for one-tap login. */
export const forgetAccount =
  (loginType: string): AppThunk =>
  (dispatch) => {
    storeLogin({ loginType });
    dispatch(updateLoginType({ loginType, account: true }));
  };
