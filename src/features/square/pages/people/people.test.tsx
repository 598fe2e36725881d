/*
 * Opens three of the people pages against a faked reply, and checks what they show, which follow
 * requests go out and where the app ends up. Timers are faked for each test, so waiting is done by
 * moving time on with pass.
 */
import { screen } from '@testing-library/react-native';
import { coveredPart } from '@/core/utils/taps';
import { hua, ok } from '@/testing';
import { openPage } from '@/testing/feedPages';
import { pass } from '@/testing/screens';
import { press, touchAt } from '@/testing/touches';

beforeEach(() => void jest.useFakeTimers());

const listOf = (...datas: object[]) =>
  ok({ datas, total: datas.length, skip: 0, limit: 10, follow_count: 3 });

// The first two fans must get no button, one as a friend and the other as already followed. That
// leaves a single 关注 to press, and it has to vanish once the follow succeeds.
test('only a fan who is neither a friend nor followed can be followed', async () => {
  const fans = [{ ...hua, is_friend: true }, { id: 'followed', is_followed: true }, { id: 'new' }];
  const app = await openPage({ real: ['FansList'], reply: () => listOf(...fans) }, { title: '新的粉丝' });
  expect(['新的粉丝', '花花'].map((text) => screen.getAllByText(text).length)).toEqual([1, 1]);
  await press('关注');
  expect(app.asked('/feed/follower/add').map(({ body }) => body)).toEqual([{ user_id: 'new' }]);
  expect([screen.queryByLabelText('关注'), app.toasts()]).toEqual([null, ['关注成功']]);
});

// The test ticks nobody: all three arrive ticked and the press on 乙 unticks one, which leaves 甲
// and 丙. The touch is set before the confirming press, as its point is what the cover is compared
// with.
test('a new user follows those who stay ticked, and lands on the tabs', async () => {
  const people = ['甲', '乙', '丙'].map((name) => ({ id: name, name }));
  const app = await openPage({ real: ['NewUserRecommend'], reply: () => listOf(...people) });
  await press('乙');
  touchAt(180, 770);
  await press('确定');
  await pass(10);
  expect(coveredPart()).toMatchObject({ x: 180, y: 770 });
  expect(app.asked('/feed/follower/add').map(({ body }) => body.user_id)).toEqual(['甲', '丙']);
  expect(app.routes()).toEqual(['BottomTabScreen']);
});

// The reply does hold one host, so the notice shows that the page's filter emptied the list, and
// not an empty answer.
test('followed hosts who are in no room leave the list empty', async () => {
  await openPage({ real: ['FMFollowList'], reply: () => listOf({ ...hua, ol_status: '0:1' }) });
  expect(screen.getByText(/关注的主播还未开播/)).toBeTruthy();
});
