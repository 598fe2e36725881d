import { Constant } from '@/constants/constant';
import { uMengReport } from '@/core/host/rnToNativeUtils';
import { deleteDatabase, openDatabase, type SqliteDatabase } from '@/core/platform/sqlite';
import { conversations, families, friends, prepareTables } from './tables';

/** One file for every user of the device, one after another: it is emptied at sign-out. */
const DATABASE_NAME = 'social.db';

let handle: SqliteDatabase | undefined;
/** Stays set while the app runs: a device that fails twice won't do better the third time. */
let hasRetried = false;

/** The database of the signed-in user, if it is open. */
export const openHandle = (): SqliteDatabase | undefined => (handle?.isClosed ? undefined : handle);

/** Runs `work` on the open database; answers nothing while there is none, and when it fails. */
export function attempt<Result>(work: (database: SqliteDatabase) => Result): Result | undefined {
  const database = openHandle();
  try {
    return database && work(database);
  } catch {
    return undefined;
  }
}

function empty(database: SqliteDatabase): void {
  for (const table of [friends, conversations, families]) table.clear(database);
}

/**
 * Somebody else's rows are still there when no sign-out was the last to write the file: two pages of a browser
 * keep the same one, and a device may lose the stored sign-in.
 */
function handOver(database: SqliteDatabase, userId: string): void {
  database.execute('CREATE TABLE IF NOT EXISTS owner (id TEXT NOT NULL)');
  const owner = database.rows('SELECT id FROM owner')[0]?.[0];
  if (owner === userId) return;
  database.transaction(() => {
    if (owner !== undefined) empty(database);
    database.run('DELETE FROM owner');
    database.run('INSERT INTO owner VALUES (?)', [userId]);
  });
}

function openFile(userId: string): SqliteDatabase {
  const database = openDatabase(DATABASE_NAME);
  try {
    // Opening reads only the file's head: a page that is damaged further on would cost all friends or chats for good.
    if (database.rows('PRAGMA quick_check(1)')[0]?.[0] !== 'ok') throw new Error('damaged');
    prepareTables(database);
    handOver(database, userId);
    return database;
  } catch (error) {
    database.close();
    throw error;
  }
}

function deleteFile(): void {
  try {
    deleteDatabase(DATABASE_NAME);
  } catch {
    // there is none
  }
}

/**
 * Opens the device's database at sign-in. A file that can't be opened is deleted, since the server has all
 * of it; `callback` runs once, without a database when a new file fails as well.
 */
export function initRealmManager(
  userId: string,
  callback: (database: SqliteDatabase | undefined) => void,
): void {
  handle?.close();
  for (;;) {
    try {
      handle = openFile(userId);
      break;
    } catch {
      deleteFile();
      uMengReport(Constant.INIT_REALM_ERROR, { key: 'userID', value: userId });
      if (hasRetried) break;
      hasRetried = true;
    }
  }
  callback(openHandle());
}

/** Empties and closes the database at sign-out. */
export function resetRealmManger(): void {
  const database = openHandle();
  if (!database) return;
  handle = undefined;
  try {
    database.transaction(() => empty(database));
    database.close();
  } catch {
    // The next user must not find these rows, whatever is wrong with them.
    database.close();
    deleteFile();
  }
}
