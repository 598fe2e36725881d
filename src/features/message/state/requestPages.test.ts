import { askForUser } from '@/core/api/askForUser';
import { type HttpReply, installHost, ok, settled } from '@/testing';
import { seeded } from '@/testing/random';
import { signedInStore } from '@/testing/requests';
import { createPager } from '@/ui/list/pager';
import { refuseFriendRequest } from './friendRequestActions';
import { newestRequests, requestPages } from './requestPages';

const SIZE = 5;

test.each([4, 7, 9])(
  'whatever is refused or comes in while pages load, all requests stay within reach (%d)',
  async (seed) => {
    installHost();
    const random = seeded(seed);
    let count = 17;
    const asking = Array.from({ length: count }, (_, at) => `user ${at}`);
    const waiting: (() => void)[] = [];
    const { dispatch, getState } = signedInStore(({ url }) => {
      const page = Number(new URL(url).searchParams.get('page'));
      const list = asking.slice(page * SIZE, (page + 1) * SIZE).map((id) => ({ id, status: 'pending' }));
      const reply = ok({ list, page, total_page: Math.ceil(asking.length / SIZE) });
      return new Promise<HttpReply>((resolve) => waiting.push(() => resolve(reply)));
    });
    const source = requestPages(dispatch, () => {});
    const pager = createPager({ dispatch, getState }, () => source);
    const held = () => getState().friendRequest.requetList.map(({ id }) => id);
    const answer = async () => {
      await settled();
      waiting.shift()?.();
      await settled();
    };
    pager.start();
    await answer();

    const steps = [
      pager.controls.loadMore,
      pager.controls.loadMore,
      answer,
      answer,
      () => {
        const id = held().get(random(held().size || 1));
        if (!id) return;
        if (asking.includes(id)) asking.splice(asking.indexOf(id), 1);
        dispatch(refuseFriendRequest({ id }));
      },
      () => {
        count += 1;
        asking.unshift(`user ${count}`);
        dispatch(askForUser(newestRequests(getState())));
      },
    ];
    for (let step = 0; step < 60; step += 1) await steps[random(steps.length)]!();
    while (waiting.length > 0) await answer();
    // The list tells its own end; a bound keeps a fault from running for ever.
    for (let page = 0; page < 20 && !pager.getStatus().ended && source.next!(getState()); page += 1) {
      pager.controls.loadMore();
      await answer();
    }
    expect([...held()]).toEqual(expect.arrayContaining(asking));
    expect(new Set(held()).size).toBe(held().size);
  },
);
