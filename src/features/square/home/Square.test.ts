/*
 * Drives the whole square screen against a test store and canned server answers, and checks which
 * requests go out, which rows are held and which tab shows. A case usually opens a square with
 * `openSquare`, acts on it by presses or by calling list props, then reads `square.asked` for the
 * requests made to one path. The clock is fake, so the helpers that act also move it on; an
 * assertion made without that step would come before the answer. Where the order of answers
 * matters, `heldAnswers` keeps them back until the case gives them by their number.
 */
import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import { dangerouslyGetState, navigationRef, pop } from '@/core/routing/navigationService';
import { DB } from '@/core/storage';
import { forgetUser } from '@/core/store/logout';
import { updateAppConfig, updateViewedVideoIds } from '@/features/square/state/squareActions';
import { hua, ok, refusal } from '@/testing';
import { post, success } from '@/testing/posts';
import { heldAnswers, pass, signIn } from '@/testing/screens';
import { NEWEST, openSquare, queryOf } from '@/testing/square';
import { doubleTap, leavePage, press } from '@/testing/touches';

// The helpers move the clock by hand, so the timers have to be faked before a square opens and
// sets its own.
beforeEach(() => void jest.useFakeTimers());

const RECOMMEND = '/feed/list/recommend_list';
/**
 * The part of the query that first and next pages share; the cases add what differs before and
 * after it.
 */
const COMMON = 'comment_limit=3&comment_sort_type=1&apiver=1';
/**
 * A successful answer whose posts carry their id as text too. `to` is the cursor for the next
 * page, and 0 says that none follows: after `page(0, 'b')` the footer reads "没有更多了".
 */
const page = (to: string | 0, ...ids: string[]) => ok({ datas: ids.map((id) => post(id, { text: id })), to });
const asAdministrator = { type: legacyActionTypes.ADMINISTRATOR, administrator: true };
type Square = Awaited<ReturnType<typeof openSquare>>;

/**
 * `void` drops whatever the step returns. If a promise got through, `act` would turn asynchronous
 * and would have to be awaited itself. `pass` then lets the answers arrive before the caller
 * asserts.
 */
const run = async (step: () => unknown) => {
  act(() => void step());
  await pass();
};
/**
 * The topics page has a pager of its own inside the square's, so the first match in tree order is
 * the outer one.
 */
const pager = () => screen.UNSAFE_getAllByType(require('@/ui/tabs/PagedTabView').PagedTabView)[0]!;
const shownTab = () => pager().props.tabs[pager().props.page];
/**
 * Waits before the press as well as after it. Two turns in a row therefore leave 500 + 1001 ms on
 * the page between them, which the case on reported durations relies on.
 */
const turnTo = async (title: string) => {
  await pass(1001);
  fireEvent.press(screen.getByRole('tab', { name: title }));
  await pass(500);
};
const list = (type = 'newest') => screen.getByTestId(`square-${type}`);
const reachEnd = (type?: string) => run(() => list(type).props.onEndReached());
/**
 * A list learns its size only from events, so layout and content size come before the scroll: a
 * window of 700 over 9000 of content.
 */
const scrollTo = (y: number) => {
  const window = { width: 375, height: 700 };
  fireEvent(list(), 'layout', { nativeEvent: { layout: window } });
  fireEvent(list(), 'contentSizeChange', 375, 9000);
  const place = { contentOffset: { y }, contentSize: { height: 9000 }, layoutMeasurement: window };
  fireEvent.scroll(list(), { nativeEvent: place });
};
/**
 * Calls the handler of the refresh control directly, since no real pull can be made here. It works
 * on the newest list only.
 */
const pull = () => run(() => list().props.refreshControl.props.onRefresh());
/**
 * Joins the ids held in the store in their order, so 'ab' means row a followed by row b. The
 * result is undefined while the store has no such list.
 */
const heldIds = ({ store }: Square, type: 'newest' | 'goodVoice' = 'newest') =>
  store
    .getState()
    .square.get(`${type}List`)
    ?.map(({ _id }) => _id)
    .join('');
/**
 * Without `source` the params would go to the focused route. Naming the second route of the root
 * lets a case change the square's params while another screen lies over it.
 */
