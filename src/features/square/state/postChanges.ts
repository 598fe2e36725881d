import { List } from 'immutable';
import type { CommentPreview, Count, Mention, Moment, PostAuthor, ServerPost } from './records';

/** What the actions about one post do to a copy of it. Every count is a new object: lists share none. */

const countOf = (value: Count | null | undefined) => value?.count ?? 0;

export function toggleLike(post: Moment): Moment {
  const count = countOf(post.likes) + (post.is_liked ? -1 : 1);
  return post.merge({ is_liked: !post.is_liked, likes: { count } });
}

export function toggleFavorite(post: Moment): Moment {
  const count = Math.max(countOf(post.favorites) + (post.is_favorite ? -1 : 1), 0);
  return post.merge({ is_favorite: !post.is_favorite, favorites: { count } });
}

export const toggleFavoriteSong = (post: Moment): Moment =>
  post.set('is_favorite_song', !post.is_favorite_song);

interface Followable<Self> {
  concerned: boolean | null;
  set(field: 'concerned', value: boolean): Self;
}

/** What a follow or its end does to a post, a page or a row of that user. Copies may disagree, so the outcome wins over a flip. */
export const takeFollow =
  (payload?: { follows?: boolean }) =>
  <Held extends Followable<Held>>(held: Held): Held =>
    held.set('concerned', payload?.follows ?? !held.concerned);

/** Moves the number of comments; the previews stay. */
export function countComments(post: Moment, step: 1 | -1): Moment {
  const count = Math.max(countOf(post.comments) + step, 0);
  return post.set('comments', { ...post.comments, count });
}

/** Who is signed in, as a slice knows it. */
export interface Viewer {
  id: string;
  name: string;
  image: string;
}

export interface WrittenComment {
  commentData?: { post_id: string; text: string; mentions?: Mention[] };
  new_comment_id?: string;
  /** The name under which an anonymous comment stands. */
  nick_name?: string;
}

/** A comment that the signed-in user just wrote: the lists show it without asking the server again. */
export function addComment(post: Moment, payload: WrittenComment, viewer: Viewer): Moment {
  const counted = countComments(post, 1);
  const { commentData, new_comment_id, nick_name } = payload;
  if (!commentData) return counted;
  const poster: PostAuthor = { user_id: viewer.id, name: nick_name || viewer.name, image: viewer.image };
  const preview: CommentPreview = {
    audios: [],
    can_comment: true,
    comments: { count: 0 },
    created_at: new Date().toISOString().replace(/\.\d+Z$/, 'Z'),
    likes: { count: 0 },
    pictures: [],
    post_id: commentData.post_id,
    poster,
    text: commentData.text,
    mentions: commentData.mentions ?? [],
    videos: [],
    _id: new_comment_id,
  };
  return counted.set('currentComments', (post.currentComments ?? List<CommentPreview>()).push(preview));
}

export function removeComment(post: Moment, commentId: unknown): Moment {
  const held = post.currentComments?.findIndex(({ _id }) => _id === commentId) ?? -1;
  const shown = held < 0 ? post : post.set('currentComments', post.currentComments?.delete(held) ?? null);
  return countComments(shown, -1);
}

const refreshed = ['gifts', 'comments', 'likes', 'is_favorite', 'is_followed', 'is_liked'] as const;

/** Takes the counts and marks of the server's latest copy. A follow may come from a page of the host. */
export function refreshPost(post: Moment, latest: ServerPost): Moment {
  const given = refreshed.filter((field) => latest[field] !== undefined);
  const next = post.merge(Object.fromEntries(given.map((field) => [field, latest[field]])));
  return latest.is_followed === undefined ? next : next.set('concerned', latest.is_followed);
}

/** `refreshPost`, which also moves the number of favourites when the signed-in user's own mark changed meanwhile. */
export function refreshPostAndFavorites(post: Moment, latest: ServerPost): Moment {
  const next = refreshPost(post, latest);
  const step = Number(Boolean(next.is_favorite)) - Number(Boolean(post.is_favorite));
  if (step === 0) return next;
  return next.set('favorites', { count: Math.max(countOf(post.favorites) + step, 0) });
}

/** Takes a reply out of a comment's preview and count. */
export function removeReply(comment: Moment, replyId: unknown): Moment {
  const { comments } = comment;
  if (!comments || !(comments.count > 0)) return comment;
  const datas = comments.datas?.filter(({ _id }) => _id !== replyId);
  return comment.set('comments', { ...comments, count: comments.count - 1, datas });
}
