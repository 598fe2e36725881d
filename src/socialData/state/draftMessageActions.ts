import { actionType } from '@/constants/actionTypes';
import { actionCreator } from '@/core/store/actionCreator';
import type { PayloadOf } from '@/core/store/types';

declare global {
  interface Actions {
    [actionType.GET_DRAFT_MESSAGE]: { payload: { signle?: StoredDrafts; family?: StoredDrafts } };
    [actionType.UPDATE_DRAFT_MESSAGE]: { payload: DraftReport };
  }
}

/** By the id of the conversation, or of the family chat. */
export type StoredDrafts = { readonly [chatId: string]: string };

/** Puts back the drafts that the device kept for the user. */
export const getDraftMessage = (payload: PayloadOf<typeof actionType.GET_DRAFT_MESSAGE>) =>
  actionCreator({ type: actionType.GET_DRAFT_MESSAGE, payload });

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
