import { watchSignIn } from '@/core/store/signIn';
import { initFriendVersion } from '@/core/store/state/configActions';
import type { AppThunk, RootState } from '@/core/store/types';
import { getFriendsFromServer } from './friendSync';
import type { ServerFriend } from './localDatabase';
import { setIsSyncingFriends, synchronizationFriendList, updateSynFriendCount } from './state/friendActions';

type Done = (friends: ServerFriend[] | null) => void;

/** Who waits for the running download, for each store. */
const waiting = new WeakMap<() => RootState, Done[]>();

/** Downloads all friends, or waits for the download that runs already. `done` gets none when it failed. */
export const downloadFriends =
  (done: Done): AppThunk =>
  (dispatch, getState) => {
    const others = getState().friendReducer.isSyncingFriends && waiting.get(getState);
    if (others) {
      others.push(done);
      return;
    }
    const callers = [done];
    waiting.set(getState, callers);
    const isSameUser = watchSignIn(getState);
    dispatch(setIsSyncingFriends(true));
    getFriendsFromServer(dispatch, (ok, friends) => {
      if (waiting.get(getState) === callers) waiting.delete(getState);
      // The mark of the next user's own download is not ours to clear.
      if (isSameUser()) dispatch(setIsSyncingFriends(false));
      for (const caller of callers) caller(ok && isSameUser() ? friends : null);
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
