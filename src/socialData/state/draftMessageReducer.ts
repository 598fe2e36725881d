/*
 * Holds the unsent texts of the signed-in user in two maps, one for conversations and one for
 * family chats. Stored drafts replace a whole map, while a report from the host changes a single
 * entry. The draft actions therefore dispatch the stored drafts first and then repeat the reports
 * that came in during the read, so the newer text wins.
 */
import { Map as ImmutableMap, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { Constant } from '@/constants/constant';
import { createReducer } from '@/core/store/createReducer';
import type { StoredDrafts } from './draftMessageActions';

type Drafts = ImmutableMap<string, string>;

export interface DraftMessageFields {
  /** Conversation id → the text left unsent there; a conversation without one has no entry. */
  singleDraftMessage: Drafts;
  /** By the id of the family chat. */
  familyDraftMessage: Drafts;
}

const DraftMessageState = Record<DraftMessageFields>(
  { singleDraftMessage: ImmutableMap(), familyDraftMessage: ImmutableMap() },
  'DraftMessageState',
);

export type DraftMessageState = RecordOf<DraftMessageFields>;

/**
 * Three kinds of chat share one map, so their ids must not collide. A kind not listed here yields
 * undefined, and its report is ignored.
 */
const draftsOf: { readonly [chatKind: string]: keyof DraftMessageFields | undefined } = {
  [Constant.MSG_SINGLE]: 'singleDraftMessage',
  [Constant.MSG_CROWD]: 'singleDraftMessage',
  [Constant.MSG_CROWD_FORCE]: 'singleDraftMessage',
  [Constant.MSG_FAMILY]: 'familyDraftMessage',
};

const isFilled = (drafts: StoredDrafts | undefined): drafts is StoredDrafts =>
  !!drafts && Object.keys(drafts).length > 0;

export const draftMessageReducer = createReducer<DraftMessageState>(DraftMessageState(), {
  [actionType.GET_DRAFT_MESSAGE]: (state, { payload }) => {
    let next = state;
    // A missing or empty stored map leaves the current one in place.
    if (isFilled(payload?.signle))
      next = next.set('singleDraftMessage', ImmutableMap<string, string>(payload.signle));
    if (isFilled(payload?.family))
      next = next.set('familyDraftMessage', ImmutableMap<string, string>(payload.family));
    return next;
  },
  [actionType.UPDATE_DRAFT_MESSAGE]: (state, { payload }) => {
    const { typeKey, id, message } = payload ?? {};
    const key = draftsOf[typeKey];
    if (!id || !key) return state;
    // An empty message removes the entry: with { a: 'hi' }, a report of '' for a leaves an empty
    // map, not { a: '' }.
    return state.update(key, (drafts) => (message ? drafts.set(id, message) : drafts.delete(id)));
  },
  // The stored drafts stay: they come back when the user does.
  [actionType.USER_LOGOUT]: () => DraftMessageState(),
});
