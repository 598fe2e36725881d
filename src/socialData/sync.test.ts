/*
 * Runs the friend and conversation downloads from end to end: a test store with the real
 * `apiMiddleware`, a database opened for the test and a fake HTTP layer that answers from a
 * function. Each test puts rows on the device, starts a download and compares what the device then
 * holds, often also the queries that were sent. Several change the device while an answer is under
 * way, because a finished download must not undo what the user did meanwhile.
 */
import { apiMiddleware } from '@/core/api/middleware/apiMiddleware';
import { createTestStore, type HttpReply, installHost, installHttp } from '@/testing';
import { openSocialData } from '@/testing/socialData';
import { getChatFromServer } from './chatSync';
import {
  deleteChatData,
  getChatData,
  getChatMessageForPage,
  mergeExtraMessage,
  readAllMessage,
  readMessageData,
  updateChatData,
  updateConversationPinned,
} from './conversationStore';
import { getFriendsFromServer, getOffLineFriends } from './friendSync';
import { getAllFriends, insertAllData, insertAllP2PChatData, resetRealmManger } from './localDatabase';

installHost();
/**
 * Code 1000 counts as success; the failure test below sends 1001 for a refusal.
 */
const answer = (data: unknown): HttpReply => ({ json: { code: 1000, data } });
/**
 * The ids contain the status, so two groups with different statuses can stand in one list without
 * sharing an id.
 */
const people = (count: number, status = '0:1') =>
  Array.from({ length: count }, (_, at) => ({ id: `${status}-${at}`, status }));

/** A signed-in user whose service answers a path and its query with what `reply` says. */
function start(reply: (path: string, query: URLSearchParams) => HttpReply) {
  // The database has to be open before `getChatData` binds the store to it. The user id "me" given
  // there is also what the recall previews compare `from_id` with.
  const database = openSocialData();
  const calls = installHttp(({ url }) => {
    const { pathname, searchParams } = new URL(url);
    return reply(pathname, searchParams);
  });
  const store = createTestStore({}, [apiMiddleware]);
  store.dispatch(getChatData('me', database));
  // Only the part behind "?" in the order of the requests, so a test can check paging and the
  // number of calls at once.
  const queries = () => calls.map(({ url }) => url.split('?')[1]);
  // Lists grow from the first row in pages of ten, so page 9 has room for the 69 chats that the
  // longest test expects.
  const rows = () => {
    store.dispatch(getChatMessageForPage(9, 'refresh_chat_data'));
    return store.getState().chatReducer.data!.list;
  };
  return {
    ...store,
    queries,
    rows,
    chatIds: () => rows().map(({ conversation_id }) => conversation_id),
    // A failed download hands over no list, which shows as `[false, undefined]`; an empty but
    // successful one gives `[true, 0]`.
    syncFriends: () =>
      new Promise<unknown[]>((resolve) =>
        getFriendsFromServer(store.dispatch, (ok, list) => resolve([ok, list?.length])),
      ),
    syncChats: () => new Promise<boolean>((resolve) => getChatFromServer(store.dispatch, resolve)),
  };
}

test('friends come page by page and replace those on the device', async () => {
  const all = people(120, '1:1:');
  // 120 friends at 50 a page come as 50, 50 and 20. Pages count from 0, so `total_page: 3` ends
  // with page=2.
  const app = start((_path, query) => {
    const from = Number(query.get('page')) * 50;
    return answer({ list: all.slice(from, from + 50), total_page: 3 });
  });
  insertAllData([{ id: 'gone' }]);
  expect(await app.syncFriends()).toEqual([true, 120]);
  expect((await getAllFriends()).map(({ id }) => id)).toEqual(all.map(({ id }) => id));
  expect(app.queries()).toEqual(['page=0&limit=50', 'page=1&limit=50', 'page=2&limit=50']);
});

// Page 0 of 2 arrives and page 1 fails. The friend "kept" must survive, so nothing may be written
// before the last page is in. The later empty list is a success and does replace the rows.
test('a friend download that fails half way leaves the device as it was; an empty list empties it', async () => {
  let works = false;
  const app = start((_path, query) => {
    if (works) return answer({ list: [] });
    return query.get('page') === '0' ? answer({ list: people(50), total_page: 2 }) : 'offline';
  });
  insertAllData([{ id: 'kept' }]);
  expect(await app.syncFriends()).toEqual([false, undefined]);
  expect(await getAllFriends()).toHaveLength(1);
  works = true;
  expect(await app.syncFriends()).toEqual([true, 0]);
  expect(await getAllFriends()).toHaveLength(0);
});

