/*
 * Runs the signed-out splash screen against queued server replies and checks requests, routes,
 * toasts, store and storage. Most tests begin with a recent account that one tap signs in again;
 * the others take the tourist or a kit. Replies are used up in order, so each list reads as the
 * course of one login: refusals that ask for a pattern or a captcha come before the success.
 */
import { act, screen } from '@testing-library/react-native';
import { standInForHost } from '@/core/platform/host';
import { DB, secureStorage } from '@/core/storage';
import { showBanCancellation, updateAggrement, updateLoginType } from '@/core/store/state/appActions';
import { checkRegisterReducer } from '@/core/store/state/checkRegisterReducer';
import { type HttpCall, type HttpReply, hua, ming, ok, onEmptyPhone, refusal } from '@/testing';
import { drawPattern } from '@/testing/gesture';
import { openScreens, pass, tap, tapLogin } from '@/testing/screens';

// The web version takes the place of the native store, so that passwords can be written and read
// back here.
jest.mock('@/core/platform/secureStore', () => jest.requireActual('@/core/platform/secureStore.web'));

const user = { ...ming, lc: 'tw', token: { access_token: ming.token } };
const signedIn = ok(user);

const phone = '+886912000001';
/**
 * The id matters besides the name: without one the screen does not allow the pattern dialog.
 */
const recent = { loginType: 'phone_login', phone, id: hua.id, name: hua.name, image: hua.image };

/** The screen after a sign-out. `replies` answer the logins one after another. */
async function start({ account = recent as object, replies = [] as HttpReply[], state = {} } = {}) {
  // This is the record that a login rewrites and a refusal strips; the tests read it back under
  // the same key.
  await DB.put('LOGIN_TYPE', account);
  // Stored for the phone account whichever account the test starts with.
  await secureStorage.putPassword(recent, 'hello123');
  // The query is cut off first, so that only the path decides whether a call is a login.
  const isLogin = ({ url }: HttpCall) => /\/(auth|account)\//.test(url.split('?')[0]!);
  const opened = await openScreens({
    real: ['Splash'],
    stack: ['BottomTabScreen'],
    // Only logins take a reply from the queue. Other calls, and logins after the last reply, get a
    // plain success with empty data.
    reply: (call) => (isLogin(call) && replies.shift()) || { json: { code: 1000, data: {} } },
    state,
  });
  // The screen reads the account from the store, not from the storage. This and the agreement have
  // to be there before Splash opens.
  opened.store.dispatch(updateLoginType({ ...account, account: true }));
  opened.store.dispatch(updateAggrement(true));
  await opened.open('Splash', { type: 'USER_LOGOUT' });
  return opened;
}

onEmptyPhone();

test('one tap signs the recent account in again', async () => {
  const { asked, routes, host, store } = await start({ replies: [signedIn] });
  expect(screen.getByText('阿花')).toBeTruthy();
  await tap('一键登录');
  expect(asked('/account/login_v2').map(({ body }) => body)).toEqual([
    expect.objectContaining({ phone, password: 'hello123', did: '', isWhiteDid: false, adid: '' }),
  ]);
  expect(routes()).toEqual(['BottomTabScreen']);
  expect(store.getState().userInfoReducer).toMatchObject({ data: user, token: ming.token, isTourist: false });
  expect(await DB.get('userInfo')).toEqual(user);
  // The id, name and picture are gone from the record after the login; type and phone are enough
  // to find the password.
  expect(await DB.get('LOGIN_TYPE')).toEqual({ loginType: 'phone_login', phone });
  expect(await secureStorage.getPassword({ loginType: 'phone_login', phone })).toBe('hello123');
  const reports = host.sent('ACTION_REPORT_EVENT').map(({ event, properties }) => [event, properties]);
  expect(reports).toContainEqual(['click_login_page_module', { page: 'App启动页', module: '一键登录' }]);
  expect(reports).toContainEqual([
    'app_report_login',
    expect.objectContaining({ is_tourist: false, login_way: 'phone_login' }),
  ]);
});

test('an account that the server refuses is forgotten with its password, not one that had no network', async () => {
  // The two replies answer two taps: the first never reaches the server, the second is turned down
  // by it.
  const { toasts } = await start({ replies: ['offline', refusal(1001, '密码错误')] });
  await tap('一键登录');
  expect(toasts()).toEqual(['当前网络不可用，请联网后重试']);
  // No answer says nothing about the account, so it stays and the next tap can try it again.
  expect(await DB.get('LOGIN_TYPE')).toEqual(recent);

  await tap('一键登录');
  expect(toasts().slice(1)).toEqual(['密码错误']);
  expect(screen.queryByText('一键登录')).toBeNull();
  expect(screen.getByTestId('login-phone_login')).toBeTruthy();
  // What names the account is dropped, while the way it was signed in with stays known.
  expect(await DB.get('LOGIN_TYPE')).toEqual({ loginType: 'phone_login' });
  expect(await secureStorage.getPassword(recent)).toBeNull();
});

