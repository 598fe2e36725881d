import type { Device } from '../../support/device';
import type { Stop } from '../stop';

const full = ['full'] as const;
const guideSeen = { ON_FINISH_GUIDE_STYLE: { finished: true } };
const starry = { LOCAL_THEME_V2: { theme: 'starry', version: 1, theme_lv: 0 } };

/** The home has loaded before a face's conditions begin: only a new start meets them. */
async function restart({ page }: Device) {
  await page.reload();
  await page.getByTestId('tab-Home').waitFor();
}

const scrollTo = (title: string) => async (device: Device) => {
  await device.page.getByTestId('hot-room').first().waitFor();
  await device.text(title).evaluate((element) => element.scrollIntoView());
};

const tap = (words: string) => (device: Device) => device.text(words).click();

const guideStep = (step: number) => async (device: Device) => {
  for (let taps = 0; taps < step; taps++) await device.text('我知道了').click();
  await device.text('我知道了').waitFor();
};

export default [
  { tab: 'HomeMenu', after: restart },
  { name: 'MenuLower', tab: 'HomeMenu', after: scrollTo('vu特色'), faces: full },
  { name: 'MenuThemed', tab: 'HomeMenu', stored: starry, faces: full },
  {
    name: 'MenuTourist',
    tab: 'HomeMenu',
    account: 'tourist',
    stored: { SIGNED_ON_DEVICE_ID: 'earlier', NOT_FIRST_TIME_INSTALLATION: { isFirst: false } },
    faces: full,
  },
  { name: 'GameCentre', tab: 'HomeMenu', after: tap('游戏中心'), faces: full },
  {
    name: 'GameCentrePool',
    tab: 'HomeMenu',
    async before(device) {
      await device.trouble({ path: '/config', code: 1000, data: { open_sud_match: true } });
      await restart(device);
    },
    after: tap('游戏中心'),
    faces: full,
  },
  { name: 'FunGamesModal', tab: 'HomeMenu', before: tap('游戏中心'), after: tap('你画我猜'), faces: full },
  {
    name: 'TaskButtons',
    tab: 'HomeMenu',
    account: 'new',
    stored: { NEW_GUIDE100002: true },
    async before(device) {
      await device.trouble({
        path: '/activity/operator',
        code: 1000,
        data: { status: true, awarding: true },
      });
      await restart(device);
      await device.labelled('回归奖励').waitFor();
    },
    faces: full,
  },
  { tab: 'Home', home: 'classic', after: restart },
  { name: 'ClassicLower', tab: 'Home', home: 'classic', after: scrollTo('去广场'), faces: full },
  {
    name: 'AnnouncementDialog',
    tab: 'Home',
    home: 'classic',
    before: ({ page }) => page.getByTestId('new-announcements').waitFor(),
    after: tap('公告'),
    faces: full,
  },
  {
    name: 'AnnouncementText',
    tab: 'Home',
    home: 'classic',
    async before(device) {
      const docs = [
        { custom_style: { title: '社区公约更新', message: '对局中请友善发言，不场外、不贴脸。' } },
      ];
      await device.trouble({ path: '/announcement/list', code: 1000, data: { version: 4, docs } });
      await restart(device);
      await device.page.getByTestId('new-announcements').waitFor();
    },
    after: tap('公告'),
    faces: full,
  },
  { tab: 'HomeV2', home: 'tabbed', stored: guideSeen, after: restart },
  { name: 'TabbedThemed', tab: 'HomeV2', home: 'tabbed', stored: { ...guideSeen, ...starry }, faces: full },
  {
    name: 'TabbedThemedLower',
    tab: 'HomeV2',
    home: 'tabbed',
    stored: { ...guideSeen, ...starry },
    after: scrollTo('好友在线'),
    faces: full,
  },
  ...[0, 1, 2].map(
    (step): Stop => ({
      name: `Guide${step + 1}`,
      tab: 'HomeV2',
      home: 'tabbed',
      after: guideStep(step),
      faces: full,
    }),
  ),
  { tab: 'HomeGame', home: 'tabbed', stored: guideSeen, faces: full },
  {
    name: 'ElfGamesModal',
    tab: 'HomeGame',
    home: 'tabbed',
    stored: guideSeen,
    after: tap('方块精灵'),
    faces: full,
  },
] satisfies Stop[];
