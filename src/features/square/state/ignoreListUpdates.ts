/*
 * Handlers that fill, extend and empty the set of ignored post ids in the square's state; they
 * change the store and write nothing to storage.
 */
import { Set as ImmutableSet } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { HandlerMap } from '@/core/store/createReducer';
import type { SquareState } from './squareReducer';

/** The pinned posts that the user doesn't want to see again; the device keeps them too. */
export const ignoreListUpdates: HandlerMap<SquareState> = {
  [actionType.INIT_SQUARE_IGNORE_RECOMMEND_LIST]: (state, { payload }) =>
    state.set('ignoreRecommendList', payload?.ignoreRecommendList ?? ImmutableSet()),
  [actionType.ADD_SQUARE_IGNORE_RECOMMEND_LIST]: (state, { payload }) => {
    const id = payload?.param?.item?._id;
    const held = state.get('ignoreRecommendList') ?? ImmutableSet<string>();
    // An id already in the set gives back the same set, and a post without an id leaves the state
    // as it is.
    return id ? state.set('ignoreRecommendList', held.add(id)) : state;
  },
  [actionType.CLEAR_SQUARE_IGNORE_RECOMMEND_LIST]: (state) =>
    state.set('ignoreRecommendList', ImmutableSet()),
};
