/*
 * Holds the unread counters for four kinds of notices. The table `counters` ties the server's
 * number for a kind to a field of the state and to an id. Arriving counts are looked up by number
 * and replace the whole counter; reading looks up by id and sets the number to 0. Logout returns
 * to the start, where all four are null.
 */
import { Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { Constant } from '@/constants/constant';
import { readRows } from '@/core/store/answers';
import { createReducer } from '@/core/store/createReducer';
import { SquareMessageCount } from './records';

/** How many notices of each kind are unread; null until the first counts have come. */
export interface SquareMessageFields {
  likeCount: SquareMessageCount | null;
  replyCount: SquareMessageCount | null;
  followCount: SquareMessageCount | null;
  atCount: SquareMessageCount | null;
}

const SquareMessage = Record<SquareMessageFields>(
  { likeCount: null, replyCount: null, followCount: null, atCount: null },
  'SquareMessage',
);
export type SquareMessageState = RecordOf<SquareMessageFields>;
const start = SquareMessage();

const counters: ReadonlyArray<{ field: keyof SquareMessageFields; type: number; id: string }> = [
  { field: 'likeCount', type: 1, id: Constant.SQUARE_MESSAGE_LIKE_ID },
  { field: 'replyCount', type: 2, id: Constant.SQUARE_MESSAGE_COMMENTED_ID },
  { field: 'followCount', type: 3, id: Constant.SQUARE_MESSAGE_FOLLWOER_ID },
  { field: 'atCount', type: 4, id: Constant.SQUARE_MESSAGE_AT_ID },
];

export const squareMessageReducer = createReducer<SquareMessageState>(start, {
  [actionType.UPDATA_MESSAGE_COUNT]: (state, { payload }) => {
    const counts = readRows(payload?.param?.data) ?? [];
    // A kind that the answer leaves out keeps its counter.
    return state.withMutations((next) => {
      for (const { type, count, last_time } of counts) {
        const counter = counters.find((one) => one.type === type);
        // A type outside 1 to 4 has no field here and is passed over.
        if (!counter) continue;
        const { field, id } = counter;
        next.set(field, SquareMessageCount({ time: last_time, unreadNumber: count, message_type: type, id }));
      }
    });
  },
  [actionType.READ_MESSAGE_COUNT]: (state, { payload }) => {
    const { id } = payload?.param ?? {};
    // Without an id every kind counts as read; an id that is not in the table gives an empty
    // array, and the state stays as it is.
    const seen = id ? counters.filter((counter) => counter.id === id) : counters;
    return seen.reduce(
      (next, { field }) => next.set(field, next[field]?.set('unreadNumber', 0) ?? null),
      state,
    );
  },
  [actionType.USER_LOGOUT]: () => start,
});
