import { Record, type RecordOf } from 'immutable';
import { givenFields } from '@/core/store/answers';
import { formatDate } from '@/core/utils/dateUtils';
import { textOf } from '@/core/utils/values';

interface ActivityRecruitFields {
  /** not 0 while the activity looks for helpers */
  status: number;
  /** the roles sought, keys of `recruitMap` */
  type: readonly string[];
  introduction: string;
  /** 1 when those who sign up are taken into a chat with the publisher */
  jump_chat: number;
}

/** The search for people who help with an activity. */
export const ActivityRecruit = Record<ActivityRecruitFields>(
  { status: 0, type: [], introduction: '', jump_chat: 0 },
  'ActivityRecruit',
);
export type ActivityRecruit = RecordOf<ActivityRecruitFields>;

export interface ActivityFields {
  _id: string | null;
  background_from: unknown;
  time: unknown;
  /** the host's number, as the publisher typed it */
  uid: string | number | null;
  sort: unknown;
  room_id: string | number | null;
  /** a poster set by the service, shown before `customize_url` */
  background: string | null;
  /** Cards show `theme`, else `activity_type`, else `name`. */
  name: string | null;
  activity_type: string | null;
  content: string | null;
  theme: string | null;
  from_user_info: { user_id?: string; name?: string; image?: string } | null;
  /** The poster was made on the template `model_id`. */
  is_model: boolean | null;
  model_id: string | null;
  /** the finished poster */
  customize_url: string | null;
  /** the picture that it was made on */
  origin_url: string | null;
  /** start times, in milliseconds or as date texts */
  begin_time: ReadonlyArray<number | string> | null;
  /** the same, to be shown */
  beginTimeDisplay: readonly string[] | null;
  /** "pending", "success", "faild" or "waiting_online" */
  review: string | null;
  /** "release": the user created it; "join": the user takes part */
  cur_type: string | null;
  is_join: boolean | null;
  join_total: number;
  join_list: ReadonlyArray<{ image?: string; user_id?: string }> | null;
  expire_at: unknown;
  /** index of the first start time that is still ahead */
  time_vaild: number;
  share_count: number;
  /** 1 when it is also shown in its room */
  in_room: number;
  recruit_info: ActivityRecruit | null;
  /** not 0 when the user offered to help */
  is_recruit: number | null;
  /** 0 lets the user see who offered to help with somebody else's activity */
  manageable_recruit_status: number;
}

/** An event that a user announces for a voice room. */
export const Activity = Record<ActivityFields>(
  {
    _id: null,
    background_from: null,
    time: null,
    uid: null,
    sort: null,
    room_id: null,
    background: null,
    name: null,
    activity_type: null,
    content: null,
    theme: null,
    from_user_info: null,
    is_model: null,
    model_id: null,
    customize_url: null,
    origin_url: null,
    begin_time: null,
    beginTimeDisplay: null,
    review: null,
    cur_type: null,
    is_join: null,
    join_total: 0,
    join_list: null,
    expire_at: null,
    time_vaild: 0,
    share_count: 0,
    in_room: 0,
    recruit_info: null,
    is_recruit: null,
    manageable_recruit_status: 1,
  },
  'Activity',
);
export type Activity = RecordOf<ActivityFields>;

/** An activity as the server sends it. */
export interface ActivityRow extends Partial<Omit<ActivityFields, 'recruit_info'>> {
  recruit_info?: Partial<ActivityRecruitFields> | null;
  user_recruit?: { status?: number; right?: number } | null;
}

export const formatStartTime = (time: Date | number | string) => formatDate(time, 'MM月dd日 hh:mm');

const toActivity = (row: ActivityRow, own: Partial<ActivityFields>): Activity =>
  Activity({
    ...givenFields(row),
    // Other answers have objects of these names, so they come unchecked.
    background: typeof row.background === 'string' ? row.background : null,
    content: textOf(row.content) || null,
    beginTimeDisplay: Array.isArray(row.begin_time) ? row.begin_time.map(formatStartTime) : [],
    is_recruit: row.user_recruit?.status || 0,
    recruit_info: row.recruit_info ? ActivityRecruit(row.recruit_info) : null,
    ...own,
  });

export const toSquareActivity = (row: ActivityRow): Activity =>
  toActivity(row, { manageable_recruit_status: row.user_recruit?.right ?? 1 });

export const toOwnActivity = (row: ActivityRow): Activity =>
  toActivity(row, { is_join: row.cur_type === 'join' });

export interface ActivityModelFields {
  name: string | null;
  url: string | null;
  /** becomes an activity's `model_id` */
  id: string | null;
}

/** A template for posters. */
export const ActivityModel = Record<ActivityModelFields>(
  { name: null, url: null, id: null },
  'ActivityModel',
);
export type ActivityModel = RecordOf<ActivityModelFields>;

export interface RecruitUserModelFields {
  activity_id: string;
  comment: string;
  created_at: number | string | null;
  image: string;
  name: string;
  sex: number | null;
  signature: string;
  /** the role, a key of `recruitMap` */
  type: string;
  uid: string | number;
  user_id: string;
}

/** Somebody who offers to help with an activity. */
export const RecruitUserModel = Record<RecruitUserModelFields>(
  {
    activity_id: '',
    comment: '',
    created_at: null,
    image: '',
    name: '',
    sex: null,
    signature: '',
    type: '',
    uid: '',
    user_id: '',
  },
  'RecruitUserModel',
);
export type RecruitUserModel = RecordOf<RecruitUserModelFields>;
