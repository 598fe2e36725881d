/*
 * Drives the search panel through the mounted overlays with fake timers and canned replies, and
 * checks what reaches the user, the host, the store and the storage. Each test sets `reply`, opens
 * the panel through the store and types a number; the effects are then read from toasts, messages
 * to the host and recorded requests. The last two tests skip the panel and check the cover and
 * name that `getCoverSource` picks for a room.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import { storageKeys } from '@/constants/storageKeys';
import * as navigation from '@/core/routing/navigationService';
import { DB } from '@/core/storage';
import { setAppSearchModal, updateAppHistoricalSearchNumbers } from '@/core/store/state/appActions';
import { setZuvovereTypes } from '@/core/utils/roomTypes';
import { getCoverSource } from '@/features/voiceRoom/shared/roomCover';
import { type HttpReply, hua, ming, ok, refusal, setPlatform } from '@/testing';
import { type OpenOverlays, openOverlays } from '@/testing/overlays';

// The native driver moves nothing here.
jest.mock('@/core/utils/sizes', () => ({
  ...jest.requireActual('@/core/utils/sizes'),
  USE_NATIVE_DRIVER: false,
}));
// Only `navigate` is replaced, so its calls can be read; the rest of the module stays real.
jest.mock('@/core/routing/navigationService', () => ({
  ...jest.requireActual('@/core/routing/navigationService'),
  navigate: jest.fn(),
}));

const room = { room_id: '77', level: 'audio', title: '深夜电台' };
const family = { _id: 'f1', gid: 5, name: '月光家族' };

let app: OpenOverlays;
/**
 * The routes below call this through a closure at the time of each request, so a test can swap the
 * answer even after the overlays are open.
 */
let reply: () => HttpReply | Promise<HttpReply>;
beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  setPlatform('android');
  reply = () => ok();
  // Joining a family is answered only after 1000 ms, which leaves time for a second tap while the
  // first request is still under way.
  app = await openOverlays({
    '/searchMerge': () => reply(),
    '/friend/add': () => reply(),
    '/group/member/join_v2': () => new Promise((answer) => setTimeout(answer, 1000, ok())),
  });
});
afterEach(() => {
  app.close();
  jest.useRealTimers();
});

const open = () => app.dispatch(setAppSearchModal(true));
const isOpen = () => screen.queryByTestId('search-number') !== null;
const type = (text: string) => fireEvent.changeText(screen.getByTestId('search-number'), text);
/**
 * The wait lets the answer arrive and the panel react. The first test presses the button by hand
 * instead, because it has to look at an earlier moment.
 */
const search = async (text: string) => {
  type(text);
  fireEvent.press(screen.getByTestId('search-button'));
  await app.wait(600);
};
const history = () => app.store.getState().app.historicalSearchNumbers.toArray();

test('a single finding is entered at once, a room when the panel has gone', async () => {
  reply = () => ok({ searchUser: [hua] });
  await open();
  await search('100002');
  expect(navigation.navigate).toHaveBeenCalledWith('PersonalInfo', {
    userId: hua.id,
    userInfo: hua,
    isCompleteInfo: true,
  });
  expect(isOpen()).toBe(false);

  reply = () => ok({ searchRooms: [room] });
  await open();
  type('77');
  fireEvent.press(screen.getByTestId('search-button'));
  // After 100 ms the host must not have been asked yet; the room is entered only during the longer
  // wait that follows.
  await app.wait(100);
  expect(app.host.sent('enterRoom')).toEqual([]);
  await app.wait();
  expect(app.host.sent('enterRoom')).toEqual([
    { room_id: '77', room_password: '', room_type: 'audio', where: 'search' },
  ]);
  // The newest number comes first.
  expect(history()).toEqual(['77', '100002']);
});

test('an answer that comes after the panel was closed does nothing, then or later', async () => {
  // Replaced by the promise's own `resolve` once the request is made, so the test decides when the
  // answer comes: here, after the panel was closed.
  let answer = (_reply: HttpReply) => {};
  reply = () =>
    new Promise((resolve) => {
      answer = resolve;
    });
  await open();
  await search('77');
  fireEvent.press(screen.getByTestId('search-outside'));
  answer(ok({ searchRooms: [room] }));
  await app.wait();
  // Opening again shows that the late answer wasn't just held back: the field is empty, no room is
  // entered and the number isn't remembered.
  await open();
  expect(screen.getByTestId('search-number').props.value).toBe('');
  fireEvent.press(screen.getByTestId('search-outside'));
  await app.wait();
  expect(app.host.sent('enterRoom')).toEqual([]);
  expect(history()).toEqual([]);
});

test('a refused friend request is not told as sent', async () => {
  // Two findings, so the panel lists them instead of entering one, and the button for adding a
  // friend can be pressed.
  reply = () => ok({ searchRooms: [room], searchUser: [hua] });
  await open();
  await search('5');
  reply = () => refusal(1001, '对方拒绝添加');
  fireEvent.press(screen.getByText('添加好友'));
  await app.wait(600);
  expect(app.toasts()).toEqual(['对方拒绝添加']);
});

