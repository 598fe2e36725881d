import type { Database } from 'sql.js';

/**
 * What the app uses of `expo-sqlite`, over SQLite compiled to WebAssembly: tests run the real queries.
 * A file lives as long as its test file runs, also when the modules are loaded anew, as after a restart.
 */

interface Device {
  engine?: { Database: new (bytes?: Uint8Array) => Database };
  files: Map<string, Database | 'damaged'>;
  /** Statements run since a test began to listen. */
  heard?: string[];
}

const place = globalThis as { sqliteOfThisTest?: Device };
place.sqliteOfThisTest ??= { files: new Map() };
const device = place.sqliteOfThisTest;
/** Files that this start of the app has open, once for each time. */
let openFiles: string[] = [];

/** Compiles the engine on first use and at once, though it answers with a promise: opening is synchronous. */
function loadEngine(): NonNullable<Device['engine']> {
  const { readFileSync } = require('node:fs');
  const { dirname } = require('node:path');
  const { createContext, runInContext } = require('node:vm');
  const file = require.resolve('sql.js/dist/sql-wasm.js');
  const context = createContext(
    {
      ...{ WebAssembly, Uint8Array, performance, console, process, require, TextDecoder, URL },
      __dirname: dirname(file),
      __filename: file,
      binary: readFileSync(file.replace(/js$/, 'wasm')),
    },
    // Settles promises before `runInContext` returns.
    { microtaskMode: 'afterEvaluate' },
  );
  runInContext(readFileSync(file, 'utf8'), context, { filename: file });
  runInContext(
    `initSqlJs({
      instantiateWasm(imports, receive) {
        const instance = new WebAssembly.Instance(new WebAssembly.Module(binary), imports);
        receive(instance);
        return instance.exports;
      },
    }).then((loaded) => { engine = loaded; });`,
    context,
  );
  return context.engine;
}

export function openDatabaseSync(name: string) {
  device.engine ??= loadEngine();
  const file = device.files.get(name) ?? new device.engine.Database();
  device.files.set(name, file);
  openFiles.push(name);
  let isOpen = true;
  const opened = (): Database => {
    if (!isOpen) throw new Error('Access to closed resource');
    if (file === 'damaged') throw new Error('file is not a database');
    return file;
  };
  return {
    execSync(sql: string) {
      opened().exec(sql);
    },
    prepareSync(sql: string) {
      const statement = opened().prepare(sql);
      let hasFailed = false;
      return {
        executeForRawResultSync(values: any[]) {
          device.heard?.push(sql);
          const database = opened();
          hasFailed = true;
          statement.bind(values);
          const rows: unknown[][] = [];
          while (statement.step()) rows.push(Array.from(statement.get()));
          statement.reset();
          hasFailed = false;
          return { changes: database.getRowsModified(), getAllSync: () => rows };
        },
        /** Frees the statement in any case, and raises once more what its last run raised. */
        finalizeSync() {
          statement.free();
          if (hasFailed) throw new Error('Error code');
        },
      };
    },
    closeSync() {
      if (!isOpen) throw new Error('Access to closed resource');
      isOpen = false;
      openFiles.splice(openFiles.indexOf(name), 1);
    },
  };
}

export function deleteDatabaseSync(name: string): void {
  if (openFiles.includes(name)) throw new Error(`Unable to delete database '${name}' that is currently open`);
  if (!device.files.delete(name)) throw new Error(`Database '${name}' not found`);
}

/** The statements that run during `work`, transactions included. */
export function statementsOf(work: () => void): string[] {
  const heard: string[] = [];
  device.heard = heard;
  try {
    work();
  } finally {
    device.heard = undefined;
  }
  return heard;
}

/** From now on the file holds no database, as after a crash of the device. */
export function damageDatabase(name: string): void {
  device.files.set(name, 'damaged');
}

/** From now on the page on which a table begins is unreadable; the file opens as before. */
export function damageTable(name: string, table: string): void {
  const file = device.files.get(name) as Database;
  const [size, page] = ['PRAGMA page_size', `SELECT rootpage FROM sqlite_master WHERE name = '${table}'`].map(
    (sql) => Number(file.exec(sql)[0]!.values[0]![0]),
  );
  const bytes = file.export().fill(0xff, (page! - 1) * size!, page! * size!);
  device.files.set(name, new device.engine!.Database(bytes));
}

/** A device on which the app was never started. */
export function removeDatabases(): void {
  device.files.clear();
  openFiles = [];
}
