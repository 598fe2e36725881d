import type { List } from 'immutable';
import { isSameValue } from '@/core/utils/isSameValue';

export type Rows<Item> = List<Item> | readonly Item[];

export const countOf = <Item>(rows: Rows<Item>): number => ('size' in rows ? rows.size : rows.length);

export const rowAt = <Item>(rows: Rows<Item>, index: number) =>
  ('size' in rows ? rows.get(index) : rows[index]) as Item;

/** The rows in one line of a list; the last line may be short. */
export const indexesOf = <Item>(line: number, columns: number, rows: Rows<Item>): number[] =>
  Array.from({ length: Math.min(columns, countOf(rows) - line * columns) }, (_, at) => line * columns + at);

/** A row's key is its id and, since ids can repeat, how often it came before. Reads only as far as is asked. */
export function keysOf<Item>(rows: Rows<Item>, idOf: (item: Item) => unknown): (index: number) => string {
  const keys: string[] = [];
  const seen = new Map<string, number>();
  return (index) => {
    while (keys.length <= Math.min(index, countOf(rows) - 1)) {
      const id = String(idOf(rowAt(rows, keys.length)));
      const before = seen.get(id) ?? 0;
      seen.set(id, before + 1);
      keys.push(`${id}#${before}`);
    }
    return keys[index] ?? String(index);
  };
}

/**
 * Reads rows as `rowAt` does. A list opens with the rows of its last visit, and the first answer mostly brings
 * the same once more: for these the held row is given, so that it is not drawn twice within a moment.
 * Later answers do replace it, which brings its "3 minutes ago" up to date.
 */
export function preferringHeld<Item>(held: Rows<Item>): (rows: Rows<Item>, index: number) => Item {
  const answered = new Set<number>();
  const twins = new Map<Item, Item>();
  return (rows, index) => {
    const row = rowAt(rows, index);
    const before = rowAt(held, index);
    if (before !== undefined && row !== before && !answered.has(index)) {
      answered.add(index);
      if (isSameValue(row, before)) twins.set(row, before);
    }
    return twins.get(row) ?? row;
  };
}

export function usualId(item: unknown): unknown {
  const row = item as { _id?: unknown; id?: unknown } | null;
  return typeof item === 'object' ? row?._id || row?.id : item;
}
