import { apiPaths } from '@/constants/apiPaths';
import { askForUser } from '@/core/api/askForUser';
import { type RefreshWork, runRefresh } from '@/core/api/refresh';
import { watchSignIn } from '@/core/store/signIn';
import { initFriendVersion } from '@/core/store/state/configActions';
import type { AppThunk, RootState } from '@/core/store/types';
import { friendChanges } from './database/localChanges';
import { getFriendsFromServer } from './friendSync';
import { insertAllData, type ServerFriend } from './localDatabase';
import {
  getFriendList,
  setIsSyncingFriends,
  synchronizationFriendList,
  updateSynFriendCount,
} from './state/friendActions';
import { showFriendMarks } from './state/showFriendMarks';

type Done = (friends: ServerFriend[] | null) => void;

/** Who waits for the running download, for each store. */
const waiting = new WeakMap<() => RootState, Done[]>();

/** Downloads all friends and shows them, or waits for the download that runs already. `done` gets none when it failed. */
export const downloadFriends =
  (done: Done = () => {}): AppThunk =>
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
      // The next user's own download has a mark of its own.
      if (isSameUser()) {
        dispatch(setIsSyncingFriends(false));
        if (ok) dispatch(showFriends());
      }
      for (const caller of callers) caller(ok && isSameUser() ? friends : null);
    });
  };

const showFriends = (): AppThunk => (dispatch) => {
  dispatch(updateSynFriendCount());
  dispatch(initFriendVersion());
  dispatch(synchronizationFriendList());
  dispatch(showFriendMarks());
};

const FIRST_FRIENDS = 80;

/** The first friends are here long before all are. */
export const loadFirstFriends = (): AppThunk => (dispatch) => {
  const ask: RefreshWork = (done, isNewest) => {
    const changes = friendChanges.gatherChanges();
    const show = () => {
      dispatch(getFriendList(1));
      dispatch(showFriendMarks());
    };
    dispatch(
      askForUser({
        api: apiPaths.API_INIT_FRIEND,
        method: 'GET',
        body: { limit: FIRST_FRIENDS },
        success: ({ data }) => {
          if (Array.isArray(data?.list) && isNewest()) insertAllData(data.list, show, changes.gathered);
        },
        done: (isAnswered) => {
          changes.stop();
          done(isAnswered);
        },
      }),
    );
  };
  dispatch(runRefresh('first friends', ask));
};
