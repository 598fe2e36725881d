/*
 * Drives the page for a new password from typing to login, with a server whose replies each test
 * can set. The tests follow a request through to its effects: the signed-in user in the store, the
 * stored login and password, the friends in the local database and the open screens. The server
 * signs in ming unless a test replaces that reply, so the account opened before decides whether
 * the login changes the user.
 */
import { screen } from '@testing-library/react-native';
import { DB, secureStorage } from '@/core/storage';
import { touristLoginResetAppUI } from '@/core/store/state/configActions';
import { getAllFriends, insertFriend } from '@/socialData/localDatabase';
import { userInfo } from '@/socialData/state/userActions';
import { type HttpReply, hua, longName, ming, onEmptyPhone } from '@/testing';
import { openScreens, pass, tap, type } from '@/testing/screens';
import { openSocialData } from '@/testing/socialData';

jest.mock('@/core/platform/secureStore', () => jest.requireActual('@/core/platform/secureStore.web'));

const PHONE = '+886912000001';
/**
 * The server sends the token inside an object, while the test users and the store hold it as plain
 * text.
 */
const signedIn = (user: typeof ming) => ({ ...user, token: { access_token: user.token } });

/** The page, with ming's account behind the number. */
const start = (replies: { [path: string]: HttpReply } = {}) =>
  openScreens({
    real: ['ChangePassword'],
    stack: ['BottomTabScreen', 'ChangePassword'],
    // Replies are looked up by path. Without one the server answers with code 1000, which the page
    // takes as success, and only the password request gets a user with it.
    reply: ({ url }) =>
      replies[new URL(url).pathname] ?? {
        json: { code: 1000, data: url.includes('changePassword') ? signedIn(ming) : {} },
      },
  });

function fillIn({ password = 'new123' } = {}) {
  // Typed without the country code; the requests carry it as in PHONE.
  type('请输入手机号', '912000001');
  type('请输入验证码', '123456');
  type('请输入密码', password);
}

onEmptyPhone();

test('a new password signs in, and is kept for the next login alone', async () => {
  const earlier = { loginType: 'phone_login', phone: '+1555' };
  await DB.put('LOGIN_TYPE', earlier);
  await secureStorage.putPassword(earlier, 'old123');
  const { asked, routes, store, toasts } = await start();
  type('请输入手机号', '912000001');
  await tap('获取验证码');
  expect(new URL(asked('/account/changeCode')[0]!.url).search).toBe(`?phone=${PHONE}`);
  await pass(1000);
  // The countdown has started: after a second anything from 50s to 59s will do.
  expect(screen.queryByText(/^5\ds$/)).toBeTruthy();

  // Long enough with six characters, but without a digit. The page refuses it by itself: the first
  // request recorded below already carries `new123`.
  fillIn({ password: 'abcdef' });
  await tap('保存并登录');
  expect(toasts()).toEqual(['设置的密码需符合6~16的字母+数字']);
  fillIn();
  await tap('保存并登录');
  expect(asked('/account/changePassword')[0]!.body).toEqual({
    phone: PHONE,
    password: 'new123',
    code: '123456',
  });
  expect(store.getState().userInfoReducer).toMatchObject({ isLoginIn: true, token: ming.token });
  expect(routes()).toEqual(['BottomTabScreen']);
  const login = { loginType: 'phone_login', phone: PHONE };
  expect(await DB.get('LOGIN_TYPE')).toEqual(login);
  expect(await secureStorage.getPassword(login)).toBe('new123');
  // The login before this one loses its stored password, so one password remains on the device.
  expect(await secureStorage.getPassword(earlier)).toBeNull();
});

test.each([
  ['another account', hua, 0],
  ['the same account', ming, 1],
])('opened from the settings of %s', async (_name, former, friendsLeft) => {
  const { routes, store } = await start();
  // The friend is put into the former user's data. Signing in ming afterwards shows none of it to
  // another account, but keeps it when the account is the same.
  openSocialData(former.id);
  insertFriend(longName);
  store.dispatch(userInfo(signedIn(former), true));
  // Left behind by an earlier login inside the app.
  store.dispatch(touristLoginResetAppUI({ resetApp: false }));
  fillIn();
  await tap('保存并登录');
  expect(store.getState().userInfoReducer.data?.id).toBe(ming.id);
  expect(await getAllFriends()).toHaveLength(friendsLeft);
  expect(routes()).toEqual(['BottomTabScreen']);
});

test('a refusal is told, and everything typed stays', async () => {
  const { asked, routes, toasts } = await start({
    '/account/changeCode': { json: { code: 1005, message: '该手机号尚未注册' } },
    '/account/changePassword': { json: { code: 1005, message: '验证码错误' } },
  });
  fillIn();
  await tap('获取验证码');
  await pass(1000);
  // After a refusal no countdown runs, so the button can be tapped again at once.
  expect(screen.queryByText('获取验证码')).toBeTruthy();
  await tap('保存并登录');
  // The second tap sends what is still in the fields; equal bodies prove that the refusal has
  // cleared nothing.
  await tap('保存并登录');
  expect(toasts()).toEqual(['该手机号尚未注册', '验证码错误', '验证码错误']);
  const [first, second] = asked('/account/changePassword');
  expect(second!.body).toEqual(first!.body);
  expect(routes()).toEqual(['BottomTabScreen', 'ChangePassword']);
});
