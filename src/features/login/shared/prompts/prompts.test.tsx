/*
 * Runs the four login dialogs against a fake host, a fake server and a real store with the API
 * middleware. `open` sets these up and draws one dialog; the tests then tap and type as a user
 * would and check toasts, requests, storage and the answers given to the owner. Time is faked, so
 * timers and tap guards move on only when a test lets time pass.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Platform } from 'react-native';
import { apiMiddleware } from '@/core/api/middleware/apiMiddleware';
import { files } from '@/core/platform/files';
import { photoLibrary } from '@/core/platform/photoLibrary';
import { captureView } from '@/core/platform/viewCapture';
import * as navigation from '@/core/routing/navigationService';
import { DB, secureStorage } from '@/core/storage';
import { Provider } from '@/core/store/connect';
import { createTestStore, type HttpReply, installHost, installHttp, setPlatform } from '@/testing';
import { pass, tap, type } from '@/testing/screens';
import { AggrementModal } from './AggrementModal';
import { LoginGiftModal } from './LoginGiftModal';
import { SetPasswordModal } from './SetPasswordModal';
import { SetPasswordModalV2 } from './SetPasswordModalV2';

// The web variant stands in for the device's store, so the tests can read back whether a password
// was kept.
jest.mock('@/core/platform/secureStore', () => jest.requireActual('@/core/platform/secureStore.web'));
jest.mock('@/core/platform/viewCapture', () => ({ captureView: jest.fn() }));
jest.mock('@/core/platform/photoLibrary', () => ({
  photoLibrary: { savePicture: jest.fn(), discard: jest.fn() },
}));
jest.mock('@/core/platform/files', () => ({
  files: {
    cacheDirectory: () => '/data/user/0/app/cache',
    addressOf: (path: string) => `file://${path}`,
    move: jest.fn(),
  },
}));

/**
 * Host and server are replaced before the drawing, because a dialog may send its request as soon
 * as it is mounted. Without `reply`, each request succeeds with empty data.
 */
function open(draw: (store: ReturnType<typeof createTestStore>) => ReactElement, reply?: () => HttpReply) {
  const host = installHost();
  const requests = installHttp(reply ?? (() => ({ json: { code: 1000, data: {} } })));
  const store = createTestStore({}, [apiMiddleware]);
  render(<Provider store={store}>{draw(store)}</Provider>);
  const toasts = () => host.toasts();
  return { host, requests, store, toasts };
}

/**
 * Read once, while time is real. Reading it anew for each test could fall behind the faked time
 * that an earlier test had reached.
 */
let clock = Date.now();
beforeEach(async () => {
  // Later than the last tap of the test before.
  clock += 3_600_000;
  jest.useFakeTimers({ now: clock });
  // Android is the platform on which `saveCard` gives the picture a new name, which a test below
  // checks.
  setPlatform('android');
  await AsyncStorage.clear();
  // `saveCard` calls `.catch` on what `discard` returns, so the mock has to answer with a promise;
  // a bare `jest.fn()` would make it throw.
  jest.mocked(photoLibrary.discard).mockResolvedValue();
  jest.mocked(photoLibrary.savePicture).mockResolvedValue();
});
afterEach(() => {
  jest.useRealTimers();
  // Forgets the calls but keeps the implementations. The `Version` spy, set once for its group,
  // therefore lasts through all its tests, while the shared `onPress` starts each at zero calls.
  jest.clearAllMocks();
});

test('a tourist reads what they agree to, and decides', async () => {
  const onClick = jest.fn();
  const { host } = open(() => <AggrementModal visible onClick={onClick} />);
  await tap('《隐私政策》 ');
  expect(host.sent('ACTION_OPEN_WEBVIEW')).toEqual([
    { url: expect.stringMatching(/^http.*\/privacy\?s=zuvovere$/), needToken: false, noTitleBar: false },
  ]);
  // No `onClose` was given, so this tap must leave no trace in the answers compared below.
  fireEvent.press(screen.getByTestId('modal-mask', { includeHiddenElements: true }));
  await tap('同意');
  await tap('不同意并退出');
  // Both answers come from one drawing, since the dialog does not hide itself after the first.
  expect(onClick.mock.calls).toEqual([['confirm'], ['cancel']]);
});

test('the gifts of an account are shown as the server lists them', async () => {
  // The empty second entry checks that a gift without name and picture can be drawn.
  const list = [{ name_zh_TW: '頭像框', url: 'https://img.test/1.png' }, {}];
  const onClick = jest.fn();
  const { requests } = open(
    ({ dispatch }) => <LoginGiftModal visible dispatch={dispatch} onClick={onClick} />,
    () => ({ json: { code: 1000, data: { list } } }),
  );
  await pass();
  expect(requests.map(({ method, url }) => `${method} ${new URL(url).pathname}`)).toEqual([
    'GET /guestGiftView',
  ]);
  expect(screen.queryByText('頭像框')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('领取'));
  fireEvent.press(screen.getByLabelText('关闭'));
  expect(onClick.mock.calls).toEqual([[true], [false]]);
});

