/*
 * Tests the voice-room tab as a whole, in a signed-in app with prepared server answers and a host
 * that records what it is sent. A test opens the tab, then taps, scrolls, pushes socket messages
 * or lets time pass, and compares the requests, the socket frames and what is drawn. The clock is
 * fake, so the minute of a reload and the ten seconds between songs pass only when a test moves
 * them. Requests and frames add up during a test, so the order of its steps is part of what it
 * checks.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { navigationRef } from '@/core/routing/navigationService';
import { changeAppEnterStatus, changeRNViewAppearStatus } from '@/core/store/state/appActions';
import { checkOpenRegister } from '@/core/store/state/appConfigActions';
import { updateTourist } from '@/socialData/state/userActions';
import { type HttpCall, ok, type RecordingHost } from '@/testing';
import { heldAnswers, pass, tap } from '@/testing/screens';
import { openSignedIn, type Scene } from '@/testing/signedIn';
import { pull, reachEnd, scrollTo } from '@/testing/touches';
import { PaddingBottomTab } from '@/ui/page/PaddingBottomTab';
import { Marquee } from '@/ui/text/Marquee';
import { OtherUsers } from '../shared/OtherUsers';
import { roomsIn, roomsOfKind } from '../state/roomSources';
import { KTV_ROW_HEIGHT } from './cards/KTVRoomCell';

// Every card draws it once.
jest.mock('../shared/OtherUsers', () => ({ OtherUsers: jest.fn(() => null) }));

const AUDIO = '/room/audioList';
const KTV = '/room/ktvList';

/**
 * The level comes back as room_type when the room is entered, and the song text tells the cards
 * apart in the Marquee checks.
 */
const room = (id: number, level = 'audio') => ({
  room_id: String(id),
  level,
  title: `房间${id}`,
  ktv_curr_song: { info: `歌${id}` },
});
/**
 * Nine pages by default, so a list at its end still has a next page to ask for unless a test says
 * otherwise.
 */
const page = (ids: number[], number = 1, pages = 9) =>
  ok({ rooms: ids.map((id) => room(id)), page: number, pages });
const queryOf = ({ url }: HttpCall) => new URL(url).search;

/**
 * Opens the tab with the given answers, which may also replace the one for /config. The
 * configuration is fetched only when a test gives one; otherwise the tabs are those the store
 * starts with.
 */
async function openTab(answers: Scene['answers'], config?: object) {
  const opened = await openSignedIn({
    tab: () => require('./VoiceRoomManager').default,
    answers: { '/config': ok(config), ...answers },
    prepare: (store) => config && store.dispatch(checkOpenRegister()),
  });
  // Covers the tab by the host for the given milliseconds and shows it again, then lets the
  // effects of the return run.
  const comeBack = async (after: number) => {
    act(() => opened.store.dispatch(changeRNViewAppearStatus(false)));
    await pass(after);
    act(() => opened.store.dispatch(changeRNViewAppearStatus(true)));
    await pass();
  };
  return { ...opened, comeBack };
}

/** The frames since the last look: state, kinds of update, rooms. */
function takeFrames({ calls }: RecordingHost): string[] {
  // Taking the calls out of the record means that the next look starts from nothing. Calls that
  // are not socket frames are thrown away as well.
  const frames = calls.splice(0).filter(({ name }) => name === 'sendMessageToGlobalSocket');
  // An array in a template is joined with commas, so rooms 2 and 3 read as [2,3] and an empty list
  // as [].
  return frames
    .map(({ args }) => JSON.parse(args[1]).data)
    .map(({ state, states, roomIds }) => `${state} ${states} [${roomIds}]`);
}

const pushState = (host: RecordingHost, state: string, roomId: string, payload: object) =>
  act(() =>
    host.push('ACTION_RECEIVE_MSG_FROM_GLOBAL_SOCKET', {
      type: 'notify_server',
      payload: { type: 'rm_st_up', data: { state, roomId, payload } },
    }),
  );

beforeEach(() => jest.useFakeTimers());

