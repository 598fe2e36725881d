import { List } from 'immutable';
import { readRows } from './answers';

/** The rows of an answer as records, in their order; an empty list when the answer has none. */
export const recordList = <Entry>(rows: unknown, toRecord: (row: any) => Entry): List<Entry> =>
  List((readRows(rows) ?? []).map((row) => toRecord(row)));
