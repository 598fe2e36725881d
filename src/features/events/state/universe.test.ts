/*
 * Drives the planet and gift reducers through a test store, mostly with simulated answers, and
 * reads the slices back. Besides the values, several tests compare by reference with `toBe`, since
 * handlers must return the same object when nothing has changed. The last test sends odd answers
 * straight to both reducers.
 */
import { actionType, newActionTypes as types } from '@/constants/actionTypes';
import { createTestStore } from '@/testing';
import { sendOddAnswers } from '@/testing/oddAnswers';
import { success } from '@/testing/posts';
import { eUniverseReducer } from './eUniverseReducer';
import { updateGiftSliderActiveIndex } from './giftRankActions';
import { rankReducer } from './rankReducer';
import { resetPlanetBox, updateCanJoinStatus } from './universeActions';

let store: ReturnType<typeof createTestStore>;
// A fresh store for each test keeps planets and records from leaking into the next one.
beforeEach(() => {
  store = createTestStore();
});
const now = () => store.getState().eUniverse;
/**
 * `request` carries what the reducers read back from the request, such as `body` or `others`.
 */
const take = (type: string, data?: unknown, request: object = {}) =>
  store.dispatch(success(type, data, request));

// Planets with owners all get a place, and others fill the sphere up to 60. Of 100 planets with 10
// owned, 50 free ones join them; with 65 owned out of 80, all 65 stay and no free one is added.
test.each([
  [100, 10, 60],
  [70, 70, 70],
  [80, 65, 65],
  [5, 0, 5],
])('of %i planets, %i with owners, the sphere gets %i in their order', (count, owned, shown) => {
  // The owned planets stand at the end, so merely taking the first 60 would lose them. The ids are
  // the positions in the list, which makes the order easy to check.
  const list = Array.from({ length: count }, (_, i) => ({
    owner_infos: i >= count - owned ? [{ name: '小明' }] : [],
    star_info: { _id: i, name: 'outer', info: { name: `星${i}`, url: 'p.png' } },
  }));
  take(types.ACTION_UPDATE_UNIVERSE_PLANETS, { list, galaxy_ids: ['g'] });
  const { planets } = now();
  const numbers = planets.map(({ _id }) => Number(_id)).toArray();
  expect([planets.size, planets.filter(({ owner_infos }) => owner_infos!.length > 0).size]).toEqual([
    shown,
    owned,
  ]);
  expect(numbers).toEqual([...numbers].sort((a, b) => a - b));
  // The name inside `info` must win over the outer one.
  expect(planets.get(0)!.name).toBe(`星${numbers[0]}`);
  // An answer without a list must leave the very same planets in place.
  take(types.ACTION_UPDATE_UNIVERSE_PLANETS, {});
  expect(now().planets).toBe(planets);
});

test('the user opens a planet, explores it and asks to live there', () => {
  // Closing a box while no planet is open must not create one.
  store.dispatch(resetPlanetBox());
  expect(now().onTapPlanetInfo).toBeNull();
  const info = { star_info: { _id: 'mars' } };
  take(types.ACTION_GET_PLANET_INFO, { info, remainder_explore_count: 3, can_join_status: 0 });
  // This request names no planet, so the box has no source and closing it counts for the open
  // planet.
  take(types.ACTION_GET_PLANET_BOX, { lv: 2, remainder_explore_count: 2 });
  expect(now()).toMatchObject({
    planetBox: { lv: 2, visible: true },
    remainderExploreCount: 2,
    canJoinStatus: 0,
  });
  store.dispatch(resetPlanetBox());
  expect(now()).toMatchObject({ planetBox: null, onTapPlanetInfo: { _id: 'mars', is_explore: true } });
  store.dispatch(updateCanJoinStatus({ can_join_status: 4 }));
  // An action without a response clears the open planet only; status 4 and the 2 treasures left
  // remain.
  store.dispatch({ type: types.ACTION_GET_PLANET_INFO });
  expect(now()).toMatchObject({ onTapPlanetInfo: null, canJoinStatus: 4, remainderExploreCount: 2 });
});

