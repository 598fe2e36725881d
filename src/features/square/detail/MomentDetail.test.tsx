/*
 * Tests a post's page from the outside: screens are opened, labels are tapped, and the checks read
 * the drawn text, the requests sent and the store. `openPost` holds back the answers for the post
 * and its comments, so a test decides in which order they come and whether they fail. `asked`
 * gives the requests to one path, which is how double taps and paging are checked. The first two
 * tests call the tab and menu rules directly, without a screen.
 */
import { act, screen } from '@testing-library/react-native';
import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import { popRoute } from '@/core/routing/navigation';
import { DB } from '@/core/storage';
import * as timeFormat from '@/core/utils/timeFormat';
import { Moment } from '@/features/square/state/records';
import { updatePlayMusicCurrentTime, updatePlayMusicInfo } from '@/features/square/state/squareMediaActions';
import { type HttpCall, hua, installHost, ming, ok } from '@/testing';
import { openFeedScreens } from '@/testing/feed';
import { page, post, success, tab } from '@/testing/posts';
import { pass, tap, type } from '@/testing/screens';
import { withConfig } from '@/testing/settings';
import { press as tapAgain, tapAt, tapLabel } from '@/testing/touches';
import { permissionMenu } from './commentMenus';
import * as tabs from './detailTabs';

jest.useFakeTimers();
// The spies sit on exports of `tabs` and `timeFormat` that other tests use too, so they are taken
// off after each test.
afterEach(() => jest.restoreAllMocks());

const COMMENTS = '/feed/comment/list/post';
const own = { poster: { user_id: ming.id, name: ming.name } };
const song = { feed_type: 2, audios: [{ url: 'a', length: 60, song_name: '歌' }] };

/**
 * An empty string means that the parameter was sent without a value, as for a first page; null
 * would mean that it was absent.
 */
const skipOf = ({ url }: HttpCall) => new URL(url).searchParams.get('skip');
/**
 * `commentPage(9, 10, 24)` holds c9 to c18 and reports 24 in total. The size is separate from the
 * limit of 10, so a page can come back short or empty.
 */
const commentPage = (skip: number, size: number, total: number) =>
  ok({
    datas: Array.from({ length: size }, (_, i) =>
      post(`c${skip + i}`, { text: `第${skip + i}条`, comments: null, created_at: 1 }),
    ),
    ...{ skip, total, limit: 10 },
  });

/**
 * The answers are held back before the page opens, since opening it already sends requests.
 */
async function openPost(params: object) {
  const app = await openFeedScreens(['MomentDetail']);
  const answerComments = app.holdBack(COMMENTS);
  const answerPost = app.holdBack('/feed/post/get');
  await app.open('MomentDetail', params);
  return { ...app, answerComments, answerPost };
}

// Being anonymous takes away 'gift', and 'browse' as well where `isMaster` is set.
test.each([
  [song, 'message praise gift production headphone'],
  [{ ...song, anonymous: true }, 'message praise production headphone'],
  [{ isMaster: true }, 'message praise gift browse'],
  [{ isMaster: true, anonymous: true }, 'message praise'],
  [{}, 'message praise gift'],
])('the tabs of %j', (fields, keys) => {
  expect(tabs.tabsOf(Moment(post('p', fields))).join(' ')).toBe(keys);
});

test('a moderator is not offered to ask for a comment that has a mark already', () => {
  const labels = (fields: object) =>
    permissionMenu(Moment(fields), ['delete_comment', 'post_set_qc', 'comment_set_qc']).options.map(
      ({ label }) => label,
    );
  // The third permission adds no option in either case. A status of -1 is enough to count as a
  // mark.
  expect(labels({})).toEqual(['申请删除评论', '申请为神评']);
  expect(labels({ qc: { status: -1 } })).toEqual(['申请删除评论']);
});

// `item` is a plain string here and there is no `postId`, so the page has nothing to load by.
test('a link that names no post asks nothing', async () => {
  const { asked } = await openPost({ item: 'p' });
  expect(screen.getByText('动态已被删除~')).toBeTruthy();
  expect(asked(COMMENTS)).toEqual([]);
});

// A failed connection leaves the question open, so the page offers to try again; code 1001 then
// settles it.
test('a post counts as deleted only when the service says so', async () => {
  const { answerComments, answerPost } = await openPost({ postId: 'p' });
  await answerComments('offline');
  await answerPost('offline');
  expect(screen.queryByText('动态已被删除~')).toBeNull();
  await tap('重试');
  await answerPost({ json: { code: 1001, message: '动态不存在' } });
  expect(screen.getByText('动态已被删除~')).toBeTruthy();
});

