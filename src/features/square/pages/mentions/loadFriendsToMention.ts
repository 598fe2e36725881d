import { watchSignIn } from '@/core/store/signIn';
import type { AppThunk } from '@/core/store/types';
import { updateRemindFriendList } from '@/features/square/state/squareRemindActions';
import { downloadFriends } from '@/socialData/friendDownload';
import { getAllFriends, getFriendsV2, type ServerFriend } from '@/socialData/localDatabase';

/** These are shown before the others are read: thousands of friends take a noticeable moment. */
const FIRST_ROWS = 50;
const DRAWING_MS = 100;

/** From the device, or from the server when the device has none. `onNone` hears that there are none at all. */
export const loadFriendsToMention =
  (onNone: () => void): AppThunk =>
  async (dispatch, getState) => {
    const isSameUser = watchSignIn(getState);
    if (getState().squareRemind.remindUserList.isEmpty()) {
      dispatch(updateRemindFriendList(await getFriendsV2(FIRST_ROWS)));
    }
    if (getState().squareRemind.remindUserList.size >= FIRST_ROWS) {
      await new Promise((resolve) => setTimeout(resolve, DRAWING_MS));
    }
    const stored = await getAllFriends();
    if (!isSameUser()) return;
    if (stored.length > 0) {
      dispatch(updateRemindFriendList(stored));
      return;
    }
    const show = (friends: ServerFriend[] | null) => {
      if (friends?.length) dispatch(updateRemindFriendList(friends));
      else if (friends) onNone();
    };
    dispatch(downloadFriends(show));
  };
