/*
 * Joins one game's paged rooms to the room grid and to the collapsing header that the tabs share.
 * The rooms and their paging come from `useTabRooms`; the list's own pull indicator is replaced by
 * reports through `onRefreshChange`.
 */
import { memo, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { AudioRoom } from '@/features/voiceRoom/state/AudioRoom';
import { type Refresh, withoutOwnIndicator } from '@/ui/list/collapsing/PullIndicator';
import { type HeaderPages, useHeaderList } from '@/ui/list/collapsing/useCollapsingHeader';
import { EmptyFace, FailedFace, LoadingFace } from '@/ui/list/faces';
import { RoomGrid } from '../parts/RoomGrid';
import { type GameTab, useTabRooms } from './useTabRooms';

interface RoomTabProps extends GameTab {
  pages: HeaderPages;
  onPressRoom: (room: AudioRoom) => void;
  onRefreshChange: (refresh: Refresh) => void;
  onDrag: () => void;
}

/** The rooms of one game, under the lobby's collapsing header. */
export const RoomTab = memo(function RoomTab(props: RoomTabProps) {
  const { type, isShown, pages, onPressRoom, onRefreshChange, onDrag } = props;
  const { rooms, paging } = useTabRooms(props);
  // Tabs out of view stay silent because they share one indicator, and loading a further page does
  // not count as a refresh.
  const isRefreshing = isShown && paging.busy && !paging.loadingMore;
  useEffect(() => {
    if (!isRefreshing) return;
    // A refresh by pulling is reported as 'pulled'; any other reload, such as after a choice of
    // filter, as 'quiet'.
    onRefreshChange(paging.refreshing ? 'pulled' : 'quiet');
    // Runs when loading ends, the tab is left or it unmounts, so the shared indicator is not left
    // spinning.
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
