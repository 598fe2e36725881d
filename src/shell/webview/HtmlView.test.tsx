import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler, Image, Linking } from 'react-native';
import { simpleApi } from '@/core/api/simpleApi';
import { NavigationManager } from '@/core/routing/linkRouter';
import { navigate } from '@/core/routing/navigationService';
import { Provider } from '@/core/store/connect';
import { changeAppEnterStatus } from '@/core/store/state/appActions';
import { userInfo } from '@/socialData/state/userActions';
import { backPress, createTestStore, installHost, ming, setPlatform, type TestStore } from '@/testing';
import { postedToPage, webPage } from '@/testing/webView';
import { testIds } from '@/ui/controls/testIds';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import HtmlView, { type HtmlViewParams } from './HtmlView';
import { pageUrlOf } from './pageUrl';

jest.mock('react-native-webview', () => require('@/testing/webView'));
jest.mock('@/core/routing/navigationService');
const mockClose = jest.fn();
jest.mock('@/ui/hooks/useCloseSelf', () => ({ useCloseSelf: () => mockClose }));

const apiHost = 'https://api.test';
const token = 'a'.repeat(40);
const identity = '&lg=zh&v=8&sv=&pt=android&did=d&app=1&pid=p';
const navigation = {
  isFocused: jest.fn(() => true),
  setOptions: jest.fn(),
};

let store: TestStore;
let pressBackKey: () => boolean | null | undefined;
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  setPlatform('android');
  simpleApi.initHeaders(
    { 'x-access-token': token, lg: 'zh', v: '8', sv: '', pt: 'android', did: 'd', app: '1', pid: 'p' },
    apiHost,
  );
  store = createTestStore();
  store.dispatch(userInfo({ ...ming, token: { access_token: token } }));
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_name, handler) => {
    pressBackKey = () => handler(backPress);
    return { remove: () => {} };
  });
});
afterEach(() => jest.useRealTimers());

const open = (params: HtmlViewParams) =>
  render(
    <Provider store={store}>
      <NavigationContext value={navigation as never}>
        <HtmlView route={{ params }} navigation={navigation as never} />
      </NavigationContext>
    </Provider>,
  );
const web = () => screen.getByTestId('web').props;
const post = (action: string, params?: object, url = `${apiHost}/a`) =>
  act(async () => {
    const data = JSON.stringify({ functionName: 'RN_MESSAGE', parameter: { action, params } });
    web().onMessage({ nativeEvent: { data, url } });
  });
const report = (state: object) => act(() => web().onNavigationStateChange(state));
const title = () => screen.queryByTestId(testIds.ID_TEXT_PAGEHEADER_TITLE)?.props.children;
const wait = (ms = 1100) => act(() => jest.advanceTimersByTime(ms));

test.each([
  ['/hl/pet', true, `${apiHost}/hl/pet?access_token=${token}${identity}`],
  ['/rank?tab=0', true, `${apiHost}/rank?tab=0&access_token=${token}${identity}`],
  ['/rank', false, `${apiHost}/rank?access_token=${identity}`],
  ['https://a.own.example/x', true, `https://a.own.example/x?access_token=${token}${identity}`],
  ['https://own.example.evil.test/x', true, `https://own.example.evil.test/x?access_token=${identity}`],
  ['.evil.test/x', true, `${apiHost}.evil.test/x?access_token=${identity}`],
  ['@evil.test/x', true, `${apiHost}@evil.test/x?access_token=${identity}`],
  ['file:///data/store#http', true, `${apiHost}file:///data/store#http?access_token=${identity}`],
  ['javascript:go()//http', true, `${apiHost}javascript:go()//http?access_token=${identity}`],
])('%s with needToken %s opens %s', (url, needToken, expected) => {
  expect(pageUrlOf(url, needToken)).toBe(expected);
});

test.each([
  ['/x?title=%E6%8E%92%E8%A1%8C', '排行'],
  ['/x?title=100%', '100%'],
  ['/x', ' '],
])('the title in %s is "%s" until the page has one', (url, expected) => {
  open({ url });
  expect(title().trim()).toBe(expected.trim());
  report({ canGoBack: false, title: 'https://api.test/x' });
  report({ canGoBack: false, title: '' });
  expect(title().trim()).toBe(expected.trim());
  report({ canGoBack: false, title: '玩法说明' });
  expect(title()).toBe('玩法说明');
});

test('back goes through the history of the page, then leaves it once', async () => {
  open({ url: '/a' });
  report({ canGoBack: true });
  pressBackKey();
  expect(webPage.goBack).toHaveBeenCalledTimes(1);
  expect(mockClose).not.toHaveBeenCalled();

  await post('finishWhenGoBack');
  fireEvent.press(screen.getByTestId(testIds.ID_BUTTON_PAGEHEADER_BACK));
  pressBackKey();
  await post('ACTION_CLOSE_VIEW');
  expect(webPage.goBack).toHaveBeenCalledTimes(1);
  expect(mockClose).toHaveBeenCalledTimes(1);
});

