import { deleteDatabaseSync, openDatabaseSync } from 'expo-sqlite';
import { SqliteConnection } from './sqliteConnection';
import type { SqliteDatabase, SqliteValue } from './sqliteTypes';

export type { SqliteDatabase, SqliteValue } from './sqliteTypes';

/** Devices need no preparation; browsers load their engine here. */
export async function prepareSqlite(): Promise<void> {}

/** Opens the database file of this name in the app's own folder, and creates it when there is none. */
export function openDatabase(name: string): SqliteDatabase {
  const database = openDatabaseSync(name);
  const connection = new SqliteConnection({
    execute: (sql) => database.execSync(sql),
    prepare(sql) {
      const statement = database.prepareSync(sql);
      const execute = (values: readonly SqliteValue[]) =>
        statement.executeForRawResultSync<Record<string, SqliteValue>>(values as SqliteValue[]);
      return {
        run: (values) => execute(values).changes,
        rows: (values) => execute(values).getAllSync(),
        free() {
          try {
            statement.finalizeSync();
          } catch {
            // It is freed all the same: a statement whose last run failed raises that error once more.
          }
        },
      };
    },
    close: () => database.closeSync(),
  });
  try {
    // With a log beside the file a commit waits for no flush to the flash memory.
    connection.execute('PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL;');
  } catch (error) {
    connection.close();
    throw error;
  }
  return connection;
}

/** Deletes the file. The database must be closed. */
export function deleteDatabase(name: string): void {
  deleteDatabaseSync(name);
}
