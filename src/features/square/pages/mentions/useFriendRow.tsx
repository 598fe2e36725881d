import { useCallback } from 'react';
import { toast } from '@/core/host/toast';
import { useAppStore } from '@/core/store/connect';
import type { AtUser } from '@/features/square/state/squareRemindReducer';
import { useEvent } from '@/ui/hooks/useEvent';
import { AtUsersListCell } from './AtUsersListCell';

type Row = { item: AtUser; index: number };

/** Draws a friend who can be chosen. At the limit of mentions a tap only tells of the limit. */
export function useFriendRow(toggle: (row: Row) => void) {
  const store = useAppStore();
  const onPressUserCell = useEvent((row: Row) => {
    const { squareRemind, pushMoment } = store.getState();
    const limit = pushMoment.feedLimit.at_limit;
    if (squareRemind.selectedRemindUserList.size >= limit) toast(`最多@${limit}个人`);
    else toggle(row);
  });
  return useCallback(
    (friend: AtUser, index: number) => (
      <AtUsersListCell enableSelect data={friend} index={index} onPress={onPressUserCell} />
    ),
    [],
  );
}
