import { actionType } from '@/constants/actionTypes';
import { actionCreator } from '@/core/store/actionCreator';
import type { SquareMessageCountFields } from './records';

declare global {
  interface Actions {
    [actionType.UPDATA_MESSAGE_COUNT]: { payload: { param: CountsAnswer } };
    [actionType.READ_MESSAGE_COUNT]: { payload: { param: Partial<SquareMessageCountFields> } };
  }
}

/** The unseen notices of one kind. */
export interface NoticeCount {
  /** 1 like, 2 comment, 3 new follower, 4 mention */
  type?: number;
  count?: number;
  last_time?: number;
}

export interface CountsAnswer {
  data?: NoticeCount[] | null;
}

/** `param` is the whole answer of the request for the counts. */
export const updateMessageCount = (param: CountsAnswer) =>
  actionCreator({ type: actionType.UPDATA_MESSAGE_COUNT, payload: { param } });

/** The user opened the notices of the counter with this `id`; without one, has read them all. */
export const readMessageCount = (param: Partial<SquareMessageCountFields>) =>
  actionCreator({ type: actionType.READ_MESSAGE_COUNT, payload: { param } });
