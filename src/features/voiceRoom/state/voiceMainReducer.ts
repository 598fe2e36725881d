import { Map as ImmutableMap, Record, type RecordOf } from 'immutable';
import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import { createReducer } from '@/core/store/createReducer';
import type { AudioRoomFields } from './AudioRoom';

export interface VoiceMainFields {
  /** The recommend page: `audioRooms`, `fmRooms` and `ktvRooms`, each a plain list as the server sends it. */
  audioMainData: ImmutableMap<string, readonly Partial<AudioRoomFields>[]>;
}

const VoiceMainState = Record<VoiceMainFields>({ audioMainData: ImmutableMap() }, 'VoiceMainState');
const start = VoiceMainState();

export const voiceMainReducer = createReducer<RecordOf<VoiceMainFields>>(start, {
  [legacyActionTypes.AUDIO_MAIN_DATA]: (state, { data }) =>
    data ? state.set('audioMainData', ImmutableMap(Object.entries<Partial<AudioRoomFields>[]>(data))) : state,
  [actionType.USER_LOGOUT]: () => start,
});
