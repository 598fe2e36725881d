/*
 * Fits two kinds of room card into the shared room list, each through a layout object with its row
 * component, row height and batch sizes. A row passes news of its visibility straight to its card
 * through a ref. It keeps no state for it, so scrolling a card in or out does not render the row
 * again on that account.
 */
import { useRef } from 'react';
import { useAppSelector } from '@/core/store/connect';
import { isSwitchedOn } from '@/core/store/state/appConfig';
import { scaleSizeW } from '@/core/utils/screen';
import type { RoomLayout, RoomRowProps } from '../../shared/roomList/RoomList';
import { useRowVisibility } from '../../shared/roomList/visibleRows';
import { FM_ROW_HEIGHT, FMRoomCell, type FMRoomCellHandle } from './FMRoomCell';
import { KTV_ROW_HEIGHT, KTVRoomCell } from './KTVRoomCell';
import type { MarqueeHandle } from './MusiceLable';

function KtvRow({ room, index, visibleRows, onPress }: RoomRowProps) {
  const chorusVisible = useAppSelector((state) => isSwitchedOn(state, 'open_ktv_chorus'));
  const cell = useRef<MarqueeHandle>(null);
  // The ref is read when the callback runs, not while rendering, and the optional call does
  // nothing while no card is attached.
  useRowVisibility(visibleRows, index, room, (visible) => cell.current?.setDynamicMarqussStatus(visible));
  return <KTVRoomCell ref={cell} data={room} {...{ index, chorusVisible, onPress }} />;
}

/**
 * The height comes from the card's own constant, so it is changed there and not here.
 */
export const ktvLayout: RoomLayout = {
  Row: KtvRow,
  rowHeight: KTV_ROW_HEIGHT,
  visibleShare: 5,
  batches: { initialNumToRender: 3, maxToRenderPerBatch: 2, windowSize: 2 },
};

function FmRow({ room, index, visibleRows, onPress }: RoomRowProps) {
  const cell = useRef<FMRoomCellHandle>(null);
  useRowVisibility(visibleRows, index, room, (visible) => cell.current?.setLuckyBagStatus(visible));
  return <FMRoomCell ref={cell} data={room} onPress={onPress} />;
}

/**
 * Two rooms share a line that is 690 wide and centred in the list.
 */
export const fmLayout: RoomLayout = {
  Row: FmRow,
  rowHeight: FM_ROW_HEIGHT,
  columns: 2,
  lineStyle: { width: scaleSizeW(690), alignSelf: 'center' },
  visibleShare: 0,
  batches: { initialNumToRender: 10, maxToRenderPerBatch: 6, windowSize: 4 },
};
