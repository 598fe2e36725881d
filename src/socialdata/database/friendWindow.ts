import type { SqliteDatabase } from '@/platform/sqlite';
import type { FriendRow } from '../types';
import { openHandle } from './manager';
import { RowWindow } from './RowWindow';
import { friendOrder, friends } from './tables';

/** The friend list as it was last put in order: lists page on in it while friends come and go online. */
interface Order {
  database: SqliteDatabase;
  total: number;
  /** Stored numbers of all friends, joined by ",": one text costs far less than thousands of rows. */
  numbers: string;
}

let last: Order | undefined;

const readOrder = `SELECT count(*), group_concat(number) FROM (
  SELECT rowid AS number FROM ${friends.name} WHERE ${friendOrder.condition} ORDER BY ${friendOrder.sort})`;

const rows = new RowWindow<FriendRow>(
  friends,
  `json_each(?) AS wanted CROSS JOIN ${friends.name} ON ${friends.name}.rowid = wanted.value ORDER BY wanted.key`,
);

/** Puts the friends in order anew and answers how many there are; nothing while no database is open. */
export function orderFriends(): number | undefined {
  const database = openHandle();
  if (!database) return undefined;
  const [total, numbers] = database.rows(readOrder)[0]!;
  last = { database, total: Number(total), numbers: String(numbers ?? '') };
  return last.total;
}

/** How many friends the last order has. */
export function orderedFriends(): number | undefined {
  return last && last.database === openHandle() ? last.total : orderFriends();
}

/** The first friends of the last order. */
export function firstFriends(count: number): readonly FriendRow[] {
  if (!last) return [];
  return rows.read(last.database, `[${last.numbers.split(',', count).join(',')}]`);
}

/** The stored numbers begin anew with a new list. */
export function forgetOrder(): void {
  last = undefined;
}
