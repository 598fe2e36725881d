import { fireEvent, screen } from '@testing-library/react-native';
import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import { clipboard } from '@/core/platform/clipboard';
import type { HostCallback } from '@/core/platform/hostTypes';
import { updateGiftPlayMap } from '@/core/store/state/giftManifestActions';
import { masterFeedCancelSetTop, masterFeedSetTop } from '@/features/square/state/moderationRequests';
import { deleteOneMoment } from '@/features/square/state/momentActions';
import { Moment } from '@/features/square/state/records';
import { hua, ming, ok, refusal } from '@/testing';
import { post } from '@/testing/posts';
import { heldAnswers, pass, tap } from '@/testing/screens';
import { openSquare } from '@/testing/square';
import { backOutOfDialog, tapAsFinger, tapLabel } from '@/testing/touches';

beforeEach(() => void jest.useFakeTimers());

const SHEET = 400;
const own = { poster: { user_id: ming.id, name: ming.name, image: '' } };
type Square = Awaited<ReturnType<typeof openSquare>>;
const firstPost = ({ store }: Square) => store.getState().square.get('newestList')?.first() as Moment;

async function choose(row: string) {
  await tapLabel('更多操作');
  await tap(row);
  await pass(SHEET);
}

test.each([
  ['点赞', '/feed/like/add', {}, 'is_liked', true],
  ['点赞', '/feed/tree_hole/like_post', { anonymous: true }, 'is_liked', true],
  ['取消点赞', '/feed/like/remove', { anonymous: true, is_liked: true }, 'is_liked', false],
  ['关注', '/feed/follower/add', {}, 'concerned', true],
] as const)('%s goes to %s once, however slow the answer', async (label, path, fields, mark, after) => {
  const slow = heldAnswers();
  const square = await openSquare({ posts: [post('a', fields)], answers: { [path]: slow.answer } });
  await tapLabel(label);
  await tapLabel(label);
  expect(firstPost(square)[mark]).toBe(!after);
  await slow.give(0);
  expect(square.asked(path)).toHaveLength(1);
  expect(firstPost(square)[mark]).toBe(after);
});

test('a comment shows under its post; an empty or unreadable one is a toast', async () => {
  const typed = ['{"text":""}', '<oops>', '{"text":"好看","mentions":[]}'];
  const square = await openSquare({
    posts: [post('a')],
    answers: { '/feed/comment/add': ok({ new_comment_id: 'c' }) },
    host: { openMentionsTextInput: (_options: string, answer: HostCallback) => answer(null, typed.shift()) },
  });
  for (let turn = 0; turn < 3; turn++) await tapLabel('评论');
  expect(square.toasts()).toEqual(['发送内容为空', '打开输入框失败']);
  expect(square.asked('/feed/comment/add').map(({ body }) => body)).toEqual([
    { post_id: 'a', text: '好看', mentions: [] },
  ]);
  expect(screen.getByText(/小明: 好看/)).toBeTruthy();
});

test.each([
  [true, '含有敏感词\n评论内容已复制，可粘贴后重发'],
  [false, '含有敏感词'],
])('a refused comment goes to the clipboard (taken: %s)', async (isTaken, told) => {
  const copy = jest.spyOn(clipboard, 'copy').mockResolvedValue(isTaken);
  const square = await openSquare({
    posts: [post('a')],
    answers: { '/feed/comment/add': refusal(1001, '含有敏感词') },
    host: {
      openMentionsTextInput: (_options: string, answer: HostCallback) => answer(null, '{"text":"好看"}'),
    },
  });
  await tapLabel('评论');
  expect(copy).toHaveBeenLastCalledWith('好看');
  expect(square.toasts()).toEqual([told]);
});

test('a comment on an anonymous post is sent anonymously', async () => {
  const square = await openSquare({
    posts: [post('a', { anonymous: true })],
    host: {
      openMentionsTextInput: (_options: string, answer: HostCallback) => answer(null, '{"text":"抱抱"}'),
    },
  });
  await tapLabel('评论');
  expect(square.asked('/feed/tree_hole/add_comment')).toMatchObject([
    { body: { post_id: 'a', text: '抱抱' } },
  ]);
});

test('a post whose deletion is refused stays', async () => {
  const answers = { '/feed/post/remove': refusal(1001, '稍后再试') };
  const square = await openSquare({ posts: [post('a', own)], answers });
  await choose('删除');
  expect([square.toasts(), firstPost(square)._id]).toEqual([['稍后再试'], 'a']);
});

test('an answer acts on the post that it was sent for, whatever menu is open by then', async () => {
  const slow = heldAnswers();
  const song = post('a', { ...own, feed_type: 2, audios: [{ url: '', length: 1, local_id: 'rec' }] });
  const square = await openSquare({
    posts: [song, post('b')],
    answers: { '/feed/post/remove': slow.answer },
  });
  await choose('删除');
  fireEvent.press(screen.getAllByLabelText('更多操作')[1]!);
  await slow.give(0);
  expect(square.asked('/feed/post/remove').map(({ body }) => body)).toEqual([{ post_id: 'a' }]);
  expect(firstPost(square)._id).toBe('b');
  expect(square.host.sent('ACTION_CHANGE_MUSIC_STATE')).toEqual([{ music_id: 'rec', option: 0 }]);
});

