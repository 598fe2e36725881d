import { createTestStore } from '@/testing';
import { openSocialData } from '@/testing/socialData';
import { updateUnreadConversations } from './chatSync';
import { getChatData } from './conversationStore';
import { getFamilyChat } from './familyChatStore';

test('new unread chats are counted also when the family has said nothing new', () => {
  const { dispatch, getState } = createTestStore();
  const database = openSocialData();
  dispatch(getChatData('me', database));
  dispatch(getFamilyChat('me', database));
  const group_info = { cov_id: 'family', last_msg_at: 1000 };
  for (const unread_count of [1, 3]) {
    dispatch(updateUnreadConversations({ datas: [{ cov_id: 'hua', unread_count }], group_info }));
    expect(getState().chatReducer.messageNumber).toBe(unread_count);
  }
});
