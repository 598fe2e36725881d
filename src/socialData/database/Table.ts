import type { SqliteDatabase, SqliteValue } from '@/core/platform/sqlite';
import type { Field, TableSchema } from './dbSchemas';

type Single = Exclude<Field, { type: 'record' }>;

type Fields = Record<string, unknown>;

interface Column {
  name: string;
  /** The field of the row, and the field inside it for a nested record. */
  field: string;
  part?: string;
  type: Single['type'];
  optional: boolean;
  default?: Single['default'];
}

/** A row to write: dates as dates; a field left out is not touched, or takes its default in a new row. */
export type Writable<Row> = {
  [Name in keyof Row]?: Name extends 'time' ? Date | null : Row[Name];
};

function columnsOf({ fields }: TableSchema): Column[] {
  return Object.entries(fields).flatMap(([field, described]): Column[] => {
    if (described.type !== 'record') {
      const { type, optional = false, default: start } = described;
      return [{ name: field, field, type, optional, default: start }];
    }
    return Object.entries(described.schema.fields).map(([part, inner]) => {
      const { type, default: start } = inner as Single;
      const optional = described.optional ?? false;
      return { name: `${field}_${part}`, field, part, type, optional, default: optional ? undefined : start };
    });
  });
}

/** Only values of the schemas come here. */
const literal = (value: string | number | false) =>
  typeof value === 'string' ? `'${value}'` : Number(value);

const sqlTypes = { text: 'TEXT', integer: 'INTEGER', boolean: 'INTEGER', date: 'INTEGER' };

function toSql(value: unknown, type: Column['type']): SqliteValue {
  if (value === null || value === undefined) return null;
  if (type === 'boolean') return value ? 1 : 0;
  if (type === 'date') return (value as Date).getTime();
  return value as SqliteValue;
}

function fromSql(value: SqliteValue, type: Column['type']): unknown {
  if (value === null) return null;
  if (type === 'boolean') return value !== 0;
  if (type === 'date') return new Date(value).toISOString();
  return value;
}

/** One table of the device's database: turns rows into plain objects and back. */
export class Table<Row extends object> {
  readonly name: string;
  /** The columns in the order that `toRow` expects, for a query of its own. */
  readonly selection: string;
  /** Where the primary key stands in `selection`. */
  readonly keyPlace: number;
  private readonly columns: readonly Column[];
  private readonly primaryKey: string;
  private readonly statements = new Map<string, string>();

  /** Hears of each row that is written or deleted; without a key, that any may have been. */
  onChange: (key?: string) => void = () => {};

  constructor(schema: TableSchema) {
    this.name = schema.name;
    this.primaryKey = schema.primaryKey;
    this.columns = columnsOf(schema);
    this.keyPlace = this.columns.findIndex(({ name }) => name === schema.primaryKey);
    this.selection = this.columns.map(({ name }) => `${schema.name}.${name}`).join(', ');
  }

  /** Creates the table, or adds the columns that an older version of it lacks. */
  prepare(database: SqliteDatabase): void {
    const definitions = this.columns.map(
      ({ name, type, optional, default: start }) =>
        `${name} ${sqlTypes[type]}${optional ? '' : ' NOT NULL'}${start === undefined ? '' : ` DEFAULT ${literal(start)}`}`,
    );
    database.execute(
      `CREATE TABLE IF NOT EXISTS ${this.name} (${definitions.join(', ')}, PRIMARY KEY (${this.primaryKey}))`,
    );
    const present = new Set(database.rows(`SELECT name FROM pragma_table_info('${this.name}')`).flat());
    for (const { name, type, optional, default: start } of this.columns) {
      if (present.has(name)) continue;
      const value = optional ? 'NULL' : literal(start ?? (type === 'text' ? '' : 0));
      database.execute(
        `ALTER TABLE ${this.name} ADD COLUMN ${name} ${sqlTypes[type]}${optional ? '' : ' NOT NULL'} DEFAULT ${value}`,
      );
    }
  }

  toRow(values: readonly SqliteValue[]): Row {
    const row: Fields = {};
    this.columns.forEach(({ field, part, type, optional }, at) => {
      const value = fromSql(values[at]!, type);
      if (part === undefined) row[field] = value;
      else if (value === null && optional) row[field] ??= null;
      else {
        row[field] ??= {};
        (row[field] as Fields)[part] = value;
      }
    });
    return row as Row;
  }

  /** The rows that the end of a query ("WHERE ... ORDER BY ...") names. */
  find(database: SqliteDatabase, condition = '', values?: readonly SqliteValue[]): Row[] {
    return database
      .rows(`SELECT ${this.selection} FROM ${this.name} ${condition}`, values)
      .map((found) => this.toRow(found));
  }

  get(database: SqliteDatabase, key: string): Row | undefined {
    return this.find(database, `WHERE ${this.primaryKey} = ?`, [key])[0];
  }

  /** Writes the given fields of a new row or, where the key exists, over the stored ones. */
  put(database: SqliteDatabase, row: Writable<Row>): void {
    const { names, values } = this.toColumns(row);
    const sql = this.statement(`put ${names}`, () => {
      const updates = names
        .filter((name) => name !== this.primaryKey)
        .map((name) => `${name} = excluded.${name}`);
      const places = names.map(() => '?').join(', ');
      return `INSERT INTO ${this.name} (${names.join(', ')}) VALUES (${places})
        ON CONFLICT (${this.primaryKey}) DO UPDATE SET ${updates.join(', ')}`;
    });
    database.run(sql, values);
    this.onChange(row[this.primaryKey as keyof Row] as string);
  }

  /** Writes the given fields over those of a stored row; false when there is none. */
  update(database: SqliteDatabase, key: string, changes: Writable<Row>): boolean {
    const { names, values } = this.toColumns(changes);
    const sql = this.statement(`update ${names}`, () => {
      const updates = names.map((name) => `${name} = ?`).join(', ');
      return `UPDATE ${this.name} SET ${updates} WHERE ${this.primaryKey} = ?`;
    });
    this.onChange(key);
    return database.run(sql, [...values, key]) > 0;
  }

  delete(database: SqliteDatabase, key: string): boolean {
    this.onChange();
    return database.run(`DELETE FROM ${this.name} WHERE ${this.primaryKey} = ?`, [key]) > 0;
  }

  /** Deletes all rows, or all but those of some keys. */
  clear(database: SqliteDatabase, kept: readonly string[] = []): void {
    this.onChange();
    const all = `DELETE FROM ${this.name}`;
    if (kept.length === 0) database.run(all);
    else {
      const others = `${all} WHERE ${this.primaryKey} NOT IN (SELECT value FROM json_each(?))`;
      database.run(others, [JSON.stringify(kept)]);
    }
  }

  /** Only columns of the schema can come out of here, whatever the row holds. */
  private toColumns(row: Fields): { names: string[]; values: SqliteValue[] } {
    const names: string[] = [];
    const values: SqliteValue[] = [];
    for (const { name, field, part, type } of this.columns) {
      if (row[field] === undefined) continue;
      names.push(name);
      values.push(toSql(part === undefined ? row[field] : (row[field] as Fields | null)?.[part], type));
    }
    return { names, values };
  }

  private statement(key: string, build: () => string): string {
    let sql = this.statements.get(key);
    if (sql === undefined) {
      sql = build();
      this.statements.set(key, sql);
    }
    return sql;
  }
}
