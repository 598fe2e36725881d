import { Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { createReducer } from '../createReducer';

export interface NetFields {
  /**
   * The request begun last in the whole app: its address and body as text (their digest when they name a
   * password), and when it began.
   * It changes with every request, so no screen should read it.
   */
  lastRequest: { id: string | null; timestamp: number | null };
  isNetConnected: boolean;
}

const NetState = Record<NetFields>(
  { lastRequest: { id: null, timestamp: null }, isNetConnected: true },
  'NetState',
);

export const netReducer = createReducer<RecordOf<NetFields>>(NetState(), {
  [actionType.REQUEST_BEGIN]: (state, { payload }) =>
    state.set('lastRequest', { id: payload.id, timestamp: payload.timestamp }),
  [actionType.NET_CONNECTED]: (state, { payload }) => state.set('isNetConnected', payload.isNetStatus),
});
