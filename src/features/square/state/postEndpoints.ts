/*
 * Describes to the compiler the requests that change a post, a comment or a follow; nothing here
 * runs. Many send just the id of a post and declare no data in return. Writing a comment declares
 * an answer, and removing one carries along what it stood under, so that copies held in lists can
 * be updated.
 */
import type { apiPaths } from '@/constants/apiPaths';
import type { TypedText } from '@/core/host/askForText';

declare global {
  interface Endpoints {
    [apiPaths.API_LIKE_USER]: { body: OfPost };
    [apiPaths.API_TREE_HOLE_LIKE_POST]: { body: OfPost };
    [apiPaths.API_REMOVE_LIKE_USER]: { body: OfPost };

    [apiPaths.API_MOMENT_ADD_COMMENT]: Commenting;
    [apiPaths.API_MOMENT_TREE_HOLE_ADD_COMMENT]: Commenting;
    [apiPaths.API_MOMENT_REMOVE_COMMENT]: CommentRemoval;
    [apiPaths.API_MOMENT_USER_REMOVE_REPLY]: CommentRemoval;
    [apiPaths.API_MOMENT_ADMIN_REMOVE_REPLY]: CommentRemoval;

    /**
     * The id may be null when a follow starts but not when it ends.
     */
    [apiPaths.API_MOMENT_ADD_FOLLOWER]: { body: { user_id: string | null } };
    [apiPaths.API_MOMENT_REMOVE_FOLLOWER]: { body: { user_id: string } };

    [apiPaths.API_ADD_FAVORITE]: { body: OfPost };
    [apiPaths.API_REMOVE_MOMENT]: { body: OfPost };
    [apiPaths.API_FEED_OPERATOR_REMOVE]: { body: OfPost };
    /**
     * The numbers are those of showedTo: 2 is for everyone, 3 for friends and 5 for the author
     * alone, which isPrivatePost looks for.
     */
    [apiPaths.API_POST_CHANGE_SHOWED_TO]: { body: OfPost & { showed_to: number } };
    [apiPaths.API_FEED_POST_SELF_SET_UP]: { body: OfPost };
    [apiPaths.API_FEED_POST_SELF_CANCEL_UP]: { body: OfPost };
    [apiPaths.API_IGNORE_MOMENT_SETTOP]: { body: OfPost };
    [apiPaths.API_FEED_VIEW_POST]: { body: OfPost };
  }
}

export type OfPost = { post_id: string | null };
export type OfComment = { comment_id: string | null };

/**
 * addComment reads fields of these names; without nick_name it shows the viewer's own name.
 */
export interface NewComment {
  new_comment_id?: string;
  nick_name?: string;
}

interface Commenting {
  /**
   * The id tells what is being answered: a post_id for a comment, a comment_id for a reply.
   */
  body: (OfPost | OfComment) & TypedText;
  data: NewComment | undefined;
}

interface CommentRemoval {
  body: OfComment;
  /** The post that the comment stood under, or the comment that the reply answered. */
  others: { _id: string | null; pageKey?: string };
}

/** For the comment's author, for the post's author, for administrators. */
export type CommentRemovalPath =
  | typeof apiPaths.API_MOMENT_REMOVE_COMMENT
  | typeof apiPaths.API_MOMENT_USER_REMOVE_REPLY
  | typeof apiPaths.API_MOMENT_ADMIN_REMOVE_REPLY;
