/*
 * Holds the recommend page's sections by name. An answer replaces the whole map, so a section
 * missing from it disappears, and logout puts back the empty start.
 */
import { Map as ImmutableMap, Record, type RecordOf } from 'immutable';
import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import { createReducer } from '@/core/store/createReducer';
import type { RoomRow } from './AudioRoom';

export type RecommendedRooms = { [Section in 'audioRooms' | 'fmRooms' | 'ktvRooms']?: readonly RoomRow[] };

export interface VoiceMainFields {
  /** The sections of the recommend page, each a plain list as the server sends it. */
  audioMainData: ImmutableMap<string, readonly RoomRow[]>;
}

const VoiceMainState = Record<VoiceMainFields>({ audioMainData: ImmutableMap() }, 'VoiceMainState');
const start = VoiceMainState();

export const voiceMainReducer = createReducer<RecordOf<VoiceMainFields>>(start, {
  // An empty object is still data and empties the page; only missing data keeps the current
  // sections.
  [legacyActionTypes.AUDIO_MAIN_DATA]: (state, { data }) =>
    data ? state.set('audioMainData', ImmutableMap(Object.entries(data))) : state,
  [actionType.USER_LOGOUT]: () => start,
});
