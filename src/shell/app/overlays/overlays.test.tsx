/*
 * Runs the overlays together against a simulated host and service, and checks what the user sees,
 * what is sent and where the app goes. Most tests open the overlays with canned answers, bring up
 * a dialog by a request, a dispatch or a push, then press buttons and let fake time pass. The
 * waits matter, because several actions may run only after a dialog has gone. The user signed in
 * at the start is ming; hua is the other one.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { actionType } from '@/constants/actionTypes';
import { callAnyApi } from '@/core/api/callApi';
import * as navigation from '@/core/routing/navigationService';
import { showTokenCancellation, showVipExpiredRemind } from '@/core/store/state/appActions';
import { updatePlayMusicProfileInfo } from '@/features/activity/state/recommendActions';
import { Moment } from '@/features/square/state/records';
import {
  clearPlayMusicInfo,
  updatePlayMusicInfo,
  updatePlayMusicMomentInfo,
  updateShowAudioRemmendBtn,
} from '@/features/square/state/squareMediaActions';
import { hua, installHost, ming, ok, setPlatform } from '@/testing';
import { type OpenOverlays, openOverlays } from '@/testing/overlays';
import { post } from '@/testing/posts';

// The rest of the module stays real. Only navigate and reset are replaced, so that their calls can
// be checked without a screen changing.
jest.mock('@/core/routing/navigationService', () => ({
  ...jest.requireActual('@/core/routing/navigationService'),
  navigate: jest.fn(),
  reset: jest.fn(),
}));

let app: OpenOverlays;
beforeEach(() => {
  jest.useFakeTimers();
  // Clears the calls of navigate and reset, which are shared by the tests and would otherwise
  // break the checks that nothing was called.
  jest.clearAllMocks();
  setPlatform('android');
});
afterEach(() => {
  // There is no check for undefined here, so each test has to open the overlays.
  app.close();
  jest.useRealTimers();
});

/**
 * Presses and then lets the default time pass. Tests that look at the moment right after a press
 * use fireEvent directly.
 */
const tap = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await app.wait();
};
const ask = (api: string, loading = false) => callAnyApi({ api, loading, success: () => {} });
/**
 * The navigation state that a sign-out must leave: Splash alone, with no screen to go back to.
 */
const lastSplash = { index: 0, routes: [{ name: 'Splash', params: { type: 'USER_LOGOUT' } }] };

test('an expired sign-in is told over the screens, ends with a tap, and the next one works', async () => {
  // Read at each request, so the same path first answers as expired and later as normal.
  let isExpired = true;
  app = await openOverlays({ '/gold': () => (isExpired ? { json: { code: 1004, message: '' } } : ok()) });
  await app.dispatch(ask('/gold'));
  expect(screen.getByText('账号过期请重新登录')).toBeTruthy();
  expect(navigation.reset).not.toHaveBeenCalled();

  await tap('去登录');
  expect(screen.queryByText('账号过期请重新登录')).toBeNull();
  expect(app.host.messages.map(({ action }) => action)).toEqual(
    expect.arrayContaining(['ACTION_USER_LOGIN_OUT', 'ACTION_LOGIN_OUT']),
  );
  expect(app.store.getState().userInfoReducer.data).toBeNull();
  expect(navigation.reset).toHaveBeenCalledWith(lastSplash);

  isExpired = false;
  await app.signIn(hua);
  await app.dispatch(ask('/gold'));
  // The last request is the one made after the new login, so it must carry hua's token and not the
  // expired one.
  expect(app.asked('/gold').at(-1)!.headers['x-access-token']).toBe(hua.token);
  expect(screen.queryByText('去登录')).toBeNull();
});

test('an expired sign-in ends also on a phone without room', async () => {
  app = await openOverlays({ '/gold': () => ({ json: { code: 1004 } }) });
  await app.dispatch(ask('/gold'));
  // Set after the request, so that only the writes of the sign-out fail. The user must be signed
  // out in memory and sent to Splash all the same.
  const writing = jest.spyOn(AsyncStorage, 'setItem').mockRejectedValue(new Error('full'));
  await tap('去登录');
  // clearAllMocks would forget the calls but keep the failing implementation for the tests that
  // follow.
  writing.mockRestore();
  expect(app.store.getState().userInfoReducer.data).toBeNull();
  expect(navigation.reset).toHaveBeenCalledWith(lastSplash);
});

test('what was shown to one user is gone for the next', async () => {
  app = await openOverlays();
  await app.dispatch(showTokenCancellation());
  await app.dispatch({ type: 'SET_ADD_FRIENDS_MODAL', payload: { data: hua } });
  await app.dispatch(showVipExpiredRemind({ visible: true }));
  // Signs out while all three dialogs are asked for; none of them may turn up for hua.
  await tap('去登录');
  await app.signIn(hua);
  await app.wait();
  for (const text of ['好友申请', '立即购买', '去登录']) expect(screen.queryByText(text)).toBeNull();

  // Not taken away with a user who had not come yet.
  await app.dispatch(showTokenCancellation());
  expect(screen.getByText('去登录')).toBeTruthy();
});

