import initSqlJs from 'sql.js';

const { Database } = await initSqlJs();

/** The native side of `expo-sqlite`, as far as the app uses it, on databases in memory. */
export function sqliteModule() {
  class NativeDatabase {
    database = new Database();
    initSync() {}
    execSync = (sql) => void this.database.exec(sql);
    prepareSync(native, sql) {
      native.statement = this.database.prepare(sql);
    }
    closeSync = () => this.database.close();
  }
  class NativeStatement {
    /** The values come by their place, counted from 0. */
    runSync({ database }, values) {
      this.statement.bind(Object.values(values));
      this.rows = [];
      while (this.statement.step()) this.rows.push(this.statement.get());
      return { changes: database.getRowsModified(), firstRowValues: this.rows.shift() ?? [] };
    }
    getAllSync = () => this.rows;
    getColumnNamesSync = () => this.statement.getColumnNames();
    finalizeSync = () => this.statement.free();
  }
  return { NativeDatabase, NativeStatement };
}
