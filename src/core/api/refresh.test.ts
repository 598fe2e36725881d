import { actionType } from '@/constants/actionTypes';
import { perfReporter } from '@/core/perf/perfReporter';
import { beginSignIn } from '@/core/store/signIn';
import { changeRNViewAppearStatus } from '@/core/store/state/appActions';
import { type HttpReply, installHost, ok } from '@/testing';
import { madeUp, signedInStore } from '@/testing/requests';
import { loadMissing, refresh, refreshFrom } from './refresh';

beforeEach(() => {
  installHost();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const busy = { status: 503, json: { code: 500, message: 'busy' } };
const soon = () => jest.advanceTimersByTimeAsync(50);

function start(reply: () => HttpReply | Promise<HttpReply>) {
  const store = signedInStore(reply);
  const heard: unknown[] = [];
  const success = ({ data }: { data: unknown }) => heard.push(data);
  const load = (api = '/pet') => store.dispatch(refresh(api, madeUp({ api, success })));
  return { ...store, load, heard };
}

test('a hundred announcements cost two requests, and the newest answer comes last', async () => {
  const answers: ((reply: HttpReply) => void)[] = [];
  const { calls, heard, load } = start(() => new Promise((resolve) => answers.push(resolve)));
  for (let count = 0; count < 100; count += 1) load();
  await soon();
  expect(calls).toHaveLength(1);
  answers[0]?.(ok('old'));
  await soon();
  answers[1]?.(ok('new'));
  await soon();
  expect([calls.length, heard]).toEqual([2, ['old', 'new']]);
});

test('telemetry names it by the action that its answer becomes', async () => {
  const track = jest.spyOn(perfReporter, 'trackApiRequest');
  const { dispatch } = start(() => ok());
  dispatch(refresh('/pet', madeUp({ api: '/pet', success: 'GOT_PET' })));
  await soon();
  expect(track.mock.calls).toMatchObject([[{ requestName: 'GOT_PET', actionType: 'GOT_PET' }]]);
});

test('what finds no network is asked for once at each return, in turn, until the service answers', async () => {
  let reply: HttpReply = 'offline';
  const { calls, dispatch, heard, load } = start(() => reply);
  const returns = async () => {
    calls.splice(0);
    dispatch(loadMissing());
    const atOnce = calls.length;
    await jest.advanceTimersByTimeAsync(10_000);
    return [atOnce, calls.length];
  };
  for (const api of ['/pet', '/rights', '/pet']) load(api);
  await soon();
  expect(await returns()).toEqual([0, 2]);
  reply = { json: { code: 1001, message: 'refused' } };
  expect(await returns()).toEqual([0, 2]);
  reply = ok('late');
  expect(await returns()).toEqual([0, 0]);
  expect(heard).toEqual([]);
});

test('under a page of the host, where Android runs no timers, it is asked for at once', async () => {
  const { calls, dispatch, load } = start(() => 'offline');
  for (const api of ['/pet', '/rights']) load(api);
  await soon();
  calls.splice(0);
  dispatch(changeRNViewAppearStatus(false));
  dispatch(loadMissing());
  await jest.advanceTimersByTimeAsync(0);
  expect(calls).toHaveLength(2);
});

test('a request that notices only after the return that the network went is sent again', async () => {
  const answers: ((reply: HttpReply) => void)[] = [];
  const { calls, dispatch, heard, load } = start(() => new Promise((resolve) => answers.push(resolve)));
  load();
  await soon();
  dispatch(loadMissing());
  answers[0]?.('offline');
  await soon();
  answers[1]?.(ok('pet'));
  await soon();
  expect([calls.length, heard]).toEqual([2, ['pet']]);
});

test('a request that hangs holds the next one up for 5 seconds, and its old answer replaces nothing', async () => {
  const answers: ((reply: HttpReply) => void)[] = [];
  const { calls, heard, load } = start(() => new Promise((resolve) => answers.push(resolve)));
  load();
  load();
  await jest.advanceTimersByTimeAsync(4900);
  expect(calls).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(200);
  expect(calls).toHaveLength(2);
  answers[1]?.(ok('new'));
  await soon();
  answers[0]?.(ok('old'));
  await soon();
  expect(heard).toEqual(['new']);
});

test('a newer request that fails keeps no older answer away, and is still made up for', async () => {
  const answers: ((reply: HttpReply) => void)[] = [];
  const { calls, dispatch, heard } = start(() => new Promise((resolve) => answers.push(resolve)));
  const ask = () => dispatch(refreshFrom('/config', (code, _message, data) => heard.push(data ?? code)));
  ask();
  ask();
  await jest.advanceTimersByTimeAsync(5100);
  answers[1]?.(busy);
  await soon();
  answers[0]?.(ok('old'));
  await soon();
  dispatch(loadMissing());
  await soon();
  expect([calls.length, heard]).toEqual([3, [500, 'old']]);
});

test('a count is asked for again when the user has read something since the question', async () => {
  const answers: ((reply: HttpReply) => void)[] = [];
  const store = start(() => new Promise((resolve) => answers.push(resolve)));
  let unread = 1;
  const success = ({ data }: { data: unknown }) => store.heard.push(data);
  store.dispatch(refresh('/unread', madeUp({ api: '/unread', success }), () => unread));
  await soon();
  unread = 0;
  answers[0]?.(ok('one'));
  await soon();
  answers[1]?.(ok('none'));
  await soon();
  expect([store.calls.length, store.heard]).toEqual([2, ['none']]);
});

test('a server that is down has not answered, also when it says so in JSON', async () => {
  const { calls, dispatch, load } = start(() => busy);
  dispatch(refreshFrom('/config', () => {}));
  load();
  await soon();
  dispatch(loadMissing());
  await jest.advanceTimersByTimeAsync(1000);
  expect(calls).toHaveLength(4);
});

const departures = [
  ['signed out', (store: ReturnType<typeof start>) => store.dispatch({ type: actionType.USER_LOGOUT })],
  ['changed accounts', () => beginSignIn()],
] as const;

test.each(departures)('nothing is asked for a user who has %s', async (_how, leave) => {
  const store = start(() => 'offline');
  store.load();
  store.load();
  await soon();
  leave(store);
  store.dispatch(loadMissing());
  await jest.advanceTimersByTimeAsync(10_000);
  expect(store.calls).toHaveLength(2);
});

test.each(departures)('no late answer reaches the store once the user has %s', async (_how, leave) => {
  const answers: ((reply: HttpReply) => void)[] = [];
  const store = start(() => new Promise((resolve) => answers.push(resolve)));
  const ask = () => store.dispatch(refreshFrom('/config', (_code, _message, data) => store.heard.push(data)));
  ask();
  leave(store);
  ask();
  answers[0]?.(ok('for the former user'));
  await soon();
  answers[1]?.(ok('new'));
  await soon();
  expect(store.heard).toEqual(['new']);
});
