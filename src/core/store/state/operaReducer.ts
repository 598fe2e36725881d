import { Record, type RecordOf } from 'immutable';
import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import type { ServerRecord } from '@/core/platform/hostTypes';
import { createReducer } from '../createReducer';

/** Banners as the server answered them; the entries stand in `datas`. */
export interface OperaAnswer {
  datas?: Array<ServerRecord>;
  [field: string]: unknown;
}

export interface OperaFields {
  /** home screens */
  data: OperaAnswer | null;
  /** voice-room tab */
  audioOperaData: OperaAnswer | null;
  /** feed */
  feedAudioOperaData: OperaAnswer | null;
}

const OperaState = Record<OperaFields>(
  { data: null, audioOperaData: null, feedAudioOperaData: null },
  'OperaState',
);
const start = OperaState();

/** A list that could not be loaded leaves the last good one in place. */
export const operaReducer = createReducer<RecordOf<OperaFields>>(start, {
  [legacyActionTypes.GET_OPERA_LIST_DATA]: (state, action) => state.set('data', action.data ?? null),
  [legacyActionTypes.GET_AUDIO_OPERA_LIST_DATA]: (state, action) =>
    state.set('audioOperaData', action.data ?? null),
  [legacyActionTypes.GET_FEED_AUDIO_OPERA_LIST_DATA]: (state, action) =>
    state.set('feedAudioOperaData', action.data ?? null),
  [actionType.USER_LOGOUT]: () => start,
});
