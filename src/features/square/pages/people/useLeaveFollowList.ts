import { useAppStore } from '@/core/store/connect';
import type { StoreAction } from '@/core/store/types';
import { userIdOf } from '@/socialData/state/selectors';
import { getUserInfo } from '@/socialData/state/userActions';
import { useMount } from '@/ui/hooks/useMount';

/** On leaving, the user's record is renewed: the Me tab counts follows and fans from it. */
export function useLeaveFollowList(clear: () => StoreAction): void {
  const { dispatch, getState } = useAppStore();
  useMount(() => () => {
    const userId = userIdOf(getState());
    if (userId) dispatch(getUserInfo(userId));
    dispatch(clear());
  });
}
