import { Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { createReducer } from '../createReducer';

export interface AdjustFields {
  adid: string;
  idfa: string;
  gps_adid: string;
  android_id: string;
  idfv: string;
  adon: boolean;
  oaid: string;
  device: string;
}

/** Ids of the device for attribution and advertising. */
export const Adjust = Record<AdjustFields>(
  { adid: '', idfa: '', gps_adid: '', android_id: '', idfv: '', adon: false, oaid: '', device: '' },
  'Adjust',
);

const AdjustState = Record<{ adjustData: RecordOf<AdjustFields> }>({ adjustData: Adjust() }, 'AdjustState');

export const adjustReducer = createReducer(AdjustState(), {
  [actionType.INIT_ADJUST_DATA]: (state, { payload }) =>
    payload ? state.set('adjustData', Adjust(payload)) : state,
  /** One id, which may also be emptied. A record takes only its declared fields. */
  [actionType.UPDATE_ADJUST_DATA]: (state, { payload }) =>
    payload?.key ? state.set('adjustData', state.adjustData.set(payload.key, payload.value)) : state,
  /** Several ids; what is empty is not known yet and clears nothing. */
  [actionType.UPDATE_ADJUST_DATA_V2]: (state, { payload }) => {
    const known = Object.entries(payload ?? {}).filter(([, value]) => value);
    return state.set('adjustData', state.adjustData.merge(Object.fromEntries(known)));
  },
});