test('only the list on show loads, and again when it comes back after a minute', async () => {
  const { asked, comeBack } = await openTab({ [AUDIO]: page([1]), '/room/fmList': page([2]) });
  expect(asked(AUDIO).map(queryOf)).toEqual(['?limit=10&page=1&need_disco_dancing_image=true']);
  await tap('FM');
  await tap('语音房');
  // At 50 seconds the first load is still fresh; the 10 seconds of the next absence complete the
  // minute, and only the list on show asks again.
  await comeBack(50_000);
  expect([asked(AUDIO).length, asked('/room/fmList').length]).toEqual([1, 1]);
  await comeBack(10_000);
  // The entered rooms are asked for three times: at the opening and at each of the two returns,
  // however fresh the list is.
  expect([asked(AUDIO).length, asked('/room/fmList').length, asked('/room/entered_historys').length]).toEqual(
    [2, 1, 3],
  );
});

test('a tab without a key has no page, and a link counts the places of the configuration', async () => {
  const audio_main_tabs = [
    { k: '', t: '空' },
    { k: 'hig', t: '游戏房' },
    { k: 'scene', t: '主题房' },
  ];
  const { asked, store } = await openTab({}, { audio_main_tabs });
  expect(screen.queryByText('空')).toBeNull();
  // The place is text, as a link brings it. Place 2 is scene in the configuration, though it is
  // the second page on screen once the tab without a key is left out.
  act(() => navigationRef.setParams({ tabIndex: '2' } as never));
  await pass(1);
  expect(store.getState().voiceRoomReducer.get('currentAudioMainTab')).toBe('scene');
  expect(queryOf(asked(AUDIO).at(-1)!)).toContain('childType=scene');
});

test('a link that opens the tab starts the pager on its page, since a new pager may drop a turn', async () => {
  const audio_main_tabs = [
    { k: 'audio', t: '语音房' },
    { k: 'fm', t: 'FM' },
  ];
  const { asked, store } = await openTab({}, { audio_main_tabs });
  const askedBefore = asked(AUDIO).length;
  // The reset makes a new screen that has tabIndex from its first render, unlike setParams on a
  // screen that is already there.
  act(() => navigationRef.reset({ routes: [{ name: 'BottomTabScreen', params: { tabIndex: 1 } }] }));
  expect(store.getState().voiceRoomReducer.get('currentAudioMainTab')).toBe('fm');
  await pass(1);
  // No further request for the audio list shows that the new pager did not pass through the audio
  // page on its way to FM.
  expect(asked(AUDIO)).toHaveLength(askedBefore);
  // The place is forgotten once used. toEqual treats an undefined property like a missing one.
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ tabIndex: undefined });
});

test('paging: never while empty, not after a reload, not beyond the last page', async () => {
  const pages = heldAnswers();
  const { asked, store } = await openTab({ [AUDIO]: pages.answer });
  const ids = () =>
    roomsIn(store.getState(), roomsOfKind('all'))
      .map(({ room_id }) => room_id)
      .join();
  // Answers are given by the number of the request, counted from 0, so a test can let them arrive
  // in another order.
  await pages.give(0, page([]));
  await reachEnd('rooms-all');
  expect(asked(AUDIO)).toHaveLength(1);

  await pull('rooms-all');
  await pages.give(1, page([1]));
  await reachEnd('rooms-all');
  await pull('rooms-all');
  // Request 3 is the reload and request 2 the next page asked for before it. The late answer to
  // request 2 belongs to the old list, so room 2 must not appear.
  await pages.give(3, page([3]));
  await pages.give(2, page([2], 2));
  expect(ids()).toBe('3');

  await reachEnd('rooms-all');
  // This answer is page 2 of 1, so the list is at its end: the last reachEnd asks nothing and the
  // count stays at five requests.
  await pages.give(4, page([4], 2, 1));
  await reachEnd('rooms-all');
  expect([ids(), asked(AUDIO).length]).toEqual(['3,4', 5]);
});

