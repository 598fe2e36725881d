import { actionType } from '@/constants/actionTypes';
import { storageKeys } from '@/constants/storageKeys';
import { runOnce } from '@/core/api/runOnce';
import { setDraftSignle } from '@/core/host/rnToNativeUtils';
import { DB } from '@/core/storage';
import { actionCreator } from '@/core/store/actionCreator';
import type { AppThunk } from '@/core/store/types';
import { guarded } from '@/core/utils/guarded';
import { createUserEntries } from '../userEntries';
import { userIdOf } from './selectors';

declare global {
  interface Actions {
    [actionType.GET_DRAFT_MESSAGE]: { payload: DraftEntry };
    [actionType.UPDATE_DRAFT_MESSAGE]: { payload: DraftReport };
  }
}

/** By the id of the conversation, or of the family chat. */
export type StoredDrafts = { readonly [chatId: string]: string };

interface DraftEntry {
  signle?: StoredDrafts;
  family?: StoredDrafts;
}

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

const userEntries = createUserEntries(storageKeys.LOCAL_DRAFT_MESSAGE_MAP);

/** Whose stored drafts the slice holds. Until they are read, it must not be written over them. */
let ownerId: string | undefined;
/** What the host has reported meanwhile: newer than what is read. */
let early: DraftReport[] = [];
/** Who asks for a draft meanwhile. */
const waiting: (() => void)[] = [];

/** Reads the drafts that the device kept for the user who signs in. */
export const restoreDrafts =
  (userId: string): AppThunk =>
  (dispatch) => {
    ownerId = undefined;
    early = [];
    dispatch(readDrafts(userId));
  };

/** Goes on once the slice holds the user's stored drafts, or they turn out not to be readable. */
export const whenDraftsRead =
  (userId: string, goOn: () => void): AppThunk =>
  (dispatch) => {
    if (userId === ownerId) return goOn();
    waiting.push(goOn);
    dispatch(readDrafts(userId));
  };

const readDrafts =
  (userId: string): AppThunk =>
  (dispatch, getState) => {
    const read = async (end: () => void) => {
      const byUser = await DB.get<Record<string, DraftEntry>>(storageKeys.LOCAL_DRAFT_MESSAGE_MAP).catch(
        () => undefined,
      );
      end();
      if (userIdOf(getState()) !== userId) return;
      if (byUser !== undefined) {
        ownerId = userId;
        const entry = byUser?.[userId];
        // One that makes no sense must not cost what was reported meanwhile.
        if (entry) guarded(() => dispatch(getDraftMessage(entry)));
        for (const report of early.splice(0)) dispatch(updateDraftMessage(report));
      }
      for (const goOn of waiting.splice(0)) goOn();
    };
    dispatch(runOnce(`drafts:${userId}`, read));
  };

/** The host fills a chat that opens from the slice's own map. */
const handToHost = (): AppThunk => (_dispatch, getState) =>
  setDraftSignle(getState().draftMessage.singleDraftMessage);

export const getDraftMessage =
  (payload: DraftEntry): AppThunk =>
  (dispatch) => {
    dispatch(actionCreator({ type: actionType.GET_DRAFT_MESSAGE, payload }));
    dispatch(handToHost());
  };

/** Keeps what the user left unsent in a chat, also on the device. */
export const updateDraftMessage =
  (report: DraftReport): AppThunk =>
  (dispatch, getState) => {
    const { id, keyId } = report;
    if (!id) return;
    dispatch(actionCreator({ type: actionType.UPDATE_DRAFT_MESSAGE, payload: report }));
    dispatch(handToHost());
    if (!keyId) return;
    if (keyId !== ownerId) {
      early.push(report);
      dispatch(readDrafts(keyId));
      return;
    }
    const { singleDraftMessage, familyDraftMessage } = getState().draftMessage;
    userEntries.save(keyId, { signle: singleDraftMessage.toObject(), family: familyDraftMessage.toObject() });
  };
