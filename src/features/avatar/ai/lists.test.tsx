/*
 * Exercises the galleries, the deletion screen and both histories through rendered screens and
 * canned replies. Most tests keep the replies in an object or pass them at opening, act on the
 * screen, and then compare the requests sent, the toasts and the preview. Where a replies object
 * is changed halfway, the next request gets the new answer, so the order of assignment and waiting
 * matters. Redraws are measured by comparing the props objects of the pictures.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { changeAppEnterStatus } from '@/core/store/state/appActions';
import { type HttpReply, ming, ok, onEmptyPhone, refusal } from '@/testing';
import { allowance, openPictures, order } from '@/testing/aiPictures';
import { pass, tap } from '@/testing/screens';
import { leavePage, reachEnd, tapLabelled } from '@/testing/touches';
import { TcImage } from '@/ui/pictures/TcImage';
import { PicturePreview } from './parts/PicturePreview';

onEmptyPhone();
const CHANGE = '/account/changeProfile';
/**
 * The total equals the number of records, so the list counts as complete and reaching its end asks
 * for nothing more.
 */
const page = (...records: object[]) =>
  ok({ records, pagination: { skip: 0, limit: 30, total: records.length } });
/**
 * Returns the props objects themselves. A picture that rendered again has a new object, so an
 * identity comparison with an earlier snapshot shows which tiles were redrawn.
 */
const pictures = () => screen.UNSAFE_getAllByType(TcImage).map(({ props }) => props);
const previewed = () => screen.UNSAFE_getByType(PicturePreview).props.preview;

test('polls finish a picture, redraw nothing else, and rest in the background and under another screen', async () => {
  const replies = {
    info: allowance(),
    get_all_avatars: page(order('1', { generate_status: 'waiting' }), order('2')),
  };
  const { sent, open, store } = await openPictures('AiAvatorHome', replies);
  const before = pictures();
  const redrawn = () => pictures().filter((props) => !before.includes(props)).length;
  await pass(10_000);
  // Two info requests: one on opening and one from the poll after ten seconds. The poll brought
  // the same list, so no tile may have been redrawn.
  expect([sent('info').length, redrawn()]).toEqual([2, 0]);
  // Only order 1 differs from the reply before, so the next poll should redraw exactly one tile.
  replies.get_all_avatars = page(order('1'), order('2'));
  await pass(10_000);
  expect([screen.queryByText('生成中'), redrawn()]).toEqual([null, 1]);

  // Both the platform state and the store's entry status are switched, here and on the way back.
  // The count of three is the opening plus the polls at ten and twenty seconds; thirty seconds in
  // the background add none.
  AppState.currentState = 'background';
  act(() => store.dispatch(changeAppEnterStatus(0)));
  await pass(30_000);
  expect(sent('get_all_avatars')).toHaveLength(3);
  AppState.currentState = 'active';
  act(() => store.dispatch(changeAppEnterStatus(1)));

  await open('Setting');
  await pass(30_000);
  expect(sent('get_all_avatars')).toHaveLength(3);
  await leavePage();
  // Coming back from the covering screen fetches at once, without waiting for a poll. Leaving the
  // gallery itself afterwards ends the polling, so the count stays at four.
  expect(sent('get_all_avatars')).toHaveLength(4);
  await leavePage();
  await pass(30_000);
  expect(sent('get_all_avatars')).toHaveLength(4);
});

test('a gallery whose first page failed recovers at the next poll, and only then pages on', async () => {
  const replies: { get_all_avatars: HttpReply } = { get_all_avatars: 'offline' };
  const { sent } = await openPictures('AiAvatorHome', replies);
  await reachEnd('picture-grid');
  // One record of a total of two leaves a second page to fetch, which the page helper cannot
  // express.
  replies.get_all_avatars = ok({ records: [order('1')], pagination: { skip: 0, limit: 1, total: 2 } });
  await pass(10_000);
  await reachEnd('picture-grid');
  // The first '0' is the failed opening and the second the poll. Reaching the end before that sent
  // nothing; reaching it afterwards asks from '1', as one record is loaded.
  expect(sent('get_all_avatars').map(({ skip }) => skip)).toEqual(['0', '0', '1']);
});

// The limit itself is already full: 4 of 5 leaves room for one more, while 5 of 5 stays on the
// gallery and shows the toast.
test.each([
  [4, 'CreateAIAvatorHome', []],
  [5, 'AiAvatorHome', ['已超过最大保存图片，需要删除后再进行生成']],
])('with %i of 5 pictures the button leads to %s', async (total_generated, route, told) => {
  const { routes, toasts } = await openPictures('AiAvatorHome', { info: allowance({ total_generated }) });
  await tap('生成百变头像');
  expect([routes()?.at(-1), toasts()]).toEqual([route, told]);
});

test.each([
  [
    'https://a.example/1',
    [{ avatar: 'https://a.example/1', objectId: '1', gender: ming.sex, name: ming.name }],
  ],
  ['', []],
])('the picture at "%s" as the avatar sends %j', async (generated_image_url, bodies) => {
  // In the second case the address is empty: nothing is sent, yet the preview still has to close
  // and no overlay may remain.
  const { asked, overlays } = await openPictures('AiAvatorHome', {
    get_all_avatars: page(order('1', { generated_image_url })),
  });
  await tapLabelled('查看图片');
  await tap('设置为头像');
  expect([asked(CHANGE).map(({ body }) => body), previewed(), overlays()]).toEqual([bodies, null, 0]);
  expect(asked('/user/avatar/history')).toHaveLength(bodies.length);
});

