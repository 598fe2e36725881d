import type { Moment } from '@/features/square/state/records';
import { useShownName } from '@/ui/hooks/useShownName';

/** The name over a post or a comment: the reader's remark, but never for an anonymous one. */
export function usePosterName(poster: Moment['poster'] | null | undefined, isAnonymous: boolean): string {
  const author = poster || undefined;
  return useShownName(author?.user_id, author?.name, isAnonymous);
}