test('an account ID is remembered as well as a phone', async () => {
  const account = { loginType: 'id_login', uid: '100001', id: hua.id, name: hua.name };
  // Differs from the password that start stores for the phone, so the request shows which of the
  // two was read.
  await secureStorage.putPassword(account, 'hello456');
  const { asked, host } = await start({ account, replies: [signedIn] });
  await tap('一键登录');
  expect(asked('/auth/login/uid_v2')[0]!.body).toMatchObject({ uid: '100001', password: 'hello456' });
  expect(host.calls).toContainEqual({ name: 'uMengReport', args: ['id_login'] });
  expect(await DB.get('LOGIN_TYPE')).toEqual({ loginType: 'id_login', uid: '100001' });
});

test('without its password the account is asked for it', async () => {
  const { toasts, routes, asked } = await start();
  // Has to come after start, which stores the password.
  await secureStorage.removePassword(recent);
  await tap('一键登录');
  expect(toasts()).toEqual(['请重新输入密码']);
  expect(routes()?.at(-1)).toBe('LoginOther');
  expect(asked('/account/login_v2')).toEqual([]);
});

/**
 * The token in this refusal is a temporary one: it goes with the requests that follow but signs
 * nobody in.
 */
const waiting = { image: '', times: 0, total: 5, did_list: [], token: { access_token: 'waiting' } };

test('a gesture password, a wrong one first, then a captcha: each step keeps what the others gave', async () => {
  standInForHost({
    CaptchaHelper: {
      // Answers as soon as the captcha is shown, as if the user had passed it.
      showCaptcha: (_id, _language, answer) => answer('{"result":true,"validate":"passed"}'),
    },
  });
  // The first reply opens the pattern dialog, the second turns a pattern down, the third asks for
  // a captcha and the last one signs in.
  const replies = [
    refusal(1002, '', waiting),
    refusal(1012, '错误', { times: 1 }),
    refusal(5302, '', { captchaId: 'c', mode: 1, engine: 'e' }),
    signedIn,
  ];
  const { asked, routes, store } = await start({ replies });
  await tap('一键登录');
  // The refusal brought a token, yet there must be no user until the login succeeds.
  expect(store.getState().userInfoReducer.data).toBeNull();
  drawPattern('012');
  await pass();
  // Five tries in total less the one that was used leaves four.
  expect(screen.getByText('手势密码错误，你还可以输入4次')).toBeTruthy();
  // Ticked between the two patterns, so only the requests from the second pattern on must carry
  // it.
  await tap(' 信任此设备并添加到信任列表');
  drawPattern('345');
  // The dialog has closed before the captcha is answered.
  await pass();
  await pass(200);

  const logins = asked('/account/login_v2');
  // The first request has no token; the temporary one then stays for all the others, the captcha
  // round included.
  expect(logins.map(({ headers }) => headers['x-access-token'])).toEqual([
    '',
    'waiting',
    'waiting',
    'waiting',
  ]);
  // What the second pattern request sent has to come again in the one after the captcha, or the
  // server would lack the pattern and the trust.
  const lasting = { phone, password: 'hello123', gesturePassword: '345', isWhiteDid: true };
  expect(logins[2]!.body).toMatchObject(lasting);
  expect(logins[3]!.body).toMatchObject({ ...lasting, captcha_result: 'passed', engine: 'e' });
  expect(routes()).toEqual(['BottomTabScreen']);
  expect(await DB.get('LOGIN_TYPE')).toEqual({ loginType: 'phone_login', phone });
});

test('after the last wrong pattern the account is forgotten; the notice of a ban closes the dialog', async () => {
  // The first two replies open the dialog once for each tap; the third uses up the last of five
  // tries.
  const replies = [
    refusal(1002, '', waiting),
    refusal(1002, '', waiting),
    refusal(1012, '已锁定', { times: 5 }),
  ];
  const { toasts, store } = await start({ replies });
  await tap('一键登录');
  act(() => void store.dispatch(showBanCancellation({ code: 1301, message: '已封禁' })));
  expect(screen.queryByTestId('gesture-pad')).toBeNull();
  // Taking the notice away must not bring the old dialog back. A new tap is needed, which sends a
  // new request.
  act(() => void store.dispatch({ type: 'DISMISS_APP_BAN_CANCELLATION' }));
  expect(screen.queryByTestId('gesture-pad')).toBeNull();

  await tap('一键登录');
  drawPattern('012');
  await pass(500);
  expect(toasts()).toEqual(['已锁定']);
  expect(screen.queryByTestId('gesture-pad')).toBeNull();
  expect(screen.queryByText('一键登录')).toBeNull();
});

