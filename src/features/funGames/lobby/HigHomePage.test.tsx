/*
 * Tests the lobby as a whole, through a real store and with scripted HTTP answers. A scene gives
 * the games, settings and answers; the tests then tap as a user would and check what left the app:
 * requests, reports, room entries, routes and host messages. Time is faked, so delays and the age
 * of loaded rooms are stepped by hand. Most of the request checks compare full ordered lists, so
 * an extra request fails them as surely as a missing one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { legacyActionTypes } from '@/constants/actionTypes';
import { showRNModal } from '@/core/store/state/appActions';
import { type HttpCall, ok } from '@/testing';
import { type GameScene, openGameScreen } from '@/testing/funGames';
import { pass, tap } from '@/testing/screens';
import { leavePage, reachEnd, scrollTo } from '@/testing/touches';
import { PagedList } from '@/ui/list/PagedList';

// Wraps the real list in a mock function: it still draws, and its renders can be counted.
jest.mock('@/ui/list/PagedList', () => {
  const actual = jest.requireActual('@/ui/list/PagedList');
  return { PagedList: jest.fn(actual.PagedList) };
});

beforeEach(() => jest.useFakeTimers());

const ROOMS = '/room/higList';
/**
 * Goes into the banner instead of the grid once `open_sud_match` is set.
 */
const pool = { type: 'ZHUOQIU2', name: '桌球' };
const game = (n: number, more = {}) => ({ type: `G${n}`, name: `游戏${n}`, ...more });
const many = (count: number) => Array.from({ length: count }, (_, i) => game(i + 1));
/**
 * Pages 1 and 2 hold one room each and claim nine pages in all; page 3 is empty with `pages` 0.
 * The list must therefore end on an answer that contradicts the earlier count.
 */
const roomsPage = ({ url }: HttpCall) => {
  const page = Number(new URL(url).searchParams.get('page'));
  return ok({
    rooms: page < 3 ? [{ room_id: `${page}00`, level: 'hig', title: `房间${page}` }] : [],
    page,
    pages: page < 3 ? 9 : 0,
  });
};
/**
 * The scene is spread last, so an explicit `games: undefined` also overrides the default game.
 */
const open = (scene: GameScene) => openGameScreen('HigHomePage', { games: many(1), ...scene });
const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await pass();
};

test('the ninth game is not lost when the banner takes the pool game, even after the opening', async () => {
  const { store, entries, asked } = await open({
    games: [...many(8), game(9, { trainable: true }), pool],
    answers: { '/room/hig/start_sud_train': ok({ room_id: '7', level: 'hig' }) },
  });
  // Opens the pool banner after the page was drawn, so the games must be divided again while the
  // lobby is showing.
  act(
    () =>
      void store.dispatch({ type: legacyActionTypes.CHECK_OPEN_REGISTER, data: { open_sud_match: true } }),
  );
  expect(screen.getByTestId('pool-banner')).toBeTruthy();
  // With the pool game gone from the grid, the ninth game is still not on the page; the link to
  // more games has to lead to it.
  expect(screen.queryByText('游戏9')).toBeNull();

  for (const text of ['更多游戏 >', '游戏9', '训练场']) {
    await press(text);
    await pass(500);
    await pass(500);
  }
  // The type proves that the tapped game survived the way through both dialogs.
  expect(asked('/room/hig/start_sud_train')[0]?.body).toEqual({ game_type: 'G9' });
  expect(entries()).toEqual([{ room_id: '7', room_password: '', room_type: 'hig', entry_from: 'new_list' }]);
});

test('a second quick start is reported but not sent, and an answer without a room enters none', async () => {
  const { asked, reports, entries } = await open({});
  await press('游戏1');
  await press('游戏1');
  // Two taps make two reports but one request, so reporting must come before the check for a
  // running start.
  expect(asked('/room/hig/quick_start')).toHaveLength(1);
  expect(reports()).toEqual(['clickQuickStart', 'clickQuickStart']);
  expect(entries()).toEqual([]);
});

