import { type List, Record, type RecordOf } from 'immutable';
import type { Mention } from '@/core/host/askForText';
import type { AddonData, FamilyCard, GoldenWedding, RoomCard } from './formateAddonData';
import type { FamilyBadge } from './people';
import type { Subject } from './subjects';

export interface Count {
  count: number;
}

export interface PostAuthor {
  user_id: string;
  name: string;
  image: string;
  /** Set for well-known people, who get a badge beside the avatar. */
  influential?: unknown;
  sex?: number;
  followStatus?: number;
}

interface PostPicture {
  url: string;
  /** width over height; 0 or missing when the server doesn't know */
  aspect_ratio?: number;
  image_id?: string;
}

export interface PostAudio {
  url: string;
  /** in seconds */
  length: number;
  size?: number;
  song_id?: string;
  song_name?: string;
  song_img?: string;
  default_img?: string;
  /** the host's id of a song recorded on this device */
  local_id?: string;
  music_id?: string;
  /** goes back to the server with a new name for the song */
  hash?: string;
  room_id?: string;
}

export type { Mention };

/** A comment as it comes along with its post, or a reply with its comment. */
export interface CommentPreview extends Partial<MomentFields> {
  _id?: string;
  text: string;
  mentions: Mention[];
  poster: PostAuthor;
  post_id?: string;
}

/** A user whom a post mentions; the server names the id in either way. */
export interface MentionedUser {
  id?: string;
  user_id?: string;
  name?: string;
  image?: string;
}

/** What stands in place of a card's details when they could not be loaded. */
export interface CardFailure {
  fail?: boolean;
  failMessage?: string;
}

export interface RoomDetail extends CardFailure {
  room_id?: string;
  title?: string;
  level?: string;
  userCount?: number;
  users?: ({ avatar?: string } | null)[];
  grp_info?: FamilyBadge | null;
}

export interface FamilyDetail extends CardFailure {
  _id?: string;
  name?: string;
  image?: string;
  level?: number | string;
  active_point?: number;
  member_count?: number;
  desc?: string;
  /** The first one leads the family. */
  members?: { name?: string }[];
  own_name?: string;
}

/** Where a list goes on, in the server's own terms; 0 at its end. */
export type ListCursor = string | number | null;

/** The server's clock in an answer, in ms. */
export type ServerTime = number | null | undefined;

export interface MomentFields {
  /** 1 text with pictures, 2 audio or song, 3 video */
  feed_type: number | null;
  /** Only the first one is used. */
  audios: PostAudio[] | null;
  can_comment: boolean | null;
  /** `datas` is a short preview; on a comment, both are about its replies. */
  comments: (Count & { datas?: CommentPreview[] }) | null;
  gifts: { count?: number; popular?: number } | null;
  created_at: string | number | null;
  is_liked: boolean;
  /** Null when the server doesn't say: then there is no follow button. */
  is_followed: boolean | null;
  /** What the follow button shows: `is_followed` on arrival, flipped by each follow and unfollow. */
  concerned: boolean | null;
  likes: Count | null;
  pictures: PostPicture[] | null;
  poster: PostAuthor | '';
  /** 2 everyone, 3 friends only, 5 the author only */
  showed: { showed_to: number } | null;
  /** Of a pinned post: when the pin ends. */
  sort: number | null;
  /** Topics stand between two "#" in it. */
  text: string | null;
  videos: unknown[];
  _id: string | null;
  /** 1 while an administrator has it pinned */
  set_top: number | null;
  extra_data: { recommend_at_rank?: number } | null;
  is_favorite: boolean | null;
  favorites: Count | null;
  /** 1 for a live post, anything else for one that its author deleted */
  status: number | null;
  location: { l?: string } | null;
  at_users: MentionedUser[] | null;
  subjects: Array<Partial<Subject>> | null;
  /** views, or listens of a song */
  views: Count | null;
  /** on a reply: whom it answers */
  resp_to: PostAuthor | null;
  recommend: boolean;
  /** The signed-in user wrote it; of a comment, may manage it. */
  isMaster: boolean | null;
  needFold: boolean | null;
  set_top_timeout: boolean | null;
  hotMomentImg: null;
  /** A song of this device in a post's clothes, for the music player. */
  isLocal: boolean;
  /** Comments written here since the list was loaded; they follow the preview. */
  currentComments: List<CommentPreview> | null;
  momentListType: string | null;
  dateInfo: null;
  roomInfo: RoomCard | null;
  roomInfoDetail: RoomDetail | null;
  groupInfo: FamilyCard | null;
  groupInfoDetail: FamilyDetail | null;
  youtube: null;
  feed_data_type: number | null;
  /** the embedded video; one with a `key` can be played */
  outsideInfo: { key?: string; title?: string; thumbnail_url?: string } | null;
  /** 1 while its author has it pinned on the own page */
  self_top: number | null;
  permission: { edit?: boolean } | null;
  /** The server's time when the post came: what relative times are counted from. */
  now: ServerTime;
  /** `status` 1 is a featured post or the best comment, -1 not */
  qc: { status?: number } | null;
  /** "solo", "chorus" or "large_chorus" */
  book_type: string;
  is_favorite_song: boolean;
  video: { cover_url?: string; cover_aspect_ratio?: number; url?: string } | null;
  goldenWeddingInfo: GoldenWedding | null;
  /** On the anonymous board: likes and comments have endpoints of their own, the author opens nothing. */
  anonymous: boolean;
  mentions: Mention[];
}

/** A post as the server sends it. */
export type ServerPost = Partial<MomentFields> & { addon_data?: AddonData | null };

/** A post of the feed, or a comment or reply to one. */
export const Moment = Record<MomentFields>(
  {
    feed_type: null,
    audios: null,
    can_comment: null,
    comments: null,
    gifts: null,
    created_at: null,
    is_liked: false,
    is_followed: null,
    concerned: null,
    likes: null,
    pictures: null,
    poster: '',
    showed: null,
    sort: null,
    text: null,
    videos: [],
    _id: null,
    set_top: null,
    extra_data: null,
    is_favorite: null,
    favorites: null,
    status: null,
    location: null,
    at_users: null,
    subjects: null,
    views: null,
    resp_to: null,
    recommend: true,
    isMaster: null,
    needFold: null,
    set_top_timeout: null,
    hotMomentImg: null,
    isLocal: false,
    currentComments: null,
    momentListType: null,
    dateInfo: null,
    roomInfo: null,
    roomInfoDetail: null,
    groupInfo: null,
    groupInfoDetail: null,
    youtube: null,
    feed_data_type: null,
    outsideInfo: null,
    self_top: null,
    permission: null,
    now: null,
    qc: null,
    book_type: 'solo',
    is_favorite_song: false,
    video: null,
    goldenWeddingInfo: null,
    anonymous: false,
    mentions: [],
  },
  'Moment',
);

export type Moment = RecordOf<MomentFields>;

export const isMoment = (value: unknown): value is Moment => value instanceof Moment;
