// @ts-nocheck: its actions and answers have no types yet

import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { readAnswer } from '@/core/store/answers';
import type { Handler, HandlerMap } from '@/core/store/createReducer';
import type { Answered, Refused, StoreAction } from '@/core/store/types';
import {
  addComment,
  removeComment,
  toggleFavorite,
  toggleFavoriteSong,
  toggleLike,
  type Viewer,
} from './postChanges';
import type { FamilyDetail, Moment, RoomDetail, ServerPost } from './records';

declare global {
  interface Endpoints {
    [apiPaths.API_GET_ROOM_INFO]: { body: Todo; data: Todo; others: Todo };
  }
  interface Actions {
    [actionType.UPDATE_SQUARE_MOMENT_ROOM_INFO]: Answered<typeof apiPaths.API_GET_ROOM_INFO>;
    [actionType.UPDATE_SQUARE_MOMENT_ROOM_INFO_FAIL]: Refused<typeof apiPaths.API_GET_ROOM_INFO>;
  }
}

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
  <State>(changeCopies: ChangeCopies<State>, viewerOf: (state: State) => Viewer): Handler<State> =>
  (state, { payload }) =>
    changeCopies(state, payload?.item?._id, (post) => addComment(post, payload, viewerOf(state)));

export const dropComment =
  <State>(changeCopies: ChangeCopies<State>): Handler<State> =>
  (state, action) => {
    const { body, others } = readAnswer(action);
    return changeCopies(state, others._id, (post) => removeComment(post, body.comment_id));
  };

/** Takes over what the server says of one post now. */
export const takeLatest =
  <State>(
    changeCopies: ChangeCopies<State>,
    refresh: (post: Moment, latest: ServerPost) => Moment,
  ): Handler<State> =>
  (state, action) => {
    const { body, data } = readAnswer(action);
    return data?.post ? changeCopies(state, body.post_id, (post) => refresh(post, data.post)) : state;
  };

/** Whom the author shows a post to, for lists that hold it in any case. */
export const takeVisibility =
  <State>(changeCopies: ChangeCopies<State>): Handler<State> =>
  (state, { payload }) =>
    changeCopies(state, payload?.item?._id, (post) => post.set('showed', { showed_to: payload.showed_to }));

/** The details of the room or family that a post carries, loaded when its card is unfolded. */
export function cardUpdates<State>(changeCopies: ChangeCopies<State>): HandlerMap<State> {
  const update =
    (
      field: 'roomInfoDetail' | 'groupInfoDetail',
      read: (action: StoreAction) => RoomDetail | FamilyDetail | undefined,
    ) =>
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
