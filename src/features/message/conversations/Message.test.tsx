import { act, fireEvent, screen } from '@testing-library/react-native';
import { Constant } from '@/constants/constant';
import { DAY } from '@/constants/time';
import { DB } from '@/core/storage';
import { updateCloseUserJoinFamily } from '@/core/store/state/configActions';
import * as timeFormat from '@/core/utils/timeFormat';
import { updateMessageCount } from '@/features/square/state/messageCountActions';
import { mergeExtraMessage, updateChatData, updateConversationMuted } from '@/socialData/conversationStore';
import { updateFamilyChat } from '@/socialData/familyChatStore';
import { updateDraftMessage } from '@/socialData/state/draftMessageActions';
import { updateUserRemarkList } from '@/socialData/state/friendActions';
import type { ConversationRow } from '@/socialData/types';
import { ok, refusal, setPlatform } from '@/testing';
import { heldAnswers, pass, tap } from '@/testing/screens';
import { chatWith, openSignedIn, type Scene } from '@/testing/signedIn';
import { pull, scrollTo } from '@/testing/touches';
import { SwipeRow } from '@/ui/list/SwipeRow';
import { ROW_HEIGHT } from '../shared/MessageRow';
import { showFirstChats } from '../state/localPages';
import { cornerOf } from './ConversationItem';

const unread = { READ: false };
const openTab = (scene: Scene) =>
  openSignedIn({ tab: () => require('../tab/MainMessage').default, ...scene });

beforeEach(async () => {
  jest.useFakeTimers();
  setPlatform('android');
  await require('@react-native-async-storage/async-storage').clear();
});
afterEach(() => jest.restoreAllMocks());

test('the tab opens on the page with unread messages; the other page loads when it is first shown', async () => {
  const { asked } = await openTab({ chats: [chatWith(1, unread)] });
  const loads = () =>
    ['/feed/noti/count', '/chat_system/group/group_info', '/friend/pageList'].map(
      (path) => asked(path).length,
    );
  expect(loads()).toEqual([1, 1, 0]);
  await tap('好友');
  expect(loads()).toEqual([1, 1, 1]);
  await tap('消息');
  await tap('好友');
  await tap('消息');
  expect(loads()).toEqual([2, 1, 1]);
});

test('one new message draws one row again', async () => {
  const { store } = await openTab({ chats: [1, 2, 3, 4, 5].map((n) => chatWith(n, unread)) });
  const rowDrawn = jest.spyOn(timeFormat, 'getFormatPeriod');
  act(() =>
    store.dispatch(updateChatData(chatWith(4, { ...unread, CHAT_MESSAGE: '在吗', CHAT_TIME: Date.now() }))),
  );
  expect(screen.getByText('在吗')).toBeTruthy();
  expect(screen.getByText('6')).toBeTruthy();
  expect(rowDrawn).toHaveBeenCalledTimes(1);
});

test('in the morning, last night is yesterday', async () => {
  jest.setSystemTime(new Date(2026, 5, 10, 23, 50));
  const { store } = await openTab({ chats: [chatWith(0, unread)] });
  expect(screen.getByText('23:50')).toBeTruthy();
  jest.setSystemTime(new Date(2026, 5, 11, 8, 0));
  act(() => store.dispatch(updateUserRemarkList({ u9: '老王' })));
  expect(screen.getByText('昨天')).toBeTruthy();
});

test('no more rows are mounted after a thousand than after a hundred', async () => {
  const chats = Array.from({ length: 1100 }, (_, n) => chatWith(n, unread));
  await openTab({ chats, prepare: (store) => store.dispatch(showFirstChats(110)) });
  const mountedAt = async (row: number) => {
    await scrollTo('conversations', row * ROW_HEIGHT, 700, 1100 * ROW_HEIGHT);
    await pass(2000);
    expect(screen.getByText(`玩家${row}`)).toBeTruthy();
    return screen.getAllByText(/^玩家/).length;
  };
  const afterHundred = await mountedAt(100);
  expect(await mountedAt(1000)).toBeLessThanOrEqual(afterHundred);
});

