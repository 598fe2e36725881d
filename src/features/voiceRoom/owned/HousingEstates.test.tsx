import { act, fireEvent, screen } from '@testing-library/react-native';
import { legacyActionTypes } from '@/constants/actionTypes';
import { type Answers, hua, ming, ok, refusal, setPlatform } from '@/testing';
import { heldReply, openAsPlayer } from '@/testing/lobby';
import { pass, tap } from '@/testing/screens';
import { leavePage } from '@/testing/touches';
import { certificateText, readDeed, sealDate } from './roomDeed';
import { optionsOf } from './roomOptions';

async function openRooms(owner_type: string, replies: Answers = {}) {
  const held = heldReply();
  const rooms = [{ _id: 'a', room_id: '77', level: 'audio', title: '小屋', owner_type }];
  const app = await openAsPlayer('HousingEstates', {
    replies: {
      '/room/owned': () => ok({ rooms, page: 1, pages: 1 }),
      '/room/users': () => ok({ users: [ming, hua] }),
      '/room/purchase': held.reply,
      '/room/handover': held.reply,
      ...replies,
    },
  });
  const takePrice = (audioConfig: object | null) =>
    act(() => void app.store.dispatch({ type: legacyActionTypes.CONFIG_AUDIO, code: 1000, audioConfig }));
  takePrice({ room_price: 500 });
  return { ...app, ...held, takePrice };
}

async function choose(option: string) {
  fireEvent.press(screen.getByLabelText('房间设置'));
  await tap(option);
  await pass(400);
}

beforeEach(() => {
  jest.useFakeTimers();
  setPlatform('android');
});

test('a deed is paid once, however often the button is tapped or the dialog reopened', async () => {
  const { asked, give, toasts } = await openRooms('user');
  await choose('申请房契');
  await tap('购买');
  await tap('购买');
  await tap('取消');
  await pass(400);
  await choose('申请房契');
  await tap('购买');
  give(ok());
  await pass();
  await pass(400);
  expect(asked('/room/purchase')).toHaveLength(1);
  expect([toasts(), asked('/room/owned').length]).toEqual([['购买成功'], 2]);
  expect(screen.queryByText('购买')).toBeNull();
});

test.each([
  ['failed to load', null],
  ['had no price', { room_reset_duration: '3天' }],
])(
  'where the configuration %s, a deed is bought only at a price that was there to read',
  async (_, before) => {
    const config = heldReply();
    const { asked, takePrice, toasts } = await openRooms('user', { '/config/audio': config.reply });
    takePrice(before);
    await choose('申请房契');
    await tap('购买');
    expect([asked('/config/audio').length, toasts()]).toEqual([1, ['网络异常，请稍后重试']]);
    config.give(ok({ room_price: 500 }));
    await pass();
    screen.getByText('花费 500钻石');
    fireEvent.press(screen.getByText('购买'));
    await pass();
    expect(asked('/room/purchase')).toEqual([]);
    await tap('购买');
    expect(asked('/room/purchase')).toHaveLength(1);
  },
);

test('a refused purchase is told, and its dialog stays', async () => {
  const { asked, give, toasts } = await openRooms('user');
  await choose('申请房契');
  await tap('购买');
  give(refusal(1001, '房契已售出'));
  await pass(400);
  expect([toasts(), asked('/room/owned').length]).toEqual([['房契已售出'], 1]);
  screen.getByText('购买');
});

test('a purchase without an answer may be paid: its dialog goes, and the rooms tell', async () => {
  const { asked, give } = await openRooms('user');
  await choose('申请房契');
  await tap('购买');
  give('offline');
  await pass();
  await pass(400);
  expect(asked('/room/owned')).toHaveLength(2);
  expect(screen.queryAllByText('购买')).toHaveLength(0);
});

test('a deed goes to somebody else in the room; a refusal or another screen keeps the choice', async () => {
  const { asked, give, toasts, store, open } = await openRooms('purchased');
  await choose('转让房契');
  await tap('转让');
  await tap('请选择移交房契者');
  expect(screen.queryByText(ming.name)).toBeNull();
  await tap(hua.name);
  await open('Setting');
  await leavePage();
  await tap('转让');
  give(refusal(1001, '对方已离开'));
  await tap('转让');
  give(ok({}, { message: '已交给阿花' }));
  await pass();
  expect(asked('/room/handover').map(({ url }) => new URL(url).search)).toEqual(
    Array(2).fill(`?room_id=77&peer=${hua.id}`),
  );
  expect(toasts()).toEqual(['请选择移交房契者', '对方已离开', '已交给阿花']);
  expect(store.getState().roomUsersReducer.data).toEqual([]);
});

test.each([
  ['an empty room', ok({ users: [ming] }), 1],
  ['a failure', refusal(1001, '稍后再试'), 0],
])('the picker says that nobody is there only once it knows: %s', async (_case, reply, count) => {
  const users = heldReply();
  await openRooms('purchased', { '/room/users': users.reply });
  await choose('转让房契');
  await tap('请选择移交房契者');
  expect(screen.queryByText('暂无可移交的在线玩家')).toBeNull();
  users.give(reply);
  await pass();
  expect(screen.queryAllByText('暂无可移交的在线玩家')).toHaveLength(count);
});

test('leaving a voice room reloads the grid, and a broken message does no harm', async () => {
  const { asked, host } = await openRooms('user');
  act(() => host.emit('ReactNativeBridge', { Data: '{LEAVE_AUDIO_ROOM' }));
  act(() => host.push('LEAVE_AUDIO_ROOM'));
  await pass();
  expect(asked('/room/owned')).toHaveLength(2);
});

test.each([
  [{ owner_type: 'user', active_info: true }, 'enterRoom apply'],
  [{ owner_type: 'purchased' }, 'enterRoom select transfer'],
  [{ owner_type: 'purchased', active_info: {} }, 'enterRoom select transfer roomStats'],
  [{ owner_type: 'family' }, 'enterRoom'],
])('the sheet of %j', (room, options) => expect(optionsOf(room).join(' ')).toBe(options));

test.each([
  [
    { apply_time: String(new Date(2024, 2, 7, 9, 5).getTime()) },
    '从2024年03月7日09:05开始，',
    '2024-03-7 09:05',
  ],
  [{ apply_time: '' }, '从开始，', ''],
  ['a link', '从开始，', ''],
])('the dates of the deed %j', (data, before, seal) => {
  const deed = readDeed(data);
  expect([certificateText(deed).before, sealDate(deed)]).toEqual([before, seal]);
});
