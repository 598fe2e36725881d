/*
 * Collects pages of mention notices into one list with its paging state. `takeNotices` joins the
 * arriving action to the held list, and its result replaces list and paging in a single merge.
 * Sign-out goes back to the empty start.
 */
import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { createReducer } from '@/core/store/createReducer';
import { type NoticePaging, type NoticesArrived, noPaging, takeNotices } from './noticeLists';
import type { SquareNotice } from './records';

declare global {
  interface Actions {
    [actionType.UPDATA_MESSAGE_AT_LIST]: NoticesArrived;
  }
}

export interface SquareMessageAtFields extends NoticePaging {
  atMessageList: List<SquareNotice>;
}

const SquareMessageAt = Record<SquareMessageAtFields>(
  { atMessageList: List(), ...noPaging },
  'SquareMessageAt',
);
export type SquareMessageAtState = RecordOf<SquareMessageAtFields>;
/**
 * One immutable record serves as both the initial and the signed-out state.
 */
const start = SquareMessageAt();

/** Where the user was mentioned. */
export const squareMessageAtReducer = createReducer<SquareMessageAtState>(start, {
  [actionType.UPDATA_MESSAGE_AT_LIST]: (state, action) => {
    const taken = takeNotices(state.atMessageList, action);
    // When `takeNotices` returns nothing usable, the state object stays the same, paging included.
    return taken ? state.merge({ atMessageList: taken.list, ...taken.paging }) : state;
  },
  [actionType.USER_LOGOUT]: () => start,
});
