import type { SqliteDatabase, SqliteValue } from '@/core/platform/sqlite';
import type { Table } from './Table';

/**
 * Reads the first rows of a list again and again. A row that did not change since the last reading is the
 * same object, and so is the list when none did: what shows them needs no new drawing.
 */
export class RowWindow<Row extends object> {
  private known = new Map<SqliteValue, { values: readonly SqliteValue[]; row: Row }>();
  private list: readonly Row[] = [];
  private readonly select: string;

  /** `source` is the query after "FROM", with one place for a value. */
  constructor(
    private readonly table: Table<Row>,
    source: string,
  ) {
    this.select = `SELECT ${table.selection} FROM ${source}`;
  }

  read(database: SqliteDatabase, value: SqliteValue): readonly Row[] {
    const known: typeof this.known = new Map();
    const list = database.rows(this.select, [value]).map((values) => {
      const key = values[this.table.keyPlace]!;
      const before = this.known.get(key);
      const entry =
        before && isSame(before.values, values) ? before : { values, row: this.table.toRow(values) };
      known.set(key, entry);
      return entry.row;
    });
    this.known = known;
    if (list.length !== this.list.length || list.some((row, at) => row !== this.list[at])) this.list = list;
    return this.list;
  }
}

const isSame = (one: readonly SqliteValue[], other: readonly SqliteValue[]) =>
  one.every((value, at) => value === other[at]);
