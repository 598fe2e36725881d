import { Record, type RecordOf } from 'immutable';
import type { Time } from '@/core/utils/dateUtils';
import type { VoiceIntroduceFields } from '@/features/activity/state/recommendRecords';
import type { Count, PostAuthor } from './Moment';

/** The family beside a user's or a room's name. */
export interface FamilyBadge {
  image?: string;
  short_name?: string;
}

export interface PosterFields {
  game: unknown;
  image: string;
  last_time: Time;
  name: string;
  sex: number | null;
  _id: string | null;
}

/** The owner of a personal post page. */
export const Poster = Record<PosterFields>(
  { game: null, image: '', last_time: null, name: '', sex: null, _id: null },
  'Poster',
);
export type Poster = RecordOf<PosterFields>;

interface PhotoFields {
  id: string | null;
  url: string | null;
  _id: string | null;
}

/** A picture of a user's photo wall. */
export const Photo = Record<PhotoFields>({ id: null, url: null, _id: null }, 'Photo');
export type Photo = RecordOf<PhotoFields>;

export interface RecommendUserFields {
  avatar_box: unknown;
  game: unknown;
  id: string | null;
  _id: string | null;
  image: string | null;
  is_friend: boolean | '';
  last_time: Time;
  location_v2: unknown;
  name: string;
  sex: number | string;
  signature: string;
  /** follows the signed-in user: the button of a followed one then says so */
  is_followee: boolean | null;
  is_followed: boolean | null;
  /** the public user number */
  uid: string | number | null;
  /** what the follow button shows */
  concerned: boolean | null;
  photos: Partial<PhotoFields>[];
  voice_introduce: VoiceIntroduceFields | null;
  /** the last answer to this user in the discovery deck */
  user_action: string;
}

export const RecommendUser = Record<RecommendUserFields>(
  {
    avatar_box: null,
    game: null,
    id: null,
    _id: null,
    image: null,
    is_friend: '',
    last_time: null,
    location_v2: 1,
    name: '',
    sex: 'null',
    signature: '',
    is_followee: null,
    is_followed: null,
    uid: null,
    concerned: null,
    photos: [],
    voice_introduce: null,
    user_action: '',
  },
  'RecommendUser',
);
export type RecommendUser = RecordOf<RecommendUserFields>;

export const isRecommendUser = (value: unknown): value is RecommendUser => value instanceof RecommendUser;

export interface FansFields {
  followed_at: Time;
  /** what the follow button shows */
  concerned: boolean | null;
  game: unknown;
  id: string | null;
  image: string | null;
  is_followed: boolean | null;
  /** follows the signed-in user */
  be_followed: boolean | null;
  /** Friends have no follow button. */
  is_friend: boolean | null;
  last_time: Time;
  name: string | null;
  sex: number | null;
  signature: string | null;
  location_v2: unknown;
  /** where a live host can be met */
  roomInfo: { type: string; id: string } | null;
  /** ticked in the list for new users */
  selected: boolean | null;
  grp_info: FamilyBadge | null;
}

/** A row of the lists of fans, follows, live hosts and people to follow. */
export const Fans = Record<FansFields>(
  {
    followed_at: null,
    concerned: null,
    game: null,
    id: null,
    image: null,
    is_followed: null,
    be_followed: null,
    is_friend: null,
    last_time: null,
    name: null,
    sex: null,
    signature: null,
    location_v2: null,
    roomInfo: null,
    selected: null,
    grp_info: null,
  },
  'Fans',
);
export type Fans = RecordOf<FansFields>;

export interface UserLikeFields {
  game: unknown;
  image: string;
  last_time: Time;
  like_at: Time;
  name: string;
  sex: number | null;
  id: string | null;
  signature: string | null;
}

/** Somebody who liked a post. */
export const UserLike = Record<UserLikeFields>(
  { game: null, image: '', last_time: null, like_at: null, name: '', sex: null, id: null, signature: null },
  'UserLike',
);
export type UserLike = RecordOf<UserLikeFields>;

export interface ViewsFields {
  /** Guests have no profile to open. */
  isTourist: boolean | null;
  content_id: string | null;
  created_at: Time;
  /** the last view */
  updated_at: Time;
  poster: PostAuthor | null;
  views: Count | null;
}

/** Somebody who looked at a post. */
export const Views = Record<ViewsFields>(
  { isTourist: null, content_id: null, created_at: null, updated_at: null, poster: null, views: null },
  'Views',
);
export type Views = RecordOf<ViewsFields>;

export interface SquareGiftFields {
  content_id: string | null;
  created_at: Time;
  /** key of the gift list */
  gift_type: string | null;
  popular: number | null;
  poster: PostAuthor | null;
  updated_at: Time;
  cost_count: number;
  _id: string | null;
}

/** A gift that somebody gave to a post. */
export const SquareGift = Record<SquareGiftFields>(
  {
    content_id: null,
    created_at: null,
    gift_type: null,
    popular: null,
    poster: null,
    updated_at: null,
    cost_count: 1,
    _id: null,
  },
  'SquareGift',
);
export type SquareGift = RecordOf<SquareGiftFields>;
