import { rnEnterNativeRoom } from '@/core/host/rnToNativeUtils';
import { isIOS } from '@/core/platform/system';
import { useAppStore } from '@/core/store/connect';
import { useEvent } from '@/ui/hooks/useEvent';
import { useTimer } from '@/ui/hooks/useTimer';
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
