import { waitForEra } from '../../support/activities';
import type { Device } from '../../support/device';
import type { Stop } from '../stop';

const lobby = {
  route: 'XiuXianHome',
  stored: { XIU_XIAN_VIDEO_GUIDE: '"showed"' },
  before: waitForEra,
  faces: ['full'],
} as const;

const openNews =
  (key: string) =>
  async ({ page, labelled }: Device) => {
    await page.getByTestId('news-row').first().waitFor();
    await labelled('展开').click();
    await labelled('收起').waitFor();
    if (key) await page.getByTestId(`news-${key}`).nth(1).click();
  };

export default [
  { ...lobby, faces: ['full', 'odd', 'failed'] },
  { ...lobby, name: 'XiuXianHome-signUp', account: 'single' },
  { ...lobby, name: 'XiuXianHome-beforeOpening', account: 'heavy' },
  { ...lobby, name: 'XiuXianHome-news', after: openNews('') },
  { ...lobby, name: 'XiuXianGuideModal', after: ({ text }) => text('介绍').click() },
  { ...lobby, name: 'achievements', after: ({ labelled }) => labelled('成就').click() },
  { ...lobby, name: 'fellow', after: ({ page }) => page.getByTestId('fellow').first().click() },
  { ...lobby, name: 'technique', after: openNews('gongfa_info') },
  { ...lobby, name: 'artifact', after: openNews('refiner_info') },
  { ...lobby, name: 'rewardRules', after: ({ text }) => text(/^奖励倍数/).click() },
  { ...lobby, name: 'cities', after: ({ labelled }) => labelled('城池').click() },
  { route: 'WorldBattleRooms' },
] satisfies Stop[];
