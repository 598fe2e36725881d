import { HOUR } from '@/constants/time';
import type { SqliteValue } from '@/core/platform/sqlite';
import { sendRemarksToHost } from '../remarks';
import type { FriendRow } from '../types';
import { integerFrom } from '../values';
import { attempt } from './manager';
import { friendOrder, friends } from './tables';

/** The whole list, as friends or as those among given ones, in the order of every friend list. */
const inOrder = `WHERE ${friendOrder.condition} ORDER BY ${friendOrder.sort}`;
const someInOrder = `WHERE ${friendOrder.condition} AND id IN (SELECT value FROM json_each(?))
  ORDER BY ${friendOrder.sort}`;

/** The given friends, or all of them, in friend order; no list where no database is open. */
export async function sortFriend(rows?: readonly FriendRow[]): Promise<FriendRow[] | undefined> {
  return attempt((database) =>
    rows
      ? friends.find(database, someInOrder, [JSON.stringify(rows.map(({ id }) => id))])
      : friends.find(database, inOrder),
  );
}

/** All friends in stored order. */
export async function getAllFriends(_copy = true): Promise<FriendRow[]> {
  return find('ORDER BY rowid');
}

export async function getFriendsV2(limit = 100): Promise<FriendRow[]> {
  return find('ORDER BY rowid LIMIT ?', [limit]);
}

/** The friends with a pet home, the highest level first. */
export async function getFriendSortPetHomeLv(page = 1, size = 10): Promise<FriendRow[]> {
  const from = Math.max((page - 1) * size, 0);
  const count = Math.max(page * size - from, 0);
  return find('WHERE petHomeLv > 0 ORDER BY petHomeLv DESC, rowid LIMIT ? OFFSET ?', [count, from]);
}

function find(condition: string, values?: readonly SqliteValue[]): FriendRow[] {
  return attempt((database) => friends.find(database, condition, values)) ?? [];
}

export type SearchableField = 'name' | 'remark' | 'uid' | 'sid' | 'signature';

const searchable: readonly SearchableField[] = ['name', 'remark', 'uid', 'sid', 'signature'];

/** Friends of whom one of the fields contains the text, letter case included. A negative `limit` is none. */
export async function searchFriends(
  text: string,
  fields: readonly SearchableField[] = ['name', 'remark'],
  sorted = false,
  limit = -1,
): Promise<FriendRow[]> {
  const columns = searchable.filter((field) => fields.includes(field));
  if (!text || columns.length === 0) return [];
  const matches = columns.map((column) => `instr(${column}, ?1) > 0`).join(' OR ');
  return sorted
    ? find(`WHERE ${friendOrder.condition} AND (${matches}) ORDER BY ${friendOrder.sort} LIMIT ?2`, [
        text,
        limit,
      ])
    : find(`WHERE ${matches} ORDER BY rowid LIMIT ?2`, [text, limit]);
}

/** Which friends an outside caller asks for. */
export interface FriendFilter {
  /** bounds of the time last seen, in milliseconds, both included */
  seenFrom: number;
  seenTo: number;
}

/** Friends who were online within the last hours. */
export function seenWithin(hours: number): FriendFilter {
  const now = Date.now();
  return { seenFrom: now - hours * HOUR, seenTo: now };
}

/** For callers outside the app: only the fields they name, "" for each that says nothing. */
export async function queryFriends(
  { seenFrom, seenTo }: FriendFilter,
  fields: readonly string[] | null = [],
  maximum = 1000,
): Promise<{ [field: string]: unknown }[]> {
  const found = find('WHERE CAST(update_time AS INTEGER) BETWEEN ? AND ? ORDER BY rowid LIMIT ?', [
    seenFrom,
    seenTo,
    integerFrom(maximum) || 1000,
  ]);
  return found.map((friend) =>
    Object.fromEntries(
      (fields ?? []).map((field) => [
        field,
        (Object.hasOwn(friend, field) && friend[field as keyof FriendRow]) || '',
      ]),
    ),
  );
}

/** Calls back with friend id → remark, after the host has got the same. */
export function realmUpdateRemarksList(callback: (remarks: { [friendId: string]: string }) => void): void {
  const remarks = mapOf<string>('remark', "remark <> ''");
  if (!remarks) return;
  sendRemarksToHost(remarks);
  callback(remarks);
}

/** Calls back with friend id → 1 for the pinned ones. */
export function realmUpdateInTopList(callback: (inTops: { [friendId: string]: number }) => void): void {
  const inTops = mapOf<number>('inTop', 'inTop = 1');
  if (inTops) callback(inTops);
}

function mapOf<Value>(
  column: 'remark' | 'inTop',
  condition: string,
): { [friendId: string]: Value } | undefined {
  return attempt((database) =>
    Object.fromEntries(database.rows(`SELECT id, ${column} FROM ${friends.name} WHERE ${condition}`)),
  );
}

/** Whether a query, written after "SELECT 1 FROM", finds a row. */
const finds = (query: string, values?: readonly SqliteValue[]): boolean =>
  attempt((database) => database.rows(`SELECT 1 FROM ${query}`, values).length > 0) ?? false;

export function isFriend(id: string | null | undefined): boolean {
  return !!id && finds(`${friends.name} WHERE id = ?`, [id]);
}

export async function friendlyUserRequest(ids: readonly string[]): Promise<{ [id: string]: boolean }> {
  return Object.fromEntries(ids.map((id) => [id, isFriend(id)]));
}

export async function hasLocalFriends(): Promise<boolean> {
  return finds(`${friends.name} LIMIT 1`);
}
