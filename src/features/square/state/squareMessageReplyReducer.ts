/*
 * Keeps the notices of replies together with their paging fields. A page that arrives goes to
 * takeNotices with the list held so far and no builder of its own, so making the records is left
 * to that function. Its list and paging are merged in one step, and logout puts back the empty
 * record.
 */
import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { createReducer } from '@/core/store/createReducer';
import { type NoticePaging, type NoticesArrived, noPaging, takeNotices } from './noticeLists';
import type { SquareNotice } from './records';

declare global {
  interface Actions {
    [actionType.UPDATA_MESSAGE_REPLY_LIST]: NoticesArrived;
  }
}

export interface SquareMessageReplyFields extends NoticePaging {
  replyMessageList: List<SquareNotice>;
}

const SquareMessageReply = Record<SquareMessageReplyFields>(
  { replyMessageList: List(), ...noPaging },
  'SquareMessageReply',
);
export type SquareMessageReplyState = RecordOf<SquareMessageReplyFields>;
const start = SquareMessageReply();

/** Comments on the user's posts and comments. */
export const squareMessageReplyReducer = createReducer<SquareMessageReplyState>(start, {
  [actionType.UPDATA_MESSAGE_REPLY_LIST]: (state, action) => {
    const taken = takeNotices(state.replyMessageList, action);
    // Nothing taken means the same state object, not a copy.
    return taken ? state.merge({ replyMessageList: taken.list, ...taken.paging }) : state;
  },
  [actionType.USER_LOGOUT]: () => start,
});
