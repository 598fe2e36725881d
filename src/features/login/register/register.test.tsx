import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen } from '@testing-library/react-native';
import { actionType } from '@/constants/actionTypes';
import { standInForHost } from '@/core/platform/host';
import { imagePicker, PickerError } from '@/core/platform/imagePicker';
import { DB, secureStorage } from '@/core/storage';
import { type HttpCall, type HttpReply, installHost, ming, ok, onEmptyPhone } from '@/testing';
import { openScreens, pass, tap, type } from '@/testing/screens';

jest.mock('@/core/platform/imagePicker', () => ({
  ...jest.requireActual('@/core/platform/imagePicker'),
  imagePicker: { pick: jest.fn(), capture: jest.fn() },
}));
jest.mock('@/core/platform/secureStore', () => jest.requireActual('@/core/platform/secureStore.web'));
const picker = jest.mocked(imagePicker);

const user = { ...ming, token: { access_token: ming.token }, is_new_user: true };
const PHONE = '+886955000111';

/** A server that knows the code "1 2&3"; `changes` answer some paths in another way. */
const server =
  (changes: { [path: string]: (call: HttpCall) => HttpReply } = {}) =>
  (call: HttpCall): HttpReply => {
    const { pathname, searchParams } = new URL(call.url);
    if (changes[pathname]) return changes[pathname](call);
    if (pathname === '/account/register') return ok(user);
    if (pathname === '/account/verify' && searchParams.get('code') !== '1 2&3') {
      return { json: { code: 1005, message: '验证码错误' } };
    }
    return ok();
  };

const start = (options: Partial<Parameters<typeof openScreens>[0]> = {}) =>
  openScreens({
    real: ['Register', 'RegisterUserInfo'],
    stack: ['Splash', 'Register'],
    reply: server(),
    ...options,
  });

function fillIn(fields: { phone?: string; code?: string; password?: string; repeat?: string } = {}) {
  const { phone = '955000111', code = '1 2&3', password = 'abc123', repeat = password } = fields;
  type('请输入手机号', phone);
  type('请输入验证码', code);
  type('请输入密码', password);
  type('请再次输入密码', repeat);
}

const accept = () => fireEvent.press(screen.getByRole('checkbox'));

onEmptyPhone();

test('somebody registers: a wrong code first, then a name and a picture', async () => {
  const host = installHost({
    uploadImageToQiNiu: (_path, _timeout, callback) =>
      callback(null, JSON.stringify({ result: true, file_url: 'https://img.test/1.jpg', file_id: 'f1' })),
  });
  const { asked, routes, toasts, store } = await start({ host });
  accept();
  fillIn({ code: '999' });
  await tap('下一步');
  expect(toasts()).toEqual(['验证码错误']);
  expect(store.getState().registerReducer.data).toBeNull();

  type('请输入验证码', '1 2&3');
  await tap('下一步');
  expect(asked('/account/verify').at(-1)!.url).toContain(`?phone=${PHONE}&code=1%202%263`);
  expect(routes()).toEqual(['Splash', 'Register', 'RegisterUserInfo']);

  picker.pick.mockResolvedValueOnce({ path: 'file:///cache/a.jpg', width: 600, height: 600 });
  fireEvent.press(screen.getByLabelText('选择头像'));
  await tap('从相册选择');
  type('请输入昵称', '小\n橙 ');
  await tap('立即进入');
  expect(host.calls.find(({ name }) => name === 'uploadImageToQiNiu')!.args[0]).toBe('///cache/a.jpg');
  expect(asked('/account/register')[0]!.body).toEqual({
    ...{ adid: '', idfa: '', gps_adid: '', android_id: '', idfv: '', adon: false, oaid: '', device: '' },
    phone: PHONE,
    name: '小橙 ',
    code: '1 2&3',
    gender: 2,
    password: 'abc123',
    avatar: 'https://img.test/1.jpg',
    objectId: 'f1',
    host: 'cn',
  });

  expect(routes()).toEqual(['BottomTabScreen']);
  const { userInfoReducer, login, registerReducer } = store.getState();
  expect(userInfoReducer).toMatchObject({ token: ming.token, isLoginIn: true, isTourist: false });
  expect(login.historyAccount).toEqual({ phone: PHONE, loginType: 'phone_login', account: true });
  expect(host.sent('ACTION_REPORT_EVENT').map(({ event }) => event)).toEqual(
    expect.arrayContaining(['app_report_register', 'app_report_login']),
  );

  // The password is in the secure store, and nowhere else.
  const stored = { loginType: 'phone_login', phone: PHONE };
  expect(await DB.get('LOGIN_TYPE')).toEqual(stored);
  expect(await secureStorage.getPassword(stored)).toBe('abc123');
  expect(registerReducer.data).toBeNull();
  expect(JSON.stringify(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()))).not.toContain(
    'abc123',
  );
});

test.each([
  ['请输入手机号', { phone: '' }],
  ['请输入验证码', { code: '' }],
  ['请输入密码', { password: '' }],
  ['设置的密码需符合6~16的字母+数字', { password: 'abcdef' }],
  ['请确认输入的密码', { repeat: '' }],
  ['两次密码不一致', { repeat: 'abc124' }],
])('"%s" is told before anything is sent', async (text, fields) => {
  const { asked, toasts } = await start();
  accept();
  fillIn(fields);
  await tap('下一步');
  expect(toasts()).toEqual([text]);
  expect(asked('/account/verify')).toEqual([]);
});

