import { act, screen } from '@testing-library/react-native';
import { popRoute } from '@/core/routing/navigation';
import { type HttpReply, onEmptyPhone } from '@/testing';
import { openScreens, pass, tap, type } from '@/testing/screens';

const SEND = '/bind_email/check_bind_and_send';

onEmptyPhone();

const start = (...replies: (HttpReply | Promise<HttpReply>)[]) =>
  openScreens({
    real: ['ForgetPwdEmail'],
    stack: ['Splash', 'IDLogin', 'ForgetPwdEmail'],
    reply: () => replies.shift()!,
  });

test('somebody corrects the ID until the e-mail is on its way', async () => {
  const { asked, toasts, routes } = await start(
    { json: { code: 1001, message: '该ID未绑定邮箱' } },
    { json: { code: 1001 } },
    'offline',
    { json: { code: 1000, data: {} } },
  );
  await tap('发送');
  expect(asked(SEND)).toEqual([]);

  type('请输入账号ID', '100002');
  for (const _refused of [1, 2, 3]) await tap('发送');
  expect(screen.getByDisplayValue('100002')).toBeTruthy();
  expect(routes()?.at(-1)).toBe('ForgetPwdEmail');

  type('请输入账号ID', '100001');
  await tap('发送');
  expect(asked(SEND).map(({ body }) => body)).toEqual([
    ...Array(3).fill({ uid: '100002' }),
    { uid: '100001' },
  ]);
  expect(toasts()).toEqual([
    '请输入账号ID',
    '该ID未绑定邮箱',
    '发送失败',
    '当前网络不可用，请联网后重试',
    '邮件发送成功，请重置密码后再试',
  ]);
  expect(routes()).toEqual(['Splash', 'IDLogin']);
});

test('an answer that comes after the page was left closes no other page', async () => {
  let answer = (_reply: HttpReply) => {};
  const { toasts, routes } = await start(new Promise((resolve) => (answer = resolve)));
  type('请输入账号ID', '100001');
  await tap('发送');
  act(() => popRoute());
  await pass(500);
  answer({ json: { code: 1000, message: '邮件已发送', data: {} } });
  await pass();
  expect(toasts()).toEqual(['邮件已发送']);
  expect(routes()).toEqual(['Splash', 'IDLogin']);
});
