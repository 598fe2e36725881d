import type { Device } from '../../../support/device';
import { turnTo } from '../../../support/lists';
import { findPost, withServerTabs } from '../../../support/square';
import { worded } from '../../../support/worded';
import type { Stop } from '../../stop';

const square = { tab: 'Square', ...withServerTabs } as const;
const full = { ...square, faces: ['full'] } as const;

const tab = (name: string, title: string, faces?: Stop['faces']): Stop => ({
  ...square,
  name,
  faces,
  before: async (device) => {
    await device.tab('Square');
    await device.text('话题').waitFor();
  },
  after: (device) => turnTo(device, title),
});

const openMenu = async (device: Device) =>
  (await findPost(device, '【公告】')).getByLabel(worded('更多操作')).click();

async function openRecruitment(device: Device, button: string) {
  await turnTo(device, '活动');
  await device.text(button).click();
}

export default [
  square,
  { route: 'Square', name: 'SquareByLink', faces: ['full'] },
  tab('SquareRecommend', '推荐', ['full', 'odd']),
  tab('SquareFollow', '关注', ['full', 'empty']),
  tab('SquareTopics', '话题'),
  tab('SquareSongs', '好声音', ['full', 'empty']),
  tab('SquareVideos', '视频', ['full']),
  tab('SquareTreeHole', '树洞', ['full', 'odd']),
  tab('SquareActivities', '活动'),
  {
    ...full,
    name: 'SquareCards',
    after: async (device) => {
      await (await findPost(device, '我们家族招新啦')).getByText('云上人家').click();
      await (await findPost(device, '房间开着')).getByText(worded(/戏说房间/)).click();
    },
  },
  { ...full, name: 'SquareAnniversary', after: (device) => findPost(device, '在一起一千天啦') },
  { ...full, name: 'SquareMenu', after: openMenu },
  {
    ...full,
    name: 'SquarePublish',
    after: ({ labelled }) => labelled('id_button_square_push_moment').click(),
  },
  { ...full, name: 'SquareSignUp', after: (device) => openRecruitment(device, '报名招募') },
  { ...full, name: 'SquareApplicants', after: (device) => openRecruitment(device, '查看招募') },
] satisfies Stop[];
