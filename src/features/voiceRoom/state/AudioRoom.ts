import { Record, type RecordOf } from 'immutable';

interface RoomFamily {
  image?: string;
  short_name?: string;
  [field: string]: unknown;
}

interface RoomSong {
  /** title and singer */
  info?: string;
  avatar?: string;
  /** "solo", "chorus" or "large_chorus" */
  book_type?: string;
}

/** A mini-game in the room; it shows while `status` is 1 and `visible` is set. */
export interface RoomMiniGame {
  status?: number;
  visible?: boolean;
  higGame?: { type?: string; iconSmall?: string; zhTwSmallIcon?: string };
  game_status?: { is_playing?: boolean } | null;
  [field: string]: unknown;
}

export interface AudioRoomFields {
  userCount: number;
  users: ReadonlyArray<{ avatar?: string; name?: string }>;
  pop: number;
  like: number;
  /** "audio" for voice rooms, "fm", "pair" for the games hall, or a room type of the lobby */
  level: string;
  title: string;
  purchased: string;
  /** A room without a number isn't shown. */
  room_id: string;
  created_at: string;
  /** shown before the title */
  subject: string;
  /** 0 for none, up to 20 */
  room_level: number;
  /** the moving frame of the cover; its `type` names a decoration */
  cover_box: { type?: string; [field: string]: unknown };
  needPassword: boolean;
  /** the kind of voice room, such as "chat", "ktv" or "scene" */
  child_type: string;
  ktv_next_song: RoomSong | null;
  ktv_curr_song: RoomSong | null;
  /** the owner's picture and name */
  image: string;
  name: string;
  cover: { url?: string };
  active_info: boolean;
  set_top: string;
  /** the room's family, and the owner's */
  grp_info: RoomFamily | null;
  owner_grp_info: RoomFamily | null;
  /** of a theme room; `child_type` names the theme */
  anonymous: { child_type?: string; [field: string]: unknown };
  higStatus: RoomMiniGame | null;
  pet: { icon?: string; type?: string } | null;
  room_list_bg: { color?: readonly string[]; icon?: string; new_icon?: string } | null;
  /** a banner over the cover */
  v_text: string | null;
  lucky_bag_url: string;
  /** pinned among the collected rooms */
  is_top: boolean;
  /** what the user calls a collected room, shown before topic and title */
  note: string;
}

/** A room in any list of voice rooms. */
export const AudioRoom = Record<AudioRoomFields>(
  {
    userCount: 0,
    users: [],
    pop: 0,
    like: 0,
    level: '',
    title: '',
    purchased: '',
    room_id: '',
    created_at: '',
    subject: '',
    room_level: 0,
    cover_box: {},
    needPassword: false,
    child_type: '',
    ktv_next_song: null,
    ktv_curr_song: null,
    image: '',
    name: '',
    cover: {},
    active_info: false,
    set_top: '',
    grp_info: null,
    owner_grp_info: null,
    anonymous: {},
    higStatus: null,
    pet: null,
    room_list_bg: null,
    v_text: null,
    lucky_bag_url: '',
    is_top: false,
    note: '',
  },
  'AudioRoom',
);
export type AudioRoom = RecordOf<AudioRoomFields>;

/** A room as the server sends it. */
export type RoomRow = Partial<AudioRoomFields>;
