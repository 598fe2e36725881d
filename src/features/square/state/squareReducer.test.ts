/*
 * Drives the square's reducer through a test store: each test dispatches actions and reads the
 * resulting state back. `load` wraps posts in a successful answer for one tab, and the `from` in
 * its request decides whether the page is appended or begins the list anew. Within a test the
 * steps build on each other, so their order matters. The test of ignored posts also uses the
 * device's storage, where a second and third store find what an earlier one saved.
 */
import { Set as ImmutableSet } from 'immutable';
import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import { DB } from '@/core/storage';
import { createTestStore, ming, type TestStore } from '@/testing';
import { post, success, tab } from '@/testing/posts';
import { updateMomentConcernOneStatus } from './momentActions';
import { Moment, type SquareRecommend } from './records';
import {
  addIgonreRecommend,
  cancelFeedSetQC,
  cancelFeedSetTop,
  deleteSquareRecommendSubItem,
  initIgonreRecommend,
  updateAppConfig,
  updateFeedSetQC,
  updateFeedSetTop,
  updateSquareActivityTabIndex,
} from './squareActions';

// Takes off the spies on Date.now and DB.put, which would otherwise stay in force for the tests
// that follow.
afterEach(() => jest.restoreAllMocks());

const square = (store: TestStore) => store.getState().square;
/**
 * `from` goes into the request and `type` names the tab; whatever else is given lands in the
 * answer and overwrites the defaults, so that even `now: undefined` removes the 50.
 */
const load = (store: TestStore, datas: object[], { from = null, type = 'recommend', ...data }: any = {}) =>
  store.dispatch(
    success(
      actionType.UPDATE_SQUARE_FEED_LIST,
      { datas, now: 50, to: 1, ...data },
      { ...tab(type), body: { from } },
    ),
  );
/**
 * Ids are running numbers: many(30, 38) makes the posts "38" to "67".
 */
const many = (count: number, first = 0) => Array.from({ length: count }, (_, i) => post(`${first + i}`));

test('pages follow each other as sent, and a refresh begins anew', () => {
  const store = createTestStore();
  store.dispatch({ type: legacyActionTypes.USER_INFO, data: ming });
  load(store, many(40), { to: 40, list_sort_type: 2 });
  // The first page ends with "39" and this one begins with "38", so two ids come twice. The
  // expected size of 70, 40 + 30, shows that repeated posts are kept. The sort type falls back to
  // null because this answer names none.
  load(store, many(30, 38), { from: 40, to: 68 });
  expect(square(store).get('recommendList')!.size).toBe(70);
  expect([square(store).get('recommendListTo'), square(store).get('recommendListSortType')]).toEqual([
    68,
    null,
  ]);

  // The answer's `now` is 50: a sort of 49 lies before it and gives set_top_timeout true, while
  // the 51 of the second post gives false.
  const own = {
    poster: { user_id: ming.id },
    sort: 49,
    addon_data: { room_id: '880001', level: 'audio', child_type: 'ktv' },
  };
  // Without a `from` this page replaces the 70 posts, so the two new ones stand at positions 0 and
  // 1.
  load(store, [post('own', own), post('long', { text: '字'.repeat(401), sort: 51 })]);
  const [first, second] = square(store).get('recommendList')!.toArray() as Moment[];
  expect(first).toMatchObject({
    isMaster: true,
    needFold: false,
    set_top_timeout: true,
    feed_data_type: 1,
    now: 50,
  });
  expect(first!.roomInfo).toMatchObject({ room_id: '880001', type: 'ktv' });
  expect(second).toMatchObject({ isMaster: false, needFold: true, set_top_timeout: false });

  // In the follow tab a post counts as concerned even when the server says is_followed false, and
  // without a `now` its pin does not count as timed out.
  load(store, [post('1', { is_followed: false })], { type: 'follow', now: undefined });
  expect(square(store).get('followList')!.get(0)).toMatchObject({ concerned: true, set_top_timeout: false });
});

