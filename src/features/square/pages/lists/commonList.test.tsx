/*
 * Opens the real list screen against prepared answers and checks what it asks for and shows. The
 * tests cover where the next page starts, how a topic's name is read from the route, following and
 * leaving a topic, and taking a post off the favourites. `app.asked(path)` gives the requests made
 * to one endpoint, so a list of one entry also proves that nothing was sent twice.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { VirtualizedList } from 'react-native';
import { ok, queryOf } from '@/testing';
import { openPage } from '@/testing/feedPages';
import { post } from '@/testing/posts';
import { pass, tap } from '@/testing/screens';
import { doubleTap, press } from '@/testing/touches';

// Jest accepts only undefined or a promise from a hook, while `useFakeTimers` returns an object;
// `void` drops it.
beforeEach(() => void jest.useFakeTimers());

/**
 * The hot and topic lists hide the last two and show one cell. The favourites hide only the
 * withdrawn post and show two.
 */
const posts = [post('live'), post('deleted', { status: 0 }), post('withdrawn', { showed: { showed_to: 5 } })];
/**
 * Each list has its posts in a different place. The 3 in `skip` and the 77 in `to` must turn up in
 * the request for the second page.
 */
const answers = {
  hot: ok({ datas: posts, skip: 3, total: 9 }),
  favorite: ok({ posts, skip: 3, total: 9 }),
  // A list beside the posts says nothing of the topic's end.
  subject: ok({ postData: { datas: posts, to: 77 }, tags: [], subject: { _id: 't', name: 'C++' } }),
};
/**
 * The reply depends on `momentType` alone, so each request of one screen gets the same answer.
 */
const open = (params: { momentType?: string; [name: string]: unknown }) =>
  openPage(
    { real: ['MomentCommonList'], reply: () => answers[params.momentType as keyof typeof answers] },
    params,
  );

test.each([
  ['hot', '/feed/list/recommend', { skip: '3' }, 1],
  ['favorite', '/feed/favorite/list', { skip: '3' }, 2],
  ['subject', '/feed/subject/post/list', { from: '77', subject_name: 'C++' }, 1],
])('the %s list goes on where the server says', async (momentType, path, query, cells) => {
  const app = await open({ momentType, subject: 'C++' });
  expect(screen.getAllByLabelText('更多操作')).toHaveLength(cells);
  // Nothing is really laid out or scrolled in the test renderer, so the end of the list is
  // reported by hand.
  fireEvent(screen.UNSAFE_getByType(VirtualizedList as never), 'endReached');
  await pass();
  // `{}` matches whatever the first request asked, but the length counts too: there must be
  // exactly two requests.
  expect(app.asked(path).map(queryOf)).toMatchObject([{}, query]);
});

// `allParams` marks a link. Its name is unescaped if it can be: "100%" is no valid escape and
// stays as it is. Without `allParams` even "%26" is taken literally.
test.each([
  ['a shared link', { subject: 'R%26B%2B', allParams: {} }, 'R&B+'],
  ['a link that was never escaped', { subject: '100%', allParams: {} }, '100%'],
  ['a tap in a text', { subject: '%26' }, '%26'],
])('%s opens the topic of that name', async (_origin, params, name) => {
  const app = await open({ momentType: 'subject', ...params });
  expect(app.asked('/feed/subject/post/list').map(queryOf)).toMatchObject([{ subject_name: name }]);
});

// "constructor" is a name that plain objects inherit, so it would be found by simple indexing. The
// other two lack a topic name or a type.
test.each([{ momentType: 'constructor' }, { momentType: 'subject' }, {}])(
  'a link with %j asks for nothing',
  async (params) => {
    const app = await open(params);
    expect(app.store.actions.filter(({ type }) => type === 'CALL_API' || type === 'REQUEST_BEGIN')).toEqual(
      [],
    );
    expect(screen.queryByText('正在加载中...')).toBeNull();
  },
);

// The prepared subject has no follower count, so "1人关注" can only come from the follow, and it
// vanishes again after leaving. Confirming twice must still send one removal.
test('a topic is followed at once, and left only after the question', async () => {
  const app = await open({ momentType: 'subject', subject: 'C++' });
  await tap('关注');
  expect(screen.getByText('1人关注')).toBeTruthy();
  await tap('已关注');
  expect(screen.getByText('确认退出话题 #C++?')).toBeTruthy();
  expect(app.asked('/feed/subject/subscribe/remove')).toEqual([]);
  await press('确定');
  await press('确定');
  expect(app.asked('/feed/subject/subscribe/remove').map(({ body }) => body)).toEqual([{ subject_id: 't' }]);
  expect(app.toasts()).toEqual([]);
  expect(screen.queryByText('1人关注')).toBeNull();
});

// The server named 2 as the next `skip`. With one favourite removed its list is one shorter, so
// the next page starts at 2 - 1 = 1; asking from 2 would pass over a post.
test('a double tap takes one deleted post off the favourites, and the next page passes over none', async () => {
  const reply = () => ok({ posts: ['a', 'b'].map((id) => post(id, { status: 0 })), skip: 2, total: 5 });
  const app = await openPage({ real: ['MomentCommonList'], reply }, { momentType: 'favorite' });
  // The second tap must neither repeat the removal of "a" nor hit "b", which may move up into its
  // place.
  await doubleTap(() => screen.getAllByLabelText('更多操作')[0]!);
  expect(app.asked('/feed/favorite/remove').map(({ body }) => body)).toEqual([{ post_id: 'a' }]);
  fireEvent(screen.UNSAFE_getByType(VirtualizedList as never), 'endReached');
  await pass();
  expect(app.asked('/feed/favorite/list').map(queryOf)).toMatchObject([{}, { skip: '1' }]);
});
