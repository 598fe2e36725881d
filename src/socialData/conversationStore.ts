import { legacyActionTypes, newActionTypes } from '@/constants/actionTypes';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import type { SqliteDatabase } from '@/core/platform/sqlite';
import { actionCreator } from '@/core/store/actionCreator';
import type { AppThunk } from '@/core/store/types';
import { bindDatabase, boundDatabase, type ConversationWindow, publish } from './conversationWindow';
import { squareMessageIds } from './database/conversationQueries';
import { type ConversationField, noteChange, noteDeletion } from './database/localChanges';
import type { Writable } from './database/Table';
import { conversations } from './database/tables';
import type { ConversationRow } from './types';

declare global {
  interface Actions {
    [legacyActionTypes.GET_CHAT_DATA]: ConversationWindow;
    [legacyActionTypes.REFRESH_CHAT_DATA]: ConversationWindow;
    [legacyActionTypes.GET_MORE_CHAT_DATA]: ConversationWindow;
    [legacyActionTypes.READ_CHAT_DATA]: ConversationWindow;
    [legacyActionTypes.DELETE_CHAT_DATA]: ConversationWindow;
    [newActionTypes.UPDATE_CHAT_REFRESHING_STATUS]: { payload: { isRefreshing: boolean } };
    [legacyActionTypes.NEED_GET_FROM_SERVER]: { data: boolean };
    [legacyActionTypes.REMOVE_CHAT_DATA]: {};
  }
}

export { updateChatData, updateChatList } from './chatIntake';
export { mergeExtraMessage, type SquareNotice, updateSquareMessage } from './pseudoConversations';

/**
 * The conversation list: each operation writes to the device's database, then publishes the rows on show and
 * the number of unread messages. A failing database publishes nothing.
 */

/** Binds the list to the database of the user who signs in, and shows its first page. */
export function getChatData(_userId: string, database: SqliteDatabase): AppThunk {
  return (dispatch) => {
    bindDatabase(database);
    dispatch(getChatMessageForPage(1, legacyActionTypes.GET_CHAT_DATA));
  };
}

type PageType =
  | typeof legacyActionTypes.GET_CHAT_DATA
  | typeof legacyActionTypes.REFRESH_CHAT_DATA
  | typeof legacyActionTypes.GET_MORE_CHAT_DATA;

/** All rows up to the end of a page, in an action of the given type. */
export const getChatMessageForPage = (page: number, type: PageType): AppThunk =>
  publish(type, undefined, page);

/** As many pages as before: for when the device's rows have changed without a word to the list. */
export const refreshChats = (): AppThunk => publish(legacyActionTypes.REFRESH_CHAT_DATA);

/**
 * Up to when the user has read. Notices count by their own time, since the server sends only newer ones;
 * a chat without unread messages keeps its mark.
 */
const markRead = `UPDATE ${conversations.name} SET
  last_updatetime = CASE
    WHEN conversation_id IN (${squareMessageIds.map((id) => `'${id}'`).join(', ')}) THEN ifnull(CAST(time AS TEXT), '')
    WHEN unreadNumber > 0 THEN ?
    ELSE ifnull(nullif(last_updatetime, ''), ifnull(CAST(time AS TEXT), ''))
  END,
  unreadNumber = 0, extra_gift_msg = 0`;
const readFields: readonly ConversationField[] = ['last_updatetime', 'unreadNumber', 'extra'];

export const readMessageData = (conversationId: string): AppThunk =>
  publish(legacyActionTypes.READ_CHAT_DATA, (database) => {
    if (!conversationId) return false;
    const written = database.run(`${markRead} WHERE conversation_id = ?`, [
      String(Date.now()),
      conversationId,
    ]);
    if (written > 0) noteChange(conversationId, readFields);
    return true;
  });

export const readAllMessage = (): AppThunk =>
  publish(legacyActionTypes.READ_CHAT_DATA, (database) => {
    const unread = database.rows(`SELECT conversation_id FROM ${conversations.name} WHERE unreadNumber > 0`);
    for (const [id] of unread) noteChange(String(id), readFields);
    database.run(markRead, [String(Date.now())]);
    sendMessage({ action: 'ACTION_MESSAGES_READ', params: {} });
  });

export const deleteChatData = (conversationId: string): AppThunk => deleteAllChatData([conversationId]);

export const deleteAllChatData = (conversationIds: readonly string[]): AppThunk =>
  publish(legacyActionTypes.DELETE_CHAT_DATA, (database) => {
    database.transaction(() => {
      for (const id of conversationIds) deleteRow(database, id);
    });
    sendMessage({ action: 'ACTION_MESSAGE_READ', params: { conversation_ids: [...conversationIds] } });
  });

/** What the host tells about a conversation that the user muted or pinned there. */
export interface ConversationFlag {
  conversation_id: string;
  status?: boolean;
}

/** Muting and its end both count the messages so far as read. */
export const updateConversationMuted = ({ conversation_id, status }: ConversationFlag): AppThunk =>
  changeConversation(conversation_id, { is_disable: !!status, unreadNumber: 0 });

export const updateConversationPinned = ({ conversation_id, status }: ConversationFlag): AppThunk =>
  changeConversation(conversation_id, { is_top: !!status });

const changeConversation = (id: string, changes: Writable<ConversationRow>): AppThunk =>
  publish(legacyActionTypes.UPDATE_CHAT_DATA, (database) => {
    if (!id || !conversations.update(database, id, changes)) return false;
    noteChange(id, Object.keys(changes) as ConversationField[]);
    return true;
  });

export const isRefreshMessage = (isRefreshing: boolean) =>
  actionCreator({
    type: newActionTypes.UPDATE_CHAT_REFRESHING_STATUS,
    payload: { isRefreshing },
    noRepeat: true,
  });

/** Whether the server's whole list is still to be downloaded. */
export function needGetMessageFromServer(flag: boolean): AppThunk {
  return (dispatch) => {
    dispatch({ type: legacyActionTypes.NEED_GET_FROM_SERVER, data: flag });
  };
}

/** Empties the list on show; the database keeps its rows. */
export function removeChat(): AppThunk {
  return (dispatch) => {
    dispatch({ type: legacyActionTypes.REMOVE_CHAT_DATA });
  };
}

/** Ends the use of the database at sign-out. */
export function resetMessageDB(): void {
  try {
    boundDatabase()?.close();
  } catch {
    // it is dropped all the same
  }
  bindDatabase(undefined);
}

function deleteRow(database: SqliteDatabase, id: string): void {
  try {
    if (conversations.delete(database, id)) noteDeletion(id);
  } catch {
    // the others still go
  }
}
