import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { standInForHost } from '@/core/platform/host';
import { DB, secureStorage } from '@/core/storage';
import { updateAggrement, updateLoginHistoryNumber } from '@/core/store/state/appActions';
import { type HttpReply, ming, ok, onEmptyPhone, refusal } from '@/testing';
import { drawPattern } from '@/testing/gesture';
import { openScreens, pass, tap, type } from '@/testing/screens';

jest.mock('@/core/platform/secureStore', () => jest.requireActual('@/core/platform/secureStore.web'));

const LOGIN = '/auth/login/uid_v2';
const user = { ...ming, token: { access_token: ming.token } };
const signedIn = ok(user);

onEmptyPhone();

/** The page on a device where two IDs signed in before. */
async function start(...replies: HttpReply[]) {
  const opened = await openScreens({
    real: ['IDLogin'],
    reply: ({ url }) => (url.includes(LOGIN) && replies.shift()) || { json: { code: 1000, data: {} } },
  });
  const remember = (id: string) =>
    opened.store.dispatch(updateLoginHistoryNumber({ type: 'id', action: 'update', id }));
  remember('100008');
  await pass(1);
  remember('100009');
  await opened.open('IDLogin');
  const history = () =>
    opened.store
      .getState()
      .login.idHistory.map(({ id }) => id)
      .toArray();
  return { ...opened, history };
}

test('nothing is sent before the agreement, an ID and a password', async () => {
  const { asked, toasts, routes, store, host } = await start();
  await tap('忘记密码？');
  expect(screen.getByText('请先勾选同意后再进行登录')).toBeTruthy();
  expect(routes()?.at(-1)).toBe('IDLogin');
  act(() => void store.dispatch(updateAggrement(true)));
  await tap('登录');
  type('请输入ID', '');
  await tap('登录');
  expect(toasts()).toEqual(['请输入密码', '请输入ID']);
  expect(asked(LOGIN)).toEqual([]);
  await tap('忘记密码？');
  expect(routes()?.at(-1)).toBe('ForgetPwdEmail');
  expect(host.sent('ACTION_REPORT_EVENT')).toContainEqual({
    event: 'click_login_page_module',
    properties: { page: 'ID登录页面', module: 'id_login' },
  });
});

test('a kit that the app does not know raises an alert', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  await start();
  fireEvent(screen.getByText(/其他登录方式/), 'press', 'pigeon_login', { code: 'c' });
  expect(alert.mock.calls).toEqual([['无效的登录方式']]);
});

test('an ID signs in past a wrong password, a captcha and a gesture password', async () => {
  standInForHost({
    CaptchaHelper: {
      showCaptcha: (_id, _language, answer) => answer('{"result":true,"validate":"passed"}'),
    },
  });
  const { asked, toasts, routes, store, history } = await start(
    refusal(1001, '账号或密码错误'),
    refusal(5302, '', { captchaId: 'c', mode: 1, engine: 'e' }),
    refusal(1002, '', { times: 0, total: 5 }),
    signedIn,
  );
  act(() => void store.dispatch(updateAggrement(true)));

  expect(screen.getByDisplayValue('100009')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('历史记录'));
  fireEvent.press(screen.getByLabelText('删除 100009'));
  fireEvent.press(screen.getByText('100008'));
  expect(history()).toEqual(['100008']);
  type('请输入ID', '100001');
  type('请输入ID', '100001a');

  type('请输入密码', 'wrong123');
  await tap('登录');
  expect(toasts()).toEqual(['账号或密码错误']);
  type('请输入密码', 'hello123');
  await tap('登录');
  await pass(100);
  drawPattern('0124678');
  await pass();

  const bodies = asked(LOGIN).map(({ body }) => body);
  expect(bodies).toHaveLength(4);
  expect(bodies[1]).toMatchObject({ uid: '100001', password: 'hello123', isWhiteDid: false });
  const captcha = { captcha_result: 'passed', engine: 'e' };
  expect(bodies[2]).toMatchObject({ uid: '100001', ...captcha });
  expect(bodies[3]).toMatchObject({ uid: '100001', ...captcha, gesturePassword: '0124678' });

  expect(routes()).toEqual(['BottomTabScreen']);
  expect(store.getState().userInfoReducer.data).toEqual(user);
  expect(history()).toEqual(['100001', '100008']);
  const login = { loginType: 'id_login', uid: '100001' };
  expect(await DB.get('LOGIN_TYPE')).toEqual(login);
  expect(await secureStorage.getPassword(login)).toBe('hello123');
});
