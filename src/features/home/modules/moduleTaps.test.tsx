import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen } from '@testing-library/react-native';
import { legacyActionTypes, newActionTypes } from '@/constants/actionTypes';
import { storageKeys } from '@/constants/storageKeys';
import { simpleApi } from '@/core/api/simpleApi';
import { tranlationText } from '@/core/language/tranlation';
import { NavigationManager } from '@/core/routing/linkRouter';
import { DB } from '@/core/storage';
import { hideRNModal, showRNModal } from '@/core/store/state/appActions';
import { hua, ok, refusal, setPlatform } from '@/testing';
import { openHome } from '@/testing/home';
import { pass } from '@/testing/screens';

// Whatever is drawn translates its words: the calls tell what was drawn again.
jest.mock('@/core/language/tranlation', () => {
  const real = jest.requireActual('@/core/language/tranlation');
  return { ...real, tranlationText: jest.fn(real.tranlationText) };
});

const MODULE_REPORT = 'cilck_home_module_report';
const QUICK_START = '/room/hig/quick_start';
const TRAINING = '/room/hig/start_sud_train';
const room = { room_id: '77', level: 'audio' };

const funGames = (...type_list: object[]) => ({
  type: newActionTypes.ACTION_UPDATE_NEW_HIG_GAME_TYPES,
  response: { data: { type_list } },
});
const slots = (data: object) => ({ type: newActionTypes.UPDATE_APP_THEME_LIST, response: { data } });

beforeEach(async () => {
  jest.useFakeTimers();
  setPlatform('android');
  await AsyncStorage.clear();
  await DB.put(storageKeys.ON_FINISH_GUIDE_STYLE, { finished: true });
  await DB.put(storageKeys.NOT_FIRST_TIME_INSTALLATION, { isFirst: false });
  NavigationManager.resetInitStatus();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['classic', 'Home', 'zoz', 500, '首页'],
  ['tabbed', 'Home', 'zoz', 1000, '首页'],
  ['menu', 'Home', 'zoz', 1000, '首页'],
  ['menu', 'Home', '方块精灵', 500, '游戏中心'],
  ['tabbed', 'HomeGame', '方块精灵', 2000, '游戏'],
] as const)('%s home, tab %s: "%s" takes a tap every %i ms', async (style, tab, tile, guard, tabName) => {
  const home = await openHome(style);
  await home.tab(tab);
  if (tabName === '游戏中心') await home.tap(tabName);
  for (const wait of [0, guard - 1, 1]) {
    await home.tap(tile, wait);
    if (home.top()?.name !== tab) await home.back();
  }
  expect(home.reports(MODULE_REPORT).map((report) => report.tabName)).toEqual([tabName, tabName]);
});

test.each([
  ['classic', 'zoz', 'ZuvovereHome', 'ZuvovereHome'],
  ['classic', 'Vexor', 'VexorBattlePage', 'SplashLogin'],
  ['classic', '帮助', 'ZuvovereHelp', 'ZuvovereHelp'],
  ['classic', '家族', 'GroupList', 'SplashLogin'],
  ['classic', 'E宇宙', 'UniversePage', 'SplashLogin'],
  ['classic', '活动预告', 'Square', 'SplashLogin'],
  ['tabbed', '帮助', 'HtmlView', 'HtmlView'],
  ['tabbed', '宠物', 'PetList', 'SplashLogin'],
  ['menu', '趣味游戏', 'HigHomePage', 'HigHomePage'],
  ['menu', 'E宇宙', 'UniversePage', 'SplashLogin'],
] as const)('%s home: "%s" leads to %s, and a tourist to %s', async (style, words, ...targets) => {
  const reached = [];
  for (const isTourist of [false, true]) {
    const home = await openHome(style, { isTourist, config: { galaxy: true, treasures: false } });
    await home.tap(words);
    expect(home.reports(MODULE_REPORT)).toHaveLength(1);
    reached.push(home.top()?.name);
    home.unmount();
  }
  expect(reached).toEqual(targets);
});

