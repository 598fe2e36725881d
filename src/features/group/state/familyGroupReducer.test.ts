/*
 * Feeds answers to a test store one after another and checks what the family reducer holds after
 * each. The paging test runs one table of steps for both lists, which keep their pages and paging
 * fields apart. Each step builds on the state left by the one before, so their order matters. The
 * ranking test sends sections of mixed types and checks how they are split.
 */
import { createTestStore } from '@/testing';

/**
 * The ids run on from `from`: families(5, 20) gives f20 to f24, so pages need not overlap.
 */
const families = (count: number, from = 0) =>
  Array.from({ length: count }, (_, i) => ({ _id: `f${from + i}`, name: '星河事务所' }));

it.each([
  ['GET_GROUP_LIST_DATA', 'groupList', 'skip', 'limit', 'noMoreData'],
  ['GET_GROUP_ACTIVE_LIST_DATA', 'groupActiveList', 'activeSkip', 'activeLimit', 'activeNoMoreData'],
] as const)('%s: pages through the families', (type, list, skip, limit, end) => {
  const store = createTestStore();
  const state = () => store.getState().familyGroupReducer;
  // A null skip replaces the list, while 0 appends: two families become four. An answer without
  // data changes nothing, and an empty object after a null skip clears the list but keeps the old
  // paging. Four families against a total of 3 are not the end; only the empty page after them is.
  const steps: [asked: number | null, data: object | undefined, held: unknown[]][] = [
    [null, { groups: families(10), total: 25, skip: 0, limit: 10 }, [10, 0, 10, false]],
    [10, { groups: families(10, 10), total: 25, skip: 10, limit: 8 }, [20, 10, 8, false]],
    [20, undefined, [20, 10, 8, false]],
    [20, { groups: families(5, 20), total: 25, skip: 20, limit: 10 }, [25, 20, 10, true]],
    [null, {}, [0, 20, 10, true]],
    [null, { groups: families(2), total: 3, skip: 0, limit: 10 }, [2, 0, 10, false]],
    [0, { groups: families(2), total: 3, skip: 0, limit: 10 }, [4, 0, 10, false]],
    [4, { groups: [], total: 3, skip: 4, limit: 10 }, [4, 4, 10, true]],
  ];
  for (const [asked, data, held] of steps) {
    store.dispatch({ type, payload: { body: { skip: asked } }, response: { code: 1000, data } });
    expect([state()[list].size, state()[skip], state()[limit], state()[end]]).toEqual(held);
  }
});

it('sets the first three families of each ranking apart', () => {
  const store = createTestStore();
  const answer = (data?: unknown) =>
    store.dispatch({ type: 'GET_GROUP_CELEBRITY_LIST_DATA', response: { code: 1000, data } });
  const lists = () => {
    const state = store.getState().familyGroupReducer;
    return [state.groupCelebrityTopList, state.groupCelebrityList, state.groupCelebrityOtherList] as const;
  };
  const users = { type: 'star_users', title: '魅力榜', datas: [{ id: 'u' }] };
  answer([
    { type: 'star_groups', datas: families(5) },
    users,
    { type: 'star_groups' },
    { type: 'banner', datas: families(1) },
    { type: 'star_groups', datas: families(1, 9) },
  ]);
  const [top, others, stars] = lists();
  // Ranks restart in each ranking, so f9 gets 0 although three families stand before it.
  expect(top.map(({ _id, ranking }) => `${_id}:${ranking}`).join()).toBe('f0:0,f1:1,f2:2,f9:0');
  expect(others.map(({ _id }) => _id).join()).toBe('f3,f4');
  expect(stars.toArray()).toEqual([users]);
  answer();
  expect(lists().map(({ size }) => size)).toEqual([0, 0, 0]);
});
