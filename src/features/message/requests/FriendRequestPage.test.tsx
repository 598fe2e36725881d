import { act, fireEvent, screen } from '@testing-library/react-native';
import { onAppEvent } from '@/core/platform/host';
import { popRoute } from '@/core/routing/navigation';
import { DB } from '@/core/storage';
import { ming, ok, refusal } from '@/testing';
import { heldAnswers, pass, tap } from '@/testing/screens';
import { openSignedIn } from '@/testing/signedIn';
import { doubleTap, pull, reachEnd } from '@/testing/touches';

const LIST = '/friend/requestList';
const requests = (ids: string[], more: object = {}) =>
  ok({ list: ids.map((id) => ({ id, name: id, status: 'pending' })), page: 0, total_page: 1, ...more });

async function tapRight() {
  await pass(1001);
  fireEvent.press(screen.getByLabelText('id_button_pageheader_right'));
}

beforeEach(() => jest.useFakeTimers());

test.each([
  [500, 500],
  [undefined, 100],
])('an answer with the time %s leaves the stored mark at %d', async (server_time, mark) => {
  await DB.put('REQUEST_FRIEND_SERVER_DATA', { [ming.id]: { userId: ming.id, serverTime: 100 } });
  const answers = { [LIST]: requests(['a'], { server_time }) };
  await openSignedIn({ route: 'NewFriend', answers });
  expect(await DB.get('REQUEST_FRIEND_SERVER_DATA')).toEqual({
    [ming.id]: { userId: ming.id, serverTime: mark },
  });
});

test('two ends of the list ask for one page', async () => {
  const pages = heldAnswers();
  const { asked } = await openSignedIn({ route: 'NewFriend', answers: { [LIST]: pages.answer } });
  await pages.give(0, requests(['a'], { total_page: 3 }));
  await reachEnd('friend-requests');
  await reachEnd('friend-requests');
  expect(asked(LIST).map(({ url }) => new URL(url).searchParams.get('page'))).toEqual(['0', '1']);
});

test('a batch goes out in the order of its ticks, outlasts a refresh and a refusal, and reloads the friends once', async () => {
  const answers = { [LIST]: requests(['a', 'b', 'c']), '/friend/accepts': refusal(1001, '好友已满') };
  const { asked, toasts, store } = await openSignedIn({ route: 'NewFriend', answers });
  const heard = jest.fn();
  const stopHearing = onAppEvent('RN_UPDATE_CONTACT', heard);
  const confirm = async () => {
    await tapRight();
    await pass(400);
    fireEvent.press(screen.getAllByText('确定').at(-1)!);
    await pass(400);
  };

  await tapRight();
  await tap('批量添加');
  await tapRight();
  expect(toasts()).toEqual(['请选择需要处理的数据']);
  for (const row of [2, 1, 0, 1]) fireEvent.press(screen.getAllByRole('checkbox')[row]);
  await pull();
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(2);
  await confirm();
  answers['/friend/accepts'] = ok();
  await confirm();
  expect(asked('/friend/accepts').map(({ body }) => body.friend_ids)).toEqual(['c,a', 'c,a']);
  expect(screen.getAllByText('已添加')).toHaveLength(2);

  await tap('拒绝');
  expect(screen.queryByText('b')).toBeNull();
  // One for each request: a further one would take the overlay from another request.
  expect(store.actions.filter(({ type }) => type === 'HIDE_LOADING')).toHaveLength(3);
  act(() => popRoute());
  await pass(500);
  expect(heard).toHaveBeenCalledTimes(1);
  stopHearing();
});

test('a double tap refuses one request, not the one that moves up too', async () => {
  const { asked } = await openSignedIn({ route: 'NewFriend', answers: { [LIST]: requests(['a', 'b']) } });
  await doubleTap(() => screen.getAllByText('拒绝')[0]!);
  expect(asked('/friend/reject')).toHaveLength(1);
  await tap('拒绝');
  expect(asked('/friend/reject').map(({ body }) => body.friend_id)).toEqual(['a', 'b']);
});

test('a batch that is cleared is refused, not accepted', async () => {
  const { asked } = await openSignedIn({ route: 'NewFriend', answers: { [LIST]: requests(['a', 'b']) } });
  await tapRight();
  await tap('批量清除');
  fireEvent.press(screen.getAllByRole('checkbox')[1]);
  await tapRight();
  await pass(400);
  fireEvent.press(screen.getAllByText('确定').at(-1)!);
  await pass(400);
  expect(asked('/friend/rejects').map(({ body }) => body)).toEqual([{ friend_ids: 'b' }]);
  expect(screen.queryByText('b')).toBeNull();
});
