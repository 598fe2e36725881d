import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import { openChatMessage } from '@/core/host/rnToNativeUtils';
import { readRows } from '@/core/store/answers';
import type { AppThunk } from '@/core/store/types';
import { readMessageData } from '@/socialData/conversationStore';
import { queryMessage } from '@/socialData/database/conversationQueries';

/** The conversation with the game's own account. */
export interface SystemChat {
  id: string;
  image: string;
  sex: number | string;
  name: string;
  conversation_id: string;
  /** up to when the user has read, in milliseconds */
  last_updatetime: number | string | null;
  unreadNumber: number;
  message_type?: string;
}

/** Looks on the device first, then among the server's latest conversations. */
export const findSystemChat =
  (id: string, onFound: (chat: SystemChat) => void): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const stored = await queryMessage(id);
    if (stored) return onFound(stored);
    dispatch(
      callApi({
        api: apiPaths.API_GET_CHAT_HISTORY_NEW,
        method: 'GET',
        body: { p2p_skip: 0, crowd_skip: 0, limit: 30 },
        success: ({ data }) => {
          const row = readRows(data?.datas)?.find(({ ui }) => ui?.id === id);
          if (!row?.ui) return;
          onFound({
            id,
            image: row.ui.image || '',
            sex: row.ui.sex || 0,
            name: row.ui.name || '',
            conversation_id: row.cov_id || '',
            last_updatetime: new Date(row.last_read_at ?? 0).getTime() || 0,
            unreadNumber: row.unread_count || 0,
          });
        },
      }),
    );
  };

export const openSystemChat =
  (chat: SystemChat): AppThunk =>
  (dispatch) => {
    const { image, id, name, conversation_id } = chat;
    if (chat.unreadNumber > 0) {
      const body = { target_user_id: id };
      dispatch(callApi({ api: apiPaths.API_CLEAR_UNREAD_TARGET_USER, body, success: () => {} }));
      dispatch(readMessageData(conversation_id));
    }
    const sex = Number(chat.sex) || 0;
    const last_read_at = chat.last_updatetime ?? 0;
    openChatMessage(
      { image, id, sex, name, conversation_id, draft_message: '', last_read_at },
      undefined,
      chat.message_type || undefined,
    );
  };
