import { apiPaths } from '@/constants/apiPaths';
import { askForUser } from '@/core/api/askForUser';
import { callApi, type RequestOptions } from '@/core/api/callApi';
import { runRefresh } from '@/core/api/refresh';
import type { AppDispatch, AppThunk } from '@/core/store/types';
import { refreshChats } from './conversationStore';
import { gatherChanges } from './database/localChanges';
import { openHandle } from './database/manager';
import {
  insertAllP2PChatData,
  replaceConversations,
  type ServerConversation,
} from './database/serverConversations';
import { type ServerFamilyChat, watchFamilyChat } from './familyChatStore';

declare global {
  interface Endpoints {
    [apiPaths.API_GET_CHAT_HISTORY_NEW]: { body: PageAsked; data: ConversationPage | null };
    [apiPaths.API_CHAT_SYSTEM_UNREAD_LIST]: { body: PageAsked; data: UnreadConversations | null };
  }
}

const LIMIT = 30;

interface Cursor {
  p2p_skip: number;
  crowd_skip: number;
}

type PageAsked = Cursor & { limit: number };

/** Its cursor is that of the next page. */
interface ConversationPage extends Partial<Cursor> {
  datas?: ServerConversation[];
  total?: number;
}

/**
 * Downloads the server's whole conversation list and puts it in place of the chats on the device. When a
 * page fails, or the user has signed out meanwhile, the device keeps what it has.
 */
export function getChatFromServer(dispatch: AppDispatch, done: (ok: boolean) => void): void {
  const database = openHandle();
  const changes = gatherChanges();
  const conversations: ServerConversation[] = [];
  let isAnswered = false;

  const end = (ok: boolean) => {
    changes.stop();
    done(ok);
  };
  const finish = () => {
    try {
      if (database) replaceConversations(database, conversations, changes.gathered);
    } catch {
      end(false);
      return;
    }
    end(true);
  };

  const ask = (request: number, cursor: Cursor) => {
    let next: Cursor | undefined;
    let requests = 1;
    dispatch(
      callApi({
        api: apiPaths.API_GET_CHAT_HISTORY_NEW,
        method: 'GET',
        body: { ...cursor, limit: LIMIT },
        success: ({ data }) => {
          next = { p2p_skip: data?.p2p_skip ?? 0, crowd_skip: data?.crowd_skip ?? 0 };
          if (data?.total) requests = Math.ceil(data.total / LIMIT);
          if (!data?.datas) return;
          isAnswered = true;
          for (const conversation of data.datas) conversations.push(conversation);
        },
        done: () => {
          if (!next || openHandle() !== database) end(false);
          else if (request < requests) ask(request + 1, next);
          else if (isAnswered) finish();
          else end(false);
        },
      }),
    );
  };
  ask(1, { p2p_skip: 0, crowd_skip: 0 });
}

interface UnreadConversations {
  datas?: ServerConversation[];
  group_info?: ServerFamilyChat;
}

/** Asks for the conversations with unread messages, takes them in and shows the list anew. */
export const loadUnreadConversations = (): AppThunk => (dispatch) =>
  dispatch(runRefresh('unread chats', (onEnd) => dispatch(askForUnreadConversations(onEnd))));

const askForUnreadConversations =
  (onEnd: RequestOptions['onEnd']): AppThunk =>
  (dispatch) => {
    const changes = gatherChanges();
    const takeSummary = watchFamilyChat();
    const takeIn = ({ datas, group_info }: UnreadConversations) => {
      const showFamily = () => dispatch(takeSummary(group_info));
      if (!datas) {
        showFamily();
        return;
      }
      const show = () => {
        showFamily();
        dispatch(refreshChats());
      };
      insertAllP2PChatData(datas, show, changes.gathered);
    };
    dispatch(
      askForUser({
        api: apiPaths.API_CHAT_SYSTEM_UNREAD_LIST,
        method: 'GET',
        body: { p2p_skip: 0, crowd_skip: 0, limit: LIMIT },
        success: ({ data }) => data && takeIn(data),
        done: changes.stop,
        onEnd,
      }),
    );
  };
