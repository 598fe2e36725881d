import { List } from 'immutable';

/** The rows of an answer as records, in their order; an empty list when the answer has none. */
export function recordList<Entry>(rows: unknown, toRecord: (row: any) => Entry): List<Entry> {
  if (!Array.isArray(rows)) return List();
  return List(rows.filter((row) => typeof row === 'object' && row !== null).map((row) => toRecord(row)));
}
