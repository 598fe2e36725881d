import { actionCreator } from '@/actions/actionCreator';
import { newActionTypes } from '@/constants/actionTypes';

/** Tells which card of the deck is on top after a swipe. */
export const selectedRecommendUserIDs = (payload: { cardIndex: number }) =>
  actionCreator({ type: newActionTypes.SELECTED_RECOMMEND_USER_IDS, payload });

/** Makes a voice introduction the app's current sound. */
export const updatePlayMusicProfileInfo = (payload: { [field: string]: any }) =>
  actionCreator({ type: newActionTypes.UPDATE_PLAY_MUSIC_PROFILE_INFO, payload });
