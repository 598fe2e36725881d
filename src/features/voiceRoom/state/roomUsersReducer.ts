import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import { createReducer } from '@/core/store/createReducer';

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
  /** Until then an empty list does not mean an empty room. */
  readonly hasArrived: boolean;
}

const start: RoomUsersState = { data: [], hasArrived: false };

export const roomUsersReducer = createReducer<RoomUsersState>(start, {
  [legacyActionTypes.ROOM_USERS_DATA]: (_state, { data }) => ({ data: data ?? [], hasArrived: true }),
  [legacyActionTypes.CLEAR_ROOM_USERS_DATA]: () => start,
  [actionType.USER_LOGOUT]: () => start,
});
