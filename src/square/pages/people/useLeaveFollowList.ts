import { useMount } from '@/hooks/useMount';
import { userIdOf } from '@/socialdata/state/selectors';
import { getUserInfo } from '@/socialdata/state/userActions';
import { useAppStore } from '@/store/connect';
import type { StoreAction } from '@/store/types';

/** On leaving, the user's record is renewed: the Me tab counts follows and fans from it. */
export function useLeaveFollowList(clear: () => StoreAction): void {
  const { dispatch, getState } = useAppStore();
  useMount(() => () => {
    const userId = userIdOf(getState());
    if (userId) dispatch(getUserInfo(userId));
    dispatch(clear());
  });
}
