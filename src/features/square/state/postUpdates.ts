import { actionType } from '@/constants/actionTypes';
import { readAnswer } from '@/core/store/answers';
import type { Handler, HandlerMap } from '@/core/store/createReducer';
import type { Refused } from '@/core/store/types';
import type { CardPath } from './cardRequests';
import {
  addComment,
  removeComment,
  toggleFavorite,
  toggleFavoriteSong,
  toggleLike,
  type Viewer,
} from './postChanges';
import type { Moment, ServerPost } from './records';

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

/** Counts and shows a comment that was written here. */
export const takeNewComment =
  <State>(
    changeCopies: ChangeCopies<State>,
    viewerOf: (state: State) => Viewer,
  ): Handler<State, typeof actionType.UPDATE_MOMENT_COMMENT_LIKE_COUNT> =>
  (state, { payload }) =>
    changeCopies(state, payload?.item?._id, (post) => addComment(post, payload, viewerOf(state)));

export const dropComment =
  <State>(changeCopies: ChangeCopies<State>): Handler<State, typeof actionType.DELETE_MOMENT_REPLY> =>
  (state, action) => {
    const { body, others } = readAnswer(action);
    return changeCopies(state, others._id, (post) => removeComment(post, body.comment_id));
  };

/** Takes over what the server says of one post now. */
export const takeLatest =
  <State>(
    changeCopies: ChangeCopies<State>,
    refresh: (post: Moment, latest: ServerPost) => Moment,
  ): Handler<State, typeof actionType.UPDATE_ONE_SQUARE_MOMENT_INFO> =>
  (state, action) => {
    const { body, data } = readAnswer(action);
    const latest = data?.post;
    return latest ? changeCopies(state, body.post_id, (post) => refresh(post, latest)) : state;
  };

/** Whom the author shows a post to, for lists that hold it in any case. */
export const takeVisibility =
  <State>(changeCopies: ChangeCopies<State>): Handler<State, typeof actionType.UPDATE_ONE_MOMENT_SHOWED_TO> =>
  (state, { payload }) =>
    changeCopies(state, payload?.item?._id, (post) => post.set('showed', { showed_to: payload.showed_to }));

/** The details of the room or family that a post carries, loaded when its card is unfolded. */
export function cardUpdates<State>(changeCopies: ChangeCopies<State>): HandlerMap<State> {
  const takeFailure =
    (field: 'roomInfoDetail' | 'groupInfoDetail') =>
    (state: State, { payload, error }: Partial<Refused<CardPath>>) =>
      changeCopies(state, payload?.others?.postId, (post) =>
        post.set(field, { fail: true, failMessage: error?.message }),
      );
  return {
    [actionType.UPDATE_SQUARE_MOMENT_ROOM_INFO]: (state, action) => {
      const { data, others } = readAnswer(action);
      return changeCopies(state, others.postId, (post) => post.set('roomInfoDetail', data));
    },
    [actionType.UPDATE_SQUARE_MOMENT_ROOM_INFO_FAIL]: takeFailure('roomInfoDetail'),
    [actionType.UPDATE_SQUARE_MOMENT_GROUP_INFO]: (state, action) => {
      const { data, others } = readAnswer(action);
      return changeCopies(state, others.postId, (post) => post.set('groupInfoDetail', data?.group ?? null));
    },
    [actionType.UPDATE_SQUARE_MOMENT_GROUP_INFO_FAIL]: takeFailure('groupInfoDetail'),
  };
}
