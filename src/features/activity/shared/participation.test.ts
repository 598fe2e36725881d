/*
 * Runs the square's activity page against scripted answers and checks joining, signing up as a
 * helper and looking through the applicants. Each test opens the square through `openActivity`,
 * taps by visible text or label, and then looks at the requests, toasts, host messages or store.
 * Answers held back with `heldAnswers` let a test act while a request is still under way.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { HostCallback } from '@/core/platform/hostTypes';
import { hua, ming, ok, refusal } from '@/testing';
import { heldAnswers, pass, tap, type } from '@/testing/screens';
import { openSquare } from '@/testing/square';
import { tapLabel } from '@/testing/touches';
import { objectionTo } from './ApplyRecruitModal';

// Slides and waits run on Jest's clock, which lets the tests step through them without real
// delays.
beforeEach(() => void jest.useFakeTimers());

/**
 * `fields` replace parts of the one listed activity, and `answers` add or replace endpoints.
 */
const openActivity = (fields: object, answers: object = {}) => {
  const activity = {
    _id: 'party',
    join_total: 1,
    from_user_info: { user_id: hua.id, name: hua.name },
    recruit_info: { status: 1, type: ['host', 'juggler', 'sponsor'] },
    ...fields,
  };
  // The host passes its callback last; this one reports no error and false, which brings up the
  // toast about notifications in the joining test.
  const isOff = (...asked: unknown[]) => (asked.at(-1) as HostCallback<boolean>)(null, false);
  return openSquare({
    params: { initialPage: 5 },
    answers: { '/notify/get_activity_list_v1': ok({ list: [activity], page: 1, pages: 1 }), ...answers },
    host: { isNotifyEnabled: isOff, getAuthState: isOff },
  });
};

// The role is checked before the comment, as the first row lacks both. Length counts UTF-16 units:
// 16 emoji make 32 and are too long. Thirty spaces pass, so the limit includes 30 and blanks count
// as text.
test.each([
  ['', '', '请选择招募人员'],
  ['host', '', '请填写招募简介'],
  ['host', '😀'.repeat(16), '最多可输入30个字符'],
  ['host', ' '.repeat(30), null],
])('an offer as "%s" with "%s"', (role, comment, objection) => {
  expect(objectionTo({ type: role, comment })).toBe(objection);
});

test('joining counts once however slow the answer, and tells that notifications are off', async () => {
  const slow = heldAnswers();
  const path = '/notify/from_user/apply_or_cancel';
  const square = await openActivity({}, { [path]: slow.answer });
  await tap('参加');
  await pass(2000);
  // The first request is still unanswered two seconds later; this tap must not send another.
  await tap('参加');
  await slow.give(0);
  // The count goes from 1 to 2. "juggler" has no entry among the roles and is left out of the
  // text.
  expect(screen.getByText('招募主持人,赞助商 已有2人参加')).toBeTruthy();
  await pass(2000);
  await tap('取消参加');
  expect(square.asked(path).map(({ body }) => body.type)).toEqual(['apply', 'cancel']);
  expect(square.toasts()).toEqual(['您当前未开推送通知，将有可能收不到我们的推送消息']);
});

test('a refused sign-up keeps what was typed; an accepted one opens the chat with the organiser', async () => {
  // Handed out in order: the first attempt is refused, the second accepted.
  const replies = [refusal(1001, '稍后再试'), ok({ jump_chat: 1, chat_msg: '我报名了' })];
  const path = '/notify/from_user/sign_up_recruit';
  const square = await openActivity({}, { [path]: () => replies.shift() });
  await tap('报名招募');
  type('最多可输入30个字符', '周末有空');
  await tap('主持人');
  await tap('确定');
  await tap('确定');
  // Accepted, and on its way out.
  fireEvent.press(screen.getByText('确定'));
  await pass(500);
  // Three presses of "确定" but two requests: the press on the closing dialog sends nothing.
  expect(square.asked(path)).toHaveLength(2);
  // The comment was typed once, before the refusal, and still arrives with the second attempt.
  expect(square.asked(path)[1]?.body).toEqual({ activity_id: 'party', type: 'host', comment: '周末有空' });
  expect(square.host.sent('ACTION_START_CHAT')).toMatchObject([{ id: hua.id, message: '我报名了' }]);
  expect(screen.getByText('已报名招募')).toBeTruthy();
  expect(screen.queryByText('确定')).toBeNull();
});

test('a sign-up under way shows the wait and refuses "取消"; the chat opens when the dialog has gone', async () => {
  const signUp = heldAnswers();
  const { host } = await openActivity({}, { '/notify/from_user/sign_up_recruit': signUp.answer });
  await tap('报名招募');
  type('最多可输入30个字符', '周末有空');
  await tap('主持人');
  await tap('确定');
  await tap('取消');
  await pass(2000);
  expect(screen.getByText('请求中...')).toBeTruthy();

  await signUp.give(0, ok({ jump_chat: 1, chat_msg: '我报名了' }));
  // The answer is in, but the dialog is still sliding out; the chat follows within the next 500
  // ms.
  expect(host.sent('ACTION_START_CHAT')).toEqual([]);
  await pass(500);
  expect(host.sent('ACTION_START_CHAT')).toHaveLength(1);
});

test('the organiser chats with an applicant unless one is blocked; closing forgets the list', async () => {
  // One answer for each press of the chat button: blocked first, then free.
  const replies = [ok({ block_status: 1 }, { message: '已被拉黑' }), ok({ block_status: 0 })];
  const docs = [ming, hua].map(({ id, name }) => ({ user_id: id, name, type: 'host' }));
  const square = await openActivity(
    { cur_type: 'release' },
    {
      '/notify/from_user/recruit': ok({ docs, page: 1, pages: 1 }),
      '/block/is_block': () => replies.shift(),
    },
  );
  await tap('查看招募');
  // Two applicants but one button, because the signed-in user's own row has none.
  expect(screen.getAllByLabelText('发消息')).toHaveLength(1);
  await tapLabel('发消息');
  await tapLabel('发消息');
  expect(square.toasts()).toEqual(['已被拉黑']);
  expect(square.host.sent('ACTION_START_CHAT')).toMatchObject([{ id: hua.id, name: hua.name }]);
  await tap('确定');
  // Outlasts the 200 ms slide, after which the list unmounts and its cleanup empties the store.
  await pass(500);
  expect(square.store.getState().activity.recruitUserList.size).toBe(0);
});
