import { apiPaths } from '@/constants/apiPaths';
import { HOUR } from '@/constants/time';
import { askForUser } from '@/core/api/askForUser';
import type { AppStore } from '@/core/store/types';
import { isWithin } from '@/core/utils/isWithin';
import { countFeedNotices } from '@/features/square/state/countFeedNotices';
import * as localDatabase from '@/socialData/localDatabase';
import { isRefreshFriend, updateGameStatus } from '@/socialData/state/friendActions';
import { downloadChats, loadFamilyChat, loadFeedback, loadFollowedHosts } from '../state/chatLoads';
import { createFriendLoads } from '../state/friendLoads';
import { loadFriendRequests } from '../state/loadFriendRequests';
import { showFirstChats } from '../state/localPages';

const LAST_ONLINE_INTERVAL = HOUR;
const NOTICE_COUNT_INTERVAL = 30_000;

/** What each tab of the older message page loads, when it opens and at a pull. */
export function createPageRefresh({ dispatch, getState }: AppStore) {
  const friendLoads = createFriendLoads(dispatch, LAST_ONLINE_INTERVAL);
  let countTime = 0;

  const refreshStatuses = () =>
    localDatabase.updateGameStatus(() => {
      dispatch(updateGameStatus());
      friendLoads.refreshLastOnline();
    });

  function followVersion() {
    let version: number | undefined;
    dispatch(
      askForUser({
        api: apiPaths.FRIEND_VERSION,
        method: 'GET',
        body: {},
        success: ({ data }) => {
          version = data?.version ?? 0;
        },
        fail: () => {},
        done: () => {
          if (version === undefined) dispatch(isRefreshFriend(false));
          else if (getState().configReducer.friendVersion < version) friendLoads.download();
          else refreshStatuses();
        },
      }),
    );
  }

  const noteCounted = () => {
    countTime = Date.now();
  };

  return {
    friends() {
      dispatch(isRefreshFriend());
      dispatch(loadFriendRequests());
      if (getState().friendReducer.synFriendCount > 0) followVersion();
      else friendLoads.download();
    },

    chats() {
      dispatch(showFirstChats());
      dispatch(downloadChats());
      dispatch(loadFamilyChat());
      if (!isWithin(NOTICE_COUNT_INTERVAL, countTime)) dispatch(countFeedNotices({ onCounted: noteCounted }));
      dispatch(loadFollowedHosts());
      dispatch(loadFeedback());
    },
  };
}
