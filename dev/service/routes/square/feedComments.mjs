/*
 * Lists the comments and replies of posts and handles what users do with them. The lists look up a
 * post or a comment and pass its rows to `rowsOf`, while most changes run through `withComment`,
 * which finds the comment, turns tourists away and supplies an empty answer. Adding has its own
 * path, as it may name either a post or a comment to reply to. Several routes share one handler,
 * among them those of the anonymous board.
 */
import { addComment, commentsOf, commentView, findComment, removeComment } from '../../data/comments.mjs';
import { posts } from '../../data/posts.mjs';
import { codes, fail } from '../../lib/answers.mjs';
import { bySkip, skipCounts } from '../../lib/paging.mjs';

const gone = () => fail(codes.notFound, '评论已被删除');

/**
 * Cuts the page before making views, and adds the counts for the whole list. Each comment brings
 * up to 3 replies unless the query sets another limit.
 */
const rowsOf = (visitor, list, query) => ({
  datas: bySkip(list, query).map((entry) =>
    commentView(visitor, entry, Number(query.comment_feedback_limit ?? 3)),
  ),
  ...skipCounts(list.length, query),
});

/** A comment on a post, or a reply to a comment or to another reply. */
function add({ state, user, body }) {
  if (user.isTourist) return fail(codes.badRequest, '请先登录');
  if (!body.text) return fail(codes.badRequest, '发送内容为空');
  const answers = body.comment_id ? findComment(state, body.comment_id) : null;
  // An id that finds nothing must stop here; otherwise the reply would go on with `answers` as
  // null and count as a comment on the post itself.
  if (body.comment_id && !answers) return gone();
  // For a reply the post is taken from the comment it answers, and `body.post_id` isn't read.
  const entry = posts(state).get(answers ? answers.post._id : body.post_id);
  if (!entry) return fail(codes.notFound, '动态已被删除');
  const { comment } = addComment(state, user, { entry, answers, text: body.text, mentions: body.mentions });
  return { new_comment_id: comment._id, nick_name: user.name };
}

/** A handler for the comment that the request names. */
const withComment =
  (handle) =>
  ({ state, user, body }) => {
    const found = findComment(state, body.comment_id ?? body.content_id);
    if (user.isTourist) return fail(codes.badRequest, '请先登录');
    // A handler that returns nothing gets `{}` as its answer, so handlers that only change
    // something need no return value.
    return found ? (handle({ state, user, found }) ?? {}) : gone();
  };

/**
 * `void` drops the result of `add`, which would otherwise be sent in place of the empty answer.
 */
const like = withComment(({ found, user }) => void found.likedBy.add(user.id));
/**
 * Hands over a lookup for posts along with the id, so `removeComment` can reach the post by
 * itself.
 */
const remove = withComment(
  ({ state, found }) => void removeComment(state, found.comment._id, (id) => posts(state).get(id)),
);
const applied = withComment(() => ({ success: true }));

export default {
  'GET /feed/comment/list/post': ({ state, visitor, query }) => {
    const entry = posts(state).get(query.post_id);
    return entry ? rowsOf(visitor, commentsOf(state, entry), query) : fail(codes.notFound, '动态已被删除');
  },
  'GET /feed/comment/list/comment': ({ state, visitor, query }) => {
    const found = findComment(state, query.comment_id);
    // Replies lie in one flat list on the found comment, and are paged just like the comments of a
    // post.
    return found ? rowsOf(visitor, found.replies, query) : gone();
  },
  'GET /feed/comment/get': ({ state, visitor, query }) => {
    const found = findComment(state, query.comment_id);
    return found ? { comment: commentView(visitor, found) } : gone();
  },
  'POST /feed/comment/add': add,
  'POST /feed/tree_hole/add_comment': add,
  'POST /feed/comment/like/add': like,
  'POST /feed/tree_hole/like_comment': like,
  'POST /feed/comment/like/remove': withComment(({ found, user }) => void found.likedBy.delete(user.id)),
  'POST /feed/comment/remove': remove,
  'POST /feed/comment/poster_remove': remove,
  'POST /feed/comment/admin_remove': remove,
  'POST /feed/post/admin_set_comment_qc': withComment(({ found }) => {
    found.comment.qc = { status: 1 };
  }),
  'POST /feed/post/admin_clear_comment_qc': withComment(({ found }) => {
    found.comment.qc = null;
  }),
  'POST /feed/m/requite_item/comment_set_qc': applied,
  'POST /feed/m/requite_item/delete_comment': applied,
};
