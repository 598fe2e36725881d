/*
 * Checks what a sign-in answer may still do when it comes late. The first group runs the same
 * three tests over four ways to sign in: each opens its form, sends it and holds the server's
 * answer back until the test has changed the situation. Two single tests follow, for a user who
 * changes their own password and for a kit that answers late.
 */
import { act, screen } from '@testing-library/react-native';
import { standInForHost } from '@/core/platform/host';
import { pop } from '@/core/routing/navigationService';
import { updateAggrement } from '@/core/store/state/appActions';
import type { Page } from '@/shell/navigation/screens';
import { userInfo } from '@/socialData/state/userActions';
import { hua, ming, ok, onEmptyPhone } from '@/testing';
import { heldAnswers, openScreens, pass, tap, tapLogin, type } from '@/testing/screens';
import { saveRegisterData } from './register/registerActions';

jest.mock('@/core/platform/secureStore', () => jest.requireActual('@/core/platform/secureStore.web'));

/**
 * The server wraps the token in an object, while the store keeps the bare string; the expectations
 * below compare with the latter.
 */
const signedIn = (user: typeof ming) => ({ ...user, token: { access_token: user.token } });

onEmptyPhone();

/**
 * What differs between the ways: the screen, the request whose answer is held back, and the steps
 * that send it.
 */
interface Road {
  form: Page;
  path: string;
  send: () => Promise<void>;
}

const roads: { [name: string]: Road } = {
  login: {
    form: 'LoginOther',
    path: '/account/login_v2',
    async send() {
      type('请输入手机号', '912000001');
      type('请输入密码', 'hello123');
      await tap('登录');
    },
  },
  registration: {
    form: 'RegisterUserInfo',
    path: '/account/register',
    // Only the name is typed here; phone, code, password and gender are put into the store by
    // `prepare`.
    async send() {
      type('请输入昵称', '小橙');
      await tap('立即进入');
    },
  },
  recovery: {
    form: 'ChangePassword',
    path: '/account/changePassword',
    async send() {
      type('请输入手机号', '912000001');
      type('请输入验证码', '123456');
      type('请输入密码', 'new123');
      await tap('保存并登录');
    },
  },
  kit: { form: 'SplashLogin', path: '/auth/qq/callback', send: () => tapLogin('qq_login') },
};

const qq = { access_token: 'q', expires_in: 1, oauth_consumer_key: 'k', openid: 'o' };

/** Sends the form; the answer is given later. */
async function send({ form, path, send }: Road, user?: typeof ming) {
  standInForHost({ QQKit: { isInstalled: async () => true, login: async () => qq } });
  const held = heldAnswers();
  const opened = await openScreens({
    real: [form],
    stack: ['BottomTabScreen'],
    // Only the request under test waits; all others are answered at once.
    reply: ({ url }) => (url.includes(path) ? held.answer() : ok({})),
    prepare({ dispatch }) {
      dispatch(updateAggrement(true));
      dispatch(
        saveRegisterData({ phone: '+886912000001', code: '1', password: 'a1b2c3', gender: 1, name: '' }),
      );
      if (user) dispatch(userInfo(signedIn(user), true));
    },
  });
  // Opened on top of the tabs, so that `pop` has a screen to go back to.
  await opened.open(form);
  await send();
  const { userInfoReducer } = opened.store.getState();
  // Makes sure that exactly one request is out and that nobody has been signed in or replaced yet.
  // Otherwise the tests that expect no change could pass without testing anything.
  expect([opened.asked(path).length, userInfoReducer.data?.id]).toEqual([1, user?.id]);
  return { ...opened, answer: (data: object | null) => held.give(0, ok(data)) };
}

describe.each(Object.entries(roads))('an answer to a %s', (_name, road) => {
  test('whose form has been left signs nobody in', async () => {
    const { store, answer } = await send(road);
    // The form goes while its request still runs.
    act(pop);
    await answer(signedIn(ming));
    expect(store.getState().userInfoReducer.data).toBeNull();
  });

  test('replaces nobody who has signed in since', async () => {
    const { store, answer } = await send(road);
    // Somebody else signs in before the answer to the first login arrives, and has to keep both
    // their data and their token.
    act(() => store.dispatch(userInfo(signedIn(hua), true)));
    await answer(signedIn(ming));
    expect(store.getState().userInfoReducer).toMatchObject({ data: { id: hua.id }, token: hua.token });
  });

  // No data, an empty object, a user without a token, and a token with an empty id: none of them
  // is enough to sign in.
  test.each([null, {}, { ...ming, token: null }, { ...signedIn(ming), id: '' }])(
    'without a user and a token is a failure: %j',
    async (data) => {
      const { store, routes, answer, toasts } = await send(road);
      await answer(data);
      expect(store.getState().userInfoReducer.data).toBeNull();
      expect(toasts()).toEqual(['登录失败，请稍后重试']);
      // The form stays in front, so the user can try again.
      expect(routes()?.at(-1)).toBe(road.form);
    },
  );
});

// The exception to the first test: the answer is for the user who is signed in already, so it
// counts though the form is gone.
test('who has changed their own password gets the new token also on another page, and stays there', async () => {
  const { store, open, routes, answer } = await send(roads.recovery!, ming);
  act(pop);
  await open('Setting');
  await answer({ ...ming, token: { access_token: 'renewed' } });
  expect(store.getState().userInfoReducer.token).toBe('renewed');
  // No way on from a login is taken: the page opened meanwhile stays on top.
  expect(routes()).toEqual(['BottomTabScreen', 'Setting']);
});

test('a kit that answers after the user has gone on to the phone login begins nothing', async () => {
  // Replaced by the promise's `resolve` once the kit is asked, which lets the test choose the
  // moment of the answer.
  let authorise = (_answer: typeof qq) => {};
  standInForHost({
    QQKit: {
      isInstalled: async () => true,
      login: () =>
        new Promise((resolve) => {
          authorise = resolve;
        }),
    },
  });
  const { asked, open } = await openScreens({
    real: ['SplashLogin', 'LoginOther'],
    stack: ['BottomTabScreen', 'SplashLogin'],
    prepare: ({ dispatch }) => dispatch(updateAggrement(true)),
  });
  await tapLogin('qq_login');
  await open('LoginOther');
  authorise(qq);
  // Gives the steps after the kit's answer time to run; checked at once, the list of requests
  // would be empty in any case.
  await pass();
  expect(asked('/auth/qq/callback')).toEqual([]);
  expect(screen.getByText('登录')).toBeTruthy();
});