test('when offline friends were last online is asked in batches; a failed one is left out', async () => {
  const app = start((_path, query) => {
    const ids = query.get('user_ids')!.split(',');
    return ids.length === 5 ? 'offline' : answer({ datas: ids.map((id) => ({ id, last_time: 99 })) });
  });
  const ask = () =>
    new Promise((resolve) => getOffLineFriends(app.dispatch, (ok, list) => resolve([ok, list.length])));
  // With no friends on the device the answer is a failure, and no request goes out: the queries
  // checked below hold just the three batches of the second call.
  expect(await ask()).toEqual([false, 0]);
  // Of these 68 friends the three with "1:1:" are not asked about. The other 65 go out as 30, 30
  // and 5; the batch of 5 fails, so 60 get an answer and their status becomes "0:99".
  insertAllData([...people(65), ...people(3, '1:1:')]);
  expect(await ask()).toEqual([true, 60]);
  expect(app.queries().map((query) => query!.split(',').length)).toEqual([30, 30, 5]);
  expect((await getAllFriends()).filter(({ status }) => status === '0:99')).toHaveLength(60);
});

/**
 * All chats get the same time unless `more` says otherwise, so tests that don't care about order
 * sort the ids first.
 */
const chat = (cov_id: string, more = {}) => ({ cov_id, last_msg_at: '2026-01-01T00:00:00Z', ...more });

test('the conversation list follows the cursors of the server and spares notices and newer changes', async () => {
  const unread = { unread_count: 2 };
  // Each answer names the next cursors: 0/0 leads to 11/1, then to 22/12. They grow by different
  // steps, so a client that computed them from the limit would send other queries. A total of 75
  // at 30 a page makes three requests.
  const app = start((_path, query) => {
    const skip = Number(query.get('p2p_skip'));
    if (skip === 11) {
      // While the download runs: all is read, then comes a message in a chat of an earlier page, and one in a new chat.
      app.dispatch(readAllMessage());
      app.dispatch(updateChatData({ CONVERSATION_ID: 's0', CHAT_MESSAGE: 'newer' }));
      app.dispatch(updateChatData({ CONVERSATION_ID: 'begun', CHAT_MESSAGE: 'hi' }));
    }
    return answer({
      total: 75,
      datas: [chat(`s${skip}`, unread)],
      p2p_skip: skip + 11,
      crowd_skip: skip + 1,
    });
  });
  insertAllP2PChatData([chat('old'), chat('s22', unread)], () => {});
  app.dispatch(mergeExtraMessage({ id: 'family_message_conversion_id', time: 5 }));
  expect(await app.syncChats()).toBe(true);
  expect(app.queries()).toEqual([
    'p2p_skip=0&crowd_skip=0&limit=30',
    'p2p_skip=11&crowd_skip=1&limit=30',
    'p2p_skip=22&crowd_skip=12&limit=30',
  ]);
  // "old" is gone because the server no longer lists it. "begun" stays although no page held it,
  // since it changed during the download, and the family notice stays because it is no chat of the
  // server.
  expect(app.chatIds().sort()).toEqual(['begun', 'family_message_conversion_id', 's0', 's11', 's22']);
  const row = (id: string) => app.rows().find(({ conversation_id }) => conversation_id === id)!;
  // "s22" was on the device when all was read, so its 0 beats the server's 2. "s11" was not there
  // yet and takes the server's count.
  expect([row('s0').message, row('s11').unreadNumber, row('s22').unreadNumber]).toEqual(['newer', 2, 0]);
});

test('what happens to a chat during the download is laid over the row of the server', async () => {
  const fields = { is_top: true, is_disable: true, unread_count: 4, last_msg_text: '旧' };
  const ids = ['opened', 'written', 'unpinned', 'deleted'];
  const app = start(() => answer({ datas: ids.map((id) => chat(id, { ...fields, ui: { name: id } })) }));
  insertAllP2PChatData([chat('unpinned', { is_top: true }), chat('deleted')], () => {});

  // Not awaited on purpose: the four changes below must happen while the request is still under
  // way.
  const download = app.syncChats();
  app.dispatch(readMessageData('opened'));
  app.dispatch(updateChatData({ CONVERSATION_ID: 'written', CHAT_MESSAGE: '新', UNREAD_COUNT: 5 }));
  app.dispatch(updateConversationPinned({ conversation_id: 'unpinned', status: false }));
  app.dispatch(deleteChatData('deleted'));
  await download;

  // Only what changed locally wins. "unpinned" keeps its new `is_top: false` but takes the
  // server's 4 unread messages, and "written" takes its name and pin from the server. "deleted"
  // must not come back, as the array has to match in length too.
  expect(app.rows()).toMatchObject([
    { name: 'written', message: '新', unreadNumber: 5, is_top: true, is_disable: true },
    { name: 'opened', message: '旧', is_top: true, is_disable: true },
    { name: 'unpinned', message: '旧', unreadNumber: 4, is_top: false, is_disable: true },
  ]);
});

