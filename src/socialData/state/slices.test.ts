import { openChatMessage } from '@/core/host/rnToNativeUtils';
import { DB } from '@/core/storage';
import { forgetUser } from '@/core/store/logout';
import { createTestStore, installHost, settled, type TestStore } from '@/testing';
import { getDraftMessage, updateDraftMessage } from './draftMessageActions';
import { getMoreFriendStatus, removeFriendStatus } from './friendStatusActions';
import { getFeedBack, readFeekBack, readGroupReq, updateFeedBack } from './noticeActions';
import { userInfo } from './userActions';

const host = installHost();
let store: TestStore;
beforeEach(() => {
  store = createTestStore();
});

test('friends online are shown eight at a time, over and over', () => {
  const slice = () => store.getState().friendStatusDataReducer;
  const arrive = (count: number) =>
    store.dispatch({ type: 'friend_status_data', data: Array.from({ length: count }, (_, id) => ({ id })) });
  arrive(17);
  const seen = [1, 2, 3, 4].map(() => {
    const { page, pages, data } = slice();
    store.dispatch(getMoreFriendStatus());
    return [page, pages, data.length];
  });
  expect(seen).toEqual([
    [1, 3, 8],
    [2, 3, 8],
    [3, 3, 1],
    [1, 3, 8],
  ]);
  const before = slice();
  store.dispatch({ type: 'friend_status_data_error', code: 1100 });
  expect(slice()).toBe(before);
  arrive(0);
  expect([slice().page, slice().pages]).toEqual([0, 0]);
  store.dispatch(getMoreFriendStatus());
  expect([slice().page, slice().data]).toEqual([1, []]);
  store.dispatch(removeFriendStatus());
  expect(slice().page).toBe(0);
});

test('friend requests: pages, answers of the user, tags', () => {
  const slice = () => store.getState().friendRequest;
  const statuses = () =>
    slice()
      .requetList.map(({ id, status }) => `${id} ${status}`)
      .join();
  const arrive = (page: number, ids: string, more = {}) =>
    store.dispatch({
      type: 'UPDATE_FRIEND_REQUEST',
      payload: { body: { page } },
      response: {
        data: { list: [...ids].map((id) => ({ id, status: 'pending' })), page, total_page: 3, ...more },
      },
    });
  arrive(0, 'ab', { update_count: 4 });
  arrive(1, 'cd');
  expect([slice().requetList.size, slice().isNoMore, slice().updateCount]).toEqual([4, false, 0]);
  store.dispatch({ type: 'ACCEPT_FRIEND_REQUEST', payload: { id: 'a' } });
  store.dispatch({ type: 'ACCEPT_FRIEND_LIST_REQUEST', payload: { ids: ['c', 'x'] } });
  store.dispatch({ type: 'REFUSE_FRIENDS_REQUEST', payload: { ids: ['b', 'x'] } });
  expect(statuses()).toBe('a accept,c accept,d pending');
  const before = slice();
  store.dispatch({ type: 'REFUSE_FRIEND_REQUEST', payload: { id: 'x' } });
  expect(slice()).toBe(before);
  arrive(0, 'e', { total_page: 1 });
  expect([statuses(), slice().isNoMore]).toEqual(['e pending', true]);

  const tags = (data: object) => store.dispatch({ type: 'SET_FRIEND_TAG_MAP', response: { data } });
  tags({ tagMap: { e: [{ tag_type: 1 }] }, tagConfig: { 1: { tag_name: 'near' } } });
  expect(slice().configTag.get('1')).toEqual({ tag_name: 'near' });
  tags({ tagMap: { e: [{ tag_type: 1 }] } });
  expect([slice().friendTagMap.size, slice().configTag.size]).toEqual([1, 0]);
});

test('only administrators of a family see its join requests', () => {
  const slice = () => store.getState().groupReq.groupReq;
  const count = (number: number) =>
    store.dispatch({ type: 'GET_GROUP_REQ', response: { data: { count: number, lastReqTime: 5 } } });
  count(3);
  expect(slice()).toMatchObject({ visible: true, unreadNumber: 3, time: new Date(5) });
  store.dispatch(readGroupReq());
  expect(slice()).toMatchObject({ visible: true, unreadNumber: 0 });
  count(-1);
  expect(slice()).toMatchObject({ visible: false, unreadNumber: 0 });
});

