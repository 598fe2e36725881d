/*
 * Keeps the notices of likes together with their paging fields. A page that arrives goes to
 * takeNotices along with the list held so far and withPosters as the way to build a record; the
 * list and paging it gives back are merged into the state in one step. Logout puts back the shared
 * empty record.
 */
import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { createReducer } from '@/core/store/createReducer';
import { type NoticePaging, type NoticesArrived, noPaging, takeNotices } from './noticeLists';
import { SquareNotice, type SquareNoticeFields } from './records';

declare global {
  interface Actions {
    [actionType.UPDATA_MESSAGE_LIKE_LIST]: NoticesArrived;
  }
}

export interface SquareMessageLikeFields extends NoticePaging {
  likeMessageList: List<SquareNotice>;
}

const SquareMessageLike = Record<SquareMessageLikeFields>(
  { likeMessageList: List(), ...noPaging },
  'SquareMessageLike',
);
export type SquareMessageLikeState = RecordOf<SquareMessageLikeFields>;
const start = SquareMessageLike();

/** The server has the latest one last. */
const withPosters = (notice: Partial<SquareNoticeFields>) =>
  SquareNotice({ ...notice, posters: Array.isArray(notice.posters) ? [...notice.posters].reverse() : [] });

/** Who liked the user's posts and comments. */
export const squareMessageLikeReducer = createReducer<SquareMessageLikeState>(start, {
  [actionType.UPDATA_MESSAGE_LIKE_LIST]: (state, action) => {
    const taken = takeNotices(state.likeMessageList, action, withPosters);
    // When takeNotices gives nothing back, the same state object is returned, so whoever compares
    // by reference sees no change.
    return taken ? state.merge({ likeMessageList: taken.list, ...taken.paging }) : state;
  },
  [actionType.USER_LOGOUT]: () => start,
});
