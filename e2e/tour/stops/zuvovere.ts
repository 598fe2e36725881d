import type { Device } from '../../support/device';
import type { Stop } from '../stop';

const full = ['full'] as const;
const skipped = { SKIP_ROBOT_TUTORIAL_ROOM: { skip: true } };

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
  lobby('LobbyQuickGame', ['快速游戏'], { faces: full, account: 'new', stored: skipped }),
  lobby('LobbyWatch', ['观 战'], {}),
  lobby('LobbyTutorial', [], { faces: full, account: 'new' }),
  lobby('LobbyExam', ['新手点我'], { faces: full, account: 'tourist' }),
  lobby('LobbyGate', ['9人屠边局'], { faces: full, account: 'tourist' }),
  lobby('LobbyVideoGuide', ['快速游戏', '6人猎人局']),
  lobby('LobbyCreate', ['创建', '设置游戏模式', '进阶场', '设置游戏玩法']),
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