test('a chat opens under its remark with the old read mark, and is cleared only while it has unread messages', async () => {
  const { store, host, asked } = await openTab({
    chats: [chatWith(1, unread), chatWith(2, { UNREAD_COUNT: 0 })],
  });
  act(() => store.dispatch(updateUserRemarkList({ u1: '老王' })));
  const mark = store.getState().chatReducer.data?.list[0].last_updatetime;
  await tap('老王');
  await tap('老王');
  expect(host.sent('ACTION_START_CHAT')[0]).toMatchObject({
    name: '老王',
    conversation_id: 'c1',
    last_read_at: Number(mark),
  });
  expect(asked('/chat_system/clear_unread/target_user').map(({ body }) => body)).toEqual([
    { target_user_id: 'u1' },
  ]);

  act(() => store.dispatch(updateConversationMuted({ conversation_id: 'c2', status: true })));
  act(() => store.dispatch(updateChatData(chatWith(2, { UNREAD_COUNT: 3 }))));
  expect(screen.getByTestId('muted-dot')).toBeTruthy();
  expect(screen.queryByText('3')).toBeNull();
});

test.each([
  ['CROWD_FORCE', '{"label":{"label_image":{"zh_cn":"cn.png","zh_tw":"tw.png"}}}', true],
  ['CROWD_FORCE', '{broken', false],
  ['CROWD_FORCE', '{"label":{"label_image":{"zh_cn":{}}}}', false],
  ['CROWD', '{"label":{"label_image":{"zh_cn":"cn.png"}}}', false],
])('the corner of a %s chat bound to %s', (message_type, crowd_binding, isOwn) => {
  const corner = cornerOf({ message_type, crowd_binding } as ConversationRow);
  expect(corner).toEqual(isOwn ? { uri: 'cn.png' } : require('@assets/img/message/label_group.png'));
});

test('a refused deletion leaves the chat; an accepted one tells the host', async () => {
  const answers = { '/chat_system/p2p/remove_user_ids': refusal(1001, '不行') };
  const { host, asked } = await openTab({ chats: [chatWith(1, unread)], answers });
  const remove = async () => {
    fireEvent(screen.getByText('玩家1'), 'longPress');
    await tap('确定');
    await pass(400);
  };
  await remove();
  expect(host.sent('ACTION_REMOVE_CONVERSATION_IDS')).toEqual([]);
  answers['/chat_system/p2p/remove_user_ids'] = ok();
  await remove();
  expect(asked('/chat_system/p2p/remove_user_ids').at(-1)?.body).toEqual({ user_ids: ['u1'] });
  expect(host.sent('ACTION_REMOVE_CONVERSATION_IDS')).toEqual([{ removed_ids: ['c1'] }]);
  expect(screen.queryByText('玩家1')).toBeNull();
});

test('on iOS a row is swiped; as a page of its own the list has no pager to turn', async () => {
  setPlatform('ios');
  const { asked } = await openSignedIn({ route: 'Message', chats: [chatWith(1, { MSG_TYPE: 'CROWD' })] });
  expect(screen.UNSAFE_getByType(SwipeRow).props.onSwipeRight).toBeUndefined();
  await tap('删除');
  await tap('确定');
  await pass(400);
  expect(asked('/chat_system/crowd/remove_crowd_ids')[0].body).toEqual({ removed_ids: ['c1'] });
});