test('the back key belongs to a screen on top, and to the host while it shows something over the page', async () => {
  const host = installHost();
  open({ url: '/a' });
  report({ canGoBack: true });
  navigation.isFocused.mockReturnValueOnce(false);
  expect(pressBackKey()).toBe(false);

  await post('SHOW_YOURSELF', { song: 1 });
  expect(host.messages).toEqual([{ action: 'SHOW_YOURSELF', params: { song: 1 }, type: 'RN_Native' }]);
  expect(pressBackKey()).toBe(true);
  expect(webPage.goBack).not.toHaveBeenCalled();

  act(() => host.push('SHOW_YOURSELF_DONE', { score: 90 }));
  for (const event of [null, { Data: '{oops' }]) act(() => host.emit('ReactNativeBridge', event as any));
  expect(postedToPage()).toEqual([{ action: 'SHOW_YOURSELF_DONE', params: { score: 90 } }]);
  pressBackKey();
  expect(webPage.goBack).toHaveBeenCalledTimes(1);
});

test('the page learns that it has loaded and that the user is back in the app', () => {
  open({ url: '/a' });
  act(() => web().onLoadEnd());
  act(() => void store.dispatch(changeAppEnterStatus(0)));
  act(() => void store.dispatch(changeAppEnterStatus(1)));
  expect(postedToPage()).toEqual([{ action: 'onLoadEnd' }, { action: 'ACTION_APP_ENTER_FOREGROUND' }]);
});

test("a page's picture for the header gets its address as a text", async () => {
  open({ url: '/a' });
  await post('INIT_RIGHT_COMPONENT', { rightComponents: [{ type: 'img', icon: 7 }] });
  expect(screen.UNSAFE_getByType(Image).props.source).toEqual({ uri: '7' });
});

test('a page arranges the header around it', async () => {
  open({ url: '/a' });
  const follow = jest.spyOn(NavigationManager, 'navigationTool').mockReturnValueOnce();
  const buttons = () => screen.getAllByRole('button').slice(1);
  const [gift, plain] = [{ type: 'img', icon: 'https://x.test/1.png', goto: 'action=gifts' }, { icon: 'x' }];
  await post('INIT_RIGHT_COMPONENT', { rightComponents: [gift, plain] });
  await post('INIT_RIGHT_COMPONENT', {});
  for (const button of buttons()) fireEvent.press(button);
  expect(follow.mock.calls.map(([, link]) => link)).toEqual(['action=gifts']);
  expect(webPage.reload).toHaveBeenCalledTimes(1);

  await post('INIT_RIGHT_COMPONENT', { rightComponents: [] });
  expect(buttons()).toEqual([screen.getByLabelText('刷新')]);
  await post('ACTION_CLOSE_MENU');
  expect(title()).toBeUndefined();
});

test('a page without a header keeps a way back, in its own colour', async () => {
  open({ url: '/a', noTitleBar: true });
  await post('ACTION_CHANGE_BACK_BUTTON_COLOR', {});
  await post('ACTION_CHANGE_BACK_BUTTON_COLOR', { color: '#ff0000' });
  expect(screen.getByText(iconGlyphs.back)).toHaveStyle({ color: '#ff0000' });
  wait();
  await post('ACTION_CLOSE_MENU');
  fireEvent.press(screen.getByLabelText('返回'));
  expect(mockClose).toHaveBeenCalledTimes(1);
});

test.each([
  ['hangs', 60_000, () => render(web().renderLoading())],
  ['cannot be reached', 120_000, () => fireEvent(screen.getByTestId('web'), 'error')],
  [
    'answers with an error',
    180_000,
    () => fireEvent(screen.getByTestId('web'), 'httpError', { nativeEvent: { statusCode: 404 } }),
  ],
])('a page that was to draw its own way back can be closed when it %s', (_what, time, happen) => {
  open({ url: '/a', noTitleBar: true, hideBack: true });
  wait(time);
  happen();
  fireEvent.press(screen.getByText('关闭'));
  expect(mockClose).toHaveBeenCalledTimes(1);
});

test('the "false" of a link is no yes', () => {
  open({ url: '/a?title=x', noTitleBar: 'false', needToken: 'false' } as object as HtmlViewParams);
  expect(title()).toBe('x');
  expect(web().source.uri).toContain('access_token=&');
});

test('a transparent header never shows a title', () => {
  open({ url: '/a?title=x', titleColor: 'transparent' });
  report({ canGoBack: false, title: '活动' });
  expect(title()).toBe(' ');
});

