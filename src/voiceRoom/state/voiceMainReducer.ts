import { Map as ImmutableMap, Record, type RecordOf } from 'immutable';
import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import { createReducer } from '@/store/createReducer';

export interface VoiceMainFields {
  /** The recommend page: `audioRooms`, `fmRooms` and `ktvRooms`, each a plain list as the server sends it. */
  audioMainData: ImmutableMap<string, any>;
}

const VoiceMainState = Record<VoiceMainFields>({ audioMainData: ImmutableMap() }, 'VoiceMainState');
const start = VoiceMainState();

export const voiceMainReducer = createReducer<RecordOf<VoiceMainFields>>(start, {
  [legacyActionTypes.AUDIO_MAIN_DATA]: (state, { data }) =>
    data ? state.set('audioMainData', ImmutableMap(Object.entries(data))) : state,
  [actionType.USER_LOGOUT]: () => start,
});
