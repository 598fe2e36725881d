import { screen } from '@testing-library/react-native';
import { mergeExtraMessage } from '@/socialData/conversationStore';
import { updateSynFriendCount } from '@/socialData/state/friendActions';
import { ok, refusal } from '@/testing';
import { pass, tap } from '@/testing/screens';
import { chatWith, friend, openSignedIn } from '@/testing/signedIn';
import { isPulled, pull } from '@/testing/touches';

beforeEach(() => jest.useFakeTimers());

const no = refusal(1001, '不行');

test.each([
  ['the version', { '/friend/version': no }],
  ['the download', { '/friend/version': ok({ version: 1 }), '/friend/pageList': no }],
  ['the statuses', { '/friend/statuslist/3,2,1': no }],
])('the pull indicator goes when the server refuses %s', async (_what, answers) => {
  const { asked } = await openSignedIn({
    route: 'MessagePage',
    friends: [friend(1)],
    answers,
    prepare: (store) => store.dispatch(updateSynFriendCount()),
  });
  expect(asked(Object.keys(answers).at(-1)!)).toHaveLength(1);
  expect(isPulled()).toBe(false);
});

test("opens on unread chats, without the family's placeholder rows, and counts notices every 30 seconds", async () => {
  const { asked, host } = await openSignedIn({
    route: 'MessagePage',
    chats: [chatWith(1, { READ: false })],
    prepare: (store) =>
      store.dispatch(mergeExtraMessage({ id: 'family_apply_message_conversion_id', time: 5 })),
  });
  expect(screen.getAllByLabelText('头像')).toHaveLength(1);
  await tap('玩家1');
  expect(host.sent('ACTION_START_CHAT')).toHaveLength(1);
  expect([asked('/chat_system/clear_unread/target_user'), asked('/friend/pageList')]).toEqual([[], []]);

  await pull('older-conversations');
  expect(asked('/feed/noti/count')).toHaveLength(1);
  await pass(30_001);
  await pull('older-conversations');
  expect(asked('/feed/noti/count')).toHaveLength(2);
});
