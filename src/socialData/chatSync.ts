import { apiPaths } from '@/constants/apiPaths';
import { askForUser } from '@/core/api/askForUser';
import { callApi } from '@/core/api/callApi';
import { type RefreshWork, runRefresh } from '@/core/api/refresh';
import type { AppDispatch, AppThunk } from '@/core/store/types';
import { refreshChats } from './conversationStore';
import { gatherChanges } from './database/localChanges';
import {
  insertAllP2PChatData,
  replaceConversations,
  type ServerConversation,
} from './database/serverConversations';
import { downloadList, type ListedPage } from './downloadList';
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

/** Downloads the server's whole conversation list and puts it in place of the chats on the device. */
export async function getChatFromServer(dispatch: AppDispatch, done: (ok: boolean) => void): Promise<void> {
  const ask = ({ request, ...cursor }: Cursor & { request: number }) =>
    new Promise<ListedPage<ServerConversation, Cursor & { request: number }> | null>((resolve) =>
      dispatch(
        callApi({
          api: apiPaths.API_GET_CHAT_HISTORY_NEW,
          method: 'GET',
          body: { ...cursor, limit: LIMIT },
          success: ({ data }) => {
            const next = {
              request: request + 1,
              p2p_skip: data?.p2p_skip ?? 0,
              crowd_skip: data?.crowd_skip ?? 0,
            };
            resolve({ rows: data?.datas, next: request * LIMIT < (data?.total ?? 0) ? next : undefined });
          },
          done: () => resolve(null),
        }),
      ),
    );
  const first = { request: 1, p2p_skip: 0, crowd_skip: 0 };
  const chats = await downloadList({ first, ask, gatherChanges, replace: replaceConversations });
  done(chats !== null);
}

interface UnreadConversations {
  datas?: ServerConversation[];
  group_info?: ServerFamilyChat;
}

/** Asks for the conversations with unread messages, takes them in and shows the list anew. */
export const loadUnreadConversations = (): AppThunk => (dispatch) => {
  const ask: RefreshWork = (done, isNewest) => {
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
        success: ({ data }) => data && isNewest() && takeIn(data),
        done: (isAnswered) => {
          changes.stop();
          done(isAnswered);
        },
      }),
    );
  };
  dispatch(runRefresh('unread chats', ask));
};
