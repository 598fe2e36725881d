/** What happens to chats and friends while somebody uses the app, as the host reports it. */

import { DB } from '@/core/storage';
import { forgetUser } from '@/core/store/logout';
import { iconBadgeNumber, tabBadgeNumber } from '@/features/message/state/unreadCounts';
import { musicPlayer, setMusicPlayer } from '@/features/square/shared/music';
import { getAllFriends, insertAllData } from '@/socialData/localDatabase';
import { hua, settled, withoutTimers } from '@/testing';
import { answerWith, asked, host, requests, signIn, socketPush, state, store, user } from '@/testing/hub';

const message = (more: object) => ({
  MSG_TYPE: 'SINGLE',
  CONVERSATION_ID: 'c1',
  USER_ID: hua.id,
  USER_NAME: hua.name,
  CHAT_MESSAGE: '在吗',
  CHAT_TIME: '1800000000000',
  ...more,
});

test('a chat comes in, shows in the list and in both badges, and is read when the user leaves it', () => {
  host.emit('EVENT_CHAT', message({}));
  expect(store.actions).toEqual([]);

  signIn();
  store.actions.splice(0);
  host.emit('EVENT_CHAT', message({}));
  expect(store.actions).toHaveLength(1);
  host.emit('EVENT_CHAT', message({ CHAT_LIST: [message({}), message({ CONVERSATION_ID: 'c2' })] }));
  expect(
    state()
      .chatReducer.data!.list.map(({ conversation_id }) => conversation_id)
      .sort(),
  ).toEqual(['c1', 'c2']);
  expect([tabBadgeNumber(state()), iconBadgeNumber(state())]).toEqual([3, 3]);

  host.emit('EVENT_CHAT', { MSG_TYPE: 'SINGLE', CHAT_LIST: [] });
  host.emit('LEAVE_EVENT_CHAT', { CONVERSATION_TYPE: 'SINGLE', CONVERSATION_ID: 'c1' });
  expect(tabBadgeNumber(state())).toBe(1);
});

test('under a screen of the host, messages wait; the list follows when the app appears, and the icon has the sum', async () => {
  answerWith({ '/get_show_web_push': {}, '/feed/noti/count': [] });
  signIn();
  const stopPlayMusic = jest.fn();
  setMusicPlayer({ ...musicPlayer(), stopPlayMusic });
  const now = jest.spyOn(Date, 'now');
  now.mockReturnValue(1_800_000_000_000);

  host.push('ACTION_RN_VIEW_DIDDISAPPEAR');
  const batch = Array.from({ length: 12 }, (_, at) => message({ CONVERSATION_ID: `c${at}` }));
  host.emit('EVENT_CHAT', message({ CHAT_LIST: batch }));
  expect(tabBadgeNumber(state())).toBe(0);
  host.push('ACTION_RN_VIEW_DIDAPPEAR');
  expect(state().chatReducer).toMatchObject({ messageNumber: 12, data: { page: 1 } });
  expect(state().chatReducer.data!.list).toHaveLength(10);
  await settled();

  host.emit('EVENT_CHAT', message({ CONVERSATION_ID: 'new' }));
  now.mockReturnValue(1_800_000_030_000);
  host.push('ACTION_REACT_NATIVE_ON_TOP');
  await settled();
  expect(state().chatReducer.data).toMatchObject({ page: 1, total_page: 2 });
  expect(asked('/get_show_web_push')).toHaveLength(1);
  now.mockReturnValue(1_800_000_061_000);
  host.push('ACTION_REACT_NATIVE_ON_TOP');
  await settled();
  expect(asked('/get_show_web_push')).toHaveLength(2);

  host.emit('EVENT_CHAT', { MSG_TYPE: 'FEEDBACK', CHAT_MESSAGE: '你好' });
  host.push('ACTION_RN_VIEW_DIDDISAPPEAR');
  host.emit('EVENT_CHAT', message({ CONVERSATION_ID: 'covered' }));
  host.push('ACTION_APP_ENTER_BACKGROUND');
  expect(host.sent('UPDATE_ICON_BADGE_NUMBER')).toEqual([{ number: 15 }]);
  expect(stopPlayMusic).toHaveBeenCalled();
});

