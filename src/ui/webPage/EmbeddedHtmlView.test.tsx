import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { apiPaths } from '@/constants/apiPaths';
import { simpleApi } from '@/core/api/simpleApi';
import { NavigationManager } from '@/core/routing/linkRouter';
import { Provider } from '@/core/store/connect';
import { userInfo } from '@/socialData/state/userActions';
import { createTestStore, installHost, installHttp, ming, setPlatform, type TestStore } from '@/testing';
import { webPage } from '@/testing/webView';
import {
  EmbeddedHtmlView,
  type EmbeddedHtmlViewHandle,
  type EmbeddedHtmlViewProps,
} from './EmbeddedHtmlView';

jest.mock('react-native-webview', () => require('@/testing/webView'));

const host = installHost();
const apiHost = 'https://api.test';
const user = { ...ming, token: { access_token: ming.token } };
let store: TestStore;

beforeEach(() => {
  setPlatform('android');
  store = createTestStore();
  simpleApi.initHeaders({ lg: 'zh', v: '8', sv: '', pt: 'android', did: 'd', app: '1', pid: 'p' }, apiHost);
  host.messages.length = 0;
});
afterEach(() => jest.useRealTimers());

const draw = (props: Partial<EmbeddedHtmlViewProps>) => (
  <Provider store={store}>
    <EmbeddedHtmlView url="/rank" userInfo={user} {...props} />
  </Provider>
);
const address = () => screen.getByTestId('web').props.source.uri;
const identity = 'lg=zh&v=8&pt=android&did=d&app=1&pid=p';
const withToken = `${identity}&access_token=${ming.token}`;

/** As a page posts it; `url` is where the page is. */
const post = (action: string, params?: object, url?: string) =>
  postText(JSON.stringify({ functionName: 'RN_MESSAGE', parameter: { action, params } }), url);
const postText = (data: string | undefined, url?: string) =>
  act(async () => screen.getByTestId('web').props.onMessage({ nativeEvent: { data, url } }));

test.each([
  ['/rank', `${apiHost}/rank?${withToken}`],
  ['/rank?tab=0', `${apiHost}/rank?tab=0&${withToken}`],
  ['/rank?next=http://x.test', `${apiHost}/rank?next=http://x.test&${withToken}`],
  ['https://own.example/a', `https://own.example/a?${withToken}`],
  ['https://www.own.example/a', `https://www.own.example/a?${withToken}`],
  ['https://own.example.evil.test/a', `https://own.example.evil.test/a?${identity}`],
  ['https://notown.example/a', `https://notown.example/a?${identity}`],
  ['.evil.test/a', `${apiHost}.evil.test/a?${identity}`],
  ['@evil.test/a', `${apiHost}@evil.test/a?${identity}`],
])('the page %s is loaded from %s', (url, expected) => {
  render(draw({ url }));
  expect(address()).toBe(expected);
});

test('without headers and token the address ends in a lone "?"', () => {
  simpleApi.initHeaders({}, apiHost);
  render(draw({ userInfo: null }));
  expect(address()).toBe(`${apiHost}/rank?`);
});

test('the address stays as it was, unless the page is to follow its parameters and the token', () => {
  const { rerender } = render(draw({ params: { tab: 1 } }));
  rerender(draw({ params: { tab: 2 }, url: '/other' }));
  expect(address()).toBe(`${apiHost}/rank?${withToken}`);

  rerender(
    draw({ params: { tab: 2 }, needRefreshUrl: true, userInfo: { ...user, token: { access_token: 'new' } } }),
  );
  expect(address()).toBe(`${apiHost}/rank?${withToken}&tab=2&access_token=new`);
});

test('a page opens profiles one at a time, and the login for the ways that the app has', async () => {
  jest.useFakeTimers();
  const navigate = jest.fn();
  render(draw({ navigate, currentPageKey: 'home' }));
  await post('showUserInfo', { user_id: '7' });
  jest.advanceTimersByTime(300);
  await post('showUserInfo', { user_id: '8' });
  expect(navigate.mock.calls).toEqual([['PersonalInfo', { userId: '7' }]]);

  jest.advanceTimersByTime(1000);
  await post('ACTION_GO_LOGIN', { type: 'wechat' });
  expect(navigate).toHaveBeenCalledTimes(1);
  await post('ACTION_GO_LOGIN', { type: 'phone' });
  expect(navigate).toHaveBeenLastCalledWith('SplashLogin');
  expect(store.actions).toContainEqual(
    expect.objectContaining({ data: { resetApp: false, currentPageKey: 'home' } }),
  );
});

