/*
 * Checks how the operations pop-up, the reward and other dialogs share the screen one at a time,
 * and what each reports to the service. Pushes and dispatches ask for dialogs, and the tests then
 * look at the visible texts, the name of the current dialog and the requests that were sent. The
 * last table needs no overlays: it runs openPage against a bare store and host.
 */
import { takeFaults } from '@/testing/faults';
/** The pop-ups that the service pushes take turns. */

import { act, fireEvent, screen } from '@testing-library/react-native';
import { simpleApi } from '@/core/api/simpleApi';
import {
  changeRNViewAppearStatus,
  hideRNModal,
  resetRolePopInfo,
  showRNModal,
  showVipExpiredRemind,
} from '@/core/store/state/appActions';
import { createTestStore, installHost, setPlatform } from '@/testing';
import { type OpenOverlays, openOverlays } from '@/testing/overlays';
import { backOutOfDialog } from '@/testing/touches';
import { Carousel } from '@/ui/tabs/Carousel';
import { openPage } from './operationsPop/openPage';

let app: OpenOverlays | undefined;
beforeEach(() => {
  jest.useFakeTimers();
  setPlatform('android');
});
afterEach(() => {
  // The table at the end opens no overlays, hence the optional call. Clearing the variable keeps
  // an app from being closed twice.
  app?.close();
  app = undefined;
  jest.useRealTimers();
});

/**
 * A page is to be reported unless the test overrides need_finish.
 */
const page = (pop_id: string, more: object = {}) => ({ pop_id, need_finish: true, ...more });
const reward = { title: '新装扮', role_lvl: 3 };
/**
 * The reward has no such button, so this also tells whether the operations pop-up is on the
 * screen.
 */
const cross = () => screen.queryByLabelText('关闭');
/**
 * Calls the carousel's handler in place of a swipe. It throws unless exactly one carousel is
 * drawn.
 */
const turnTo = (i: number) => act(() => screen.UNSAFE_getByType(Carousel).props.onChange(i));
const reports = (path: string) => app!.asked(path).map(({ body }) => body);

test('only its own button closes the operations pop-up', async () => {
  app = await openOverlays();
  await app.push('recommend_pop', { pop_list: [page('a')] });
  // Neither the mask nor the back button may close it: the cross must still be there to press
  // after the wait.
  fireEvent.press(screen.getByTestId('modal-mask'));
  backOutOfDialog();
  await app.wait(1500);
  fireEvent.press(cross()!);
  await app.wait(1500);
  expect(cross()).toBeNull();
  expect(reports('/recommend_pop/finish')).toEqual([{ pop_ids: ['a'] }]);
});

test('pages that are replaced while the pop-up waits for its window are not reported as seen', async () => {
  app = await openOverlays();
  // The reminder holds the window, so Pages is not mounted for the first push. It mounts when b
  // has already replaced a, and records b alone.
  await app.dispatch(showVipExpiredRemind({ visible: true }));
  await app.push('recommend_pop', { pop_list: [page('a')] });
  await app.push('recommend_pop', { pop_list: [page('b')] });
  backOutOfDialog();
  await app.wait(1500);
  fireEvent.press(cross()!);
  await app.wait(1500);
  expect(reports('/recommend_pop/finish')).toEqual([{ pop_ids: ['b'] }]);
});

test('a reward waits for the operations pop-up, whose report is sent although it is pushed aside', async () => {
  app = await openOverlays();
  await app.push('recommend_pop', { pop_list: [page('a'), page('b'), page('c', { need_finish: false })] });
  expect(app.current()).toBe('OperationsPopModal');
  // Page a is recorded on mounting. Then b is added, a is a repeat, c needs no report and b is a
  // repeat, which leaves a and b.
  for (const index of [1, 0, 2, 1]) turnTo(index);
  await app.push('role_pop', reward);
  expect(screen.queryByText('新装扮')).toBeNull();

  fireEvent.press(cross()!);
  await app.wait(1500);
  // Sent once, although both the end of the animation and the unmounting can hand over: the first
  // of them empties the list.
  expect(reports('/recommend_pop/finish')).toEqual([{ pop_ids: ['a', 'b'] }]);
  expect(screen.getByText('新装扮')).toBeTruthy();
  expect(app.current()).toBe('RolePopModal');
  expect(cross()).toBeNull();

  fireEvent.press(screen.getByText('我知道了'));
  await app.wait();
  expect(reports('/some_pop/role_pop')).toEqual([{ role_lvl: 3 }]);
  expect(screen.queryByText('新装扮')).toBeNull();
  expect(app.current()).toBe('');
});

test('of two that wait, one shows; one that another dialog pushes aside comes back and has reported nothing', async () => {
  app = await openOverlays();
  // Takes the turn, so that both pop-ups are already waiting when it is released.
  await app.dispatch(showRNModal('SomeDialog'));
  await app.push('role_pop', reward);
  await app.push('recommend_pop', { pop_list: [page('a')] });
  expect(cross()).toBeNull();
  await app.dispatch(hideRNModal());
  // Only the number counts here; which of the two goes first is left open.
  expect([screen.queryByText('新装扮'), cross()].filter(Boolean)).toHaveLength(1);

  await app.dispatch(showRNModal('SomeDialog'));
  expect([screen.queryByText('新装扮'), cross()].filter(Boolean)).toHaveLength(0);
  expect(app.current()).toBe('SomeDialog');
  // Pushed aside is not closed, so its pages are still unseen for the service and come up again.
  expect(reports('/recommend_pop/finish')).toEqual([]);
  await app.dispatch(hideRNModal());
  expect([screen.queryByText('新装扮'), cross()].filter(Boolean)).toHaveLength(1);
});