test('a tourist comes in without a request', async () => {
  // This record has no phone, uid or id, so the ways to sign in are on the screen instead of a
  // recent account.
  const { store, host, routes, asked } = await start({ account: { loginType: 'qq_login' } });
  await tapLogin('guest_login');
  expect(routes()).toEqual(['BottomTabScreen']);
  expect(asked('/config/home')).toEqual([]);
  const { data, isTourist } = store.getState().userInfoReducer;
  // The tourist is made up on the device, with uid 0 and digits after the name.
  expect([isTourist, data!.uid, data!.name]).toEqual([true, 0, expect.stringMatching(/^游客\d+$/)]);
  expect(await DB.get('userInfo')).toEqual(data);
  expect(await DB.get('LOGIN_TYPE')).toEqual({ loginType: 'guest_login' });
  expect(host.sent('ACTION_REPORT_EVENT')).toContainEqual({
    event: 'app_report_login',
    properties: expect.objectContaining({ is_tourist: true, login_way: 'guest_login' }),
  });
});

describe('a kit that needs a captcha', () => {
  // Does nothing when it is shown, so the test can hold the answer back and give it later.
  const captcha = jest.fn();
  const settings = (need_verify: boolean): HttpReply => ({
    json: { code: 1000, data: { need_verify, captcha_id: 'c', verify_type: 1 } },
  });

  // The function is asked anew for each request for captcha settings, and every other request gets
  // the successful login.
  async function startWithKit(config: () => HttpReply) {
    standInForHost({
      CaptchaHelper: { showCaptcha: captcha },
      FacebookKit: {
        logOut() {},
        // The user has agreed in the kit; the token comes from a separate call below.
        login: async () => ({ isCancelled: false }),
        currentAccessToken: async () => 'f',
      },
    });
    const opened = await openScreens({
      real: ['Splash'],
      stack: ['BottomTabScreen'],
      reply: ({ url }) => (url.includes('/captcha/api') ? config() : signedIn),
    });
    opened.store.dispatch(updateAggrement(true));
    await opened.open('Splash', { type: 'USER_LOGOUT' });
    return opened;
  }

  test('is known before the tap, and only a passed one goes on', async () => {
    const { asked, toasts, routes } = await startWithKit(() => settings(true));
    // All of these go out as the screen opens, before any button is touched.
    expect(asked('/captcha/api')).toHaveLength(3);
    await tapLogin('facebook_login');
    await pass(200);
    // The third argument is the callback that takes the answer as JSON text.
    const answer = captcha.mock.calls[0]![2];
    // Closing the captcha ends the attempt quietly: no request is sent and, as checked at the end,
    // no toast appears.
    await act(async () => answer('{"result":false,"type":"close"}'));
    expect(asked('/auth/facebook')).toEqual([]);
    // This answer has no "result" field; the type and the validation text are enough for it to
    // count as passed.
    await act(async () => answer('{"type":"validate","validate":"v"}'));
    await pass();
    expect(asked('/auth/facebook')[0]!.body).toMatchObject({
      access_token: 'f',
      code: 'f',
      captcha_result: 'v',
    });
    expect([toasts(), routes()]).toEqual([[], ['BottomTabScreen']]);
    expect(await DB.get('LOGIN_TYPE')).toEqual({ loginType: 'facebook_login' });
  });

  test('a login that can not begin says why', async () => {
    // When the captcha settings can't be loaded, the login stops with the network message instead
    // of going on without a captcha.
    const { asked, toasts } = await startWithKit(() => 'offline');
    await tapLogin('facebook_login');
    expect(toasts()).toEqual(['当前网络不可用，请联网后重试']);
    expect(asked('/auth/facebook')).toEqual([]);
  });
});

test('a new user goes on to the first profile', async () => {
  const isNew = { ...user, is_new_user: true };
  const { routes, host } = await start({ replies: [{ json: { code: 1000, data: isNew } }] });
  await tap('一键登录');
  // Splash stays in the stack below the profile, unlike after an ordinary login, which leaves only
  // the tabs.
  expect(routes()).toEqual(['BottomTabScreen', 'Splash', 'PerfectUserInfo']);
  const events = host.sent('ACTION_REPORT_EVENT').map(({ event }) => event);
  // A first login counts as both a registration and a login.
  expect(events).toEqual(expect.arrayContaining(['app_report_register', 'app_report_login']));
});

test('the server can take the way in for tourists away', async () => {
  // The real reducer builds this state, so its shape follows the reducer's own.
  const closed = checkRegisterReducer(undefined, {
    type: 'check_open_register',
    data: { guest_mode: false },
  });
  await start({ account: { loginType: 'qq_login' }, state: { checkRegisterReducer: closed } });
  expect(screen.getByTestId('login-id_login')).toBeTruthy();
  expect(screen.queryByTestId('login-guest_login')).toBeNull();
});
