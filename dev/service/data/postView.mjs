import { commentsOf, commentView } from './comments.mjs';
import { followsOf } from './follows.mjs';
import { friendsOf } from './friends.mjs';
import { maskedPoster, visibility } from './posts.mjs';

/** Who may see a post in a list. */
export function canSee(state, viewer, { post }) {
  const { user_id } = post.poster;
  if (user_id === viewer?.id || post.showed.showed_to === visibility.everyone) return true;
  return (
    post.showed.showed_to === visibility.friends &&
    Boolean(viewer) &&
    friendsOf(state, viewer).byId.has(user_id)
  );
}

/** How many gifts a post has had, and what they are worth. */
export function giftsOf({ base, giftsSent }) {
  const count = Math.min(Math.floor(base.likes / 60), 30) + giftsSent.length;
  return { count, popular: count * 10 };
}

/** A post as it is sent to this viewer, with up to so many of its comments. */
export function postView(state, viewer, entry, commentLimit = 3) {
  const { post, base, likedBy, favoriteOf } = entry;
  const comments = commentsOf(state, entry);
  const isOwn = post.poster.user_id === viewer?.id;
  const shown = {
    ...post,
    likes: { count: base.likes + likedBy.size },
    is_liked: likedBy.has(viewer?.id),
    favorites: { count: base.favorites + favoriteOf.size },
    is_favorite: favoriteOf.has(viewer?.id),
    is_favorite_song: entry.favoriteSongOf.has(viewer?.id),
    views: { count: base.views },
    gifts: giftsOf(entry),
    comments: {
      count: comments.length,
      datas: comments.slice(0, commentLimit).map((comment) => commentView(viewer, comment, 0)),
    },
    permission: { edit: isOwn && post.feed_type === 1 },
  };
  if (viewer && !viewer.isTourist && !isOwn) {
    shown.is_followed = followsOf(state, viewer).following.has(post.poster.user_id);
  }
  if (!post.anonymous) return shown;
  return { ...shown, poster: maskedPoster(post.poster) };
}
