import { legacyActionTypes } from '@/constants/actionTypes';
import type { PendingRegistration } from '../state/registerReducer';

declare global {
  interface Actions {
    [legacyActionTypes.REGISTER_DATA]: { data: PendingRegistration | null };
  }
}

/** Keeps what the first step has checked for the profile step; null once it was sent. */
export const saveRegisterData = (data: PendingRegistration | null) => ({
  type: legacyActionTypes.REGISTER_DATA,
  data,
});
