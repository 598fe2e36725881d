/*
 * Builds the JSON frames that ask for pushes of room changes and that withdraw the request. Both
 * exported functions send through sendFrame and differ in the state number and the room ids.
 */
import { Constant } from '@/constants/constant';
import { sendMessageToGlobalSocket } from '@/core/host/rnToNativeUtils';

/** Which changes of a room the server is to push. */
export type RoomStates = readonly string[];

const { TYPE_KTV_UPDATE: songs, TYPE_MINI_GAME_UPDATE: miniGames } = Constant;

export const roomStates = {
  ktv: [songs, miniGames],
  /** the KTV list among the kinds of voice room */
  ktvKind: [miniGames, songs],
  miniGames: [miniGames],
} satisfies Record<string, RoomStates>;

const SUBSCRIBE = 1;
const WITHDRAW = 2;

function sendFrame(state: number, states: RoomStates, roomIds: readonly string[]): void {
  sendMessageToGlobalSocket(
    'notify',
    JSON.stringify({ type: Constant.TYPE_RM_ST_UP, data: { state, states, roomIds } }),
  );
}

/**
 * A null room or one without an id still takes a place: { room_id: '7' } and null go out as '7'
 * and ''.
 */
export function subscribeRooms(rooms: Iterable<{ room_id?: string } | null>, states: RoomStates): void {
  sendFrame(
    SUBSCRIBE,
    states,
    Array.from(rooms, (room) => room?.room_id ?? ''),
  );
}

export function withdrawRooms(states: RoomStates): void {
  sendFrame(WITHDRAW, states, []);
}
