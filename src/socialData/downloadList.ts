import type { SqliteDatabase } from '@/core/platform/sqlite';
import type { LocalChanges } from './database/localChanges';
import { openHandle } from './database/manager';

/** One answer of the server; `next` asks for what follows it, if anything does. */
export interface ListedPage<Listed, Cursor> {
  rows?: readonly Listed[];
  next?: Cursor;
}

interface Download<Listed, Cursor, Row> {
  first: Cursor;
  /** Answers null for a failure. */
  ask: (cursor: Cursor) => Promise<ListedPage<Listed, Cursor> | null>;
  gatherChanges: () => { gathered: LocalChanges<Row>; stop: () => void };
  replace: (database: SqliteDatabase, rows: readonly Listed[], changedMeanwhile: LocalChanges<Row>) => void;
}

/**
 * Downloads a whole list, page after page, and puts it in place of the rows on the device; answers it. When a page
 * fails, or the user has signed out meanwhile, the device keeps what it has, and the answer is null.
 */
export async function downloadList<Listed, Cursor, Row>(
  download: Download<Listed, Cursor, Row>,
): Promise<Listed[] | null> {
  const { first, ask, gatherChanges, replace } = download;
  const database = openHandle();
  const changes = gatherChanges();
  const listed: Listed[] = [];
  let isAnswered = false;
  try {
    for (let cursor: Cursor | undefined = first; cursor !== undefined; ) {
      const page: ListedPage<Listed, Cursor> | null = await ask(cursor);
      if (!page || openHandle() !== database) return null;
      // The rows behind a deleted one have moved up, and the next page would pass over one of them.
      const isWhole = cursor === first && page.next === undefined;
      if (!isWhole && [...changes.gathered.values()].includes('deleted')) return await downloadList(download);
      isAnswered ||= Boolean(page.rows);
      for (const row of page.rows ?? []) listed.push(row);
      cursor = page.next;
    }
    if (!isAnswered) return null;
    if (database) replace(database, listed, changes.gathered);
    return listed;
  } catch {
    return null;
  } finally {
    changes.stop();
  }
}