const setParams = (params: object) =>
  run(() =>
    navigationRef.dispatch({
      ...CommonActions.setParams(params),
      source: dangerouslyGetState()?.routes[1]?.key,
    }),
  );

// Text that holds a number works like the number, and one past the end is held to the last page,
// so 99 gives '活动'. Zero, a negative number and 'x' leave the square on '最新'.
test.each([
  [undefined, '最新'],
  [0, '最新'],
  [-1, '最新'],
  ['3', '好声音'],
  ['x', '最新'],
  [99, '活动'],
])('page %s of a route opens %s', async (initialPage, title) => {
  await openSquare({ params: { initialPage } });
  expect(shownTab()).toBe(title);
});

// Each row gives the remembered index, the list type, the path, and what the first and next query
// add. For videos the next query builds on the first answer: `list_sort_type` goes from 1 to the 7
// received, the rows a and b join the seen ids, and `from_id` is the last row.
test.each([
  [0, 'recommend', RECOMMEND, 'recommend=true', ''],
  [3, 'goodVoice', NEWEST, 'feed_type=2&use_sort=2', '&feed_type=2&use_sort=2'],
  [
    4,
    'video',
    NEWEST,
    'feed_type=3&list_sort_type=1&last_ids=seen',
    '&feed_type=3&list_sort_type=7&last_ids=seen,a,b&from_id=b',
  ],
])('tab %i (%s) asks for its first and next page', async (index, type, path, first, next) => {
  const square = await openSquare({
    actions: [
      { type: actionType.UPDATE_SQUARE_CONFIG_ACTIVITY_TAB, payload: { index } },
      updateViewedVideoIds({ last_ids: ['seen'] }),
    ],
    answers: { [path]: ok({ datas: [post('a'), post('b')], to: 'c', list_sort_type: 7 }) },
  });
  await reachEnd(type);
  // `next` brings its own ampersand because the recommend tab adds nothing there. The limit grows
  // from 10 on the first page to 30 on the next.
  expect(square.asked(path).map(queryOf)).toEqual([
    `from=&limit=10&${COMMON}&${first}`,
    `from=c&limit=30&${COMMON}${next}`,
  ]);
  // The ids a and b were added for the request only; being loaded does not make a video a viewed
  // one in the store.
  expect(square.store.getState().square.get('viewedVideoIds')).toEqual(['seen']);
});

// Request 0 is the first page, 1 the next page and 2 the refresh.
test('a next page that a refresh has overtaken is dropped', async () => {
  const slow = heldAnswers();
  const square = await openSquare({ answers: { [NEWEST]: slow.answer } });
  await slow.give(0, page('1', 'a'));
  await reachEnd();
  await pull();
  // The refresh is answered before the older next page. Row b then belongs to a list that is no
  // longer held, and appending it after n would mix two loads.
  await slow.give(2, page('1', 'n'));
  await slow.give(1, page('2', 'b'));
  expect(heldIds(square)).toBe('n');
});

test('after a failure only the footer asks again: for the first page, or the same next one', async () => {
  // Taken in order by the opening, the first tap on the footer, the end of the list, and the
  // second tap on the footer. A request too many would take a reply meant for a later step.
  const replies = [refusal(1001, '出错了'), page('1', 'a'), refusal(1004, '过期'), page(0, 'b')];
  const square = await openSquare({ answers: { [NEWEST]: () => replies.shift()! } });
  const retry = () => run(() => fireEvent.press(screen.getByText('点击加载更多')));
  await retry();
  await reachEnd();
  // Scrolling and reaching the end once more must not repeat the refused request, so the count
  // stays at three until the footer is tapped.
  scrollTo(0);
  await reachEnd();
  expect(square.asked(NEWEST)).toHaveLength(3);
  await retry();
  expect(heldIds(square)).toBe('ab');
  expect(screen.getByText('没有更多了')).toBeTruthy();
});

