/*
 * Runs the whole lobby screen against scripted server replies and a fake clock. The tests open it
 * through `openLobby`, act by visible text or label, and then check what was requested, which
 * rooms were entered, which toasts and routes appeared and what was stored. They cover the loading
 * of lists, the ways into a game and the newcomers' exam and tutorial. Because time is faked,
 * nothing that waits on a timer happens until a test lets time pass.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { actionType } from '@/constants/actionTypes';
import { simpleApi } from '@/core/api/simpleApi';
import { popRoute } from '@/core/routing/navigation';
import { DB } from '@/core/storage';
import { showRNModal } from '@/core/store/state/appActions';
import { ming, ok } from '@/testing';
import { type LobbyStart, openAsPlayer } from '@/testing/lobby';
import { heldAnswers, pass, tap, type } from '@/testing/screens';
import { postedToPage } from '@/testing/webView';
import * as tiles from '../parts/ModeTile';
import * as watchRows from './rooms/HouseItem';
import * as cards from './rooms/RecommendHouseItem';

jest.mock('react-native-webview', () => require('@/testing/webView'));

const RECOMMENDED = '/room/high/recommendList';
const WATCHED = '/room/observerList';
const STATUS = '/examination/novice/status';
/**
 * A function, so each request gets a freshly built reply. It holds one room, which later makes the
 * count of drawn cards exact.
 */
const onePage = () => ok({ rooms: [{ room_id: '7', level: 'normal', title: '夜场' }], page: 1, pages: 1 });

/**
 * A test's own replies are spread last, so they replace the default for the same path and leave
 * the other defaults in place.
 */
const openLobby = (start: LobbyStart = {}) =>
  openAsPlayer('ZuvovereHome', {
    ...start,
    replies: { [RECOMMENDED]: onePage, [WATCHED]: onePage, ...start.replies },
  });

/**
 * With the 400 ms after one press and the 1001 ms before the next, two calls in a row press 1401
 * ms apart.
 */
async function tapLabel(label: string) {
  await pass(1001);
  fireEvent.press(screen.getByLabelText(label));
  await pass(400);
}

async function showTab(label: string) {
  fireEvent.press(screen.getByText(label));
  await pass(100);
}

/**
 * The pager is lazy, so the quick game page has to be shown before its tiles can be found.
 */
async function tapTile(name: string) {
  await showTab('快速游戏');
  await tapLabel(name);
}

/**
 * Sends a request in the form the web page uses: a JSON string that names the function and carries
 * the action with its parameters.
 */
const askFromPage = (action: string, params = {}) =>
  fireEvent(screen.getByTestId('web'), 'message', {
    nativeEvent: { data: JSON.stringify({ functionName: 'RN_MESSAGE', parameter: { action, params } }) },
  });

// Storage is cleared because some tests save guide settings that would change what a later one
// sees.
beforeEach(async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
});
// Removes the spies on the drawing functions, so that they don't carry over.
afterEach(() => jest.restoreAllMocks());