// Ten comments are held and one is deleted, so the next page starts at 9: on the server the rest
// have moved up, and a skip of 10 would miss one. 9 and the ten that follow make 19. The empty
// page at 19 ends the list although the total says 24.
test('the owner deletes a comment that came before the post, and paging passes over none', async () => {
  const { asked, answerComments, answerPost } = await openPost({ postId: 'p' });
  await answerComments(commentPage(0, 10, 25));
  await answerPost(ok({ post: post('p', own) }));
  await tapLabel('评论的更多操作');
  await tap('删除');
  expect(asked('/feed/comment/poster_remove')[0].body).toEqual({ comment_id: 'c0' });
  expect(screen.queryByText('第0条')).toBeNull();

  await tap('点击加载更多');
  expect(screen.getByText('正在加载更多')).toBeTruthy();
  await answerComments(commentPage(9, 10, 24));
  await tap('点击加载更多');
  await answerComments(commentPage(19, 0, 24));
  expect(asked(COMMENTS).map(skipOf)).toEqual(['', '9', '19']);
  expect(screen.getByText('没有更多了')).toBeTruthy();
});

// The same post sits in two lists of the store. Writing raises the count in both to 3, and
// deleting brings both back to 2.
test('a comment that is written and deleted on the page leaves the count of the lists as it was', async () => {
  const host = installHost({
    // Plays the host's text input: it answers at once with the written text as a JSON string.
    openMentionsTextInput: (_options, answer) => answer(null, '{"text":"第0条"}'),
  });
  const { store, open } = await openFeedScreens(
    ['MomentDetail'],
    {
      '/feed/comment/add': () => ok({ new_comment_id: 'c0' }),
      [COMMENTS]: () => ok({ datas: [post('c0', { ...own, comments: null })], skip: 0, total: 3, limit: 10 }),
    },
    host,
  );
  const datas = [post('p')];
  act(() => {
    store.dispatch(success(actionType.UPDATE_SQUARE_FEED_LIST, { datas, now: 50 }, tab('newest')));
    store.dispatch(success(actionType.UPDATE_SUBJECT_MOMENT_LIST, { postData: { datas } }, page('topic')));
  });
  const counts = () => {
    const { square, momentCommonList } = store.getState();
    return [square.get('newestList'), momentCommonList.get('topic')!.momentList].map(
      (list) => (list!.first() as Moment).comments!.count,
    );
  };
  await open('MomentDetail', { item: Moment(post('p')) });
  await tapAt('评论', -1);
  expect(counts()).toEqual([3, 3]);
  await tapLabel('评论的更多操作');
  await tap('删除');
  expect(counts()).toEqual([2, 2]);
});

test.each([
  [null, '设为神评？', '/feed/post/admin_set_comment_qc', '设置神评成功'],
  [{ status: 1 }, '取消神评？', '/feed/post/admin_clear_comment_qc', '取消神评成功'],
])('an administrator changes the mark %j once, and the page loads again', async (qc, option, path, toast) => {
  const { store, asked, toasts, answerComments } = await openPost({ item: Moment(post('p')) });
  act(() => void store.dispatch({ type: legacyActionTypes.ADMINISTRATOR, administrator: true }));
  await answerComments(ok({ datas: [post('c0', { qc })], skip: 0, total: 1, limit: 10 }));
  await tapLabel('评论的更多操作');
  await tap(option);
  await tapAgain(option);
  expect(asked(path).map(({ body }) => body)).toEqual([{ comment_id: 'c0' }]);
  expect(toasts()).toEqual([toast]);
  // Totals since the page was opened, so the second request for comments is the reload.
  expect([asked('/feed/post/get').length, asked(COMMENTS).length]).toEqual([1, 2]);
});

test('a private song is published once, and gets its tabs', async () => {
  const item = Moment(post('p', { ...song, ...own, showed: { showed_to: 5 } }));
  const { asked, holdBack } = await openPost({ item });
  const answer = holdBack('/feed/post/change/showed_to');
  await tap('发布到广场');
  await tap('确定');
  // Pressed while the first answer is still held back, when a second request could slip through.
  await tapAgain('确定');
  await answer();
  expect(asked('/feed/post/change/showed_to').map(({ body }) => body)).toEqual([
    { post_id: 'p', showed_to: 2 },
  ]);
  expect(screen.getByText('作品')).toBeTruthy();
});

// The preview c0 came with the post and not from a page, so it must not move the skip on: both
// requests send an empty one. The loaded c0 then takes its place instead of joining it.
test('a failed first page is asked again as a first page, and replaces the previews', async () => {
  const item = Moment(post('p', { comments: { count: 1, datas: [post('c0', { text: '第0条' })] } }));
  const { asked, answerComments } = await openPost({ item });
  await answerComments('offline');
  await tap('点击加载更多');
  await answerComments(commentPage(0, 1, 1));
  expect(asked(COMMENTS).map(skipOf)).toEqual(['', '']);
  expect(screen.getAllByText('第0条')).toHaveLength(1);
});

