import type { Device } from '../../support/device';
import { closeTaskPage } from '../../support/signIn';
import { worded } from '../../support/worded';
import type { Stop } from '../stop';

const full = ['full'] as const;
/** One who has been here before, so that no prompt of the home covers the lobby. */
const tourist = {
  faces: full,
  account: 'tourist',
  stored: { NOT_FIRST_TIME_INSTALLATION: { isFirst: false }, SIGNED_ON_DEVICE_ID: 'x' },
} as const;

/** The lobby after taps on these texts, or on what has them as its label. */
const lobby = (name: string, taps: string[], more: Omit<Stop, 'route'> = { faces: full }): Stop => ({
  route: 'ZuvovereHome',
  name,
  async after({ text, labelled }: Device) {
    for (const tap of taps) await text(tap).or(labelled(tap)).first().click();
  },
  ...more,
});

const helpPages = ['VIDEO', 'RULE', 'ROLES', 'NEWBIE', 'RECREATION', 'VOCABULARY'];

export default [
  { route: 'ZuvovereHome' },
  {
    route: 'ZuvovereHome',
    name: 'LobbyRooms',
    faces: full,
    after: ({ page }) => page.locator('[data-testid^="recommendHouseItem-"]').nth(5).scrollIntoViewIfNeeded(),
  },
  lobby('LobbyQuickGame', ['快速游戏'], tourist),
  lobby('LobbyWatch', ['观 战'], {}),
  lobby('LobbyTutorial', [], { faces: full, account: 'new', before: ({ page }) => closeTaskPage(page) }),
  lobby('LobbyExam', ['新手点我'], tourist),
  lobby('LobbyGate', ['9人屠边局'], tourist),
  lobby('LobbyVideoGuide', ['快速游戏', '6人猎人局']),
  {
    route: 'ZuvovereHome',
    name: 'LobbyCreate',
    faces: full,
    async after({ text, labelled, page }) {
      await text('创建').click();
      await labelled('设置游戏模式').click();
      await page.getByRole('menuitem', { name: worded('进阶场') }).click();
      await labelled('设置游戏玩法').click();
    },
  },
  lobby('LobbySearch', ['搜索']),
  lobby('LobbyWolfKing', ['狼王争霸赛', '9人局']),
  { route: 'ZuvovereGameBoard', params: { type: 'entertainment' }, faces: ['full', 'failed'] },
  { route: 'JudgeSound', faces: full },
  { route: 'ZuvovereHelp', faces: full },
  ...helpPages.map(
    (page): Stop => ({
      route: 'ZuvovereHelp',
      name: `Help_${page}`,
      params: { type: `HELP_TYPE_${page}` },
      faces: full,
    }),
  ),
] satisfies Stop[];