test('requests for the host reach it in the form that it knows', async () => {
  render(draw({}));
  await post('SHOW_YOURSELF', { a: 1 });
  await post('openShareModal', { b: 2 });
  await post('ACTION_SHOW_FAMILY_INFO', {});
  await post('ACTION_SHOW_FAMILY_INFO', { group_id: 'g' });
  await post('enterAudioRoom', { roomId: '5', roomType: 'ktv' });
  expect(host.messages).toEqual([
    { action: 'SHOW_YOURSELF', params: { a: 1 }, type: 'RN_Native' },
    { action: 'openShareModal', params: { b: 2 } },
    { action: 'ACTION_SHOW_FAMILY_INFO', params: { group_id: 'g' }, type: 'RN_Native' },
    { action: 'enterRoom', params: { room_id: '5', room_password: '', room_type: 'ktv' }, type: 'RN_Native' },
  ]);
});

test('only own pages learn the friends of the last hours', async () => {
  render(draw({}));
  const ask = { within: 2, objectKey: ['id'] };
  const answer = JSON.stringify({ action: 'ACTION_QUERY_FRIENDS_IN_TIME', params: { list: [] } });
  await post('ACTION_QUERY_FRIENDS_IN_TIME', { within: 0 });
  await post('ACTION_QUERY_FRIENDS_IN_TIME', ask, 'https://evil.test/page');
  expect(webPage.posted).toEqual([]);
  await post('ACTION_QUERY_FRIENDS_IN_TIME', ask);
  await post('ACTION_QUERY_FRIENDS_IN_TIME', ask, `${apiHost}/rank`);
  expect(webPage.posted).toEqual([answer]);
});

test('only own pages run commands of the host by a link', async () => {
  const host = installHost();
  NavigationManager.checkHandeNotifyMessage(null);
  render(draw({}));
  const command = 'action=openNativePage&pageAction=LOGOUT';
  for (const url of [command, `x?action=a&${command}`, [command], 'action=openSquareVideo&post_id=7']) {
    await post('ACTION_APP_GO_TO', { url }, 'https://evil.test/a');
  }
  await post('ACTION_APP_GO_TO', { url: command }, `${apiHost}/rank`);
  expect(host.messages.map(({ action }) => action)).toEqual(['ACTION_OPEN_SQUARE_VIDEO', 'LOGOUT']);
});

test('a page refreshes a user with an account, not a tourist', async () => {
  const calls = installHttp(() => ({ json: { code: 0 } }));
  const requests = () => calls.filter(({ url }) => url.includes(apiPaths.API_GET_USER_INFO)).length;
  store.dispatch(userInfo(user));
  const { rerender } = render(
    draw({ userInfo: { ...user, token: { access_token: apiPaths.DEFAULT_ACCESS_TOKEN } } }),
  );
  await post('ACTION_UPDATE_USERINFO');
  expect(requests()).toBe(0);
  rerender(draw({}));
  await post('ACTION_UPDATE_USERINFO');
  expect(requests()).toBe(1);
});

test.each([
  undefined,
  '',
  '{oops',
  'null',
  '{"functionName":"OTHER","parameter":{"action":"ACTION_CLOSE_VIEW"}}',
  '{"functionName":"RN_MESSAGE"}',
  '{"functionName":"RN_MESSAGE","parameter":{"action":""}}',
  '{"functionName":"RN_MESSAGE","parameter":{"action":"constructor"}}',
])('the text %j is passed over', async (text) => {
  const onClose = jest.fn();
  render(draw({ onClose }));
  await postText(text);
  expect(onClose).not.toHaveBeenCalled();
});

test('pages encode their messages twice for iOS', async () => {
  const onClose = jest.fn();
  render(draw({ onClose }));
  const text = JSON.stringify({
    functionName: 'RN_MESSAGE',
    parameter: { action: 'ACTION_CLOSE_VIEW', params: { sum: '100%' } },
  });
  const encoded = encodeURIComponent(encodeURIComponent(text));
  await postText(encoded);
  expect(onClose).not.toHaveBeenCalled();
  setPlatform('ios');
  await postText('%');
  await postText(encoded);
  expect(onClose.mock.calls).toEqual([[{ sum: '100%' }]]);
});

test('a screen may take all messages itself, and post to the page', async () => {
  const onMessage = jest.fn();
  const onClose = jest.fn();
  const ref = createRef<EmbeddedHtmlViewHandle>();
  render(draw({ ref, onMessage, onClose }));
  await post('ACTION_CLOSE_VIEW');
  expect(onMessage).toHaveBeenCalledTimes(1);
  expect(onClose).not.toHaveBeenCalled();

  ref.current?.postMessage({ action: 'refresh' });
  ref.current?.postMessage('text');
  ref.current?.postMessage('');
  expect(webPage.posted).toEqual(['{"action":"refresh"}', '"text"']);
});
