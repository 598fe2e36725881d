import type { SqliteDatabase, SqliteEngine, SqliteStatement, SqliteValue } from './sqliteTypes';

const none: readonly SqliteValue[] = [];

/** An open database over an engine: keeps statements prepared and transactions whole. */
export class SqliteConnection implements SqliteDatabase {
  isClosed = false;
  private readonly statements = new Map<string, SqliteStatement>();
  private inTransaction = false;

  constructor(private readonly engine: SqliteEngine) {}

  execute(sql: string): void {
    this.engine.execute(sql);
  }

  run(sql: string, values = none): number {
    return this.prepared(sql).run(values);
  }

  rows(sql: string, values = none): SqliteValue[][] {
    return this.prepared(sql).rows(values);
  }

  transaction<Result>(work: () => Result): Result {
    if (this.inTransaction) return work();
    this.run('BEGIN IMMEDIATE');
    this.inTransaction = true;
    try {
      const result = work();
      this.run('COMMIT');
      return result;
    } catch (error) {
      try {
        this.run('ROLLBACK');
      } catch {
        // the engine has rolled back by itself, as it does on a full disk
      }
      throw error;
    } finally {
      this.inTransaction = false;
    }
  }

  /** Drops the prepared statements; the next use prepares them again. */
  freeStatements(): void {
    for (const statement of this.statements.values()) statement.free();
    this.statements.clear();
  }

  close(): void {
    if (this.isClosed) return;
    this.isClosed = true;
    this.freeStatements();
    this.engine.close();
  }

  private prepared(sql: string): SqliteStatement {
    let statement = this.statements.get(sql);
    if (!statement) {
      if (this.isClosed) throw new Error('The database is closed');
      statement = this.engine.prepare(sql);
      this.statements.set(sql, statement);
    }
    return statement;
  }
}
