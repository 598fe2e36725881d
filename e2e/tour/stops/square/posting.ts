import type { Device } from '../../../support/device';
import { choosePictures, posts, tabOfPost } from '../../../support/posts';
import { worded } from '../../../support/worded';
import type { Stop } from '../../stop';

const faces = ['full'] as const;
const stored = { hasShowYoutubeRemmend: true };

const detail = (name: string, postId: string, after?: Stop['after']): Stop => ({
  name: `MomentDetail-${name}`,
  route: 'MomentDetail',
  params: { postId },
  after,
  faces,
});
const openTab = (name: string) => (device: Device) => tabOfPost(device, name).click();

async function writePost(device: Device) {
  const { page, text, labelled } = device;
  await page.getByPlaceholder(worded('这一刻的想法...')).fill('今晚的房间太热闹了，明天继续！');
  await labelled('添加图片').click();
  await choosePictures(device, '从相册选择', [
    'profile/solo_sing',
    'profile/hig_rocket',
    'ico_family_default',
  ]);
  await text('家族').click();
  await text('话题').click();
  await text(/^#\S+/).click();
  await text('添加话题').waitFor({ state: 'hidden' });
}

async function openDisc({ labelled }: Device) {
  await labelled('播放').click();
  await labelled('音乐播放器').click();
  await labelled('暂停播放').waitFor();
}

export default [
  { route: 'MomentDetail', params: { postId: posts.withPictures } },
  detail('anonymous', posts.anonymous),
  { ...detail('likes', posts.ownSong, openTab('赞')), faces: ['full', 'odd'] },
  { ...detail('gifts', posts.ownSong, openTab('礼物')), faces: ['full', 'odd'] },
  detail('works', posts.ownSong, openTab('作品')),
  { ...detail('listeners', posts.ownSong, openTab('听过')), faces: ['full', 'odd'] },
  {
    ...detail('withoutVip', posts.song, openTab('听过')),
    account: 'tourist',
    stored: { SIGNED_ON_DEVICE_ID: 'earlier', NOT_FIRST_TIME_INSTALLATION: { isFirst: false } },
  },
  detail('disc', posts.song, openDisc),
  detail('privateSong', posts.ownPrivateSong),
  detail('editSong', posts.ownPrivateSong, ({ text }) => text('编辑歌曲说明').click()),
  detail('publishSong', posts.ownPrivateSong, ({ text }) => text('发布到广场').click()),

  { route: 'PushMoment', stored, faces, after: writePost },
  {
    name: 'PushMoment-linkHint',
    route: 'PushMoment',
    faces,
    after: ({ text }) => text('【提示】').waitFor(),
  },
  { name: 'PushMoment-anonymous', route: 'PushMoment', params: { tree_hole: true }, faces },
  { name: 'PushMoment-topics', route: 'PushMoment', stored, after: ({ text }) => text('话题').click() },
  {
    route: 'PushVideo',
    params: { video_type: 1, video_path: '/video/1.mp4', cover_path: 'img/photo/video-720x1280.svg' },
    faces,
  },
  { name: 'PushVideo-link', route: 'PushVideo', params: { video_type: 2 }, faces },
] satisfies Stop[];
