import type { SqliteDatabase } from '@/core/platform/sqlite';
import type { ConversationRow, FriendRow } from '../types';
import type { Table, Writable } from './Table';

export type ConversationField = keyof ConversationRow;

/** By the row's key: the fields that were written, or that the row was deleted. */
export type LocalChanges<Row> = ReadonlyMap<string, readonly (keyof Row)[] | 'deleted'>;

/**
 * What a message, the user or the host changes while a list of the server is under way is newer than that list.
 * Every download gathers the changes from its first request on, and writes only the rest.
 */
function createChangeLog<Row extends object>() {
  /** One for each download that runs now. */
  const listeners = new Set<Map<string, readonly (keyof Row)[] | 'deleted'>>();
  const deletions = new Map<string, number>();
  return {
    /** These fields of a row were written on the device; none for a row that is only new. */
    noteChange(key: string, fields: readonly (keyof Row)[]): void {
      for (const changes of listeners) {
        const before = changes.get(key);
        changes.set(key, Array.isArray(before) ? [...new Set([...before, ...fields])] : fields);
      }
    },
    noteDeletion(key: string): void {
      for (const changes of listeners) changes.set(key, 'deleted');
      deletions.set(key, (deletions.get(key) ?? 0) + 1);
    },
    /** Answers a question for later, for what asks for a single row: has it been deleted since? */
    watchDeletion(key: string): () => boolean {
      const before = deletions.get(key);
      return () => deletions.get(key) !== before;
    },
    /** Gathers what changes from now on, until `stop`. */
    gatherChanges(): { gathered: LocalChanges<Row>; stop: () => void } {
      const gathered = new Map();
      listeners.add(gathered);
      return { gathered, stop: () => listeners.delete(gathered) };
    },
  };
}

export const { noteChange, noteDeletion, gatherChanges } = createChangeLog<ConversationRow>();
export const friendChanges = createChangeLog<FriendRow>();
export const watchFriendRemoval = friendChanges.watchDeletion;

/** Writes a row of the server's list, but for what is newer on the device. */
export function putDownloaded<Row extends object>(
  database: SqliteDatabase,
  table: Table<Row>,
  key: string,
  row: Writable<Row>,
  newer?: LocalChanges<Row>,
): void {
  const change = newer?.get(key);
  if (!change) {
    table.put(database, row);
  } else if (change !== 'deleted') {
    const rest = { ...row };
    for (const field of change) delete rest[field];
    table.update(database, key, rest);
  }
}