test.each(['游戏1', '排行榜', '房间1', 'Vexor'])(
  'a tourist who taps %s is asked to sign in',
  async (text) => {
    // The scene offers all four targets at once: a game tile, the banner's ranking link, a room,
    // and a game whose tap could open a web page.
    const { routes, entries, host } = await open({
      games: [game(1), pool, { type: 'VEXOR', name: 'Vexor' }],
      config: { open_sud_match: true },
      answers: { [ROOMS]: roomsPage },
      isTourist: true,
    });
    await press(text);
    expect(routes()?.at(-1)).toBe('SplashLogin');
    expect([...entries(), ...host.sent('ACTION_OPEN_WEBVIEW')]).toEqual([]);
  },
);

test('a mark that another dialog left behind is cleared and logged', async () => {
  // The mark is set before the page opens, so the check on mount has to find it.
  const { store, host } = await open({ actions: [showRNModal('Lost')] });
  expect(store.getState().app.currentModal).toBe('');
  expect(host.sent('ACTION_RN_LOGGER').at(-1).error).toBe(
    'componentDidMount 时检测到异常的currentModal为:Lost',
  );
});

test('games that arrive late get their first tab loaded, and an answer without rooms ends it', async () => {
  const { queries } = await open({
    games: undefined,
    answers: { '/hig/typeList': ok({ type_list: many(1) }), [ROOMS]: roomsPage },
  });
  await pass();
  // Page 1 loads without scrolling, and two of the four attempts bring pages 2 and 3. The others
  // must ask for nothing.
  for (let tries = 0; tries < 4; tries++) await reachEnd('hig-rooms-allHig');
  expect(queries(ROOMS)).toEqual([1, 2, 3].map((page) => `limit=10&page=${page}&gameType=all`));
  expect(screen.getByText('- 没有更多数据了 -')).toBeTruthy();
});

test('a tab is loaded again when it shows under another filter, or after ten seconds', async () => {
  const { queries } = await open({ games: [game(1, { show_tab: true })], answers: { [ROOMS]: roomsPage } });
  // `wait` passes before the tap and so ages the rooms that the tab already holds.
  const turnTo = async (index: number, wait = 100) => {
    await pass(wait);
    fireEvent.press(screen.getAllByRole('tab')[index]!);
    await pass(100);
  };
  await turnTo(1);
  // Returning to a fresh tab under the same filter adds no request; the expected list has none for
  // this step.
  await turnTo(0);
  await press('全部对局');
  await tap('未开始');
  await turnTo(1);
  await turnTo(0);
  // Just past ten seconds, which accounts for the repeated last query.
  await turnTo(1, 10_001);
  expect(queries(ROOMS).map((query) => query.split('gameType=')[1])).toEqual([
    'all',
    'G1',
    'all&isGaming=false',
    'G1&isGaming=false',
    'G1&isGaming=false',
  ]);
});

test('the next visit shows the rooms that a tab holds, unless they were filtered', async () => {
  const app = await open({ games: [game(1, { show_tab: true })], answers: { [ROOMS]: roomsPage } });
  const turnToGame = async () => {
    fireEvent.press(screen.getAllByRole('tab')[1]!);
    await pass(100);
  };
  // Opens the page again in the same app, so the store's rooms outlive the visit.
  const visitAgain = async () => {
    await leavePage();
    await app.open('HigHomePage');
    await turnToGame();
  };
  // Queries of other tabs give no match and vanish, leaving those for G1.
  const askedOfGame = () => app.queries(ROOMS).flatMap((query) => query.match(/G1.*/) ?? []);
  await turnToGame();
  await visitAgain();
  expect(askedOfGame()).toEqual(['G1']);
  await press('全部对局');
  await tap('未开始');
  await pass(500);
  // Leaving resets the filter, so the filtered rooms still held no longer fit, and a plain 'G1' is
  // asked for.
  await visitAgain();
  expect(askedOfGame()).toEqual(['G1', 'G1&isGaming=false', 'G1']);
});

test('scrolling draws no list again', async () => {
  await open({ answers: { [ROOMS]: ok({ rooms: [{ room_id: '1' }], page: 1, pages: 1 }) } });
  // Forgets the renders of the opening, so that just those caused by scrolling count.
  jest.mocked(PagedList).mockClear();
  await scrollTo('hig-rooms-allHig', 60);
  await scrollTo('hig-rooms-allHig', 400);
  expect(PagedList).not.toHaveBeenCalled();
});
