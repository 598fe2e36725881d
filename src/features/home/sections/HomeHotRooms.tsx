/*
 * Reads the recommended voice rooms from the store and shows them, sending a tap on a room or on
 * "more" through the screen's module handler.
 */
import { useMemo } from 'react';
import { readRows } from '@/core/store/answers';
import { useAppSelector } from '@/core/store/connect';
import type { OnPressModule } from '../modules/useDispatcher';
import { HotRoom } from '../shared/HotRoom';
import type { RecommendedRoom } from '../shared/HotRoomCell';

export function useHotRooms(): readonly RecommendedRoom[] {
  const rooms = useAppSelector(({ audioMainData }) => audioMainData.audioRoomRecommendMain?.data?.audioRooms);
  // The memo also holds the fallback `[]`, so without rooms the list keeps one identity between
  // renders.
  return useMemo(() => readRows(rooms) ?? [], [rooms]);
}

/** The recommended rooms of the classic and the tabbed home. */
export function HomeHotRooms({ onPress }: { onPress: OnPressModule }) {
  return (
    <HotRoom
      homeUI
      title="语音房推荐"
      roomList={useHotRooms()}
      onPress={(room) => onPress('enterRoom', room)}
      onPressMore={() => onPress('audioTab')}
    />
  );
}
