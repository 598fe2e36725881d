/*
 * Takes the database through app starts, sign-ins and sign-outs and checks which rows come
 * through. A start loads the modules afresh, so whatever they held in memory is gone while the
 * file stays: that is what sets a restart apart from a sign-out. Some tests harm the file, its
 * tables or the opening itself, then sign in again and look at the friends that are left and at
 * the failures reported to the host.
 */
import { openDatabase } from '@/core/platform/sqlite';
import type { installHost } from '@/testing';
import { damageDatabase, damageTable, removeDatabases } from '@/testing/sqlite';

// The tests share the file social.db, so rows or damage left by one would reach the next.
beforeEach(removeDatabases);

/** The app as it starts: its modules hold nothing yet. */
function startApp() {
  // The compiler can't tell that the callback below runs at once and sets `app`, hence the "!".
  let app!: typeof import('../localDatabase') & { failures: () => unknown[] };
  // A registry of its own gives each start an unset database handle, an unused retry and no
  // remembered friend order.
  jest.isolateModules(() => {
    // Required in here and before the database code, so that both use the same fresh modules.
    const host = require('@/testing').installHost() as ReturnType<typeof installHost>;
    const failures = () => host.calls.filter(({ args }) => args[0] === 'init_realm_error');
    app = { ...require('../localDatabase'), failures };
  });
  // Relies on the callback running before `initRealmManager` returns, and checks on every sign-in
  // that it runs exactly once, with or without a database.
  const signIn = (id: string) => {
    const opened = jest.fn();
    app.initRealmManager(id, opened);
    expect(opened).toHaveBeenCalledTimes(1);
    return opened.mock.calls[0][0] as ReturnType<typeof openDatabase> | undefined;
  };
  return { ...app, signIn };
}

test('friends survive a restart, but not a sign-out', async () => {
  const first = startApp();
  first.signIn('a');
  first.insertFriend({ id: 'f', name: 'Anna' });
  first.insertAllP2PChatData([{ cov_id: 'c' }], () => {});

  const restarted = startApp();
  restarted.signIn('a');
  expect(await restarted.getAllFriends()).toMatchObject([{ id: 'f', name: 'Anna' }]);

  // The second call finds no open database and returns at once, so signing out twice does no harm.
  restarted.resetRealmManger();
  restarted.resetRealmManger();
  expect(await restarted.hasLocalFriends()).toBe(false); // closed
  const database = restarted.signIn('b')!;
  expect(await restarted.hasLocalFriends()).toBe(false);
  expect(database.rows('SELECT count(*) FROM message_key_v2')).toEqual([[0]]);
  // A single row of two zeros: nothing of the deleted conversation may stay in the totals.
  expect(database.rows('SELECT * FROM message_totals')).toEqual([[0, 0]]);
});

// The file stores its owner's id. Signing in as "b" finds "a" there and empties the tables; the
// next start finds "b" and keeps "g".
test('rows that no sign-out removed are not shown to somebody else', async () => {
  const first = startApp();
  const database = first.signIn('a')!;
  first.insertFriend({ id: 'f' });

  const second = startApp();
  second.signIn('b');
  expect(await second.hasLocalFriends()).toBe(false);
  second.insertFriend({ id: 'g' });
  database.close();

  const third = startApp();
  third.signIn('b');
  expect(await third.getAllFriends()).toMatchObject([{ id: 'g' }]);
});

// The missing table makes each query throw, and `attempt` turns that into undefined: the callbacks
// are not called, and the readers answer with their own value for nothing.
test('a database that opens and then cannot be read stops no sign-in', async () => {
  const app = startApp();
  app.signIn('a')!.execute('DROP TABLE friend_key');
  const answer = jest.fn();
  app.realmUpdateInTopList(answer);
  app.realmUpdateRemarksList(answer);
  expect(answer).not.toHaveBeenCalled();
  expect([await app.getAllFriends(), await app.sortFriend(), app.isFriend('f')]).toEqual([
    [],
    undefined,
    false,
  ]);

  // Emptying fails on the missing table, so the sign-out deletes the file and the next sign-in
  // creates all tables again.
  app.resetRealmManger();
  app.signIn('a');
  app.insertFriend({ id: 'f' });
  expect(app.isFriend('f')).toBe(true);
});

test('a file that can be read no more is replaced by a new one, and reported', async () => {
  damageDatabase('social.db');
  const app = startApp();
  expect(app.signIn('a')).toBeDefined();
  // One report only: the first try fails and deletes the file, the second opens a new one.
  expect(app.failures()).toEqual([{ name: 'rnMobAnalytics', args: ['init_realm_error', '{"userID":"a"}'] }]);
  app.insertFriend({ id: 'f' });
  expect(await app.hasLocalFriends()).toBe(true);
});

// Such a file still opens; the quick check at sign-in is what finds the page, before any row is
// read.
test('a file with one damaged page is replaced, not kept without its friends', async () => {
  const app = startApp();
  const database = app.signIn('a')!;
  app.insertFriend({ id: 'f' });
  database.close();
  damageTable('social.db', 'friend_key');

  const restarted = startApp();
  restarted.signIn('a');
  expect(restarted.failures()).toHaveLength(1);
  restarted.insertFriend({ id: 'g' });
  expect(await restarted.getAllFriends()).toMatchObject([{ id: 'g' }]);
});

// The first failure uses up the only retry and the second ends the loop, which makes two opens and
// two reports.
test('a device that fails again gets no third try, and the sign-in goes on without a database', () => {
  const app = startApp();
  const sqlite = require('expo-sqlite');
  const open = jest.spyOn(sqlite, 'openDatabaseSync').mockImplementation(() => {
    throw new Error('disk I/O error');
  });
  expect(app.signIn('a')).toBeUndefined();
  expect(open).toHaveBeenCalledTimes(2);
  expect(app.failures()).toHaveLength(2);
  open.mockRestore();
});

test('rows that cannot be deleted at sign-out go with their file', async () => {
  const app = startApp();
  const database = app.signIn('a')!;
  app.insertFriend({ id: 'f' });
  // The trigger makes every delete of a friend fail, so the sign-out can't empty the table and has
  // to delete the file, trigger included.
  database.execute("CREATE TRIGGER stuck BEFORE DELETE ON friend_key BEGIN SELECT RAISE(ABORT, 'no'); END");
  app.resetRealmManger();
  app.signIn('b');
  expect(await app.hasLocalFriends()).toBe(false);
});

test('a file of an older version keeps its rows, one of a newer version is replaced', async () => {
  const older = openDatabase('social.db');
  // A file made by hand has user_version 0 and only two of the columns; the others are added at
  // sign-in and read as "", 0 or null.
  older.execute(`CREATE TABLE friend_key (id TEXT NOT NULL, name TEXT NOT NULL, PRIMARY KEY (id));
    INSERT INTO friend_key VALUES ('f', 'Anna')`);
  older.close();
  const app = startApp();
  const database = app.signIn('a')!;
  expect(await app.getAllFriends()).toMatchObject([
    { id: 'f', name: 'Anna', image: '', sex: 0, remark: null, special_id_info: null, game: { win: 0 } },
  ]);

  // One above `SCHEMA_VERSION`, written as a number: it has to stay above when that is raised.
  database.execute('PRAGMA user_version = 17');
  const restarted = startApp();
  restarted.signIn('a');
  expect(await restarted.hasLocalFriends()).toBe(false);
});