// Each row gives the account that the ban names and the id that stays signed in. Naming ming or
// nobody signs ming out and leaves null; naming hua differs from the signed-in id, so ming stays.
test.each([
  ['the signed-in account', { id: ming.id }, null],
  ['nobody by name', undefined, null],
  ['another account, as at a login', { id: hua.id }, ming.id],
])('closing the notice of a ban that names %s', async (_who, data, left) => {
  app = await openOverlays({ '/gold': () => ({ json: { code: 1301, message: '账号已封禁', data } }) });
  // Installed once the overlays are open, so the messages counted below start here.
  const { messages } = installHost({ permissionExit: (answer) => answer(0) });
  await app.dispatch(ask('/gold'));
  await tap('取消');
  // Expected once in each row, also where the app keeps its account: the host's sign-in ends with
  // the notice either way.
  expect(messages.filter(({ action }) => action === 'ACTION_LOGIN_OUT')).toHaveLength(1);
  // Turns the undefined of a missing user into the null of the table.
  expect(app.store.getState().userInfoReducer.data?.id ?? null).toBe(left);
  expect(screen.queryByText('账号已封禁')).toBeNull();
});

test('a banned user can write to the feedback more than once before the dialog closes', async () => {
  // This id is not the signed-in one, so closing the notice does not sign out.
  const answer = { code: 1301, message: '账号已封禁', data: { id: 'banned', tmp_chat_id: 't' } };
  app = await openOverlays({ '/gold': () => ({ json: answer }) });
  await app.dispatch(ask('/gold'));
  await tap('去反馈');
  // Finds the button again only because the first tap left the dialog open.
  await tap('去反馈');
  expect(app.host.calls.filter(({ name }) => name === 'launchFeedBack')).toHaveLength(2);
  expect(screen.getByText('账号已封禁')).toBeTruthy();
  await tap('取消');
  expect(screen.queryByText('账号已封禁')).toBeNull();
  expect(app.store.getState().app.banUserTempData).toBeNull();
});

test('the spinner stays until the last of overlapping requests is over', async () => {
  const answer: { [path: string]: () => void } = {};
  // Makes a handler whose request stays open until the test calls the entry under its path, so
  // that the test picks the order in which requests end.
  const later = (path: string) => () =>
    new Promise<ReturnType<typeof ok>>((resolve) => {
      answer[path] = () => resolve(ok());
    });
  app = await openOverlays({ '/one': later('/one'), '/two': later('/two') });
  const isUp = () => screen.queryByTestId('loading-overlay') !== null;

  await app.dispatch(ask('/one', true));
  await app.dispatch(ask('/two', true));
  expect(isUp()).toBe(true);
  // One of two requests is still open, so the count is above 0 and the spinner has to stay.
  answer['/one']!();
  await app.wait();
  expect(isUp()).toBe(true);
  answer['/two']!();
  await app.wait();
  expect(isUp()).toBe(false);
  // One hide too many, with nothing open. Were the count to fall to -1, the next request would
  // only raise it to 0 and show no spinner.
  await app.dispatch({ type: actionType.HIDE_LOADING });
  await app.dispatch(ask('/one', true));
  expect(isUp()).toBe(true);
});

test.each([
  ['android' as const, 0],
  ['ios' as const, 500],
])('%s: the VIP page opens once, %i ms after the reminder has gone', async (platform, delay) => {
  setPlatform(platform);
  app = await openOverlays();
  const pages = () => app.host.sent('ACTION_OPEN_WEBVIEW');
  await app.dispatch(showVipExpiredRemind({ visible: true, type: 'vip' }));
  fireEvent.press(screen.getByTestId('modal-mask'));
  // Closing by the mask is no purchase: even long after it no page may open.
  await app.wait(2000);
  expect(pages()).toEqual([]);

  act(() => void app.store.dispatch(showVipExpiredRemind({ visible: true, type: 'vip' })));
  await app.wait(100);
  fireEvent.press(screen.getByText('立即购买'));
  // A second press while the reminder is already closing must neither cancel the page nor open
  // another.
  fireEvent.press(screen.getByTestId('modal-mask'));
  await app.wait(250);
  expect(pages()).toEqual([]);
  await app.wait(100);
  // Without a page, the waits add up to 250 + 100 = 350 ms on Android and to 350 + 450 = 800 ms on
  // iOS. The next 50 ms must bring it.
  if (delay) await app.wait(delay - 50);
  expect(pages()).toEqual([]);
  await app.wait(50);
  expect(pages()).toMatchObject([{ needToken: true, url: expect.stringContaining('/hl/app/vip?') }]);
});

