/*
 * Drives the two task pages through the whole set of overlays, with a mocked web view and fake
 * time. Levels are dispatched into the store, closePage speaks for the page inside the web view,
 * and the tests then look at the resulting level, the sheet's vertical place and the messages
 * posted to the page. A place of 0 means open, and WINDOW_HEIGHT means hidden below the screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { showNewbieGuide, showUserBack } from '@/core/store/state/appActions';
import { WINDOW_HEIGHT } from '@/core/utils/sizes';
import { ok, setPlatform } from '@/testing';
import { type OpenOverlays, openOverlays } from '@/testing/overlays';
import { webPage } from '@/testing/webView';

// The native driver moves nothing here.
jest.mock('@/core/utils/sizes', () => ({
  ...jest.requireActual('@/core/utils/sizes'),
  USE_NATIVE_DRIVER: false,
}));
jest.mock('react-native-webview', () => require('@/testing/webView'));

let app: OpenOverlays;
beforeEach(() => {
  jest.useFakeTimers();
  setPlatform('android');
});
afterEach(() => {
  app.close();
  jest.useRealTimers();
});

const level = () => app.store.getState().app.newbieGuideShowLevel;
/**
 * A hidden page is marked aria-hidden, and the query would skip it without includeHiddenElements.
 * The style is an array, so it is flattened before its transform is read.
 */
const pagePlace = () => {
  const [{ translateY }] = StyleSheet.flatten(
    screen.getByTestId('task-page', { includeHiddenElements: true }).props.style,
  ).transform as [{ translateY: number }];
  return translateY;
};
/**
 * The page talks in JSON text, so the message is built as a string. Without params, JSON.stringify
 * leaves the key out and the page closes with no button status.
 */
const closePage = async (params?: object) => {
  const data = JSON.stringify({
    functionName: 'RN_MESSAGE',
    parameter: { action: 'ACTION_CLOSE_VIEW', params },
  });
  act(() => screen.getByTestId('web').props.onMessage({ nativeEvent: { data } }));
  await app.wait();
};

test('the newbie tasks open by themselves, are put off, come back refreshed, and end', async () => {
  app = await openOverlays({ '/task/new_member/state': () => ok({ state: 'on_going', complete_count: 2 }) });
  act(() => {
    app.store.dispatch(showNewbieGuide(5));
    app.store.dispatch(showNewbieGuide(3));
  });
  await app.wait();
  expect(pagePlace()).toBe(0);
  expect(screen.getByTestId('web').props.source.uri).toContain('/new_user_guid?');
  // The first showing posts nothing, because a page that has just been loaded needs no refresh.
  expect(webPage.posted).toEqual([]);

  // Status 1 is truthy, so the level becomes 1: the page slides to WINDOW_HEIGHT but stays mounted
  // for the return below.
  await closePage({ buttonStatus: 1 });
  expect(level()).toBe(1);
  expect(app.store.getState().app.newbieGuideHadFinishCount).toBe(2);
  expect(pagePlace()).toBe(WINDOW_HEIGHT);

  // Level 4 opens the page that was kept, and the refresh is posted once its slide has finished.
  await app.dispatch(showNewbieGuide(4));
  expect(pagePlace()).toBe(0);
  expect(webPage.posted).toEqual([JSON.stringify({ action: 'refresh' })]);
  // No status this time, so the level falls to 0 and the web view is unmounted.
  await closePage();
  expect(level()).toBe(0);
  expect(screen.queryByTestId('web')).toBeNull();
});

test('a page that did not load can be closed', async () => {
  app = await openOverlays();
  await app.dispatch(showNewbieGuide(3));
  // After a load error the page cannot send its own close message, so the native close button has
  // to do it.
  fireEvent(screen.getByTestId('web'), 'error');
  fireEvent.press(screen.getByText('关闭'));
  await app.wait();
  expect(level()).toBe(0);
});

test('the rewards for coming back leave with their activity', async () => {
  // The activity is answered as over, so the refresh after closing replaces the 1 that close had
  // set with -1, and the page is unmounted.
  app = await openOverlays({ '/activity/operator': () => ok({ status: false }) });
  await app.dispatch(showUserBack(1));
  expect(pagePlace()).toBe(WINDOW_HEIGHT);
  await app.dispatch(showUserBack(4));
  expect(pagePlace()).toBe(0);
  await closePage();
  expect(app.store.getState().app.userBackActivityShowLevel).toBe(-1);
  expect(screen.queryByTestId('web')).toBeNull();
});
