import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, render, screen } from '@testing-library/react-native';
import { type ComponentType, useEffect, useLayoutEffect, useState } from 'react';
import { Text } from 'react-native';
import { legacyStorageKeys } from '@/constants/storageKeys';
import { onHostEvent, raiseHostEvent, reportStartStep } from '@/core/platform/host';
import type { LaunchProps } from '@/core/platform/hostTypes';
import { DB } from '@/core/storage';
import { Provider } from '@/core/store/connect';
import { LauncherTool } from '@/features/login/launcher/LauncherTool';
import Splash from '@/features/login/splash/Splash';
import { FailedScreen } from '@/shell/navigation/FailedScreen';
import { isSignedIn } from '@/socialData/state/selectors';
import { createTestStore, installHost, installHttp, ming, ok, type TestStore } from '@/testing';
import { takeFaults } from '@/testing/faults';
import { installFiles } from '@/testing/files';
import { DrawingGuard } from '@/ui/page/DrawingGuard';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { awaitStart, createRoot } from './createRoot';

jest.mock('@/core/platform/files', () => jest.requireActual('@/core/platform/files.web'));
jest.mock('@/features/login/flow/LoginFace', () => {
  const { Text } = jest.requireActual('react-native');
  return { LoginFace: () => <Text>login face</Text> };
});

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const pictures = () => screen.UNSAFE_queryAllByType(CachedImage).map(({ props }) => props);

let heard: unknown[];

/** Opens a hub after the time that drawing may take, when the sign-in is long restored. */
function listen(listener: (event: { Data?: unknown }) => void) {
  const leave: (() => void)[] = [];
  const timer = setTimeout(() => {
    leave.push(onHostEvent('ReactNativeBridge', listener));
    reportStartStep('hub open');
  }, 50);
  return () => {
    clearTimeout(timer);
    for (const end of leave) end();
  };
}

function App({ did }: LaunchProps) {
  const [store] = useState(() => createTestStore());
  useEffect(() => listen(({ Data }) => heard.push(Data)), []);
  return (
    <>
      <Text>app on {did}</Text>
      <SplashOver store={store} />
    </>
  );
}

const SplashOver = ({ store }: { store: TestStore }) => (
  <Provider store={store}>
    <Splash navigation={{} as any} route={{}} />
  </Provider>
);

/** Starts the root over an app of the splash screen alone, which takes this long to load. */
async function start(loadingTime = 0, app: ComponentType<LaunchProps> = App) {
  const host = installHost();
  const Root = createRoot(() => new Promise((resolve) => setTimeout(resolve, loadingTime, app)));
  render(<Root did="phone" />);
  await pass(0);
  const isUncovered = () => host.calls.some(({ name }) => name === 'hideLaunchScreen');
  return { host, isUncovered };
}

beforeEach(async () => {
  jest.useFakeTimers();
  heard = [];
  await AsyncStorage.clear();
});
afterEach(() => jest.useRealTimers());

test('the picture of the day shows before the app, and stays until the splash screen has drawn the same', async () => {
  const url = 'https://img.test/spring.jpg';
  installFiles().put(LauncherTool.getPath(url, true));
  await DB.put('LAUNCHER_CONFIG', { urls: [{ url, begin_at: 0, expire_at: 9e15 }] });
  const { isUncovered } = await start();
  const [early] = pictures();
  expect(early?.source.uri).toMatch(/^blob:/);
  expect(isUncovered()).toBe(false);
  expect(screen.queryByText('app on phone')).toBeNull();

  act(() => early?.onLoad());
  expect(isUncovered()).toBe(true);
  await pass(1);
  await pass(1);
  expect(screen.getByText('app on phone')).toBeTruthy();
  expect(pictures().map(({ source }) => source)).toEqual([early?.source, early?.source]);
  act(() => pictures()[0]?.onLoad());
  expect(pictures()).toHaveLength(1);
});

test.each([
  [600, 1400],
  [5000, 1000],
])('after an app that took %i ms to load, the picture stays for %i more', async (loadingTime, left) => {
  await start(loadingTime);
  act(() => pictures()[0]?.onLoad());
  await pass(loadingTime);
  await pass(left - 10);
  expect(screen.queryByText('login face')).toBeNull();
  await pass(20);
  expect(screen.getByText('login face')).toBeTruthy();
});

test("before a layout with cards the host's launch screen stays, and the app does not wait", async () => {
  await DB.put('LAUNCHER_CONFIG', { templet_type: 1 });
  const { isUncovered } = await start(10);
  expect(pictures()).toEqual([]);
  await pass(10);
  expect(screen.getByText('app on phone')).toBeTruthy();
  expect(isUncovered()).toBe(false);
});

