import { actionType } from '@/constants/actionTypes';
import type { ChatEventRecord } from '@/core/platform/hostTypes';
import { actionCreator } from '@/core/store/actionCreator';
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

export const updateFeedBack = (payload: ChatEventRecord & FeedbackKeeper) =>
  actionCreator({ type: actionType.UPDATE_FEEDBACK, payload });

export const readFeekBack = (payload: FeedbackKeeper) =>
  actionCreator({ type: actionType.READ_FEEDBACK, payload });

export const readGroupReq = () => actionCreator({ type: actionType.READ_GROUP_REQ });
