import type { Device } from '../../support/device';
import { turnTo } from '../../support/lists';
import { worded } from '../../support/worded';
import type { Stop } from '../stop';

const chats = (device: Device) => turnTo(device, '消息');
const friends = (device: Device) => turnTo(device, '好友');
const full = ['full'] as const;

/** These pages show what the tab has downloaded. */
async function download(device: Device) {
  await device.tab('MainMessage');
  await friends(device);
  await device.page.getByTestId('friend-row').nth(8).waitFor();
  await chats(device);
  await device.text('活动小助手').waitFor();
}

export default [
  { tab: 'MainMessage', name: 'Conversations', after: chats },
  { tab: 'MainMessage', name: 'Contacts', after: friends },
  {
    tab: 'MainMessage',
    name: 'NotifyModal',
    stored: { standInNotifications: 'off' },
    faces: full,
    after: ({ text }) => text('以后再说').waitFor(),
  },
  {
    tab: 'MainMessage',
    name: 'Banners',
    before: ({ trouble }) => trouble({ path: '/user/group/info', code: 1000, data: {} }),
    stored: { standInNotifications: 'off', NOTIFY_SETTINGS_DATA: { showModalTime: Date.now() } },
    faces: full,
    after: chats,
  },
  {
    tab: 'MainMessage',
    name: 'Feedback',
    faces: full,
    after: async (device) => {
      await chats(device);
      await device.text('用户反馈').click();
    },
  },
  { route: 'NewFriend' },
  { route: 'DeleteAllContact', before: download, faces: full },
  { route: 'DeleteAllMessage', before: download, faces: full },
  {
    route: 'SearchLocalFriend',
    before: download,
    faces: full,
    after: ({ page }) => page.getByPlaceholder(worded('搜索好友昵称/备注/ID')).fill('100'),
  },
  { route: 'Message', before: download, faces: full },
  { route: 'MessagePage', faces: ['full', 'failed'] },
  { route: 'MessagePage', name: 'MessagePageFriends', before: download, after: friends, faces: full },
] satisfies Stop[];
