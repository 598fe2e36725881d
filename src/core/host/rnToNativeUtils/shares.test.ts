import { PixelRatio } from 'react-native';
import { simpleApi } from '@/core/api/simpleApi';
import { installHost, type RecordingHost, setPlatform } from '@/testing';
import { rnStartCommentShare, rnSubjectShare } from '.';

const host = simpleApi.getHost();
const poster = { user_id: 'u2', name: '阿花', image: 'https://img.own.example/hua.png' };

beforeAll(() => jest.useFakeTimers());
beforeEach(() => {
  setPlatform('android');
  jest.advanceTimersByTime(1001); // so that a share is no repeated tap
});

const shared = ({ calls }: RecordingHost) => JSON.parse(calls[0].args[0]);

it.each([
  [
    'a text without words',
    { _id: 'p1', feed_type: 1, text: '', poster: { ...poster, image: '' } },
    { title: '阿花更新了个人动态', message: 'Lunvaleapp，身边最有意思的人都在玩' },
  ],
  [
    'a text of two lines with a picture',
    { _id: 'p1', feed_type: 1, text: '早\n安', pictures: [{ url: 'https://x.example/1.png' }], poster },
    { message: '早 安', image: 'https://x.example/1.png' },
  ],
  [
    'a song',
    { _id: 'p1', feed_type: 2, audios: [{ song_name: '晴天' }], poster },
    {
      title: '《晴天》-阿花',
      image: expect.stringMatching(/^https:\/\/img\.own\.example\/hua\.png\?.*180x180/),
    },
  ],
  ['a text that is a number', { _id: 'p1', feed_type: 1, text: 2026 as never }, { message: '2026' }],
  ['a song of nobody', { _id: 'p1', feed_type: 2, audios: [{ song_name: '晴天' }] }, { title: '《晴天》-' }],
])('shares %s', (_title, item, expected) => {
  const device = installHost();
  rnStartCommentShare({ item }, 'qq');
  expect(shared(device)).toMatchObject({
    share_source: 'from_square',
    share_channel: 'qq',
    url: `${host}/share/feed?post_id=p1&action=enterSquare&type=1&needLogin=true&square_type=momentDetail&postId=p1`,
    ...expected,
  });
});

it('reports a shared video twice, also when the tap was a repeated one', () => {
  const device = installHost();
  const post = { item: { _id: 'p1', feed_type: 3, poster, subjects: [{ name: '晚霞' }] } };
  rnStartCommentShare(post, 'qq');
  rnStartCommentShare(post, 'qq');
  expect(device.calls).toHaveLength(1);
  expect(shared(device).url).toBe(
    `${host}/hl/actions/video_share?post_id=p1&action=openSquareVideo&type=1&needLogin=true`,
  );
  expect(device.sent('ACTION_REPORT_EVENT').slice(0, 2)).toEqual([
    { event: 'videoShare', properties: { post_id: 'p1', app_square: '广场' } },
    {
      event: 'feed_action',
      properties: {
        action: 'share',
        post_id: 'p1',
        poster_id: 'u2',
        subject_ids: ['晚霞'],
        is_first_create: false,
      },
    },
  ]);
  expect(device.sent('ACTION_REPORT_EVENT')).toHaveLength(4);
});

it.each([
  ['android', 200, 2],
  ['ios', 200, 1],
  ['android', 5000, 0],
] as const)('on %s, a cell %d high is measured in units of %d', (platform, height, factor) => {
  setPlatform(platform);
  jest.spyOn(PixelRatio, 'getPixelSizeForLayoutSize').mockImplementation((units) => units * 2);
  const device = installHost();
  rnStartCommentShare({}, 'line', { pageX: 1, pageY: 2, width: 3, height });
  expect(shared(device).measure_data).toEqual(
    factor ? { pageX: factor, pageY: 2 * factor, width: 3 * factor, height: height * factor } : undefined,
  );
});

it('shares a topic whose texts are numbers', () => {
  const device = installHost();
  rnSubjectShare({ id: 7, name: 2024 as never, desc_short: 2025 as never }, 'line');
  const url = expect.stringMatching(/&subject=2024$/);
  expect(shared(device)).toMatchObject({ title: '2024', message: '2025', url });
});

it('keeps what a user wrote into a topic name out of the link', () => {
  const device = installHost();
  rnSubjectShare({ id: 7, name: '周末 R&B&action=x', desc_short: '来聊' }, 'line');
  expect(shared(device)).toMatchObject({
    title: '周末 R&B&action=x',
    message: '来聊',
    url: `${host}/share/topic?topic_id=7&action=openRNPage&type=1&needLogin=true&pageName=MomentCommonList&momentType=subject&subject=周末 R%26B%26action%3Dx`,
  });
});
