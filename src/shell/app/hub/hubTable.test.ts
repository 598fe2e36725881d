/** Every message that the host knows how to send, as it should be and as it should not. */

import { apiMiddleware } from '@/core/api/middleware/apiMiddleware';
import { userInfo } from '@/socialData/state/userActions';
import { createTestStore, installHost, installHttp, ming, settled } from '@/testing';
import { openSocialData } from '@/testing/socialData';
import { hubTable, openHub } from '.';

Object.assign(globalThis, { location: { search: '', origin: 'http://127.0.0.1:8090' } });
const { examples } =
  require('../../../../dev/host/examples') as typeof import('../../../../dev/host/examples');
const pushed = examples.flatMap((example) => ('action' in example ? [example] : []));

const odd = [null, 0, -1, '', 'x', [null], {}, { a: { b: 1 } }, true];

const refused: unknown[] = [];
process.on('unhandledRejection', (reason) => refused.push(reason));

it('has a ready example for each action', () => {
  const actions = new Set<string>(pushed.map(({ action }) => action));
  expect(Object.keys(hubTable).filter((action) => !actions.has(action))).toEqual([]);
});

describe.each(['a user', 'nobody'])('with %s signed in', (who) => {
  it.each(Object.keys(hubTable))('%s raises nothing, whatever it brings', async (action) => {
    openSocialData();
    installHttp(() => ({ json: { code: 1000, data: null } }));
    const host = installHost();
    const store = createTestStore({}, [apiMiddleware]);
    if (who === 'a user') {
      const token = { access_token: ming.token };
      store.dispatch(userInfo({ ...ming, token, group: { group_id: 'g' } }, true));
    }
    const closeHub = openHub(store);

    const good: any[] = pushed.filter((example) => example.action === action).map(({ params }) => params);
    const spoilt = good.flatMap((params) =>
      Object.keys(params ?? {}).flatMap((field) => odd.map((value) => ({ ...params, [field]: value }))),
    );
    for (const params of [undefined, ...odd, ...good, ...spoilt]) {
      host.push(action as any, params, { needcallback: true });
    }
    await settled();
    closeHub();
    expect(refused.splice(0)).toEqual([]);
  });
});

it.each([
  undefined,
  null,
  {},
  { Data: '' },
  { Data: '{' },
  { Data: 'null' },
  { Data: '[1]' },
  { Data: '{"action":"toString"}' },
])('leaves %j alone', (event) => {
  const host = installHost();
  const store = createTestStore();
  const closeHub = openHub(store);
  host.emit('ReactNativeBridge', event as any);
  closeHub();
  expect([store.actions, host.messages]).toEqual([[], []]);
});
