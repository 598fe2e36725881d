import { storageKeys } from '@/constants/storageKeys';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { updateJudgeSound } from '@/core/store/state/configActions';
import type { AppThunk } from '@/core/store/types';

/** The switches that the host's rooms obey, by the key under which `{ status }` is stored. */
const hostActions = {
  [storageKeys.SWITCH_ROOM_STATUS]: 'ACTION_UPDATE_SWITCH_ROOM_STATUS',
  [storageKeys.WELCOME_EFFECT_STATUS]: 'ACTION_UPDATE_WELCOME_EFFECT_STATUS',
} as const;

export type RoomSwitch = keyof typeof hostActions;

/** A room switch is on until the user turns it off. */
export const isRoomSwitchOn = (stored: { status?: unknown } | null): boolean => stored?.status !== false;

export function tellRoomSwitch(key: RoomSwitch, status: boolean): void {
  sendMessage({ action: hostActions[key], params: { status } });
}

/** Gives the judge's voice to the store and to the host; the classic one unless another is named. */
export const applyJudgeSound =
  (sound: unknown): AppThunk =>
  (dispatch) => {
    const type = typeof sound === 'string' && sound ? sound : 'classic';
    dispatch(updateJudgeSound(type));
    sendMessage({ action: 'ACTION_UPDATE_JUDGE_SOUND', params: { type } });
  };
