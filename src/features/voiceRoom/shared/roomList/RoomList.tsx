/*
 * Draws one page of rooms and ties together its loading, its reload signs and the movement of its
 * cards. `useRoomList` decides when to load and hands over the rooms with their paging state, and
 * `PagedList` draws them through the layout's `Row`. Visibility takes another path: the list
 * reports its viewable rows to `visibleRows`, an effect adds whether the page itself is in view,
 * and rows can listen there without a new render of the list.
 */
import {
  type ComponentType,
  type ReactElement,
  useCallback,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isIOS } from '@/core/platform/system';
import { scaleSizeW } from '@/core/utils/screen';
import { EmptyFace, FailedFooter } from '@/ui/list/faces';
import { LoadMoreFooter } from '@/ui/list/LoadMoreFooter';
import { PagedList, type PagedListHandle } from '@/ui/list/PagedList';
import { ToTopButton } from '@/ui/list/ToTopButton';
import { PaddingBottomTab } from '@/ui/page/PaddingBottomTab';
import { colors } from '@/ui/theme/theme';
import type { AudioRoom } from '../../state/AudioRoom';
import type { RoomSource } from '../../state/roomSources';
import { type RoomListRules, type Showing, useRoomList } from './useRoomList';
import { createVisibleRows, type VisibleRows } from './visibleRows';

export interface RoomRowProps {
  room: AudioRoom;
  index: number;
  visibleRows: VisibleRows;
  onPress: (room: AudioRoom) => void;
  onPressEdit?: (room: AudioRoom) => void;
}

/** How a list draws its rooms. */
export interface RoomLayout {
  /**
   * Keep this a component defined once at module level: React remounts every row when the
   * component type changes, and the rows then lose their state.
   */
  Row: ComponentType<RoomRowProps>;
  rowHeight: number;
  columns?: number;
  lineStyle?: StyleProp<ViewStyle>;
  /** A row counts as visible when it covers so many per cent of the list. */
  visibleShare: number;
  batches: { initialNumToRender: number; maxToRenderPerBatch: number; windowSize: number };
}

export interface RoomListProps extends Showing, RoomListRules, Pick<RoomRowProps, 'onPress' | 'onPressEdit'> {
  source: RoomSource;
  layout: RoomLayout;
  /** What iOS shows during a reload that no pull has started; elsewhere that is always the pull indicator. */
  reloadSign?: 'spinner' | 'pull' | 'none';
  empty?: ReactElement;
}

const roomIdOf = (room: AudioRoom) => room.room_id;

/** A page of rooms under the bottom tab bar: it loads, pages and reloads itself, and only its visible cards move. */
export function RoomList(props: RoomListProps) {
  const { source, layout, isShown, isActive, onPress, onPressEdit } = props;
  const { Row, visibleShare } = layout;
  // `props` goes in twice because it serves both as the page's standing in its pager and as the
  // rules for reloading.
  const { rooms, paging } = useRoomList(source, props, props);
  const list = useRef<PagedListHandle>(null);
  // Passing the function itself makes React call it once per mounted list, so the rows keep one
  // shared object. What changes inside it causes no render here.
  const [visibleRows] = useState(createVisibleRows);
  // Memoised because React Native's lists refuse a different `viewabilityConfig` once they are
  // mounted; an object built in each render would count as different.
  const viewabilityConfig = useMemo(
    () => ({ viewAreaCoveragePercentThreshold: visibleShare }),
    [visibleShare],
  );
  // While the page is out of view, `has` answers false for every index, so cards that follow it
  // are told to stop although the list still holds its last reported rows.
  useEffect(() => visibleRows.setListInView(isShown && isActive), [visibleRows, isShown, isActive]);

  // The callback keeps its identity until something it uses changes, so a render caused by paging
  // alone doesn't hand the list a new row renderer.
  const renderRow = useCallback(
    (room: AudioRoom, index: number) => <Row {...{ room, index, visibleRows, onPress, onPressEdit }} />,
    [Row, visibleRows, onPress, onPressEdit],
  );
  const toTop = () => {
    list.current?.scrollToOffset(0);
    paging.reload();
  };

  // A list that loads for the first time has its loading face.
  const reloads = isActive && paging.busy && !paging.loadingMore && !(paging.loading && rooms.isEmpty());
  // A pull keeps its own indicator on every platform. Example: on iOS with `reloadSign` "none", a
  // reload on return gives "none", so neither the pull indicator nor the spinner shows; the same
  // reload on Android gives "pull".
  const sign = paging.refreshing || !isIOS() ? 'pull' : (props.reloadSign ?? 'spinner');
  return (
    <View style={styles.page}>
      <PagedList
        ref={list}
        testID={`rooms-${source.fields.list}`}
        rows={rooms}
        idOf={roomIdOf}
        renderRow={renderRow}
        rowHeight={layout.rowHeight}
        columns={layout.columns}
        lineStyle={layout.lineStyle}
        {...layout.batches}
        topInset={scaleSizeW(20)}
        threshold={0.1}
        paging={paging}
        refreshing={reloads && sign === 'pull'}
        viewabilityConfig={viewabilityConfig}
        onViewableRows={visibleRows.setRows}
        showsVerticalScrollIndicator={false}
        empty={props.empty ?? <EmptyFace text="暂时没有房间" />}
        footer={
          <>
            {rooms.isEmpty() ? null : <LoadMoreFooter isNoMore={paging.ended} />}
            <PaddingBottomTab />
          </>
        }
        failedFooter={
          <>
            <FailedFooter onRetry={paging.retry} />
            <PaddingBottomTab />
          </>
        }
      />
      {reloads && sign === 'spinner' ? (
        <ActivityIndicator size="large" color={colors.main} pointerEvents="none" style={styles.spinner} />
      ) : null}
      <ToTopButton onPress={toTop} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  spinner: { position: 'absolute', top: scaleSizeW(40), left: 0, right: 0 },
});
