/*
 * Removes several friends or conversations at once, on the server first and on the device only
 * after its success. Both thunks report to `done` with a single boolean, which is true only if the
 * local part has gone through as well.
 */
import { apiPaths } from '@/constants/apiPaths';
import { Constant } from '@/constants/constant';
import { askForUser } from '@/core/api/askForUser';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import type { AppThunk } from '@/core/store/types';
import { deleteAllChatData } from '@/socialData/conversationStore';
import { deleteAllFriendData, removeInTops, removeRemarks } from '@/socialData/state/friendActions';
import { shownFriendPage } from '@/socialData/state/selectors';
import type { ConversationRow, FriendRow } from '@/socialData/types';
import { removeOnServer } from './chatChanges';
import { conversationIdOf, isGroupChat } from './conversationKinds';

declare global {
  interface Endpoints {
    /** Several ids are joined by ",". */
    [apiPaths.API_DELETE_FRIEND]: { body: { friend_id: string } };
  }
}

type Done = (ok: boolean) => void;

export const removeFriends =
  (friends: readonly FriendRow[], done: Done): AppThunk =>
  (dispatch, getState) => {
    const ids = friends.map(({ id }) => id);
    // Set as the last step of `success`, so `done` reports false if the request fails.
    let ok = false;
    dispatch(
      askForUser({
        api: apiPaths.API_DELETE_FRIEND,
        body: { friend_id: ids.join(',') },
        loading: true,
        noRepeat: true,
        success: () => {
          // The page is read when the answer arrives, since the user may have scrolled on since
          // asking.
          dispatch(deleteAllFriendData(ids, shownFriendPage(getState())));
          dispatch(removeRemarks(ids));
          dispatch(removeInTops(ids));
          ok = true;
        },
        done: () => done(ok),
      }),
    );
  };

/** Nothing leaves the device unless the server has taken all of them. Kinds it does not keep need no request. */
export const removeConversations =
  (rows: readonly ConversationRow[], done: Done): AppThunk =>
  (dispatch) => {
    // The server is told user ids for single chats and conversation ids for groups. For one single
    // chat, one group and one row of another kind it hears of two, while `removed_ids` holds all
    // three.
    const userIds = rows.filter((row) => row.message_type === Constant.MSG_SINGLE).map(({ id }) => id);
    const removed_ids = rows.map(conversationIdOf);
    // Deletes from the store before telling the host, so if the deletion throws, the host hears
    // nothing. The user sees a toast, and the caller gets false.
    const removeHere = () => {
      try {
        dispatch(deleteAllChatData(removed_ids));
        sendMessage({ action: 'ACTION_REMOVE_CONVERSATION_IDS', params: { removed_ids } });
        return true;
      } catch {
        toast('删除失败');
        return false;
      }
    };
    dispatch(
      removeOnServer(userIds, rows.filter(isGroupChat).map(conversationIdOf), (ok) =>
        done(ok && removeHere()),
      ),
    );
  };
