import { act, fireEvent, screen } from '@testing-library/react-native';
import { clipboard } from '@/core/platform/clipboard';
import { imagePicker } from '@/core/platform/imagePicker';
import { popRoute } from '@/core/routing/navigation';
import { DB } from '@/core/storage';
import { Moment } from '@/features/square/state/records';
import { hua, installHost, ok, refusal } from '@/testing';
import { openFeedScreens } from '@/testing/feed';
import { post } from '@/testing/posts';
import { pass, tap, type } from '@/testing/screens';
import { doubleTap } from '@/testing/touches';
import * as entries from '../writing/EntryButtons';

jest.useFakeTimers();
afterEach(() => jest.restoreAllMocks());

const FIELD = '这一刻的想法...';
const SEARCH = '添加话题可以获得更多动态';
const ADD = '/feed/post/add';
const LINK = 'https://youtu.be/abcdefghijk';

async function openComposer(params?: object, host = installHost()) {
  await DB.put('hasShowYoutubeRemmend', 'true');
  await DB.remove('historyHashtags');
  const app = await openFeedScreens(['PushMoment'], {}, host);
  await app.open('PushMoment', params);
  return app;
}
const written = () => screen.getByPlaceholderText(FIELD).props.value;

test.each([
  ['', '发送内容为空'],
  ['   ', '发送内容不能全部为空格'],
])('the text %j is not sent', async (text, toast) => {
  const { asked, toasts } = await openComposer({ moment: 'from a link', shareParams: 'too' });
  type(FIELD, text);
  await tap('发布');
  expect([asked(ADD), toasts()]).toEqual([[], [toast]]);
});

test('the topic picker shows that it loads, that it has failed, and asks again', async () => {
  await DB.remove('historyHashtags');
  const { holdBack, open } = await openFeedScreens(['PushMoment']);
  const hot = holdBack('/feed/subject/list/hot');
  const official = holdBack('/feed/subject/list/official');
  await open('PushMoment');
  await tap('话题');
  expect(screen.getByTestId('loading-face')).toBeTruthy();
  await hot('offline');
  await official('offline');
  await pass(2000);
  await tap('重试');
  await hot(ok({ data: [{ _id: 'a', name: '夜宵' }] }));
  await official(ok([{ _id: 'b', name: '旅行' }]));
  expect(screen.getAllByText(/夜宵|旅行/)).toHaveLength(2);
  expect([screen.queryByText('重试'), screen.queryByTestId('loading-face')]).toEqual([null, null]);
});

test('a post goes out once, can be sent again after any failure, and a late success closes no other screen', async () => {
  await DB.put('updateMomentType', 'personal');
  const { holdBack, asked, toasts, open, routes } = await openComposer({ selectedSubject: '夜宵' });
  const answer = holdBack(ADD);
  type(FIELD, '你好');
  await tap('发布');
  await tap('发布');
  await answer('offline');
  expect(toasts()).toEqual(['发送中...', '当前网络不可用，请联网后重试']);

  await tap('发布');
  await answer(refusal(1004, '登录已过期'));
  await DB.put('LOCATION_DATA', { location: { address: { country: '中国', city: '上海' } }, input: '家' });
  await open('SearchLocation');
  act(() => popRoute());
  await pass();
  expect(screen.getByText('中国·上海·家')).toBeTruthy();
  await tap('发布');
  expect(asked(ADD)).toHaveLength(3);
  expect(asked(ADD)[2].body).toEqual({
    text: '你好',
    apiver: 1,
    pictures: [],
    subjects: [{ name: '夜宵' }],
    showed_to: 2,
    at_user_ids: '',
    lc_data: { location: { address: { country: '中国', city: '上海' } }, input: '家', is_open: true },
  });

  await open('FansList');
  await answer();
  expect(routes()).toEqual(['BottomTabScreen', 'FansList']);
  expect(await DB.get('refreshMoment')).toBe(true);
});

test('an edit keeps what the post has, and its mentions stay out of the next post', async () => {
  const moment = Moment(
    post('p1', {
      showed: { showed_to: 3 },
      at_users: [hua],
      pictures: [{ url: 'u', image_id: 'i', aspect_ratio: 1.5 }],
      outsideInfo: { key: 'k', title: '短片' },
    }),
  );
  const { asked, open } = await openComposer({ moment });
  await tap('发布');
  expect(asked('/feed/post/update')[0].body).toMatchObject({
    post_id: 'p1',
    showed_to: 3,
    at_user_ids: hua.id,
    pictures: moment.pictures,
    outsideInfo: moment.outsideInfo,
  });
  await open('PushMoment');
  expect(screen.getByText('Ta')).toBeTruthy();
});

