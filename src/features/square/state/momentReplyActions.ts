/*
 * Types and builds the two actions that set the head of a comment thread and drop the thread
 * again. Both payloads carry a pageKey, which picks the thread, so the two must be sent with the
 * same key.
 */
import { actionType } from '@/constants/actionTypes';
import { actionCreator } from '@/core/store/actionCreator';
import type { PayloadOf } from '@/core/store/types';
import type { Moment } from './records';

declare global {
  interface Actions {
    /**
     * The moment may be a record or a plain object with its fields; the reducer turns the latter
     * into a record.
     */
    [actionType.UPDATE_COMMENT_REPLY_HEADER_DATA]: { payload: { moment: Moment; pageKey: string } };
    [actionType.CLEAR_MOMENT_COMMENTS_DATA]: { payload: { pageKey: string } };
  }
}

/** Opens a thread with the comment that heads it. */
export const updateCommentReplyHeaderData = (
  payload: PayloadOf<typeof actionType.UPDATE_COMMENT_REPLY_HEADER_DATA>,
) => actionCreator({ type: actionType.UPDATE_COMMENT_REPLY_HEADER_DATA, payload });

export const clearMomentReplyData = (payload: PayloadOf<typeof actionType.CLEAR_MOMENT_COMMENTS_DATA>) =>
  actionCreator({ type: actionType.CLEAR_MOMENT_COMMENTS_DATA, payload });