test('a closing sheet takes no second choice, and what follows waits until it has gone', async () => {
  const square = await openSquare({ posts: [post('a', { ...own, permission: { edit: true } })] });
  await tapLabel('更多操作');
  await tap('编辑');
  await tapAsFinger('删除');
  expect(square.routes()).not.toContain('PushMoment');
  await pass(SHEET);
  expect(square.routes()).toContain('PushMoment');
  expect(square.asked('/feed/post/remove')).toEqual([]);
});

test('a choice counts, however quickly it follows a second opening of the sheet', async () => {
  await openSquare({ posts: [post('a')] });
  await tapLabel('更多操作');
  await pass(SHEET);
  backOutOfDialog();
  await pass(1000);
  await tapLabel('更多操作');
  await tapAsFinger('举报');
  await pass(SHEET);
  screen.getByText('确定');
});

test('a report that waits for its answer is not sent again', async () => {
  const answers = { '/feed/report/post/add': heldAnswers().answer };
  const square = await openSquare({ posts: [post('a')], answers });
  await choose('举报');
  await tap('确定');
  await pass(2001);
  await tap('确定');
  expect(square.asked('/feed/report/post/add')).toHaveLength(1);
});

test('a pinned post can be reported through the ignore sheet, and hidden', async () => {
  const square = await openSquare({ posts: [post('a', { set_top: 1, text: '置顶的' })] });
  await choose('不感兴趣');
  await tap('举报此条内容');
  await pass(SHEET);
  await tap('确定');
  expect(square.asked('/feed/report/post/add')[0]?.body.post_id).toBe('a');

  await choose('不感兴趣');
  await tap('不再看到此条内容');
  expect(screen.queryByText('置顶的')).toBeNull();
  expect(square.asked('/feed/post/record_ignore_set_top')).toHaveLength(1);
});

test('a post that is deleted while its sheet is open is shared without a frame', async () => {
  const config = { type: actionType.SHARE_CONFIG_DATA, payload: { square: { qq: 'screen' } } };
  const square = await openSquare({ posts: [post('a'), post('b')], actions: [config] });
  const { measure } = require('react-native').View.prototype;
  measure.mockImplementation((tell: (...box: number[]) => void) => tell(0, 0, 375, 200));
  const shared = () =>
    square.host.calls.filter(({ name }) => name === 'rnShareBridge').map(({ args }) => JSON.parse(args[0]));

  await choose('QQ');
  expect(shared()).toEqual([]);
  await pass(500);
  await tapLabel('更多操作');
  await square.dispatch(deleteOneMoment({ item: firstPost(square) }));
  await tap('QQ');
  await pass(SHEET);
  await pass(500);
  expect(shared().map(({ url, measure_data }) => [url.endsWith('postId=a'), Boolean(measure_data)])).toEqual([
    [true, true],
    [true, false],
  ]);
  measure.mockReset();
});

test('a pin counts only when all its requests succeed, and one failure is told', async () => {
  const refused = refusal(1001, '没有权限');
  const square = await openSquare({
    posts: [post('a')],
    actions: [{ type: legacyActionTypes.ADMINISTRATOR, administrator: true }],
    params: { initialPage: 2 },
    answers: {
      '/feed/post/admin_recommend_set_top': refused,
      '/feed/post/admin_clear_top': refused,
      '/feed/post/admin_recommend_cancel_top': refused,
    },
  });
  const pin = { minutes: 5, intop: '1', onRecommendPage: true };
  await square.dispatch(masterFeedSetTop(Moment({ _id: 'a' }), pin));
  expect(firstPost(square).set_top).toBeNull();
  await square.dispatch(
    masterFeedSetTop(Moment({ _id: 'a' }), { ...pin, onRecommendPage: false, subjectId: 's' }),
  );
  await square.dispatch(masterFeedCancelSetTop(Moment({ _id: 'a' })));
  expect(firstPost(square).set_top).toBe(1);
  expect(square.toasts()).toEqual(['没有权限', '置顶成功', '没有权限']);
  expect(square.asked('/feed/post/admin_set_top')[1]?.body).toEqual({
    post_id: 'a',
    minutes: 5,
    intop: '1',
    subject_id: 's',
    is_subject: true,
  });
});

test('a gift plays over its own screen only, and not again after the screen was left', async () => {
  const square = await openSquare({ posts: [post('a')] });
  await tapLabel('送礼');
  const asked = JSON.parse(square.host.calls.find(({ name }) => name === 'rnSendGift')?.args[0]);
  expect(asked).toMatchObject({ type: 'Square', post_id: 'a', user_id: hua.id, user_sex: '1' });

  await square.dispatch(updateGiftPlayMap({ type: 'Moment', gift_type: 'rose' }));
  expect(screen.queryByTestId('sent-gift')).toBeNull();
  await square.dispatch(updateGiftPlayMap({ type: 'Square', gift_type: 'rose' }));
  expect(screen.getByTestId('sent-gift')).toBeTruthy();
  await square.open('SquareMessage');
  expect(square.store.getState().giftManifestReducer.giftPlayMap.get('Square')?.type).toBe('');
});

test('one embedded video plays at a time, counts as a view, and stops when the screen is left', async () => {
  const film = (key: string) => post(key, { outsideInfo: { key, title: `片${key}` } });
  const square = await openSquare({ posts: [film('a'), film('b')] });
  const players = () => screen.queryAllByTestId('inline-player', { includeHiddenElements: true });
  await tap('片a');
  await tap('片b');
  expect(players()).toHaveLength(1);
  expect(square.asked('/feed/post/views/add/post').map(({ body }) => body.post_id)).toEqual(['a', 'b']);
  await square.open('SquareMessage');
  expect(players()).toHaveLength(0);
});
