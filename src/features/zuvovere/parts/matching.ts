import { analyticsEvents } from '@/constants/analyticsEvents';
import { shushuReport } from '@/core/host/rnToNativeUtils';
import type { EnterRoomParams } from '@/core/platform/hostTypes';

/** Without a room number the host finds a room of the type. */
export const matchInto = (room_type: string, child_type?: string): EnterRoomParams => ({
  room_id: '',
  room_password: '',
  room_type,
  child_type: child_type ?? '',
});

export function reportModeTap(mode: string, game_name: string): void {
  shushuReport(analyticsEvents.EVENT_WOLF_HOME_CLICK, { mode, game_name });
}