test('what the host emits before the app listens arrives once and in order, also when no picture ever loads', async () => {
  const { host } = await start();
  host.emit('ReactNativeBridge', { Data: 'first' });
  host.emit('ReactNativeBridge', { Data: 'second' });
  await pass(301);
  await pass(60);
  host.emit('ReactNativeBridge', { Data: 'third' });
  screen.unmount();
  await pass(1);
  expect(heard).toEqual(['first', 'second', 'third']);
});

test('what the host emits before it starts the root, and before that is drawn, arrives too', async () => {
  require('../../../index');
  raiseHostEvent('ReactNativeBridge', { Data: 'first' });
  const Root = createRoot(async () => App);
  await pass(0);
  raiseHostEvent('ReactNativeBridge', { Data: 'second' });
  render(<Root did="phone" />);
  await pass(301);
  await pass(60);
  expect(heard).toEqual(['first', 'second']);
});

test('after the back key, what the host emits right before it starts the root again arrives', async () => {
  const run = async () => {
    const Root = createRoot(async () => App);
    render(<Root did="phone" />);
    await pass(301);
    await pass(60);
  };
  const emit = async (Data: string) => {
    raiseHostEvent('ReactNativeBridge', { Data });
    await pass(1);
  };
  await run();
  await emit('heard');
  screen.unmount();
  await pass(1);
  await emit('long ago');
  jest.setSystemTime(Date.now() + 60_000);
  await emit('link');
  await run();
  expect(heard).toEqual(['heard', 'link']);
});

test('on a phone that takes long to draw the root, what the host emits right before and meanwhile arrives', async () => {
  // It is not idle before it has drawn.
  let rest = () => {};
  Object.assign(globalThis, { requestIdleCallback: (work: typeof rest) => (rest = work) });
  const emit = (Data: string) => raiseHostEvent('ReactNativeBridge', { Data });
  awaitStart();
  emit('before');
  const Root = createRoot(async () => App);
  for (const Data of ['meanwhile', 'at last']) {
    await pass(6000);
    emit(Data);
  }
  render(<Root did="phone" />);
  rest();
  Reflect.deleteProperty(globalThis, 'requestIdleCallback');
  await pass(301);
  await pass(60);
  expect(heard).toEqual(['before', 'meanwhile', 'at last']);
});

/** Tells when its app begins, what that hears, and when it ends. */
function Diary({ did }: LaunchProps) {
  useEffect(() => {
    const leave = listen(({ Data }) => heard.push(`${did}: ${Data}`));
    heard.push(`${did} begins`);
    return () => {
      heard.push(`${did} ends`);
      leave();
    };
  }, [did]);
  return <SplashOver store={useState(() => createTestStore())[0]} />;
}

/** A root that goes as soon as it has been drawn. */
function Brief({ Root }: { Root: ComponentType<LaunchProps> }) {
  const [isShown, show] = useState(true);
  useLayoutEffect(() => show(false), []);
  return isShown ? <Root did="brief" /> : null;
}

const settle = async () => {
  await pass(301);
  await pass(60);
};
async function startDiary(did: string) {
  const Root = createRoot(async () => Diary);
  const root = render(<Root did={did} />);
  await settle();
  return root;
}
async function emit(Data: string) {
  raiseHostEvent('ReactNativeBridge', { Data });
  await pass(1);
}

test('while two roots stand, only the newest has an app, whichever goes first', async () => {
  const first = await startDiary('first');
  const second = await startDiary('second');
  await emit('hello');
  first.unmount();
  await emit('hello again');
  const third = await startDiary('third');
  third.unmount();
  await emit('welcome back');
  await settle();
  second.unmount();
  expect(heard).toEqual([
    'first begins',
    'first ends',
    'second begins',
    'second: hello',
    'second: hello again',
    'second ends',
    'third begins',
    'third ends',
    'second begins',
    'second: welcome back',
    'second ends',
  ]);
});

test('an app hears the host again when the root that took its place goes before the app was drawn anew', async () => {
  const first = await startDiary('first');
  const Second = createRoot(async () => Diary);
  render(<Brief Root={Second} />);
  await settle();
  await emit('hello');
  expect(heard.at(-1)).toBe('first: hello');
  first.unmount();
});