test.each([
  ['/hl/treasures', true],
  ['@x.example/steal', false],
])('the treasures at "%s" get the token: %s', async (treasures_route, needToken) => {
  const home = await openHome('menu', { config: { treasures_route } });
  await home.tap('秘宝');
  expect(home.host.sent('ACTION_OPEN_WEBVIEW')).toEqual([
    { url: simpleApi.getHost() + treasures_route, needToken, noTitleBar: true },
  ]);
});

test('the label of a running battle goes for the day once the tile was tapped', async () => {
  const home = await openHome('classic', { answers: { '/activity/operator': { battle: true } } });
  expect(screen.getByTestId('battle-battle')).toBeTruthy();
  await home.tap('修仙传');
  await home.back();
  expect(screen.queryByTestId('battle-battle')).toBeNull();
  await pass(86_400_000);
  await home.run(() => home.store.dispatch(showRNModal('Other')));
  expect(screen.getByTestId('battle-battle')).toBeTruthy();
});

test('the announcement button asks again while there are none; closing them puts the mark out', async () => {
  let docs: object[] = [];
  const home = await openHome('classic', {
    replies: { '/announcement/list': () => ok({ version: 4, docs }) },
  });
  docs = [{ custom_style: { title: '新赛季' } }];
  await home.tap('公告');
  expect(home.toasts()).toEqual(['暂无新公告']);
  expect(screen.queryByText('新赛季')).toBeNull();
  expect(screen.getByTestId('new-announcements')).toBeTruthy();
  await home.tap('公告');
  expect(home.store.getState().app.currentModal).toBe('AnnouncementDialog');
  await home.tap('关闭');
  expect(screen.queryByTestId('new-announcements')).toBeNull();
  expect(home.store.getState().app.currentModal).toBe('');
});

describe('fun games on tiles', () => {
  const answers = { [QUICK_START]: room, [TRAINING]: room };

  test('a small tile whose own type can be trained asks first; the last choice counts, after the dialog has gone', async () => {
    const home = await openHome('menu', {
      answers,
      actions: [funGames({ type: 'xiu_xian', trainable: true })],
    });
    await home.tap('修仙传');
    await home.tap('快速开始');
    await home.tap('训练场', 100);
    expect(home.asked(TRAINING)).toEqual([]);
    await pass(500);
    expect(home.asked(TRAINING).map(({ body }) => body)).toEqual([{ game_type: 'xiu_xian' }]);
    expect(home.asked(QUICK_START)).toEqual([]);
    expect(home.host.sent('enterRoom')).toEqual([
      { room_id: '77', room_password: '', room_type: 'audio', entry_from: 'new_list' },
    ]);
  });

  test('the chooser waits for another dialog, and a cancel starts nothing', async () => {
    const home = await openHome('menu', {
      actions: [funGames({ type: 'xiu_xian', trainable: true }), showRNModal('Other')],
    });
    await home.tap('修仙传');
    expect(screen.queryByText('训练场')).toBeNull();
    await home.run(() => home.store.dispatch(hideRNModal()), 500);
    expect(home.store.getState().app.currentModal).toBe('FunGamesModal');
    await home.tap('取消');
    await pass(500);
    expect(home.reports('clickCancel')).toEqual([{ gameType: 'xiu_xian', app_function_module: '趣味游戏' }]);
    expect(home.reports(MODULE_REPORT)).toEqual([]);
  });

  test.each([
    { entry: { type: 'LUDO' }, top: 'Home', started: ['LUDO'] },
    { entry: { type: 'VEXOR' }, top: 'VexorBattlePage' },
    { entry: { type: 'ZHUOQIU2' }, top: 'Home', started: ['ZHUOQIU2'] },
    { entry: { type: 'ZHUOQIU2' }, config: { open_sud_match: true }, isTourist: true, top: 'Championship' },
    { entry: { type: 'pet', app_goto: 'action=openRNPage&pageName=GiftsRank' }, top: 'PetList' },
    { entry: { app_goto: 'action=openRNPage&pageName=GiftsRank' }, isTourist: true, top: 'GiftsRank' },
    {
      entry: { app_goto: 'action=openRNPage&pageName=GiftsRank', disable_tourists: true },
      isTourist: true,
      top: 'SplashLogin',
    },
    { entry: { type: 'constructor' }, top: 'Home' },
  ])('a slot with $entry leads to $top', async ({ entry, top, started = [], ...surroundings }) => {
    const home = await openHome('tabbed', {
      ...surroundings,
      answers,
      actions: [
        funGames({ type: 'LUDO' }, { type: 'VEXOR', trainable: true }, { type: 'ZHUOQIU2' }),
        slots({
          style_v2: [
            { replaceable: 'replaceable_9', name: '新玩法', background: 'http://x/a.png', ...entry },
          ],
        }),
      ],
    });
    await home.tap('新玩法');
    expect(home.top()?.name).toBe(top);
    expect(home.asked(QUICK_START).map(({ body }) => body.game_type)).toEqual(started);
  });

  test.each([
    [refusal(1001, '房间已满'), '房间已满'],
    [ok(null), '网络异常，请稍后重试'],
  ])('a quick start without a room says so and enters nothing', async (reply, toast) => {
    const home = await openHome('menu', { replies: { '/room/ktv/quick_start': () => reply } });
    await home.tap('KTV');
    expect(home.toasts()).toEqual([toast]);
    expect(home.host.sent('enterRoom')).toEqual([]);
  });
});

