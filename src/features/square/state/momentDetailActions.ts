import { actionType } from '@/constants/actionTypes';
import { actionCreator } from '@/core/store/actionCreator';
import type { HandleData } from './momentActions';
import type { Mention, Moment } from './records';

declare global {
  interface Actions {
    [actionType.UPDATE_MOMENT_COMMENT_LIKE_COUNT]: {
      payload: HandleData & {
        commentData?: { post_id: string; text: string; mentions?: Mention[] };
        new_comment_id?: string;
        nick_name?: string;
      };
    };
    [actionType.UPDATE_MOMENT_DETAIL_DATA]: { payload: { item: Moment; pageKey: string } };
    [actionType.CLEAR_MOMENT_DETAIL_DATA]: { payload: { pageKey: string } };
    [actionType.UPDATE_COMMENT_PRAISE_STATUS]: { payload: { data: HandleData } };
  }
}

export const updateMomentDetailData = (payload: { item: Moment; pageKey: string }) =>
  actionCreator({ type: actionType.UPDATE_MOMENT_DETAIL_DATA, payload });

export const clearMomentDetailData = (payload: { pageKey: string }) =>
  actionCreator({ type: actionType.CLEAR_MOMENT_DETAIL_DATA, payload });

/** The answer to a comment, with the post it was written under. */
export const updateMomentLikeComment = (
  payload: HandleData & {
    commentData?: { post_id: string; text: string; mentions?: Mention[] };
    new_comment_id?: string;
    nick_name?: string;
  },
) => actionCreator({ type: actionType.UPDATE_MOMENT_COMMENT_LIKE_COUNT, payload });

/** Flips the like of a comment or reply. */
export const updateCommentPraiseStatus = (payload: { data: HandleData }) =>
  actionCreator({ type: actionType.UPDATE_COMMENT_PRAISE_STATUS, payload });
