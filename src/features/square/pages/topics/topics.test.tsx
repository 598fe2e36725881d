/*
 * Tests the topic pages from pick to search, partly as whole pages with faked replies and partly
 * through the pure functions markOf and centredOffset. The page tests read the outcome from the
 * open routes, the requests sent, the store and the stored selectedSubject. Timers are faked, so
 * throttles and waits pass only when a test advances the time.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { pop } from '@/core/routing/navigationService';
import { DB } from '@/core/storage';
import { type HttpReply, ok, queryOf, setPlatform } from '@/testing';
import { openPage } from '@/testing/feedPages';
import { pass, type } from '@/testing/screens';
import { press } from '@/testing/touches';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { markOf } from './RecommendSubjectCell';
import { centredOffset } from './SubjectTabStrip';

const SEARCH = '/feed/subject/search';
const topic = (name: string) => ({ _id: `id-${name}`, name });

// Clearing the stored pick keeps a mode that stores nothing from being compared with the pick of
// an earlier case. The platform is set because the search behaves differently on iOS.
beforeEach(async () => {
  jest.useFakeTimers();
  setPlatform('android');
  await DB.put('selectedSubject', null);
});

// Modes 0 and 2 store the pick and leave the page, while mode 1 stores nothing and opens a page on
// top. The string '1' leaves the page without storing, so the type of the mode counts as well as
// its value.
test.each([
  [0, ['Splash'], { id: 'id-旅行', name: '旅行' }],
  [2, ['Splash'], { id: 'id-旅行', name: '旅行' }],
  [1, ['Splash', 'SelectSubject', 'MomentCommonList'], null],
  ['1', ['Splash'], null],
])('a pick in mode %j leaves the screens %j', async (onPressFuncType, routes, stored) => {
  const app = await openPage(
    { real: ['SelectSubject'], reply: () => ok({ datas: [topic('旅行')] }) },
    { onPressFuncType },
  );
  await press('旅行');
  expect(app.routes()).toEqual(routes);
  expect(await DB.get('selectedSubject')).toEqual(stored && expect.objectContaining(stored));
});

test('the featured topics hand their mode to the custom topic, which stores the trimmed text', async () => {
  const app = await openPage({ real: ['SubjectList', 'CustomSubject'] }, { onPressFuncType: 0 });
  await press('自定义话题+');
  fireEvent.changeText(screen.getByLabelText('自定义话题'), '  ');
  await pass(1000);
  await press('确定');
  // CustomSubject sits directly on Splash because it took the place of SubjectList. Blank text
  // leaves it open and shows the toast.
  expect([app.routes(), app.toasts()]).toEqual([['Splash', 'CustomSubject'], ['自定义话题内容不能为空']]);
  fireEvent.changeText(screen.getByLabelText('自定义话题'), ' 晚霞 ');
  await pass(1000);
  await press('确定');
  expect(await DB.get('selectedSubject')).toEqual({ custom: '晚霞' });
});

test('the featured topics load again once after a post was published in one', async () => {
  const app = await openPage(
    { real: ['SubjectList'], reply: () => ok({ datas: [topic('旅行')], skip: 0 }) },
    { onPressFuncType: 1 },
  );
  // The flag is set once, but the page is left and returned to twice. Two requests in all, one for
  // opening and one for the first return, show that the flag is used up.
  await DB.put('refreshSubjectList', 'true');
  for (let visit = 0; visit < 2; visit++) {
    await app.open('MomentCommonList');
    act(pop);
    await pass(10);
  }
  expect(app.asked('/feed/subject/top/subject/list').map((call) => queryOf(call).skip)).toEqual(['', '']);
});

test("the search keeps only the latest keyword's answer, with the exact name first", async () => {
  const waiting: ((reply: HttpReply) => void)[] = [];
  const app = await openPage({
    real: ['SearchSubject'],
    // Each request stays open until the test calls its entry in waiting, so answers can arrive out
    // of order.
    reply: () => new Promise((answer) => waiting.push(answer)),
  });
  // Three changes make two requests: ' C ' sends none, and ' C++ ' goes out trimmed.
  for (const text of [' C ', 'C+', ' C++ ']) type('搜索话题', text);
  await pass();
  // The newer request is answered first. The older answer comes after it and must not replace the
  // list.
  waiting[1]!(ok({ subjects: [topic('C++入门'), topic('C++')] }));
  waiting[0]!(ok({ subjects: [topic('旧的')] }));
  await pass();
  expect(app.asked(SEARCH).map((call) => queryOf(call).keyword)).toEqual(['C+', 'C++']);
  expect(
    app.store
      .getState()
      .subjcet.get('searchSubjectList')
      .map(({ name }) => name)
      .toArray(),
  ).toEqual(['C++', 'C++入门']);
});

test('iOS searches when the input ends, and not twice for one keyword within five seconds', async () => {
  setPlatform('ios');
  const app = await openPage({ real: ['SearchSubject'] });
  // Returns the number of searches so far, so the values compared below are running totals.
  const endInput = async (after = 0) => {
    await pass(after);
    fireEvent(screen.getByPlaceholderText('搜索话题'), 'blur');
    await pass();
    return app.asked(SEARCH).length;
  };
  type('搜索话题', '旅');
  expect([await endInput(), app.toasts()]).toEqual([0, ['请输入至少两个关键字']]);
  type('搜索话题', '旅行');
  await pass();
  expect(app.asked(SEARCH)).toEqual([]);
  // The first blur searches, the one 4 seconds later is held back, and the one at 5 seconds
  // searches again: 1, 1, 2.
  expect([await endInput(), await endInput(4000), await endInput(1000)]).toEqual([1, 1, 2]);
});

// 10 days lie within the limit of 30 and 40 beyond it, so in the first two rows the glyph goes
// against the flag.
test.each([
  [{ is_hot: true }, 10, iconGlyphs.newTopic],
  [{ is_new: true }, 40, iconGlyphs.hotTopic],
  [{ is_official: true }, 10, undefined],
])('a topic marked %j and %i days old gets its glyph by age', (mark, days, glyph) => {
  expect(markOf({ name: '', mark, created_at: Date.now() - days * 86_400_000 })?.glyph).toBe(glyph);
});

test('the strip centres a tab, but never scrolls past its ends', () => {
  // The strip is 500 wide. In a window of 300, tab 0 would give -100 and is raised to 0, and tab 4
  // would give 300 and is cut to 200.
  const frames = [0, 100, 200, 300, 400].map((x) => ({ x, width: 100 }));
  expect([0, 2, 4].map((tab) => centredOffset(frames, tab, 300))).toEqual([0, 100, 200]);
  expect(centredOffset(frames, 4, 600)).toBe(0);
});
