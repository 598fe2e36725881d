import { createTestStore, installHost, type TestStore } from '@/testing';
import { openSocialData } from '@/testing/socialData';
import {
  insertAllData,
  insertFriend,
  resetRealmManger,
  sortFriend,
  updateFriendStatus,
  updateUserInTop,
} from '../localDatabase';
import * as friends from './friendActions';

const host = installHost();
let store: TestStore;
const slice = () => store.getState().friendReducer;
const window = () => [
  slice().data!.list.length,
  slice().data!.page,
  slice().data!.total_page,
  slice().isNoMore,
];

function signIn(count: number) {
  const database = openSocialData();
  // f1 was seen last.
  insertAllData(
    Array.from({ length: count }, (_, at) => ({ id: `f${at + 1}`, status: `0:${9_000_000 - at}` })),
  );
  store = createTestStore();
  store.dispatch(friends.initFriendRealm(database));
}

test('pages of the friend list', () => {
  signIn(25);
  expect(window()).toEqual([10, 1, 3, false]);
  store.dispatch(friends.getFriendList(3));
  expect(window()).toEqual([25, 3, 3, true]);
  store.dispatch(friends.deleteAllFriendData(['f1', 'f2', 'f3', 'f4', 'nobody'], 3));
  expect(window()).toEqual([21, 3, 3, true]);
  store.dispatch(friends.deleteFriendData('f5', 3));
  expect(window()).toEqual([20, 2, 2, true]);
  store.dispatch(friends.insertData(5));
  expect(window()).toEqual([20, 5, 2, true]);
  store.dispatch(friends.insertData());
  expect(window()).toEqual([20, 1, 2, false]);

  signIn(0);
  expect(window()).toEqual([0, 1, 0, true]);
});

test('later pages go on in the order of the first one; whoever did not change stays the same object', () => {
  signIn(15);
  const first = slice().data!.list;
  updateFriendStatus([{ id: 'f15', status: '1:1:' }], undefined, false);
  insertFriend({ id: 'new', status: '3:1:' });
  store.dispatch(friends.getFriendList(2));
  expect(slice().data!.list.map(({ id }) => id)).toEqual(Array.from({ length: 15 }, (_, at) => `f${at + 1}`));
  expect(slice().data!.list[0]).toBe(first[0]);
  store.dispatch(friends.updateGameStatus());
  expect(
    slice()
      .data!.list.map(({ id }) => id)
      .slice(0, 3),
  ).toEqual(['new', 'f15', 'f1']);
  const again = slice().data!.list;
  store.dispatch(friends.updateGameStatus());
  expect(slice().data!.list).toBe(again);
});

test('the list stays in friend order while friends change in any way', async () => {
  signIn(30);
  let seed = 7;
  const random = (below: number) => {
    seed = (seed * 16807) % 2147483647;
    return seed % below;
  };
  for (let round = 0; round < 60; round++) {
    for (let change = random(4); change >= 0; change--) {
      const id = `f${1 + random(32)}`;
      const kind = random(8);
      if (kind === 0) updateUserInTop(id, random(2));
      else if (kind === 1) store.dispatch(friends.deleteFriendData(id, 1));
      else if (kind === 2) insertFriend({ id, status: `${random(4)}:${random(3)}` });
      else updateFriendStatus([{ id, status: `${random(4)}:${random(3)}` }], undefined, random(9) === 0);
    }
    store.dispatch(friends.insertData());
    expect(slice().data!.list.map(({ id }) => id)).toEqual((await sortFriend())!.map(({ id }) => id));
  }
});

test('remarks and pins', () => {
  signIn(12);
  store.dispatch(friends.updateUserRemark({ id: 'f2', remark: 'Sis' }));
  store.dispatch(friends.updateUserInTop({ id: 'f2', inTop: 1 }));
  expect(slice().data!.list[1]).toMatchObject({ id: 'f2', remark: 'Sis', inTop: 1 });
  const before = slice();
  store.dispatch(friends.updateUserRemark({ id: 'f12', remark: 'not on show' }));
  expect(slice()).toBe(before);

  store.dispatch(friends.updateUserRemarkList({ f1: 'a', f2: 'b', f3: 'c' }));
  store.dispatch(friends.removeRemarks(['f1', 'f3']));
  expect(slice().remarks).toEqual({ f2: 'b' });
  expect(host.sent('FRIENDS_REMARK_NAME_LIST')).toEqual([{ list: { f2: 'b' } }]);
  store.dispatch(friends.updateUserInTopList({ f1: 1, f2: 1 }));
  store.dispatch(friends.removeInTops(['f1']));
  expect(slice().inTops).toEqual({ f2: 1 });
});

test('nothing of the user is shown after a sign-out', () => {
  signIn(12);
  store.dispatch(friends.setIsSyncingFriends(true));
  resetRealmManger();
  store.dispatch({ type: 'USER_LOGOUT' });
  store.dispatch(friends.insertData(1));
  store.dispatch(friends.deleteFriendData('f1', 1));
  expect([slice().data, slice().isSyncingFriends]).toEqual([null, false]);
  for (const page of [1, 2]) {
    store.dispatch(friends.getFriendList(page));
    expect(slice().data).toEqual({ list: [], page: 1, total_page: 1 });
  }
});

test('the local search shows its matches page by page', () => {
  signIn(0);
  const list = Array.from({ length: 40 }, (_, at) => ({ id: `${at}` })) as any;
  const found = () => store.getState().searchLocalFriend;
  store.dispatch(friends.searchLocalFriends({ page: 1, limit: 15, list }));
  expect([found().displayList.size, found().noMoreData]).toEqual([15, false]);
  store.dispatch(friends.getLocalFriends({ page: 2, limit: 15 }));
  expect([found().displayList.size, found().noMoreData]).toEqual([30, false]);
  store.dispatch(friends.getLocalFriends({ page: 3, limit: 15 }));
  expect([found().displayList.size, found().page, found().noMoreData]).toEqual([40, 3, true]);
});
