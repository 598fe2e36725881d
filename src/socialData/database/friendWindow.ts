import type { SqliteDatabase, SqliteValue } from '@/core/platform/sqlite';
import type { FriendRow } from '../types';
import { openHandle } from './manager';
import { RowWindow } from './RowWindow';
import { friendOrder, friends } from './tables';

/** The friend list as it was last put in order: lists page on in it while friends come and go online. */
interface Order {
  database: SqliteDatabase;
  /** The rows' own numbers in the table. */
  numbers: readonly number[];
}

let last: Order | undefined;

/** Friends written since the last order; undefined when they are too many to look at one by one. */
let moved: Set<string> | undefined;
const MOST_MOVED = 20;

friends.onChange = (id) => {
  if (id === undefined || !moved || moved.size === MOST_MOVED) moved = undefined;
  else moved.add(id);
};

// One text costs far less than thousands of rows.
const readNumbers = `SELECT '[' || ifnull(group_concat(number), '') || ']' FROM (
  SELECT rowid AS number FROM ${friends.name} WHERE ${friendOrder.condition} ORDER BY ${friendOrder.sort})`;
const readNumber = `SELECT rowid FROM ${friends.name} WHERE id = ?`;
const readKeys = `SELECT ${friendOrder.keys}, rowid FROM ${friends.name}
  WHERE rowid = ? AND ${friendOrder.condition}`;

type Keys = readonly SqliteValue[];

/** The order of `friendOrder.sort`, for two rows. */
function precedes([group, rank, number]: Keys, [otherGroup, otherRank, otherNumber]: Keys): boolean {
  if (group !== otherGroup) return group! > otherGroup!;
  return rank === otherRank ? number! < otherNumber! : rank! > otherRank!;
}

/** Moves some friends to their new places; the others are in order among themselves. */
function withMoved({ database, numbers }: Order, ids: ReadonlySet<string>): number[] {
  const movedNumbers = new Set([...ids].map((id) => database.rows(readNumber, [id])[0]?.[0]));
  const order = numbers.filter((number) => !movedNumbers.has(number));
  for (const number of movedNumbers) {
    const [keys] = number === undefined ? [] : database.rows(readKeys, [number]);
    if (!keys) continue;
    let from = 0;
    let to = order.length;
    while (from < to) {
      const middle = (from + to) >> 1;
      if (precedes(database.rows(readKeys, [order[middle]!])[0]!, keys)) from = middle + 1;
      else to = middle;
    }
    order.splice(from, 0, Number(number));
  }
  return order;
}

/** Puts the friends in order anew and answers how many there are; nothing while no database is open. */
export function orderFriends(): number | undefined {
  const database = openHandle();
  if (!database) return undefined;
  const numbers =
    moved && last?.database === database
      ? withMoved(last, moved)
      : (JSON.parse(String(database.rows(readNumbers)[0]![0])) as number[]);
  last = { database, numbers };
  moved = new Set();
  return numbers.length;
}

/** How many friends the last order has. */
export function orderedFriends(): number | undefined {
  return last && last.database === openHandle() ? last.numbers.length : orderFriends();
}

const rows = new RowWindow<FriendRow>(
  friends,
  `json_each(?) AS wanted CROSS JOIN ${friends.name} ON ${friends.name}.rowid = wanted.value ORDER BY wanted.key`,
);

/** The first friends of the last order. */
export function firstFriends(count: number): readonly FriendRow[] {
  return last ? rows.read(last.database, JSON.stringify(last.numbers.slice(0, count))) : [];
}

/** The rows' numbers begin anew with a new list. */
export function forgetOrder(): void {
  last = undefined;
}
