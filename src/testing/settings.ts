import { legacyActionTypes } from '@/constants/actionTypes';
import type { TestStore } from './store';

/** For `prepare`: the app's configuration has been answered. */
export const withConfig = (data: object) => (store: TestStore) =>
  void store.dispatch({ type: legacyActionTypes.CHECK_OPEN_REGISTER, data });
