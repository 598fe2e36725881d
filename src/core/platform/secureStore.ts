import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { SecureStore } from './secureStoreTypes';

/** The keychain of iOS, the keystore of Android. */
export const secureStore: SecureStore = {
  get: getItemAsync,
  set: setItemAsync,
  remove: deleteItemAsync,
};
