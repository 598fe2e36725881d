import { Record, type RecordOf } from 'immutable';
import { GameCount, type GameCountFields } from '@/features/funGames/state/UserInfo';

export interface RoomStatusFields {
  /** the room's number */
  id: string;
  /** "0" idle */
  status: string | number;
  /** milliseconds, as text */
  time: string | null;
  /** "audio", "fm" or the type of a game room */
  type: string | null;
  /** "scene" for theme rooms */
  child_type: string | null;
  /** the seat */
  position: string | number;
  scene: string | null;
}

/** What the server says about where a friend is; all parts stay the texts that they are. */
export const RoomStatus = Record<RoomStatusFields>(
  { id: '', status: 0, time: null, type: null, child_type: null, position: 0, scene: null },
  'RoomStatus',
);
export type RoomStatus = RecordOf<RoomStatusFields>;

export interface VipInfoFields {
  active: boolean;
  appType: string;
  nameColor: string;
  lvl: number;
}

export const VipInfo = Record<VipInfoFields>(
  { active: false, appType: '', nameColor: '', lvl: 0 },
  'VipInfo',
);
export type VipInfo = RecordOf<VipInfoFields>;

export interface FriendInfoFields {
  /** the number that users see */
  uid: string | number;
  sex: number;
  signature: string;
  name: string;
  image: string;
  game: Readonly<Partial<GameCountFields>> | null;
  _id: string;
  /** gifts are sent to it */
  id: string;
  vipInfo: Readonly<Partial<VipInfoFields>> | null;
  /** shown instead of the name */
  remark: string;
  in_top: boolean | number;
  roomStatus: RoomStatus;
  status: string;
}

export const FriendInfo = Record<FriendInfoFields>(
  {
    uid: '',
    sex: 1,
    signature: '',
    name: '',
    image: '',
    game: GameCount(),
    _id: '',
    id: '',
    vipInfo: VipInfo(),
    remark: '',
    in_top: false,
    roomStatus: RoomStatus(),
    status: '',
  },
  'FriendInfo',
);
export type FriendInfo = RecordOf<FriendInfoFields>;

/** Reads "status:time:room:type:child type:seat:scene". */
export function readRoomStatus(text: unknown): RoomStatus {
  const [status = '', time, id, type, child_type, position, scene] = String(text ?? '').split(':');
  return RoomStatus({
    status,
    time: time || null,
    id: id || '',
    type: type || '',
    child_type: child_type || '',
    position: position || 0,
    scene: scene || '',
  });
}

/** In a radio or voice room, where gifts are seen; theme rooms don't count. */
export const isPlayingVoice = ({ roomStatus: { type, child_type } }: FriendInfo): boolean =>
  type === 'fm' || (type === 'audio' && child_type !== 'scene');
