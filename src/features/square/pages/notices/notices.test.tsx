import { act, fireEvent, screen } from '@testing-library/react-native';
import { RefreshControl, VirtualizedList } from 'react-native';
import { installHost, ok, queryOf } from '@/testing';
import { huaAsPoster, openPage } from '@/testing/feedPages';
import { pass } from '@/testing/screens';
import { press } from '@/testing/touches';

beforeEach(() => void jest.useFakeTimers());

const listOf = (...notices: object[]) =>
  ok({
    datas: notices.map((notice, at) => ({ _id: `n${at}`, poster: huaAsPoster, ...notice })),
    total: 50,
    skip: 0,
    limit: 20,
  });
const likedBy = (names: string, count: number) => ({
  noti_sub_type: 10,
  posters: [...names].map((name) => ({ user_id: name, name })),
  data: { post: { id: 'p', likes: { count } } },
});

test.each([
  [likedBy('甲', 5), '赞了这条动态'],
  [likedBy('甲乙', 0), '赞了这条动态'],
  [likedBy('甲乙丙', 3), '丙、乙、甲 3人赞了这条动态'],
  [likedBy('甲乙丙', 12), '丙、乙、甲......等12人赞了这条动态'],
  [{ noti_sub_type: 11 }, '赞了这条评论'],
  [{ noti_sub_type: 22, data: { gift_type: 'unknown' } }, '赠送礼物""'],
  [{ noti_sub_type: 7, data: null }, '给你一个赞'],
])('like notice %# reads as it should', async (notice, line) => {
  await openPage({ real: ['SquareMessageLike'], reply: () => listOf(notice) });
  expect(screen.getByText(line)).toBeTruthy();
});

test.each([
  [false, 3, ['Splash', 'SquareMessageAt', 'PersonalInfo']],
  [true, 0, ['Splash', 'SquareMessageAt', 'MomentDetail']],
])(
  'anonymous %s: the remark shows %i times, and the avatar leads on accordingly',
  async (anonymous, remarks, routes) => {
    const data = { post: { id: 'p', poster: huaAsPoster }, comment: { poster: huaAsPoster, text: '好' } };
    const app = await openPage({ real: ['SquareMessageAt'], reply: () => listOf({ anonymous, data }) });
    expect(screen.queryAllByText(/花花/)).toHaveLength(remarks);
    await press(anonymous ? '阿花' : '花花');
    expect(app.routes()).toEqual(routes);
  },
);

test("a video opens in the host's player", async () => {
  const post = { id: 'v', feed_type: 3 };
  const app = await openPage({ real: ['SquareMessageAt'], reply: () => listOf({ data: { post } }) });
  await press('提到了你');
  expect(app.host.sent('ACTION_OPEN_SQUARE_VIDEO')).toEqual([
    { item: post, post_id: 'v', comment_display: false, update_post: true },
  ]);
});

test('comments open with twenty, scroll to the one that a link names, and go on by ten', async () => {
  const scroll = jest.spyOn(VirtualizedList.prototype, 'scrollToIndex').mockImplementation();
  const comments = ['c0', 'c1'].map((id) => ({ data: { content: { id } } }));
  const app = await openPage(
    { real: ['SquareMessageReply'], reply: () => listOf(...comments) },
    { targetId: 'c1' },
  );
  await pass(500);
  fireEvent(screen.UNSAFE_getByType(VirtualizedList as never), 'endReached');
  await pass();
  act(screen.UNSAFE_getByType(RefreshControl).props.onRefresh);
  await pass(1000);
  expect(app.asked('/feed/noti/list').map(queryOf)).toMatchObject([
    { skip: '', limit: '20' },
    { skip: '20', limit: '10' },
    { skip: '', limit: '10' },
  ]);
  expect(scroll.mock.calls).toEqual([[{ index: 1 }]]);
});

test('an anonymous comment is answered on the anonymous board', async () => {
  const host = installHost({ openMentionsTextInput: (_options, answer) => answer(null, '{"text":" "}') });
  const app = await openPage({
    host,
    real: ['SquareMessageReply'],
    reply: () => listOf({ anonymous: true, data: { content: { id: 'c' } } }),
  });
  await press('回复');
  expect(app.asked('/feed/tree_hole/add_comment')[0]?.body).toEqual({
    comment_id: 'c',
    text: ' ',
    mentions: [],
  });
  expect(app.toasts()).toEqual(['回复成功']);
});

test("a failed count ends the hub's pull indicator", async () => {
  await openPage({ real: ['SquareMessage'], reply: () => 'offline' });
  const indicator = () => screen.UNSAFE_getByType(RefreshControl).props;
  act(indicator().onRefresh);
  expect(indicator().refreshing).toBe(true);
  await pass(10);
  expect(indicator().refreshing).toBe(false);
});
