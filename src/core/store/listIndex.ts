import type { List } from 'immutable';

type Positions = Map<unknown, number[]>;

interface Index {
  keyOf: (entry: unknown) => unknown;
  known: WeakMap<List<unknown>, Positions>;
}

/**
 * Finds entries of long lists by a key. A list's index is made when it is first asked for, and moves on to
 * the list's successor in `changeAt` and `append`, so that neither a like nor a next page walks the list.
 */
const indexes: Index[] = [];
const none: readonly number[] = [];

/** Gives the function that answers at which positions of a list a key stands, the first one first. */
export function indexBy<Entry>(keyOf: (entry: Entry) => unknown) {
  const index: Index = { keyOf: keyOf as Index['keyOf'], known: new WeakMap() };
  indexes.push(index);
  return (list: List<Entry>, key: unknown): readonly number[] => {
    if (key === null || key === undefined) return none;
    let positions = index.known.get(list);
    if (!positions) {
      positions = new Map();
      addEntries(positions, index.keyOf, list, 0);
      index.known.set(list, positions);
    }
    return positions.get(key) ?? none;
  };
}

function addEntries(
  positions: Positions,
  keyOf: Index['keyOf'],
  entries: Iterable<unknown>,
  from: number,
): void {
  let position = from;
  for (const entry of entries) {
    const key = keyOf(entry);
    const found = positions.get(key);
    if (found) found.push(position);
    else positions.set(key, [position]);
    position += 1;
  }
}

/** Replaces the entries at these positions. */
export function changeAt<Entry>(
  list: List<Entry>,
  positions: readonly number[],
  change: (entry: Entry) => Entry,
): List<Entry> {
  if (positions.length === 0) return list;
  const next = list.withMutations((changing) => {
    for (const position of positions) changing.set(position, change(list.get(position)!));
  });
  if (next === list) return list;
  for (const { keyOf, known } of indexes) {
    const index = known.get(list);
    const keepsKey = (position: number) => keyOf(list.get(position)) === keyOf(next.get(position));
    if (index && positions.every(keepsKey)) {
      known.delete(list);
      known.set(next, index);
    }
  }
  return next;
}

export function append<Entry>(list: List<Entry>, entries: readonly Entry[]): List<Entry> {
  if (entries.length === 0) return list;
  const next = list.concat(entries);
  for (const { keyOf, known } of indexes) {
    const index = known.get(list);
    if (!index) continue;
    known.delete(list);
    addEntries(index, keyOf, entries, list.size);
    known.set(next, index);
  }
  return next;
}

/** `append` without the entries that the list holds already: a page that was asked for again repeats some. */
export function appendNew<Entry>(
  list: List<Entry>,
  entries: readonly Entry[],
  keyOf: (entry: Entry) => unknown,
): List<Entry> {
  const held = new Set(list.map(keyOf));
  return append(
    list,
    entries.filter((entry) => !held.has(keyOf(entry))),
  );
}
