/*
 * Drives the MomentReply page through its visible texts, with a faked host and server, and checks
 * which requests go out. The cases cover who may delete a reply, the wait between closing the
 * sheet and opening the input, and a like that is tapped again while its answer is pending. Timers
 * are faked, so a delay passes only when a test advances the time.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { legacyActionTypes } from '@/constants/actionTypes';
import { type HttpCall, installHost, ming, ok } from '@/testing';
import { huaAsPoster, openPage } from '@/testing/feedPages';
import { post } from '@/testing/posts';
import { pass } from '@/testing/screens';
import { press } from '@/testing/touches';

beforeEach(() => void jest.useFakeTimers());

/**
 * Head and reply both have 1200 likes, and the anonymous test expects one of them written as 1.2k
 * and the other as 1200.
 */
const item = post('head', { likes: { count: 1200 } });
const replies = (fields: object = {}) =>
  ok({
    datas: [post('reply', { text: '同感', likes: { count: 1200 }, ...fields })],
    total: 1,
    skip: 0,
    limit: 10,
  });

// The roles overlap in rows two and three, which pins their order: the post's author also wrote
// the reply yet gets poster_remove, and the administrator also has isMaster yet gets admin_remove.
test.each([
  ['its author', ming.id, false, false, '/feed/comment/remove'],
  ["the post's author", ming.id, true, false, '/feed/comment/poster_remove'],
  ['an administrator', 'other', true, true, '/feed/comment/admin_remove'],
])('%s deletes a reply', async (_who, user_id, isMaster, administrator, path) => {
  const app = await openPage(
    { real: ['MomentReply'], reply: () => replies({ poster: { user_id } }) },
    { item, posterMoment: { isMaster } },
    [{ type: legacyActionTypes.ADMINISTRATOR, administrator }],
  );
  await press('同感');
  await press('删除');
  await press('删除');
  expect(app.asked(path).map(({ body }) => body)).toEqual([{ comment_id: 'reply' }]);
  expect(screen.queryByText('同感')).toBeNull();
});

test('anybody else can only answer it, once the sheet has gone; the thread then loads again', async () => {
  const host = installHost({ openMentionsTextInput: (_options, answer) => answer(null, '{"text":"是的"}') });
  const app = await openPage({ host, real: ['MomentReply'], reply: () => replies() }, { item });
  await press('同感');
  expect(screen.queryByText('删除')).toBeNull();
  await pass(400);
  fireEvent.press(screen.getByText('回复'));
  await pass(100);
  // 100 ms after the choice the input must not have been asked for, since onReply is held until
  // the sheet has closed and then waits a little longer.
  expect(host.calls.filter(({ name }) => name === 'openMentionsTextInput')).toEqual([]);
  await pass(300);
  await pass(700);
  expect(host.calls.find(({ name }) => name === 'openMentionsTextInput')?.args[0]).toContain('回复阿花');
  expect(app.asked('/feed/comment/add')[0]?.body).toMatchObject({ comment_id: 'reply', text: '是的' });
  // One list request comes from opening the page, the other from the answer that was sent.
  expect(app.asked('/feed/comment/list/comment')).toHaveLength(2);
});

test('an anonymous comment shows no remark, and a second tap during a slow like sends nothing', async () => {
  // Only a GET is answered at once. Other calls settle after 3000 ms, so the second tap, 2000 ms
  // on, falls while the like is still open.
  const reply = ({ method }: HttpCall) =>
    method === 'GET'
      ? replies({ anonymous: true, resp_to: huaAsPoster })
      : new Promise<never>((answer) => setTimeout(answer, 3000, ok()));
  const app = await openPage({ real: ['MomentReply'], reply }, { item: { ...item, anonymous: true } });
  expect(screen.queryByText(/花花/)).toBeNull();
  expect(['1.2k', '1200'].map((count) => screen.getAllByText(count).length)).toEqual([1, 1]);
  await press('点赞');
  await pass(2000);
  await press('点赞');
  await pass(5000);
  expect(app.asked('/feed/tree_hole/like_comment')).toHaveLength(1);
  expect(screen.getAllByLabelText('取消点赞')).toHaveLength(1);
});