test('cards with people and topics: follow one, remove one, none without entries', () => {
  const store = createTestStore();
  const people = [
    { user_id: 'u1', is_followed: false },
    { user_id: 'u2', is_followed: true },
  ];
  load(store, [
    post('1', { poster: { user_id: 'u1' } }),
    { _id: 'card', feed_data_type: 2, recommend_user_list: { userItem: people } },
    { _id: 'empty', feed_data_type: 2, recommend_user_list: { userItem: [] } },
    { _id: 'topics', feed_data_type: 3, recommend_subject_list: [{ _id: 's1', name: '时尚' }] },
    { _id: 'none', feed_data_type: 3, recommend_subject_list: [] },
  ]);
  // Relies on the order post, people card, topics card; the two cards without entries must have
  // been dropped on arrival.
  const look = () => {
    const [first, card, topics] = square(store).get('recommendList')!.toArray() as [
      Moment,
      SquareRecommend,
      SquareRecommend,
    ];
    const people = card.data as Iterable<any>;
    return [
      first.concerned,
      [...people].map(({ id, concerned }) => [id, concerned]),
      (topics.data as any).size,
    ];
  };
  expect(square(store).get('recommendList')!.size).toBe(3);

  // The feedId names the card, so both the author's post and the entry in the card change.
  store.dispatch(updateMomentConcernOneStatus({ followId: 'u1', feedId: 'card' }));
  expect(look()).toEqual([
    true,
    [
      ['u1', true],
      ['u2', true],
    ],
    1,
  ]);
  // Without a feedId the post changes back to false, but the entry in the card stays true.
  store.dispatch(updateMomentConcernOneStatus({ followId: 'u1' }));
  expect(look()).toEqual([
    false,
    [
      ['u1', true],
      ['u2', true],
    ],
    1,
  ]);

  store.dispatch(deleteSquareRecommendSubItem({ post_id: 'card', subItemId: 'u1', postType: 2 }));
  // Removing the last topic leaves the card in the list with 0 entries; `look` still finds it at
  // position 2.
  store.dispatch(deleteSquareRecommendSubItem({ post_id: 'topics', subItemId: 's1', postType: 3 }));
  expect(look()).toEqual([false, [['u2', true]], 0]);
});

test('a follow outside of cards leaves those alone that have no id', () => {
  const store = createTestStore();
  // The card arrives without an _id, so comparing absent ids loosely would match it with the
  // feedId null.
  load(store, [{ feed_data_type: 2, recommend_user_list: { userItem: [{ user_id: 'u1' }] } }]);
  const before = store.getState();
  store.dispatch(updateMomentConcernOneStatus({ followId: 'u1', feedId: null }));
  // toBe compares references: an action that hits nothing has to hand back the very same state.
  expect(store.getState()).toBe(before);
});

test('pins and featured marks', () => {
  const store = createTestStore();
  load(store, [post('1', { sort: 1, qc: { by: 'x' } })]);
  const look = () => {
    const { set_top, set_top_timeout, qc } = square(store).get('recommendList')!.get(0) as Moment;
    return [set_top, set_top_timeout, qc];
  };
  // Cancelling a pin leaves set_top_timeout at the true it got on arrival (sort 1 against now 50);
  // pinning again is what sets it to false.
  store.dispatch(cancelFeedSetTop({ post_id: '1' }));
  store.dispatch(updateFeedSetQC({ post_id: '1' }));
  expect(look()).toEqual([0, true, { by: 'x', status: 1 }]);
  store.dispatch(updateFeedSetTop({ post_id: '1', minutes: 5, intop: '1' }));
  store.dispatch(cancelFeedSetQC({ post_id: '1' }));
  expect(look()).toEqual([1, false, { by: 'x', status: -1 }]);
  // The same action also unpins, depending on the text in `intop`.
  store.dispatch(updateFeedSetTop({ post_id: '1', minutes: 5, intop: '0' }));
  expect(look()[0]).toBe(0);
});

test('the tabs: the server sets them, administrators have one more, and the device remembers the last one', () => {
  const store = createTestStore();
  const types = () =>
    square(store)
      .get('squareTabs')
      .map(({ type }) => type)
      .join();
  const config = (data: object) => store.dispatch(success(actionType.UPDATE_SQUARE_CONFIG, data));
  const administrator = (flag: boolean) =>
    store.dispatch({ type: legacyActionTypes.ADMINISTRATOR, administrator: flag });

  administrator(true);
  // Sent twice on purpose: the extra tab must not appear a second time.
  administrator(true);
  expect(types()).toBe('aiRecommend,recommend,newest,follow,goodVoice,video');
  config({ squareTabs: [{ type: 'newest' }, { type: 'treeHole' }], voravu_open: true });
  expect(types()).toBe('aiRecommend,newest,treeHole');
  administrator(false);
  // An empty list of tabs leaves the tabs alone, whereas the absent voravu_open turns the switch
  // back to false.
  config({ squareTabs: [] });
  expect(types()).toBe('newest,treeHole');
  expect(square(store).get('internalTestVoravu')).toBe(false);

  store.dispatch(updateSquareActivityTabIndex('2'));
  expect(square(store).get('activityTab')).toBe(2);
  config({ isNewUser: true, activityTab: 3 });
  // For a new user the tab from the server stays, so the remembered 0 is not taken over.
  store.dispatch(updateSquareActivityTabIndex('0'));
  expect(square(store).get('activityTab')).toBe(3);
});