test('a foreign page learns no friends', async () => {
  open({ url: 'https://evil.test/a' });
  await post('ACTION_QUERY_FRIENDS_IN_TIME', { within: 24 }, 'https://evil.test/a');
  expect(postedToPage()).toEqual([]);
  await post('ACTION_QUERY_FRIENDS_IN_TIME', { within: 24 }, `${apiHost}/a`);
  expect(postedToPage()).toEqual([{ action: 'ACTION_QUERY_FRIENDS_IN_TIME', params: { list: [] } }]);
});

test('the header button of a foreign page runs no command of the host', async () => {
  const host = installHost();
  NavigationManager.checkHandeNotifyMessage(null);
  open({ url: '/a' });
  const rightComponents = [{ icon: 'b', goto: 'action=openNativePage&pageAction=LOGOUT' }];
  for (const page of ['https://evil.test/a', `${apiHost}/a`]) {
    await post('INIT_RIGHT_COMPONENT', { rightComponents }, page);
    fireEvent.press(screen.getAllByRole('button')[1]);
  }
  expect(host.sent('LOGOUT')).toHaveLength(1);
});

test("a foreign page has nothing but web pages opened in the host's view", async () => {
  const host = installHost();
  NavigationManager.checkHandeNotifyMessage(null);
  open({ url: '/a' });
  for (const address of ['file:///data/store', 'zuri://go', 'https://x.test/']) {
    await post('ACTION_APP_GO_TO', { url: `${address}?jump_type=2` }, 'https://evil.test/a');
  }
  expect(host.sent('ACTION_OPEN_WEBVIEW')).toMatchObject([{ url: 'https://x.test/?jump_type=2' }]);
});

test.each([
  ['an own page starts', '/a', ['about:blank', `${apiHost}/b`], true],
  ['a foreign page does not start', 'https://evil.test/a', [], false],
  ['one that an own page leads to does not start', '/a', ['https://evil.test/a'], false],
  ['one that pretends to leave does not start', '/a', ['https://evil.test/a', `${apiHost}/b`], false],
])("%s an app, whose link would come back as the host's own", async (_who, url, visited, starts) => {
  jest.mocked(Linking.canOpenURL).mockResolvedValue(true);
  jest.mocked(Linking.openURL).mockReset().mockResolvedValue(true);
  open({ url });
  for (const address of visited) report({ canGoBack: true, url: address });
  const library = jest.requireActual('react-native-webview/lib/WebViewShared');
  const { originWhitelist = library.defaultOriginWhitelist, onShouldStartLoadWithRequest } = web();
  const ask = library.createOnShouldStartLoadWithRequest(
    () => {},
    originWhitelist,
    onShouldStartLoadWithRequest,
  );
  await act(async () => ask({ nativeEvent: { url: 'zuri://go?action=openRNPage&pageName=HtmlView' } }));
  expect(Linking.openURL).toHaveBeenCalledTimes(starts ? 1 : 0);
});

describe.each([
  ['an own page', `${apiHost}/a`, true],
  ['a foreign page', 'https://evil.test/a', false],
  ['a frame without an address', '', false],
])('an address of the service that %s names', (_who, pageAddress, getsToken) => {
  const inApp = 'action=openRNPage&pageName=HtmlView&url=/block/add/7&needToken=true';
  const inHost = `${apiHost}/block/add/7?jump_type=2`;
  const ways: Record<string, (link: string) => Promise<void>> = {
    'at once': (url) => post('ACTION_APP_GO_TO', { url }, pageAddress),
    'before a home is up': async (url) => {
      NavigationManager.resetInitStatus();
      await post('ACTION_APP_GO_TO', { url }, pageAddress);
      const waiting = store.getState().configReducer.handleNotifyData;
      act(() => NavigationManager.checkHandeNotifyMessage(waiting, store.dispatch, ming));
    },
    'by a header button': async (goto) => {
      await post('INIT_RIGHT_COMPONENT', { rightComponents: [{ icon: 'a', goto, source: '' }] }, pageAddress);
      fireEvent.press(screen.getAllByRole('button')[1]);
    },
  };

  test.each(Object.keys(ways))(`%s opens ${getsToken ? 'with' : 'without'} the token`, async (way) => {
    const host = installHost();
    NavigationManager.checkHandeNotifyMessage(null);
    open({ url: '/a' });
    await ways[way](inApp);
    await ways[way](inHost);
    expect(host.sent('ACTION_OPEN_WEBVIEW')).toMatchObject([{ url: inHost, needToken: getsToken }]);

    open({ url: '', ...jest.mocked(navigate).mock.lastCall?.[1] });
    expect(web().source.uri).toContain(`/block/add/7?access_token=${getsToken ? token : ''}&`);
  });
});

test.each([
  ['pair', [[{ gestureEnabled: false }]]],
  // Set to true, a drag in the page would close it on Android.
  [undefined, []],
])('a page from %s sets the gestures %j', (from, expected) => {
  open({ url: '/x', from });
  expect(navigation.setOptions.mock.calls).toEqual(expected);
});
