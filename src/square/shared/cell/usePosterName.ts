import { useShownName } from '@/hooks/useShownName';
import type { Moment } from '@/square/state/records';

/** The name over a post or a comment: the reader's remark, but never for an anonymous one. */
export function usePosterName(poster: Moment['poster'] | null | undefined, isAnonymous: boolean): string {
  const author = poster || undefined;
  return useShownName(author?.user_id, author?.name, isAnonymous);
}
