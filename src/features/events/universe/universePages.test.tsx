import { act, fireEvent, screen } from '@testing-library/react-native';
import { BackHandler, StyleSheet } from 'react-native';
import { actionType } from '@/constants/actionTypes';
import { popRoute } from '@/core/routing/navigation';
import { backPress, queryOf } from '@/testing';
import { ok, refusal } from '@/testing/http';
import { heldAnswers, pass, tap } from '@/testing/screens';
import { openSignedIn, type Scene } from '@/testing/signedIn';
import { leavePage, reachEnd } from '@/testing/touches';
import { XBallView } from './sphere/XBallView';

// What the native side moves cannot be read here.
jest.mock('@/core/utils/sizes', () => ({
  ...jest.requireActual('@/core/utils/sizes'),
  USE_NATIVE_DRIVER: false,
}));

beforeEach(() => jest.useFakeTimers());

const planet = (_id: string) => ({
  owner_infos: [{ user_id: 'u1', name: '小红' }],
  star_info: { _id, name: `星${_id}` },
});
const star = (_id: string, fields: object = {}) =>
  ok({ info: planet(_id), remainder_explore_count: 3, can_join_status: 0, ...fields });

const openUniverse = (answers: Scene['answers']) =>
  openSignedIn({
    route: 'UniversePage',
    answers: {
      '/galaxy/info': ok({ list: [planet('a'), planet('b')], remainder_explore_count: 3 }),
      '/galaxy/star': (call) => star(queryOf(call).galaxy_id ?? ''),
      ...answers,
    },
  });

async function openPlanet(id: string) {
  await pass(501);
  fireEvent.press(screen.getByLabelText(`星${id}`));
  await pass();
}
const closePanel = () => fireEvent.press(screen.getByTestId('planet-panel'));
const rewardScale = () =>
  StyleSheet.flatten(screen.queryByTestId('super-reward')?.props.style)?.transform[0].scale;
const isTurning = () => screen.UNSAFE_getByType((XBallView as any).type).props.isRunning;

describe('the universe', () => {
  test('turns only in front, in the foreground and with the panel closed', async () => {
    const { store, open, host } = await openUniverse({});
    const enter = (status: number) =>
      act(() => void store.dispatch({ type: actionType.UPDATE_APP_ENTER_STATUS, payload: { status } }));
    expect(isTurning()).toBe(true);
    await openPlanet('a');
    fireEvent.press(screen.getByLabelText('星b'));
    expect(host.sent('ACTION_REPORT_EVENT')).toEqual([
      { event: 'click_planet', properties: { planet: '星a' } },
    ]);
    expect(isTurning()).toBe(false);
    enter(0);
    closePanel();
    expect(isTurning()).toBe(false);
    enter(1);
    expect(isTurning()).toBe(true);
    await open('PlanetHistory');
    expect(isTurning()).toBe(false);
  });

  test("Android's back key closes the planet's panel first", async () => {
    const listeners = jest.spyOn(BackHandler, 'addEventListener');
    await openUniverse({});
    await openPlanet('a');
    const onBack = listeners.mock.lastCall![1];
    act(() => expect(onBack(backPress)).toBe(true));
    expect(isTurning()).toBe(true);
    expect(onBack(backPress)).toBe(false);
  });

  test("a planet's late state is not taken for the next one's, and none outlasts the page", async () => {
    const stars = heldAnswers();
    const { store } = await openUniverse({ '/galaxy/star': stars.answer });
    await openPlanet('a');
    closePanel();
    await openPlanet('b');
    await stars.give(1, star('b'));
    await stars.give(0, star('a', { can_join_status: 4 }));
    screen.getByText('申请入驻');
    act(popRoute);
    await pass(500);
    expect(store.getState().eUniverse).toMatchObject({ canJoinStatus: -1, onTapPlanetInfo: null });
  });

  test('late answers to joining and exploring are told, but mark no other planet', async () => {
    const [joins, finds] = [heldAnswers(), heldAnswers()];
    const { asked, toasts } = await openUniverse({
      '/galaxy/join': joins.answer,
      '/galaxy/explore': finds.answer,
    });
    await openPlanet('a');
    for (const button of ['申请入驻', '申请入驻', '探索宝藏', '探索宝藏']) await tap(button);
    expect([asked('/galaxy/join').length, asked('/galaxy/explore').length]).toEqual([1, 1]);
    closePanel();
    await openPlanet('b');
    await joins.give(0);
    await finds.give(
      0,
      ok({ has_prop: true, gift_info: { name: '翅膀', day: 7 }, remainder_explore_count: 2 }),
    );
    screen.getByText('翅膀*7天');
    await tap('确认');
    // A second tap, on the dialog that is sliding out.
    fireEvent.press(screen.getByText('确认'));
    await pass(400);
    expect(toasts()).toEqual(['已申请']);
    screen.getByText('申请入驻');
    expect(screen.getByText('探索宝藏')).toBeEnabled();
  });

  test('a refused application is told, and can be made again', async () => {
    const { toasts } = await openUniverse({ '/galaxy/join': refusal(1001, '星球已满') });
    await openPlanet('a');
    await tap('申请入驻');
    expect(toasts()).toEqual(['星球已满']);
    expect(screen.getByText('申请入驻')).toBeEnabled();
  });

  test.each([
    [{ has_prop: true, lv: 2, gift_info: { name: '钻石', count: 3 } }, '钻石*3', true],
    [{ has_prop: true, lv: 1 }, '确认', false],
    [{ has_prop: false, lv: 2 }, '未探索到宝藏，换个星球试试吧', false],
    [{ has_prop: false, remainder_explore_count: 0 }, '今日宝藏已探索完，明天再来试试吧', false],
  ])('the find %j reads %s, and the planet is explored', async (box, text, isSuper) => {
    await openUniverse({ '/galaxy/explore': ok({ remainder_explore_count: 2, ...box }) });
    await openPlanet('a');
    await tap('探索宝藏');
    screen.getByText(text);
    await pass(600);
    expect(rewardScale()).toBe(isSuper ? 1 : undefined);
    await tap('确认');
    await pass(400);
    expect(screen.getByText(/^(已探索|探索宝藏)$/)).toBeDisabled();
  });

  test('a super reward that came after the user had left grows at the next opening', async () => {
    const explored = heldAnswers();
    const { open } = await openUniverse({ '/galaxy/explore': explored.answer });
    await openPlanet('a');
    await tap('探索宝藏');
    await leavePage();
    await explored.give(0, ok({ has_prop: true, lv: 2, gift_info: { name: '钻石', count: 3 } }));
    await open('UniversePage');
    await pass(600);
    expect(rewardScale()).toBe(1);
  });
});

