import { useMemo } from 'react';
import { useAppSelector } from '@/core/store/connect';
import type { FriendRequestUser } from '@/socialData/state/friendRequestReducer';

const MOST_FACES = 6;

/** For the entries that lead to the friend requests: the first who wait for an answer, and how many are new. */
export function usePendingRequests(): { pending: FriendRequestUser[]; newCount: number } {
  const requests = useAppSelector((state) => state.friendRequest.requetList);
  const newCount = useAppSelector((state) => state.friendRequest.updateCount);
  const pending = useMemo(
    () =>
      requests
        .filter(({ status }) => status === 'pending')
        .take(MOST_FACES)
        .toArray(),
    [requests],
  );
  return { pending, newCount };
}
