/** The first rows of a long list on the device, as the lists on screen show it. */
export interface ListPage<Row> {
  /** Plain copies: a row that did not change is the same object in the next window. */
  readonly list: readonly Row[];
  /** The last page shown, counted from 1. */
  readonly page: number;
  /** Pages of ten; 0 for an empty list. */
  readonly total_page: number;
}

interface GameRecord {
  experience: number;
  win: number;
  lose: number;
  escape: number;
  level: number;
}

export interface VipInfo {
  active: boolean;
  appType: string;
  lvl: number;
  nameColor: string;
}

interface SpecialIdInfo {
  sid: number;
  lv: number;
}

/** A friend as the device keeps it. */
export interface FriendRow {
  id: string;
  /** the public user number */
  uid: string | null;
  name: string;
  image: string;
  sex: number;
  signature: string | null;
  /** the signed-in user's own name for this friend */
  remark: string | null;
  /** the server's status text; `getGameStatus` reads it */
  status: string | null;
  /** 0 offline, 1 online, 2 in a room before the game, 3 playing */
  game_status: number | null;
  /** milliseconds as text; of an offline friend, when they were last seen */
  update_time: string | null;
  room_id: string | null;
  /** 1 when pinned */
  inTop: number | null;
  petHomeLv: number | null;
  game: GameRecord;
  vipInfo: VipInfo;
  nameEffect: string | null;
  /** the special id as text, for the search */
  sid: string | null;
  special_id_info: SpecialIdInfo | null;
}

/** A row of the conversation list: a chat, or a notice that stands among the chats. */
export interface ConversationRow {
  conversation_id: string;
  /** the peer; in a crowd chat the sender of the latest message */
  id: string;
  name: string;
  image: string;
  sex: string;
  /** "SINGLE", "CROWD", "CROWD_FORCE", the type of a notice, or "" */
  message_type: string;
  message: string;
  /** ISO 8601; null for a notice that never came */
  time: string | null;
  unreadNumber: number;
  /** up to when the user has read, in milliseconds as text */
  last_updatetime: string | null;
  extra: { gift_msg: number };
  crowd_name: string | null;
  crowd_image: string | null;
  /** JSON text of what the crowd is bound to */
  crowd_binding: string | null;
  /** muted: its unread messages don't count in the total */
  is_disable: boolean;
  is_top: boolean;
  vipInfo: VipInfo;
}

/** The chat of the user's family. */
export interface FamilyRow {
  id: string;
  /** ISO 8601 */
  time: string;
  message: string;
  unreadNumber: number;
  extra: { gift_msg: number };
}
