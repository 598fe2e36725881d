import { actionType } from '@/constants/actionTypes';
import { readAnswer } from '@/store/answers';
import type { HandlerMap } from '@/store/createReducer';
import type { StoreAction } from '@/store/types';
import { toggleFavorite, toggleFavoriteSong, toggleLike } from './postChanges';
import type { Moment } from './records';

/** Applies a change to every copy of a post that a slice holds; without one, the state stays the same object. */
export type ChangeCopies<State> = (state: State, id: unknown, change: (post: Moment) => Moment) => State;

/** The updates that all slices with posts apply alike. A slice's own rules follow them in its table. */
export function postUpdates<State>(changeCopies: ChangeCopies<State>): HandlerMap<State> {
  return {
    [actionType.UPDATE_SQUARE_PRAISE_STATUS]: (state, { payload }) =>
      changeCopies(state, payload?.data?.item?._id, toggleLike),
    [actionType.UPDATE_ONE_MOMENT_FAVORITE]: (state, { payload }) =>
      changeCopies(state, payload?.data?.item?._id, toggleFavorite),
    [actionType.UPDATE_SQUARE_FAVORITES_SONG_STATUS]: (state, { payload }) =>
      changeCopies(state, payload?.data?.item?._id, toggleFavoriteSong),
    [actionType.UPDATE_SQUARE_MOMENT_POPULAR]: (state, { payload }) =>
      changeCopies(state, payload?.post_id, (post) => post.set('gifts', payload.gifts)),
    ...cardUpdates(changeCopies),
  };
}

/** The details of the room or family that a post carries, loaded when its card is unfolded. */
export function cardUpdates<State>(changeCopies: ChangeCopies<State>): HandlerMap<State> {
  const update =
    (field: 'roomInfoDetail' | 'groupInfoDetail', read: (action: StoreAction) => any) =>
    (state: State, action: StoreAction) => {
      const detail = read(action) ?? null;
      return changeCopies(state, readAnswer(action).others.postId, (post) => post.set(field, detail));
    };
  const failure = ({ error }: StoreAction) => ({ fail: true, failMessage: error?.message });
  return {
    [actionType.UPDATE_SQUARE_MOMENT_ROOM_INFO]: update('roomInfoDetail', ({ response }) => response?.data),
    [actionType.UPDATE_SQUARE_MOMENT_ROOM_INFO_FAIL]: update('roomInfoDetail', failure),
    [actionType.UPDATE_SQUARE_MOMENT_GROUP_INFO]: update(
      'groupInfoDetail',
      ({ response }) => response?.data?.group,
    ),
    [actionType.UPDATE_SQUARE_MOMENT_GROUP_INFO_FAIL]: update('groupInfoDetail', failure),
  };
}
