import { apiPaths } from '@/constants/apiPaths';
import { Constant } from '@/constants/constant';
import { callApi } from '@/core/api/callApi';
import type { HostPushes } from '@/core/platform/hostTypes';
import type { RootState } from '@/core/store/types';
import { textOf, textsOf } from '@/core/utils/values';
import { whenIdle } from '@/core/utils/whenIdle';
import { loadUnreadConversations } from '@/socialData/chatSync';
import {
  deleteAllChatData,
  updateConversationMuted,
  updateConversationPinned,
} from '@/socialData/conversationStore';
import { deleteFamilyChat } from '@/socialData/familyChatStore';
import { updateDraftMessage, whenDraftsRead } from '@/socialData/state/draftMessageActions';
import { readGroupReq } from '@/socialData/state/noticeActions';
import { hasAccount, isSignedIn, userIdOf } from '@/socialData/state/selectors';
import { getUserInfo, updateGroupInfo } from '@/socialData/state/userActions';
import { answerHost } from './answerHost';
import type { HubRow, HubTable } from './types';

const conversationKinds: ReadonlySet<string> = new Set([
  Constant.MSG_SINGLE,
  Constant.MSG_CROWD,
  Constant.MSG_CROWD_FORCE,
]);

/** The chats that are rows of the conversation list; the family's and the feedback are not. */
export const isConversation = (kind: unknown): boolean => conversationKinds.has(textOf(kind));

const flagRow = (
  change: typeof updateConversationMuted,
): HubRow<HostPushes['ACTION_SET_CONVERSATION_MUTED']> => ({
  needs: ['conversation_id', 'msg_type'],
  when: ({ params }) => isConversation(params.msg_type),
  run({ params: { conversation_id, status }, dispatch }) {
    dispatch(change({ conversation_id, status: !!status }));
  },
});

function draftOf({ draftMessage }: RootState, kind: string, id: string): string {
  if (isConversation(kind)) return draftMessage.singleDraftMessage.get(id, '');
  return kind === Constant.MSG_FAMILY ? draftMessage.familyDraftMessage.get(id, '') : '';
}

/** Chats that have asked for their draft and not shown it yet. If one closes empty, the user has cleared nothing. */
const unanswered = new Set<string>();

const chatKey = (state: RootState, kind: string, id: string) => [userIdOf(state), kind, id].join();

export const chatRows: HubTable = {
  ACTION_SYNC_MSG_LIST: {
    when: ({ state }) => hasAccount(state),
    run: ({ dispatch }) => dispatch(loadUnreadConversations()),
  },

  ACTION_SET_CONVERSATION_MUTED: flagRow(updateConversationMuted),
  ACTION_SET_CONVERSATION_PINNED: flagRow(updateConversationPinned),

  ACTION_REMOVE_CONVERSATION_IDS: {
    when: ({ params }) => textsOf(params.removed_ids).length > 0,
    run({ params, dispatch }) {
      dispatch(deleteAllChatData(textsOf(params.removed_ids)));
    },
  },

  ACTION_UPDATE_DRAFT_MESSAGE: {
    needs: ['id', 'msg_type'],
    when: ({ state }) => isSignedIn(state),
    run({ params: { id, msg_type, message }, state, dispatch }) {
      const chat = chatKey(state, msg_type, id);
      const text = textOf(message);
      if (text) unanswered.delete(chat);
      else if (unanswered.has(chat)) return;
      dispatch(updateDraftMessage({ typeKey: msg_type, id, message: text, keyId: userIdOf(state) }));
    },
  },

  ACTION_FIND_DRAFT_MESSAGE: {
    needs: ['id', 'msg_type'],
    when: ({ state }) => isSignedIn(state),
    run({ params: { id, msg_type }, state, dispatch, getState }) {
      const userId = userIdOf(state);
      const chat = chatKey(state, msg_type, id);
      unanswered.add(chat);
      const answer = () => {
        // Whatever already waits for its turn was sent before the answer. No timer: under a chat Android runs none.
        whenIdle(() => unanswered.delete(chat));
        if (userIdOf(getState()) !== userId) return;
        const message = draftOf(getState(), msg_type, id);
        answerHost('ACTION_FIND_DRAFT_MESSAGE_REQUEST', { message, msg_type, id });
      };
      // A chat that is given none reports none when it closes, and the stored draft would be lost.
      dispatch(whenDraftsRead(userId, answer));
    },
  },

  ACTION_QUIT_FAMILY: {
    when: ({ state }) => hasAccount(state),
    run({ dispatch, getState }) {
      dispatch(deleteFamilyChat());
      if (isSignedIn(getState())) dispatch(getUserInfo(userIdOf(getState())));
    },
  },

  ACTION_UPDATE_GROUP: {
    when: ({ state }) => isSignedIn(state) && !!state.userInfoReducer.data?.group,
    run: ({ dispatch }) => dispatch(updateGroupInfo()),
  },

  ACTION_OPEN_GROUPREQ: {
    when: ({ state }) => state.groupReq.groupReq.unreadNumber > 0,
    run({ dispatch }) {
      dispatch(
        callApi({
          api: apiPaths.API_READED_GROUP_REQ,
          body: {},
          success: () => {
            dispatch(readGroupReq());
          },
        }),
      );
    },
  },
};
