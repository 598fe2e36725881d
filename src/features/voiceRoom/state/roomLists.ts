import { List } from 'immutable';
import { readRows } from '@/core/store/answers';
import { append, changeAt, indexBy } from '@/core/store/listIndex';
import { AudioRoom, type RoomRow } from './AudioRoom';
import type { ThemesAnswer } from './themeChildTypes';

/** What the server answers for a page of rooms; some lists bring more. */
export interface RoomsAnswer {
  rooms?: readonly RoomRow[];
  page?: number;
  pages?: number;
  anonymous?: ThemesAnswer;
  disco_dancing_image?: readonly string[];
}

const positionsById = indexBy<AudioRoom>(({ room_id }) => String(room_id));

/** Puts a page's rooms after those held, or in their place for a first page. A room stands there once. */
export function mergeRooms(held: List<AudioRoom>, { rooms, page }: RoomsAnswer): List<AudioRoom> {
  const before = (page ?? 1) > 1 ? held : List<AudioRoom>();
  const added = new Map<string, AudioRoom>();
  for (const row of readRows(rooms) ?? []) {
    const room = AudioRoom(row);
    const id = String(room.room_id);
    if (!added.has(id) && positionsById(before, id).length === 0) added.set(id, room);
  }
  return append(before, [...added.values()]);
}

/** Replaces the one room with this number. */
export const changeRoom = (
  list: List<AudioRoom>,
  roomId: string | number,
  change: (room: AudioRoom) => AudioRoom,
): List<AudioRoom> => changeAt(list, positionsById(list, String(roomId)).slice(0, 1), change);
