import { memo, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { enterRoom, shushuReport } from '@/core/host/rnToNativeUtils';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { listEnd } from '@/core/utils/sizes';
import { type HeaderPages, useHeaderList } from '@/ui/list/collapsing/useCollapsingHeader';
import { EmptyFace, FailedFace, LoadingFace } from '@/ui/list/faces';
import { PagedList, type PagedListProps } from '@/ui/list/PagedList';
import type { Paging } from '@/ui/list/usePaging';
import { night } from '../../parts/NightScreen';
import type { GameRoom, PageInfo, RecommendedRoom } from '../../state/roomPages';
import { RecommendedModes } from '../modes/RecommendedModes';
import type { EnterMode } from '../modes/useModeEntry';
import { HOUSE_ITEM_HEIGHT, HouseItem, watchRoom } from './HouseItem';
import { RECOMMEND_ITEM_HEIGHT, RecommendHouseItem } from './RecommendHouseItem';

interface PageProps {
  pages: HeaderPages;
  paging: Paging;
}

const enterRecommended = ({ room_id, level }: RecommendedRoom) =>
  enterRoom({ room_id, room_password: '', room_type: level, enter_room_from: 'vu推荐' });

function enterWatched(room: GameRoom) {
  watchRoom(room);
  shushuReport(analyticsEvents.EVENT_WATCH_WOLF_GAME, { room_id: room.room_id, room_type: room.level });
}

const renderCard = (room: RecommendedRoom) => (
  <RecommendHouseItem roomData={room} onPress={enterRecommended} />
);
const renderRow = (room: GameRoom) => <HouseItem roomData={room} onPress={enterWatched} />;
const roomIdOf = (room: { room_id: string | null }) => room.room_id;

export const RecommendPage = memo(function RecommendPage(props: PageProps & { onEnter: EnterMode }) {
  const { pages, paging, onEnter } = props;
  const held = useAppSelector((state) => state.watchOthers.recommendRoomData);
  const header = useMemo(() => <RecommendedModes onEnter={onEnter} />, [onEnter]);
  return (
    <RoomList
      {...useHeaderList(pages, 'recommend')}
      {...{ held, paging, header }}
      testID="lobby-recommend"
      columns={2}
      lineStyle={styles.cards}
      rowHeight={RECOMMEND_ITEM_HEIGHT}
      renderRow={renderCard}
    />
  );
});

export const WatchPage = memo(function WatchPage({ pages, paging }: PageProps) {
  const held = useAppSelector((state) => state.watchOthers.observerRoomData);
  return (
    <RoomList
      {...useHeaderList(pages, 'observer')}
      {...{ held, paging }}
      testID="lobby-observer"
      rowHeight={HOUSE_ITEM_HEIGHT}
      renderRow={renderRow}
    />
  );
});

type RoomListProps<Room> = Omit<PagedListProps<Room>, 'rows'> & { held: PageInfo<Room>; paging: Paging };

function RoomList<Room extends { room_id: string | null }>({ held, ...list }: RoomListProps<Room>) {
  return (
    <PagedList
      {...list}
      rows={held.dataList}
      idOf={roomIdOf}
      initialNumToRender={4}
      contentContainerStyle={[list.contentContainerStyle, listEnd]}
      showsVerticalScrollIndicator={false}
      pullColor={night.gold}
      footer={held.page === null ? null : undefined}
      empty={<EmptyFace onDark text="暂时没有房间" style={styles.face} />}
      loadingFace={<LoadingFace onDark style={styles.face} />}
      failedFace={<FailedFace onDark onRetry={list.paging.retry} style={styles.face} />}
    />
  );
}

const styles = StyleSheet.create({
  cards: { justifyContent: 'space-between', paddingHorizontal: scaleSizeW(18) },
  // The lists are taller than the window: their middle is out of sight.
  face: { flexGrow: 0 },
});