// A piece that is neither 1 nor 2 is dropped, so '3' leaves no option at all; without a setting
// the built-in order 2, 1 remains.
test.each([
  ['2,1', [2, 1]],
  ['1', [1]],
  ['3', []],
  [undefined, [2, 1]],
])('the sort options of songs for the setting %s', (feed_type_2_sort, expected) => {
  const store = createTestStore();
  store.dispatch(updateAppConfig({ feed: { feed_type_2_sort } }));
  expect(
    square(store)
      .get('feedType2SortArray')
      .map(({ type }) => type),
  ).toEqual(expected);
});

test('ignored posts are kept on the device, until a start finds more than five', async () => {
  const ids = () => DB.get('ignoreRecommendList');
  const time = () => DB.get('ignoreRecommendListLastTime');
  const ignore = (store: TestStore, id: string) =>
    store.dispatch(addIgonreRecommend({ item: Moment(post(id)) }));
  const now = jest.spyOn(Date, 'now').mockReturnValue(1000);

  const store = createTestStore();
  await store.dispatch(initIgonreRecommend());
  expect(square(store).get('ignoreRecommendList')).toEqual(ImmutableSet());
  ignore(store, 'a');
  // The first post was ignored at 1000 and the others at 2000; the saved time is expected to stay
  // 1000.
  now.mockReturnValue(2000);
  for (const id of ['b', 'c', 'd', 'e']) ignore(store, id);
  expect([await ids(), await time()]).toEqual([['a', 'b', 'c', 'd', 'e'], 1000]);

  // A new store stands for the next start of the app: its state is fresh, but the storage still
  // holds the five ids.
  const second = createTestStore();
  await second.dispatch(initIgonreRecommend());
  expect(square(second).get('ignoreRecommendList')!.has('e')).toBe(true);
  // This makes six ids, so the third start empties the list and saves 2000 as the new time.
  ignore(second, 'f');

  const third = createTestStore();
  await third.dispatch(initIgonreRecommend());
  expect(square(third).get('ignoreRecommendList')!.size).toBe(0);
  expect([await ids(), await time()]).toEqual([[], 2000]);

  // A write that fails must not undo the change in memory.
  jest.spyOn(DB, 'put').mockRejectedValue(new Error('disk full'));
  ignore(third, 'g');
  expect(square(third).get('ignoreRecommendList')!.has('g')).toBe(true);
});

test('the next account finds nothing of the one before', () => {
  const store = createTestStore();
  const fresh = store.getState();
  store.dispatch({ type: legacyActionTypes.USER_INFO, data: ming });
  store.dispatch(success(actionType.UPDATE_FEED_M_PERMISSIONS, ['delete_post']));
  store.dispatch(success(actionType.UPDATE_SQUARE_CONFIG, { squareTabs: [{ type: 'newest' }] }));
  load(store, many(2), { type: 'newest' });
  load(store, many(2), { type: 'follow' });
  store.dispatch(
    success(actionType.UPDATE_HOT_MOMENT_LIST, { datas: many(2) }, { others: { pageKey: 'subject1' } }),
  );
  store.dispatch(success(actionType.UPDATE_FANS_LIST, { datas: [{ id: 'u1' }] }));
  store.dispatch(success(actionType.UPDATA_MESSAGE_LIKE_LIST, { datas: [{ _id: 'n1' }] }));
  const tabs = square(store).get('squareTabs');

  store.dispatch({ type: actionType.USER_LOGOUT, payload: {} });
  // The tabs are put into the fresh state before comparing, since they outlast a logout while the
  // other fields changed here do not.
  expect(square(store).equals(fresh.square.set('squareTabs', tabs) as any)).toBe(true);
  for (const key of ['momentCommonList', 'fansList', 'squareMessageLike'] as const) {
    expect(store.getState()[key].equals(fresh[key] as any)).toBe(true);
  }
});
