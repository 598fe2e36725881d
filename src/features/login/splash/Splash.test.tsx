import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { settings } from '@/constants/settings';
import { HOUR } from '@/constants/time';
import { apiMiddleware } from '@/core/api/middleware/apiMiddleware';
import { DB } from '@/core/storage';
import { Provider } from '@/core/store/connect';
import { LauncherTool } from '@/features/login/launcher/LauncherTool';
import type { LauncherConfig } from '@/features/login/launcher/launcherConfig';
import { createTestStore, hua, installHost, installHttp, ming, setPlatform, withoutTimers } from '@/testing';
import { installFiles } from '@/testing/files';
import Splash from './Splash';

jest.mock('@/core/platform/files', () => jest.requireActual('@/core/platform/files.web'));
jest.mock('@/features/login/flow/LoginFace', () => {
  const { Text } = jest.requireActual('react-native');
  return { LoginFace: () => <Text>login face</Text> };
});

const PICTURE = 'https://img.test/spring.jpg';
const DEFAULT = 'https://img.test/default.jpg';

const account = { ...ming, token: { access_token: ming.token }, lc: 'TW' };
const tourist = { ...hua, id: '1700', token: { access_token: settings.defaultAccessToken } };

/** The configured picture, on show from an hour ago until an hour from now. */
const spring = (changes: Partial<LauncherConfig> = {}): LauncherConfig => ({
  launcher_id: 'spring',
  defaultUrl: DEFAULT,
  urls: [{ url: PICTURE, begin_at: Date.now() - HOUR, expire_at: Date.now() + HOUR }],
  ...changes,
});

/** Opens the app's first screen, on the device as the last start left it. */
async function start(params?: { type: string }) {
  const host = installHost();
  const requests = installHttp(() => ({ json: { code: 1000, data: {} } }));
  const store = createTestStore({}, [apiMiddleware]);
  const navigation = { dispatch: jest.fn() };
  render(
    <Provider store={store}>
      <Splash navigation={navigation as any} route={{ params }} />
    </Provider>,
  );
  await pass(1);
  return {
    host,
    store,
    requests: () => requests.map(({ url }) => new URL(url).pathname),
    wentToTabs: () => navigation.dispatch.mock.calls.map(([toTabs]) => toTabs({ key: 'stack' }).payload.name),
    picture: () => store.getState().configReducer.launcherSource!,
    reports: () =>
      host.calls.filter(({ name }) => name === 'uMengReportEvents').map(({ args }) => JSON.parse(args[1])),
  };
}

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const isLogin = () => screen.queryByText('login face') !== null;

beforeEach(async () => {
  jest.useFakeTimers();
  setPlatform('android');
  await AsyncStorage.clear();
  const disk = installFiles();
  for (const address of [PICTURE, DEFAULT]) disk.put(LauncherTool.getPath(address, true));
});
afterEach(() => jest.useRealTimers());

test('the first start shows the built-in picture for two seconds, then the ways to sign in', async () => {
  const { host, picture, reports, store } = await start();
  expect(picture()).toBe(LauncherTool._getDefaultLauncher());
  expect(reports()).toEqual([{ key: 'preview', value: 'default' }]);
  expect(store.getState().countryListReducer.data?.c).toMatch(/^\d+$/);
  await pass(1990);
  expect(isLogin()).toBe(false);
  expect(host.calls.some(({ name }) => name === 'hideLaunchScreen')).toBe(true);
  await pass(10);
  expect(isLogin()).toBe(true);
  expect(host.sent('ACTION_REPORT_EVENT')).toEqual([
    { event: 'app_first_install', properties: {} },
    { event: 'show_login_page', properties: { page: 'App启动页' } },
  ]);
  screen.unmount();

  const second = await start();
  await pass(2000);
  expect(second.host.sent('ACTION_REPORT_EVENT')).toHaveLength(1);
});

test('an account of the last run goes on to the tabs, with its data loading', async () => {
  await DB.multiSet([
    ['userInfo', account],
    ['country_data', { c: '60' }],
    ['tourist_config', { noviceCount: 3 }],
    ['LOCAL_FEEDBACK_MAP', { [ming.id]: { message: 'hello' } }],
  ]);
  const { host, store, requests, wentToTabs } = await start();
  expect(store.getState().userInfoReducer).toMatchObject({
    data: account,
    isTourist: false,
    isNewUser: false,
  });
  expect(store.getState().countryListReducer.data).toEqual({ c: '60' });
  expect(store.getState().configReducer).toMatchObject({ location: 'TW', enter_novice_count: 3 });
  expect(store.actions.some(({ type }) => type === 'GET_NEW_FEEDBACK')).toBe(true);
  expect(requests()).toEqual(['/app_style_operator/getAppStyle', '/config/home']);
  expect(host.calls.find(({ name }) => name === 'syncLoginInfo')?.args[0]).toContain(ming.id);
  expect(wentToTabs()).toEqual([]);
  await pass(2000);
  expect(wentToTabs()).toEqual(['BottomTabScreen']);
  expect(isLogin()).toBe(false);
});

