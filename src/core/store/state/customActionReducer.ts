import { Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { createReducer } from '../createReducer';

declare global {
  interface Actions {
    [actionType.ACTION_BEGIN]: { payload?: Partial<SignFields> };
  }
}

export interface SignFields {
  id: string | null;
  timestamp: number | null;
}

export const Sign = Record<SignFields>({ id: null, timestamp: null }, 'Sign');

const CustomActionState = Record<{ sign: RecordOf<SignFields> }>({ sign: Sign() }, 'CustomActionState');

export const customActionReducer = createReducer(CustomActionState(), {
  [actionType.ACTION_BEGIN]: (state, { payload }) => state.set('sign', Sign(payload ?? {})),
});
