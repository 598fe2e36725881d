import { turnTo } from '../../support/lists';
import { openPlanet, planets } from '../../support/planets';
import type { Stop } from '../stop';

const planetStop = (name: string, planet: string, explores = false): Stop => ({
  route: 'UniversePage',
  name,
  faces: ['full'],
  async after(device) {
    await openPlanet(device, planet);
    if (!explores) return;
    await device.text('探索宝藏').click();
    await device.text('确认').click({ trial: true });
  },
});

const cardStop = (name: string, friend: number, button: string): Stop => ({
  route: 'BirthdayWishes',
  name,
  faces: ['full'],
  async after({ page, text }) {
    await page.getByTestId('birthday-reminders').getByRole('radio').nth(friend).click();
    await text(button).click();
  },
});

export default [
  { route: 'BirthdayShop', name: 'BirthdayShopGift' },
  {
    route: 'BirthdayShop',
    faces: ['full'],
    async after({ text }) {
      await text('生日头像框').waitFor();
      if (await text('收下礼物').isVisible()) await text('收下礼物').click();
      await text('宠物皇冠').click();
    },
  },
  { route: 'BirthdayShop', name: 'BirthdayShopEnded', params: { discount_id: 'ended' }, faces: ['full'] },
  { route: 'BirthdayWishes' },
  cardStop('BirthdayCards', 0, '送上祝福'),
  cardStop('BirthdayDelivery', 2, '查看赠送时间'),
  { route: 'BirthdayWishesHistory' },
  { route: 'BirthdayRoomApply', faces: ['full', 'odd', 'failed'] },
  {
    route: 'BirthdayRoomApply',
    name: 'BirthdayRoomNumber',
    faces: ['full'],
    after: ({ text }) => text('立即申请').click(),
  },
  { route: 'UniversePage' },
  planetStop('Planet', planets.superReward),
  planetStop('PlanetOfTwo', planets.twoOwnersAndReward),
  planetStop('PlanetReward', planets.twoOwnersAndReward, true),
  planetStop('PlanetSuperReward', planets.superReward, true),
  planetStop('PlanetNoReward', planets.own, true),
  { route: 'PlanetHistory', faces: ['full', 'odd', 'failed'] },
  {
    route: 'PlanetHistory',
    name: 'PlanetHistoryOwn',
    faces: ['full', 'empty'],
    after: (device) => turnTo(device, '我的占领记录'),
  },
  { route: 'PlanetApplyHistory' },
  { route: 'GiftsRank' },
  {
    route: 'GiftsRank',
    name: 'GiftRankRules',
    faces: ['full'],
    after: ({ labelled }) => labelled('榜单规则').click(),
  },
] satisfies Stop[];