// A failed refresh leaves the order as it was, so the footer goes on from cursor 1 and b joins a.
// A failed switch leaves rows of the former order, so the footer has to start at the empty cursor
// and b replaces a.
test.each([
  ['a refresh', () => list('goodVoice').props.refreshControl.props.onRefresh(), 'from=1', 'ab'],
  ['a switch of the sort order', () => fireEvent.press(screen.getByTestId('audio-sort')), 'from=', 'b'],
])(
  'when %s has failed, only a tap on the footer asks, for the page that fits',
  async (_name, fail, from, ids) => {
    const replies = [page('1', 'a'), refusal(1001, '出错了'), page(0, 'b')];
    const square = await openSquare({
      actions: [updateAppConfig({ feed: { feed_type_2_sort: '2,1' } })],
      params: { initialPage: 3 },
      answers: { [NEWEST]: () => replies.shift()! },
    });
    await run(fail);
    await reachEnd('goodVoice');
    // The opening and the failed request make two; reaching the end after the failure has added
    // none.
    expect(square.asked(NEWEST)).toHaveLength(2);
    await run(() => fireEvent.press(screen.getByText('点击加载更多')));
    expect(queryOf(square.asked(NEWEST)[2]!).split('&')[0]).toBe(from);
    expect(heldIds(square, 'goodVoice')).toBe(ids);
  },
);

// The switch brings b with cursor 2, then the refresh fails. The tap on the footer must go on from
// that cursor, giving 'bc'; a start from the first page would leave c alone.
test('the cursor of a sort order that has arrived outlasts a failed refresh', async () => {
  const replies = [page('1', 'a'), page('2', 'b'), refusal(1001, '出错了'), page(0, 'c')];
  const square = await openSquare({
    actions: [updateAppConfig({ feed: { feed_type_2_sort: '2,1' } })],
    params: { initialPage: 3 },
    answers: { [NEWEST]: () => replies.shift()! },
  });
  await run(() => fireEvent.press(screen.getByTestId('audio-sort')));
  await run(() => list('goodVoice').props.refreshControl.props.onRefresh());
  await run(() => fireEvent.press(screen.getByText('点击加载更多')));
  expect(heldIds(square, 'goodVoice')).toBe('bc');
});

// Each answer names cursor '1'. The second request already asks from '1' and gets the same back,
// so going on would fetch one page for ever. Three arrivals at the end therefore add a single
// request.
test('a cursor that does not move on ends the list', async () => {
  const square = await openSquare({ answers: { [NEWEST]: page('1', 'a') } });
  for (let tries = 0; tries < 3; tries++) await reachEnd();
  expect(square.asked(NEWEST)).toHaveLength(2);
  expect(screen.getByText('没有更多了')).toBeTruthy();
});

// Nobody asked for this count by a tap, so its refusal shows no toast, though it is requested
// twice here.
test('a failed count of the notices is not told', async () => {
  const square = await openSquare({ answers: { '/feed/noti/count': refusal(1001, '出错了') } });
  await turnTo('活动');
  expect([square.asked('/feed/noti/count').length, square.toasts()]).toEqual([2, []]);
});

// The first square asks `from=` and `from=1`. The second finds row a held, so it skips the first
// page and asks `from=1` itself. Both answers bring b, and the later one must not make the list
// 'abb'.
test('a second square shows the rows held, and the two never append one page twice', async () => {
  const slow = heldAnswers();
  const square = await openSquare({ answers: { [NEWEST]: slow.answer } });
  await slow.give(0, page('1', 'a'));
  await reachEnd();
  await square.open('Square');
  await reachEnd();
  await slow.give(1, page('2', 'b'));
  await slow.give(2, page('2', 'b'));
  expect(square.asked(NEWEST).map((call) => queryOf(call).split('&')[0])).toEqual([
    'from=',
    'from=1',
    'from=1',
  ]);
  expect(heldIds(square)).toBe('ab');
});

// The answer for '推荐' is empty, so both visits to it send a request, while '最新' keeps its row and
// is asked for once. The index 0 that is stored belongs to '推荐'.
test('a change of tab loads only an empty list, reports the page left and is remembered', async () => {
  const square = await openSquare({ posts: [post('a')], answers: { [RECOMMEND]: page(0) } });
  for (const title of ['推荐', '最新', '推荐']) await turnTo(title);
  expect([square.asked(NEWEST).length, square.asked(RECOMMEND).length]).toEqual([1, 2]);
  expect(screen.getByText('暂时没有动态，关注更多人查看更多有趣的动态')).toBeTruthy();
  expect(await DB.get('lastTabIndex')).toBe(0);

  // A page is reported when it is left, so the last one needs another screen on top before its
  // report goes out.
  await square.open('SquareMessage');
  const plates = square.host.sent('ACTION_REPORT_EVENT').filter(({ event }) => event === 'square_plate_view');
  expect(plates.map(({ properties }) => properties.plate_name)).toEqual(['最新', '推荐', '最新', '推荐']);
  // Entry 1 is the first stay on '推荐': 500 ms after its press and 1001 ms before the next one.
  expect(plates[1].properties.duration).toBeCloseTo(1.5, 1);
});

