import { Record, type RecordOf } from 'immutable';
import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import { createReducer } from '@/core/store/createReducer';

/** What the registration screen hands to its profile step. */
export interface PendingRegistration {
  /** "+", the area code and the number */
  phone: string;
  /** The code of the text message, as typed. */
  code: string;
  password: string;
  gender: number;
  name: string;
}

const RegisterState = Record<{ data: PendingRegistration | null }>({ data: null }, 'RegisterState');

export const registerReducer = createReducer<RecordOf<{ data: PendingRegistration | null }>>(
  RegisterState(),
  {
    [legacyActionTypes.REGISTER_DATA]: (state, { data }) => state.set('data', data ?? null),
    [actionType.USER_LOGOUT]: () => RegisterState(),
  },
);
