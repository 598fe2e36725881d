import { secureStore } from '@/core/platform/secureStore';

/** The part of the stored login record that names an account. */
export interface LoginAccount {
  /** "phone_login" or "id_login" */
  loginType?: string;
  /** full number of a phone login */
  phone?: string;
  /** account id of an ID login */
  uid?: string | number;
}

/**
 * Passwords for one-tap login, one for each account that signed in with one. They live in the device's
 * secure store only, never in the login record beside them. No operation raises.
 */
export const secureStorage = {
  /** False when the device refused to keep it; the user then types it again. */
  async putPassword(account: LoginAccount, password: string): Promise<boolean> {
    return succeeds(secureStore.set(keyOf(account), password));
  },
  async getPassword(account: LoginAccount): Promise<string | null> {
    try {
      return await secureStore.get(keyOf(account));
    } catch {
      return null; // a new screen lock makes old entries unreadable
    }
  },
  async removePassword(account: LoginAccount): Promise<boolean> {
    return succeeds(secureStore.remove(keyOf(account)));
  },
};

async function succeeds(operation: Promise<void>): Promise<boolean> {
  try {
    await operation;
    return true;
  } catch {
    return false;
  }
}

function keyOf({ loginType = '', phone, uid }: LoginAccount): string {
  const account = `${loginType}.${phone ?? uid ?? ''}`;
  // The store takes few characters in its keys: "+886" becomes "-2b886".
  return `password.${account.replace(/[^\w.]/g, (character) => `-${character.charCodeAt(0).toString(16)}`)}`;
}