test('the user is signed in under a page of the host, too, where Android runs no timers', async () => {
  await DB.put('userInfo', account);
  const { store } = await withoutTimers(start);
  expect(store.getState().userInfoReducer.data).toMatchObject(account);
});

test('a stored conversation that makes no sense does not keep its user out', async () => {
  await DB.multiSet([
    ['userInfo', account],
    ['LOCAL_FEEDBACK_MAP', { [ming.id]: 'text' }],
  ]);
  const { wentToTabs } = await start();
  await pass(2000);
  expect(wentToTabs()).toEqual(['BottomTabScreen']);
});

test('a tourist goes on too, without asking the service', async () => {
  await DB.put('userInfo', tourist);
  const { store, requests, wentToTabs } = await start();
  await pass(2000);
  expect(store.getState().userInfoReducer).toMatchObject({ isTourist: true, data: { id: tourist.id } });
  expect(requests()).toEqual([]);
  expect(wentToTabs()).toEqual(['BottomTabScreen']);
});

test('skip, tapped at once and twice, leaves once and with the user', async () => {
  await DB.multiSet([
    ['userInfo', account],
    ['LAUNCHER_CONFIG', spring({ is_jump: true })],
  ]);
  const { wentToTabs } = await start();
  fireEvent.press(screen.getByText('跳过'));
  fireEvent.press(screen.getByText('跳过'));
  await pass(5000);
  expect(wentToTabs()).toEqual(['BottomTabScreen']);
});

test('a tap on the configured picture leaves for its link', async () => {
  const activity = { url: 'action=showUserInfo', begin_at: 0, expire_at: Date.now() + HOUR };
  await DB.put('LAUNCHER_CONFIG', spring({ activity, show_at: 3000 }));
  const { store, picture, reports } = await start();
  expect(picture()).toMatchObject({ uri: expect.stringMatching(/^blob:/) });
  fireEvent.press(screen.getByTestId('launch-image'));
  await pass(1);
  expect(isLogin()).toBe(true);
  // It waits for a home screen.
  expect(store.getState().configReducer.handleNotifyData?.url).toBe(activity.url);
  expect(reports()).toEqual([
    { key: 'preview', value: 'spring' },
    { key: 'click', value: 'spring' },
  ]);
});

test.each<[string, Partial<LauncherConfig>]>([
  ['has run out', { urls: [{ url: PICTURE, begin_at: 0, expire_at: 1 }] }],
  ['has no address', { urls: [{ begin_at: 0 }] }],
  ['is not on the device', { urls: [{ url: 'https://img.test/new.jpg', begin_at: 0, expire_at: 9e15 }] }],
])('where the configured picture %s, the default one stands in and opens nothing', async (_why, changes) => {
  const activity = { url: 'action=showUserInfo', begin_at: 0, expire_at: 9e15 };
  await DB.put('LAUNCHER_CONFIG', spring({ activity, ...changes }));
  const { store, picture } = await start();
  expect(picture()).toMatchObject({ uri: expect.stringMatching(/^blob:/) });
  expect(store.getState().configReducer.defaultLauncherSource).toBe(picture());
  fireEvent.press(screen.getByTestId('launch-image'));
  await pass(100);
  expect(isLogin()).toBe(false);
});

test.each([
  ['fails', () => Promise.reject(new Error('disk'))],
  ['never answers', () => new Promise(() => {})],
])('a device whose store %s still gets to the login face', async (_how, answer) => {
  const reading = jest.spyOn(DB, 'multiGet').mockImplementation(answer as any);
  const { host, picture } = await start();
  await pass(8000);
  reading.mockRestore();
  expect(picture()).toBe(LauncherTool._getDefaultLauncher());
  expect(host.calls.some(({ name }) => name === 'hideLaunchScreen')).toBe(true);
  expect(isLogin()).toBe(true);
});

test('broken entries of the store count as missing', async () => {
  await AsyncStorage.multiSet([
    ['userInfo', '{"id":'],
    ['LAUNCHER_CONFIG', '"text"'],
    ['HOST_URL', '{"host":"https://dev.test"}'],
  ]);
  await start();
  await pass(2000);
  expect(isLogin()).toBe(true);
  expect(screen.getByText('Developer')).toBeTruthy();
});

test('after a sign-out the ways to sign in are there at once, and nobody is restored', async () => {
  await DB.multiSet([
    ['userInfo', account],
    ['LAUNCHER_CONFIG', spring({ is_jump: true })],
  ]);
  const { host, store, wentToTabs } = await start({ type: 'USER_LOGOUT' });
  expect(isLogin()).toBe(true);
  expect(screen.queryByText('跳过')).toBeNull();
  await pass(1000);
  expect(host.sent('ACTION_REPORT_EVENT')).toEqual([
    { event: 'show_login_page', properties: { page: 'App启动页' } },
  ]);
  await pass(5000);
  expect(store.getState().userInfoReducer.data).toBeNull();
  expect(wentToTabs()).toEqual([]);
});

test('a screen that has closed starts nothing any more', async () => {
  await DB.put('userInfo', tourist);
  const { wentToTabs } = await start();
  screen.unmount();
  await pass(5000);
  expect(wentToTabs()).toEqual([]);
});
