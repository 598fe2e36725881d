import { act, fireEvent, screen } from '@testing-library/react-native';
import { DB, secureStorage } from '@/core/storage';
import { updateAggrement, updateLoginHistoryNumber } from '@/core/store/state/appActions';
import { updateTourist, userInfo } from '@/socialData/state/userActions';
import { type HttpReply, hua, installHost, ming, ok, onEmptyPhone, refusal } from '@/testing';
import { drawPattern } from '@/testing/gesture';
import { openScreens, pass, tap, type } from '@/testing/screens';
import { createNewTourist } from './tourist';

jest.mock('@/core/platform/secureStore', () => jest.requireActual('@/core/platform/secureStore.web'));

const user = { ...ming, token: { access_token: ming.token } };
const signedIn = ok(user);

onEmptyPhone();

/** The page as a tourist sees it who has been asked for an account. */
async function start(...replies: HttpReply[]) {
  const opened = await openScreens({
    real: ['SplashLogin', 'LoginOther'],
    stack: ['BottomTabScreen'],
    reply: ({ url }) => (url.includes('login_v2') && replies.shift()) || { json: { code: 1000, data: {} } },
  });
  const tourist = createNewTourist();
  opened.store.dispatch(userInfo(tourist, true));
  opened.store.dispatch(updateTourist(true));
  await opened.open('SplashLogin');
  await opened.open('LoginOther');
  return { ...opened, tourist };
}

const page = { page: 'Phone登录页面' };

test('the agreement comes first, then the number, then the password; nothing is sent before', async () => {
  const { asked, toasts, store, routes, host } = await start();
  await tap('登录');
  expect(screen.getByText('请先勾选同意后再进行登录')).toBeTruthy();
  await pass(3000);
  expect(screen.queryByText('请先勾选同意后再进行登录')).toBeNull();
  await tap('忘记密码？');
  expect(routes()?.at(-1)).toBe('LoginOther');

  fireEvent.press(screen.getByRole('checkbox'));
  expect(store.getState().login.userAggrement).toBe(true);
  await tap('登录');
  type('请输入手机号', '912000001');
  await tap('登录');
  expect(toasts()).toEqual(['请输入手机号', '请输入密码']);
  expect(asked('/account/login_v2')).toEqual([]);
  await tap('忘记密码？');
  expect(routes()?.at(-1)).toBe('ChangePassword');
  expect(host.sent('ACTION_REPORT_EVENT')).toContainEqual({
    event: 'click_login_page_module',
    properties: { ...page, module: '勾选/取消勾选用户协议' },
  });
});

test('a tourist mistypes the password, gives up the pattern, and signs in at last', async () => {
  const waiting = refusal(1002, '', { times: 0, total: 5, token: { access_token: 'other' } });
  const { asked, toasts, store, routes, tourist } = await start(
    refusal(1001, '账号或密码错误'),
    waiting,
    waiting,
    signedIn,
  );
  act(() => {
    store.dispatch(updateAggrement(true));
    store.dispatch(updateLoginHistoryNumber({ type: 'phone', action: 'update', id: '912000009' }));
  });
  type('请输入手机号', '+886 912-000 001');
  type('请输入密码', 'wrong123');
  await tap('登录');
  expect(toasts()).toEqual(['账号或密码错误']);
  expect(screen.getByDisplayValue('912000001')).toBeTruthy();

  type('请输入密码', 'hello123');
  await tap('登录');
  fireEvent.press(screen.getAllByTestId('id_button_pageheader_back').at(-1)!);
  await pass(500);
  expect(screen.queryByTestId('gesture-pad')).toBeNull();
  // The account that did not pass has changed nothing.
  expect(store.getState().userInfoReducer).toMatchObject({
    data: tourist,
    token: tourist.token.access_token,
    isTourist: true,
  });

  await tap('登录');
  drawPattern('0124678');
  await pass();
  expect(asked('/account/login_v2').at(-1)!.body).toMatchObject({
    phone: '+886912000001',
    password: 'hello123',
    gesturePassword: '0124678',
    isWhiteDid: false,
  });
  expect(routes()).toEqual(['BottomTabScreen']);
  expect(store.getState().userInfoReducer).toMatchObject({ data: user, isTourist: false });
  expect(
    store
      .getState()
      .login.phoneHistory.map(({ id }) => id)
      .toArray(),
  ).toEqual(['912000001', '912000009']);
  const login = { loginType: 'phone_login', phone: '+886912000001' };
  expect(await DB.get('LOGIN_TYPE')).toEqual(login);
  expect(await secureStorage.getPassword(login)).toBe('hello123');
});

test('a login by a kit leaves no account behind', async () => {
  const former = { loginType: 'phone_login', phone: '+8861', id: hua.id };
  await DB.put('LOGIN_TYPE', former);
  await secureStorage.putPassword(former, 'secret1');
  const opened = await openScreens({
    real: ['LoginOther'],
    stack: ['Splash', 'LoginOther'],
    reply: ({ url }) => (url.includes('/auth/google') ? signedIn : { json: { code: 1000, data: {} } }),
    host: installHost({
      googleLogin: (answer) => answer(null, JSON.stringify({ token: { tokenString: 'g' } })),
    }),
  });
  act(() => void opened.store.dispatch(updateAggrement(true)));
  await pass(1001);
  fireEvent.press(screen.getByTestId('login-google_login'));
  await pass();
  expect(opened.asked('/auth/google/callback')[0]!.body).toMatchObject({
    id_token: 'g',
    code: 'g',
    adid: '',
  });
  expect(opened.routes()).toEqual(['BottomTabScreen']);
  expect(await DB.get('LOGIN_TYPE')).toEqual({ loginType: 'google_login' });
  expect(await secureStorage.getPassword(former)).toBeNull();
  expect(opened.host.sent('ACTION_REPORT_EVENT')).toContainEqual({
    event: 'click_login_page_module',
    properties: { ...page, type: 'google_login' },
  });
});