test.each([
  ['meanwhile', 9],
  ['before, at a visit to the square', 12],
])(
  'the download runs once, and shows although the list grew longer than a page %s',
  async (_when, length) => {
    const download = heldAnswers();
    const answers = {
      '/chat_system/chat/list_v2': download.answer,
      '/feed/noti/count': ok([1, 2, 3, 4].map((type) => ({ type, count: 1, last_time: Date.now() }))),
    };
    const chats = Array.from({ length }, (_, n) => chatWith(n, unread));
    const { asked } = await openTab({
      answers,
      prepare: (store) => chats.forEach((chat) => void store.dispatch(updateChatData(chat))),
    });
    await tap('好友');
    await tap('消息');
    const datas = [
      { cov_id: 'new', chat_type: 'p2p', ui: { id: 'n', name: '新来的' }, last_msg_at: Date.now() },
    ];
    await download.give(0, ok({ total: 1, datas }));
    expect(screen.getByText('新来的')).toBeTruthy();
    await pull('conversations');
    expect(asked('/chat_system/chat/list_v2')).toHaveLength(1);
  },
);

test('"全部已读" clears chats, join requests and the notices of the feed, and with nothing unread asks nothing', async () => {
  const answers = { '/group/member/require_count_by_admin_v2': ok({ count: 2, lastReqTime: Date.now() }) };
  const { asked, store } = await openTab({ chats: [chatWith(1, unread)], answers });
  act(() => void store.dispatch(updateMessageCount({ data: [{ type: 1, count: 3 }] })));
  for (let times = 0; times < 2; times++) {
    fireEvent.press(screen.getByLabelText('更多'));
    await tap('全部已读');
    await pass(400);
  }
  expect(asked('/chat_system/clear_unread/p2p_and_group')).toHaveLength(1);
  const { chatReducer, groupReq, squareMessage } = store.getState();
  expect([
    chatReducer.messageNumber,
    groupReq.groupReq.unreadNumber,
    squareMessage.likeCount?.unreadNumber,
  ]).toEqual([0, 0, 0]);
});

test.each(['family', 'chat'])(
  'the family chat opens with its draft, kept by the id of the %s',
  async (id) => {
    const group = { group_id: 'family', lc_id: 'chat', name: '一家人' };
    const { host } = await openTab({
      chats: [chatWith(1, unread)],
      user: { group },
      answers: { '/user/group/info': ok({ group }) },
      prepare: (store) => {
        store.dispatch(updateFamilyChat({ GID: 'family' }, false));
        store.dispatch(mergeExtraMessage({ id: Constant.FAMILY_MESSAGE_CONVERSION_ID, time: Date.now() }));
        store.dispatch(updateDraftMessage({ typeKey: 'FAMILY', id, message: '没说完' }));
      },
    });
    await tap('一家人');
    expect(host.sent('ACTION_ENTER_FAMILY_CONVERSATION')).toEqual([
      { conversationId: 'chat', gid: 'family', draft_message: '没说完' },
    ]);
  },
);

test('the family prompt that the last user closed shows to the next one', async () => {
  await openTab({
    chats: [chatWith(1, unread)],
    prepare: (store) => store.dispatch(updateCloseUserJoinFamily(true)),
  });
  expect(screen.getByText('您还没有家族消息，快找个家族加入吧')).toBeTruthy();
});

describe('with notifications off', () => {
  const ago = (days: number) => Date.now() - days * DAY;

  test.each([
    ['never asked', () => null, true, true],
    ['asked 14 days ago', () => ({ showModalTime: ago(14) }), false, true],
    ['asked and closed 16 days ago', () => ({ showModalTime: ago(16), closeTime: ago(16) }), true, true],
    ['never asked, the banner closed 3 days ago', () => ({ closeTime: ago(3), close: true }), false, false],
  ])('%s', async (_name, stored, hasDialog, hasBanner) => {
    const record = stored();
    if (record) await DB.put('NOTIFY_SETTINGS_DATA', record);
    await openTab({
      chats: [chatWith(1, unread)],
      host: { isNotifyEnabled: (answer) => answer(null, false) },
    });
    await pass(301);
    expect(screen.queryByText('以后再说') !== null).toBe(hasDialog);
    expect(screen.queryByText('去开启', { includeHiddenElements: true }) !== null).toBe(hasBanner);
    expect(await DB.get('NOTIFY_SETTINGS_DATA')).toEqual({
      ...record,
      ...(hasDialog && { showModalTime: Date.now() - 1 }),
    });
  });
});
