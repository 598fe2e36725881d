import { stringJudgeFold } from '@/utils/formatUtils';
import { formateAddonData, Moment, type MomentFields, type ServerPost, type ServerTime } from './records';

/** Nobody is the author while no user is known. */
export const isAuthor = (post: ServerPost, userId: string | null | undefined): boolean =>
  Boolean(userId) && (post.poster || undefined)?.user_id === userId;

/** A pin ends when the server's clock has passed the post's `sort`. */
export const isPinOver = (post: ServerPost, now: ServerTime): boolean =>
  now != null && post.sort != null && post.sort < now;

/**
 * A post as the server sent it, with what the app works out on arrival. `computed` is what a list adds of
 * its own; the cards in the attachment data come last and win.
 */
export function arrivedPost(
  post: ServerPost,
  { viewerId, now }: { viewerId: string | null | undefined; now: ServerTime },
  computed: Partial<MomentFields> = {},
): Moment {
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
