/*
 * Drives the personal page through a stubbed server reply and a test host, then checks the
 * requests it made, the messages sent to the host and what is on screen. The tests share one
 * opener, whose reply holds a single post, and override just the fields they are about. Timers are
 * fake, so delayed work runs when a test lets time pass.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { VirtualizedList } from 'react-native';
import { dangerouslyGetState, pop } from '@/core/routing/navigationService';
import { DB } from '@/core/storage';
import { hua, ok, queryOf } from '@/testing';
import { openPage } from '@/testing/feedPages';
import { post } from '@/testing/posts';
import { elementsDrawnBy } from '@/testing/renders';
import { pass } from '@/testing/screens';
import { doubleTap, press } from '@/testing/touches';

beforeEach(() => void jest.useFakeTimers());

const openPersonal = (params: object, fields: object = {}) =>
  openPage(
    {
      real: ['Moment'],
      // The fields come last, so a test can replace the posts or add to the reply. The cursor 0 is
      // falsy on purpose: the album test checks that it still counts as a next page.
      reply: () =>
        ok({ datas: [post('a')], to: 0, now: 1, poster: { _id: hua.id, name: hua.name }, ...fields }),
    },
    params,
  );
const list = () => screen.UNSAFE_getByType(VirtualizedList as never);

test('a page opened from a room leads back there when it closes, not when a screen above it does', async () => {
  const app = await openPersonal({ user_id: hua.id, identity: 3, formNative: true });
  await app.open('MomentDetail');
  // This closes only the detail screen, so the page below must stay silent. The second pop removes
  // the page itself, and only then may the message go out, once, with the mark in the store
  // cleared.
  act(pop);
  expect(app.host.sent('REENTER_ROOM')).toHaveLength(0);
  act(pop);
  await pass();
  expect(app.host.sent('REENTER_ROOM')).toHaveLength(1);
  expect(app.store.getState().configReducer.momentNavData).toBeNull();
  expect(app.store.getState().moment.size).toBe(1);
});

// Identities are texts here, as in a link. Only an explicit false offers the button to a stranger:
// null does not, and neither does false for a friend.
test.each([
  ['3', false, true],
  ['3', null, false],
  ['2', false, false],
])(
  'with identity %s and is_followed %s the follow button shows: %s',
  async (identity, is_followed, shows) => {
    await openPersonal({ user_id: hua.id, identity }, { is_followed });
    expect(screen.queryByText('关注') !== null).toBe(shows);
  },
);

test('a stranger is followed after the question, once', async () => {
  const app = await openPersonal({ user_id: hua.id, identity: 3 }, { is_followed: false });
  await press('关注');
  expect(screen.getByText('关注阿花?')).toBeTruthy();
  await press('确定');
  // A second press on the same button must not send a second request; the list of bodies below
  // allows exactly one.
  await press('确定');
  expect(app.asked('/feed/follower/add').map(({ body }) => body)).toEqual([{ user_id: hua.id }]);
  expect(app.toasts()).toEqual(['关注成功']);
  expect(screen.getByText('已关注')).toBeTruthy();
});

test('an album asks for songs from the cursor as it came, and hands its own covers on', async () => {
  const bgImgs = {
    defaultBgImgs: { default: 'posts', feed_type_2: 'songs' },
    userBgImgs: { default: { use_sys: false, url: 'own' } },
  };
  const app = await openPersonal({ identity: 1, isAudio: true }, { bgImgs });
  fireEvent(list(), 'endReached');
  await pass();
  // The first page's null cursor arrives as an empty text, and the reply's 0 as '0', not as a
  // missing value.
  expect(app.asked('/feed/list/self').map(queryOf)).toMatchObject([
    { from: '' },
    { from: '0', feed_type: '2' },
  ]);
  expect(screen.queryByLabelText('发布动态')).toBeNull();
  await press('更换封面照片');
  // The user has a cover for posts only, so the album falls back: no own cover, use_sys true, and
  // the default named under feed_type_2.
  expect(dangerouslyGetState()?.routes.at(-1)?.params).toEqual({
    feedType: 2,
    use_sys: true,
    defaultBgImgs: 'songs',
    userBgImgs: '',
  });
});

test('the page loads again once after a new post, and after an uploaded song', async () => {
  const app = await openPersonal({ identity: 1 });
  await press('发布动态');
  expect(await DB.get('updateMomentType')).toBe('personal');
  // The test raises the stored flag itself. The first return uses it up, so coming back from the
  // detail screen asks nothing more: one first load plus one reload makes two requests.
  await DB.put('refreshMoment', 'true');
  act(pop);
  await pass(10);
  await app.open('MomentDetail');
  act(pop);
  await pass(10);
  expect(app.asked('/feed/list/self')).toHaveLength(2);
  // Status 0 must not reload and status 1 must, so the total grows from two to three, not four.
  for (const status of [0, 1])
    act(() => app.host.push('ACTION_LOCAL_MUSIC_UPLOAD_STATUS', { local_id: 's', status }));
  await pass();
  expect(app.asked('/feed/list/self')).toHaveLength(3);
});

test('a double tap on the publish icon does not reach the form\'s "发布"', async () => {
  const app = await openPage(
    { real: ['Moment', 'PushMoment'], reply: () => ok({ datas: [] }) },
    { identity: 1 },
  );
  // The target is looked up by a function, so a tap can land on the form's own button once that is
  // on screen. No toast may appear, as the form must not have received the tap.
  await doubleTap(() => screen.queryByText('发布') ?? screen.getByLabelText('发布动态'));
  expect(app.routes()?.at(-1)).toBe('PushMoment');
  expect(app.toasts()).toEqual([]);
});

test('scrolling does not draw the page again', async () => {
  // Counting more than zero while opening proves that the counter works; otherwise the zero after
  // scrolling would mean nothing.
  expect(await elementsDrawnBy(() => openPersonal({ identity: 1 }))).toBeGreaterThan(0);
  await pass(2000);
  const scroll = async () => {
    for (const y of [50, 150, 400]) {
      const nativeEvent = {
        contentOffset: { y },
        contentSize: { height: 5000 },
        layoutMeasurement: { height: 800 },
      };
      fireEvent.scroll(screen.UNSAFE_getByType('RCTScrollView' as never), { nativeEvent });
      await pass(50);
    }
  };
  expect(await elementsDrawnBy(scroll)).toBe(0);
});

test('the more button of a deleted post takes no favourite away', async () => {
  // With no identity the page counts as own, because NaN equals neither the friend nor the
  // stranger value, but not as isSelf.
  const app = await openPersonal({ user_id: hua.id }, { datas: [post('a', { status: 0 })] });
  await press('更多操作');
  expect(app.asked('/feed/favorite/remove')).toEqual([]);
});