describe('lists', () => {
  test('recommended rooms reload each minute, rest while covered or left, and at once on return', async () => {
    const { asked, open, store } = await openLobby();
    const loadsAfter = async (ms: number) => {
      await pass(ms);
      return asked(RECOMMENDED).length;
    };
    // One load on opening and one after a minute.
    expect(await loadsAfter(60_000)).toBe(2);

    // Another screen now covers the lobby. Two minutes pass without a load, and going back brings
    // the third at once, with no time passed.
    await open('JudgeSound');
    expect(await loadsAfter(120_000)).toBe(2);
    act(popRoute);
    expect(await loadsAfter(0)).toBe(3);

    // The same pause, this time because the app reports that its view has gone.
    act(
      () =>
        void store.dispatch({ type: actionType.UPDATE_APP_RNVIEW_APPEAR_STATUS, payload: { status: false } }),
    );
    expect(await loadsAfter(120_000)).toBe(3);
    act(
      () =>
        void store.dispatch({ type: actionType.UPDATE_APP_RNVIEW_APPEAR_STATUS, payload: { status: true } }),
    );
    // The fourth load belongs to the view's return just before. The two minutes on another tab add
    // none.
    await showTab('快速游戏');
    expect(await loadsAfter(120_000)).toBe(4);
  });

  test('the watch tab loads when it is chosen, at most every 30 seconds', async () => {
    const { asked } = await openLobby();
    // The visits to the tab start at about 0, 20.2 and 31.4 seconds, as each `showTab` adds 100
    // ms. The second falls within 30 seconds of the first load and the third doesn't, hence two
    // requests.
    for (const wait of [0, 20_000, 11_000]) {
      await pass(wait);
      await showTab('观 战');
      await showTab('推 荐');
    }
    expect(asked(WATCHED).map(({ url }) => new URL(url).search)).toEqual(
      Array(2).fill('?page=1&limit=6&maxUser=4&level=total&statusType='),
    );
  });

  // With no modes either, the lobby moves to the quick game tab; with one mode to show it stays on
  // the recommended one.
  test.each([
    ['快速游戏', []],
    ['推 荐', [{ title: '热门', groups: [{ wolf_types: [{ type: 'normal', name: '爱神', show: true }] }] }]],
  ])('without rooms to recommend it shows "%s" for the modes %j', async (name, modes) => {
    await openLobby({
      replies: {
        '/zuvovere_recommend_config': () => ok(modes),
        // The empty list arrives after 50 ms, so the switch of tabs is tried on a lobby that is
        // already on screen.
        [RECOMMENDED]: () => new Promise((answer) => setTimeout(answer, 50, ok({ rooms: [] }))),
      },
    });
    await pass(100);
    expect(screen.getByRole('tab', { name, selected: true })).toBeTruthy();
  });

  test('scrolling, typing and the refresh draw no tile and no row of another tab', async () => {
    // These two belong to the other tabs and must stay still throughout. The card is kept apart,
    // since the refresh may redraw it.
    const spies = [jest.spyOn(tiles, 'ModeTile'), jest.spyOn(watchRows, 'HouseItem')];
    const card = jest.spyOn(cards, 'RecommendHouseItem');
    await openLobby();
    // Every page has to be drawn once first; otherwise the spies would be silent merely because
    // the lazy pages never existed. The round ends on the recommended tab, where the scrolling
    // takes place.
    for (const label of ['快速游戏', '观 战', '推 荐']) await showTab(label);
    for (const spy of [...spies, card]) {
      expect(spy).toHaveBeenCalled();
      spy.mockClear();
    }

    const size = { width: 375, height: 2000 };
    const nativeEvent = { contentOffset: { y: 120 }, contentSize: size, layoutMeasurement: size };
    fireEvent.scroll(screen.getByTestId('lobby-recommend'), { nativeEvent });
    await tap('搜索');
    type('请输入房间号', '8');
    // Opening the search changes the state of the screen above the tabs, so this also guards the
    // `memo` around `LobbyTabs`.
    expect(card).not.toHaveBeenCalled();
    await pass(60_000);
    // One room in the reply, so one draw for the refresh.
    expect(card).toHaveBeenCalledTimes(1);
    for (const spy of spies) expect(spy).not.toHaveBeenCalled();
  });
});

