/*
 * Shows the flying-chess rooms under a filter of game status and number of players. The page holds
 * the filter; the two tick boxes and the drop-down replace it with a new object, and `Rooms`
 * answers each new object by loading page one. The loaded rooms are read from the store, not from
 * the paging hook. Visibility runs beside this: the paged list reports its viewable rows to a
 * shared `visibleRows`, and each row passes the news to its card by a handle, without a render.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { enterRoom } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { listEnd, NAV_PADDING } from '@/core/utils/sizes';
import {
  createVisibleRows,
  useRowVisibility,
  type VisibleRows,
} from '@/features/voiceRoom/shared/roomList/visibleRows';
import type { GameRoom } from '@/features/zuvovere/state/roomPages';
import { useWhileVisible } from '@/ui/hooks/useScreenVisible';
import { EmptyFace } from '@/ui/list/faces';
import { LoadMoreFooter, NO_MORE_TEXT } from '@/ui/list/LoadMoreFooter';
import { PagedList, type PagedListHandle } from '@/ui/list/PagedList';
import { usePaging } from '@/ui/list/usePaging';
import { inRow, lettering } from '../../parts/looks';
import { Backdrop } from '../../parts/pictures';
import { getObserverList, type RoomListFilter } from '../../state/flyingChessActions';
import { FlyingChessHouseItem, HOUSE_ITEM_HEIGHT, type HouseItemHandle } from './FlyingChessHouseItem';
import { ObverserOthersTab } from './ObverserOthersTab';
import { guarded, RoomSearch } from './RoomSearch';

declare global {
  interface RouteParams {
    FlyingChessList: undefined;
  }
}

/**
 * `index` must equal the position in the array, since the drop-down looks its choice up by it. The
 * first entry must match the page's starting `childType` of null, because the drop-down starts at
 * index 0 and isn't told the filter.
 */
const typeList = [
  { index: 0, type: null, name: '全部' },
  { index: 1, type: 2, name: '两人局' },
  { index: 2, type: 4, name: '四人局' },
];

/**
 * `other` is the status that is left when this box loses its tick.
 */
const boxes = [
  { status: 'ready', other: 'start', label: '准备中' },
  { status: 'start', other: 'ready', label: '已开始' },
] as const;

/** Flying-chess rooms to join or to watch. */
export default function FlyingChessList() {
  // Two ticks are held in one `statusType`: 'all' means both, and a single status means that box
  // alone. Neither ticked cannot be expressed.
  const [filter, setFilter] = useState<RoomListFilter>({ statusType: 'all', childType: null });
  const onTabChanged = ({ status, other }: (typeof boxes)[number]) => {
    // Unticking the last box is refused with a toast. From 'all', a tap on 'ready' leaves 'start';
    // a second tap on 'ready' finds 'start' in force and goes back to 'all'.
    if (filter.statusType === status) toast('至少需要选择一个状态');
    else setFilter({ ...filter, statusType: filter.statusType === 'all' ? other : 'all' });
  };

  return (
    <Backdrop
      picture={require('@assets/img/fun_games/chess/list_background.jpg')}
      color="#4F8DF7"
      style={{ paddingTop: NAV_PADDING }}
    >
      <RoomSearch />
      <View style={styles.rest}>
        <View style={styles.boxes}>
          {boxes.map((box) => {
            // Under 'all' both boxes pass this test. Under 'start' the 'ready' box fails it,
            // because its `other` is in force.
            const isTicked = filter.statusType !== box.other;
            return (
              <TouchableOpacity
                key={box.status}
                accessibilityRole="checkbox"
                aria-checked={isTicked}
                onPress={guarded(() => onTabChanged(box))}
                style={styles.box}
              >
                <Image
                  source={
                    isTicked
                      ? require('@assets/img/fun_games/chess/box_on.png')
                      : require('@assets/img/fun_games/chess/box_off.png')
                  }
                  style={styles.tick}
                />
                <Text style={[styles.label, !isTicked && styles.unticked]}>{tranlationText(box.label)}</Text>
              </TouchableOpacity>
            );
          })}
        </View>
        <Rooms filter={filter} />
        <ObverserOthersTab
          typeList={typeList}
          selectGameLevelFunc={(childType) => setFilter({ ...filter, childType })}
        />
      </View>
    </Backdrop>
  );
}

