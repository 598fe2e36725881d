import { DB } from '@/core/storage';
import { watchSignIn } from '@/core/store/signIn';
import type { AppThunk } from '@/core/store/types';

/** Reads a value of the device, null for none. Nothing follows when the read fails or the user has signed out meanwhile. */
export const readStored =
  <Value>(key: string, then: (value: Value | null) => void): AppThunk =>
  (_dispatch, getState) => {
    const isSameUser = watchSignIn(getState);
    DB.get<Value>(key).then(
      (value) => isSameUser() && then(value),
      () => {},
    );
  };

/** Nobody waits for it, and a failure shows nothing. */
export function storeValue(key: string, value: unknown): void {
  DB.put(key, value).catch(() => {});
}