test('the family chat keeps the last message of a batch, and goes when the user has left the family', async () => {
  signIn();
  answerWith({
    '/group/info': { group: { group_id: 'f1' } },
    '/group/member/require_count_by_admin': { count: 3 },
    '/user/info': user,
  });
  const family = (text: string, time: number) =>
    message({ MSG_TYPE: 'FAMILY', GID: 'f1', CHAT_MESSAGE: text, CHAT_TIME: time });
  host.emit('EVENT_CHAT', message({ MSG_TYPE: 'FAMILY', CHAT_LIST: [family('1', 1000), family('2', 2000)] }));
  expect(state().familyChatReducer.data).toMatchObject({ id: 'f1', message: '2', unreadNumber: 1 });
  expect(state().chatReducer.data!.list).toMatchObject([
    { conversation_id: 'family_message_conversion_id', time: '1970-01-01T00:00:02.000Z' },
  ]);
  await settled();
  expect(state().userInfoReducer.data!.group).toEqual({ group_id: 'f1' });
  expect([tabBadgeNumber(state()), iconBadgeNumber(state())]).toEqual([4, 4]);

  host.emit('LEAVE_EVENT_CHAT', { CONVERSATION_TYPE: 'FAMILY' });
  expect(state().familyChatReducer.data!.unreadNumber).toBe(0);
  host.push('ACTION_SET_CONVERSATION_PINNED', { conversation_id: 'f1', msg_type: 'FAMILY', status: true });
  host.push('ACTION_QUIT_FAMILY');
  expect(state().familyChatReducer.data).toBeNull();
  expect([tabBadgeNumber(state()), iconBadgeNumber(state())]).toEqual([0, 0]);
});

test('a friend asks, is accepted, renamed and blocked', async () => {
  await DB.put('REQUEST_FRIEND_SERVER_DATA', { [user.id]: { serverTime: 77 } });
  signIn();
  answerWith({
    '/friend/requestList': { list: [hua], page: 1, total_page: 1, update_count: 2 },
    '/user/info': { ...hua, status: '1:5:' },
  });
  socketPush({ type: 'rec_friend_req' });
  await settled();
  expect(asked('/friend/requestList')[0]!.url).toContain('server_time=77&page=0');
  expect([state().friendRequest.updateCount, tabBadgeNumber(state())]).toEqual([2, 2]);

  socketPush({ type: 'add_accept_friend', user_id: hua.id });
  await settled();
  expect(state().friendReducer.data!.list).toMatchObject([{ id: hua.id, name: hua.name }]);

  host.push('ACTION_UPDATE_FRIEND_REMARK', { friend_id: hua.id, remark: '小花' });
  expect(state().friendReducer).toMatchObject({
    remarks: { [hua.id]: '小花' },
    data: { list: [{ remark: '小花' }] },
  });
  host.push('FRIENDLY_USER_REQUEST', { userIds: [hua.id, 'nobody'] });
  await settled();
  expect(host.sent('FRIENDLY_USER_REQUEST')).toEqual([{ result: { [hua.id]: true, nobody: false } }]);

  host.push('black_list_add', { user_id: hua.id });
  expect(state().friendReducer).toMatchObject({ remarks: {}, data: { list: [] } });
});

