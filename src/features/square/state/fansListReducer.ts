/*
 * Holds the signed-in user's followers and the paging of that list. Pages go through `takeUsers`,
 * and when it takes nothing the state stays as it was. Follows made elsewhere are carried into the
 * rows, and signing out restores the starting state.
 */
import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { createReducer } from '@/core/store/createReducer';
import type { Answered } from '@/core/store/types';
import type { PageAsked } from './countedPages';
import {
  type FollowPaging,
  isSkipping,
  noPaging,
  takeUsers,
  toggleFollowed,
  type UserPage,
} from './followLists';
import type { Fans } from './records';

declare global {
  interface Endpoints {
    [apiPaths.API_MOMENT_USERLIST_FOLLOWER]: { body: PageAsked; data: UserPage | null };
  }
  interface Actions {
    [actionType.UPDATE_FANS_LIST]: Answered<typeof apiPaths.API_MOMENT_USERLIST_FOLLOWER>;
  }
}

export interface FansListFields extends FollowPaging {
  fansList: List<Fans>;
}

const FansList = Record<FansListFields>({ fansList: List(), ...noPaging }, 'FansList');
export type FansListState = RecordOf<FansListFields>;
const start = FansList();

/** Who follows the signed-in user. */
export const fansListReducer = createReducer<FansListState>(start, {
  [actionType.UPDATE_FANS_LIST]: (state, action) => {
    // A follower need not be followed back, so `concerned` comes from each row's `is_followed`.
    const taken = takeUsers(state.fansList, action, isSkipping, ({ is_followed }) => ({
      concerned: is_followed,
    }));
    return taken ? state.merge({ fansList: taken.list, ...taken.paging }) : state;
  },
  // `concernListReducer` handles this action too, so one dispatch keeps both lists in step.
  [actionType.UPDATE_SQUARE_CONCERN_ONE_STATUS]: (state, action) =>
    state.set('fansList', toggleFollowed(state.fansList, action)),
  // Lets paging go on again without dropping the rows held.
  [actionType.CLEAR_FANS_DATA_RECORD]: (state) => state.set('noMoreData', false),
  [actionType.USER_LOGOUT]: () => start,
});
