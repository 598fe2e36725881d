/*
 * Holds two lists of followed users: `concernList` and, for live hosts, `fmConcernList`. Pages of
 * both go through `takeUsers`, and when it takes nothing the state is returned as it was. The
 * paging fields in the state belong to `concernList` alone. A follow or unfollow elsewhere is
 * carried into that list too, and signing out restores the starting state.
 */
import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { readAnswer, readRows } from '@/core/store/answers';
import { createReducer } from '@/core/store/createReducer';
import type { Answered } from '@/core/store/types';
import type { PageAsked } from './countedPages';
import {
  type FollowPaging,
  isSkipGiven,
  isSkipping,
  noPaging,
  takeUsers,
  toggleFollowed,
  type UserPage,
} from './followLists';
import { type Fans, formateRoomInfo } from './records';

declare global {
  interface Endpoints {
    [apiPaths.API_GET_FOLLOW_FM_HOST]: {
      body: PageAsked;
      data: (UserPage & { follow_count: number }) | null;
    };
    [apiPaths.API_MOMENT_USERLIST_CONCERN]: { body: PageAsked; data: UserPage | null };
  }
  interface Actions {
    [actionType.UPDATE_FOLLOW_FM_HOST_LIST]: Answered<typeof apiPaths.API_GET_FOLLOW_FM_HOST>;
    [actionType.UPDATE_CONCERNS_LIST]: Answered<typeof apiPaths.API_MOMENT_USERLIST_CONCERN>;
  }
}

export interface ConcernListFields extends FollowPaging {
  concernList: List<Fans>;
  /** those of them who are live hosts */
  fmConcernList: List<Fans>;
  /** how many users are followed in all */
  fmFollowCount: number | null;
}

const ConcernList = Record<ConcernListFields>(
  { concernList: List(), ...noPaging, fmConcernList: List(), fmFollowCount: null },
  'ConcernList',
);
export type ConcernListState = RecordOf<ConcernListFields>;
const start = ConcernList();

/** Whom the signed-in user follows. */
export const concernListReducer = createReducer<ConcernListState>(start, {
  [actionType.UPDATE_CONCERNS_LIST]: (state, action) => {
    // Whoever is in this list is followed by definition, so `concerned` is set here and not read
    // from the row, as the list of fans does.
    const taken = takeUsers(state.concernList, action, isSkipping, () => ({ concerned: true }));
    return taken ? state.merge({ concernList: taken.list, ...taken.paging }) : state;
  },
  [actionType.UPDATE_FOLLOW_FM_HOST_LIST]: (state, action) => {
    // A host's `ol_status` is turned into the room info that the record holds.
    const taken = takeUsers(state.fmConcernList, action, isSkipGiven, ({ ol_status }) => ({
      concerned: true,
      roomInfo: formateRoomInfo(ol_status),
    }));
    if (!taken) return state;
    const { data } = readAnswer(action);
    // The count is believed only when the answer also holds rows: with 12 held, an answer without
    // a readable `datas` leaves 12.
    const fmFollowCount = data && readRows(data.datas) ? data.follow_count : state.fmFollowCount;
    // `taken.paging` is left out on purpose of the merge, because it would overwrite the paging of
    // `concernList`.
    return state.merge({ fmConcernList: taken.list, fmFollowCount });
  },
  [actionType.UPDATE_SQUARE_CONCERN_ONE_STATUS]: (state, action) =>
    state.set('concernList', toggleFollowed(state.concernList, action)),
  // Lets paging go on again; the rows already held stay.
  [actionType.CLEAR_CANCERN_DATA_RECORD]: (state) => state.set('noMoreData', false),
  [actionType.USER_LOGOUT]: () => start,
});
