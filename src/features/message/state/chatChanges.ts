/*
 * Marks chats and notices as read and removes conversations, in the store and mostly on the server
 * too. Reading a single chat changes the store at once, whereas reading everything, reading join
 * requests and removing wait for the server's success. `removeConversation` hands its one id to
 * `removeOnServer`, which also takes whole lists and reports a joint outcome.
 */
import { apiPaths } from '@/constants/apiPaths';
import { Constant } from '@/constants/constant';
import { askForUser } from '@/core/api/askForUser';
import { callApi } from '@/core/api/callApi';
import { onStatistics } from '@/core/host/rnToNativeUtils';
import type { AppThunk } from '@/core/store/types';
import { readMessageCount } from '@/features/square/state/messageCountActions';
import { SquareMessageCount, type SquareMessageCountFields } from '@/features/square/state/records';
import { deleteChatData, readAllMessage, readMessageData } from '@/socialData/conversationStore';
import { readFamilyChat } from '@/socialData/familyChatStore';
import { readFeekBack, readGroupReq } from '@/socialData/state/noticeActions';
import { userIdOf } from '@/socialData/state/selectors';
import type { ConversationRow } from '@/socialData/types';
import { familyOf, groupIdOf, isGroupChat } from './conversationKinds';

declare global {
  interface Endpoints {
    [apiPaths.API_READED_GROUP_REQ]: {};
    [apiPaths.API_CLEAR_UNREAD_TARGET_USER]: { body: { target_user_id: string } };
    [apiPaths.API_NEW_CLEAR_UNREAD_CHAT]: {};
    [apiPaths.API_NEW_REMOVE_P2P_CHAT]: { body: { user_ids: readonly string[] } };
    [apiPaths.API_NEW_REMOVE_CROWD_CHAT]: { body: { removed_ids: readonly string[] } };
  }
}

/** The device does not wait for the server, and keeps the chat read when that fails. */
export const readConversation =
  (row: ConversationRow): AppThunk =>
  (dispatch) => {
    // The server knows a group by its conversation id and a single chat by the other user's id.
    // The store below uses the conversation id for both.
    const request = isGroupChat(row)
      ? { api: apiPaths.API_CLEAR_UNREAD_TARGET_CROWD, body: { crowd_id: row.conversation_id } }
      : { api: apiPaths.API_CLEAR_UNREAD_TARGET_USER, body: { target_user_id: row.id } };
    dispatch(callApi({ ...request, success: () => {} }));
    dispatch(readMessageData(row.conversation_id));
  };

/** One kind of feed notices: its counter, and its row among the conversations. */
export const readNotices =
  ({ id, unreadNumber, message_type }: Readonly<SquareMessageCountFields>): AppThunk =>
  (dispatch) => {
    // The feed's counter and the conversation row each hold their own unread number, so both have
    // to be reset or they would disagree.
    dispatch(readMessageCount(SquareMessageCount({ unreadNumber, message_type, id })));
    dispatch(readMessageData(id ?? ''));
  };

/** Conversations, notices, the feedback conversation and the family chat. */
export const readAllChats = (): AppThunk => (dispatch, getState) =>
  dispatch(
    askForUser({
      api: apiPaths.API_NEW_CLEAR_UNREAD_CHAT,
      body: {},
      loading: true,
      success: () => {
        // The state is read when the answer arrives, not when the button was pressed, so the user
        // and family are those of that moment.
        const state = getState();
        const { useFeedbackSystem } = state.checkRegisterReducer;
        dispatch(readFeekBack({ keyId: userIdOf(state), useFeedbackSystem }));
        dispatch(readAllMessage());
        dispatch(readMessageCount({}));
        dispatch(readFamilyChat(groupIdOf(familyOf(state))));
      },
    }),
  );

export const readJoinRequests = (): AppThunk => (dispatch, getState) => {
  // With nothing unread no request is sent.
  if (getState().groupReq.groupReq.unreadNumber <= 0) return;
  dispatch(
    askForUser({ api: apiPaths.API_READED_GROUP_REQ, body: {}, success: () => dispatch(readGroupReq()) }),
  );
};

/** Single chats by their peer and group chats by their own id, side by side. `done` tells whether all went through. */
export const removeOnServer =
  (userIds: readonly string[], crowdIds: readonly string[], done: (ok: boolean) => void): AppThunk =>
  (dispatch) => {
    // A kind without ids gets no request: user ids ['a'] and no crowd ids make one request, not
    // two.
    const requests = [
      ...(userIds.length > 0 ? [{ api: apiPaths.API_NEW_REMOVE_P2P_CHAT, body: { user_ids: userIds } }] : []),
      ...(crowdIds.length > 0
        ? [{ api: apiPaths.API_NEW_REMOVE_CROWD_CHAT, body: { removed_ids: crowdIds } }]
        : []),
    ];
    // Counts the requests still running. If one of two fails, `open` goes from 2 to 0 while
    // `succeeded` ends at 1, and `done` is called once, with false. This relies on a request's
    // `success` running before its `done`.
    let open = requests.length;
    let succeeded = 0;
    // With nothing to remove the loop does not run, so the success has to be reported here.
    if (open === 0) done(true);
    for (const request of requests) {
      dispatch(
        askForUser({
          ...request,
          loading: true,
          success: () => {
            succeeded += 1;
          },
          done: () => {
            open -= 1;
            if (open === 0) done(succeeded === requests.length);
          },
        }),
      );
    }
  };

export const removeConversation =
  (row: ConversationRow, onRemoved?: () => void): AppThunk =>
  (dispatch) => {
    // Exactly one of the two lists gets an id, so a single request goes out.
    const [userIds, crowdIds] = isGroupChat(row) ? [[], [row.conversation_id]] : [[row.id], []];
    dispatch(
      removeOnServer(userIds, crowdIds, (ok) => {
        // On failure the row stays in the list and `onRemoved` is not called.
        if (!ok) return;
        dispatch(deleteChatData(row.conversation_id));
        onRemoved?.();
      }),
    );
    // Stands outside the callback, so the attempt is counted whatever the server answers.
    onStatistics(Constant.DELETE_MESSAGE);
  };