test('the feedback conversation is kept for each user until the server keeps it', async () => {
  const slice = () => store.getState().feedback.feedbackData;
  const kept = () => DB.get<{ me?: object }>('LOCAL_FEEDBACK_MAP');
  const message = { USER_NAME: 'Help', CHAT_MESSAGE: 'hi', CHAT_TIME: '1000', keyId: 'me' };
  await DB.put('LOCAL_FEEDBACK_MAP', { other: { unreadNumber: 9 } });
  store.dispatch(updateFeedBack(message));
  store.dispatch(updateFeedBack(message));
  expect(slice()).toMatchObject({ name: 'Help', message: 'hi', unreadNumber: 2 });
  await settled();
  const entry = { name: 'Help', image: '', message: 'hi', time: '1970-01-01T00:00:01.000Z', unreadNumber: 2 };
  expect(await kept()).toEqual({ other: { unreadNumber: 9 }, me: entry });
  store.dispatch(readFeekBack({ keyId: 'me' }));
  await settled();
  expect((await kept())?.me).toMatchObject({ name: 'Help', unreadNumber: 0 });

  store.dispatch({ type: 'USER_LOGOUT' });
  expect(slice().unreadNumber).toBe(0);
  store.dispatch(getFeedBack(entry));
  expect(slice()).toMatchObject(entry);
  store.dispatch(readFeekBack({ keyId: 'me', useFeedbackSystem: true }));
  await settled();
  expect(await kept()).toBeNull();

  const list = [{ name: 'Team', last_msg_text: 'yo', last_msg_at: '2026-01-01T00:00:00Z', unread_count: 1 }];
  store.dispatch({ type: 'GET_FEEDBACK', response: { data: { datas: list } } });
  expect(slice()).toMatchObject({
    name: 'Team',
    message: 'yo',
    unreadNumber: 1,
    time: new Date('2026-01-01'),
  });
});

test('drafts reach the host with the chat that opens, and are kept for each user', async () => {
  const slice = () => store.getState().draftMessage;
  store.dispatch(userInfo({ id: 'me', uid: 1, name: '', image: '', sex: 1 }));
  const write = (id: string, message: string, typeKey = 'SINGLE') =>
    store.dispatch(updateDraftMessage({ typeKey, id, message, keyId: 'me' }));
  const draftAt = (conversation_id: string) => {
    openChatMessage({ conversation_id });
    return host.sent('ACTION_START_CHAT').at(-1).draft_message;
  };
  for (const text of ['h', 'he', 'hey']) write('a', text);
  write('c', 'all', 'CROWD');
  write('f', 'family', 'FAMILY');
  write('x', 'x', 'FEEDBACK');
  expect([draftAt('a'), draftAt('c'), draftAt('f')]).toEqual(['hey', 'all', '']);
  write('a', '');
  expect([draftAt('a'), slice().singleDraftMessage.has('a')]).toEqual(['', false]);
  await settled();
  const entry = { signle: { c: 'all' }, family: { f: 'family' } };
  expect(await DB.get('LOCAL_DRAFT_MESSAGE_MAP')).toEqual({ me: entry });

  forgetUser(store.dispatch);
  expect([draftAt('c'), slice().familyDraftMessage.size]).toEqual(['', 0]);
  store.dispatch(getDraftMessage(entry));
  store.dispatch(getDraftMessage({ signle: { b: 'new' } }));
  expect([draftAt('b'), slice().familyDraftMessage.get('f')]).toEqual(['new', 'family']);
});

test('block lists and their versions come from the server', () => {
  const send = (type: string, data: object) => store.dispatch({ type, payload: { data } });
  send('BLOCL_LIST', { users: ['a'] });
  send('BLOCL_LIST', { users: [] });
  send('BLOCL_BE_LIST', { users: ['b', 'c'] });
  send('BLOCL_LIST_VERSION', { version: 3 });
  send('BLOCL_BE_VERSION', { version: 4 });
  const { blockList, blockBeList, blockVersion, beBlockVersion } = store.getState().block;
  expect([blockList.size, blockBeList.size, blockVersion, beBlockVersion]).toEqual([1, 2, 3, 4]);
});
