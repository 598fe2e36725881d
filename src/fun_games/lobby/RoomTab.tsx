import { memo, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { type Refresh, withoutOwnIndicator } from '@/components/collapsing/PullIndicator';
import { type HeaderPages, useHeaderList } from '@/components/collapsing/useCollapsingHeader';
import { EmptyFace, FailedFace, LoadingFace } from '@/components/list/faces';
import { useEvent } from '@/hooks/useEvent';
import { useMount } from '@/hooks/useMount';
import { usePaging } from '@/hooks/usePaging';
import { useAppSelector, useAppStore } from '@/store/connect';
import type { RootState } from '@/store/types';
import type { AudioRoom } from '@/voiceRoom/state/AudioRoom';
import { nextPageOf, roomsIn } from '@/voiceRoom/state/roomSources';
import { RoomGrid } from '../parts/RoomGrid';
import { dropGameRooms, gameRooms, gameRoomsPage, hasNoRooms } from '../state/gameRooms';
import { noFilter } from '../state/higGameState';

interface RoomTabProps {
  type: string;
  /** The tab that the lobby opens with: it is loaded whatever it holds. */
  isFirst: boolean;
  /** Null while another tab shows; another number while this one shows asks for its rooms again. */
  turn: number | null;
  pages: HeaderPages;
  onPressRoom: (room: AudioRoom) => void;
  onRefreshChange: (refresh: Refresh) => void;
  onDrag: () => void;
}

const FRESH_FOR = 10_000;

const filterOf = ({ higGame }: RootState) => higGame.currentFillter.get('type');

function useTabRooms({ type, isFirst, turn }: RoomTabProps) {
  const store = useAppStore();
  const rooms = useAppSelector((state) => roomsIn(state, gameRooms(type)));
  const [isHeld] = useState(!isFirst && !rooms.isEmpty());
  /** Further pages are asked under the filter of the rooms held. */
  const heldFilter = useRef(noFilter.type);
  const lastRefreshTime = useRef<number>(undefined);

  const paging = usePaging({
    auto: isHeld,
    isHeld,
    first: (state) => ({
      ...gameRoomsPage(store, gameRooms(type, filterOf(state)), 1, () => {
        heldFilter.current = filterOf(state);
      }),
      done: () => {
        lastRefreshTime.current = Date.now();
      },
    }),
    next: (state) => {
      const source = gameRooms(type, heldFilter.current);
      const page = nextPageOf(state, source);
      return page === null ? null : gameRoomsPage(store, source, page);
    },
    isLastPage: hasNoRooms,
  });

  // The next visit begins without a filter, and takes the rooms that it finds for all of them.
  useMount(() => () => {
    if (heldFilter.current !== noFilter.type) store.dispatch(dropGameRooms(type));
  });

  const isDue = useRef(isFirst);
  const onTurn = useEvent(() => {
    const isOld = lastRefreshTime.current !== undefined && Date.now() - lastRefreshTime.current > FRESH_FOR;
    const isStale = rooms.isEmpty() || isOld || heldFilter.current !== filterOf(store.getState());
    if (turn !== null && (isDue.current || isStale)) paging.reload();
    isDue.current = turn !== null;
  });
  useEffect(() => onTurn(), [turn]);

  return { rooms, paging };
}

/** The rooms of one game, under the lobby's collapsing header. */
export const RoomTab = memo(function RoomTab(props: RoomTabProps) {
  const { type, turn, pages, onPressRoom, onRefreshChange, onDrag } = props;
  const { rooms, paging } = useTabRooms(props);
  const isRefreshing = turn !== null && paging.busy && !paging.loadingMore;
  useEffect(() => {
    if (!isRefreshing) return;
    onRefreshChange(paging.refreshing ? 'pulled' : 'quiet');
    return () => onRefreshChange(null);
  }, [isRefreshing, paging.refreshing, onRefreshChange]);

  return (
    <RoomGrid
      {...useHeaderList(pages, type)}
      testID={`hig-rooms-${type}`}
      rows={rooms}
      paging={paging}
      onPressRoom={onPressRoom}
      onScrollBeginDrag={onDrag}
      {...withoutOwnIndicator}
      empty={<EmptyFace text="暂时没有房间" style={styles.face} />}
      loadingFace={<LoadingFace style={styles.face} />}
      failedFace={<FailedFace onRetry={paging.retry} style={styles.face} />}
    />
  );
});

/** The list is longer than the window by the header: a centred face would lie below the fold. */
const styles = StyleSheet.create({ face: { flexGrow: 0, paddingTop: 20 } });
