import { Map as ImmutableMap } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { createReducer } from '@/core/store/createReducer';

/** A new object for each follow and unfollow. */
export interface FollowChange {
  follows: boolean;
}

/** By user id; only what changed since the sign-in, for pages that keep the server's record themselves. */
export type FollowChangesState = ImmutableMap<string, FollowChange>;

const start: FollowChangesState = ImmutableMap();

export const followChangesReducer = createReducer<FollowChangesState>(start, {
  [actionType.UPDATE_SQUARE_CONCERN_ONE_STATUS]: (state, { payload }) =>
    payload?.followId && payload.follows !== undefined
      ? state.set(payload.followId, { follows: payload.follows })
      : state,
  [actionType.USER_LOGOUT]: () => start,
});
