import { act, fireEvent, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { touristLoginResetAppUI } from '@/core/store/state/configActions';
import { userInfo } from '@/socialData/state/userActions';
import { backPress, type HttpReply, ming, onEmptyPhone } from '@/testing';
import { heldAnswers, openScreens, tap, type } from '@/testing/screens';

const user = { ...ming, sex: 2, token: { access_token: ming.token }, is_new_user: true };

/** The listener added last is asked first. */
const listeners = jest.spyOn(BackHandler, 'addEventListener');
const pressSystemBack = () =>
  void [...listeners.mock.calls].reverse().some(([, listener]) => listener(backPress));

async function start(data: object = user, reply?: () => HttpReply | Promise<HttpReply>) {
  const opened = await openScreens({
    real: ['PerfectUserInfo'],
    stack: ['Splash', 'SplashLogin', 'LoginOther'],
    reply,
  });
  opened.store.dispatch(userInfo(user, true));
  await opened.open('PerfectUserInfo', { data });
  return opened;
}

onEmptyPhone();

test('what the login knew already is saved as it is, without a new picture', async () => {
  const { asked, routes } = await start();
  await tap('立即进入');
  expect(asked('/account/changeProfile')[0]!.body).toEqual({ gender: 2, name: '小明' });
  expect(asked('/user/info')).toHaveLength(1);
  expect(routes()).toEqual(['BottomTabScreen']);
});

test('who is called by a number can go on', async () => {
  const { asked } = await start({ ...user, name: 404 });
  await tap('立即进入');
  expect(asked('/account/changeProfile').map(({ body }) => body)).toEqual([{ gender: 2, name: '404' }]);
});

test('after a login inside the app the user is back where they were', async () => {
  const { routes, store } = await start();
  store.dispatch(touristLoginResetAppUI({ resetApp: false }));
  await tap('立即进入');
  expect(routes()).toEqual(['Splash']);
});

test('a user without a name is asked for one; a failure leaves the form as it is', async () => {
  let reply: HttpReply = 'offline';
  const { asked, routes, toasts } = await start({ id: ming.id }, () => reply);
  expect(screen.queryByText('请选择性别')).toBeTruthy();
  await tap('立即进入');
  type('请输入昵称', '小橙');
  await tap('立即进入');
  expect(toasts()).toEqual(['请输入昵称', '当前网络不可用，请联网后重试']);

  reply = { json: { code: 1000 } };
  await tap('立即进入');
  expect(asked('/account/changeProfile').at(-1)!.body).toEqual({ gender: 2, name: '小橙' });
  expect(routes()).toEqual(['BottomTabScreen']);
});

test('who skips the step while it is saved is not thrown back from the next page', async () => {
  const profile = heldAnswers();
  const { open, routes } = await start(user, profile.answer);
  await tap('立即进入');
  act(pressSystemBack);
  await open('Setting');
  await profile.give(0);
  expect(routes()).toEqual(['BottomTabScreen', 'Setting']);
});

test.each([
  ['the back button of the page', () => fireEvent.press(screen.getByTestId('id_button_pageheader_back'))],
  ['that of the system', () => act(pressSystemBack)],
])('%s skips the step', async (_name, goBack) => {
  const { asked, routes } = await start();
  goBack();
  expect(asked('/account/changeProfile')).toEqual([]);
  expect(routes()).toEqual(['BottomTabScreen']);
});
