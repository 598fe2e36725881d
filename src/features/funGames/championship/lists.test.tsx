/*
 * Checks the championship's list screens through openGameScreen with canned server answers: when a
 * list stops asking for pages, what a record hands to the host, when the second tab loads, and
 * that a double tap doesn't reach the hub. Assertions look at requests, host messages and routes.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { coveredPart } from '@/core/utils/taps';
import { ming, ok } from '@/testing';
import { openGameScreen } from '@/testing/funGames';
import { pass } from '@/testing/screens';
import { press, reachEnd, touchAt } from '@/testing/touches';

beforeEach(() => jest.useFakeTimers());

test('without running matches the list ends, though the server counts no pages', async () => {
  // Page 1 of 0 is the edge case: the end has to be recognised although the two numbers aren't
  // equal.
  const { asked } = await openGameScreen('ChampionshipWatchOthers', {
    answers: { '/room/sudMatchList': ok({ rooms: [], page: 1, pages: 0 }) },
  });
  await reachEnd('running-matches');
  expect(asked('/room/sudMatchList')).toHaveLength(1);
  expect(screen.getByText('- 没有更多数据了 -')).toBeTruthy();
});

test('a record opens with the players of its tab; the own tab loads when it first shows', async () => {
  // The ranks name 7 and 8 but only 7 has user info, so the row draws one player and skips the
  // other.
  const userInfos = [{ _id: 7, id: 'u7', name: '小岛' }];
  const info = { table_info: 't', result: { ranks: [7, 8], reward_user: [null, null, [7]] } };
  const docs = [{ _id: 'm', game_type: 'ZHUOQIU2', room_id: '5', info }];
  const { asked, host } = await openGameScreen('ChampionshipRecord', {
    answers: { '/championships/getServerRecordList': ok({ docs, userInfos, skip: 0, limit: 10 }) },
  });
  expect(screen.getAllByTestId('record-player')).toHaveLength(1);
  // Two presses in a row must give one message, which the record page's throttle sees to.
  fireEvent.press(screen.getByText('冠军：小岛'));
  fireEvent.press(screen.getByText('冠军：小岛'));
  expect(host.sent('OPEN_CHAMPIONSHIPS_RECORD_DETAIL')).toEqual([
    { table_info: 't', userInfos, game_type: 'ZHUOQIU2', room_id: '5' },
  ]);

  // The own tab must not ask before it is shown; after the press its first request starts at skip
  // 0.
  expect(asked('/championships/getRecordList')).toEqual([]);
  fireEvent.press(screen.getByText('我的战绩'));
  await pass(100);
  expect(asked('/championships/getRecordList').map(({ body }) => body)).toEqual([
    { skip: 0, limit: 10, user_id: ming.id, game_type: 'ZHUOQIU2' },
  ]);
});

test('who taps twice on a ticket starts nothing in the hub below', async () => {
  const { routes } = await openGameScreen('TicketsList', {
    answers: { '/championships/getTicketList': ok({ docs: [{ _id: 'a', status: 1 }], skip: 0, limit: 10 }) },
  });
  // The touch point is set before the press, so the last check can find the same spot covered
  // after the list has closed.
  touchAt(310, 120);
  await press('使用');
  expect(routes()).toEqual(['BottomTabScreen']);
  expect(coveredPart()).toMatchObject({ x: 310, y: 120 });
});
