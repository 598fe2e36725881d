import { apiPaths } from '@/constants/apiPaths';
import { SUCCESS } from '@/constants/resultCodes';
import { simpleApi } from '@/core/api/simpleApi';
import type { SqliteDatabase } from '@/core/platform/sqlite';
import type { FriendRow } from '../types';
import { integerFrom, textFrom } from '../values';
import { gameOf, type ServerFriend, statusColumns, vipOf, writeFriends } from './friendRecords';
import { attempt, openHandle } from './manager';
import type { Writable } from './Table';
import { friends } from './tables';

/** When the server last saw a friend, in milliseconds. */
export interface LastOnline {
  id: string;
  last_time?: number;
}

type Done = () => void;

/** Idle friends keep the time they were last seen, in its column and in the status text. */
const offline = `UPDATE ${friends.name}
  SET update_time = ifnull(update_time, '0'), status = '0:' || ifnull(update_time, '0'), game_status = 0
  WHERE game_status IS NOT 0 OR status IS NOT '0:' || update_time`;

function setAllOffline(database: SqliteDatabase): void {
  database.run(offline);
  friends.onChange();
}

/** Presence never adds friends: an entry without a row is passed over. */
function putStatuses(
  database: SqliteDatabase,
  entries: readonly ServerFriend[],
  more: (entry: ServerFriend) => Writable<FriendRow> = () => ({}),
): void {
  for (const entry of entries) {
    if (!entry?.id) continue;
    try {
      friends.update(database, entry.id, {
        ...statusColumns(entry.status),
        ...(entry.image && { image: textFrom(entry.image) }),
        ...(entry.name && { name: textFrom(entry.name) }),
        ...(entry.sex && { sex: integerFrom(entry.sex) }),
        ...(entry.game && { game: gameOf(entry.game) }),
        ...more(entry),
      });
    } catch {
      // this friend keeps the old status
    }
  }
}

/** Takes over who is online. With `reset` the entries begin a new picture: everybody else is offline. */
export function updateFriendStatus(
  entries: readonly ServerFriend[] | null | undefined = [],
  done?: Done,
  reset = true,
): void {
  writeFriends((database) => {
    if (reset) setAllOffline(database);
    putStatuses(database, entries ?? [], ({ vipInfo, name_effect }) => ({
      vipInfo: vipOf(vipInfo),
      nameEffect: textFrom(name_effect?.decor_type),
    }));
  }, done);
}

const ONLINE_OR_PLAYING = '3,2,1';

/** Asks who is online now. `done` follows whatever the outcome, unless the user has signed out. */
export function updateGameStatus(done?: Done): void {
  const began = openHandle();
  simpleApi.get(
    `${apiPaths.GET_FRIEND_STATUSLIST}${ONLINE_OR_PLAYING}${apiPaths.PARAMETER_WITHINFO}1`,
    (code, _message, data) => {
      // After a sign-out the answer is about another user's friends.
      if (!began || openHandle() !== began) return;
      const entries = data?.data;
      if (code !== SUCCESS || !entries) {
        done?.();
        return;
      }
      writeFriends((database) => {
        setAllOffline(database);
        putStatuses(database, entries);
      }, done);
    },
    () => done?.(),
  );
}

const LONGEST_REFRESH = 300;

/** The offline friends who were seen last. */
export async function getOffLineUserIds(): Promise<string[]> {
  const found = attempt((database) =>
    database.rows(`SELECT id FROM ${friends.name} WHERE game_status = 0 ORDER BY update_time DESC LIMIT ?`, [
      LONGEST_REFRESH,
    ]),
  );
  return (found ?? []).map(([id]) => String(id));
}

export function updateOffLineTime(entries: readonly LastOnline[] | null | undefined, done?: Done): void {
  writeFriends((database) => {
    for (const entry of entries ?? []) {
      if (!entry?.id) continue;
      const update_time = textFrom(entry.last_time) || '0';
      const status = `0:${update_time}`;
      friends.update(database, entry.id, { status, room_id: '', update_time, game_status: 0 });
    }
  }, done);
}
