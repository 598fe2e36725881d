import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { useLocalPaging } from '@/ui/list/useLocalPaging';
import type { Paging } from '@/ui/list/usePaging';
import { showMoreChats, showMoreFriends } from '../state/localPages';

/** Pages through the friends on the device. `failed` is for a list that is empty because its download failed. */
export function useFriendPaging(refresh: () => void, failed = false): Paging {
  const dispatch = useAppDispatch();
  return useLocalPaging({
    ended: useAppSelector((state) => state.friendReducer.isNoMore),
    refreshing: useAppSelector((state) => state.friendReducer.isRefreshing),
    loading: useAppSelector(
      ({ friendReducer }) => friendReducer.isSyncingFriends && !friendReducer.data?.list.length,
    ),
    failed,
    refresh,
    showMore: () => dispatch(showMoreFriends()),
  });
}

/** Pages through the conversations on the device. */
export function useChatPaging(refresh: () => void): Paging {
  const dispatch = useAppDispatch();
  return useLocalPaging({
    ended: useAppSelector((state) => state.chatReducer.isNoMore),
    refreshing: useAppSelector((state) => state.chatReducer.isRefreshing),
    refresh,
    showMore: () => dispatch(showMoreChats()),
  });
}
