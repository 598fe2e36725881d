import { Record, type RecordOf } from 'immutable';

export interface SquareMessageCountFields {
  unreadNumber: number | null;
  /** of the latest notice */
  time: any;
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

export interface SquareNoticeFields {
  created_at: any;
  /** the post, the comment answered, the new comment (`content`) and the type of a gift */
  data: { post?: any; comment?: any; content?: any; gift_type?: string; [field: string]: any } | null;
  /** 10 a like of the post, 11 of a comment, 22 a gift */
  noti_sub_type: number | null;
  /** 1 like, 2 comment, 3 follow, 4 mention */
  noti_type: number | null;
  poster: any;
  sort: any;
  status: number | null;
  updated_at: any;
  user_id: string | null;
  __v: any;
  _id: string | null;
  /** Who liked, in the reverse of the order in which the server has them. */
  posters: any[] | null;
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
