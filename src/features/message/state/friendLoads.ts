import type { AppDispatch } from '@/core/store/types';
import { isWithin } from '@/core/utils/isWithin';
import { downloadFriends } from '@/socialData/friendDownload';
import { getOffLineFriends } from '@/socialData/friendSync';
import { isRefreshFriend } from '@/socialData/state/friendActions';

/** A page's loads of the friends. When they were last online is asked at most once in `lastOnlineInterval` ms. */
export function createFriendLoads(dispatch: AppDispatch, lastOnlineInterval: number) {
  let lastOnlineTime = 0;
  return {
    /** Ends the list's pull indicator either way. */
    download(done?: (ok: boolean) => void): void {
      dispatch(
        downloadFriends((friends) => {
          if (friends) lastOnlineTime = Date.now();
          dispatch(isRefreshFriend(false));
          done?.(friends !== null);
        }),
      );
    },

    refreshLastOnline(): void {
      if (isWithin(lastOnlineInterval, lastOnlineTime)) return;
      void getOffLineFriends(dispatch, (ok, entries) => {
        if (ok && entries.length > 0) lastOnlineTime = Date.now();
      });
    },
  };
}
