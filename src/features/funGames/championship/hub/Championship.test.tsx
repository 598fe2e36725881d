import { act, fireEvent, screen } from '@testing-library/react-native';
import { actionType } from '@/constants/actionTypes';
import { storageKeys } from '@/constants/storageKeys';
import { closeRoute, push } from '@/core/routing/navigation';
import { dangerouslyGetState } from '@/core/routing/navigationService';
import { DB } from '@/core/storage/DB';
import { changeEnterChampionshipStatus, updateHigApplyVisible } from '@/core/store/state/appActions';
import { type Answers, type HttpReply, ok, refusal } from '@/testing';
import { type GameScene, openGameScreen } from '@/testing/funGames';
import { heldAnswers, pass } from '@/testing/screens';
import { apiGetChampionshipSelf, ticketCountOf } from '../../state/championshipActions';

const [CONFIG, SELF, BUY, START] = [
  '/championships/config',
  '/championships/getSelfInfo',
  '/championships/buyTickets',
  '/room/hig/sud_match_start',
] as const;
const allDay = ok({ ZHUOQIU2: { start_time: '00:00', end_time: '24:00', cost_count: 60 } });

beforeEach(async () => {
  jest.useFakeTimers();
  await DB.put(storageKeys.CHAMPIONSHIPS_RULE_VIEWED, { first: false });
});

const open = (scene: GameScene = {}) =>
  openGameScreen('Championship', {
    ...scene,
    answers: {
      [CONFIG]: allDay,
      [SELF]: ok({ ticketCount: 0 }),
      [START]: ok({ room_id: '9', level: 'sud_match' }),
      ...scene.answers,
    },
  });
const press = async (text: string, thenWait = 0) => {
  fireEvent.press(screen.getByText(text));
  await pass();
  await pass(thenWait);
};

test('the first press shows the rules, then the dialog; a ticket is spent without a purchase', async () => {
  await DB.put(storageKeys.CHAMPIONSHIPS_RULE_VIEWED, null);
  const { routes, asked, entries, reports } = await open({ answers: { [SELF]: ok({ ticketCount: 1 }) } });
  await press('赏金挑战赛', 600);
  expect(routes()?.at(-1)).toBe('ChampionshipRule');
  await press('我知道了', 600);
  await press('使用1张券');
  expect(asked(START)).toEqual([]);
  await pass(600);
  expect(asked(BUY)).toEqual([]);
  expect(entries()).toEqual([
    { room_id: '9', room_password: '', room_type: 'sud_match', entry_from: 'new_list' },
  ]);
  expect(reports()).toEqual(['clickChampionshipsEntry', 'clickCancellation', 'clickTournamentRegistration']);
  expect(await DB.get(storageKeys.CHAMPIONSHIPS_RULE_VIEWED)).toEqual({ first: false });
});

test.each<[string, HttpReply, { toasts?: string[]; starts?: number; reloads?: number; recharges?: number }]>([
  ['succeeds', ok({ success: true }), { starts: 1, reloads: 1 }],
  ['is turned down', ok({ message: '已达上限' }), { toasts: ['已达上限'] }],
  ['has no data', ok(null), { reloads: 1 }],
  ['lacks diamonds', refusal(1008, ''), { toasts: ['余额不足，请去充值'], recharges: 1 }],
  ['finds no network', 'offline', { toasts: ['当前网络不可用，请联网后重试'], reloads: 1 }],
])('a purchase, confirmed right after the card, that %s', async (_name, answer, expected) => {
  const { asked, toasts, host } = await open({ answers: { [BUY]: answer } });
  await press('赏金挑战赛');
  await press('花费60');
  await press('花费60', 600);
  expect(asked(BUY)).toHaveLength(1);
  expect({
    toasts: toasts(),
    starts: asked(START).length,
    reloads: asked(SELF).length - 1,
    recharges: host.sent('SHOW_QUICK_RECHARGE').length,
  }).toEqual({ toasts: [], starts: 0, reloads: 0, recharges: 0, ...expected });
});

