/*
 * Feeds server answers to a test store and checks the three watched room lists and the expert
 * players. The cases cover how pages add up, which answers leave a list untouched, how start times
 * are shown and what a sign-out clears.
 */
import { createTestStore } from '@/testing';

const now = Date.UTC(2026, 3, 1, 12);
/**
 * `asked` is the page in the request, which decides between adding and replacing; the page number
 * in the answer is just stored. Undefined counts as a first page.
 */
const page = (type: string, asked: number | undefined, data?: object) => ({
  type,
  payload: { body: { page: asked, limit: 6 } },
  response: { code: 1000, data },
});
const room = (room_id: string, fields: object = {}) => ({ room_id, min_level: 3, ...fields });

const ids = (list: { map: (get: (room: any) => string) => Iterable<string> }) => [
  ...list.map(({ room_id }) => room_id),
];

// The second page repeats room 2 from the first and has room 3 twice. Flying chess drops both
// repeats; the other lists keep them.
it.each([
  ['UPDATE_HIG_RECOMMEND_ROOM_LIST', 'recommendRoomData', ['1', '2', '2', '3', '3']],
  ['UPDATE_OBSERVER_ROOM_LIST', 'observerRoomData', ['1', '2', '2', '3', '3']],
  ['UPDATE_OBSERVER_FLYING_ROOM_LIST', 'observerFlyingRoomData', ['1', '2', '3']],
] as const)('%s: pages follow each other, a first page begins anew', (type, field, both) => {
  const store = createTestStore();
  const held = () => store.getState().watchOthers[field];
  store.dispatch(page(type, undefined, { page: 1, pages: 2, rooms: [room('1'), room('2')] }));
  store.dispatch(page(type, 2, { page: 2, pages: 2, total: 5, rooms: [room('2'), room('3'), room('3')] }));
  expect(ids(held().dataList)).toEqual(both);
  expect(held()).toMatchObject({ page: 2, pages: 2, total: 5, limit: null });

  // Compared by identity: neither an answer without data nor a sign-out may build a new list
  // object.
  const before = held();
  store.dispatch(page(type, 1));
  expect(held()).toBe(before);
  store.dispatch({ type: 'USER_LOGOUT' });
  expect(held()).toBe(before);
  // A first page without rooms is still an answer, so it empties the list.
  store.dispatch(page(type, 1, { page: 1, pages: 1 }));
  expect([held().dataList.size, held().pages]).toEqual([0, 1]);
});

it('tells how long ago a game started, for flying chess only when', () => {
  // The clock is frozen at `now`, so the elapsed times come out the same in every run.
  jest.useFakeTimers({ now });
  const store = createTestStore();
  // The first room has no start time and counts as waiting. 200,000 ms is 3 minutes 20 seconds and
  // shows as 3 minutes; 4,000,000 ms is about 66 minutes and shows as 1 hour.
  const rooms = [undefined, 100_000, 200_000, 4_000_000].map((passed, i) =>
    room(String(i), { start_time: passed && now - passed, users: [{ id: 'u', name: '小明', age: 20 }] }),
  );
  store.dispatch(page('UPDATE_OBSERVER_ROOM_LIST', 1, { rooms }));
  store.dispatch(page('UPDATE_OBSERVER_FLYING_ROOM_LIST', 1, { rooms }));
  const { observerRoomData, observerFlyingRoomData } = store.getState().watchOthers;
  expect(observerRoomData.dataList.map(({ startTime }) => startTime).toArray()).toEqual([
    '准备中',
    '刚刚',
    '3分钟前',
    '1小时前',
  ]);
  expect(
    observerFlyingRoomData.dataList
      .map(({ startTime }) => startTime)
      .take(2)
      .toArray(),
  ).toEqual([null, now - 100_000]);
  // User fields the server leaves out come out as null, the record's default.
  expect(observerRoomData.dataList.first()?.users[0]).toMatchObject({ id: 'u', name: '小明', avatar: null });
  jest.useRealTimers();
});

it('forgets the expert players at sign-out', () => {
  const store = createTestStore();
  store.dispatch({ type: 'recommends_wolf_user_data', response: { data: { users: [{ id: '1' }] } } });
  expect(store.getState().recommendUserReducer.wolfData?.users).toHaveLength(1);
  store.dispatch({ type: 'USER_LOGOUT' });
  expect(store.getState().recommendUserReducer.wolfData).toBeNull();
});
