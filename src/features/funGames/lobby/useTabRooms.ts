import { useEffect, useRef, useState } from 'react';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import type { RootState } from '@/core/store/types';
import { isWithin } from '@/core/utils/isWithin';
import { nextPageOf, roomsIn } from '@/features/voiceRoom/state/roomSources';
import { useEvent } from '@/ui/hooks/useEvent';
import { useMount } from '@/ui/hooks/useMount';
import { usePaging } from '@/ui/list/usePaging';
import { dropGameRooms, gameRooms, gameRoomsPage } from '../state/gameRooms';
import { noFilter } from '../state/higGameState';

export interface GameTab {
  type: string;
  /** The tab that the lobby opens with: it is loaded whatever it holds. */
  isFirst: boolean;
  isShown: boolean;
  /** How often the user has chosen a filter. */
  filterChoices: number;
}

/** What a tab knows of its rooms. Those of an earlier visit are unfiltered and do not age. */
interface Held {
  filter: typeof noFilter.type;
  loadedAt?: number;
}

const FRESH_FOR = 10_000;

const filterOf = ({ higGame }: RootState) => higGame.currentFillter.get('type');

const isStale = ({ filter, loadedAt }: Held, state: RootState) =>
  filter !== filterOf(state) || (loadedAt !== undefined && !isWithin(FRESH_FOR, loadedAt));

/** A game's rooms: loaded when its tab comes into view with none or stale ones, and at each choice of a filter. */
export function useTabRooms({ type, isFirst, isShown, filterChoices }: GameTab) {
  const store = useAppStore();
  const rooms = useAppSelector((state) => roomsIn(state, gameRooms(type)));
  const [isHeld] = useState(!isFirst && !rooms.isEmpty());
  const [held] = useState<Held>({ filter: noFilter.type });

  const paging = usePaging({
    auto: isHeld,
    isHeld,
    first: (state) => ({
      ...gameRoomsPage(store, gameRooms(type, filterOf(state)), 1, () => {
        held.filter = filterOf(state);
      }),
      done: () => {
        held.loadedAt = Date.now();
      },
    }),
    next: (state) => {
      const source = gameRooms(type, held.filter);
      const page = nextPageOf(state, source);
      return page === null ? null : gameRoomsPage(store, source, page);
    },
  });

  const wasShown = useRef(isFirst);
  const loadIfDue = useEvent(() => {
    const comesIntoView = !wasShown.current;
    wasShown.current = isShown;
    const keepsRooms = comesIntoView && !rooms.isEmpty() && !isStale(held, store.getState());
    if (isShown && !keepsRooms) paging.reload();
  });
  useEffect(() => loadIfDue(), [isShown, filterChoices]);

  // The next visit begins without a filter, and takes the rooms that it finds for all of them.
  useMount(() => () => {
    if (held.filter !== noFilter.type) store.dispatch(dropGameRooms(type));
  });

  return { rooms, paging };
}
