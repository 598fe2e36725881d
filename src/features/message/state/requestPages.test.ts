/*
 * Tests how the paged list of friend requests copes with refusals, newcomers and late answers. A
 * small server keeps the list `asking` and holds back each reply until `answer` lets the oldest
 * go, so a test decides what happens between question and answer. The pager, its source and
 * `loadFriendRequests` all work on one store. The tests then compare what the store holds with
 * what the server still has.
 */
import { type HttpReply, installHost, ok, settled } from '@/testing';
import { seeded } from '@/testing/random';
import { signedInStore } from '@/testing/requests';
import { createPager } from '@/ui/list/pager';
import { refuseFriendRequest, updateriendRequestServerTime } from './friendRequestActions';
import { loadFriendRequests } from './loadFriendRequests';
import { requestPages } from './requestPages';

const SIZE = 5;

/** Opens the first page of 17 requests. Each later answer holds the list of when it was asked for. */
async function openRequests() {
  installHost();
  // With 5 to a page, 17 requests fill four pages: three full ones and a last one of two.
  const asking = Array.from({ length: 17 }, (_, at) => `user ${at}`);
  const waiting: (() => void)[] = [];
  const { dispatch, getState } = signedInStore(({ url }) => {
    const page = Number(new URL(url).searchParams.get('page'));
    const list = asking.slice(page * SIZE, (page + 1) * SIZE).map((id) => ({ id, status: 'pending' }));
    const reply = ok({ list, page, total_page: Math.ceil(asking.length / SIZE) });
    return new Promise<HttpReply>((resolve) => waiting.push(() => resolve(reply)));
  });
  const source = requestPages(dispatch, () => {});
  const pager = createPager({ dispatch, getState }, () => source);
  const answer = async () => {
    // The request is sent only after some asynchronous work, so it must first have time to join
    // `waiting`. With nothing waiting, the call does no harm.
    await settled();
    waiting.shift()?.();
    await settled();
  };
  const refuse = (id: string) => {
    // The server forgets the request too, which moves the later ones up across the page borders.
    if (asking.includes(id)) asking.splice(asking.indexOf(id), 1);
    dispatch(refuseFriendRequest({ id }));
  };
  pager.start();
  await answer();
  return {
    ...pager,
    asking,
    waiting,
    answer,
    refuse,
    held: () => getState().friendRequest.requetList.map(({ id }) => id),
    // More can be loaded while the pager has not ended and its source still names a next page.
    mayGoOn: () => !pager.getStatus().ended && source.next!(getState()) !== null,
    tellNewest: () => dispatch(loadFriendRequests()),
    markSeen: () => dispatch(updateriendRequestServerTime({ serverTime: 500, resetCount: true })),
  };
}

test.each([4, 7, 9])(
  'whatever is refused or comes in while pages load, all requests stay within reach (%d)',
  async (seed) => {
    const { controls, asking, waiting, answer, refuse, held, mayGoOn, tellNewest } = await openRequests();
    const random = seeded(seed);
    let count = asking.length;
    const steps = [
      controls.refresh,
      controls.loadMore,
      controls.loadMore,
      answer,
      answer,
      () => {
        const id = held().get(random(held().size || 1));
        if (id) refuse(id);
      },
      () => {
        count += 1;
        // Newcomers start at "user 18", clear of the first ids, which run from 0 to 16.
        asking.unshift(`user ${count}`);
        tellNewest();
      },
    ];
    for (let step = 0; step < 60; step += 1) await steps[random(steps.length)]!();
    // Answers still held back are let through first, as they may lead to further requests.
    while (waiting.length > 0) await answer();
    // The list tells its own end; a bound keeps a fault from running for ever.
    for (let page = 0; page < 20 && mayGoOn(); page += 1) {
      controls.loadMore();
      await answer();
    }
    // Sorting leaves the order out of the comparison, but a request held twice or lost still fails
    // it.
    expect([...held()].sort()).toEqual([...asking].sort());
  },
);

test('a request that is refused during a refresh does not come back with it', async () => {
  const { controls, getStatus, answer, refuse, held } = await openRequests();
  controls.refresh();
  await settled();
  refuse('user 2');
  await answer();
  // The first answer was put together while user 2 was still asking. It is not taken, and the
  // refresh goes on with a second request.
  expect([held().includes('user 2'), getStatus().refreshing]).toEqual([false, true]);
  await answer();
  expect([[...held()], getStatus().refreshing]).toEqual([
    ['user 0', 'user 1', 'user 3', 'user 4', 'user 5'],
    false,
  ]);
});

test.each([
  ['far down', 'user 12', 15],
  ['at the end of the first page', 'user 4', 15],
])('somebody %s who asks again moves up, and the pages loaded so far stay', async (_where, id, count) => {
  const { controls, asking, answer, held, tellNewest } = await openRequests();
  for (let page = 0; page < 2; page += 1) {
    controls.loadMore();
    await answer();
  }
  // The server moves the request to its front, so its first page becomes this one followed by
  // users 0 to 3. User 4 may drop off that page, yet must stay held.
  asking.splice(asking.indexOf(id), 1);
  asking.unshift(id);
  tellNewest();
  await answer();
  // Equal sizes of list and set show that the one who moved up is not held twice.
  expect([held().first(), held().size, held().toSet().size]).toEqual([id, count, count]);
});

test('whoever looks at the requests while they are counted has seen them', async () => {
  const { waiting, answer, tellNewest, markSeen } = await openRequests();
  tellNewest();
  await settled();
  markSeen();
  await answer();
  // The count was asked for with the older time mark, so its answer is dropped. The one request
  // waiting now is the repeated question.
  expect(waiting).toHaveLength(1);
});
