import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import { createReducer } from '@/store/createReducer';

export interface RoomUser {
  id: string;
  /** the public user number */
  uid: number | string;
  name: string;
  avatar: string;
}

export interface RoomUsersState {
  /** Who is in the room whose deed is about to change hands. */
  readonly data: readonly RoomUser[];
}

const start: RoomUsersState = { data: [] };

export const roomUsersReducer = createReducer<RoomUsersState>(start, {
  [legacyActionTypes.ROOM_USERS_DATA]: (_state, { data }) => ({ data: data ?? [] }),
  [legacyActionTypes.CLEAR_ROOM_USERS_DATA]: () => start,
  [actionType.USER_LOGOUT]: () => start,
});
