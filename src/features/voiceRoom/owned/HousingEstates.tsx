import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { apiPaths } from '@/constants/apiPaths';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { OptionModalView } from '@/ui/dialog/OptionModalView';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { useHostMessage } from '@/ui/hooks/useHostMessage';
import { useMount } from '@/ui/hooks/useMount';
import { PagedList, type PagedListHandle } from '@/ui/list/PagedList';
import { usePaging } from '@/ui/list/usePaging';
import { PageHeader } from '@/ui/page/PageHeader';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { colors } from '@/ui/theme/theme';
import { useRoomLookups } from '../shared/useRoomLookups';
import { ownedRoomsPage } from '../state/deedRequests';
import type { OwnedRoom } from '../state/roomOwnedReducer';
import { fetchRoomUsersList } from '../state/roomUsersActions';
import { DeedDialog } from './DeedDialog';
import type { DeedChange } from './DeedTerms';
import { MyRoomCell } from './MyRoomCell';
import { deedOf } from './roomDeed';
import { optionLabels, optionsOf, type RoomOption } from './roomOptions';
import { useEnterOwnedRoom } from './useEnterOwnedRoom';

declare global {
  interface RouteParams {
    HousingEstates: undefined;
  }
}

/** The user's own rooms and their deeds. */
export default function HousingEstates() {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const rooms = useAppSelector((state) => state.roomOwnedReducer.roomList);
  const lookups = useRoomLookups();
  const enterRoom = useEnterOwnedRoom();
  const afterSheet = useAfterClose();
  const grid = useRef<PagedListHandle>(null);
  const [sheet, setSheet] = useState<{ visible: boolean; room?: OwnedRoom }>({ visible: false });
  const [change, setChange] = useState<DeedChange | null>(null);

  const paging = usePaging({
    auto: false,
    first: () => ownedRoomsPage(1),
    next: ({ roomOwnedReducer: { page, noMoreData } }) => (noMoreData ? null : ownedRoomsPage(page + 1)),
  });
  const refresh = () => {
    grid.current?.scrollToOffset(0);
    paging.refresh();
  };
  useMount(paging.refresh);
  useHostMessage('LEAVE_AUDIO_ROOM', refresh);

  const operations: Record<RoomOption, (room: OwnedRoom) => void> = {
    enterRoom,
    apply: ({ room_id }) => setChange({ dialogType: 'apply', roomId: room_id }),
    transfer: ({ room_id }) => {
      dispatch(fetchRoomUsersList(room_id));
      setChange({ dialogType: 'transfer', roomId: room_id });
    },
    select: (room) =>
      push('HousePropertyCard', { data: deedOf(room, store.getState().userInfoReducer.data) }),
    roomStats: ({ room_id }) => push('HtmlView', { url: apiPaths.API_AUDIO_ROOM_STATISTICS + room_id }),
  };
  const options = optionsOf(sheet.room);
  const closeSheet = () => setSheet({ ...sheet, visible: false });
  const choose = (index: number) => {
    afterSheet.hold(() => sheet.room && operations[options[index]!](sheet.room));
    closeSheet();
  };

  const renderRoom = useCallback(
    (room: OwnedRoom) => (
      <MyRoomCell
        data={room}
        roomTabConfig={lookups.getRoomTabConfig(room.child_type)}
        themeSource={lookups.getThemeSource(room)}
        onPress={enterRoom}
        onPressMore={() => setSheet({ visible: true, room })}
      />
    ),
    [lookups, enterRoom],
  );

  return (
    <View style={styles.page}>
      <PageHeader title={tranlationText('我的房间')} />
      <PagedList
        ref={grid}
        testID="owned-rooms"
        rows={rooms}
        renderRow={renderRoom}
        paging={paging}
        threshold={0.1}
        columns={2}
        lineStyle={styles.line}
        rowHeight={scaleSizeW(498 + 25)}
        initialNumToRender={3}
        maxToRenderPerBatch={2}
        windowSize={2}
        contentContainerStyle={styles.grid}
        loadingFace={null}
        empty={
          <CachedImage
            accessibilityLabel={tranlationText('还没有房间')}
            source={require('@assets/img/ownedRooms/icon_my_house_deault_bg.png')}
            style={styles.empty}
          />
        }
      />
      <OptionModalView
        visible={sheet.visible}
        optionArray={options.map((option) => tranlationText(optionLabels[option]))}
        selectItemFunc={choose}
        onClose={closeSheet}
        onAnimationEnd={afterSheet.onAnimationEnd}
      />
      <DeedDialog change={change} onClose={() => setChange(null)} onChanged={refresh} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  grid: { paddingTop: scaleSizeW(10), paddingBottom: BOTTOM_PADDING },
  line: { alignSelf: 'center', width: scaleSizeW(690), marginBottom: scaleSizeW(25) },
  empty: { alignSelf: 'center', width: scaleSizeW(375), height: scaleSizeW(262), marginTop: scaleSizeW(310) },
});