test('the history pages on, and asks for an empty tab at each turn to it', async () => {
  const record = (skip: number) => ({
    record_info: { _id: `r${skip}`, owner_time: 1e12, expire_time: 1e12 + 1 },
  });
  const { asked } = await openSignedIn({
    route: 'PlanetHistory',
    answers: {
      '/galaxy/record_all': (call) => {
        const skip = Number(queryOf(call).skip);
        return ok({ list: [record(skip)], total: 2, limit: 10, skip });
      },
    },
  });
  await reachEnd('records-all');
  await reachEnd('records-all');
  expect(screen.getAllByTestId('time-line')).toHaveLength(1);
  expect(screen.queryByText('- 没有更多数据了 -')).toBeNull();
  expect(asked('/galaxy/record_self')).toHaveLength(0);
  for (const title of ['我的占领记录', '宇宙占领记录', '我的占领记录']) await tap(title);
  screen.getByText('还未占领任何星球，继续努力吧');
  expect(asked('/galaxy/record_self')).toHaveLength(2);
  expect(asked('/galaxy/record_all').map((call) => queryOf(call).skip)).toEqual(['0', '10']);
});

test('a refused decision keeps the join request, an accepted one takes it away', async () => {
  const decisions = heldAnswers();
  const { asked, toasts } = await openSignedIn({
    route: 'PlanetApplyHistory',
    answers: {
      '/galaxy/join_request_list': ok({ list: [{ _id: 'q1', galaxy_id: 'a', user_id: 'u1' }] }),
      '/user_info/light': ok({ users: [{ _id: 'u1', name: '小红' }] }),
      '/galaxy/approval': decisions.answer,
    },
  });
  await tap('同意');
  await decisions.give(0, { json: { code: 1001, message: '星球已满' } });
  screen.getByText('小红');
  await tap('忽略');
  await decisions.give(1);
  screen.getByText('暂无申请记录');
  expect(toasts()).toEqual(['星球已满']);
  expect(asked('/galaxy/approval').map(queryOf)).toMatchObject([
    { approval_type: '1', galaxy_id: 'a', join_user_id: 'u1' },
    { approval_type: '0' },
  ]);
});