test('a chat that is deleted during a long download hides none of those behind it', async () => {
  const served = Array.from({ length: 70 }, (_, at) => `c${at}`);
  const app = start((_path, query) => {
    const skip = Number(query.get('p2p_skip'));
    const datas = served.slice(skip, skip + 30).map((id) => chat(id, { unread_count: 2 }));
    // The second page is already cut as c30 to c59 when c0 goes. Everything then moves up by one:
    // c60 stands at 59, and a request with skip 60 would begin at c61. The look at `served[0]`
    // lets this happen once, even if the same page is asked for again.
    if (skip === 30 && served[0] === 'c0') {
      served.shift();
      // The server hears later of what is read here.
      app.dispatch(readMessageData('c1'));
      app.dispatch(deleteChatData('c0'));
    }
    return answer({ datas, total: served.length, p2p_skip: skip + 30 });
  });
  insertAllP2PChatData([chat('c0'), chat('c1', { unread_count: 2 })], () => {});
  expect(await app.syncChats()).toBe(true);
  // c60 has to be among these 69 ids.
  expect(app.chatIds().sort()).toEqual([...served].sort());
  const read = app.rows().filter(({ unreadNumber }) => unreadNumber === 0);
  expect(read.map(({ conversation_id }) => conversation_id)).toEqual(['c1']);
});

test('a conversation download that fails leaves the device as it was; an empty list empties it', async () => {
  // The replies are used up in order: one for the first failure, two for the second, one for the
  // third and the last for the success. A client that repeated a failed request would take the
  // reply meant for the next case.
  const replies: HttpReply[] = [
    'offline',
    answer({ total: 60, datas: [chat('a')] }),
    { json: { code: 1001, message: 'busy' } },
    answer({}),
    answer({ datas: [] }),
  ];
  const app = start(() => replies.shift()!);
  insertAllP2PChatData([chat('kept')], () => {});
  for (const _failure of ['first page', 'second page', 'no list']) {
    expect(await app.syncChats()).toBe(false);
    expect(app.chatIds()).toEqual(['kept']);
  }
  expect(await app.syncChats()).toBe(true);
  expect(app.chatIds()).toEqual([]);
});

// A crowd preview names the sender, cut to ten characters and "..." when longer. Ten emoji stay
// whole although they take 20 UTF-16 units, so the cut must count characters and not `length`.
test.each([
  ['the peer took it back', { from_id: 'p' }, '对方撤回了一条消息'],
  ['the user took it back', { from_id: 'me' }, '你撤回了一条消息'],
  ['somebody in a crowd', { from_id: 'p', chat_type: 'crowd' }, '小明撤回了一条消息'],
  [
    'a long name in a crowd',
    { from_id: 'p', chat_type: 'crowd_force', ui: { id: 'p', name: '一二三四五六七八九十一二' } },
    '一二三四五六七八九十...撤回了一条消息',
  ],
  [
    'a name of ten emoji',
    { from_id: 'p', chat_type: 'crowd', ui: { id: 'p', name: '🐱'.repeat(10) } },
    `${'🐱'.repeat(10)}撤回了一条消息`,
  ],
  ['not taken back', { from_id: 'p', recallFlag: 0, last_msg_text: 'hi' }, 'hi'],
])('the preview of a message: %s', (_name, more, message) => {
  const app = start(() => 'offline');
  insertAllP2PChatData(
    [chat('c', { recallFlag: 1, ui: { id: 'p', name: '小明', sex: 0 }, ...more })],
    () => {},
  );
  expect(app.rows()).toMatchObject([{ message }]);
});

test('a conversation of the server becomes a row with every field', () => {
  const app = start(() => 'offline');
  const full = {
    chat_type: 'crowd',
    ui: { id: 'p', image: 'p.png', name: 'Bo', sex: 0 },
    crowd_ui: { name: 'Club', image: 'c.png' },
    last_msg_text: 'hi',
    unread_count: 3,
    last_read_at: '2025-12-31T00:00:00Z',
    is_top: true,
    is_disable: true,
    extra_count: { gift_msg: 1 },
    crowd_binding: { room: 1 },
  };
  // The empty first entry has no `cov_id` and must yield no row, without stopping the one behind
  // it.
  insertAllP2PChatData([{} as any, chat('c', full)], () => {});
  expect(app.rows()).toEqual([
    {
      conversation_id: 'c',
      id: 'p',
      image: 'p.png',
      name: 'Bo',
      sex: '2',
      time: '2026-01-01T00:00:00.000Z',
      message_type: 'CROWD',
      message: 'hi',
      unreadNumber: 3,
      last_updatetime: String(Date.parse('2025-12-31T00:00:00Z')),
      is_top: true,
      is_disable: true,
      extra: { gift_msg: 1 },
      crowd_name: 'Club',
      crowd_image: 'c.png',
      crowd_binding: '{"room":1}',
      vipInfo: { active: false, appType: '', lvl: 0, nameColor: '' },
    },
  ]);
});

test('downloads without a database end, and one that outlives its user writes nothing', async () => {
  const app = start(() => answer({ datas: [chat('a')], list: [{ id: 'f' }] }));
  // Both downloads start for "me" and get their answers after the other user's database is open.
  // They must report failure and leave that database empty.
  const late = [app.syncChats(), app.syncFriends()];
  openSocialData('somebody else');
  expect(await Promise.all(late)).toEqual([false, [false, undefined]]);
  expect(await getAllFriends()).toEqual([]);
  // With no database open there is nothing to write to, yet the callback must still come, or the
  // promise would hang.
  resetRealmManger();
  expect(await app.syncChats()).toBe(true);
});
