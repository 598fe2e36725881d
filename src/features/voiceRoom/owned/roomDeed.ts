import { tranlationText } from '@/core/language/tranlation';
import type { RoomDeed } from '@/core/platform/hostTypes';
import { formatDate } from '@/core/utils/dateUtils';
import { zuvovereGame } from '@/core/utils/roomTypes';
import type { SignedInUser } from '@/socialData/serverUser';
import type { OwnedRoom } from '../state/roomOwnedReducer';

export const deedOf = (room: OwnedRoom, holder: SignedInUser | null): RoomDeed => ({
  name: holder?.name ?? '',
  uid: holder?.uid ?? '',
  apply_time: room.purchase_time,
  room_id: room.room_id,
  room_type: room.level,
  child_type: room.child_type,
  room_level: zuvovereGame(room.level, room.child_type).isZuvovere ? 'zuvovere' : 'audio',
  image: holder?.image ?? '',
});

/** A link hands over a text in place of a deed. */
export const readDeed = (data: unknown): Partial<RoomDeed> => (typeof data === 'object' && data) || {};

export const sealDate = ({ apply_time }: Partial<RoomDeed>): string =>
  formatDate(Number(apply_time), 'yyyy-MM-d hh:mm');

const gameRoomText =
  '房间所有者，您可以在你的房间内开设游戏，一起逻辑推理，相爱相杀！你将为每一个来到你的房间的玩家，创造优质的vu环境；成为温馨和谐的vu世界的主人。';
const voiceRoomText =
  '房间所有者，您可以在Lunvale中寻找到心中的另一半，共同铸造爱的小屋，或者和家族好友一起构建温馨的家园。';

/** What the certificate says before and after the holder's name. */
export function certificateText(deed: Partial<RoomDeed>): { before: string; after: string } {
  const date = formatDate(Number(deed.apply_time), 'yyyy年MM月d日hh:mm');
  const closing = zuvovereGame(deed.room_type, deed.child_type).isZuvovere ? gameRoomText : voiceRoomText;
  return {
    before: tranlationText(`从${date}开始，`),
    after: tranlationText(`正式成为${deed.room_id ?? ''}${closing}`),
  };
}
