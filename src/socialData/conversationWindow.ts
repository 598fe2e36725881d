import type { legacyActionTypes } from '@/constants/actionTypes';
import type { SqliteDatabase } from '@/core/platform/sqlite';
import type { AppThunk } from '@/core/store/types';
import { RowWindow } from './database/RowWindow';
import { conversationOrder, conversations } from './database/tables';
import { reachesEnd } from './listPage';
import type { ConversationRow, ListPage } from './types';

const PAGE = 10;

let bound: SqliteDatabase | undefined;
const createWindow = () =>
  new RowWindow(conversations, `${conversations.name} ORDER BY ${conversationOrder} LIMIT ?`);
let firstRows = createWindow();

export function bindDatabase(database: SqliteDatabase | undefined): void {
  bound = database;
  firstRows = createWindow();
}

export const boundDatabase = (): SqliteDatabase | undefined => (bound?.isClosed ? undefined : bound);

/** What every action on the conversation list carries. */
export interface ConversationWindow {
  data: ListPage<ConversationRow>;
  /** unread messages of all conversations that are not muted */
  count: number;
}

/** The actions that show the list anew. */
type WindowAction =
  | typeof legacyActionTypes.GET_CHAT_DATA
  | typeof legacyActionTypes.REFRESH_CHAT_DATA
  | typeof legacyActionTypes.GET_MORE_CHAT_DATA
  | typeof legacyActionTypes.UPDATE_CHAT_DATA
  | typeof legacyActionTypes.READ_CHAT_DATA
  | typeof legacyActionTypes.DELETE_CHAT_DATA;

/**
 * Runs `write` on the open database, then shows the list with as many pages as before, or up to `page`. Where
 * no user is signed in, the database fails or `write` answers false, the list on show stays as it is.
 */
export function publish(
  type: WindowAction,
  write?: (database: SqliteDatabase) => unknown,
  page?: number,
): AppThunk {
  return (dispatch, getState) => {
    const database = boundDatabase();
    if (!database) return;
    let window: ConversationWindow;
    try {
      if (write?.(database) === false) return;
      window = readWindow(database, page ?? getState().chatReducer.data);
    } catch {
      return;
    }
    dispatch({ type, ...window });
  };
}

function readWindow(database: SqliteDatabase, shown: number | ListPage<unknown> | null): ConversationWindow {
  const { rows, unread } = totalsOf(database);
  const total_page = Math.ceil(rows / PAGE);
  const page = typeof shown === 'number' ? shown : pageAfterChange(shown, total_page);
  return { data: { list: firstRows.read(database, page * PAGE), page, total_page }, count: unread };
}

/** A list that was read to its end stays so when a row begins one more page. */
function pageAfterChange(before: ListPage<unknown> | null, totalPage: number): number {
  if (!before) return 1;
  const { page, total_page } = before;
  const grows = reachesEnd(before) && totalPage === total_page + 1;
  return grows ? totalPage : Math.min(page, totalPage) || 1;
}

/** The totals are kept with each write, so that nothing here grows with the table. */
function totalsOf(database: SqliteDatabase) {
  const [rows = 0, unread = 0] = database.rows('SELECT conversations, unread FROM message_totals')[0] ?? [];
  return { rows: Number(rows), unread: Number(unread) };
}