describe('modes', () => {
  test('with the exam off a tourist may play the beginners’ rooms only', async () => {
    const { entries, routes } = await openLobby({ isTourist: true });
    await tapTile('6-10人局');
    // Checked before the second tap, which has to end at the login and not in a room.
    expect(entries()).toEqual([{ room_id: '', room_password: '', room_type: 'pre_simple', child_type: '' }]);
    await tapLabel('进阶场');
    expect(routes()?.at(-1)).toBe('SplashLogin');
  });

  test('with the exam off the lobby has no gate, and the board refuses with a toast', async () => {
    // The player's level is too low for the first board and too high for the second. The third
    // play has no entry here and so no limit.
    const type_config = { high_king: { min_level: 8 }, gargoyle_play: { min_level: 0, max_level: 4 } };
    const { entries, toasts } = await openLobby({ config: { type_config } });
    await tapTile('竞技场');
    // Three taps give two toasts and a single entry, for the play without a limit.
    for (const play of ['12人白痴局', '石像鬼守墓人', '双熊来袭']) await tapLabel(play);
    expect(toasts()).toEqual(['8级以上开启', '4级以下开启']);
    expect(entries()).toMatchObject([{ room_type: 'double_bear_play' }]);
  });

  test('the video guide matches only when skipped, and remembers its tick', async () => {
    const { entries } = await openLobby({ config: { type_config: { pre_simple: { video: true } } } });
    await tapTile('6-10人局');
    await tap('跳过引导');
    // Skipping doesn't enter at once; the entry follows within the next 400 ms.
    expect(entries()).toHaveLength(0);
    await pass(400);
    expect(entries()).toHaveLength(1);

    await tapLabel('6-10人局');
    await tap('不再弹出该视频');
    // Closing by the system's request counts as leaving, not as skipping: the number of entries
    // stays at one although the tick is saved.
    fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
    await pass(400);
    expect(entries()).toHaveLength(1);
    expect(await DB.get('VIDEO_GUIDE_DATA')).toEqual({ pre_simple: { showAgain: false } });

    // With the tick stored under the mode's type, the video is passed over and the tap enters
    // directly.
    await tapLabel('6-10人局');
    expect(entries()).toHaveLength(2);
  });

  test('the tournament marks one of two variants, and matches after it has closed, whatever pops up', async () => {
    // Both variants share the type and differ in `child_type` alone, so a mark that compared only
    // types would check two radios.
    const wolf_king_types = ['', 'idiot'].map((child_type) => ({
      type: 'high_king',
      child_type,
      title: `局${child_type}`,
    }));
    const { entries, store } = await openLobby({ config: { open_wolf_king: true, wolf_king_types } });
    await tap('狼王争霸赛');
    await tap('局idiot');
    expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(1);
    fireEvent.press(screen.getByTestId('wolf-king-start'));
    // Nothing is entered on the press itself. Another dialog then opens during the wait, and the
    // entry must still come through.
    expect(entries()).toEqual([]);
    act(() => void store.dispatch(showRNModal('RolePopModal')));
    await pass(400);
    expect(entries()).toMatchObject([{ room_id: '', child_type: 'idiot', entry_from: 'wolf_king' }]);
  });

  // Each row gives the server's answer, the entries expected and the toasts expected after the one
  // for empty input.
  test.each([
    [{ room_id: '88', level: 'normal' }, [{ room_id: '88', room_type: 'normal' }], []],
    [null, [], ['房间不存在']],
  ])('a search answered with %j', async (found, entered, told) => {
    const { asked, entries, toasts } = await openLobby({ replies: { '/server/get': () => ok(found) } });
    await tap('搜索');
    // Confirming with nothing typed gives the first toast and sends no request, as the single
    // request below shows.
    await tap('确定');
    // The blank and the letter are dropped, so "88" is what gets sent.
    type('请输入房间号', '8 a8');
    await tap('确定');
    expect(asked('/server/get').map(({ body }) => body)).toEqual([{ room_id: '88', user_id: ming.id }]);
    expect([entries(), toasts()]).toEqual([entered, ['请输入房间号', ...told]]);
  });

  test('another batch of experts leaves out those shown, until there are 80', async () => {
    const path = '/user/zuvovere/recommend/list_v2';
    const users = [...'12345678'].map((id) => ({ id, name: id }));
    const { asked } = await openLobby({ replies: { [path]: () => ok({ users }) } });
    await showTab('快速游戏');
    // One request on showing the tab and ten from the taps make eleven, at indexes 0 to 10.
    for (let batch = 0; batch < 10; batch++) await tap('换一批');
    const excluded = asked(path).map(({ url }) => new URL(url).searchParams.get('exclude_ids'));
    // Each batch adds eight one-digit ids with a comma, 16 characters. Before request 9 nine
    // batches were shown: 72 ids, 144 characters. Before request 10 there are 80 ids, so the
    // exclusion is dropped. The same eight users come each time, so repeats are counted too.
    expect([excluded[0], excluded[1], excluded[9]?.length, excluded[10]]).toEqual([
      null,
      '1,2,3,4,5,6,7,8,',
      144,
      null,
    ]);
  });

  test('an empty batch of experts begins anew', async () => {
    const path = '/user/zuvovere/recommend/list_v2';
    const excludedIn = (url: string) => new URL(url).searchParams.get('exclude_ids');
    const { asked } = await openLobby({
      replies: { [path]: ({ url }) => ok({ users: excludedIn(url) ? [] : [{ id: '1', name: '高手' }] }) },
    });
    await showTab('快速游戏');
    for (let batch = 0; batch < 2; batch++) await tap('换一批');
    screen.getByText('高手');
    // Each tap asks twice: the request that excludes "1," comes back empty, and one without
    // exclusion follows by itself. With the first load that makes five.
    expect(asked(path).map(({ url }) => excludedIn(url))).toEqual([null, '1,', null, '1,', null]);
  });
});

