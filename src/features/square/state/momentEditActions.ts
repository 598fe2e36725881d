/*
 * Declares and builds the actions for the post being edited, for following a topic and for closing
 * a page of the common lists. The creators only wrap their payload; the change itself happens
 * where the action is handled.
 */
import { actionType } from '@/constants/actionTypes';
import { actionCreator } from '@/core/store/actionCreator';
import type { PayloadOf } from '@/core/store/types';
import type { Moment, MomentFields } from './records';

declare global {
  interface Actions {
    [actionType.CLEAR_COMMON_MOMENT_PAGE_DATA]: { payload: { pageKey: string } };
    /**
     * followId is the id of the topic, not of a user.
     */
    [actionType.UPDATE_SQUARE_SUBJECT_CONCERN_ONE_STATUS]: { payload: { followId: string } };
    [actionType.UPDATE_EDIT_MOMENT_DATA]: { payload: Partial<MomentFields> };
    [actionType.UPDATE_EDIT_MOMENT_DATA_VALUE]: { payload: Partial<MomentFields> };
  }
}

/** The post that is edited from now on. */
export const updateEditMomentData = (payload?: Moment) =>
  actionCreator({ type: actionType.UPDATE_EDIT_MOMENT_DATA, payload });

/**
 * All fields are optional, so a caller can pass just the ones it has.
 */
export const updateEditMomentDataValue = (payload: Partial<MomentFields>) =>
  actionCreator({ type: actionType.UPDATE_EDIT_MOMENT_DATA_VALUE, payload });

/**
 * Closes the one page with this key; the other common pages keep their posts.
 */
export const clearCommonMomentPageData = (
  payload: PayloadOf<typeof actionType.CLEAR_COMMON_MOMENT_PAGE_DATA>,
) => actionCreator({ type: actionType.CLEAR_COMMON_MOMENT_PAGE_DATA, payload });

/** Flips whether the user follows this topic. */
export const updateSubjectConcernOneStatus = (
  payload: PayloadOf<typeof actionType.UPDATE_SQUARE_SUBJECT_CONCERN_ONE_STATUS>,
) => actionCreator({ type: actionType.UPDATE_SQUARE_SUBJECT_CONCERN_ONE_STATUS, payload });
