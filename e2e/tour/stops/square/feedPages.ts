import type { Device } from '../../../support/device';
import { busyComment, hotPost, hotTopic } from '../../../support/feedSamples';
import { choosePictures } from '../../../support/posts';
import { worded } from '../../../support/worded';
import type { Stop } from '../../stop';

const full = ['full'] as const;
const fullAndEmpty = ['full', 'empty'] as const;
const administrator = { ADMINISTRATOR_CONFIG: { administrator: true } };
const users = [
  { id: 'a', name: '小月亮', image: '/img/avatar/a.svg' },
  { id: 'b', name: '爱唱歌的猫', image: '' },
];

/** Looks its parameters up while the service is sound. */
function openWith(route: Parameters<Device['open']>[0], paramsOf: (device: Device) => Promise<object>) {
  let params: object;
  return {
    before: async (device: Device) => {
      params = await paramsOf(device);
    },
    reach: (device: Device) => device.open(route, params),
  };
}

const topic = () =>
  openWith('MomentCommonList', async (device) => ({
    momentType: 'subject',
    subject: await hotTopic(device),
  }));
const stranger = () =>
  openWith('Moment', async (device) => ({ identity: 3, user_id: (await hotPost(device)).poster.user_id }));

const choose =
  (operation: string) =>
  async ({ labelled, text }: Device) => {
    await labelled('更多操作').click();
    await text(operation).click();
    await text(operation === '举报' ? '违规内容' : '是否显示置顶').waitFor();
  };

export default [
  { route: 'Moment', params: { identity: 1 } },
  { route: 'Moment', name: 'Album', params: { identity: 1, isAudio: true }, faces: fullAndEmpty },
  { route: 'Moment', name: 'StrangersPage', ...stranger(), faces: ['full', 'odd'] },
  { route: 'Moment', name: 'ReportDialog', ...stranger(), after: choose('举报'), faces: full },
  {
    route: 'UpdateCoverImage',
    params: {
      feedType: null,
      use_sys: true,
      defaultBgImgs: '/img/photo/pagecover-750x560.svg',
      userBgImgs: '',
    },
    faces: full,
  },
  {
    route: 'UpdateCoverImage',
    name: 'CropView',
    params: { feedType: null, use_sys: true, defaultBgImgs: '', userBgImgs: '' },
    after: async (device) => {
      await device.labelled('自定义封面').click();
      await choosePictures(device, '从相册选择', ['profile/clocktower']);
      await device.page.getByTestId('crop-frame').waitFor();
    },
    faces: full,
  },
  { route: 'MomentCommonList', name: 'Topic', ...topic() },
  {
    route: 'MomentCommonList',
    name: 'PinDialog',
    stored: administrator,
    ...topic(),
    after: choose('(管)置顶'),
    faces: full,
  },
  {
    route: 'MomentCommonList',
    name: 'Favourites',
    params: { momentType: 'favorite', title: '我的收藏' },
    faces: ['empty'],
  },
  {
    route: 'MomentCommonList',
    name: 'Hot',
    params: { momentType: 'hot', title: '热门' },
    faces: ['full', 'odd'],
  },
  {
    route: 'MomentReply',
    ...openWith('MomentReply', async (device) => ({ item: await busyComment(device) })),
  },
  { route: 'SquareMessage', faces: ['full', 'odd', 'failed'] },
  { route: 'SquareMessageLike', faces: fullAndEmpty },
  { route: 'SquareMessageReply', faces: ['full', 'odd', 'failed'] },
  { route: 'SquareMessageAt', faces: full },
  { route: 'SubjectList' },
  { route: 'SubjectSubscribeList', faces: fullAndEmpty },
  { route: 'SelectSubject', faces: ['full', 'odd', 'failed'] },
  {
    route: 'SearchSubject',
    after: ({ page }) => page.getByPlaceholder(worded('搜索话题')).fill('今天'),
    faces: fullAndEmpty,
  },
  { route: 'CustomSubject', faces: full },
  { route: 'Remind', after: ({ page }) => page.getByRole('checkbox').nth(2).click(), faces: full },
  {
    route: 'SearchRemind',
    before: async ({ open, page }) => {
      await open('Remind');
      await page.getByRole('checkbox').first().waitFor();
    },
    after: ({ page }) => page.getByPlaceholder(worded('搜索@好友昵称或备注')).fill('小'),
    faces: full,
  },
  { route: 'MomentRemind', params: { users }, faces: full },
  { route: 'ConcernList', faces: ['full', 'odd'] },
  { route: 'FansList' },
  { route: 'MoreFollow', faces: ['full', 'odd'] },
  { route: 'NewUserRecommend', faces: ['full', 'odd', 'failed'] },
  { route: 'FMFollowList', faces: fullAndEmpty },
  { route: 'UploadMusic', faces: full },
  {
    route: 'SquareHtml',
    ...openWith('SquareHtml', async ({ address }) => ({ url: `${address}/aggrement` })),
    faces: full,
  },
] satisfies Stop[];