test('rooms are subscribed by the page, renewed each minute and withdrawn at a pause', async () => {
  const { host, comeBack } = await openTab({
    [AUDIO]: page([1]),
    [KTV]: page([2, 3]),
    '/room/fmList': page([4]),
  });
  await pass(60_000);
  // One frame for the first load and one for the renewal after a minute.
  expect(takeFrames(host)).toEqual(['1 mini_game_update [1]', '1 mini_game_update [1]']);
  await tap('KTV');
  await comeBack(1000);
  await pass(60_000);
  const both = 'ktv_update,mini_game_update';
  // State 1 subscribes the listed rooms and state 2 withdraws with an empty list. The pause gives
  // the frame in the middle, and one more subscription has followed by the end of the minute.
  expect(takeFrames(host)).toEqual([`1 ${both} [2,3]`, `2 ${both} []`, `1 ${both} [2,3]`]);
  await tap('FM');
  await pass(60_000);
  // FM sends nothing for its own room 4, and the KTV rooms left behind are not renewed either.
  expect(takeFrames(host)).toEqual([]);
});

test('KTV among the kinds is subscribed and withdrawn with its page, and reloads at every return', async () => {
  const config = {
    audio_main_tabs: [
      { k: 'audio', t: '语音房' },
      { k: 'fm', t: 'FM' },
    ],
    audio_room_tabs: [{ k: 'ktv', t: '唱歌', showable: true }],
  };
  const { host, asked } = await openTab({ [KTV]: page([2]), [AUDIO]: page([1]) }, config);
  await tap('FM');
  // The kinds are those of the moment when the page was made.
  await tap('语音房');
  // Drops the frames of the opening, so that the next look holds only those of the sub-tabs.
  takeFrames(host);
  const subscribed = '1 mini_game_update,ktv_update [2]';
  await tap('KTV');
  await tap('全部');
  await tap('KTV');
  // Moving between sub-tabs subscribes KTV again from the one answer it has: two frames, one
  // request and no withdrawal.
  expect([takeFrames(host), asked(KTV).length]).toEqual([[subscribed, subscribed], 1]);
  await tap('FM');
  await tap('语音房');
  // Leaving the audio page withdraws. The way back brings two subscriptions and a second request,
  // although far less than a minute has passed.
  expect([takeFrames(host), asked(KTV).length]).toEqual([
    ['2 mini_game_update,ktv_update []', subscribed, subscribed],
    2,
  ]);
});

test('a push draws one card again; songs come at most every ten seconds, and nothing in the background', async () => {
  const { host, store } = await openTab({ [KTV]: page([1, 2, 3]) });
  const sing = (roomId: string, info: string) =>
    pushState(host, 'ktv_update', roomId, { ktv_curr_song: { info } });
  // The KTV list is not loaded yet, so this song finds no card and must not use up the ten seconds
  // either.
  sing('1', '太早');
  await tap('KTV');
  jest.mocked(OtherUsers).mockClear();
  sing('1', '第一首');
  sing('2', '第二首');
  // Room 2's song comes within ten seconds of room 1's and is dropped, so a single card has been
  // drawn.
  expect(OtherUsers).toHaveBeenCalledTimes(1);
  pushState(host, 'mini_game_update', '3', { status: 1 });
  // A game update is not held back by the ten seconds for songs, so the card of room 3 draws at
  // once.
  expect(OtherUsers).toHaveBeenCalledTimes(2);
  await pass(10_001);
  act(() => store.dispatch(changeAppEnterStatus(0)));
  // Dropped because the app is in the background. It does not start a new wait, as the song for
  // room 3 right after it gets through.
  sing('2', '后台');
  act(() => store.dispatch(changeAppEnterStatus(1)));
  sing('3', '第三首');
  // The text after the name is not complete JSON; it must neither throw nor change a card.
  act(() => host.emit('ReactNativeBridge', { Data: 'ACTION_RECEIVE_MSG_FROM_GLOBAL_SOCKET {' }));
  expect(screen.UNSAFE_getAllByType(Marquee).map(({ props }) => props.text)).toEqual([
    '第一首',
    '歌2',
    '第三首',
  ]);
});