test.each([
  [1, 1],
  [0, 2],
])(
  'after a lost purchase nothing is bought until the count is known: %i tickets',
  async (ticketCount, purchases) => {
    let count: HttpReply = ok({ ticketCount: 0 });
    const answers: Answers = { [BUY]: 'offline', [SELF]: () => count };
    const { asked } = await open({ answers });
    const confirm = async () => {
      await pass(2000);
      await press('赏金挑战赛', 600);
      await press('花费60', 600);
    };
    count = 'offline';
    await confirm();
    await confirm();
    expect(asked(BUY)).toHaveLength(1);
    count = ok({ ticketCount });
    await confirm();
    expect([asked(BUY).length, asked(START).length]).toEqual([purchases, ticketCount]);
  },
);

test.each(['slow', 'offline'] as const)(
  'a user whose count was %s at first pays for no further ticket',
  async (fault) => {
    const count = heldAnswers();
    const { asked } = await open({ answers: { [SELF]: count.answer } });
    if (fault === 'offline') await count.give(0, 'offline');
    await press('赏金挑战赛', 600);
    await press('花费60', 600);
    await count.give(1, ok({ ticketCount: 3 }));
    expect([asked(BUY).length, asked(START).length]).toEqual([0, 1]);
  },
);

test('a user of whom the service counts no tickets can buy one', async () => {
  const { asked } = await open({ answers: { [SELF]: ok(null) } });
  await press('赏金挑战赛', 600);
  await press('花费60', 600);
  expect(asked(BUY)).toHaveLength(1);
});

test('who agreed to use a ticket that has gone is asked before one is bought', async () => {
  let ticketCount = 1;
  const { asked, store } = await open({ answers: { [SELF]: () => ok({ ticketCount }) } });
  await press('赏金挑战赛', 600);
  ticketCount = 0;
  await press('使用1张券');
  await act(async () => void store.dispatch(apiGetChampionshipSelf()));
  await pass(600);
  expect(asked(BUY)).toEqual([]);
  await press('花费60', 600);
  expect(asked(BUY)).toHaveLength(1);
});

test('a slow purchase is not made again, and starts no match once the user has signed out', async () => {
  const purchase = heldAnswers();
  const { asked, store } = await open({ answers: { [BUY]: purchase.answer } });
  for (let turn = 0; turn < 2; turn++) {
    await press('赏金挑战赛', 600);
    await press('花费60', 1100);
  }
  expect(asked(BUY)).toHaveLength(1);
  act(() => void store.dispatch({ type: actionType.USER_LOGOUT }));
  await purchase.give(0, ok({ success: true }));
  expect([asked(START), ticketCountOf(store.getState()), asked(SELF).length]).toEqual([[], 0, 1]);
});

test('a cancel takes back a confirmation that has not been carried out', async () => {
  const { asked } = await open();
  await press('赏金挑战赛', 600);
  await press('花费60');
  await press('取消', 600);
  expect(asked(BUY)).toEqual([]);
});

test('a confirmation that follows a cancel buys nothing', async () => {
  const { asked } = await open();
  await press('赏金挑战赛', 600);
  await press('取消');
  await press('花费60', 600);
  expect(asked(BUY)).toEqual([]);
});

test('a matching under way bars the card, and its end reloads the tickets', async () => {
  const { store, toasts, asked } = await open({
    actions: [changeEnterChampionshipStatus(1)],
    params: { participate: 'true' },
  });
  await pass(600);
  expect(toasts()).toEqual(['赏金挑战赛匹配中不可加入']);
  expect(screen.queryByText('报名')).toBeNull();
  act(() => void store.dispatch(changeEnterChampionshipStatus(0)));
  await pass();
  expect(asked(SELF)).toHaveLength(2);
});

test('a dialog left over from another visit does not show', async () => {
  await open({ actions: [updateHigApplyVisible({ visible: true })] });
  await pass(600);
  expect(screen.queryByText('报名')).toBeNull();
});

test.each([
  ['has closed', () => closeRoute(dangerouslyGetState()!.routes.at(-1)!.key)],
  ['lies under another page', () => push('TicketsList')],
])('a link presses nothing once the hub %s', async (_state, goOn) => {
  const config = heldAnswers();
  const { reports, store } = await open({
    params: { participate: 'true' },
    answers: { [CONFIG]: config.answer },
  });
  act(goOn);
  await pass(600);
  await config.give(0, allDay);
  expect(reports()).toEqual([]);
  expect(store.getState().higGame.higApplyVisible).toBe(false);
});