test("a like counts once and draws one row again; the player's tick draws nothing of the page", async () => {
  const item = Moment(post('p', song));
  const { store, answerComments, holdBack, asked } = await openPost({ item });
  await answerComments(commentPage(0, 3, 3));
  act(() => void store.dispatch(updatePlayMusicInfo(item)));
  // Both spies are counters: `isPrivateSong` runs when the page is drawn, `getFormattedSquareTime`
  // when a comment row is. They are set after the first drawing, so they count just what follows.
  const pageDrawn = jest.spyOn(tabs, 'isPrivateSong');
  const rowDrawn = jest.spyOn(timeFormat, 'getFormattedSquareTime');
  act(() => void store.dispatch(updatePlayMusicCurrentTime(5)));
  expect(pageDrawn).not.toHaveBeenCalled();

  const answer = holdBack('/feed/comment/like/add');
  await tapLabel('点赞评论');
  await tapLabel('点赞评论');
  await answer();
  expect(asked('/feed/comment/like/add')).toHaveLength(1);
  expect(pageDrawn).toHaveBeenCalled();
  expect(rowDrawn).toHaveBeenCalledTimes(1);
});

test('the player follows the page on top, and a closed page leaves nothing in the store', async () => {
  const { store, open, answerPost } = await openPost({ item: Moment(post('p')) });
  const focused = () => store.getState().squareMedia.currentDetailParams?.postId;
  await open('MomentDetail', { postId: 'q' });
  expect(focused()).toBe('q');
  act(() => popRoute());
  await pass(1000);
  // The answer for q comes after its page has closed, and must not write q back into the store.
  await answerPost(ok({ post: post('q') }));
  expect(focused()).toBe('p');
  expect(JSON.stringify(store.getState().momentDetail)).not.toContain('"q"');
});

test("a private song's description takes spaces, and its last topic can be removed", async () => {
  const fields = { ...song, ...own, showed: { showed_to: 5 }, subjects: [{ name: '翻唱' }], at_users: [hua] };
  const { asked, toasts } = await openPost({ item: Moment(post('p', fields)) });
  await tap('编辑歌曲说明');
  type('请编辑您的歌曲说明', 'good ');
  // The normalizer returns the text unchanged, because the default one trims it and the space at
  // the end would go unnoticed.
  expect(screen.getByDisplayValue('good ', { normalizer: (text) => text })).toBeTruthy();
  await tap('确定');
  // 'good ' has five characters but four once trimmed, so it is refused.
  expect(toasts()).toEqual(['编辑歌曲说明至少5个字']);

  type('请编辑您的歌曲说明', 'good night ');
  await tap('# 翻唱');
  await tap('确定');
  // The text goes out trimmed, and the removed topic leaves an empty list rather than no
  // `subjects` at all. The mention is kept though the form was not used to change it.
  expect(asked('/feed/post/update')[0].body).toEqual({
    post_id: 'p',
    apiver: 1,
    text: 'good night',
    at_user_ids: hua.id,
    subjects: [],
  });
});

test('a song that is called by a number can be saved, and keeps its name', async () => {
  const audios = [{ song_id: 5, song_name: 1999 }];
  const fields = { ...song, ...own, audios, showed: { showed_to: 5 }, text: 'good night' };
  const { asked, store } = await openPost({ item: Moment(post('p', fields)) });
  act(() => withConfig({ five_minutes_sing_music_ids: '5' })(store));
  await tap('编辑歌曲说明');
  // Throws if no field shows the name, so it is a check without `expect`.
  screen.getByDisplayValue('1999');
  await tap('确定');
  // The single entry proves one request; false proves that the number 1999, shown as the text
  // '1999', did not count as a new name.
  expect(asked('/feed/post/update').map(({ body }) => 'newSongName' in body)).toEqual([false]);
});

test("a chosen place goes to the song's form while that is shown, and is dropped otherwise", async () => {
  const fields = { ...song, ...own, showed: { showed_to: 5 }, text: 'good night' };
  const { asked, open } = await openPost({ item: Moment(post('p', fields)) });
  const place = { location: { address: { city: '上海' } } };
  // Puts another page on top, leaves a place in the storage as the picker would, and comes back.
  // The storage is emptied whether or not the form is shown, so a place that came while it was
  // hidden cannot turn up later.
  const comeBackWithPlace = async () => {
    await open('MomentDetail', {});
    await DB.put('LOCATION_DATA', place);
    act(() => popRoute());
    await pass(1000);
    expect(await DB.get('LOCATION_DATA')).toBeNull();
  };
  await comeBackWithPlace();
  await tap('编辑歌曲说明');
  expect(screen.queryByText('上海')).toBeNull();

  await comeBackWithPlace();
  await tap('确定');
  expect(asked('/feed/post/update')[0].body).toMatchObject({ lc_data: { ...place, is_open: true } });
});

test('a gift that was paid for this post has its gifts read anew', async () => {
  const { asked, host, open } = await openFeedScreens(['MomentDetail']);
  await open('MomentDetail', { item: post('p') });
  // The first has another code and the second another post. The third alone fits, and its code
  // comes as a string, which the page must take like the number.
  const outcomes = [
    { code: 1008, post_id: 'p' },
    { code: 1000, post_id: 'other' },
    { code: '1000' as never, post_id: 'p' },
  ];
  for (const outcome of outcomes) act(() => host.push('ACTION_SQUARE_SEND_GIFT_END', outcome));
  await pass();
  expect(asked('/feed/post/gift/list')).toHaveLength(1);
});
