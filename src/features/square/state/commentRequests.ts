import { apiPaths } from '@/constants/apiPaths';
import { callOnce } from '@/core/api/callOnce';
import { askForText } from '@/core/host/askForText';
import { tranlationText } from '@/core/language/tranlation';
import type { AppThunk } from '@/core/store/types';
import { updateCommentPraiseStatus } from './momentDetailActions';
import type { OfComment } from './postEndpoints';
import { sendComment } from './postRequests';
import type { Moment } from './records';

declare global {
  interface Endpoints {
    [apiPaths.API_TREE_HOLE_LIKE_POST_COMMENT]: { body: OfComment };
    [apiPaths.API_ADD_COMMENT_LIKE]: { body: OfComment };
    [apiPaths.API_REMOVE_COMMENT_LIKE]: { body: OfComment };
  }
}

/** Likes a comment or takes the like back; the lists change when the server has agreed. */
export const toggleCommentLike =
  (comment: Moment): AppThunk =>
  (dispatch) => {
    const like = comment.anonymous ? apiPaths.API_TREE_HOLE_LIKE_POST_COMMENT : apiPaths.API_ADD_COMMENT_LIKE;
    dispatch(
      callOnce(`likeComment:${comment._id}`, {
        api: comment.is_liked ? apiPaths.API_REMOVE_COMMENT_LIKE : like,
        body: { comment_id: comment._id },
        noRepeat: true,
        success: () => dispatch(updateCommentPraiseStatus({ data: { item: comment } })),
      }),
    );
  };

interface AnsweredComment {
  id: string | null | undefined;
  /** Of its author; never a remark. */
  name: string | null | undefined;
  anonymous: boolean;
}

/** Opens the host's text input and sends what was typed as a reply. */
export const replyToComment =
  ({ id, name, anonymous }: AnsweredComment, onSent: () => void): AppThunk =>
  (dispatch) =>
    askForText(tranlationText('回复') + (name ?? ''), (typed) =>
      dispatch(sendComment({ comment_id: id ?? '', anonymous }, typed, onSent)),
    );
