import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { ok, onEmptyPhone, refusal } from '@/testing';
import { heldAnswers, pass, tap } from '@/testing/screens';
import { openSignedIn, type Scene } from '@/testing/signedIn';
import { leavePage, tapLabelled } from '@/testing/touches';
import { Slider } from '@/ui/controls/Slider';
import { MicrophoneAnimation } from '@/ui/hostViews/MicrophoneAnimation';
import { neutral } from './decorColors';

onEmptyPhone();
const SWITCH = 'ACTION_SWITCH_CONTROLLER';
const color_info = { id: 'c1', using: 'loc_1', data: { loc_1: { ...neutral, r: 77 } } };
const item = { mic_effect_type: 'wave', color_cost_num: 2, color_info };

async function openPalette(allParams: object | undefined, answers?: Scene['answers']) {
  const app = await openSignedIn({ route: 'AvatarPalette', answers });
  await pass(500);
  app.host.messages.length = 0;
  const open = () => app.open('AvatarPalette', { switch_controller: 'true', allParams });
  await open();
  return { ...app, open };
}

const slide = (place: number, value: number) =>
  act(() => screen.UNSAFE_getAllByType(Slider)[place]!.props.onValueChange(value));

test.each([
  [undefined, '数据异常'],
  [{ item: { name: '帽子' } }, '数据异常'],
  [{ item: { avatar_box_type: 'plate', has_text: true } }, '自定义文字头框配置数据异常'],
])('with %j it says so and hands back to the host', async (allParams, toast) => {
  const { toasts, routes, host, store } = await openPalette(allParams);
  await pass(500);
  expect([toasts(), routes(), host.sent(SWITCH)]).toEqual([
    [toast],
    ['BottomTabScreen'],
    [{ operate: 'closeRN' }],
  ]);
  expect(store.getState().app.currentModal).toBeFalsy();
});

test.each([
  [{ color_info: { ...color_info, using: 'loc_2' }, card_left: 0 }, 'loc_2', 0],
  [{}, 'loc_1', 5],
])(
  'after the answer %j the host gets the decoration as it stands, once',
  async (answer, using, card_count) => {
    const { asked, host, store } = await openPalette(
      { item, card_count: 5 },
      { '/decor_color/edit_bind': ok(answer) },
    );
    slide(2, 100);
    screen.getByText('-2');
    await tap('保存');
    await tap('保存并替换');
    await pass(500);
    expect(asked('/decor_color/edit_bind').map(({ body }) => body.info)).toEqual([
      '{"r":77,"g":70,"b":50,"hue":0}',
    ]);
    expect(store.getState().app.currentModal).toBe('AvatarPalette');
    await leavePage();
    const params = { item: { ...item, color_info: { ...color_info, using } }, card_count };
    expect(host.sent(SWITCH)).toEqual([
      { operate: 'closeRN', sendAction: { action: 'refreshColors', params } },
    ]);
  },
);

test('cards are spent on a colour once at a time, and a refusal is not told as a save', async () => {
  const server = heldAnswers();
  const { asked, toasts } = await openPalette({ item }, { '/decor_color/edit_bind': server.answer });
  slide(2, 100);
  for (const text of ['保存', '保存并替换', '保存', '保存并替换']) await tap(text);
  expect(asked('/decor_color/edit_bind')).toHaveLength(1);
  await server.give(0, refusal(1001, '调色盘不足'));
  expect(toasts()).toEqual(['调色盘不足']);
});

test('a quick reopening shows the saved colour; sliding leaves the cells alone; a reset drops the edit', async () => {
  const { open, host } = await openPalette({ item });
  await leavePage();
  expect(host.sent(SWITCH)).toEqual([{ operate: 'closeRN' }]);
  await open();
  screen.getByText('77');
  const cell = () => within(screen.getByTestId('loc_1')).UNSAFE_getByType(MicrophoneAnimation).props;
  const before = cell();
  slide(1, 12);
  expect(cell()).toBe(before);
  await tap('重置');
  screen.getByText('77');
  expect(screen.getByText('重置')).toBeDisabled();
  await tapLabelled('调色盘使用说明');
  screen.getByText('未使用的调色盘不会过期。');
  fireEvent.press(screen.getByText('原色'));
  expect(screen.UNSAFE_queryAllByType(Slider)).toEqual([]);
});