test('questions of the host are answered also when the work fails, and no friend download runs beside another', async () => {
  host.push('ACTION_ALL_FRIENDS_LIST');
  signIn();
  host.push('ACTION_REQUEST_FRIENDS_LIST');
  host.push('ACTION_REQUEST_FRIENDS_LIST', null, { needcallback: true });
  host.push('ACTION_ALL_FRIENDS_LIST');
  await settled();
  expect(host.sent('ACTION_REQUEST_FRIENDS_LIST')).toEqual([{ list: [] }]);
  expect(host.sent('ACTION_ALL_FRIENDS_LIST')).toEqual([{ list: [] }]);
  expect(state().friendReducer.isSyncingFriends).toBe(false);

  answerWith({
    '/friend/pageList': { list: [{ ...hua, petHomeLv: 3 }], total_page: 1 },
    '/friend/version': {},
  });
  const downloads = () => asked('/friend/pageList').length;
  const before = downloads();
  host.push('ENTER_ROOM_SUCCESS');
  host.push('ACTION_SYNC_PET_HOME_LV');
  host.push('ACTION_ALL_FRIENDS_LIST');
  await settled();
  expect(downloads() - before).toBe(1);
  expect(host.sent('ACTION_ALL_FRIENDS_LIST')[1]).toEqual({ list: [] });
  expect(state().friendReducer).toMatchObject({ synFriendCount: 1, data: { list: [{ id: hua.id }] } });

  // Due once an hour from now on.
  host.push('ACTION_SYNC_PET_HOME_LV');
  await settled();
  host.push('ACTION_SYNC_PET_HOME_LV');
  await settled();
  expect(downloads() - before).toBe(2);
  host.push('ACTION_GET_FRIEND_SORT_PET_HOME_LV', {});
  await settled();
  expect(host.sent('ACTION_GET_FRIEND_SORT_PET_HOME_LV')).toMatchObject([
    { list: [{ id: hua.id, petHomeLv: 3, remark: '' }], page: 1, limit: 10, syncingFriends: false },
  ]);
});

test('a friend download that outlives its user leaves the next one alone', async () => {
  signIn();
  answerWith({ '/friend/pageList': { list: [hua], total_page: 1 } });
  host.push('ENTER_ROOM_SUCCESS');
  host.push('ACTION_APP_CANCEL_ACCOUNT');
  expect(state().userInfoReducer.data).toBeNull();
  signIn({ id: 'next' });
  await settled();
  expect(await getAllFriends()).toEqual([]);
  expect(state().friendReducer.synFriendCount).toBe(0);
});

test.each([
  [{ type: 'group_join_req_change', status: '2' }, []],
  [{ type: 'group_join_req_change', status: '3' }, ['/group/group_info', '/group/info', '/require_count']],
  [{ type: 'rec_group_join_req', req_count: '0' }, ['/require_count']],
  [{ type: 'rec_group_join_req', req_count: '-1' }, ['/group/info', '/require_count']],
  [{ type: 'unknown' }, []],
])('the push %j asks for %j', async (payload, paths) => {
  signIn();
  await settled();
  requests.splice(0);
  socketPush(payload);
  await settled();
  const known = ['/group/group_info', '/group/info', '/require_count'];
  expect(known.filter((path) => asked(path).length > 0)).toEqual(paths);
});

test('a draft that comes while the stored ones are read joins them, and no sign-out costs any', async () => {
  const key = 'LOCAL_DRAFT_MESSAGE_MAP';
  const others = { other: { signle: { a: '别人的' } } };
  await DB.put(key, { ...others, [user.id]: { signle: { a: '早', b: '晚点说' }, family: { f: '家' } } });
  const report = (id: string, text: string) =>
    host.push('ACTION_UPDATE_DRAFT_MESSAGE', { id, msg_type: 'SINGLE', message: text });
  signIn();
  report('a', '');
  report('c', '新');
  await settled();
  const mine = { signle: { b: '晚点说', c: '新' }, family: { f: '家' } };
  expect(await DB.get(key)).toEqual({ ...others, [user.id]: mine });

  forgetUser(store.dispatch);
  expect(state().draftMessage.singleDraftMessage.size).toBe(0);
  // One read fails: the next draft must not take the place of those that it would have found.
  jest.spyOn(DB, 'get').mockRejectedValueOnce(new Error('busy'));
  signIn();
  await settled();
  report('d', '再');
  await settled();
  expect(state().draftMessage.singleDraftMessage.toJS()).toEqual({ ...mine.signle, d: '再' });
  expect(await DB.get(key)).toMatchObject({ [user.id]: { signle: { ...mine.signle, d: '再' } } });
});

