import { readRows } from '@/core/store/answers';
import { stringJudgeFold } from '@/core/utils/formatUtils';
import { textOf } from '@/core/utils/values';
import { formateAddonData, Moment, type MomentFields, type ServerPost, type ServerTime } from './records';

/** Nobody is the author while no user is known. */
export const isAuthor = (post: ServerPost, userId: string | null | undefined): boolean =>
  Boolean(userId) && (post.poster || undefined)?.user_id === userId;

/** A pin ends when the server's clock has passed the post's `sort`. */
export const isPinOver = (post: ServerPost, now: ServerTime): boolean =>
  now != null && post.sort != null && post.sort < now;

const listFields = ['pictures', 'audios', 'at_users', 'subjects', 'mentions'] as const;

/**
 * A post, comment or reply with what its poster's client wrote in the form that the views count on: a text that is
 * one, and lists of rows. `formateAddonData` does the same for its cards.
 */
export function checkedPost(post: ServerPost): ServerPost {
  const lists = listFields.filter((field) => post[field] != null);
  return {
    ...post,
    ...(post.text != null && { text: textOf(post.text) }),
    ...Object.fromEntries(lists.map((field) => [field, readRows<object>(post[field]) ?? []])),
  };
}

/**
 * A post as the server sent it, with what the app works out on arrival. `computed` is what a list adds of
 * its own; the cards in the attachment data come last and win.
 */
export function arrivedPost(
  sent: ServerPost,
  { viewerId, now }: { viewerId: string | null | undefined; now: ServerTime },
  computed: Partial<MomentFields> = {},
): Moment {
  const post = checkedPost(sent);
  return Moment({
    ...post,
    isMaster: isAuthor(post, viewerId),
    needFold: stringJudgeFold(post.text),
    set_top_timeout: isPinOver(post, now),
    now,
    ...computed,
    ...formateAddonData(post.addon_data),
  });
}
