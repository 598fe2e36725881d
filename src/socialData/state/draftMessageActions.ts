import { actionType } from '@/constants/actionTypes';
import { actionCreator } from '@/core/store/actionCreator';

declare global {
  interface Actions {
    [actionType.GET_DRAFT_MESSAGE]: {
      payload: {
        signle?: { readonly [conversationId: string]: string };
        family?: { readonly [familyId: string]: string };
      };
    };
    [actionType.UPDATE_DRAFT_MESSAGE]: { payload: DraftReport };
  }
}

/** Puts back the drafts that the device kept for the user. */
export const getDraftMessage = (payload: {
  signle?: { readonly [conversationId: string]: string };
  family?: { readonly [familyId: string]: string };
}) => actionCreator({ type: actionType.GET_DRAFT_MESSAGE, payload });

export interface DraftReport {
  /** the kind of chat, such as "SINGLE" */
  typeKey: string;
  /** the conversation's id */
  id: string;
  /** "" when the draft was cleared */
  message: string;
  /** the signed-in user's id */
  keyId?: string;
}

export const updateDraftMessage = (payload: DraftReport) =>
  actionCreator({ type: actionType.UPDATE_DRAFT_MESSAGE, payload });