// The page is followed by its tab and not by its number, so a change of the tabs neither moves the
// user nor loads '最新' again. Once the activities are gone, the last page left takes their place.
test('the page follows its tab when the tabs change, and stays in range when it has gone', async () => {
  const square = await openSquare({ posts: [post('a')] });
  await square.dispatch(asAdministrator);
  expect(shownTab()).toBe('最新');
  expect(square.asked(NEWEST)).toHaveLength(1);
  await turnTo('活动');
  await square.dispatch({ ...asAdministrator, administrator: false });
  expect(shownTab()).toBe('活动');
  await square.dispatch(updateAppConfig({ feed: { show_activity: false } }));
  expect(shownTab()).toBe('视频');
});

// Without `forcedSwitch` only the activities, page 5 here, are obeyed. The text 'true' counts as
// true. A forced switch to the page already shown loads it again, hence two loads for page 1, and
// a negative page is ignored even when forced.
test.each([
  [{ initialPage: 0 }, '最新', 1],
  [{ initialPage: 5 }, '活动', 1],
  [{ initialPage: 0, forcedSwitch: 'true' }, '推荐', 1],
  [{ initialPage: 1, forcedSwitch: true }, '最新', 2],
  [{ initialPage: -1, forcedSwitch: true }, '最新', 1],
])('coming back with %j shows %s', async (params, title, newestLoads) => {
  const square = await openSquare({ posts: [post('a')] });
  await square.open('SquareMessage');
  await setParams(params);
  await run(pop);
  await pass(500);
  expect([shownTab(), square.asked(NEWEST).length]).toEqual([title, newestLoads]);
  // The params are used up by the return; if they stayed, a later return would switch the page
  // again. `toEqual` also accepts keys that are set to undefined.
  expect(dangerouslyGetState()?.routes[1]?.params).toEqual({});
});

// Neither the route's page, nor a forced switch, nor a change of the tabs moves a tourist, and a
// press on another title leads to the login screen.
test('a tourist stays on the newest tab and asks nothing private; signing in reloads it', async () => {
  const square = await openSquare({ posts: [post('a')], isTourist: true, params: { initialPage: 3 } });
  await setParams({ initialPage: 0, forcedSwitch: true });
  await square.dispatch(asAdministrator);
  expect(shownTab()).toBe('最新');
  await turnTo('推荐');
  expect(square.routes()?.at(-1)).toBe('SplashLogin');
  const privateRequests = () =>
    ['/feed/noti/count', '/room/entered_historys', '/user/group/info'].map(
      (path) => square.asked(path).length,
    );
  expect(privateRequests()).toEqual([0, 0, 0]);

  await square.dispatch(signIn(hua));
  await leavePage();
  // Signing in makes the rows loaded for the tourist out of date, so the first page is asked for a
  // second time.
  expect(square.asked(NEWEST)).toHaveLength(2);
  expect(privateRequests()).not.toContain(0);
});

// Both the topic and the remove button of the card must stop at the login, before any deletion is
// sent.
test.each(['翻唱挑战', '移除'])(
  "a tourist's tap on %s of a card of topics only opens the login screen",
  async (target) => {
    const topics = { recommend_subject_list: [{ _id: 'topic', name: '翻唱挑战' }] };
    const square = await openSquare({
      posts: [{ _id: 'card', feed_data_type: 3, ...topics }],
      isTourist: true,
    });
    await press(target);
    expect(square.routes()?.at(-1)).toBe('SplashLogin');
    expect(square.asked('/feed/list/subject_card/del')).toEqual([]);
  },
);

