import type { Database, SqlJsStatic } from 'sql.js';
import initSqlJs from 'sql.js/dist/sql-wasm.js';
import { keptFiles } from './keptFiles.web';
import { SqliteConnection } from './sqliteConnection';
import type { SqliteDatabase, SqliteValue } from './sqliteTypes';

export type { SqliteDatabase, SqliteValue } from './sqliteTypes';

/** The database lives in memory; the browser gets a copy this long after a change. */
const KEEP_AFTER = 500;

let engine: SqlJsStatic | undefined;
let files = new Map<string, Uint8Array>();

/** Loads the engine and the files kept by earlier visits. The app starts when it is done. */
export async function prepareSqlite(): Promise<void> {
  const [loaded, kept] = await Promise.all([
    initSqlJs({ locateFile: () => require('sql.js/dist/sql-wasm.wasm') }),
    // A private window may refuse to keep anything: then the data lasts as long as the page.
    keptFiles.readAll().catch(() => new Map<string, Uint8Array>()),
  ]);
  engine = loaded;
  files = kept;
}

export function openDatabase(name: string): SqliteDatabase {
  if (!engine) throw new Error('prepareSqlite() has not finished');
  const database = new engine.Database(files.get(name));
  const keeper = createKeeper(() => {
    // Exporting closes and opens the file underneath, which ends its statements.
    connection.freeStatements();
    const content = database.export();
    files.set(name, content);
    keptFiles.write(name, content).catch(() => {});
  });
  const connection = new SqliteConnection({
    execute(sql) {
      database.exec(sql);
      keeper.keepSoon();
    },
    prepare: (sql) => prepare(database, sql, keeper.keepSoon),
    close() {
      keeper.end();
      database.close();
    },
  });
  return connection;
}

export function deleteDatabase(name: string): void {
  files.delete(name);
  keptFiles.remove(name).catch(() => {});
}

function prepare(database: Database, sql: string, onWrite: () => void) {
  const statement = database.prepare(sql);
  return {
    run(values: readonly SqliteValue[]) {
      statement.run(values as SqliteValue[]);
      onWrite();
      return database.getRowsModified();
    },
    rows(values: readonly SqliteValue[]) {
      const rows: SqliteValue[][] = [];
      statement.bind(values as SqliteValue[]);
      while (statement.step()) rows.push(statement.get() as SqliteValue[]);
      statement.reset();
      return rows;
    },
    free: () => void statement.free(),
  };
}

/** Calls `keep` some time after the first change, and at once when the page may be about to go. */
function createKeeper(keep: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const keepNow = () => {
    if (timer === undefined) return;
    clearTimeout(timer);
    timer = undefined;
    keep();
  };
  const onVisibility = () => {
    if (document.visibilityState === 'hidden') keepNow();
  };
  document.addEventListener('visibilitychange', onVisibility);
  window.addEventListener('pagehide', keepNow);
  return {
    keepSoon() {
      timer ??= setTimeout(keepNow, KEEP_AFTER);
    },
    end() {
      keepNow();
      document.removeEventListener('visibilitychange', onVisibility);
      window.removeEventListener('pagehide', keepNow);
    },
  };
}
