// A user in the service's words. Any field may be missing from an answer.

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
  /** The family chat's id on the host. */
  lc_id?: string;
  group_decor?: { group_avatar?: string | null } | null;
  group_tag?: { img?: string }[];
}

export interface VipInfo {
  active?: boolean;
  lvl?: number;
  /** six hexadecimal digits */
  nameColor?: string;
  left_days?: number;
  /** Set once a membership has ended. */
  expired_days?: number;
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

export interface Relationship {
  user?: Person;
  relation_name?: string;
}

/** The answer of both lists of close relationships. The host reads more of an entry. */
export interface Relationships {
  datas?: Relationship[];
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
  role?: {
    titles?: { text?: string; type?: string | number }[];
    customs?: string[];
    is_role_owned?: boolean;
  } | null;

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

export interface BirthdayInfo {
  /** "YYYY-MM-DD" */
  birthday?: string;
  can_update?: boolean;
  modify_left_days?: number;
  is_show?: number;
}

/** What "/user/info" and the login answers tell users about themselves. */
export interface SignedInUser extends ProfileUser {
  id: string;
  /** The public user number. */
  uid: number | string;
  name: string;
  image: string;
  sex: number;
  token?: { access_token: string } | null;
  is_new_user?: boolean;
  /** An in-app link to open right after signing in. */
  page?: string;
  /** In milliseconds. */
  reg_time?: number;
  /** Diamonds and coins. */
  money?: { dim?: number; gold?: number };
  birthday_info?: BirthdayInfo | null;
  badge_info?: { is_badge_owned?: boolean } | null;
  /** The 3D figure. */
  noru?: { noru_user_big_url?: string; noru_display?: boolean } | null;
  honorRankPosition?: number;
  voice_introduce?: { status?: number } | null;
  card_effect?: object | null;
  is_anchor?: boolean;
  anchor_msg?: string;
  has_pwd?: boolean;
  /** The account has a gesture password. */
  isGesture?: boolean | number;
  /** The account's rights; administrators have the higher numbers. */
  type?: number | string;
  /** The region of the host's services. */
  lc?: string;
  /** Of a tourist who skipped the login. */
  fastTrack?: boolean;
}
