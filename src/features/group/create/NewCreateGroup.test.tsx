import { act, fireEvent, screen } from '@testing-library/react-native';
import { actionType } from '@/constants/actionTypes';
import { imagePicker } from '@/core/platform/imagePicker';
import type { AppStore } from '@/core/store/types';
import { ok, onEmptyPhone, refusal } from '@/testing';
import { heldAnswers, pass, tap, type } from '@/testing/screens';
import { withConfig } from '@/testing/settings';
import { openSignedIn, type Scene } from '@/testing/signedIn';
import { leavePage } from '@/testing/touches';

onEmptyPhone();
const CREATE = '/group/create_v2';
const CONVERSATION = 'ACTION_CREATE_FAMILY_CONVERSATION';

async function send(name = '茶话会', shortName = '茶话', description = ' ') {
  type('请输入2-16个字符', name);
  type('请输入2个汉字', shortName);
  type('家族最多输入200个字符', description);
  await pass(1001);
  fireEvent.press(screen.getByRole('button', { name: '创建家族' }));
  await pass();
}

async function openForm(scene: Scene = {}) {
  const app = await openSignedIn({ route: 'CreateGroup', ...scene });
  return {
    ...app,
    overlays: () => app.store.getState().loading.count,
    async hostAnswers(params: { useleancloud?: boolean; conversationId?: string; reason?: string }) {
      act(() => app.host.push(CONVERSATION, params));
      await pass();
    },
  };
}

test('the first thing that is wrong is told, and nothing is asked', async () => {
  const { host, toasts } = await openForm({
    user: { game: { level: 19 } },
    prepare: withConfig({ create_family: { limitation: { level: 20 } } }),
  });
  for (const form of [
    ['', ''],
    [' ', '家族'],
    ['家', ''],
    ['家', 'ab'],
    ['家', '家。'],
    ['家', '家族', ''],
    [],
  ])
    await send(...form);
  expect(toasts()).toEqual([
    '输入家族名称',
    '输入家族名称',
    '输入家族简称',
    '家族简称为2个汉字',
    '家族简称为2个汉字',
    '请输入家族介绍',
    '等级不足，无法创建',
  ]);
  expect(host.sent(CONVERSATION)).toEqual([]);
});

test('a host that refuses, keeps silent or is left behind leaves no overlay and founds nothing', async () => {
  const { asked, toasts, overlays, hostAnswers } = await openForm();
  await hostAnswers({});
  await send();
  await hostAnswers({ useleancloud: true, reason: '群聊已满' });
  await send();
  expect(overlays()).toBe(1);
  await pass(20_000);
  await hostAnswers({});
  expect([toasts(), overlays()]).toEqual([['群聊已满', '创建家族失败'], 0]);
  await send();
  await leavePage();
  expect([overlays(), asked(CREATE)]).toEqual([0, []]);
});

test('one answer founds one family, also without its icon, and the directory closes with the form', async () => {
  jest.spyOn(imagePicker, 'pick').mockResolvedValue({ path: 'file:/icon.jpg', width: 600, height: 600 });
  const { asked, host, open, routes, overlays, hostAnswers } = await openForm({
    host: { uploadImageToQiNiu: (_path, _timeout, answer) => answer('failed') },
  });
  await leavePage();
  await open('GroupList');
  await open('CreateGroup');
  await tap('上传家族图标');
  await tap('从相册选择');
  await pass(500);
  await send();
  act(() => host.push(CONVERSATION, { useleancloud: true, conversationId: 'c1' }));
  await hostAnswers({ useleancloud: true, conversationId: 'c2' });
  expect(host.calls.filter(({ name }) => name === 'uploadImageToQiNiu')).toHaveLength(1);
  expect(asked(CREATE).map(({ body }) => body)).toEqual([
    { name: '茶话会', short_name: '茶话', desc: ' ', lc_id: 'c1' },
  ]);
  expect([routes(), overlays()]).toEqual([['BottomTabScreen'], 0]);
});

test('a success after the form was left closes no other page', async () => {
  const server = heldAnswers();
  const { open, routes, hostAnswers } = await openForm({ answers: { [CREATE]: server.answer } });
  await send();
  await hostAnswers({});
  await leavePage();
  await open('GroupList');
  await server.give(0, ok());
  expect(routes()).toEqual(['BottomTabScreen', 'GroupList']);
});

test('the lowest level may found; a second tap asks nothing, and a refusal keeps the form', async () => {
  const server = heldAnswers();
  const { host, routes, toasts, overlays, hostAnswers } = await openForm({
    user: { game: { level: 20 } },
    prepare: withConfig({ create_family: { limitation: { level: 20 } } }),
    answers: { [CREATE]: server.answer },
  });
  await send();
  await hostAnswers({});
  await send();
  expect(host.sent(CONVERSATION)).toHaveLength(1);
  await server.give(0, refusal(1001, '名称已被使用'));
  expect([toasts(), routes()?.at(-1), overlays()]).toEqual([['名称已被使用'], 'CreateGroup', 0]);
});

test.each<[string, (store: AppStore) => unknown]>([
  ['the sign-in', ({ dispatch }) => act(() => dispatch({ type: actionType.USER_LOGOUT }))],
  ['its form', leavePage],
])('an upload of the icon that outlives %s founds nothing', async (_name, end) => {
  jest.spyOn(imagePicker, 'pick').mockResolvedValue({ path: 'file:/icon.jpg', width: 600, height: 600 });
  const { asked, store, overlays, hostAnswers } = await openForm({
    host: { uploadImageToQiNiu: (_path, _timeout, answer) => void setTimeout(() => answer('failed'), 5000) },
  });
  await tap('上传家族图标');
  await tap('从相册选择');
  await pass(500);
  await send();
  await hostAnswers({});
  await end(store);
  await pass(5000);
  expect([asked(CREATE), overlays()]).toEqual([[], 0]);
});
