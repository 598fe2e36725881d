import { act, fireEvent, screen } from '@testing-library/react-native';
import { dangerouslyGetState } from '@/core/routing/navigationService';
import { ok, onEmptyPhone, queryOf } from '@/testing';
import { heldAnswers, pass, tap, type } from '@/testing/screens';
import { withConfig } from '@/testing/settings';
import { openSignedIn } from '@/testing/signedIn';
import { leavePage, pull, reachEnd, scrollTo, tapLabelled } from '@/testing/touches';
import { AvatarFrame } from '@/ui/hostViews/standInViews/AvatarFrame';
import { PagedList } from '@/ui/list/PagedList';
import * as cardRules from './cards/cardRules';

onEmptyPhone();
const FEED = '/group/list/broadcast';
const ACTIVE = '/group/list/random';
const STARS = '/star/group/datas';

const family = (n: number) => ({
  _id: `f${n}`,
  gid: n,
  name: `家族${n}`,
  group_decor: { group_avatar: 'a' },
});
const page = (skip: number, ...numbers: number[]) =>
  ok({ groups: numbers.map(family), total: 9, skip, limit: 2 });

test('an empty list asks for no later page, and one that a refresh has overtaken is dropped', async () => {
  const server = heldAnswers();
  const { asked, store } = await openSignedIn({ route: 'GroupList', answers: { [FEED]: server.answer } });
  await reachEnd('families-feed');
  await server.give(0, ok({}));
  await reachEnd('families-feed');
  await pull('families-feed');
  await server.give(1, page(0, 1, 2));
  await reachEnd('families-feed');
  await pull('families-feed');
  await server.give(3, page(0, 5, 6));
  await server.give(2, page(2, 3, 4));
  const first = { limit: '10', skip: '' };
  expect(asked(FEED).map(queryOf)).toEqual([first, first, { limit: '2', skip: '2' }, first]);
  expect(
    store
      .getState()
      .familyGroupReducer.groupList.map(({ gid }) => gid)
      .toArray(),
  ).toEqual([5, 6]);
});

test('a tab is loaded when it is shown empty; a held list pages on at the next visit', async () => {
  const { asked, open } = await openSignedIn({
    route: 'GroupList',
    answers: { [FEED]: page(0, 1), [ACTIVE]: page(0, 2, 3), [STARS]: ok([]) },
  });
  expect([asked(ACTIVE), asked(STARS)]).toEqual([[], []]);
  for (const tab of ['明星', '活跃', '明星', '活跃', '动态']) {
    await tap(tab);
    await pass(100);
  }
  expect([FEED, ACTIVE, STARS].map((path) => asked(path).length)).toEqual([1, 1, 2]);

  await leavePage();
  await open('GroupList');
  await tap('活跃');
  await pass(100);
  await reachEnd('families-active');
  expect([asked(FEED).length, asked(ACTIVE).map((call) => queryOf(call).skip)]).toEqual([2, ['', '2']]);
});

test('scrolling pauses the decorations out of view, and neither that nor unfolding draws other cards', async () => {
  const long = { ...family(1), broadcast: { post: { text: '长'.repeat(80) } } };
  await openSignedIn({
    route: 'GroupList',
    answers: { [FEED]: ok({ groups: [long, family(2)], total: 2 }) },
  });
  const drawn = jest.spyOn(cardRules, 'newsOf');
  const playing = () => screen.UNSAFE_getAllByType(AvatarFrame).map(({ props }) => props.setAction);
  const see = () =>
    act(() => screen.UNSAFE_getByType(PagedList).props.onViewableRows([{ item: long, index: 0 }]));
  see();
  expect(playing()).toEqual(['resume', 'resume']);
  await scrollTo('families-feed', 10);
  see();
  expect(playing()).toEqual(['resume', 'pause']);
  await tap('全部');
  expect(drawn.mock.calls.map(([{ gid }]) => gid)).toEqual([1]);
});

test('the lookup sends the digits of what was pasted, and opens what it finds', async () => {
  const { host, toasts } = await openSignedIn({
    route: 'GroupList',
    answers: { '/group/find/gid/7': ok({ group: family(7) }) },
  });
  for (const text of ['', '..', '8', '家族编号是：7 快来']) {
    type('请输入家族ID', text);
    await tapLabelled('搜索');
  }
  expect(toasts()).toEqual(Array(2).fill('请输入家族ID'));
  expect(host.sent('ACTION_SHOW_FAMILY_INFO')).toEqual([{ group_id: 'f7' }]);
});

test('the configured conditions show before the form, which opens once they have gone', async () => {
  const message = '等级达到 30 级';
  await openSignedIn({
    route: 'GroupList',
    prepare: withConfig({ create_family: { limitation: { message } } }),
  });
  await tap('创建家族');
  screen.getByText(message);
  await pass(500);
  fireEvent.press(screen.getByText('确定'));
  expect(dangerouslyGetState()?.routes.at(-1)?.name).toBe('GroupList');
  await pass(500);
  expect(dangerouslyGetState()?.routes.at(-1)).toMatchObject({ name: 'CreateGroup', params: { message } });
});
