/*
 * Builds the menus for a comment as plain data: labels, each with a function that takes dispatch.
 * commentMenu serves administrators, authors of posts and authors of comments, who act directly;
 * permissionMenu serves moderators, whose choices are sent as applications. Nothing is requested
 * until an option's `run` is called.
 */
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { Constant } from '@/constants/constant';
import { callApi } from '@/core/api/callApi';
import { callOnce } from '@/core/api/callOnce';
import { showToast } from '@/core/host/rnToNativeUtils';
import type { AppDispatch, RootState } from '@/core/store/types';
import { type ApplicationPath, applyToModerators } from '@/features/square/state/moderationRequests';
import type { CommentRemovalPath, OfComment } from '@/features/square/state/postEndpoints';
import { isFeatured } from '@/features/square/state/postKinds';
import type { Moment } from '@/features/square/state/records';

declare global {
  interface Endpoints {
    [apiPaths.API_ADMIN_FEED_CLEAR_COMMENT_QC]: { body: OfComment };
    [apiPaths.API_ADMIN_FEED_SET_COMMENT_QC]: { body: OfComment };
  }
}

export interface CommentMenu {
  title?: string;
  /**
   * Labels and titles are untranslated Chinese texts; `run` needs the store's dispatch from
   * whoever shows the menu.
   */
  options: { label: string; run: (dispatch: AppDispatch) => void }[];
}

interface Scene {
  post: Moment;
  pageKey: string;
  isAdministrator: boolean;
  /** A comment has become the best one, or is so no longer. */
  onMarked: () => void;
}

/** The menu of a comment's more button; null for those who can only report it. */
export function commentMenu(
  comment: Moment,
  { post, pageKey, isAdministrator, onMarked }: Scene,
): CommentMenu | null {
  const body = { comment_id: comment._id };
  // The key holds the comment's id, so deletions of different comments don't share one. The post's
  // fields travel along for the reducer, and pageKey is spread last so that no field of the post
  // can replace it.
  const deleteAt = (api: CommentRemovalPath) => (dispatch: AppDispatch) =>
    dispatch(
      callOnce(`deleteComment:${comment._id}`, {
        api,
        body,
        loading: true,
        success: actionType.DELETE_MOMENT_REPLY,
        others: { ...post.toObject(), pageKey },
      }),
    );

  if (!isAdministrator) {
    // Comments that arrived before the post don't know yet whose post it is.
    if (!comment.isMaster && !post.isMaster) return null;
    // The post's author uses the first path even for their own comment; the second is for someone
    // who wrote the comment under another's post.
    const api = post.isMaster ? apiPaths.API_MOMENT_USER_REMOVE_REPLY : apiPaths.API_MOMENT_REMOVE_COMMENT;
    return { title: '删除评论', options: [{ label: '删除', run: deleteAt(api) }] };
  }

  // Chosen when the menu is built: a comment that is featured now offers only the removal of the
  // mark, any other only the setting of it.
  const mark = isFeatured(comment)
    ? { label: '取消神评？', api: apiPaths.API_ADMIN_FEED_CLEAR_COMMENT_QC, done: '取消神评成功' }
    : { label: '设为神评？', api: apiPaths.API_ADMIN_FEED_SET_COMMENT_QC, done: '设置神评成功' };
  // Runs only after the server has accepted the change, so a failed request neither shows the
  // toast nor calls onMarked.
  const success = () => {
    showToast(mark.done);
    onMarked();
  };
  return {
    title: '管理员操作',
    options: [
      { label: '删除评论？', run: deleteAt(apiPaths.API_MOMENT_ADMIN_REMOVE_REPLY) },
      { label: mark.label, run: (dispatch) => dispatch(callApi({ api: mark.api, body, success })) },
    ],
  };
}

/**
 * Keyed by permission. Both the check in moderatesComments and the lookup in permissionMenu read
 * this map, so a new kind of application needs just an entry here.
 */
const applications = new Map<string, { label: string; api: ApplicationPath }>([
  [
    Constant.FEED_COMMENT_SET_QC,
    { label: '申请为神评', api: apiPaths.API_FEED_M_REQUITE_ITEM_COMMENT_SET_QC },
  ],
  [
    Constant.FEED_DELETE_COMMENT,
    { label: '申请删除评论', api: apiPaths.API_FEED_M_REQUITE_ITEM_DELETE_COMMENT },
  ],
]);

export const permissionsOf = ({ square }: RootState): Iterable<string> => square.get('feedMPermissions');

/**
 * Looks at the permissions alone, not at a comment; permissions that have no entry in the map
 * don't count.
 */
export const moderatesComments = (state: RootState) =>
  [...permissionsOf(state)].some((key) => applications.has(key));

/** What a moderator may ask for, in the server's order. */
export function permissionMenu(comment: Moment, permissions: Iterable<string>): CommentMenu {
  // Keys without an application become an empty array and vanish in flatMap. With both permissions
  // and a comment whose qc.status is set, only the deletion remains. The options can end up empty,
  // where commentMenu would return null.
  const options = [...permissions]
    .filter((key) => key !== Constant.FEED_COMMENT_SET_QC || !comment.qc?.status)
    .flatMap((key) => applications.get(key) ?? [])
    .map(({ label, api }) => ({
      label,
      run: (dispatch: AppDispatch) => dispatch(applyToModerators(api, comment._id, true)),
    }));
  return { options };
}
