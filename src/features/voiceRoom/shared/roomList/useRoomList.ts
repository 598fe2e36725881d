import type { List } from 'immutable';
import { useEffect, useRef } from 'react';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { isWithin } from '@/core/utils/isWithin';
import { useEvent } from '@/ui/hooks/useEvent';
import { type Paging, usePaging } from '@/ui/list/usePaging';
import type { AudioRoom } from '../../state/AudioRoom';
import { nextPageOf, type RoomSource, roomPageRequest, roomsIn } from '../../state/roomSources';
import { subscribeRooms } from '../../state/roomStates';

/** Where a page of a pager stands. */
export interface Showing {
  /** Its pager shows it. */
  isShown: boolean;
  /** The user can see that pager. */
  isActive: boolean;
}

/** Runs whenever a page comes into view: by a turn of its pager (also the first time), or with the whole pager. */
export function useOnShow({ isShown, isActive }: Showing, action: (isTurn: boolean) => void): void {
  const onShow = useEvent(action);
  const wasSeen = useRef(false);
  useEffect(() => {
    if (!isShown) wasSeen.current = false;
    if (!isShown || !isActive) return;
    onShow(!wasSeen.current);
    wasSeen.current = true;
  }, [isShown, isActive]);
}

export const FRESH_FOR = 60_000;

export interface RoomListRules {
  /** When a list reloads that comes back with its pager. After a turn of the pager it is always "emptyOrOld". */
  reloadsOnReturn: 'old' | 'emptyOrOld' | 'always';
  /** A list that comes into view and needs no reload subscribes its rooms again. */
  resubscribes?: boolean;
}

/** The rooms of a source, loaded when their page first shows and again when it shows with stale ones. */
export function useRoomList(
  source: RoomSource,
  showing: Showing,
  rules: RoomListRules,
): { rooms: List<AudioRoom>; paging: Paging } {
  const store = useAppStore();
  const rooms = useAppSelector((state) => roomsIn(state, source));
  const lastRefreshTime = useRef(0);

  const paging = usePaging({
    auto: false,
    first: () => ({
      ...roomPageRequest(store, source, 1),
      done: () => {
        lastRefreshTime.current = Date.now();
      },
    }),
    next: (state) => {
      const page = nextPageOf(state, source);
      return page === null ? null : roomPageRequest(store, source, page);
    },
  });

  useOnShow(showing, (isTurn) => {
    const rule = isTurn ? 'emptyOrOld' : rules.reloadsOnReturn;
    const isOld = !isWithin(FRESH_FOR, lastRefreshTime.current);
    if (isOld || rule === 'always' || (rule === 'emptyOrOld' && rooms.isEmpty())) paging.reload();
    else if (rules.resubscribes && source.states) subscribeRooms(rooms, source.states);
  });

  return { rooms, paging };
}
