import { Record, type RecordOf } from 'immutable';
import type { Time } from '@/core/utils/dateUtils';
import type { Count, Mention } from './Moment';

export interface SquareMessageCountFields {
  unreadNumber: number | null;
  /** of the latest notice */
  time: Time;
  /** 1 like, 2 comment, 3 new follower, 4 mention */
  message_type: number | string | null;
  /** the conversation that stands for these notices in the message list */
  id: string | null;
}

/** How many notices of one kind are unread. */
export const SquareMessageCount = Record<SquareMessageCountFields>(
  { unreadNumber: null, time: null, message_type: null, id: null },
  'SquareMessageCount',
);
export type SquareMessageCount = RecordOf<SquareMessageCountFields>;

interface NoticePerson {
  user_id?: string;
  name?: string;
  image?: string;
  /** when they acted */
  at?: Time;
}

export interface NoticeComment {
  id?: string;
  poster?: NoticePerson;
  text?: string;
  mentions?: Mention[];
}

/** What a notice tells of its post. */
export interface NoticePost {
  id: string;
  feed_type?: number;
  picture?: { url?: string }[];
  audio?: { default_img?: string; song_img?: string }[];
  poster?: NoticePerson;
  text?: string;
  likes?: Count;
  anonymous?: boolean;
}

export interface SquareNoticeFields {
  created_at: Time;
  /** the post, the comment answered, the new comment (`content`) and the type of a gift */
  data: { post?: NoticePost; comment?: NoticeComment; content?: NoticeComment; gift_type?: string } | null;
  /** 10 a like of the post, 11 of a comment, 22 a gift */
  noti_sub_type: number | null;
  /** 1 like, 2 comment, 3 follow, 4 mention */
  noti_type: number | null;
  poster: NoticePerson | null;
  sort: unknown;
  status: number | null;
  updated_at: Time;
  user_id: string | null;
  __v: unknown;
  _id: string | null;
  /** Who liked, in the reverse of the order in which the server has them. */
  posters: NoticePerson[] | null;
  anonymous: boolean;
}

export const SquareNotice = Record<SquareNoticeFields>(
  {
    created_at: null,
    data: null,
    noti_sub_type: null,
    noti_type: null,
    poster: null,
    sort: null,
    status: null,
    updated_at: null,
    user_id: null,
    __v: null,
    _id: null,
    posters: null,
    anonymous: false,
  },
  'SquareMessageCount',
);
export type SquareNotice = RecordOf<SquareNoticeFields>;
