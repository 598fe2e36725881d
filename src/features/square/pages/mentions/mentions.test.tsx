import { screen } from '@testing-library/react-native';
import { coveredPart } from '@/core/utils/taps';
import { updateMomentRemindedList } from '@/features/square/state/squareRemindActions';
import { insertAllData } from '@/socialData/localDatabase';
import { hua, ok } from '@/testing';
import { openPage } from '@/testing/feedPages';
import { pass, type } from '@/testing/screens';
import { openSocialData } from '@/testing/socialData';
import { press, touchAt } from '@/testing/touches';
import * as rows from '@/ui/list/PersonRow';

const people = (count: number) =>
  Array.from({ length: count }, (_, at) => ({ id: `u${at}`, uid: at, name: `玩家${at}` }));

beforeEach(() => {
  jest.useFakeTimers();
  openSocialData();
});

test('5,000 friends open with as many rows drawn as 50, and a tap draws one again', async () => {
  insertAllData(people(5000));
  const drawn = jest.spyOn(rows, 'PersonRow');
  const app = await openPage({ real: ['Remind'] });
  const held = () => app.store.getState().squareRemind.remindUserList.size;
  expect([held(), drawn.mock.calls.length]).toEqual([50, 14]);
  await pass(200);
  expect(held()).toBe(5000);
  drawn.mockClear();
  await press('玩家3');
  expect(drawn.mock.calls.map(([{ name }]) => name)).toEqual(['玩家3']);
});

test('at the limit a row only tells of it, and the strip makes room', async () => {
  insertAllData([hua]);
  const app = await openPage({ real: ['Remind'] }, undefined, [updateMomentRemindedList(people(100))]);
  await press('(花花)阿花');
  expect(app.toasts()).toEqual(['最多@100个人']);
  await press('玩家0');
  await pass(1000);
  await press('(花花)阿花');
  const chosen = app.store.getState().squareRemind.selectedRemindUserList;
  expect([chosen.size, chosen.first()?.id, chosen.last()?.id]).toEqual([100, 'u1', hua.id]);
});

test('a friend found by the search is chosen in the picker', async () => {
  insertAllData(people(3));
  const app = await openPage({ real: ['Remind', 'SearchRemind'] });
  await press('搜索@好友昵称或备注');
  type('搜索@好友昵称或备注', '谁');
  await press('搜索');
  type('搜索@好友昵称或备注', '家2');
  await pass();
  touchAt(200, 160);
  await press('玩家2');
  // The second tap of a double tap would choose the friend at the same place of the picker.
  expect(coveredPart()).toMatchObject({ x: 200, y: 160 });
  expect([app.toasts(), app.routes()]).toEqual([['没有搜索到谁'], ['Splash', 'Remind']]);
  expect(screen.getByRole('checkbox', { checked: true })).toHaveTextContent(/玩家2/);
});

test('without friends on the device the server is asked', async () => {
  await openPage({ real: ['Remind'], reply: () => ok({ list: [] }) });
  expect(screen.getByText('还没有好友，赶快去添加吧～')).toBeTruthy();
});