test('a draft that was stored or reported is there when the host asks, also while the app starts', async () => {
  await DB.put('LOCAL_DRAFT_MESSAGE_MAP', { [user.id]: { signle: { c2: '昨天的' } } });
  const ask = (id: string, msg_type: string) => host.push('ACTION_FIND_DRAFT_MESSAGE', { id, msg_type });
  const answers = () => host.sent('ACTION_FIND_DRAFT_MESSAGE_REQUEST').map(({ message }) => message);
  signIn();
  host.push('ACTION_UPDATE_DRAFT_MESSAGE', { id: 'c1', msg_type: 'CROWD', message: '没说完' });
  ask('c2', 'SINGLE');
  for (const msg_type of ['SINGLE', 'FAMILY', 'OTHER']) ask('c1', msg_type);
  await settled();
  expect(answers()).toEqual(['昨天的', '没说完', '', '']);

  jest.spyOn(DB, 'get').mockRejectedValue(new Error('busy'));
  signIn();
  ask('c1', 'SINGLE');
  await settled();
  expect(answers()).toHaveLength(5);
});

test('stored drafts that make no sense cost none that is reported', async () => {
  await DB.put('LOCAL_DRAFT_MESSAGE_MAP', { [user.id]: { signle: 'text' } });
  signIn();
  host.push('ACTION_UPDATE_DRAFT_MESSAGE', { id: 'c1', msg_type: 'SINGLE', message: '没说完' });
  await settled();
  expect(state().draftMessage.singleDraftMessage.toJS()).toEqual({ c1: '没说完' });
});

test('a chat that closes before it has shown its draft keeps it; one that the user empties loses it', async () => {
  const stored = { signle: { left: '昨天的', typed: '旧的', both: '单聊的' }, family: { both: '家里的' } };
  await DB.put('LOCAL_DRAFT_MESSAGE_MAP', { [user.id]: stored });
  const ask = (id: string, msg_type = 'SINGLE') => host.push('ACTION_FIND_DRAFT_MESSAGE', { id, msg_type });
  const report = (id: string, message = '') =>
    host.push('ACTION_UPDATE_DRAFT_MESSAGE', { id, msg_type: 'SINGLE', message });
  const drafts = () => {
    const { singleDraftMessage, familyDraftMessage } = state().draftMessage;
    return { signle: singleDraftMessage.toJS(), family: familyDraftMessage.toJS() };
  };
  signIn();
  for (const id of ['left', 'typed']) ask(id);
  ask('both', 'FAMILY');
  for (const id of ['left', 'both']) report(id);
  for (const text of ['新', '']) report('typed', text);
  await settled();
  const left = { signle: { left: '昨天的' }, family: { both: '家里的' } };
  expect(drafts()).toEqual(left);

  // The drafts are there by now, but the host's events of a start still come all at once, each as a task of its own.
  ask('left');
  await Promise.resolve();
  report('left');
  expect(drafts()).toEqual(left);
  await settled();
  report('left');
  expect(drafts()).toEqual({ ...left, signle: {} });
});

test('a draft that the user empties is gone, though Android runs no timers under a chat', async () => {
  const report = (message: string) =>
    host.push('ACTION_UPDATE_DRAFT_MESSAGE', { id: 'c1', msg_type: 'SINGLE', message });
  signIn();
  await settled();
  report('昨天的');
  await withoutTimers(async () => {
    host.push('ACTION_FIND_DRAFT_MESSAGE', { id: 'c1', msg_type: 'SINGLE' });
    await new Promise(setImmediate);
    report('');
  });
  expect(state().draftMessage.singleDraftMessage.size).toBe(0);
});

test('friends seen in the last two hours, with the fields that were asked for', async () => {
  signIn();
  const seen = (hours: number) => `0:${Date.now() - hours * 3_600_000}:`;
  insertAllData([
    { ...hua, status: seen(1) },
    { ...hua, id: 'long ago', status: seen(3) },
  ]);
  host.push('ACTION_QUERY_FRIENDS_IN_TIME', { within: 2, objectKey: ['name', 'nothing'] });
  await settled();
  expect(host.sent('ACTION_QUERY_FRIENDS_IN_TIME')).toEqual([{ list: [{ name: hua.name, nothing: '' }] }]);
});
