interface AvatarBox {
  avatar_box_type?: string;
}

/** Somebody as an avatar with a name shows them. */
export interface Person {
  name?: string;
  image?: string;
  /** 1 is male */
  sex?: number;
  avatar_box?: AvatarBox | null;
}

interface Partner extends Person {
  has_couple?: boolean;
  /** The Me tab has a row for the partner. */
  display?: boolean;
  couple_user_id?: string;
  couple_info_id?: string;
  pass_days?: number;
}

/** A family, with what the user is in it. */
export interface Membership {
  _id?: string;
  group_id?: string;
  gid?: number | string;
  name?: string;
  image?: string;
  level?: number | string;
  level_image?: string;
  is_owner?: boolean;
  title?: string;
  title_name?: string;
  active_point?: number;
  member_count?: number;
  group_decor?: { group_avatar?: string | null } | null;
  group_tag?: { img?: string }[];
}

export interface VipInfo {
  active?: boolean;
  lvl?: number;
  /** six hexadecimal digits */
  nameColor?: string;
  left_days?: number;
  gift_card_left_days?: number;
}

export interface MiniGameResult {
  gameType?: string;
  name?: string;
  icon?: string;
  level?: { val?: number } | null;
  count?: { total?: number; win?: number } | null;
}

export interface CurrentRoom {
  /** The room type. */
  level?: string;
  child_type?: string;
  room_id?: string;
  title?: string;
  cover?: { url?: string } | null;
  userCount?: number;
}

export interface ReceivedGift {
  type: string | number;
  count?: number;
  cat_type?: number;
  sort?: number;
}

export interface GiftCategory {
  cat_type?: number;
  name?: string;
  enabled?: boolean;
}

/** The answer of "/gift_map/received_gift_list". */
export interface ReceivedGifts {
  gift?: ReceivedGift[];
  gift_cat_meta?: GiftCategory[];
  /** `level` and `level_small` are pictures; `star` may have a fraction. */
  cur_level?: { level?: string; level_small?: string; star?: number } | null;
  received_count?: number;
}

/** The answer of both lists of close relationships. Only the host reads an entry. */
export interface Relationships {
  datas?: unknown[];
  base_relation_count?: number;
}

interface SongPost {
  text?: string;
  audios?: { default_img?: string; song_name?: string }[];
}

/** A user as "/user/info" tells them, or as much of that as the opener of a profile knew. */
export interface ProfileUser extends Person, Pick<ReceivedGifts, 'gift' | 'gift_cat_meta'> {
  id?: string;
  uid?: number | string;
  signature?: string;
  special_id_info?: { sid?: string | number } | null;
  location_v2?: { s?: string } | null;
  /** `state` holds the bits of `Constant`. */
  privacy?: { state?: number } | null;
  vipInfo?: VipInfo | null;
  name_effect?: { decor_type?: string } | null;
  pendant_effect?: { decor_type?: string } | null;
  page_effect?: { decor_type?: string } | null;
  extra_data?: { profiles?: { bg_img?: { url?: string } } } | null;
  role?: { titles?: { text?: string; type?: string | number }[]; customs?: string[] } | null;

  be_liked?: number;
  popular?: number;
  feed_datas?: { follower_count?: number; follow_count?: number } | null;

  is_friend?: boolean;
  is_followed?: boolean;
  is_liked_today?: boolean;
  /** The user's friend request waits for the viewer's answer. */
  has_be_friend_req?: boolean;
  /** The viewer has blocked the user. */
  isBlock?: boolean;
  /** The user has blocked the viewer. */
  isBeBlock?: boolean;
  /** The service has banned the account. */
  block_info?: { blocked?: boolean; message?: string } | null;
  conversation_id?: string;

  room_status?: CurrentRoom | null;
  couple?: Partner | null;
  group?: Membership | null;
  pet?: { id?: string } | null;
  photos?: { id?: string; url?: string }[];
  feed_newest?: { texts?: string[]; images?: string[] } | null;
  last_audio_feeds?: { feeds?: SongPost[] } | null;
  /** The gifts come from a list of their own, not from this record. */
  use_new_gift?: boolean;

  game?: { level?: number; win?: number; lose?: number; escape?: number } | null;
  /** The rank: `type` is a level's name, `experience` the combat power. */
  active?: { type?: string; title?: string; star?: number; experience?: number } | null;
  mini_game_datas?: {
    pop?: MiniGameResult[];
    /** Places are counted from 0. */
    rank?: { all?: { gameType?: string; rank: number }[] };
  } | null;
}

/** A link hands over texts, and an answer may be empty: what is no record is nobody. */
export function readProfileUser(value: unknown): ProfileUser | null {
  return value && typeof value === 'object' && !Array.isArray(value) ? value : null;
}

/** The entries of a list from the service, which may be missing, be no list or have holes. */
export function entriesOf<Entry>(list: readonly Entry[] | null | undefined): Entry[] {
  return Array.isArray(list) ? list.filter((entry) => entry !== null && entry !== undefined) : [];
}

export const hasPrivacyBit = (user: ProfileUser | null, bit: number) =>
  ((user?.privacy?.state ?? 0) & bit) !== 0;

export const isBlockedEitherWay = (user: ProfileUser | null) => !!(user?.isBlock || user?.isBeBlock);
