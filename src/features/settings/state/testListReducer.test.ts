import { createTestStore } from '@/testing';

it('pages through topics and counts a post more', () => {
  const store = createTestStore();
  const held = () => store.getState().testList;
  const ask = (skip: number | null, data?: object) =>
    store.dispatch({ type: 'UPDATE_TEST_LIST', payload: { body: { skip } }, response: { code: 1000, data } });

  ask(null, {
    datas: [
      { _id: 'a', name: '音乐', tags: 1 },
      { _id: 'b', posts: { count: 4, seen: 1 } },
    ],
    total: 3,
    skip: 0,
  });
  expect([held().testItems.size, held().noMoreData]).toEqual([2, false]);
  ask(2, { datas: [{ _id: 'c' }], total: 3, skip: 2, limit: 2 });
  expect(held()).toMatchObject({ skip: 2, limit: 2, noMoreData: true });

  for (const id of ['a', 'b', 'z']) store.dispatch({ type: 'UPDATE_TEST_DATA_COUNT', payload: { id } });
  expect(
    held()
      .testItems.map(({ id, posts }) => [id, posts])
      .toArray(),
  ).toEqual([
    ['a', { count: 1 }],
    ['b', { count: 5 }],
    ['c', null],
  ]);
  ask(3);
  expect(held().testItems.size).toBe(3);
  ask(null);
  expect([held().testItems.size, held().noMoreData]).toEqual([0, true]);
});
