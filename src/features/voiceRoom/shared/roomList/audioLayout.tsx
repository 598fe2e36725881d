/*
 * Supplies the single-column layout that `RoomList` uses for voice room cards. Its row gathers
 * theme, tab and disco data for the card, and switches the card's moving parts through a ref as
 * the row's visibility changes, so scrolling needs no new props.
 */
import { useRef } from 'react';
import { Constant } from '@/constants/constant';
import { AUDIO_ROOM_CELL_HEIGHT, AudioRoomCell, type AudioRoomCellHandle } from '../AudioRoomCell';
import { useRoomLookups } from '../useRoomLookups';
import type { RoomLayout, RoomRowProps } from './RoomList';
import { useRowVisibility } from './visibleRows';

function AudioRow({ room, index, visibleRows, onPress, onPressEdit }: RoomRowProps) {
  const { getThemeSource, getRoomTabConfig, discoDancingBoxList } = useRoomLookups();
  const cell = useRef<AudioRoomCellHandle>(null);
  // Runs after mounting, when the ref is set, and again for a new `room` object. A room that gains
  // a lucky bag while visible therefore gets `setLuckyBagStatus(true)` without having to scroll.
  useRowVisibility(visibleRows, index, room, (visible) => {
    if (room.cover_box?.type) cell.current?.setDynamicCoverStatus(visible);
    if (room.lucky_bag_url) cell.current?.setLuckyBagStatus(visible);
    if (room.child_type === Constant.VOICE_TYPE_DISCO_DANCING) cell.current?.setDiscoDancingStatus(visible);
  });
  return (
    <AudioRoomCell
      ref={cell}
      data={room}
      themeSource={getThemeSource(room)}
      roomTabConfig={getRoomTabConfig(room.child_type)}
      discoDancingBoxList={discoDancingBoxList}
      isCollect={Boolean(onPressEdit)}
      onPress={onPress}
      onPressEdit={onPressEdit}
    />
  );
}

/** One column of the usual room cards. */
export const audioLayout: RoomLayout = {
  Row: AudioRow,
  rowHeight: AUDIO_ROOM_CELL_HEIGHT,
  visibleShare: 15,
  batches: { initialNumToRender: 10, maxToRenderPerBatch: 6, windowSize: 4 },
};
