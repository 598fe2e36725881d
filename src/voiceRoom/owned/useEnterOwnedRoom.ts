import { useEvent } from '@/hooks/useEvent';
import { useTimer } from '@/hooks/useTimer';
import { isIOS } from '@/platform/system';
import { useAppStore } from '@/store/connect';
import { rnEnterNativeRoom } from '@/support/common/rnToNativeUtils';
import type { OwnedRoom } from '../state/roomOwnedReducer';

const IOS_DELAY = 300;

/** On iOS a user who is in a room already enters a moment later, and only the room that they tapped last. */
export function useEnterOwnedRoom(): (room: OwnedRoom) => void {
  const store = useAppStore();
  const timer = useTimer();

  return useEvent(({ room_id, level }: OwnedRoom) => {
    const enter = () => rnEnterNativeRoom(room_id, '', level);
    if (!isIOS() || !store.getState().app.enterRoomStatus) return enter();
    timer.start(enter, IOS_DELAY);
  });
}