const roomIdOf = (room: GameRoom) => room.room_id;

/** Each new `filter`, also an equal one, loads the first page again. */
function Rooms({ filter }: { filter: RoomListFilter }) {
  // `page` is null as long as no page is held, which the footer and `next` both test for.
  const { dataList, page, pages } = useAppSelector(({ watchOthers }) => watchOthers.observerFlyingRoomData);
  const list = useRef<PagedListHandle>(null);
  // The key is text, so two equal filters share it. Choosing the same number of players again
  // therefore leaves the key as it was, and the effect below does the reload.
  const paging = usePaging({
    auto: false,
    key: `${filter.statusType} ${filter.childType}`,
    first: () => getObserverList(1, filter),
    // Page 2 of 5 asks for page 3, and page 5 of 5 gives null, which ends the list. A missing
    // `pages` counts as 0 and ends it as well.
    next: ({ watchOthers: { observerFlyingRoomData: held } }) =>
      held.page !== null && held.page < (held.pages ?? 0) ? getObserverList(held.page + 1, filter) : null,
  });
  const { refresh } = paging;
  // Runs on mount for the first load and again for each new filter object, so it compares
  // identity, not content. The list goes to the top first, as the old offset means nothing in the
  // new rooms. `refresh` is a dependency and must keep its identity between renders, or rendering
  // would reload the list.
  useEffect(() => {
    list.current?.scrollToOffset(0);
    refresh();
  }, [filter, refresh]);

  // Passed as the initialiser, so one instance is created per mount and shared by the rows.
  const [visibleRows] = useState(createVisibleRows);
  // A covered screen still has its rows mounted, so the list as a whole is marked out of view when
  // the screen is hidden.
  useWhileVisible(() => {
    visibleRows.setListInView(true);
    return () => visibleRows.setListInView(false);
  });
  // Keeps its identity across renders, so a new filter or page doesn't by itself give the list a
  // new row renderer.
  const renderRow = useCallback(
    (room: GameRoom, index: number) => <Room {...{ room, index, visibleRows }} />,
    [visibleRows],
  );

  // The footer is left out before the first page and for an empty list, where the empty face
  // already carries the text. With page 3 of 3 it says that there is no more.
  return (
    <PagedList
      ref={list}
      testID="flying-chess-rooms"
      rows={dataList}
      idOf={roomIdOf}
      renderRow={renderRow}
      rowHeight={HOUSE_ITEM_HEIGHT}
      paging={paging}
      onViewableRows={visibleRows.setRows}
      keyboardDismissMode="on-drag"
      onDark
      loadingFace={null}
      empty={<EmptyFace onDark text={NO_MORE_TEXT} />}
      footer={
        page === null || dataList.size === 0 ? null : (
          <LoadMoreFooter isNoMore={paging.ended || page >= (pages ?? 0)} titleColor="#ffffff" />
        )
      }
      contentContainerStyle={listEnd}
    />
  );
}

/**
 * Joins a row's visibility to its card. The callback goes through the ref, so a change of
 * visibility sets the decorations moving or still without state; `?.` covers a card that is not
 * mounted.
 */
function Room({ room, index, visibleRows }: { room: GameRoom; index: number; visibleRows: VisibleRows }) {
  const card = useRef<HouseItemHandle>(null);
  useRowVisibility(visibleRows, index, room, (visible) => card.current?.viewableChange(visible));
  return <FlyingChessHouseItem ref={card} roomData={room} onPress={enterRoom} />;
}

/**
 * The row of boxes is 88 high and aligned to the right. The drop-down's button, 64 high and 12
 * from the top of the same parent, is centred beside them on the left.
 */
const styles = StyleSheet.create({
  rest: { flex: 1 },
  boxes: {
    ...inRow,
    height: scaleSizeW(88),
    justifyContent: 'flex-end',
    paddingRight: scaleSizeW(34),
    gap: scaleSizeW(34),
  },
  box: { ...inRow, alignSelf: 'stretch', gap: scaleSizeW(10) },
  tick: sized(38),
  label: lettering(28, 'rgba(30, 40, 120, 0.4)'),
  unticked: { opacity: 0.6 },
});
