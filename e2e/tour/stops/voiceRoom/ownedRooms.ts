import { worded } from '../../../support/worded';
import type { Stop } from '../../stop';

/** What these taps open from the sheet of the room at this place. */
const fromSheet = (name: string, place: number, taps: string[]): Stop => ({
  route: 'HousingEstates',
  name,
  faces: ['full'],
  async after({ page, text }) {
    await page.getByLabel(worded('房间设置')).nth(place).click();
    for (const tap of taps) await text(tap).click();
  },
});

export default [
  { route: 'HousingEstates' },
  fromSheet('DeedPurchase', 1, ['申请房契']),
  fromSheet('DeedTransfer', 0, ['转让房契']),
  fromSheet('DeedOwnerPicker', 0, ['转让房契', '请选择移交房契者']),
  {
    route: 'HousePropertyCard',
    faces: ['full'],
    async reach({ open, page, text }) {
      await open('HousingEstates');
      await page.getByLabel(worded('房间设置')).first().click();
      await text('查看房契').click();
    },
  },
] satisfies Stop[];