// `from=&` matches the empty cursor of a first page only, because a next page sends `from=1&`.
// That lets one answer serve both and lets `firstPages` count the reloads.
test('whoever signs in finds the square loaded anew, but keeps their place far down in it', async () => {
  const square = await openSquare({
    isTourist: true,
    answers: { [NEWEST]: ({ url }) => (url.includes('from=&') ? page('1', 'a') : page(0, 'b')) },
  });
  const firstPages = () => square.asked(NEWEST).filter(({ url }) => url.includes('from=&')).length;
  // The scroll comes before the login opens, because the place in the list at that time decides
  // whether the square reloads on return.
  const signInFrom = async (y: number) => {
    scrollTo(y);
    await square.open('SplashLogin');
    await square.dispatch(signIn(hua));
    await leavePage();
  };
  await reachEnd();
  // At 5000 the rows 'ab' stay and no first page is asked for. The reload is only put off: the
  // next square to open makes it, and the one after that does not.
  await signInFrom(5000);
  expect([firstPages(), heldIds(square)]).toEqual([1, 'ab']);

  // A first profile puts new tabs in place of the old ones.
  await leavePage();
  await square.open('Square');
  expect([firstPages(), heldIds(square)]).toEqual([2, 'a']);
  await leavePage();
  await square.open('Square');
  expect(firstPages()).toBe(2);

  await reachEnd();
  // At 100 the user is near the top and has no place to lose, so the reload comes at once.
  await signInFrom(100);
  expect(firstPages()).toBe(3);
});

// The same depth of 5000 that keeps the place of a tourist does not count here, because
// `forgetUser` has ended the former session. Rows 'ab' give way to a fresh 'a'.
test('who signs in as somebody else finds the square loaded anew, however far down the former user was', async () => {
  const square = await openSquare({
    answers: { [NEWEST]: ({ url }) => (url.includes('from=&') ? page('1', 'a') : page(0, 'b')) },
  });
  await reachEnd();
  scrollTo(5000);
  await square.open('SplashLogin');
  act(() => forgetUser(square.store.dispatch));
  await square.dispatch(signIn(hua));
  await leavePage();
  expect(heldIds(square)).toBe('a');
});

// With '2,1' the square opens in order 2 and the tap asks for order 1. With a single choice there
// is nothing to switch to, so the tap sends no request.
test.each([
  ['2,1', ['2', '1']],
  ['1', ['1']],
])('the sort switch with the choices %s asks for %j', async (feed_type_2_sort, sorts) => {
  const square = await openSquare({
    actions: [updateAppConfig({ feed: { feed_type_2_sort } })],
    params: { initialPage: 3 },
  });
  await run(() => fireEvent.press(screen.getByTestId('audio-sort')));
  expect(square.asked(NEWEST).map(({ url }) => new URL(url).searchParams.get('use_sort'))).toEqual(sorts);
});

test('each visit of the topics reloads the one shown; a change of topic loads only an empty one', async () => {
  const TOPIC = '/feed/subject/top/post/list';
  const squareTabs = [
    { title: '话题', type: 'subject' },
    { title: '最新', type: 'newest', api: NEWEST },
  ];
  const square = await openSquare({
    actions: [success(actionType.UPDATE_SQUARE_CONFIG, { squareTabs })],
    answers: { [TOPIC]: ok({ postData: { datas: [post('a')], to: 0 } }) },
  });
  for (const title of ['话题', '交友扩列', '时尚', '最新', '话题']) await turnTo(title);
  // The last three characters of the query tell the topics apart. The first visit loads 'dfb',
  // '交友扩列' is empty and loads 'dfd', going back to '时尚' finds rows, and the second visit reloads
  // 'dfb'.
  expect(square.asked(TOPIC).map((call) => queryOf(call).slice(-3))).toEqual(['dfb', 'dfd', 'dfb']);
  // Two visits and two changes of topic each refresh the viewed topics, which makes four.
  expect(square.asked('/feed/subject/viewed/list')).toHaveLength(4);
});