describe('newcomers', () => {
  const config = { open_examination: true, type_config: { high_king: { min_level: 8 } } };

  test('a locked tile leads to the fight step, and its closing asks for the guide', async () => {
    // The guide starts out hidden, so the status isn't asked for on opening.
    await DB.put('ZUVOVERE_NEW_GUIDE', { visible: false, closeCount: 2 });
    const { asked, routes } = await openLobby({
      config,
      replies: { [STATUS]: () => ok({ showNoviceEnter: true }) },
    });
    expect(asked(STATUS)).toHaveLength(0);
    await tapTile('竞技场');
    // The locked tile keeps the player in the lobby and explains the level needed there.
    expect(routes()?.at(-1)).toBe('ZuvovereHome');
    expect(screen.getByText(/当前等级不足8级/)).toBeTruthy();
    await tap('【战力检测】');
    await pass(400);
    expect(screen.getByTestId('web').props.source.uri).toContain('/wolf/new_user/answer?step=fight&');

    askFromPage('ACTION_CLOSE_VIEW');
    await pass(400);
    // Closing the page refreshes the web view beneath and makes the guide visible again; the
    // stored `closeCount` is left as it was.
    expect(postedToPage()).toEqual([{ action: 'refresh' }]);
    expect(await DB.get('ZUVOVERE_NEW_GUIDE')).toEqual({ visible: true, closeCount: 2 });
  });

  // The login token may go only to a page on the app's own host; a foreign page gets no message at
  // all.
  test.each([
    ['own', [{ action: 'ACTION_LOGIN_END', params: { token: ming.token } }]],
    ['foreign', []],
  ])('after a login that the exam asked for, an %s page gets %j', async (whose, posted) => {
    const { signIn, store } = await openLobby({ config, isTourist: true });
    await tap('新手点我');
    const url = whose === 'own' ? `${simpleApi.getHost()}/next` : 'https://elsewhere.example/';
    // The page's address is changed before it asks for the login, since the address decides who
    // gets the token.
    fireEvent(screen.getByTestId('web'), 'navigationStateChange', { url, canGoBack: true });
    askFromPage('ACTION_GO_LOGIN', { type: 'phone' });
    await pass();
    signIn(false);
    act(popRoute);
    await pass();
    expect(postedToPage()).toEqual(posted);
    // Holds for both rows: the setting is cleared even when nothing is posted.
    expect(store.getState().configReducer.resetAppUIConfig).toBeNull();
  });

  test("the tutorial's room is asked for once, and the wait for it shows", async () => {
    const path = '/examination/game/forfirstplayer';
    // The reply is held back, so the second tap meets a request that is still waiting. The lobby
    // was closed and reopened in between, so the guard can't live in the screen's own state.
    const { asked, open, store } = await openLobby({ game: {}, replies: { [path]: heldAnswers().answer } });
    await tap('前往体验');
    act(popRoute);
    await pass(1100);
    await open('ZuvovereHome');
    await tap('前往体验');
    expect(asked(path)).toHaveLength(1);
    expect(store.getState().loading.count).toBe(1);
  });

  test('the tutorial is offered at each visit until it is skipped', async () => {
    const replies = { '/examination/game/forfirstplayer': () => ok({ roomId: '4', password: '1' }) };
    const { entries, open } = await openLobby({ game: {}, replies });
    // Leaves the lobby and opens it anew, so what it shows must come from something that outlasts
    // the screen.
    const visitAgain = async () => {
      act(popRoute);
      await pass(1100);
      await open('ZuvovereHome');
    };
    await tap('前往体验');
    expect(entries()).toEqual([{ room_type: 'pre_simple_new', room_id: '4', room_password: '1' }]);
    await visitAgain();
    // This tap finds its button only because the tutorial is offered again, although its room was
    // entered on the first visit.
    await tap('跳过教程');
    await visitAgain();
    expect(screen.queryByText('欢迎来到zoz')).toBeNull();
  });
});