test('residents are kept by planet, their names by user; a request goes once it is decided', () => {
  const people = (galaxy_id: string, list?: object[]) =>
    take(types.ACTION_GET_PLANET_JOIN_LIST, { list }, { body: { galaxy_id } });
  people('mars', [{ user_id: 'u' }]);
  // No list at all still gives 'venus' an entry, an empty one.
  people('venus');
  expect(
    now()
      .starJoinListMap.map((list) => list.size)
      .toObject(),
  ).toEqual({ mars: 1, venus: 0 });
  take(types.ACTION_GET_PLANET_JOIN_USER_LIST, { users: [{ _id: 'u', name: '阿花' }] });
  take(types.ACTION_GET_PLANET_JOIN_USER_LIST, { users: [{ _id: 'v', name: '小明' }] });
  expect(
    now()
      .starJoinUserMap.map(({ name }) => name)
      .toObject(),
  ).toEqual({ u: '阿花', v: '小明' });

  take(types.ACTION_GET_PLANET_JOIN_REQUEST_LIST, { list: [{ _id: 'a' }, { _id: 'b' }] });
  const decide = (remove_id: string) =>
    take(types.ACTION_REMOVE_PLANET_JOIN_REQUEST, {}, { others: { remove_id } });
  decide('a');
  const before = now();
  expect(before.joinRequestList.size).toBe(1);
  // Deciding the same request twice must not produce a new state.
  decide('a');
  expect(now()).toBe(before);
});

test('the history shows a year and a day where they first come, over all pages', () => {
  // Months count from 0 in `Date`, hence `month - 1`. The `owner_time` in `star_info` is 1
  // everywhere, so the expected years and days can only come from `record_info`.
  const record = (year: number, month: number, day: number) => ({
    star_info: { name: '火星', owner_time: 1 },
    record_info: { owner_time: new Date(year, month - 1, day, 9).getTime() },
  });
  // `skip` appears twice: the one in the body decides between replacing and adding, and the one in
  // the data is stored.
  const load = (skip: number, list?: object[]) =>
    take(types.ACTION_GET_UNIVERSE_RECORD, { list, total: 4, limit: 2, skip }, { body: { skip } });
  load(0, [record(2024, 5, 3), record(2024, 5, 1)]);
  expect(now().universeRecordNoMore).toBe(false);
  // The second page opens with a new year, so both flags are set; its second record has the same
  // day, so neither is.
  load(2, [record(2023, 5, 3), record(2023, 5, 3)]);
  expect(
    now()
      .universeRecord.map(({ showYear, showDate }) => [showYear, showDate])
      .toArray(),
  ).toEqual([
    [true, true],
    [false, true],
    [true, true],
    [false, false],
  ]);
  expect(now()).toMatchObject({ universeRecordNoMore: true, universeRecordSkip: 2, universeRecordLimit: 2 });
  // An empty first page keeps the four records, and `myRecord` was never touched.
  load(0);
  expect([now().universeRecord.size, now().universeRecordNoMore, now().myRecord.size]).toEqual([4, true, 0]);
  store.dispatch({ type: actionType.USER_LOGOUT });
  expect(now()).toBe(eUniverseReducer(undefined, { type: '' }));
});

test('the collectors of gifts add up over the groups and outlast the sign-out', () => {
  const rank = () => store.getState().rank;
  take(types.ACTION_UPDATE_GIFT_GROUPS, [{ group: 'group_1' }, { group: 'group_2' }]);
  take(types.ACTION_UPDATE_GIFT_GROUP_INFO, [{ _id: 'rocket', users: [] }, { _id: 'whale' }]);
  take(types.ACTION_UPDATE_GIFT_GROUP_INFO, [{ _id: 'rocket', users: [{ name: '小明' }] }]);
  store.dispatch(updateGiftSliderActiveIndex({ index: 2 }));
  const before = rank();
  // Answers without data and the sign-out must all leave the same state object.
  take(types.ACTION_UPDATE_GIFT_GROUPS);
  take(types.ACTION_UPDATE_GIFT_GROUP_INFO);
  store.dispatch({ type: actionType.USER_LOGOUT });
  expect(rank()).toBe(before);
  expect([rank().giftGroups.size, rank().rankGiftInfo.size, rank().giftSliderActiveIndex]).toEqual([2, 2, 2]);
  // The later 'rocket' entry has replaced the one without users, while 'whale' is still counted
  // above.
  expect(rank().rankGiftInfo.get('rocket')!.users).toHaveLength(1);
});

test('whatever the server answers, nothing breaks', () => {
  // Skip 0 and a planet id let the odd answers get past the check for a missing id and into the
  // code that stores them.
  const request = { skip: 0, galaxy_id: 'g' };
  sendOddAnswers(eUniverseReducer, ['list', 'users', 'galaxy_ids'], [{}, request]);
  sendOddAnswers(rankReducer, ['data']);
});