test('on Android a reward keeps its turn under a screen of the host, but not once it is withdrawn', async () => {
  app = await openOverlays();
  await app.push('role_pop', reward);
  await app.dispatch(changeRNViewAppearStatus(false));
  await app.push('recommend_pop', { pop_list: [page('a')] });
  // Nothing of the reward is drawn now, yet it still holds the turn, so the later push has to
  // wait.
  expect(app.current()).toBe('RolePopModal');
  await app.dispatch(changeRNViewAppearStatus(true));
  expect(screen.getByText('新装扮')).toBeTruthy();
  expect(cross()).toBeNull();

  await app.dispatch(changeRNViewAppearStatus(false));
  // Withdrawn while it was hidden, the reward gives up its turn and the waiting pop-up shows.
  await app.dispatch(resetRolePopInfo({}));
  await app.dispatch(changeRNViewAppearStatus(true));
  expect(cross()).toBeTruthy();
});

test('a reward that cannot be drawn costs only itself; one without awards is shown', async () => {
  // Keeps the expected error of the failed draw out of the test output.
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  app = await openOverlays();
  // A number is no list of awards, so the drawing throws. The dialog must not stay marked as
  // current, or nothing could follow it.
  await app.push('role_pop', { ...reward, awards: 7 });
  expect([screen.queryByText('新装扮'), app.current()]).toEqual([null, '']);
  await app.push('role_pop', { ...reward, awards: null });
  await app.wait();
  expect(screen.getByText('新装扮')).toBeTruthy();
  expect(takeFaults()).not.toEqual([]);
  logged.mockRestore();
});

test('a second push starts the carousel afresh; an empty one shows nothing', async () => {
  app = await openOverlays();
  await app.push('recommend_pop', {});
  expect(cross()).toBeNull();
  await app.push('recommend_pop', { pop_list: [page('a'), page('b')] });
  await app.push('recommend_pop', { pop_list: [page('c')] });
  fireEvent.press(cross()!);
  await app.wait(1000);
  // Each push mounts Pages anew and records its first page, while the list of seen ids lives in
  // the modal and keeps a. Page b was never turned to.
  expect(reports('/recommend_pop/finish')).toEqual([{ pop_ids: ['a', 'c'] }]);
});

test('a reward shows four decorations; only those that the host can show are tapped', async () => {
  app = await openOverlays();
  // Five are sent, and the last one is cut off.
  const decors = ['card_effect', 'name_effect', 'role', 'avatar_box', 'page_effect'];
  await app.push('role_pop', { awards: decors.map((decor) => ({ decor, type: 1, name: decor })) });
  expect(screen.queryAllByText('点击预览')).toHaveLength(1);
  expect(screen.queryByText('page_effect')).toBeNull();

  fireEvent.press(screen.getByText('name_effect'));
  expect(app.host.sent('ACTION_DECOR_PREVIEW')).toEqual([]);
  fireEvent.press(screen.getByText('card_effect'));
  // Comes right after the tap on the preview and must not close the reward: the button is pressed
  // again after 1100 ms.
  fireEvent.press(screen.getByText('我知道了'));
  await app.wait(1100);
  expect(app.host.sent('ACTION_DECOR_PREVIEW')).toEqual([
    { decor: 'card_effect', type: 1, name: 'card_effect' },
  ]);
  fireEvent.press(screen.getByText('我知道了'));
  await app.wait();
  expect(screen.queryByText('我知道了')).toBeNull();
});

test('on iOS the pop-up makes way for the page that it opens, and comes back', async () => {
  setPlatform('ios');
  app = await openOverlays();
  await app.push('role_pop', reward);
  fireEvent.press(screen.getByText(' 我的装扮 '));
  await app.wait();
  expect(app.host.sent('ACTION_OPEN_WEBVIEW')).toMatchObject([{ needToken: true, hideBack: true }]);
  // The host's page would otherwise open under the dialog, so the pop-up hides until the host
  // reports that the app is back.
  expect(screen.queryByText('新装扮')).toBeNull();
  await act(async () => app!.host.push('ACTION_RN_VIEW_DIDAPPEAR'));
  await app.wait();
  expect(screen.getByText('新装扮')).toBeTruthy();
});

/**
 * What the host gets unless a row says otherwise.
 */
const closed = { needToken: false, noTitleBar: false, hideBack: false };
// The parameter is joined with ? or &, and not added twice. A port does not matter for the token,
// but the host name must match: own.example as a prefix, in the query, in the fragment or before
// an @ gets none. Only the word true sets a flag, so hideBack=1 stays false.
test.each([
  ['https://www.own.example/a', { url: 'https://www.own.example/a?push=1', needToken: true }],
  [
    'https://www.own.example:8443/a?x=1',
    { url: 'https://www.own.example:8443/a?x=1&push=1', needToken: true },
  ],
  ['https://www.own.example/a?push=1', { url: 'https://www.own.example/a?push=1', needToken: true }],
  ['https://own.example/a?noTitleBar=true&hideBack=1', { noTitleBar: true }],
  ['https://www.own.example.evil.test/', {}],
  ['https://evil.test?x=.own.example', {}],
  ['https://evil.test#.own.example/', {}],
  ['https://a.own.example:x@evil.test/p', {}],
])('the page of a pop-up %s', (address, expected) => {
  const host = installHost();
  simpleApi.initHeaders({}, 'https://api.test');
  createTestStore().dispatch(openPage(address));
  // The row is spread last, so its url replaces the loose match where it gives one.
  expect(host.sent('ACTION_OPEN_WEBVIEW')).toEqual([{ url: expect.any(String), ...closed, ...expected }]);
});
