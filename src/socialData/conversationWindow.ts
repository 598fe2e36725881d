import type { SqliteDatabase } from '@/core/platform/sqlite';
import type { AppThunk, StoreAction } from '@/core/store/types';
import { RowWindow } from './database/RowWindow';
import { conversationOrder, conversations } from './database/tables';
import type { ConversationRow, ListPage } from './types';

export const PAGE = 10;

let bound: SqliteDatabase | undefined;
const createWindow = () =>
  new RowWindow(conversations, `${conversations.name} ORDER BY ${conversationOrder} LIMIT ?`);
let firstRows = createWindow();

export function bindDatabase(database: SqliteDatabase | undefined): void {
  bound = database;
  firstRows = createWindow();
}

export const boundDatabase = (): SqliteDatabase | undefined => (bound?.isClosed ? undefined : bound);

/**
 * Runs `work` on the open database and dispatches the action that it answers. Where no user is signed in, or
 * the database fails, nothing is dispatched: the list on show stays as it is.
 */
export function publish(work: (database: SqliteDatabase) => StoreAction | undefined): AppThunk {
  return (dispatch) => {
    const database = boundDatabase();
    if (!database) return;
    let action: StoreAction | undefined;
    try {
      action = work(database);
    } catch {
      return;
    }
    if (action) dispatch(action);
  };
}

/** What every action on the conversation list carries. */
export interface ConversationWindow {
  data: ListPage<ConversationRow>;
  /** unread messages of all conversations that are not muted */
  count: number;
}

/** The totals are kept with each write, so that nothing here grows with the table. */
function totalsOf(database: SqliteDatabase) {
  const [rows = 0, unread = 0] = database.rows('SELECT conversations, unread FROM message_totals')[0] ?? [];
  return { totalPage: Math.ceil(Number(rows) / PAGE), unread: Number(unread) };
}

/** As many rows as the caller shows, and a page at least. */
export function windowOf(database: SqliteDatabase, shown: number): ConversationWindow {
  const { totalPage, unread } = totalsOf(database);
  const isLonger = shown > PAGE;
  return {
    data: {
      list: firstRows.read(database, isLonger ? shown : PAGE),
      page: isLonger ? Math.floor(shown / PAGE) : 1,
      total_page: totalPage,
    },
    count: unread,
  };
}

/** All rows up to the end of a page. A page behind the last one keeps its number, unless `clamp` is set. */
export function windowToPage(database: SqliteDatabase, page: number, clamp = false): ConversationWindow {
  const { totalPage, unread } = totalsOf(database);
  const last = Math.min(page, totalPage) || (clamp ? 1 : 0);
  return {
    data: {
      list: firstRows.read(database, last * PAGE),
      page: clamp ? last : page,
      total_page: totalPage,
    },
    count: unread,
  };
}
