import type { OwnedRoom } from '../state/roomOwnedReducer';

export const optionLabels = {
  enterRoom: '进入房间',
  apply: '申请房契',
  select: '查看房契',
  transfer: '转让房契',
  roomStats: '房间统计',
} as const;

export type RoomOption = keyof typeof optionLabels;

/** What the sheet of a room offers, in order. */
export function optionsOf({ owner_type, active_info }: Partial<OwnedRoom> = {}): RoomOption[] {
  if (owner_type === 'user') return ['enterRoom', 'apply'];
  if (owner_type !== 'purchased') return ['enterRoom'];
  return active_info ? ['enterRoom', 'select', 'transfer', 'roomStats'] : ['enterRoom', 'select', 'transfer'];
}
