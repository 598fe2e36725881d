import { useState } from 'react';
import type { FeedItem } from '@/features/square/state/postLists';
import { isMoment, type Moment } from '@/features/square/state/records';
import { useEvent } from '@/ui/hooks/useEvent';
import type { PostCellHandle } from './cell/types';

type PostId = Moment['_id'];

/** Tells a list's mounted cells when they enter and leave the view. The object never changes. */
export function useCellVisibility(onPostSeen?: (post: Moment) => void) {
  const tellSeen = useEvent((post: Moment) => onPostSeen?.(post));
  const [visibility] = useState(() => {
    const mounted = new Map<PostCellHandle, PostId>();
    let visible = new Map<PostId, Moment>();
    let hasMoved = false;

    return {
      /** The `ref` of a post's cell. */
      handleOf: (post: Moment) => (cell: PostCellHandle | null) => {
        if (!cell) return;
        mounted.set(cell, post._id);
        return () => void mounted.delete(cell);
      },
      onViewableRows(rows: readonly { item: FeedItem }[]) {
        const before = visible;
        visible = new Map(rows.flatMap(({ item }) => (isMoment(item) ? [[item._id, item] as const] : [])));
        for (const [cell, id] of mounted) {
          if (before.has(id) && !visible.has(id)) cell.removeYoutubeIframe?.();
          else if (!before.has(id) && visible.has(id)) cell.checkoutReload();
        }
        for (const [id, post] of visible) if (hasMoved && !before.has(id)) tellSeen(post);
      },
      /** Browsers tell of no drag, so the list's first movement stands for the user's first touch. */
      onMoved() {
        if (hasMoved) return;
        hasMoved = true;
        for (const post of visible.values()) tellSeen(post);
      },
    };
  });
  return visibility;
}
