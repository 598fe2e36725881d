import type { List } from 'immutable';

export type Rows<Item> = List<Item> | readonly Item[];

export const countOf = <Item>(rows: Rows<Item>): number => ('size' in rows ? rows.size : rows.length);

export const rowAt = <Item>(rows: Rows<Item>, index: number) =>
  ('size' in rows ? rows.get(index) : rows[index]) as Item;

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

export function usualId(item: unknown): unknown {
  const row = item as { _id?: unknown; id?: unknown } | null;
  return typeof item === 'object' ? row?._id || row?.id : item;
}
