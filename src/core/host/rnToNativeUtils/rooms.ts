import type { EnterRoomParams } from '@/core/platform/hostTypes';
import { isIOS } from '@/core/platform/system';
import { onPress } from '@/core/utils/press';
import { callHost, sendMessage } from './transport';

/** Enters a room. An empty `room_id` lets the host find one of that type. Repeated taps are dropped. */
export function rnEnterNativeRoom(
  room_id: string,
  room_password: string,
  room_type?: string,
  _user?: unknown,
): void {
  newRnEnterNativeRoom({ room_id, room_password, room_type });
}

export function newRnEnterNativeRoom(params: EnterRoomParams): void {
  onPress(() => enterRoom(params));
}

/** `newRnEnterNativeRoom` without a guard, for use inside or just after a tap that is guarded already. */
export function enterRoom(params: EnterRoomParams): void {
  sendMessage({ action: 'enterRoom', params, type: 'RN_Native' });
}

export function rnEnterPrivacyRoom(value: unknown): void {
  callHost('rnEnterPrivacyRoom', value);
}

export function rnStartConsoleMiniGame(value: unknown): void {
  callHost('rnStartConsoleMiniGame', value);
}

export function rnStartMiniGame(value: unknown): void {
  callHost('rnStartMiniGame', value);
}

export function rnStartMiniGameDravik(a: unknown, b: unknown, c: unknown, d: unknown, e: unknown): void {
  callHost('rnStartMiniGameDravik', a, b, c, d, e);
}

export function rnStartMiniGameWithRoomId(game: unknown, roomId: unknown): void {
  if (!isIOS()) callHost('rnStartMiniGameWithRoomId', game, roomId);
}

export function getUserInfoForMiniGame(value: unknown): void {
  callHost('getUserInfoForMiniGame', value);
}

/** Sends a frame on the socket of the anonymous room. */
export function sendMessageToServer(serverType: unknown, serverMsg: unknown): void {
  sendMessage({
    action: 'ACTION_ROOM_SOCKET_SEND',
    params: { roomType: 'anonymous', serverType, serverMsg },
    type: 'RN_Native',
  });
}
