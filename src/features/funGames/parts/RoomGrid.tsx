/*
 * Feeds rooms to the shared paged list in rows of three and finds each room's cover in the store.
 * Paging, faces and header props pass through from the caller, while the props set after the
 * spread cannot be overridden.
 */
import { useCallback, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { listEnd } from '@/core/utils/sizes';
import type { AudioRoom } from '@/features/voiceRoom/state/AudioRoom';
import { PagedList, type PagedListProps } from '@/ui/list/PagedList';
import { HigRoomCell } from './HigRoomCell';

type OnPressRoom = (room: AudioRoom) => void;

/**
 * A line's top padding of 14 and a tile of 220 make 234; the list is told this height, so it must
 * match what is drawn.
 */
const ROW_HEIGHT = scaleSizeW(234);

const roomIdOf = (room: AudioRoom) => room.room_id;

function CoveredRoom({ room, onPress }: { room: AudioRoom; onPress: OnPressRoom }) {
  // Each cell selects its own cover, so a cover that arrives late renders only the rooms of that
  // game. A room without a game looks up the empty key.
  const uri = useAppSelector(({ higGame }) => higGame.higCover.get(room.higStatus?.higGame?.type ?? ''));
  // Keeps the source's identity between renders, which the memoized cell relies on.
  const coverSource = useMemo(() => (uri ? { uri } : undefined), [uri]);
  return <HigRoomCell data={room} coverSource={coverSource} onPress={onPress} />;
}

/** Mini-game rooms, three in a row, each under the cover of its game. */
export function RoomGrid({
  onPressRoom,
  ...list
}: Omit<PagedListProps<AudioRoom>, 'renderRow'> & { onPressRoom: OnPressRoom }) {
  const renderRow = useCallback(
    (room: AudioRoom) => <CoveredRoom room={room} onPress={onPressRoom} />,
    [onPressRoom],
  );
  return (
    <PagedList
      {...list}
      idOf={roomIdOf}
      renderRow={renderRow}
      columns={3}
      rowHeight={ROW_HEIGHT}
      lineStyle={styles.line}
      contentContainerStyle={[list.contentContainerStyle, listEnd]}
      showsVerticalScrollIndicator={false}
    />
  );
}

const styles = StyleSheet.create({
  line: {
    height: ROW_HEIGHT,
    paddingTop: scaleSizeW(14),
    paddingHorizontal: scaleSizeW(30),
    gap: scaleSizeW(15),
  },
});
