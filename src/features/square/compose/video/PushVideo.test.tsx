import { act, screen } from '@testing-library/react-native';
import type { HostCallback } from '@/core/platform/hostTypes';
import { popRoute } from '@/core/routing/navigation';
import { installHost, ming, refusal } from '@/testing';
import { openFeedScreens } from '@/testing/feed';
import { pass, tap, type } from '@/testing/screens';
import { CachedImage } from '@/ui/pictures/CachedImage';

jest.useFakeTimers();

const ADD = '/feed/post/video_add';
const local = { video_type: 1, video_path: 'file:/v.mp4', cover_path: 'file:/c.jpg' };

async function openVideoComposer(params: object) {
  const uploads: HostCallback[] = [];
  const keep = (_file: string, _timeout: unknown, answer: HostCallback) => void uploads.push(answer);
  const app = await openFeedScreens(
    ['PushVideo'],
    {},
    installHost({ uploadImageToQiNiu: keep, uploadVideoToQiNiu: keep }),
  );
  await app.open('PushVideo', params);
  return {
    ...app,
    uploads,
    isLoading: () => app.store.getState().loading.count > 0,
    async uploaded(file_url?: string) {
      uploads.at(-1)!(null, JSON.stringify({ file_url }));
      await pass();
    },
  };
}

const byLink = { ...local, video_type: '1' };

test.each([{}, { video_type: '7' }, { ...local, cover_path: '' }, byLink])(
  '%j closes the page',
  async (params) => {
    const { routes, toasts } = await openVideoComposer(params);
    expect([routes(), toasts()]).toEqual([['BottomTabScreen'], ['参数错误']]);
  },
);

test('the cover shows that the host names by a bare path', async () => {
  await openVideoComposer({ ...local, cover_path: '/cache/c.jpg' });
  expect(screen.UNSAFE_getByType(CachedImage).props.source).toEqual({ uri: 'file:///cache/c.jpg' });
});

test('after each failure, publishing goes on with the first piece that is missing', async () => {
  const { uploads, uploaded, holdBack, asked, toasts, routes, isLoading } = await openVideoComposer(local);
  const answer = holdBack(ADD);
  await tap('发布视频');
  await uploaded('cover');
  await uploaded();
  expect(isLoading()).toBe(false);
  await tap('发布视频');
  await uploaded('video');
  await answer(refusal(2000, '稍后再试'));
  await tap('发布视频');
  await answer();

  expect(uploads).toHaveLength(3);
  expect(asked(ADD)[1].body).toEqual({
    poster_uid: ming.uid,
    text: '',
    subjects: [],
    at_user_ids: '',
    video: { video_type: 1, url: 'video', cover_url: 'cover', cover_aspect_ratio: 0.75 },
  });
  expect(toasts()).toEqual(['上传失败，请稍后重试', '稍后再试', '视频发布成功，审核通过后将发布到社区']);
  expect([routes(), isLoading()]).toEqual([['BottomTabScreen'], false]);
});

test('leaving during the uploads drops the post and the spinner', async () => {
  const { uploads, uploaded, asked, isLoading } = await openVideoComposer(local);
  await tap('发布视频');
  expect(isLoading()).toBe(true);
  act(() => popRoute());
  await pass(1000);
  expect(isLoading()).toBe(false);
  await uploaded('cover');
  expect([uploads.length, asked(ADD)]).toEqual([1, []]);
});

test('a failed lookup of a link is told, and a slow one posts once', async () => {
  const { holdBack, asked, toasts } = await openVideoComposer({ video_type: 2 });
  const answer = holdBack('/oembed');
  type('复制youtube链接到这里，即可发布', ' https://youtu.be/abcdefghijk ');
  await tap('发布视频');
  await answer('offline');
  expect(toasts()).toEqual(['请求出错']);

  await tap('发布视频');
  await tap('发布视频');
  await answer({ json: { thumbnail_url: 'cover' } });
  await answer({ json: { thumbnail_url: 'cover' } });
  expect(asked(ADD).map(({ body }) => body.video)).toEqual([
    {
      video_type: 2,
      url: 'https://youtu.be/abcdefghijk',
      cover_url: 'cover',
      cover_aspect_ratio: 0.75,
      video_id: 'abcdefghijk',
    },
  ]);
});
