import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { legacyActionTypes, newActionTypes } from '@/constants/actionTypes';
import { jumpToTab } from '@/core/routing/navigation';
import { dangerouslyGetState, navigate, navigateByLink, pop, reset } from '@/core/routing/navigationService';
import { Provider, useAppSelector } from '@/core/store/connect';
import { setAppStyle } from '@/core/store/state/appActions';
import { updateTourist } from '@/socialData/state/userActions';
import { createTestStore, installHost, type RecordingHost, setPlatform, type TestStore } from '@/testing';
import { takeFaults } from '@/testing/faults';
import { AppNavigator } from './AppNavigator';
import * as tabLook from './tabBar/tabLook';

const blank = (file: string) =>
  Object.fromEntries(
    Object.keys(jest.requireActual(file)[file.slice(2)]).map((name) => [name, () => MockBlank]),
  );
jest.mock('./screens', () => ({ screens: { ...blank('./screens'), About: () => MockPage } }));
jest.mock('./tabScreens', () => ({ tabScreens: blank('./tabScreens') }));

const MockBlank = () => null;

let mockHasData = true;
function MockPage() {
  if (!mockHasData) throw new Error('no data');
  return <Text>whole</Text>;
}

let store: TestStore;
let host: RecordingHost;

function Root() {
  return <AppNavigator appHomeStyle={useAppSelector(({ app }) => app.appHomeStyle)} />;
}

beforeEach(() => {
  setPlatform('android');
  host = installHost();
  store = createTestStore();
  render(
    <Provider store={store}>
      <Root />
    </Provider>,
  );
  act(() => reset({ index: 0, routes: [{ name: 'BottomTabScreen' }] }));
});

const names = () => dangerouslyGetState()!.routes.map(({ name }) => name);
const tabs = () => screen.getAllByRole('tab').map(({ props }) => props.testID.replace('tab-', ''));
const openTab = () => {
  const { index = 0, routes } = dangerouslyGetState()!.routes[0]!.state!;
  return routes[index]!.name;
};
const tap = (tab: string) => fireEvent.press(screen.getByTestId(`tab-${tab}`));

test('each home style has its tabs; a page above them stays when the style changes', () => {
  const menu = ['Home', 'Square', 'VoiceRoomManager', 'MainMessage', 'Me'];
  expect(tabs()).toEqual(menu);
  tap('Square');
  act(() => navigate('AppHomeStyle'));
  act(() => void store.dispatch(setAppStyle({ style: 'appStyleV2' })));
  expect(names()).toEqual(['BottomTabScreen', 'AppHomeStyle']);
  act(pop);
  expect(tabs()).toEqual(['Home', 'Square', 'VoiceRoomManager', 'HomeGame', 'MainMessage']);
  act(() => void store.dispatch(setAppStyle({ style: '' })));
  expect(tabs()).toEqual(menu);
});

test('a link to a tab switches it also below an open page', () => {
  act(() => navigate('Setting'));
  act(() => jumpToTab(1));
  expect([names(), openTab()]).toEqual([['BottomTabScreen', 'Setting'], 'Square']);
});

test('a page opens above the tabs as often as it is asked for, also one that is a tab; an unknown name opens none', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  for (const name of ['Square', 'Me', 'Me', 'MiniGameManager']) act(() => navigateByLink(name));
  expect(names()).toEqual(['BottomTabScreen', 'Square', 'Me', 'Me']);
  expect(new Set(dangerouslyGetState()!.routes.map(({ key }) => key)).size).toBe(4);
  act(pop);
  expect(names()).toEqual(['BottomTabScreen', 'Square', 'Me']);
  expect(openTab()).toBe('Home');
  screen.unmount();
  navigate('Me');
  pop();
  reset({ index: 0, routes: [] });
  expect(dangerouslyGetState()).toBeUndefined();
});

test('a tourist opens the open tabs and signs in for the others; each tap is reported', () => {
  store.dispatch(updateTourist(true));
  for (const tab of ['Me', 'MainMessage']) {
    tap(tab);
    expect([openTab(), ...names()]).toEqual(['Home', 'BottomTabScreen', 'SplashLogin']);
    act(pop);
  }
  expect(host.sent('ACTION_RN_LOGGER')).toEqual([]);
  tap('Square');
  expect(openTab()).toBe('Square');
  expect(host.sent('ACTION_REPORT_EVENT')).toEqual([{ event: 'square_enter', properties: {} }]);

  store.dispatch(updateTourist(false));
  tap('MainMessage');
  expect(openTab()).toBe('MainMessage');
  expect(host.sent('ACTION_RN_LOGGER')).toMatchObject([{ type: 'total_unread_message', total_count: 0 }]);
  expect(host.calls.map(({ args }) => args)).toEqual(Array(4).fill(['q3vm7t']));
});

test.each([
  [-3, null],
  [0, null],
  [7, '7'],
  [142, '99+'],
])('%s unseen things show as %s', (count, text) => {
  const data = { list: [], page: 1, total_page: 1 };
  act(() => void store.dispatch({ type: legacyActionTypes.UPDATE_CHAT_DATA, data, count }));
  expect(screen.queryByText(text ?? String(count))).toEqual(text && expect.anything());
});

test('a message and a page above draw the bar not again, another home style does', () => {
  const drawn = jest.spyOn(tabLook, 'iconSize');
  const data = { list: [], page: 1, total_page: 1 };
  act(() => void store.dispatch({ type: legacyActionTypes.UPDATE_CHAT_DATA, data, count: 3 }));
  act(() => navigate('Setting'));
  act(pop);
  expect(screen.getByText('3')).toBeTruthy();
  expect(drawn).not.toHaveBeenCalled();
  act(() => void store.dispatch(setAppStyle({ style: 'appStyleV1' })));
  expect(drawn).toHaveBeenCalled();
});

test('a theme dresses the tabs by position, and the bar loses its own hill', () => {
  const theme = { type: 'spring', tab1: 'http://t/1', tab1_activity: 'http://t/1a', tab2: 'http://t/2' };
  const pictures = () => JSON.stringify(screen.toJSON()).match(/http:\/\/t\/\w+/g);
  const response = { data: { list: [{ ...theme, tabColor: '#111111', tabActivityColor: '#222222' }] } };
  act(() => {
    store.dispatch({ type: newActionTypes.UPDATE_APP_THEME_LIST, response });
    store.dispatch({ type: newActionTypes.INTI_APP_THEME_MAP, payload: { theme: 'spring' } });
  });
  expect(new Set(pictures())).toEqual(new Set(['http://t/1a', 'http://t/2']));
  expect(screen.getByText('首页')).toHaveStyle({ color: '#222222' });
  expect(screen.getByText('广场')).toHaveStyle({ color: '#111111' });
});

test('a page that fails to draw leaves the tabs below as they are, and draws again when asked', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {}); // the framework tells of the error
  mockHasData = false;
  act(() => navigate('About'));
  const retry = screen.getByText('重新加载');
  expect(names()).toEqual(['BottomTabScreen', 'About']);
  expect(takeFaults()).toEqual(['Error: Not drawn: no data']);
  mockHasData = true;
  fireEvent.press(retry);
  screen.getByText('whole');
  act(pop);
  expect(names()).toEqual(['BottomTabScreen']);
});
