import { getFriendsFromServer } from '@/socialdata/friendSync';
import type { ServerFriend } from '@/socialdata/localDatabase';
import { watchSignIn } from '@/socialdata/signIn';
import {
  setIsSyncingFriends,
  synchronizationFriendList,
  updateSynFriendCount,
} from '@/socialdata/state/friendActions';
import { initFriendVersion } from '@/store/state/configActions';
import type { HubTools } from './types';

/** Downloads all friends; while it runs, no other download starts. `done` gets none when it failed. */
export function downloadFriends(
  { dispatch, getState }: HubTools,
  done: (friends: ServerFriend[] | null) => void,
): void {
  const isSameUser = watchSignIn(getState);
  dispatch(setIsSyncingFriends(true));
  getFriendsFromServer(dispatch, (ok, friends) => {
    // The mark of the next user's own download is not ours to clear.
    if (isSameUser()) dispatch(setIsSyncingFriends(false));
    done(ok && isSameUser() ? friends : null);
  });
}

/** The same, and shows the new list; `done` is called only after a success. */
export function syncFriends(tools: HubTools, done?: () => void): void {
  const { dispatch } = tools;
  downloadFriends(tools, (friends) => {
    if (!friends) return;
    dispatch(updateSynFriendCount());
    dispatch(initFriendVersion());
    dispatch(synchronizationFriendList());
    done?.();
  });
}
