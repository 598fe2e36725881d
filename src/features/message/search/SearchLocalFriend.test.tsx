/*
 * Drives the friend search through a signed-in app with fake timers and checks the matches in the
 * store, not the drawn rows. The first test follows typing, the search button, paging and leaving;
 * the second changes friends while another screen lies on top.
 */
import { act } from '@testing-library/react-native';
import { popRoute } from '@/core/routing/navigation';
import { deleteFriendData } from '@/socialData/state/friendActions';
import { storeRemark } from '@/socialData/state/storeRemark';
import { pass, tap, type } from '@/testing/screens';
import { friend, openSignedIn } from '@/testing/signedIn';
import { reachEnd } from '@/testing/touches';

test('searches while typing, pages by fifteen, tells an empty search, and forgets its matches', async () => {
  jest.useFakeTimers();
  // Forty friends share the default kind of name and one is called Anna, which gives the 15, 30
  // and 40 matches further down.
  const friends = [...Array.from({ length: 40 }, (_, n) => friend(n)), friend(99, { name: 'Anna' })];
  const { store, toasts } = await openSignedIn({ route: 'SearchLocalFriend', friends });
  const shown = () => store.getState().searchLocalFriend.displayList.size;
  const shownAfter = async (...texts: string[]) => {
    for (const text of texts) type('搜索好友昵称/备注/ID', text);
    await pass();
    return shown();
  };

  // Nothing is typed yet, so this press yields the first of the two toasts expected below.
  await tap('搜索');
  expect(await shownAfter('An')).toBe(0);
  // Two Latin letters are too few to search while typing. Going back from three to two leaves the
  // earlier match standing.
  expect(await shownAfter('Ann')).toBe(1);
  expect(await shownAfter('An')).toBe(1);
  // Both texts are typed without a pause, so the emptied field has to win over the search just
  // started.
  expect(await shownAfter('玩', '')).toBe(0);
  // Case matters: 'ann' does not find Anna. Typing stays silent about that; only the button tells
  // it.
  expect(await shownAfter('ann')).toBe(0);
  await tap('搜索');
  expect(toasts()).toEqual(['请输入好友昵称/备注/ID', '没有搜索到ann']);
  expect(await shownAfter('200099')).toBe(1);

  expect(await shownAfter('玩')).toBe(15);
  await reachEnd('matches');
  expect(shown()).toBe(30);
  await reachEnd('matches');
  expect([shown(), store.getState().searchLocalFriend.noMoreData]).toEqual([40, true]);
  act(() => popRoute());
  await pass(500);
  expect(shown()).toBe(0);
});

test('what changed on a profile shows in the search on the return', async () => {
  jest.useFakeTimers();
  const { store, open } = await openSignedIn({ route: 'SearchLocalFriend', friends: [friend(1), friend(2)] });
  const shown = () =>
    store
      .getState()
      .searchLocalFriend.displayList.map(({ name, remark }) => remark || name)
      .toArray();
  type('搜索好友昵称/备注/ID', '玩家');
  await pass();
  expect(shown()).toEqual(['玩家1', '玩家2']);
  await open('Setting');
  // Both changes happen while the search is covered: one match gets a remark, which is shown
  // instead of the name, and the other disappears.
  act(() => {
    store.dispatch(storeRemark('u1', '老友'));
    store.dispatch(deleteFriendData('u2', 1));
  });
  await pass();
  act(() => popRoute());
  await pass(500);
  expect(shown()).toEqual(['老友']);
});