describe('an account without a password', () => {
  const phoneLogin = { loginType: 'phone_login', phone: '+886912000001' };

  // The phone number names an account under which a password can be kept. The `line_login` record
  // has neither a phone nor an ID, so null is expected although the server accepts the same
  // password.
  test.each([
    ['of a phone login is kept for the next one', phoneLogin, 'abc123'],
    ['of an outside kit is kept nowhere', { loginType: 'line_login' }, null],
  ])('the new password %s', async (_name, login, kept) => {
    await DB.put('LOGIN_TYPE', login);
    const onPress = jest.fn();
    const { requests, store, toasts } = open(
      ({ dispatch }) => <SetPasswordModal visible uid={7} dispatch={dispatch} onPress={onPress} />,
      () => ({ json: { code: 1000, message: '密码设置成功', data: {} } }),
    );
    type('请输入密码', 'abc123');
    await tap('确定');
    type('请再次输入密码', 'abc124');
    await tap('确定');
    // The first toast comes from the empty second field, the other from `abc123` against `abc124`.
    // Neither attempt may reach the server.
    expect(toasts()).toEqual(['请再次输入密码', '两次密码不一致']);
    expect(requests).toEqual([]);

    type('请再次输入密码', 'abc123');
    await tap('确定');
    // The password goes out alone: the `uid` given to the dialog is for display.
    expect(requests[0]!.body).toEqual({ password: 'abc123' });
    expect(toasts().at(-1)).toBe('密码设置成功');
    expect(onPress).toHaveBeenCalledWith('set_password_success');
    // `account: true` is added in the store only; the stored record, checked last, stays as it
    // was.
    expect(store.getState().login.historyAccount).toEqual({ ...login, account: true });
    expect(await secureStorage.getPassword(login)).toBe(kept);
    expect(await DB.get('LOGIN_TYPE')).toEqual(login);
  });

  test('a refused password stays in its fields', async () => {
    const onPress = jest.fn();
    const { toasts } = open(
      ({ dispatch }) => <SetPasswordModal visible dispatch={dispatch} onPress={onPress} />,
      () => 'offline',
    );
    type('请输入密码', 'abc123');
    type('请再次输入密码', 'abc123');
    await tap('确定');
    expect(toasts()).toEqual(['当前网络不可用，请联网后重试']);
    // The user can send the same password again without typing it anew.
    expect(screen.getByPlaceholderText('请输入密码').props.value).toBe('abc123');
    expect(onPress).not.toHaveBeenCalled();
  });
});

describe('the card of a made account', () => {
  const onPress = jest.fn();
  // Asks for no permission.
  beforeAll(() => void jest.spyOn(Platform, 'Version', 'get').mockReturnValue(33 as never));
  const openCard = () =>
    open(({ dispatch }) => (
      <SetPasswordModalV2 visible pwData={{ uid: 7, new_pw: 'vu7' }} dispatch={dispatch} onPress={onPress} />
    ));
  // The second press falls within the guard's interval and must start nothing. The 500 ms cover
  // the delay of 200 ms before the save and let the guard run out, so `save` can be called again
  // in the same test.
  const save = async () => {
    fireEvent.press(screen.getByText('保存到相册'));
    fireEvent.press(screen.getByText('保存到相册'));
    await pass(500);
  };

  test('is saved once, and no other copy of the password stays', async () => {
    jest.mocked(captureView).mockResolvedValue('file:///data/user/0/app/cache/1.jpg');
    const { toasts } = openCard();
    expect(screen.queryByText('vu7')).toBeTruthy();
    await save();
    const saved = jest.mocked(photoLibrary.savePicture).mock.calls.flat();
    expect(saved).toEqual([
      expect.stringMatching(/^file:\/\/\/data\/user\/0\/app\/cache\/screenshot_\d+\.jpg$/),
    ]);
    expect(files.move).toHaveBeenCalledWith('/data/user/0/app/cache/1.jpg', saved[0]!.slice(7));
    // One removal is enough: the capture was moved, not copied, so only the renamed file is left
    // to discard.
    expect(jest.mocked(photoLibrary.discard).mock.calls).toEqual([saved]);
    expect(toasts()).toEqual(['保存成功']);
    expect(onPress).toHaveBeenCalledWith('set_password_success');
  });

  test('asks for a screenshot when it can not be captured, and may then be closed', async () => {
    jest.mocked(captureView).mockRejectedValue(new Error('no view'));
    const { toasts } = openCard();
    // At first there is no way to close the card without saving or changing the password; the
    // failed capture brings the button.
    expect(screen.queryByLabelText('关闭')).toBeNull();
    await save();
    expect(toasts()).toEqual(['账号图片保存失败，请尽快截图保存']);
    expect(onPress).not.toHaveBeenCalled();
    fireEvent.press(screen.getByLabelText('关闭'));
    expect(onPress).toHaveBeenCalledTimes(1);
  });

  test('a library that is full leaves no copy either, and another try', async () => {
    jest.mocked(captureView).mockResolvedValue('file:///data/user/0/app/cache/1.jpg');
    // Fails once only; the second save meets the default from `beforeEach` and succeeds.
    jest.mocked(photoLibrary.savePicture).mockRejectedValueOnce(new Error('full'));
    openCard();
    await save();
    expect(photoLibrary.discard).toHaveBeenCalledTimes(1);
    // Unlike a failed capture, a failed save adds no close button.
    expect(screen.queryByLabelText('关闭')).toBeNull();
    await save();
    expect(onPress).toHaveBeenCalledTimes(1);
  });

  test('leads to the page where the password is changed', async () => {
    // Replaced so that nothing really navigates; the check below shows that `push` ends in this
    // call with its arguments unchanged.
    const navigate = jest.spyOn(navigation, 'navigateByLink').mockReturnValue();
    openCard();
    await tap('修改密码');
    expect(onPress).toHaveBeenCalledWith('set_password_success');
    expect(navigate).toHaveBeenCalledWith('ResetPassword', { hasPwd: true, enterFrom: 'password_dialog' });
  });
});
