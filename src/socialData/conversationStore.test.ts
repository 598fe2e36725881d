import type { ChatEventRecord } from '@/core/platform/hostTypes';
import type { SqliteDatabase } from '@/core/platform/sqlite';
import { createTestStore, installHost, type TestStore } from '@/testing';
import { openSocialData } from '@/testing/socialData';
import { statementsOf } from '@/testing/sqlite';
import * as chats from './conversationStore';
import { deleteMessage, getFeedCountParams, queryMessage, resetRealmManger } from './localDatabase';

const NOW = 1_800_000_000_000;
let database: SqliteDatabase;
let store: TestStore;
let host: ReturnType<typeof installHost>;

beforeEach(() => {
  jest.spyOn(Date, 'now').mockReturnValue(NOW);
  host = installHost();
  database = openSocialData();
  store = createTestStore();
  store.dispatch(chats.getChatData('me', database));
});

const slice = () => store.getState().chatReducer;
const shown = () => slice().data!.list.map(({ conversation_id }) => conversation_id);
const row = (id: string) => slice().data!.list.find(({ conversation_id }) => conversation_id === id);
const window = () => [slice().data!.list.length, slice().data!.page, slice().data!.total_page];

const message = (id: string, more: ChatEventRecord = {}): ChatEventRecord => ({
  CONVERSATION_ID: id,
  USER_ID: `user of ${id}`,
  USER_NAME: 'Bo',
  USER_SEX: 1,
  CHAT_MESSAGE: 'hi',
  CHAT_TIME: 1000,
  ...more,
});
const receive = (id: string, more?: ChatEventRecord) =>
  store.dispatch(chats.updateChatData(message(id, more)));
/** Conversations c1 to c<count>, the first one the newest. */
const fill = (count: number) =>
  store.dispatch(
    chats.updateChatList(
      Array.from({ length: count }, (_, at) => message(`c${at + 1}`, { CHAT_TIME: 90_000 - at })),
    ),
  );

test.each(['null', '{}'])('a message with %s for its words leaves a blank row', (json) => {
  const odd = JSON.parse(json);
  receive('a', { USER_NAME: odd, USER_ICON: odd, CHAT_MESSAGE: odd, CROWD_NAME: odd });
  expect(row('a')).toMatchObject({ name: '', image: '', message: '', crowd_name: '' });
});

test('a chat comes in, is read, muted, pinned and deleted; the badge follows', async () => {
  receive('a');
  receive('b', { CHAT_TIME: '2000', mType: 101 });
  receive('b', { CHAT_TIME: 3000, USER_NAME: '', USER_SEX: 0 });
  expect(shown()).toEqual(['b', 'a']);
  expect(slice().messageNumber).toBe(3);
  expect(row('b')).toEqual({
    conversation_id: 'b',
    id: 'user of b',
    name: 'Bo',
    image: '',
    sex: '1',
    message_type: 'SINGLE',
    message: 'hi',
    time: '1970-01-01T00:00:03.000Z',
    unreadNumber: 2,
    last_updatetime: String(NOW),
    extra: { gift_msg: 1 },
    crowd_name: '',
    crowd_image: '',
    crowd_binding: null,
    is_disable: false,
    is_top: false,
    vipInfo: { active: false, appType: '', lvl: 0, nameColor: '' },
  });

  store.dispatch(chats.updateConversationPinned({ conversation_id: 'a', status: true }));
  expect(shown()).toEqual(['a', 'b']);
  store.dispatch(chats.readMessageData('b'));
  expect(row('b')).toMatchObject({ unreadNumber: 0, extra: { gift_msg: 0 } });
  expect(slice().messageNumber).toBe(1);
  store.dispatch(chats.updateConversationMuted({ conversation_id: 'a', status: true }));
  receive('a');
  expect([slice().messageNumber, row('a')!.unreadNumber]).toEqual([0, 1]);
  store.dispatch(chats.updateConversationMuted({ conversation_id: 'a' }));
  expect([slice().messageNumber, row('a')!.unreadNumber]).toEqual([0, 0]);
  expect(await queryMessage('user of a')).toMatchObject({ conversation_id: 'a' });

  store.dispatch(chats.deleteChatData('a'));
  expect(shown()).toEqual(['b']);
  expect(host.sent('ACTION_MESSAGE_READ')).toEqual([{ conversation_ids: ['a'] }]);
});

test.each([
  ['read already', { READ: true }, 2, 1],
  ['read already, a gift', { READ: true, GIFT_TYPE: 'rose' }, 2, 2],
  ['the count of the whole conversation', { UNREAD_COUNT: 7 }, 7, 1],
  ['nothing unread', { UNREAD_COUNT: 0, mType: 101 }, 0, 0],
  ['a pet gift counts as a message', { mType: 101, SEND_TYPE: 'pet_to_pee' }, 3, 1],
])('unread messages and gifts after one that is %s', (_name, event, unread, gifts) => {
  receive('a', { UNREAD_COUNT: 2, mType: 101 });
  receive('a', event);
  expect(row('a')).toMatchObject({ unreadNumber: unread, extra: { gift_msg: gifts } });
});

