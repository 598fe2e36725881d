import { apiMiddleware } from '@/core/api/middleware/apiMiddleware';
import { createTestStore, installHost, installHttp, settled } from '@/testing';
import { openSocialData } from '@/testing/socialData';
import { loadUnreadConversations } from './chatSync';
import { deleteChatData, getChatData, readMessageData, updateChatData } from './conversationStore';
import { getFamilyChat, readFamilyChat, updateFamilyChat } from './familyChatStore';
import { insertAllP2PChatData } from './localDatabase';

installHost();

/** A signed-in user whose unread chats the service lists. */
function start(list: () => object[], unread_count = 1) {
  const group_info = { cov_id: 'family', last_msg_at: 1000, unread_count };
  installHttp(() => ({ json: { code: 1000, data: { datas: list(), group_info } } }));
  const store = createTestStore({}, [apiMiddleware]);
  const database = openSocialData();
  store.dispatch(getChatData('me', database));
  store.dispatch(getFamilyChat('me', database));
  return store;
}

test('new unread chats are counted also when the family has said nothing new', async () => {
  let unread_count = 1;
  const { dispatch, getState } = start(() => [{ cov_id: 'hua', unread_count }]);
  for (unread_count of [1, 3]) {
    dispatch(loadUnreadConversations());
    await settled();
    expect(getState().chatReducer.messageNumber).toBe(unread_count);
  }
});

test('the list of unread chats undoes nothing that happened since it was asked for', async () => {
  const listed = ['read', 'deleted', 'written'].map((cov_id) => ({
    cov_id,
    unread_count: 2,
    last_msg_text: '旧',
    is_top: true,
  }));
  const { dispatch, getState } = start(() => listed);
  insertAllP2PChatData(listed, () => {});
  dispatch(updateFamilyChat({ CONVERSATION_ID: 'family' }));
  dispatch(loadUnreadConversations());
  dispatch(readFamilyChat('family'));
  dispatch(readMessageData('read'));
  dispatch(deleteChatData('deleted'));
  dispatch(updateChatData({ CONVERSATION_ID: 'written', CHAT_MESSAGE: '新', UNREAD_COUNT: 3 }));
  await settled();
  expect(getState().familyChatReducer.data?.unreadNumber).toBe(0);
  const rows = getState().chatReducer.data!.list.filter(({ message }) => message);
  expect(
    rows.map(({ conversation_id, message, unreadNumber }) => [conversation_id, message, unreadNumber]).sort(),
  ).toEqual([
    ['read', '旧', 0],
    ['written', '新', 3],
  ]);
});

test.each([
  ['after a time offline', 0, 6, 6],
  ['in chats that the device has followed', 3, 3, 4],
])('a message during the request hides none that came before, %s', async (_name, known, listed, unread) => {
  const { dispatch, getState } = start(() => [{ cov_id: 'hua', unread_count: listed }], listed);
  insertAllP2PChatData([{ cov_id: 'hua', unread_count: known }], () => {});
  dispatch(updateFamilyChat({ CONVERSATION_ID: 'family', UNREAD_COUNT: known }));
  dispatch(loadUnreadConversations());
  dispatch(updateChatData({ CONVERSATION_ID: 'hua', CHAT_MESSAGE: '新' }));
  dispatch(updateFamilyChat({ CONVERSATION_ID: 'family', CHAT_MESSAGE: '新' }));
  await settled();
  const { chatReducer, familyChatReducer } = getState();
  const chat = chatReducer.data!.list.find(({ conversation_id }) => conversation_id === 'hua');
  const expected = { message: '新', unreadNumber: unread };
  expect([chat, familyChatReducer.data]).toMatchObject([expected, expected]);
});
