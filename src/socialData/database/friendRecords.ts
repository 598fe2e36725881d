import type { SqliteDatabase } from '@/core/platform/sqlite';
import type { FriendRow } from '../types';
import { integerFrom, textFrom } from '../values';
import { forgetOrder } from './friendWindow';
import { friendChanges, type LocalChanges, putDownloaded } from './localChanges';
import { attempt } from './manager';
import type { Writable } from './Table';
import { friends } from './tables';

/** A friend as the server describes them, in lists and on a profile. */
export interface ServerFriend {
  id: string;
  uid?: number | string;
  name?: string;
  sex?: number;
  image?: string;
  signature?: string;
  /** seven fields joined by ":"; `getGameStatus` reads them */
  status?: string;
  remark?: string;
  in_top?: boolean | number;
  game?: Partial<FriendRow['game']> | null;
  vipInfo?: Partial<FriendRow['vipInfo']> | null;
  name_effect?: { decor_type?: string } | null;
  special_id_info?: { sid?: number | string; lv?: number } | null;
  petHomeLv?: number;
}

/** The first fields of a status text, each in a column of its own. */
export function statusColumns(text: string | undefined) {
  const status = textFrom(text);
  const fields = status.split(':');
  return {
    status,
    game_status: integerFrom(fields[0]),
    update_time: fields[1] || '0',
    room_id: fields[2] || '',
  };
}

export const gameOf = (game: ServerFriend['game']) => ({
  experience: integerFrom(game?.experience),
  win: integerFrom(game?.win),
  lose: integerFrom(game?.lose),
  escape: integerFrom(game?.escape),
  level: integerFrom(game?.level),
});

export const vipOf = (vip: ServerFriend['vipInfo']) => ({
  active: !!vip?.active,
  appType: textFrom(vip?.appType),
  lvl: integerFrom(vip?.lvl),
  nameColor: textFrom(vip?.nameColor),
});

function rowOf(friend: ServerFriend): Writable<FriendRow> {
  const special = friend.special_id_info;
  return {
    ...statusColumns(friend.status),
    id: friend.id,
    uid: textFrom(friend.uid),
    name: textFrom(friend.name),
    image: textFrom(friend.image),
    signature: textFrom(friend.signature),
    sex: integerFrom(friend.sex),
    remark: textFrom(friend.remark),
    inTop: friend.in_top ? 1 : 0,
    game: gameOf(friend.game),
    vipInfo: vipOf(friend.vipInfo),
    nameEffect: textFrom(friend.name_effect?.decor_type),
    // Most lists tell neither the level of the pet home nor a special id: left out, the stored ones stay.
    ...(friend.petHomeLv && { petHomeLv: integerFrom(friend.petHomeLv) }),
    ...(special?.sid && {
      sid: String(special.sid),
      special_id_info: { sid: integerFrom(special.sid), lv: integerFrom(special.lv) },
    }),
  };
}

type Changes = LocalChanges<FriendRow>;

function putAll(
  database: SqliteDatabase,
  list: readonly (ServerFriend | null | undefined)[],
  newer?: Changes,
): void {
  for (const friend of list) {
    if (!friend) continue;
    try {
      putDownloaded(database, friends, friend.id, rowOf(friend), newer);
    } catch {
      // the table refuses this one; the others stay
    }
  }
}

type Done = () => void;

/** Runs a write in a transaction where the database is open; `done` follows in any case. */
export function writeFriends(write: (database: SqliteDatabase) => void, done?: Done): void {
  attempt((database) => database.transaction(() => write(database)));
  done?.();
}

/** Writes friends of the server, but for what has changed since they were asked for. */
export function insertAllData(
  list: readonly ServerFriend[] | null | undefined,
  done?: Done,
  changedMeanwhile?: Changes,
): void {
  writeFriends((database) => putAll(database, list ?? [], changedMeanwhile), done);
}

export function insertFriend(friend: ServerFriend | null | undefined, done?: Done): void {
  if (friend) friendChanges.noteChange(friend.id, []);
  insertAllData([friend!], done);
}

export function deleteFriend(done?: Done): void {
  writeFriends((database) => {
    friends.clear(database);
    forgetOrder();
  }, done);
}

/** Puts the server's whole list in place of the stored one, at once: a crash leaves one or the other. */
export function replaceFriends(
  database: SqliteDatabase,
  list: readonly ServerFriend[],
  changedMeanwhile: Changes,
): void {
  database.transaction(() => {
    friends.clear(database, [...changedMeanwhile.keys()]);
    putAll(database, list, changedMeanwhile);
  });
  forgetOrder();
}

/** The user's own name for a friend; "" for none. */
export function updateUserRemark(id: string, remark: string | null | undefined, done?: Done): void {
  writeFriends((database) => {
    if (id && friends.update(database, id, { remark: remark || '' }))
      friendChanges.noteChange(id, ['remark']);
  }, done);
}

export function updateUserInTop(id: string, inTop: number | boolean, done?: Done): void {
  writeFriends((database) => {
    if (id && friends.update(database, id, { inTop: inTop ? 1 : 0 })) friendChanges.noteChange(id, ['inTop']);
  }, done);
}