test('without the agreement a bubble asks for it, for three seconds', async () => {
  const { toasts } = await start();
  await tap('下一步');
  expect(screen.queryByText('请先勾选同意后再进行登录')).toBeTruthy();
  expect(toasts()).toEqual([]);
  await pass(3000);
  expect(screen.queryByText('请先勾选同意后再进行登录')).toBeNull();
});

test('offline nothing is sent, and what was typed stays', async () => {
  const { asked, store, toasts } = await start();
  store.dispatch({ type: actionType.NET_CONNECTED, payload: { isNetStatus: false } });
  accept();
  fillIn();
  await tap('下一步');
  expect(toasts()).toEqual(['网络异常，请检查您的网络连接']);
  expect(asked('/account/verify')).toEqual([]);

  store.dispatch({ type: actionType.NET_CONNECTED, payload: { isNetStatus: true } });
  await tap('下一步');
  expect(asked('/account/verify')).toHaveLength(1);
});

test('a code is asked for after a passed captcha, and again at once when it could not be sent', async () => {
  const captcha = { need_verify: true, captcha_id: 'c1', verify_type: 1 };
  let answer: (json: string) => void = () => {};
  const helper = { showCaptcha: jest.fn((_id, _language, callback) => (answer = callback)) };
  standInForHost({ CaptchaHelper: helper });
  const { asked, toasts } = await start({
    reply: server({
      '/captcha/api': () => ok(captcha),
      '/account/regCode_v2': () => 'offline',
    }),
  });
  type('请输入手机号', '955000111');
  await tap('获取验证码');
  await pass(100);
  expect(helper.showCaptcha).toHaveBeenCalledWith('c1', '0', expect.any(Function));
  answer(JSON.stringify({ result: false, type: 'close' }));
  await pass();
  expect(asked('/account/regCode_v2')).toEqual([]);

  answer(JSON.stringify({ result: true, validate: 'v1' }));
  await pass();
  const { searchParams } = new URL(asked('/account/regCode_v2')[0]!.url);
  expect(searchParams.get('captcha_result')).toBe('v1');
  expect(toasts()).toEqual(['当前网络不可用，请联网后重试']);
  expect(screen.queryByText('获取验证码')).toBeTruthy();
});

test('two taps before the captcha is passed send one text message', async () => {
  const answers: ((json: string) => void)[] = [];
  const helper = { showCaptcha: jest.fn((_id, _language, callback) => void answers.push(callback)) };
  standInForHost({ CaptchaHelper: helper });
  const captcha = { need_verify: true, captcha_id: 'c1', verify_type: 1 };
  const { asked } = await start({ reply: server({ '/captcha/api': () => ok(captcha) }) });
  type('请输入手机号', '955000111');
  for (const _ of [1, 2]) {
    await tap('获取验证码');
    await pass(100);
  }
  expect(answers).toHaveLength(2);
  for (const answer of answers) answer(JSON.stringify({ result: true, validate: 'v1' }));
  await pass();
  expect(asked('/account/regCode_v2')).toHaveLength(1);
});

describe('the profile step', () => {
  const open = async (options: Parameters<typeof start>[0] = {}) => {
    const opened = await start(options);
    accept();
    fillIn();
    await tap('下一步');
    return opened;
  };

  test('an upload that never answers does not keep anybody from signing up', async () => {
    const { asked, toasts } = await open();
    picker.capture.mockResolvedValueOnce({ path: 'file:///cache/a.jpg', width: 600, height: 600 });
    fireEvent.press(screen.getByLabelText('选择头像'));
    await tap('拍照');
    await tap('请选择性别');
    await tap('男');
    type('请输入昵称', '小橙');
    await tap('立即进入');
    await pass(59_000);
    expect(asked('/account/register')).toEqual([]);
    await pass(1000);
    const { body } = asked('/account/register')[0]!;
    expect(body.avatar).toMatch(/\/default\/male_wolf\.png$/);
    expect(body).not.toHaveProperty('objectId');
    expect(toasts()).toEqual(['头像上传失败，稍后可在个人资料中重新上传']);
  });

  test.each([
    ['不支持选择的图片', new PickerError('E_NO_IMAGE_DATA_FOUND')],
    ['无法使用相机，请在系统设置中允许', new PickerError('E_NO_CAMERA_PERMISSION')],
    ['图片选择失败', new Error('?')],
  ])('"%s" is told, and the form goes on', async (text, error) => {
    const { asked, toasts } = await open();
    picker.capture.mockRejectedValueOnce(error);
    fireEvent.press(screen.getByLabelText('选择头像'));
    await tap('拍照');
    expect(toasts()).toEqual([]);
    await pass(500);
    expect(toasts()).toEqual([text]);
    type('请输入昵称', ' ');
    await tap('立即进入');
    expect(toasts().at(-1)).toBe('请输入昵称');
    expect(asked('/account/register')).toEqual([]);
  });

  test('a registration that fails can be sent again as it is', async () => {
    let isDown = true;
    const { asked, routes, toasts } = await open({
      reply: server({ '/account/register': () => (isDown ? 'offline' : ok(user)) }),
    });
    type('请输入昵称', '小橙');
    await tap('立即进入');
    expect(toasts()).toEqual(['当前网络不可用，请联网后重试']);
    isDown = false;
    await tap('立即进入');
    const [first, second] = asked('/account/register');
    expect(second!.body).toEqual(first!.body);
    expect(routes()).toEqual(['BottomTabScreen']);
  });
});
