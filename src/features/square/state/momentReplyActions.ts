import { actionType } from '@/constants/actionTypes';
import { actionCreator } from '@/core/store/actionCreator';
import type { Moment } from './records';

declare global {
  interface Actions {
    [actionType.UPDATE_COMMENT_REPLY_HEADER_DATA]: { payload: { moment: Moment; pageKey: string } };
    [actionType.CLEAR_MOMENT_COMMENTS_DATA]: { payload: { pageKey: string } };
  }
}

/** Opens a thread with the comment that heads it. */
export const updateCommentReplyHeaderData = (payload: { moment: Moment; pageKey: string }) =>
  actionCreator({ type: actionType.UPDATE_COMMENT_REPLY_HEADER_DATA, payload });

export const clearMomentReplyData = (payload: { pageKey: string }) =>
  actionCreator({ type: actionType.CLEAR_MOMENT_COMMENTS_DATA, payload });
