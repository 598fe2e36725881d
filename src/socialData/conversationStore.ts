import { legacyActionTypes, newActionTypes } from '@/constants/actionTypes';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import type { SqliteDatabase } from '@/core/platform/sqlite';
import { actionCreator } from '@/core/store/actionCreator';
import type { AppThunk } from '@/core/store/types';
import {
  bindDatabase,
  boundDatabase,
  type ConversationWindow,
  publish,
  windowOf,
  windowToPage,
} from './conversationWindow';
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
 * the number of unread messages. `shown` is how many rows the caller shows. A failing database publishes
 * nothing.
 */

/** Binds the list to the database of the user who signs in, and shows its first page. */
export function getChatData(_userId: string, database: SqliteDatabase): AppThunk {
  return (dispatch) => {
    bindDatabase(database);
    dispatch(publish((opened) => ({ type: legacyActionTypes.GET_CHAT_DATA, ...windowOf(opened, 0) })));
  };
}

type PageType = typeof legacyActionTypes.REFRESH_CHAT_DATA | typeof legacyActionTypes.GET_MORE_CHAT_DATA;

/** All rows up to the end of a page, in an action of the given type. */
export const getChatMessageForPage = (page: number, type: PageType): AppThunk =>
  publish((database) => ({ type, code: 1000, message: 'ok', ...windowToPage(database, page) }));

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

export const readMessageData = (conversationId: string, shown: number): AppThunk =>
  publish((database) => {
    if (!conversationId) return undefined;
    const written = database.run(`${markRead} WHERE conversation_id = ?`, [
      String(Date.now()),
      conversationId,
    ]);
    if (written > 0) noteChange(conversationId, readFields);
    return { type: legacyActionTypes.READ_CHAT_DATA, ...windowOf(database, shown) };
  });

export const readAllMessage = (shown: number): AppThunk =>
  publish((database) => {
    const unread = database.rows(`SELECT conversation_id FROM ${conversations.name} WHERE unreadNumber > 0`);
    for (const [id] of unread) noteChange(String(id), readFields);
    database.run(markRead, [String(Date.now())]);
    const { data } = windowOf(database, shown);
    sendMessage({ action: 'ACTION_MESSAGES_READ', params: {} });
    return { type: legacyActionTypes.READ_CHAT_DATA, data, count: 0 };
  });

export const deleteChatData = (conversationId: string, shown: number): AppThunk =>
  publish((database) => {
    const isDeleted = deleteRow(database, conversationId);
    const rest = windowOf(database, isDeleted ? shown - 1 : shown);
    sendMessage({ action: 'ACTION_MESSAGE_READ', params: { conversation_ids: [conversationId] } });
    return { type: legacyActionTypes.DELETE_CHAT_DATA, ...rest };
  });

export const deleteAllChatData = (conversationIds: readonly string[], page = 1): AppThunk =>
  publish((database) => {
    database.transaction(() => {
      for (const id of conversationIds) deleteRow(database, id);
    });
    const rest = windowToPage(database, page, true);
    sendMessage({ action: 'ACTION_MESSAGE_READ', params: { conversation_ids: [...conversationIds] } });
    return { type: legacyActionTypes.DELETE_CHAT_DATA, ...rest };
  });

/** What the host tells about a conversation that the user muted or pinned there. */
export interface ConversationFlag {
  conversation_id: string;
  status?: boolean;
}

/** Muting and its end both count the messages so far as read. */
export const updateConversationMuted = (
  { conversation_id, status }: ConversationFlag,
  shown: number,
): AppThunk => changeConversation(conversation_id, { is_disable: !!status, unreadNumber: 0 }, shown);

export const updateConversationPinned = (
  { conversation_id, status }: ConversationFlag,
  shown: number,
): AppThunk => changeConversation(conversation_id, { is_top: !!status }, shown);

const changeConversation = (id: string, changes: Writable<ConversationRow>, shown: number): AppThunk =>
  publish((database) => {
    if (!id || !conversations.update(database, id, changes)) return undefined;
    noteChange(id, Object.keys(changes) as ConversationField[]);
    return { type: legacyActionTypes.UPDATE_CHAT_DATA, ...windowOf(database, shown) };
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

function deleteRow(database: SqliteDatabase, id: string): boolean {
  try {
    const isDeleted = conversations.delete(database, id);
    if (isDeleted) noteDeletion(id);
    return isDeleted;
  } catch {
    return false;
  }
}