test('a root that the host ends before its first drawing keeps nothing, neither for later nor from an app', async () => {
  createRoot(async () => Diary);
  await pass(1);
  await emit('long ago');
  jest.setSystemTime(Date.now() + 3_600_000);
  const root = await startDiary('phone');
  createRoot(async () => Diary);
  await emit('now');
  root.unmount();
  expect(heard).toEqual(['phone begins', 'phone: now', 'phone ends']);
});

test('a link that comes while a root ends waits for the next app, whatever else begins and is never drawn', async () => {
  const Ended = createRoot(async () => Diary);
  const ended = render(<Ended did="ended" />);
  raiseHostEvent('ReactNativeBridge', { Data: 'link' });
  ended.unmount();
  await pass(1);
  const Root = createRoot(async () => Diary);
  const root = render(<Root did="phone" />);
  createRoot(async () => Diary);
  await settle();
  root.unmount();
  expect(heard).toEqual(['phone begins', 'phone: link', 'phone ends']);
});

test('a link that comes right after an app has ended waits for the next, also before the phone is idle', async () => {
  const waiting: (() => void)[] = [];
  Object.assign(globalThis, { requestIdleCallback: (work: () => void) => waiting.push(work) });
  (await startDiary('ended')).unmount();
  await emit('link');
  Reflect.deleteProperty(globalThis, 'requestIdleCallback');
  for (const work of waiting) work();
  (await startDiary('phone')).unmount();
  expect(heard).toEqual(['ended begins', 'ended ends', 'phone begins', 'phone: link', 'phone ends']);
});

test('an app that has ended is not made ready by the sign-in that it was still reading', async () => {
  let giveStored = () => {};
  jest.spyOn(DB, 'multiGet').mockReturnValueOnce(
    new Promise((resolve) => {
      giveStored = () => resolve({});
    }),
  );
  const ended = await startDiary('ended');
  await act(async () => giveStored());
  createRoot(async () => Diary);
  raiseHostEvent('ReactNativeBridge', { Data: 'link' });
  ended.unmount();
  await pass(1);
  const root = await startDiary('phone');
  root.unmount();
  expect(heard).toEqual(['ended begins', 'ended ends', 'phone begins', 'phone: link', 'phone ends']);
});

test('what a start kept for minutes without getting ready is too old for the next one', async () => {
  const Stuck = createRoot(() => new Promise(() => {}));
  const stuck = render(<Stuck />);
  await pass(1);
  await emit('long ago');
  await pass(600_000);
  stuck.unmount();
  (await startDiary('phone')).unmount();
  expect(heard).toEqual(['phone begins', 'phone ends']);
});

test('for who returns during the launch, the new picture stays until the app is there', async () => {
  await start();
  await pass(301);
  await start(1000);
  await pass(900);
  expect(pictures()).toHaveLength(1);
});

function HearsAsUser() {
  const [store] = useState(() => createTestStore());
  useEffect(() => {
    const leave = listen(({ Data }) => heard.push([Data, isSignedIn(store.getState())]));
    raiseHostEvent('ReactNativeBridge', { Data: 'second' });
    return leave;
  }, [store]);
  return <SplashOver store={store} />;
}

test('a notification that starts the app, or comes while it starts, finds its user signed in', async () => {
  installHttp(() => ok());
  await DB.put(legacyStorageKeys.USER_INFO, { ...ming, token: { access_token: ming.token } });
  const { host } = await start(0, HearsAsUser);
  host.emit('ReactNativeBridge', { Data: 'first' });
  await pass(301);
  await pass(60);
  expect(heard).toEqual([
    ['first', true],
    ['second', true],
  ]);
});

function LeavesSplashAtOnce() {
  const [isLeft, setLeft] = useState(false);
  useEffect(() => setLeft(true), []);
  return isLeft ? null : <App />;
}

test.each([
  ['could not be drawn', () => <FailedScreen retry={() => {}} />],
  ['is left before it has found its picture', LeavesSplashAtOnce],
])('the picture goes also when the splash screen %s', async (_case, app) => {
  const { isUncovered } = await start(0, app);
  expect(pictures()).toHaveLength(1);
  await pass(301);
  await pass(1000);
  expect(pictures()).toEqual([]);
  expect(isUncovered()).toBe(true);
});

test('an app that cannot be loaded fails the root', async () => {
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  const Root = createRoot(() => Promise.reject(new Error('broken bundle')));
  render(
    <DrawingGuard fallback={() => <Text>failed</Text>}>
      <Root />
    </DrawingGuard>,
  );
  await pass(300);
  logged.mockRestore();
  expect(screen.getByText('failed')).toBeTruthy();
  expect(takeFaults()).toEqual(['Error: Not drawn: broken bundle']);
});