test('a warning of the service keeps its words until it has gone', async () => {
  app = await openOverlays();
  const warning = { type: 'dialog', title: '提醒', text: '请文明游戏' };
  await app.dispatch({ type: actionType.GET_SERVER_WARING, response: { data: warning } });
  fireEvent.press(screen.getByText('确定'));
  await app.wait(100);
  // The dialog is still leaving after 100 ms, and must not go blank meanwhile.
  expect(screen.getByText('请文明游戏')).toBeTruthy();
  await app.wait();
  expect(screen.queryByText('请文明游戏')).toBeNull();
});

test('a shared invitation: the card goes first, then the request is accepted', async () => {
  // Five photos, of which the card shows three.
  const inviter = { ...hua, photos: Array.from({ length: 5 }, () => ({ url: 'http://p.test/1.jpg' })) };
  app = await openOverlays({
    '/friend/accept': () => ok({}, { message: '已成为好友' }),
  });
  const invite = (user: object) =>
    app.dispatch({ type: 'SET_ADD_FRIENDS_MODAL', payload: { data: { ...inviter, ...user } } });
  await invite({ special_id_info: { sid: '888' } });
  expect(screen.getByText('ID：888')).toBeTruthy();
  expect(screen.queryAllByTestId(/^photo-/)).toHaveLength(3);
  fireEvent.press(screen.getByText('同 意'));
  // Checked before any time passes: the card does not wait for the answer to the request.
  expect(screen.queryByText('好友申请')).toBeNull();
  await app.wait();
  expect(app.asked('/friend/accept')[0]!.body).toEqual({ friend_id: hua.id });
  expect(app.toasts()).toContain('已成为好友');

  // Somebody who is a friend already gets a notice without the button to accept, and closing it
  // sends no second request, so the count below stays at one.
  await invite({ isFriend: true });
  expect(screen.getByText('羁绊增强')).toBeTruthy();
  expect(screen.queryByText('同 意')).toBeNull();
  await tap('我知道了');
  expect(app.asked('/friend/accept')).toHaveLength(1);

  await invite({});
  fireEvent.press(screen.getByText('查看详情'));
  expect(navigation.navigate).toHaveBeenCalledWith(
    'PersonalInfo',
    expect.objectContaining({ userId: hua.id }),
  );
});

test('the birthday shop opens when the pop-up has gone, and an event counts who saw it', async () => {
  app = await openOverlays();
  const offer = { visible: true, discount_id: 'd1', tag: 'event', needCallback: true, callback_url: '/seen' };
  await app.dispatch({ type: 'SET_BIRTHDAY_SURPRISE_VISIBLE_STATUS', payload: offer });
  fireEvent.press(screen.getByText('立即查看'));
  await app.wait(200);
  // The callback is sent while the pop-up is still closing; the shop has to wait until it has
  // gone.
  expect(app.asked('/seen')).toHaveLength(1);
  expect(navigation.navigate).not.toHaveBeenCalled();
  await app.wait();
  expect(navigation.navigate).toHaveBeenCalledWith('BirthdayShop', { discount_id: 'd1' });
});

test('what waits for the app to be on top shows when the host makes way', async () => {
  app = await openOverlays();
  // From here a screen of the host lies over the app, so both the reward and the reminder have to
  // wait.
  await act(async () => app.host.push('ACTION_RN_VIEW_DIDDISAPPEAR'));
  await app.push('role_pop', { title: '新装扮' });
  await app.dispatch(showVipExpiredRemind({ visible: true }));
  expect(screen.queryByText('新装扮')).toBeNull();
  expect(screen.queryByText('立即购买')).toBeNull();
  await act(async () => app.host.push('ACTION_RN_VIEW_DIDAPPEAR'));
  await app.wait();
  // The reminder is dealt with first, and then the reward is on the screen.
  await tap('立即购买');
  expect(screen.getByText('新装扮')).toBeTruthy();
});

test('the hint to drag the music disc shows beside a disc only', async () => {
  app = await openOverlays();
  const isShown = () => screen.queryByText(/^任意拖拽/) !== null;
  const song = Moment(post('a', { feed_type: 2 }));
  await app.dispatch(updatePlayMusicMomentInfo(song));
  await app.dispatch(updatePlayMusicInfo(song));
  await app.dispatch(updateShowAudioRemmendBtn({ status: true }));
  expect(isShown()).toBe(true);
  // It could not be loaded; then one is asked for that has no sound at all.
  await app.dispatch(clearPlayMusicInfo());
  expect(isShown()).toBe(false);
  // The moment alone brings no disc back, so there is nothing to drag and no hint.
  await app.dispatch(updatePlayMusicMomentInfo(song));
  expect(isShown()).toBe(false);

  await app.dispatch(updatePlayMusicInfo(song));
  // The wish for the hint was set once above and has outlasted the missing disc.
  expect(isShown()).toBe(true);
  await app.dispatch(updatePlayMusicProfileInfo({ audios: [], fromKey: 'recommend' }));
  expect(isShown()).toBe(false);
});
