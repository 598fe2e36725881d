import { actionType } from '@/constants/actionTypes';
import { storageKeys } from '@/constants/storageKeys';
import type { ChatEventRecord } from '@/core/platform/hostTypes';
import { actionCreator } from '@/core/store/actionCreator';
import type { AppThunk } from '@/core/store/types';
import { createUserEntries } from '../userEntries';
import type { FeedbackFields } from './feedbackReducer';

declare global {
  interface Actions {
    [actionType.GET_NEW_FEEDBACK]: { payload: Partial<FeedbackFields> };
    [actionType.UPDATE_FEEDBACK]: { payload: ChatEventRecord & FeedbackKeeper };
    [actionType.READ_FEEDBACK]: { payload: FeedbackKeeper };
    [actionType.READ_GROUP_REQ]: {};
  }
}

/** Where the feedback conversation of this user is kept. */
export interface FeedbackKeeper {
  /** the signed-in user's id */
  keyId?: string;
  /** true when the server keeps it */
  useFeedbackSystem?: boolean;
}

/** Puts back the feedback conversation that the device kept for the user. */
export const getFeedBack = (payload?: Partial<FeedbackFields>) =>
  actionCreator({ type: actionType.GET_NEW_FEEDBACK, payload });

const userEntries = createUserEntries(storageKeys.LOCAL_FEEDBACK_MAP);

function keep({ keyId, useFeedbackSystem }: FeedbackKeeper, entry: Partial<FeedbackFields>): void {
  if (useFeedbackSystem) userEntries.clear();
  else if (keyId) userEntries.save(keyId, entry);
}

export function updateFeedBack(payload: ChatEventRecord & FeedbackKeeper): AppThunk {
  return (dispatch, getState) => {
    dispatch({ type: actionType.UPDATE_FEEDBACK, payload });
    const { name, image, message, time, unreadNumber } = getState().feedback.feedbackData;
    keep(payload, { name, image, message, time, unreadNumber });
  };
}

export function readFeekBack(payload: FeedbackKeeper): AppThunk {
  return (dispatch, getState) => {
    dispatch({ type: actionType.READ_FEEDBACK, payload });
    keep(payload, getState().feedback.feedbackData.toObject());
  };
}

export const readGroupReq = () => actionCreator({ type: actionType.READ_GROUP_REQ });
