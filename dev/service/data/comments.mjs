import { idOf, randomFrom } from '../lib/random.mjs';
import { commentTexts, replyTexts } from './feedTexts.mjs';
import { authors } from './follows.mjs';
import { maskedPoster, posterOf } from './posts.mjs';
import { users } from './users.mjs';

/** Every comment and reply that somebody has seen, by id. */
const known = (state) => state.part('comments', () => new Map());

function makeComment(state, random, { at, post, text, answers = null, likes = 0 }) {
  const index = known(state);
  const entry = {
    comment: {
      _id: idOf('comment', index.size + 1),
      post_id: post._id,
      text,
      mentions: [],
      poster: posterOf(users(state).at(authors.first + random.int(0, authors.count * 4))),
      created_at: new Date(at).toISOString(),
      status: 1,
      anonymous: post.anonymous,
      qc: null,
      resp_to: answers && !post.anonymous ? answers.comment.poster : null,
    },
    post,
    answers,
    replies: [],
    likes,
    likedBy: new Set(),
  };
  index.set(entry.comment._id, entry);
  return entry;
}

/** A post's comments, the newest first; a popular post has one that was chosen as the best. */
export function commentsOf(state, { post, base }) {
  return state.part(`comments ${post._id}`, () => {
    const random = randomFrom(`comments${post._id}`);
    const begun = Date.parse(post.created_at);
    const step = (Date.now() - begun) / (base.comments + 1);
    const first = random.int(0, commentTexts.length);
    const list = Array.from({ length: base.comments }, (_, i) => {
      const at = Date.now() - (i + 1) * step;
      const entry = makeComment(state, random, {
        at,
        post,
        text: commentTexts[(first + i) % commentTexts.length],
        likes: random.chance(0.4) ? random.int(1, 60) : 0,
      });
      const replies = random.chance(0.2) ? random.int(1, 14) : 0;
      for (let k = 0; k < replies; k++) {
        const text = random.pick(replyTexts);
        entry.replies.push(makeComment(state, random, { at: at + k * 1000, post, text, answers: entry }));
      }
      return entry;
    });
    if (list.length > 12) {
      const [best] = list.splice(random.int(0, list.length - 1), 1);
      best.comment.qc = { status: 1 };
      best.likes += 200;
      list.unshift(best);
    }
    return list;
  });
}

export const findComment = (state, id) => known(state).get(id) ?? null;

/** What a user writes under a post, or under a comment or reply. */
export function addComment(state, user, { entry, answers = null, text, mentions }) {
  const written = makeComment(state, randomFrom(text), { at: Date.now(), post: entry.post, text, answers });
  Object.assign(written.comment, { poster: posterOf(user), mentions: mentions ?? [] });
  const thread = answers && (answers.answers ?? answers);
  written.answers = thread;
  if (thread) thread.replies.push(written);
  else commentsOf(state, entry).unshift(written);
  return written;
}

export function removeComment(state, id, entryOf) {
  const found = findComment(state, id);
  if (!found) return false;
  const list = found.answers ? found.answers.replies : commentsOf(state, entryOf(found.post._id));
  const position = list.indexOf(found);
  if (position >= 0) list.splice(position, 1);
  return known(state).delete(id);
}

/** A comment as it is sent, with up to so many of its replies. */
export function commentView(viewer, { comment, replies, likes, likedBy }, replyLimit = 3) {
  return {
    ...comment,
    ...(comment.anonymous && { poster: maskedPoster(comment.poster) }),
    likes: { count: likes + likedBy.size },
    is_liked: likedBy.has(viewer?.id),
    comments: {
      count: replies.length,
      datas: replies.slice(0, replyLimit).map((reply) => commentView(viewer, reply, 0)),
    },
  };
}