test('several findings are listed with what can be done with each', async () => {
  reply = () =>
    ok({
      searchRooms: [room],
      searchUser: [ming, { ...hua, is_friend: true }, { ...hua, id: 'x', name: '小鹿' }],
      searchGroup: [family, { ...family, sended_join_require: true }],
      searchCrowd: [{ cid: 6, name: '开黑', is_member: true }, { cid: 7 }],
    });
  await open();
  await search('5');
  // Eight findings but seven labels, each expected exactly once, so one finding carries none of
  // them.
  const buttons = ['进入房间', '已添加', '添加好友', '申请加入', '等待审核', '进入群聊', '加入群聊'];
  for (const text of buttons) expect(screen.getAllByText(text)).toHaveLength(1);

  fireEvent.press(screen.getByText('添加好友'));
  await app.wait(600);
  expect(app.asked('/friend/add')[0]!.url).toContain('friend_id=x');
  expect(app.toasts()).toEqual(['申请已发送']);
  expect(isOpen()).toBe(true);

  fireEvent.press(screen.getByText('申请加入'));
  // Earlier calls are wiped after the press, so only a focus within the next 600 ms counts, and
  // there must be exactly one.
  const focus = jest.mocked(TextInput.prototype.focus).mockClear();
  await app.wait(600);
  expect(focus).toHaveBeenCalledTimes(1);
  // Eleven characters, just above the minimum of ten that the placeholder names. It is typed with
  // a space on both sides, and the request must carry it trimmed.
  const reason = '我想和大家一起玩游戏呀';
  fireEvent.changeText(screen.getByPlaceholderText('请输入10-100字的家族申请理由'), ` ${reason} `);
  // The second tap comes at 600 ms, before the answer at 1000 ms, and must not send a second
  // request.
  for (let taps = 0; taps < 2; taps++) {
    fireEvent.press(screen.getByText('确定'));
    await app.wait(600);
  }
  await app.wait(600);
  expect(app.asked('/group/member/join_v2').map(({ body }) => body)).toEqual([{ reason, group_id: 'f1' }]);
  // Only one number was searched by hand; the other request is made by the panel itself.
  expect(app.asked('/searchMerge')).toHaveLength(2);
  expect(app.current()).toBe('');

  fireEvent.press(screen.getAllByText('月光家族')[0]!);
  await app.wait();
  expect(app.host.sent('ACTION_SHOW_FAMILY_INFO')).toEqual([{ group_id: 'f1' }]);
});

test('what can go wrong is told, and nothing else happens', async () => {
  await open();
  type('12a');
  // The whole text is turned down; it isn't shortened to '12'.
  expect(screen.getByTestId('search-number').props.value).toBe('');
  await search('');
  await search('1');
  reply = () => ({ json: { code: 1500, message: '服务器忙' } });
  await search('2');
  expect(app.toasts()).toEqual(['输入不能为空', '很抱歉，未找到相关内容', '服务器忙']);
  // Three searches but two requests: the empty one is stopped before it reaches the service.
  expect(app.asked('/searchMerge')).toHaveLength(2);
  expect(history()).toEqual([]);
});

test('the last ten numbers that found something are kept, until they are deleted', async () => {
  const old = Array.from({ length: 10 }, (_, i) => String(i));
  await app.dispatch(updateAppHistoricalSearchNumbers(old));
  reply = () => ok({ searchUser: [ming, hua] });
  await open();
  await search('99');
  fireEvent.press(screen.getByText('3'));
  await app.wait(600);
  // Searching 99 puts it in front and pushes out 9, the oldest of eleven. Pressing 3 then searches
  // it again and moves it to the front instead of adding it twice, so the length stays ten.
  expect(history()).toEqual(['3', '99', '0', '1', '2', '4', '5', '6', '7', '8']);
  // The storage must match the store, both here and after the deletion below.
  expect(await DB.get(storageKeys.HISTORICAL_SEARCH_NUMBERS)).toEqual({ numbers: history() });

  fireEvent.press(screen.getByTestId('forget-numbers'));
  fireEvent.press(await screen.findByText('确定'));
  await app.wait();
  expect(history()).toEqual([]);
  expect(await DB.get(storageKeys.HISTORICAL_SEARCH_NUMBERS)).toEqual({ numbers: [] });
});

const cover = { url: 'https://p.test/c.jpg' };
const wolf = { uri: expect.stringContaining('wolf_default_cover_v2.jpg') };
// `toMatchObject` compares only the keys given, so a case can leave out the name or the source. A
// cover of its own wins for 'audio' and 'new_game', but 'game_draw' and 'pre_simple' ignore it.
// 'undercover' likewise replaces the room's title with a fixed name.
test.each([
  [
    { level: 'audio', title: '电台', cover },
    { source: { uri: cover.url }, name: '电台' },
  ],
  [
    { title: '电台' },
    { source: require('@assets/img/voice/defaultIcon/default_header_ic.png'), name: '电台' },
  ],
  [{ level: 'game_draw', cover }, { source: require('@assets/img/profile/mini_game_profile.png') }],
  [{ level: 'undercover', title: '电台' }, { name: '谁是卧底' }],
  [{ level: 'hig_ludo' }, { source: { uri: expect.stringContaining('ludo_default_cover_v2.jpg') } }],
  [
    { level: 'pre_simple', cover },
    { source: wolf, name: '6-10人局' },
  ],
  [
    { level: 'new_game', cover },
    { source: { uri: cover.url }, name: '' },
  ],
  [{ level: 'new_game' }, { source: wolf }],
])('the cover of the room %j', (found, expected) => {
  setZuvovereTypes({});
  expect(getCoverSource(found)).toMatchObject(expected);
});

test('a room whose fields are null is one without them', () => {
  expect(getCoverSource({ level: null, child_type: null, title: null, cover: null })).toEqual(
    getCoverSource({}),
  );
});