test('flags and bindings follow the host where it tells them', () => {
  receive('a', {
    is_mute: true,
    is_top: true,
    crowd_binding: { room: 1 },
    MSG_TYPE: 'CROWD',
    CROWD_NAME: 'Club',
  });
  expect(row('a')).toMatchObject({
    is_disable: true,
    is_top: true,
    crowd_binding: '{"room":1}',
    crowd_name: 'Club',
  });
  receive('a', { crowd_binding: 'text', MSG_TYPE: 'SINGLE' });
  expect(row('a')).toMatchObject({
    is_disable: true,
    is_top: true,
    crowd_binding: 'text',
    message_type: 'CROWD',
  });
  receive('a', { is_mute: false, crowd_binding: 5 as any });
  expect(row('a')).toMatchObject({ is_disable: false, is_top: true, crowd_binding: null, crowd_name: '' });
});

test('a batch keeps what it can, and an event without a conversation is none', () => {
  database.execute(`CREATE TRIGGER refuse BEFORE INSERT ON message_key_v2 WHEN NEW.conversation_id = 'bad'
    BEGIN SELECT RAISE(ABORT, 'no'); END`);
  store.dispatch(
    chats.updateChatList([message('a'), { USER_ID: 'x' }, message('bad'), { CONVERSATION_ID: 'bare' }]),
  );
  expect(shown().sort()).toEqual(['a', 'bare']);
  expect(row('bare')).toMatchObject({ id: '', message: '', time: expect.any(String) });
});

test('the list on show keeps its pages, and a list read to its end stays so', () => {
  fill(10);
  receive('x');
  expect([...window(), slice().isNoMore]).toEqual([11, 2, 2, true]);
  fill(35);
  expect([...window(), slice().isNoMore]).toEqual([20, 2, 4, false]);
  store.dispatch(chats.getChatMessageForPage(5, 'get_more_chat_data'));
  expect([...window(), slice().isNoMore]).toEqual([36, 5, 4, true]);
  store.dispatch(chats.deleteChatData('c1'));
  expect(window()).toEqual([35, 4, 4]);

  const some = (from: number, to: number) =>
    Array.from({ length: to - from + 1 }, (_, at) => `c${from + at}`);
  store.dispatch(chats.deleteAllChatData([...some(2, 26), 'nobody']));
  expect(window()).toEqual([10, 1, 1]);
  store.dispatch(chats.deleteAllChatData(['x', ...some(27, 35)]));
  expect(window()).toEqual([0, 1, 0]);
});

test('notices stand among the chats and are counted from the time the user has read', async () => {
  const like = 'square_message_like_id';
  const family = 'family_message_conversion_id';
  expect(await getFeedCountParams()).toEqual({ like_sort: 0, comment_sort: 0, follower_sort: 0, at_sort: 0 });
  receive('a', { CHAT_TIME: 5000 });
  store.dispatch(
    chats.updateSquareMessage([
      { id: like, type: 1, count: 3, last_time: 9000 },
      { id: 'square_message_at_id', type: 4, count: 0, last_time: 9000 },
    ]),
  );
  store.dispatch(chats.mergeExtraMessage({ id: family, time: new Date(7000) }));
  expect(shown()).toEqual([like, family, 'a', 'square_message_at_id']);
  expect(row(like)).toMatchObject({ id: like, message_type: '1', unreadNumber: 3 });
  expect([row('square_message_at_id')!.time, slice().messageNumber]).toEqual([null, 4]);

  const before = store.actions.length;
  store.dispatch(chats.mergeExtraMessage({ id: family, time: 7000 }));
  store.dispatch(chats.mergeExtraMessage({ id: family, time: null }));
  expect(store.actions).toHaveLength(before);

  store.dispatch(chats.readAllMessage());
  expect(slice().messageNumber).toBe(0);
  expect(host.sent('ACTION_MESSAGES_READ')).toEqual([{}]);
  expect(await getFeedCountParams()).toMatchObject({ like_sort: '9000', at_sort: 0 });
  expect(row('a')!.last_updatetime).toBe(String(NOW));

  deleteMessage(() => {});
  store.dispatch(chats.getChatMessageForPage(1, 'refresh_chat_data'));
  expect(shown()).toEqual([like, family, 'square_message_at_id']);
});

test('one message costs one transaction, one action and no look at the other rows', () => {
  fill(40);
  const [, second] = slice().data!.list;
  const actions = store.actions.length;
  const statements = statementsOf(() => receive('c1', { CHAT_TIME: 99_000 }));
  expect(store.actions).toHaveLength(actions + 1);
  expect(statements.filter((sql) => sql.startsWith('BEGIN'))).toHaveLength(1);
  expect(statements).toHaveLength(6);
  for (const sql of statements.filter((text) => /^(SELECT|INSERT)/.test(text))) {
    const plan = database.rows(`EXPLAIN QUERY PLAN ${sql}`, Array((sql.match(/\?/g) ?? []).length).fill('x'));
    const steps = plan.map(([, , , step]) => String(step)).join('; ');
    expect(steps).not.toMatch(/TEMP B-TREE|SCAN message_key_v2(?! USING INDEX conversation_order)/);
  }
  expect(slice().data!.list[1]).toBe(second);
});

test('covered by the host, a message is written but not shown; after a sign-out it is neither', () => {
  const before = store.actions.length;
  const silent = chats.updateChatData(message('a'), false);
  store.dispatch(silent);
  expect(store.actions).toHaveLength(before);
  store.dispatch(chats.getChatMessageForPage(1, 'refresh_chat_data'));
  expect(shown()).toEqual(['a']);

  resetRealmManger();
  chats.resetMessageDB();
  const signedOut = store.actions.length;
  receive('b');
  store.dispatch(chats.readAllMessage());
  store.dispatch(chats.deleteChatData('a'));
  expect(store.actions).toHaveLength(signedOut);
});
