/*
 * Turns the bare notices of a user into full rows with a post, an actor and texts. The notices say
 * only who did what kind of thing and when; the rest is drawn from a seed and from the user's own
 * posts. Filtering happens at once, but each row is handed out as a function, so the costly part
 * runs only for the rows that are called.
 */
import { idOf, randomFrom } from '../lib/random.mjs';
import { commentsOf } from './comments.mjs';
import { commentTexts } from './feedTexts.mjs';
import { noticesOf, noticeTypes } from './notices.mjs';
import { maskedPoster, posterOf, posts } from './posts.mjs';
import { postView } from './postView.mjs';
import { users } from './users.mjs';

/** `noti_sub_type` of what can happen to a post. */
const subTypes = { postLiked: 10, commentLiked: 11, gift: 22 };

/**
 * Goes through `postView` and then renames: `_id` becomes `id`, `pictures` becomes `picture` and
 * `audios` becomes `audio`.
 */
function postOfNotice(state, user, entry) {
  const { _id, feed_type, text, pictures, audios, poster, likes, anonymous } = postView(
    state,
    user,
    entry,
    0,
  );
  return { id: _id, feed_type, text, picture: pictures, audio: audios, poster, likes, anonymous };
}

/** A notice as the lists of notices give it. */
function row(state, user, notice, own) {
  // Seeded by the notice, so a row comes out the same each time its function is called, as long as
  // the posts do not change. The order of the draws below is part of that.
  const random = randomFrom(`notice${notice.user_id}${notice.type}`);
  const anonymous = random.chance(0.15);
  const person = posterOf(users(state).get(notice.user_id));
  // The anonymous actor is masked here, before it goes into `poster` and `posters`, so neither
  // carries the plain person.
  const actor = anonymous ? maskedPoster(person) : person;
  const entry = random.pick(own);
  const post = postOfNotice(state, user, entry);
  const text = random.pick(commentTexts);
  // A comment that exists, so that it can be answered.
  const id =
    commentsOf(state, entry).at(random.int(0, 3))?.comment._id ?? commentsOf(state, entry)[0]?.comment._id;
  // `id` is undefined when the chosen post has no comments at all.
  const content = { id, text, mentions: [] };
  const shared = {
    _id: idOf('notice', random.int(1, 1e8)),
    noti_type: notice.type,
    poster: actor,
    user_id: user.id,
    created_at: new Date(notice.at).toISOString(),
    sort: notice.at,
    status: 1,
    anonymous,
  };
  // Comments, followers and mentions share this shape. About four in ten also carry a comment by
  // the user.
  if (notice.type !== noticeTypes.like) {
    const comment = random.chance(0.4)
      ? { poster: posterOf(user), text: random.pick(commentTexts), mentions: [] }
      : undefined;
    return { ...shared, data: { post, content, comment } };
  }
  // `postLiked` stands twice, so half of the likes are for posts.
  const noti_sub_type = random.pick([
    subTypes.postLiked,
    subTypes.postLiked,
    subTypes.commentLiked,
    subTypes.gift,
  ]);
  const others = Array.from({ length: random.int(0, 2) }, () =>
    posterOf(users(state).at(random.int(10, 900))),
  );
  // Only a liked post lists several posters, with the actor last; the other likes leave the list
  // empty.
  return {
    ...shared,
    noti_sub_type,
    posters: noti_sub_type === subTypes.postLiked ? [...others, actor] : [],
    data: {
      post,
      ...(noti_sub_type === subTypes.commentLiked && {
        comment: { poster: posterOf(user), text, mentions: [] },
      }),
      ...(noti_sub_type === subTypes.gift && { gift_type: random.pick(['flower', 'heart', 'cake', 'star']) }),
    },
  };
}

/** The user's notices of one kind, made into rows only where a page shows them. */
export function noticeRows(state, user, type) {
  // Anonymous posts and posts without comments are left out, so that a row can point to a comment.
  const own = posts(state).list.filter(
    ({ post, base }) => post.poster.user_id === user.id && !post.anonymous && base.comments > 0,
  );
  // `random.pick` needs something to pick from, so a user without such posts gets the first post
  // of the list.
  const about = own.length > 0 ? own : posts(state).list.slice(0, 1);
  return noticesOf(state, user)
    .filter((notice) => notice.type === type)
    .map((notice) => () => row(state, user, notice, about));
}
