import { actionType } from '@/constants/actionTypes';
import { actionCreator } from '@/core/store/actionCreator';
import type { PayloadOf } from '@/core/store/types';
import type { Moment, ServerPost, ServerTime, Subject } from './records';

declare global {
  interface Actions {
    [actionType.UPDATE_SQUARE_CONCERN_ONE_STATUS]: {
      payload: {
        followId: string;
        /** The outcome; without it every copy flips. */
        follows?: boolean;
        feedId?: string | null;
        pageKey?: string;
      };
    };
    [actionType.CLEAR_MOMENT_DATA]: { payload: { pageKey: string } };
    [actionType.DELETE_ONE_MOMENT]: { payload: HandleData };
    [actionType.UPDATE_SQUARE_FAVORITES_SONG_STATUS]: { payload: { data: HandleData } };
    [actionType.UPDATE_ONE_MOMENT_DETAILS]: {
      payload: { item: Moment; newPost: ServerPost; now?: ServerTime; pageKey?: string };
    };
    [actionType.UPDATE_ONE_MOMENT_FAVORITE]: { payload: { data: HandleData & { momentListType?: string } } };
    [actionType.UPDATE_SQUARE_PRAISE_STATUS]: { payload: { data: HandleData } };
    [actionType.UPDATE_ONE_MOMENT_SHOWED_TO]: { payload: HandleData & { showed_to: number } };
    [actionType.UPDATE_ONE_MOMENT_SONG_NAME]: { payload: { item: Moment; song_name: string } };
    [actionType.UPDATE_ONE_MOMENT_SUBJECT]: { payload: { item: Moment; subjects: Array<Partial<Subject>> } };
    [actionType.UPDATE_ONE_MOMENT_TEXT]: { payload: { item: Moment; text: string } };
  }
}

/**
 * A screen tells here what the server has confirmed about a post or a user; all lists of the feed follow.
 * Likes and favourites carry no value: each dispatch flips them, so dispatch once for each change.
 */

/** What a post cell hands to its screen. */
export interface HandleData {
  item: Moment;
  /** the post's place in the cell's list */
  index?: number;
  /** the route key of the screen */
  pageKey?: string;
}

export const clearMomentData = (payload: PayloadOf<typeof actionType.CLEAR_MOMENT_DATA>) =>
  actionCreator({ type: actionType.CLEAR_MOMENT_DATA, payload });

export const deleteOneMoment = (payload: HandleData) =>
  actionCreator({ type: actionType.DELETE_ONE_MOMENT, payload });

export const updateFavoriteSongStatus = (
  payload: PayloadOf<typeof actionType.UPDATE_SQUARE_FAVORITES_SONG_STATUS>,
) => actionCreator({ type: actionType.UPDATE_SQUARE_FAVORITES_SONG_STATUS, payload });

/** `feedId` names the card of recommended users in which the button was tapped. */
export const updateMomentConcernOneStatus = (
  payload: PayloadOf<typeof actionType.UPDATE_SQUARE_CONCERN_ONE_STATUS>,
) => actionCreator({ type: actionType.UPDATE_SQUARE_CONCERN_ONE_STATUS, payload });

/** `now` is the server's time in the answer that brought the edited post. */
export const updateMomentDetails = (payload: PayloadOf<typeof actionType.UPDATE_ONE_MOMENT_DETAILS>) =>
  actionCreator({ type: actionType.UPDATE_ONE_MOMENT_DETAILS, payload });

/** `momentListType` is the kind of the list in which the post stands. */
export const updateMomentFavoriteStatus = (
  payload: PayloadOf<typeof actionType.UPDATE_ONE_MOMENT_FAVORITE>,
) => actionCreator({ type: actionType.UPDATE_ONE_MOMENT_FAVORITE, payload });

export const updateMomentPraiseStatus = (payload: PayloadOf<typeof actionType.UPDATE_SQUARE_PRAISE_STATUS>) =>
  actionCreator({ type: actionType.UPDATE_SQUARE_PRAISE_STATUS, payload });

/** 2 shown in the square, 3 to friends, 5 only on the author's page. */
export const updateMomentShowedTo = (payload: PayloadOf<typeof actionType.UPDATE_ONE_MOMENT_SHOWED_TO>) =>
  actionCreator({ type: actionType.UPDATE_ONE_MOMENT_SHOWED_TO, payload });

export const updateMomentSongName = (payload: PayloadOf<typeof actionType.UPDATE_ONE_MOMENT_SONG_NAME>) =>
  actionCreator({ type: actionType.UPDATE_ONE_MOMENT_SONG_NAME, payload });

export const updateMomentSubject = (payload: PayloadOf<typeof actionType.UPDATE_ONE_MOMENT_SUBJECT>) =>
  actionCreator({ type: actionType.UPDATE_ONE_MOMENT_SUBJECT, payload });

export const updateMomentText = (payload: PayloadOf<typeof actionType.UPDATE_ONE_MOMENT_TEXT>) =>
  actionCreator({ type: actionType.UPDATE_ONE_MOMENT_TEXT, payload });
