import { List } from 'immutable';
import { readRows } from './answers';

/** The rows of an answer as records, in their order; an empty list when the answer has none. */
export const recordList = <Row, Entry>(
  rows: readonly Row[] | null | undefined,
  toRecord: (row: Row) => Entry,
): List<Entry> => List((readRows(rows) ?? []).map((row) => toRecord(row)));
