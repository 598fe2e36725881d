export type SqliteValue = string | number | null;

/** A database on the device. Every operation is done when it returns. */
export interface SqliteDatabase {
  readonly isClosed: boolean;
  /** Runs statements that take no values, such as those that create tables. */
  execute(sql: string): void;
  /**
   * Runs one statement that writes, and tells how many rows it changed. Statements stay prepared under
   * their text: values always go in by place, never into the text.
   */
  run(sql: string, values?: readonly SqliteValue[]): number;
  /** The rows that a query finds, each with its values in the order of the query's columns. */
  rows(sql: string, values?: readonly SqliteValue[]): SqliteValue[][];
  /** Everything that `work` writes, or nothing if it raises. */
  transaction<Result>(work: () => Result): Result;
  close(): void;
}

/** A prepared statement of an engine. */
export interface SqliteStatement {
  run(values: readonly SqliteValue[]): number;
  rows(values: readonly SqliteValue[]): SqliteValue[][];
  free(): void;
}

/** What differs between the engines of devices and browsers. */
export interface SqliteEngine {
  execute(sql: string): void;
  prepare(sql: string): SqliteStatement;
  close(): void;
}
