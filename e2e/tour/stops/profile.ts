import type { Device } from '../../support/device';
import { tapHeaderButton } from '../../support/gestures';
import { people, scrollTo } from '../../support/profiles';
import type { Stop } from '../stop';

const full = ['full'] as const;
const light = { PROFILE_MODE: { mode: 'light' } };

const profileOf = (userId: string, name: string, after?: (device: Device) => Promise<unknown>): Stop => ({
  route: 'PersonalInfo',
  params: { userId, with_mg_ranks: true },
  name,
  after,
  faces: full,
});

const choose = (option: string, shown: string) => async (device: Device) => {
  await device.text('发私信').waitFor();
  await tapHeaderButton(device);
  await device.text(option).click();
  await device.text(shown).waitFor();
};

async function unfoldRecord(device: Device) {
  await device.text(/的战绩:共/).click();
  await scrollTo(device, '小游戏战绩');
}

async function showGifts(device: Device) {
  await device.text('小红花').waitFor();
  await scrollTo(device, '小红花');
}

export default [
  { tab: 'Me' },
  { tab: 'Me', name: 'MeRecord', after: unfoldRecord, faces: full },
  { tab: 'Me', name: 'MeRows', after: (device) => scrollTo(device, '系统设置'), faces: full },
  { tab: 'Me', name: 'SharePrompt', after: ({ text }) => text('分享给好友').click(), faces: full },
  {
    route: 'Me',
    name: 'MePage',
    account: 'single',
    home: 'tabbed',
    stored: { ON_FINISH_GUIDE_STYLE: { finished: true } },
    faces: full,
  },

  { route: 'PersonalInfo', params: { userId: people.friend } },
  profileOf(people.self, 'OwnProfile'),
  profileOf(people.stranger, 'ProfileRecord', unfoldRecord),
  profileOf(people.friend, 'ProfileGifts', showGifts),
  { ...profileOf(people.stranger, 'LightProfile'), stored: light },
  { ...profileOf(people.friend, 'LightProfileRecord', unfoldRecord), stored: light },
  profileOf(people.banned, 'BannedProfile'),
  profileOf(people.blocksEverybody, 'BlockedProfile'),
  profileOf(people.asksToBeFriends, 'FriendRequest', ({ text }) => text('通过好友申请').click()),
  profileOf(people.friend, 'Remark', choose('修改备注', '确认备注')),
  { ...profileOf(people.friend, 'ReportUser', choose('举报', '广告骚扰')), faces: ['full', 'odd'] },

  { route: 'EditUserInfo', faces: full },
  { route: 'EditUserInfo', name: 'EditWithPhotos', account: 'heavy', faces: full },
  { route: 'AvatarHistory' },
  { route: 'PhotoWall', account: 'heavy', faces: full },
] satisfies Stop[];