test('exactly the visible cards of the page on show move', async () => {
  await openTab({ [KTV]: page([1, 2, 3, 4, 5, 6]) });
  const running = () =>
    screen.UNSAFE_getAllByType(Marquee).flatMap(({ props }) => (props.running ? [props.text] : []));
  await tap('KTV');
  // A window of two rows that starts at 2.5 ends at 4.5. It touches the rows with index 2, 3 and
  // 4, which are songs 3 to 5, and a row that is half in view counts.
  await scrollTo('rooms-dataKtvList', KTV_ROW_HEIGHT * 2.5, KTV_ROW_HEIGHT * 2);
  expect(running()).toEqual(['歌3', '歌4', '歌5']);
  await tap('FM');
  expect(running()).toEqual([]);
  // The list keeps its scroll position while hidden, so the same three cards move again without
  // another scroll.
  await tap('KTV');
  expect(running()).toEqual(['歌3', '歌4', '歌5']);
});

test('only a voice room is entered with the name of its list; a tourist signs in first', async () => {
  const { host, store, routes } = await openTab({
    [AUDIO]: ok({ rooms: [room(1), room(2, 'pair')], page: 1, pages: 1 }),
  });
  const list = within(screen.getByTestId('rooms-all'));
  fireEvent.press(list.getByText('房间1'));
  fireEvent.press(list.getByText('房间2'));
  await tap('房间2');
  act(() => store.dispatch(updateTourist(true)));
  await tap('房间1');
  // Three presses while signed in give two entries, so a press right on the heels of another does
  // not enter. The tourist's press adds none.
  expect(host.sent('enterRoom')).toEqual([
    { room_id: '1', room_password: '', room_type: 'audio', enter_room_from: '语音房列表' },
    { room_id: '2', room_password: '', room_type: 'pair' },
  ]);
  expect(routes()?.at(-1)).toBe('SplashLogin');
});

test("a note is checked and trimmed; the recommend page reloads the collected rooms after it, and at the host's word", async () => {
  const { asked, toasts, host } = await openTab({ '/room/collect/list': page([7], 1, 1) });
  await tap('推荐');
  fireEvent.press(screen.getByLabelText('编辑'));
  await tap('设置备注名');
  await pass(500);
  for (const note of ['  太短  ', '十一个字的备注名太长了', ' 我的小窝 ']) {
    fireEvent.changeText(screen.getByLabelText('备注名'), note);
    await tap('修改');
  }
  // The first note has two characters once trimmed and the second has eleven, so both are refused;
  // the third has exactly four and passes.
  expect(toasts()).toEqual(Array(2).fill('房间备注须在4～10个字之间'));
  expect(asked('/room/collect/set_note').map(({ body }) => body)).toEqual([
    { note: '我的小窝', room_id: '7' },
  ]);
  act(() => host.push('ACTION_UPDATE_COLLECT_ROOM'));
  await pass();
  // Three loads: the opening, the saved note and the host's push.
  expect(asked('/room/collect/list')).toHaveLength(3);
  // The confirm event appears once for three taps, so a refused note is not reported.
  expect(host.sent('ACTION_REPORT_EVENT').map(({ event }) => event)).toEqual([
    'collectroom_edit',
    'collectroom_remark',
    'collectroom_remark_confirm',
  ]);
});

test('the row that asks again for a failed page stands clear of the tab bar', async () => {
  // Only the first page succeeds: page=2 does not contain page=1, so the next page fails and the
  // retry row appears.
  await openTab({ [AUDIO]: (call) => (queryOf(call).includes('page=1') ? page([1]) : 'offline') });
  await reachEnd('rooms-all');
  const list = within(screen.getByTestId('rooms-all'));
  expect(list.getByText('加载失败，点击重试')).toBeTruthy();
  expect(list.UNSAFE_queryAllByType(PaddingBottomTab)).toHaveLength(1);
});
