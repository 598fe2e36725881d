/*
 * Keeps two lists of rooms: those the user entered lately and those for the home screens. Home
 * rooms come from a request's answer, while entered rooms arrive either as an answer or directly
 * in an action's payload.
 */
import { Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { createReducer } from '@/core/store/createReducer';
import type { Answered } from '@/core/store/types';
import { keepSame } from '@/core/utils/isSameValue';
import type { RoomRow } from './AudioRoom';

declare global {
  interface Endpoints {
    [apiPaths.API_AUDIO_ROOM_AT_MAIN_SCREEN]: { body: { audioCount?: number }; data: HomeRooms | null };
    [apiPaths.API_ROOM_ENTERED_HISTORYS]: { data: EnteredRooms | null };
  }
  interface Actions {
    [actionType.AUDIO_ROOM_AT_MAIN_SCREEN]: Answered<typeof apiPaths.API_AUDIO_ROOM_AT_MAIN_SCREEN>;
    /**
     * The fields of an answer are optional here because this action is also dispatched with
     * nothing but a payload of rooms. When a `response` is present, the reducer reads that and
     * ignores the payload.
     */
    [actionType.ROOM_ENTERED_HISTORYS]: Omit<
      Partial<Answered<typeof apiPaths.API_ROOM_ENTERED_HISTORYS>>,
      'payload'
    > & { payload?: EnteredRooms };
  }
}

export interface EnteredRooms {
  entered_rooms?: readonly RoomRow[];
}

interface HomeRooms {
  data?: { audioRooms?: readonly RoomRow[] };
}

export interface AudioMainDataFields {
  /** The rooms that the user entered lately; null before the first answer. */
  enteredHistorys: EnteredRooms | null;
  /** The voice rooms on the home screens. */
  audioRoomRecommendMain: HomeRooms | null;
}

const AudioMainDataState = Record<AudioMainDataFields>(
  { enteredHistorys: null, audioRoomRecommendMain: null },
  'AudioMainDataState',
);

export const audioMainDataReducer = createReducer<RecordOf<AudioMainDataFields>>(AudioMainDataState(), {
  // The payload of a request's result says what was asked; only `updateRoomHistory` puts the rooms there.
  [actionType.ROOM_ENTERED_HISTORYS]: (state, { response, payload }) =>
    state.set('enteredHistorys', (response ? response.data : payload) ?? {}),
  // An answer without data stores null in place of the rooms held.
  [actionType.AUDIO_ROOM_AT_MAIN_SCREEN]: (state, { response }) =>
    state.update('audioRoomRecommendMain', (held) => keepSame(held, response?.data ?? null)),
  // Null marks the entered rooms as not yet loaded, whereas an answer without data leaves {}. The
  // home rooms stay held through a logout.
  [actionType.USER_LOGOUT]: (state) => state.set('enteredHistorys', null),
});
