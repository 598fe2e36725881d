/*
 * Types the payloads of four composer actions by adding them to the global `Actions` interface,
 * and builds each action through `actionCreator`. `pushMomentReducer` handles all four: two set
 * the flags of the video link hint, two set or empty the chosen topic.
 */
import { actionType } from '@/constants/actionTypes';
import { actionCreator } from '@/core/store/actionCreator';
import type { Subject } from './records';

declare global {
  interface Actions {
    [actionType.UPDATE_YOUTUBE_REMMEND_MSG_SHOW_STATUS]: { payload: { status: boolean } };
    [actionType.UPDATE_YOUTUBE_REMMEND_MSG_HAS_SHOW_STATUS]: { payload: { status: boolean } };
    [actionType.UPDATE_PUSHMOMENT_SUBJECT_SELECTED]: { payload: Subject };
    /**
     * Carries no payload: the reducer answers the type alone by setting the chosen topic to null.
     */
    [actionType.CLEAR_PUSHMOMENT_SUBJECT_SELECTED]: {};
  }
}

/** Shows or hides the hint about video links. */
export const updateShowYoutubeRemmend = (payload: { status: boolean }) =>
  actionCreator({ type: actionType.UPDATE_YOUTUBE_REMMEND_MSG_SHOW_STATUS, payload });

/** While true, the composer still looks whether the hint was ever shown. */
export const updateHasShowYoutubeRemmend = (payload: { status: boolean }) =>
  actionCreator({ type: actionType.UPDATE_YOUTUBE_REMMEND_MSG_HAS_SHOW_STATUS, payload });

export const updatePushMomentSubject = (payload: Subject) =>
  actionCreator({ type: actionType.UPDATE_PUSHMOMENT_SUBJECT_SELECTED, payload });

export const clearPushMomentSubject = () =>
  actionCreator({ type: actionType.CLEAR_PUSHMOMENT_SUBJECT_SELECTED });
