import { initFriendVersion } from '@/store/state/configActions';
import type { AppThunk } from '@/store/types';
import { getFriendsFromServer } from './friendSync';
import type { ServerFriend } from './localDatabase';
import { watchSignIn } from './signIn';
import { setIsSyncingFriends, synchronizationFriendList, updateSynFriendCount } from './state/friendActions';

/** Downloads all friends; while it runs, no other download starts. `done` gets none when it failed. */
export const downloadFriends =
  (done: (friends: ServerFriend[] | null) => void): AppThunk =>
  (dispatch, getState) => {
    const isSameUser = watchSignIn(getState);
    dispatch(setIsSyncingFriends(true));
    getFriendsFromServer(dispatch, (ok, friends) => {
      // The mark of the next user's own download is not ours to clear.
      if (isSameUser()) dispatch(setIsSyncingFriends(false));
      done(ok && isSameUser() ? friends : null);
    });
  };

/** The same, and shows the new list; `done` is called only after a success. */
export const syncFriends =
  (done?: () => void): AppThunk =>
  (dispatch) => {
    dispatch(
      downloadFriends((friends) => {
        if (!friends) return;
        dispatch(updateSynFriendCount());
        dispatch(initFriendVersion());
        dispatch(synchronizationFriendList());
        done?.();
      }),
    );
  };