// Two topics are there to clear, so a second tap that got through would send a second request.
test('a double tap clears one of the viewed topics', async () => {
  const square = await openSquare({
    actions: [success(actionType.UPDATE_SQUARE_CONFIG, { squareTabs: [{ title: '话题', type: 'subject' }] })],
    answers: {
      '/feed/subject/viewed/list': ok({ viewedSubjects: ['甲', '乙'].map((name) => ({ _id: name, name })) }),
    },
  });
  await turnTo('话题');
  await run(() => fireEvent.press(screen.getByLabelText('清理看过的话题')));
  await doubleTap(() => screen.getAllByLabelText(/^删除/)[0]!);
  expect(square.asked('/feed/subject/viewed/remove')).toHaveLength(1);
});

// The first load shows no indicator over the header, but the pull does. The list's own control
// stays at `refreshing: false`, or two would turn at once, and a refusal has to end it just as a
// success does.
test('a pull on a topic shows one indicator, over the header, until even a refusal has come', async () => {
  const slow = heldAnswers();
  await openSquare({
    actions: [success(actionType.UPDATE_SQUARE_CONFIG, { squareTabs: [{ title: '话题', type: 'subject' }] })],
    answers: { '/feed/subject/top/post/list': slow.answer },
  });
  await turnTo('话题');
  await slow.give(0, ok({ postData: { datas: [post('a')], to: 0 } }));
  const ownIndicator = () => screen.getByTestId(/^square-topic-/).props.refreshControl.props;
  expect(screen.queryByTestId('pull-indicator')).toBeNull();
  await run(() => ownIndicator().onRefresh());
  expect(screen.queryByTestId('pull-indicator')).not.toBeNull();
  expect(ownIndicator().refreshing).toBe(false);
  await slow.give(1, refusal(1001, '稍后再试'));
  expect(screen.queryByTestId('pull-indicator')).toBeNull();
});

// The first remove button belongs to u1 of the follow tab, and closing it sends nothing.
// `getByLabelText` throws on several matches, so the second press also proves that only u2 of the
// card was left.
test('a double tap closes one user: one of the follow tab sends nothing, one of a card tells the server', async () => {
  const card = {
    _id: 'card',
    feed_data_type: 2,
    recommend_user_list: { userItem: [{ user_id: 'u2', name: '乙' }] },
  };
  const square = await openSquare({
    params: { initialPage: 2 },
    answers: {
      '/feed/userlist/recommends': ok({ datas: [{ id: 'u1', name: '甲' }] }),
      '/feed/list/follows': ok({ datas: [card], to: 0 }),
    },
  });
  await doubleTap(() => screen.getAllByLabelText('移除')[0]!);
  expect(square.asked('/feed/list/user_card/del')).toEqual([]);
  await pass(1000);
  await run(() => fireEvent.press(screen.getByLabelText('移除')));
  expect(screen.queryByText('推荐关注')).toBeNull();
  expect(square.asked('/feed/list/user_card/del').map(queryOf)).toEqual(['_id=card&user_id=u2']);
});

test('a video is reported each time it comes into view, once the user has moved the list', async () => {
  const square = await openSquare({
    actions: [
      { type: legacyActionTypes.CHECK_OPEN_REGISTER, code: 1000, data: { open_report_watch_video: true } },
    ],
    params: { initialPage: 4 },
    posts: [post('a', { feed_type: 3 }), post('b', { feed_type: 3 })],
  });
  // The numbers are passed as the items of the viewable rows, so `see(0, 1)` says that the first
  // two rows are in view.
  const see = (...lines: number[]) =>
    run(() => list('video').props.onViewableItemsChanged({ viewableItems: lines.map((item) => ({ item })) }));
  // Takes the last value of each report's JSON, which is the id of the video.
  const watched = () =>
    square.host.calls
      .filter(({ args }) => args[0] === 'watch_square_video')
      .map(({ args }) => Object.values(JSON.parse(args[1])).at(-1));

  // Being in view at the opening reports nothing, because the user has not yet moved the list.
  await see(0);
  expect(watched()).toEqual([]);
  const window = { contentSize: { height: 9000 }, layoutMeasurement: { height: 700 } };
  fireEvent.scroll(list('video'), { nativeEvent: { contentOffset: { y: 5 }, ...window } });
  // Rows 0 and 1 report a and b. With row 1 alone, b is still in view and stays silent. When row 0
  // comes back, a is reported again while b is not.
  await see(0, 1);
  await see(1);
  await see(0, 1);
  expect(watched()).toEqual(['a', 'b', 'a']);
});
