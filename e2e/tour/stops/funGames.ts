import type { Device } from '../../support/device';
import { takeABreath } from '../../support/waiting';
import type { Stop } from '../stop';

const full = ['full'] as const;

/** Taps on these texts, or on what has them as its label. */
const taps =
  (...names: string[]) =>
  async ({ text, labelled, page }: Device) => {
    for (const name of names) {
      await takeABreath(page);
      await text(name).or(labelled(name)).first().click();
    }
  };

export default [
  { route: 'HigHomePage' },
  { route: 'HigHomePage', name: 'MoreGames', account: 'single', faces: full, after: taps('更多游戏 >') },
  { route: 'HigHomePage', name: 'GameRoomFilter', faces: full, after: taps('全部对局') },
  { route: 'Championship', faces: ['full', 'odd', 'failed'] },
  {
    route: 'Championship',
    name: 'ChampionshipApply',
    params: { participate: 'true' },
    account: 'single',
    stored: { CHAMPIONSHIPS_RULE_VIEWED: { first: false } },
    faces: full,
    after: ({ text }) => text('报名').waitFor(),
  },
  { route: 'ChampionshipRule', faces: full },
  { route: 'ChampionshipRule', name: 'ChampionshipLevels', params: { scrollBottom: true }, faces: full },
  { route: 'ChampionshipWatchOthers', faces: ['full', 'empty'] },
  { route: 'TicketsList', faces: ['full', 'odd', 'failed'] },
  { route: 'ChampionshipRecord' },
  { route: 'FlyingChess', faces: full },
  { route: 'FlyingChess', name: 'FlyingChessCreate', faces: full, after: taps('创建房间', '四人局') },
  { route: 'FlyingChessList' },
  { route: 'WordTypes', faces: full },
  { route: 'WordUpload', faces: full },
  {
    route: 'WordTypes',
    name: 'WordCategories',
    faces: ['full', 'odd'],
    after: taps('你画我猜-词库', '词汇分类'),
  },
  { route: 'RocketHistory', faces: ['full', 'odd', 'failed'] },
  { route: 'VexorBattlePage' },
  {
    route: 'VexorBattlePage',
    name: 'VexorSearch',
    faces: ['full', 'odd'],
    after: taps('组队召集', '查找房间'),
  },
] satisfies Stop[];