test('only finished couple photos are previewed, and the privacy label follows the switch', async () => {
  const get_all_avatars = page(
    order('1'),
    order('2', { generate_status: 'generating' }),
    order('3', { hide: true }),
  );
  const { sent } = await openPictures(
    'AiCpAvatorHome',
    { get_all_avatars },
    { user: { couple: { has_couple: true } } },
  );
  // Index 1 is order 3, not order 2, because a picture still being generated has no such label.
  // The preview's entries skip it too, which makes order 3 entry 1 there as well.
  const openLast = () => fireEvent.press(screen.getAllByLabelText('查看图片')[1]!);
  openLast();
  expect(previewed()).toMatchObject({ index: 1, entries: [{ _id: '1' }, { _id: '3' }] });
  await tap('设为公开');
  // Order 3 starts out hidden, so making it public sends hide as '0', and the reopened preview
  // must then offer the opposite action.
  expect(sent('hide_order')).toMatchObject([{ hide: '0', order_id: '3' }]);
  openLast();
  screen.getByText('设为隐私');
});

// The reply does contain an order, so the missing grid is due to the missing partner and not to an
// empty list.
test('without a partner there is no grid and no button', async () => {
  await openPictures('AiCpAvatorHome', { get_all_avatars: page(order('1')) });
  screen.getByText('您当前没有CP');
  screen.getByLabelText('批量删除');
  expect([screen.queryByLabelText('查看图片'), screen.queryByText('邀请消息')]).toEqual([null, null]);
});

test('ticks go out in their order, redraw one tile, and survive a refusal', async () => {
  const replies = {
    get_all_avatars: page(order('1'), order('2'), order('3'), order('4', { generate_status: 'failed' })),
    delete_avatar: refusal(1001, '不行'),
  };
  const { sent, toasts } = await openPictures('DeleteAIAvator', replies);
  // Nothing is ticked yet, which accounts for the first toast expected at the end.
  await tap('确认删除');
  const before = pictures();
  // The third picture is ticked before the first, so the ids must go out as '3,1' and not in list
  // order.
  fireEvent.press(screen.getAllByLabelText('选择图片')[2]!);
  expect(pictures().map((props) => before.includes(props))).toEqual([true, true, false]);
  fireEvent.press(screen.getAllByLabelText('选择图片')[0]!);
  // The first round is refused and the second succeeds. No tick is made in between, so the
  // repeated '3,1' shows that the selection outlived the refusal.
  for (const reply of [replies.delete_avatar, ok({}, { message: '已删除' })]) {
    replies.delete_avatar = reply;
    await tap('确认删除');
    await tap('确定');
  }
  expect(sent('delete_avatar').map(({ order_ids }) => order_ids)).toEqual(['3,1', '3,1']);
  // Three pictures were shown for four orders, the failed one having none; with 3 and 1 deleted,
  // order 2 is the one left.
  expect([toasts(), pictures().length]).toEqual([['请选择要删除的图片', '不行', '已删除'], 1]);
});

test('in the history only the uploaded photo is generated again, and it has an id of its own', async () => {
  const { asked, routes } = await openPictures('AIAvatorGenerateHistory', {
    info: allowance(),
    get_generate_history: page(order('1', { create_time: '1970-01-01T00:00:05Z' })),
  });
  await tap('生成结果');
  expect(screen.getByText('再次生成')).toBeDisabled();
  await tap('保存到相册');
  await tap('原照片');
  await tap('设置为头像');
  // The expected id joins the order's '1' with its creation time of 5 seconds, in milliseconds.
  expect(asked(CHANGE)[0]?.body).toMatchObject({ avatar: 'https://a.example/photo1', objectId: '1_5000' });
  await tap('原照片');
  await tap('再次生成');
  expect(routes()?.at(-1)).toBe('CreateAIAvatorHome');
});

test('the invited partner finds the own photo first in the history of couple photos', async () => {
  const parties = {
    initiator_user_id: 'other',
    initiator_image_url: 'theirs',
    partner_user_id: ming.id,
    partner_image_url: 'mine',
  };
  const { sent } = await openPictures('AiCpAvatorGenerateHistory', {
    get_generate_history: page(
      order('1', parties),
      order('2', { initiator_user_id: ming.id, generate_status: 'timeout' }),
    ),
  });
  // The timed-out order has no partner photo, so its caption and that of the result both read
  // '申请超时'. The pill has a longer text and does not match. This history does not request info.
  expect([screen.getAllByText('申请超时').length, sent('info')]).toEqual([2, []]);
  await tap('生成结果');
  // The viewer is the partner here, so the own photo comes before the initiator's and the result
  // lands at index 2.
  expect(previewed()).toMatchObject({
    index: 2,
    entries: [{ url: 'mine' }, { url: 'theirs' }, { url: 'https://a.example/result1' }],
  });
});
