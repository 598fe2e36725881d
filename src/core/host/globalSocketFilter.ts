import { Constant } from '@/constants/constant';

const forwarded = [
  Constant.TYPE_SYSTEM_OPERATION,
  Constant.TYPE_ADD_ACCEPT_FRIEND,
  Constant.TYPE_FEED_NOTIFY_ADD,
  Constant.TYPE_RM_ST_UP,
  Constant.TYPE_REC_FRIEND_REQ,
  Constant.TYPE_REC_GROUP_JOIN_REQ,
  Constant.TYPE_GROUP_JOIN_REQ_CHANGE,
  Constant.TYPE_ROLE_POP,
  Constant.TYPE_RECOMMEND_POP,
];

/** The frames of the host's global socket that reach the app: a frame type, and the `type` of its payload. */
export const filterType = [
  { type: Constant.TYPE_NOTIFY_SERVER, chlid: forwarded.map((value) => ({ key: 'type', value })) },
];
