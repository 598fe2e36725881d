/*
 * Drives the daily deck of recommended users, the list of liked ones and the user's own discovery
 * settings. A swipe moves the top card in the store first, then tells the server and, near the end
 * of the deck, asks for more cards. Answers that matter to the store name an action type, which
 * recommendFriendsReducer handles; the reports of a swipe and a like ignore theirs.
 */
import { newActionTypes } from '@/constants/actionTypes';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { apiPaths } from '@/constants/apiPaths';
import { askForUser } from '@/core/api/askForUser';
import { type CallApiOptions, callApi } from '@/core/api/callApi';
import { callOnce } from '@/core/api/callOnce';
import { shushuReport } from '@/core/host/rnToNativeUtils';
import { actionCreator } from '@/core/store/actionCreator';
import type { AppThunk, PayloadOf } from '@/core/store/types';
import type { VoiceDescription } from '@/features/square/state/squareMediaReducer';
import { refreshUser } from '@/socialData/state/refreshUser';

declare global {
  interface Endpoints {
    [apiPaths.API_SET_LIKE_RECOMMEND_USER]: { body: { likeId: string } };
    [apiPaths.API_UPDATE_TODAY_RECOMMEND_ITER]: {};
    [apiPaths.API_CHANGE_PROFILE]: { body: ProfileChange };
  }
  interface Actions {
    [newActionTypes.SELECTED_RECOMMEND_USER_IDS]: { payload: { cardIndex: number } };
    [newActionTypes.UPDATE_PLAY_MUSIC_PROFILE_INFO]: { payload: VoiceDescription };
  }
}

/** What is left out stays as it is. */
interface ProfileChange {
  name?: string;
  gender?: number;
  signature?: string;
  avatar?: string;
  /** what the image host calls the avatar, and which host that is */
  objectId?: string;
  host?: string;
}

/** Tells which card of the deck is on top after a swipe. */
export const selectedRecommendUserIDs = (
  payload: PayloadOf<typeof newActionTypes.SELECTED_RECOMMEND_USER_IDS>,
) => actionCreator({ type: newActionTypes.SELECTED_RECOMMEND_USER_IDS, payload });

/** Makes a voice introduction the app's current sound. */
export const updatePlayMusicProfileInfo = (payload: VoiceDescription) =>
  actionCreator({ type: newActionTypes.UPDATE_PLAY_MUSIC_PROFILE_INFO, payload });

/**
 * Success handler for requests whose answer changes nothing in the store.
 */
const unread = () => {};

export const todaysUsers: CallApiOptions = {
  api: apiPaths.API_TODAY_RECOMMENDED_USER,
  body: {},
  success: newActionTypes.UPDATE_RECOMMEND_TODAY_USER_LIST,
};

const getRecommedUser = () => askForUser(todaysUsers);

const setLikeRecommedUser = (likeId: string) =>
  callApi({ api: apiPaths.API_SET_LIKE_RECOMMEND_USER, body: { likeId }, success: unread });

/**
 * The body names no card, so the server has to be told once per swipe.
 */
const updateTodayRecommendIter = () =>
  callApi({ api: apiPaths.API_UPDATE_TODAY_RECOMMEND_ITER, body: {}, success: unread });

/** The card at this index has left the deck. With two cards or fewer behind it, more are asked for. */
export const swipeCard =
  (index: number, isLiked: boolean): AppThunk =>
  (dispatch, getState) => {
    // Read before the dispatch below, which changes cardIndex. The deck stays good for the rest of
    // the function as an immutable snapshot.
    const { cardIndex, recommendNewUserList: deck } = getState().recommendUser;
    // The same card may be reported twice. Once card 4 is gone cardIndex is 5, so a second report
    // of 4 ends here, before it can send another like or count another swipe.
    if (cardIndex === index + 1) return;
    dispatch(selectedRecommendUserIDs({ cardIndex: index + 1 }));
    // With 10 cards, swiping index 7 gives 3 and leaves two behind it, so a refill starts; index 6
    // gives 4 and does not.
    if (deck.size - index < 4) dispatch(getRecommedUser());
    dispatch(updateTodayRecommendIter());
    // An index beyond the deck yields undefined, and then no like is sent.
    const likeId = deck.get(index)?._id;
    if (isLiked && likeId) dispatch(setLikeRecommedUser(likeId));
    shushuReport(
      isLiked ? analyticsEvents.EVENT_RECOMMEND_SWIPED_LIKE : analyticsEvents.EVENT_RECOMMEND_SWIPED_DISLIKE,
    );
    if (index === deck.size - 1) dispatch(getRecommedUser());
  };

/**
 * The reducer reads start back from the request: 0 begins the list anew, any other value adds to
 * it.
 */
export const getListRecommedUser = (start: number): CallApiOptions => ({
  api: apiPaths.API_GET_LIKE_RECOMMEND_USER_LIST,
  body: { start, limit: 20 },
  success: newActionTypes.GET_LIKE_RECOMMEND_USER_LIST,
});

/**
 * The answer need not repeat the id, because the reducer takes likeId from the request body to
 * find whom to remove.
 */
export const removeRecommedUser = (likeId: string) =>
  callOnce(`withdraw like:${likeId}`, {
    api: apiPaths.API_REMOVE_LIKE_RECOMMEND_USER,
    body: { likeId },
    success: newActionTypes.REMOVE_LIKE_RECOMMEND_USER,
  });

/**
 * The answer replaces the stored settings as a whole.
 */
export const openRecommendUser = () =>
  askForUser({
    api: apiPaths.API_OPEN_RECOMMEND_USER_INFO,
    body: {},
    success: newActionTypes.UPDATE_RECOMMEND_USER_CONFIG,
  });

export const requestChangeProfile =
  (signature: string): AppThunk =>
  (dispatch) =>
    void dispatch(
      callApi({
        api: apiPaths.API_CHANGE_PROFILE,
        body: { signature },
        // The new signature is not written to the store here; the user is loaded again once the
        // server has accepted it.
        success: () => dispatch(refreshUser()),
      }),
    );