test('a shared picture that is still being reduced is waited for, and the square is shown after', async () => {
  let reduced = () => {};
  jest.spyOn(imagePicker, 'resize').mockReturnValue(
    new Promise((resolve) => {
      reduced = () => resolve({ path: 'file:/small', width: 300, height: 400 });
    }),
  );
  const host = installHost({
    uploadImageToQiNiu: (_path, _timeout, answer) =>
      answer(null, '{"result":true,"file_url":"u","file_id":"i"}'),
  });
  const shareParams = { share_from: 'room', images: [{ path: 'file:/big' }] };
  const { asked, open, routes } = await openFeedScreens(['PushMoment'], {}, host);
  await open('FansList');
  await open('PushMoment', { isShareToSquare: true, shareParams });
  await tap('发布');
  expect(screen.getByText('正在上传...')).toBeTruthy();

  // There are no tabs here to take the jump.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  reduced();
  await pass(1000);
  expect(asked(ADD)[0].body.pictures).toEqual([{ url: 'u', image_id: 'i', aspect_ratio: '0.75' }]);
  expect(host.sent('ACTION_REPORT_EVENT').map(({ event }) => event)).toEqual([
    'share_to_push_square',
    'share_push_square_success',
  ]);
  expect(routes()).toEqual(['BottomTabScreen']);
});

test('a text that starts out too long can be shortened but not lengthened; a key draws only the field', async () => {
  await openComposer({ shareParams: { text: 'x'.repeat(600) } });
  const drawn = jest.spyOn(entries, 'EntryRow');
  type(FIELD, 'x'.repeat(599));
  type(FIELD, 'x'.repeat(601));
  expect(written()).toHaveLength(599);
  expect(drawn).not.toHaveBeenCalled();
  await tap('话题');
  expect(drawn).toHaveBeenCalled();
});

test('a link whose lookup fails can be pasted again; the anonymous board gets no topics', async () => {
  jest.spyOn(clipboard, 'read').mockResolvedValue(LINK);
  const { holdBack, asked } = await openComposer({ tree_hole: true, selectedSubject: '夜宵' });
  const answer = holdBack('/oembed');
  type(FIELD, LINK);
  await pass();
  await answer('offline');
  type(FIELD, `看 ${LINK}`);
  await pass();
  await answer({ json: { title: '短片' } });
  await tap('发布');
  expect(asked('/feed/tree_hole/add')[0].body).toEqual({
    text: `看 ${LINK}`,
    apiver: 1,
    pictures: [],
    outsideInfo: { title: '短片', key: 'abcdefghijk' },
  });
});

test('a "#" asks for a topic and goes with the pick, also with one too many', async () => {
  const { toasts } = await openComposer({ shareParams: { subjects: ['甲', '乙'] } });
  for (const name of ['丙', '丁']) {
    await pass(2000);
    type(FIELD, '你好#');
    type(SEARCH, name);
    await tap(`#${name}`);
    expect(written()).toBe('你好');
  }
  await pass(1000);
  expect(screen.getAllByText(/^# /).map(({ props }) => props.children)).toEqual(['# 甲', '# 乙', '# 丙']);
  expect(toasts()).toEqual(['话题最多添加3个']);
  expect(await DB.get('historyHashtags')).toEqual([{ name: '丁' }, { name: '丙' }]);
});

test('the search key searches a Latin word, and only the answer for the text in the field counts', async () => {
  const { holdBack, asked } = await openComposer();
  const answer = holdBack('/feed/subject/search');
  const found = (name: string) => ok({ subjects: [{ _id: name, name }] });
  const keywords = () =>
    asked('/feed/subject/search').map(({ url }) => new URL(url).searchParams.get('keyword'));
  const submit = async () => {
    fireEvent(screen.getByPlaceholderText(SEARCH), 'submitEditing');
    await pass();
  };
  await tap('话题');
  type(SEARCH, ' ');
  expect(screen.queryByText('创建新话题')).toBeNull();
  type(SEARCH, 'C++');
  type(SEARCH, 'go');
  await submit();
  await submit();
  expect(keywords()).toEqual(['C++', 'go']);

  await answer(found('C++'));
  expect(screen.queryByText('#C++')).toBeNull();
  await answer(found('go'));
  expect(screen.queryByText('创建新话题')).toBeNull();
  type(SEARCH, 'goal');
  expect(screen.getByText('创建新话题')).toBeTruthy();

  await submit();
  await answer('offline');
  await submit();
  expect(keywords()).toEqual(['C++', 'go', 'goal', 'goal']);
});

test('a double tap takes one picture away', async () => {
  const pictures = ['1', '2'].map((id) => ({ url: `u${id}`, image_id: id }));
  await openComposer({ moment: Moment(post('p1', { pictures })) });
  await doubleTap(() => screen.getAllByLabelText('删除图片')[0]!);
  expect(screen.queryAllByLabelText('删除图片')).toHaveLength(1);
});