test("a banner opens its own link or hands the host all activities, and a tourist's come with the sign-in", async () => {
  const datas = [
    {
      _id: 'a',
      note: 'A',
      open_mode: 'single',
      notify_type: 1,
      notify_body: { url: 'action=enterRoom&room_id=7' },
    },
    { _id: 'b', note: 'B' },
    { _id: 'c', note: 'C' },
  ];
  const home = await openHome('menu', {
    isTourist: true,
    actions: [{ type: legacyActionTypes.GET_OPERA_LIST_DATA, code: 1000, data: { total: 3, datas } }],
  });
  expect(screen.queryByLabelText('A')).toBeNull();
  await home.run(() => home.store.dispatch({ type: legacyActionTypes.IS_TOURIST, Tourist: false }));
  fireEvent.press(screen.getByLabelText('C', { includeHiddenElements: true }));
  await pass(1000);
  await home.run(() =>
    home.store.dispatch({
      type: legacyActionTypes.GET_OPERA_LIST_DATA,
      code: 1000,
      data: { total: 3, datas },
    }),
  );
  await home.tap('A', 0);
  expect(home.host.sent('ACTION_HOME_BANNER_ACTIVITIES')).toEqual([
    { list: datas.slice(1), current_id: 'c' },
  ]);
  expect(home.host.sent('enterRoom')).toMatchObject([{ room_id: '7' }]);
  expect(home.reports(MODULE_REPORT).map(({ note }) => note)).toEqual(['C', 'A']);
});

test.each(['classic', 'tabbed', 'menu'] as const)(
  "on the %s home a message, a friend's status, a banner's turn and a dialog draw neither header nor tiles",
  async (style) => {
    const home = await openHome(style, {
      answers: { '/notify/list': { total: 2, datas: [{ _id: 'a' }, { _id: 'b' }] } },
    });
    await pass(4000);
    const drawn = jest.mocked(tranlationText);
    expect(drawn.mock.calls.flat()).toEqual(expect.arrayContaining(['搜索', '全民锦标赛']));
    drawn.mockClear();

    const { dispatch } = home.store;
    await home.run(() =>
      dispatch({
        type: legacyActionTypes.REFRESH_CHAT_DATA,
        data: { list: [{ CONVERSATION_ID: 'a' }], page: 1, total_page: 1 },
      }),
    );
    await home.run(() =>
      dispatch({ type: legacyActionTypes.FRIEND_STATUS_DATA, data: [{ ...hua, status: '1:0' }] }),
    );
    await home.run(() => dispatch(showRNModal('Other')));
    for (const page of [1, 0]) {
      expect(screen.queryByTestId(`carousel-at-${page}`)).toBeNull();
      await pass(5500);
      expect(screen.getByTestId(`carousel-at-${page}`)).toBeTruthy();
    }

    expect(screen.getByText(hua.name)).toBeTruthy();
    const words = drawn.mock.calls.flat();
    expect(
      words.filter((word) => ['搜索', '个人主页', '钻石', 'zoz', '全民锦标赛'].includes(String(word))),
    ).toEqual([]);
  },
);
