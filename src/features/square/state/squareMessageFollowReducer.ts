/*
 * Collects pages of follow notices and their paging state. Both come from `takeNotices`, but this
 * reducer itself decides, from whether the page was empty, which list to keep and whether more can
 * be loaded. Sign-out restores the empty start.
 */
import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { createReducer } from '@/core/store/createReducer';
import { type NoticePaging, type NoticesArrived, noPaging, takeNotices } from './noticeLists';
import type { SquareNotice } from './records';

declare global {
  interface Actions {
    [actionType.UPDATA_MESSAGE_FOLLOW_LIST]: NoticesArrived;
  }
}

export interface SquareMessageFollowFields extends NoticePaging {
  followMessageList: List<SquareNotice>;
}

const SquareMessageFollow = Record<SquareMessageFollowFields>(
  { followMessageList: List(), ...noPaging },
  'SquareMessageFollow',
);
export type SquareMessageFollowState = RecordOf<SquareMessageFollowFields>;
const start = SquareMessageFollow();

/** Who began to follow the user. Here only an empty page ends the list, and it leaves the list as it is. */
export const squareMessageFollowReducer = createReducer<SquareMessageFollowState>(start, {
  [actionType.UPDATA_MESSAGE_FOLLOW_LIST]: (state, action) => {
    const taken = takeNotices(state.followMessageList, action);
    if (!taken) return state;
    const followMessageList = taken.isEmptyPage ? state.followMessageList : taken.list;
    // `noMoreData` stands after the spread so that it overrides a value from `taken.paging`. A
    // page with a single notice gives false and the new list; an empty one gives true.
    return state.merge({ ...taken.paging, followMessageList, noMoreData: taken.isEmptyPage });
  },
  // Returns the shared start record, so notices of one user don't stay for the next.
  [actionType.USER_LOGOUT]: () => start,
});
