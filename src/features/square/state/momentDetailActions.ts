/*
 * Declares what the actions around an open post carry and builds the ones dispatched with a plain
 * payload. The declarations merge into the global Actions map, and the creators take their
 * parameter types from it by action type, so a payload's shape is changed in one place. The
 * entries written with Answered carry the answer to a server request and have no creator here.
 */
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { actionCreator } from '@/core/store/actionCreator';
import type { Answered, PayloadOf } from '@/core/store/types';
import type { HandleData } from './momentActions';
import type { WrittenComment } from './postChanges';
import type { Moment } from './records';

declare global {
  interface Actions {
    /**
     * The reducer of the detail pages counts the comment on the page that pageKey names, and only
     * while that page shows this item.
     */
    [actionType.UPDATE_MOMENT_COMMENT_LIKE_COUNT]: { payload: HandleData & WrittenComment };
    [actionType.UPDATE_MOMENT_DETAIL_DATA]: { payload: { item: Moment; pageKey: string } };
    [actionType.CLEAR_MOMENT_DETAIL_DATA]: { payload: { pageKey: string } };
    [actionType.UPDATE_COMMENT_PRAISE_STATUS]: { payload: { data: HandleData } };

    /**
     * The detail reducer finds the page for this answer, and for the lists below, through the
     * pageKey that travels with the request.
     */
    [actionType.UPDATE_MOMENT_DETAIL_HEADER_DATA]: Answered<typeof apiPaths.API_MOMENT_GET_DETAIL>;
    [actionType.UPDATE_MOMENT_COMMENTS]: Answered<typeof apiPaths.API_COMMENT_POST_LIST>;
    [actionType.UPDATE_MOMENT_LIKES]: Answered<typeof apiPaths.API_MOMENT_LIKE_LIST>;
    [actionType.UPDATE_MOMENT_GIFTS]: Answered<typeof apiPaths.API_FEED_GIFT_LIST>;
    [actionType.UPDATE_MOMENT_VIEWS]: Answered<typeof apiPaths.API_FEED_VIEWS_LIST>;
    [actionType.UPDATE_MOMENT_USER_AUDIOS]: Answered<typeof apiPaths.API_MOMENT_LIST_USER>;
    /**
     * In both deletions body.comment_id names what goes, while others._id names its parent: the
     * post here, the comment for a reply.
     */
    [actionType.DELETE_MOMENT_REPLY]: Answered<RemovalPath>;
    [actionType.DELETE_MOMENT_REPLY_REPLY]: Answered<RemovalPath>;
  }
}

/** A comment or reply is deleted by its writer, by the post's author or by an administrator. */
type RemovalPath =
  | typeof apiPaths.API_MOMENT_REMOVE_COMMENT
  | typeof apiPaths.API_MOMENT_USER_REMOVE_REPLY
  | typeof apiPaths.API_MOMENT_ADMIN_REMOVE_REPLY;

export const updateMomentDetailData = (payload: PayloadOf<typeof actionType.UPDATE_MOMENT_DETAIL_DATA>) =>
  actionCreator({ type: actionType.UPDATE_MOMENT_DETAIL_DATA, payload });

export const clearMomentDetailData = (payload: PayloadOf<typeof actionType.CLEAR_MOMENT_DETAIL_DATA>) =>
  actionCreator({ type: actionType.CLEAR_MOMENT_DETAIL_DATA, payload });

/** The answer to a comment, with the post it was written under. */
export const updateMomentLikeComment = (
  payload: PayloadOf<typeof actionType.UPDATE_MOMENT_COMMENT_LIKE_COUNT>,
) => actionCreator({ type: actionType.UPDATE_MOMENT_COMMENT_LIKE_COUNT, payload });

/** Flips the like of a comment or reply. */
export const updateCommentPraiseStatus = (
  payload: PayloadOf<typeof actionType.UPDATE_COMMENT_PRAISE_STATUS>,
) => actionCreator({ type: actionType.UPDATE_COMMENT_PRAISE_STATUS, payload });
