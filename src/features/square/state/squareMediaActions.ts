import { actionType } from '@/constants/actionTypes';
import { storageKeys } from '@/constants/storageKeys';
import { DB } from '@/core/storage';
import { actionCreator } from '@/core/store/actionCreator';
import type { AppThunk, PayloadOf } from '@/core/store/types';
import type { Moment } from './records';
import type { DetailParams, FloatBtnStatusFields, VoiceDescription } from './squareMediaReducer';

declare global {
  interface Actions {
    [actionType.UPDATE_PLAY_MUSIC_MOMENT_INFO]: { payload: Moment };
    [actionType.UPDATE_PLAY_MUSIC_INFO]: { payload: { param: VoiceDescription | Moment } };
    [actionType.UPDATE_PLAY_MUSIC_STATUS]: { payload: { param: { status: number } } };
    [actionType.UPDATE_PLAY_MUSIC_DURATION]: { payload: { param: number } };
    [actionType.UPDATE_PLAY_MUSIC_CURRENT_TIME]: { payload: { param: number } };
    [actionType.UPDATE_PLAY_MUSIC_CURRENT_PERCENT]: { payload: { param: unknown } };
    [actionType.CLEAR_PLAY_MUSIC_INFO]: { payload: { param: unknown } };
    [actionType.UPDATE_PLAY_MUSIC_BUTTON_STATUS]: { payload: Partial<FloatBtnStatusFields> };
    [actionType.UPDATE_PLAY_MUSIC_BUTTON_OPEN_STATUS]: { payload: Partial<FloatBtnStatusFields> };
    [actionType.UPDATE_AUDIO_FAVORITES_HINT_STATUS]: { payload: { status: number } };
    [actionType.UPDATE_MUSIC_BUTTON_REMMEND_MSG_HAS_SHOW_STATUS]: { payload: { status: boolean } };
    [actionType.UPDATE_MUSIC_BUTTON_REMMEND_MSG_SHOW_STATUS]: { payload: { status: boolean } };
    [actionType.UPDATE_STOP_PLAY_MUSIC_ACTION_STATUS]: { payload: { param: unknown } };
    [actionType.UPDATE_YOUTUBE_STATUS]: { payload: { visible: boolean; youtube?: Moment['outsideInfo'] } };
    [actionType.UPDATE_FOCUS_MOMENT_DETAIL_PARAMS]: { payload: DetailParams };
    [actionType.CLEAR_FOCUS_MOMENT_DETAIL_PARAMS]: { payload: DetailParams };
  }
}

/** Asks for a post to be heard; for the post that plays, pauses or goes on. */
export const updatePlayMusicMomentInfo = (payload: Moment) =>
  actionCreator({ type: actionType.UPDATE_PLAY_MUSIC_MOMENT_INFO, payload });

/** The player begins to load this audio. */
export const updatePlayMusicInfo = (param: Moment | VoiceDescription) =>
  actionCreator({ type: actionType.UPDATE_PLAY_MUSIC_INFO, payload: { param } });

/** `status` is one of `audioStatus`. */
export const updatePlayMusicStatus = (param: { status: number }) =>
  actionCreator({ type: actionType.UPDATE_PLAY_MUSIC_STATUS, payload: { param } });

/** In seconds, like the next one. */
export const updatePlayMusicDuration = (param: number) =>
  actionCreator({ type: actionType.UPDATE_PLAY_MUSIC_DURATION, payload: { param } });

export const updatePlayMusicCurrentTime = (param: number) =>
  actionCreator({ type: actionType.UPDATE_PLAY_MUSIC_CURRENT_TIME, payload: { param } });

export const updatePlayMusicCurrentPercent = (param: unknown) =>
  actionCreator({ type: actionType.UPDATE_PLAY_MUSIC_CURRENT_PERCENT, payload: { param } });

/** The player has let go of its audio. */
export const clearPlayMusicInfo = (param?: unknown) =>
  actionCreator({ type: actionType.CLEAR_PLAY_MUSIC_INFO, payload: { param } });

/** The end of the hint at the favourites, which closing the panel brings, holds on this device for good. */
export const updatePlayMusicFloatBtnStatus =
  (payload: Partial<FloatBtnStatusFields>): AppThunk =>
  (dispatch, getState) => {
    const hinted = () => getState().squareMedia.favoritesHintStatus;
    const before = hinted();
    dispatch(actionCreator({ type: actionType.UPDATE_PLAY_MUSIC_BUTTON_STATUS, payload }));
    if (hinted() !== before) DB.put(storageKeys.PLAYER_FAVORITES_HINT, { state: 1 }).catch(() => {});
  };

export const updatePlayMusicButtonOpenStatus = (payload: Partial<FloatBtnStatusFields>) =>
  actionCreator({ type: actionType.UPDATE_PLAY_MUSIC_BUTTON_OPEN_STATUS, payload });

export const updateAudioFavoritesHintStatus = (status = 1) =>
  actionCreator({ type: actionType.UPDATE_AUDIO_FAVORITES_HINT_STATUS, payload: { status } });

/** Whether the hint that the disc can be dragged was ever shown. */
export const updateHasShowAudioRemmendBtn = (
  payload: PayloadOf<typeof actionType.UPDATE_MUSIC_BUTTON_REMMEND_MSG_HAS_SHOW_STATUS>,
) => actionCreator({ type: actionType.UPDATE_MUSIC_BUTTON_REMMEND_MSG_HAS_SHOW_STATUS, payload });

/** Shows or hides that hint. */
export const updateShowAudioRemmendBtn = (
  payload: PayloadOf<typeof actionType.UPDATE_MUSIC_BUTTON_REMMEND_MSG_SHOW_STATUS>,
) => actionCreator({ type: actionType.UPDATE_MUSIC_BUTTON_REMMEND_MSG_SHOW_STATUS, payload });

/** The player has followed the request to stop. */
export const updateStopPlayMusicActionStatus = (param?: unknown) =>
  actionCreator({ type: actionType.UPDATE_STOP_PLAY_MUSIC_ACTION_STATUS, payload: { param } });

export const updateSquareYoutubeStatus = (payload: PayloadOf<typeof actionType.UPDATE_YOUTUBE_STATUS>) =>
  actionCreator({ type: actionType.UPDATE_YOUTUBE_STATUS, payload });

/** The post detail screen with these parameters has focus: it needs the position of the audio. */
export const updateFocusMomentDetailParams = (payload: DetailParams) =>
  actionCreator({ type: actionType.UPDATE_FOCUS_MOMENT_DETAIL_PARAMS, payload });

/** Takes the same object that was given when the screen gained the focus. */
export const clearFocusMomentDetailParams = (payload: DetailParams) =>
  actionCreator({ type: actionType.CLEAR_FOCUS_MOMENT_DETAIL_PARAMS, payload });
