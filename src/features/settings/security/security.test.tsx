import { fireEvent, screen } from '@testing-library/react-native';
import { dangerouslyGetState } from '@/core/routing/navigationService';
import { ok, onEmptyPhone, refusal } from '@/testing';
import { drawPattern } from '@/testing/gesture';
import { heldAnswers, pass, tap } from '@/testing/screens';
import { openSignedIn, type Scene } from '@/testing/signedIn';
import { leavePage } from '@/testing/touches';
import { updateGestureErrorCount } from '../state/securityActions';

onEmptyPhone();
const CHECK = '/gesture/checkPassword';

async function draw(pattern: string) {
  drawPattern(pattern);
  await pass(700);
}
const counted =
  (count: number, total: number): Scene['prepare'] =>
  (store) =>
    void store.dispatch(updateGestureErrorCount({ count, total }));
const top = () => dangerouslyGetState()?.routes.at(-1);

test('a new pattern needs four points and its repetition, and is sent once', async () => {
  const server = heldAnswers();
  const { asked, open, routes, store } = await openSignedIn({
    route: 'SetGesturePassword',
    answers: { '/gesture/setPassword': server.answer },
  });
  for (const [pattern, message] of [
    ['012', '至少输入4个点，请重新输入'],
    ['0124', '再次绘制图案'],
    ['01245', '两次绘制图案不一致'],
    ['01', '至少输入4个点，请重新输入'],
    ['0124', '验证成功'],
    ['0124', '验证成功'],
  ] as const) {
    await draw(pattern);
    screen.getByText(message);
  }
  expect(asked('/gesture/setPassword').map(({ body }) => body.password)).toEqual(['0124']);
  await leavePage();
  await open('About');
  await server.give(0);
  expect([routes(), store.getState().security.gesturePsdVisible]).toEqual([
    ['BottomTabScreen', 'About'],
    true,
  ]);
});

test("wrong patterns count against the server's limit; a lost connection or a hasty stroke costs none", async () => {
  const server = heldAnswers();
  const { asked, toasts, routes } = await openSignedIn({
    route: 'CheckGesturePassword',
    user: { has_pwd: true },
    prepare: counted(0, 3),
    answers: { [CHECK]: server.answer },
  });
  await draw('01');
  await draw('02');
  expect(asked(CHECK)).toHaveLength(1);
  await server.give(0, 'offline');
  expect([toasts(), screen.queryByText(/手势密码错误/)]).toEqual([['当前网络不可用，请联网后重试'], null]);

  for (const [request, times, left] of [
    [1, 1, 2],
    [2, 2, 1],
    [3, 7, 0],
  ] as const) {
    await draw('01');
    await server.give(request, refusal(1012, '错误', { times }));
    screen.getByText(`手势密码错误，你还可以输入${left}次`);
  }
  await tap('取消');
  expect(routes()).toEqual(['BottomTabScreen']);
});

test('a refusal that counts no wrong entry is told as it is', async () => {
  const { toasts } = await openSignedIn({
    route: 'CheckGesturePassword',
    answers: { [CHECK]: refusal(500, '服务器繁忙') },
  });
  await draw('0124');
  expect(toasts()).toEqual(['服务器繁忙']);
  expect(screen.queryByText(/手势密码错误/)).toBeNull();
});

test('the login password switches the gesture off, once', async () => {
  const server = heldAnswers();
  const { asked, toasts, store, routes } = await openSignedIn({
    route: 'CheckGesturePassword',
    user: { has_pwd: true, isGesture: true },
    prepare: counted(5, 5),
    answers: { '/gesture/loginPassword/check': server.answer },
  });
  await tap('确定');
  fireEvent.changeText(screen.getByLabelText('登录密码'), 'hello123');
  await tap('确定');
  await tap('确定');
  await server.give(0);
  expect([toasts(), asked('/gesture/loginPassword/check').length]).toEqual([['请输入登录密码'], 1]);
  expect(asked('/gesture/close').map(({ body }) => body)).toEqual([{ type: 'login', password: 'hello123' }]);
  expect([store.getState().security.gesturePsdVisible, routes()]).toEqual([false, ['BottomTabScreen']]);
});

test('the gesture stays on when the server will not switch it off', async () => {
  const { toasts, store } = await openSignedIn({
    route: 'CheckGesturePassword',
    user: { has_pwd: true, isGesture: true },
    prepare: counted(5, 5),
    answers: { '/gesture/close': refusal(1001, '稍后再试') },
  });
  fireEvent.changeText(screen.getByLabelText('登录密码'), 'hello123');
  await tap('确定');
  expect([toasts(), store.getState().security.gesturePsdVisible]).toEqual([['稍后再试'], true]);
});

test('the old pattern leads on to a new one, unless the page was left first', async () => {
  const server = heldAnswers();
  const { open, routes } = await openSignedIn({
    route: 'CheckGesturePassword',
    answers: { [CHECK]: server.answer },
  });
  await draw('0124');
  await leavePage();
  await open('CheckGesturePassword', { type: 'update' });
  await server.give(0);
  await draw('0124');
  await server.give(1);
  expect(routes()).toEqual(['BottomTabScreen', 'SetGesturePassword']);
  expect(top()?.params).toEqual({ type: 'update', oldPassword: '0124', from: 'gesture' });
});

test('somebody without a login password is sent to set one', async () => {
  const { routes } = await openSignedIn({ route: 'CheckGesturePassword' });
  await tap('验证登录密码重置');
  await tap('确定');
  expect([routes(), top()?.params]).toEqual([['BottomTabScreen', 'ResetPassword'], { hasPwd: false }]);
});

test('the centre takes no sixth device, and its switch springs back when nothing was settled', async () => {
  const did_list = [1, 2, 3, 4, 5].map((n) => ({ did: `d${n}`, did_name: `手机${n}` }));
  const { asked, toasts } = await openSignedIn({
    route: 'SecurityCenter',
    user: { isGesture: true },
    answers: { '/gesture/white_list/get': ok({ did_list }) },
  });
  await tap('添加当前设备为信任设备');
  expect(toasts()).toEqual(['信任设备数量已达到上限']);
  fireEvent(screen.getByText('手机2'), 'longPress');
  await tap('确定');
  expect(asked('/gesture/white_list/delete')[0]?.body).toEqual({ did: 'd2' });
  screen.getByText('信任设备（4/5）');

  fireEvent(screen.getByLabelText('手势密码'), 'valueChange', false);
  await pass(500);
  expect(top()).toMatchObject({ name: 'CheckGesturePassword', params: { type: 'close' } });
  await leavePage();
  screen.getByText('修改手势密码');
});

test('a device stays trusted when its removal is refused', async () => {
  await openSignedIn({
    route: 'SecurityCenter',
    user: { isGesture: true },
    answers: {
      '/gesture/white_list/get': ok({ did_list: [{ did: 'd', did_name: '旧手机' }] }),
      '/gesture/white_list/delete': refusal(1001, '稍后再试'),
    },
  });
  fireEvent(screen.getByText('旧手机'), 'longPress');
  await tap('确定');
  screen.getByText('信任设备（1/5）');
});

test('the list of logins asks for nothing without a user', async () => {
  const { asked, toasts } = await openSignedIn({ route: 'DeviceLoginList' });
  expect([asked('/device/info'), toasts()]).toEqual([[], ['参数缺失']]);
});
