import { fireEvent, screen } from '@testing-library/react-native';
import { mergeExtraMessage, updateSquareMessage } from '@/socialData/conversationStore';
import { ok, refusal } from '@/testing';
import { heldAnswers, pass, tap } from '@/testing/screens';
import { chatWith, friend, openSignedIn } from '@/testing/signedIn';
import { pull } from '@/testing/touches';

beforeEach(() => jest.useFakeTimers());

async function confirm() {
  await pass(1001);
  fireEvent.press(screen.getAllByText('删除').at(-1)!);
  await pass();
}

test("deletes the ticked friends once, however often the dialog is tapped, and can't be cancelled meanwhile", async () => {
  const deletion = heldAnswers();
  const { asked, toasts, routes, store } = await openSignedIn({
    route: 'DeleteAllContact',
    friends: [1, 2, 3].map((n) => friend(n)),
    answers: { '/friend/delete': deletion.answer },
  });
  await tap('删除');
  for (const n of [3, 2, 1, 2]) await tap(`玩家${n}`);
  await pull();
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(2);
  await tap('删除');
  await confirm();
  await confirm();
  fireEvent.press(screen.getAllByText('取消').at(-1)!);
  fireEvent.press(screen.getByTestId('modal-mask'));
  await pass(2000);
  expect(screen.getByText('你确定要删除选中的好友吗？')).toBeTruthy();
  expect(screen.getByText('请求中...')).toBeTruthy();
  await deletion.give(0);

  expect(asked('/friend/delete').map(({ body }) => body)).toEqual([{ friend_id: 'u3,u1' }]);
  expect(toasts()).toEqual(['请选择要删除的好友', '删除成功']);
  expect(store.getState().friendReducer.data?.list.map(({ id }) => id)).toEqual(['u2']);
  expect(routes()).toEqual(['BottomTabScreen']);
});

test('friends whom the server would not delete stay', async () => {
  const { toasts, routes, store } = await openSignedIn({
    route: 'DeleteAllContact',
    friends: [friend(1)],
    answers: { '/friend/delete': refusal(1001, '不行') },
  });
  await tap('玩家1');
  await tap('删除');
  await confirm();
  expect([toasts(), routes()?.at(-1)]).toEqual([['不行'], 'DeleteAllContact']);
  expect(store.getState().friendReducer.data?.list).toHaveLength(1);
});

test('offers only real chats, and keeps them all until the server has taken both kinds', async () => {
  const answers = { '/chat_system/crowd/remove_crowd_ids': refusal(1001, '不行') };
  const { asked, host, store } = await openSignedIn({
    route: 'DeleteAllMessage',
    chats: [
      chatWith(1),
      chatWith(2, { MSG_TYPE: 'CROWD' }),
      chatWith(3, { USER_ID: '000000000000000000000c01' }),
    ],
    answers,
    prepare: ({ dispatch }) => {
      dispatch(mergeExtraMessage({ id: 'family_message_conversion_id', time: 5 }));
      dispatch(updateSquareMessage([{ id: 'square_message_like_id', count: 1, last_time: 5 }]));
    },
  });
  const boxes = screen.getAllByRole('checkbox');
  expect(boxes).toHaveLength(2);
  for (const box of boxes) fireEvent.press(box);
  await tap('删除');
  await confirm();
  expect(store.getState().chatReducer.data?.list).toHaveLength(5);

  answers['/chat_system/crowd/remove_crowd_ids'] = ok();
  await confirm();
  expect(asked('/chat_system/p2p/remove_user_ids')[0].body).toEqual({ user_ids: ['u1'] });
  expect(host.sent('ACTION_REMOVE_CONVERSATION_IDS')).toEqual([{ removed_ids: ['c1', 'c2'] }]);
  expect(store.getState().chatReducer.data?.list).toHaveLength(3);
});
