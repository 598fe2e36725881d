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
export async function downloadList<Listed, Cursor, Row>({
  first,
  ask,
  gatherChanges,
  replace,
}: Download<Listed, Cursor, Row>): Promise<Listed[] | null> {
  const database = openHandle();
  const changes = gatherChanges();
  const countDeletions = () => [...changes.gathered.values()].filter((change) => change === 'deleted').length;
  let deletions = 0;
  /** Null until an answer holds rows, be it none. */
  let listed: Listed[] | null = null;
  try {
    for (let cursor: Cursor | undefined = first; cursor !== undefined; ) {
      const page: ListedPage<Listed, Cursor> | null = await ask(cursor);
      if (!page || openHandle() !== database) return null;
      const isWhole = cursor === first && page.next === undefined;
      if (!isWhole && countDeletions() !== deletions) {
        // The rows behind a deleted one have moved up, and the next page would pass over one of them: begin again.
        deletions = countDeletions();
        listed = null;
        cursor = first;
        continue;
      }
      if (page.rows) listed ??= [];
      for (const row of page.rows ?? []) listed?.push(row);
      cursor = page.next;
    }
    if (database && listed) replace(database, listed, changes.gathered);
    return listed;
  } catch {
    return null;
  } finally {
    changes.stop();
  }
}
