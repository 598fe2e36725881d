import type { Device } from '../../support/device';
import { turnTo } from '../../support/lists';
import type { Stop } from '../stop';

const faces = ['full'] as const;
const flower = { type: 'flower', gift_name: '小红花', gift_image: null, load_type: 'cache' };

async function openList({ open, text }: Device) {
  await open('PetList');
  await text('团子').waitFor();
}

const openPet = ({ text }: Device) => text('团子').click();
const openDress = ({ text }: Device) => text('装扮').click();

async function openDetail(device: Device) {
  await openList(device);
  await openPet(device);
  await device.text('行动记录').waitFor();
}

/** A tab of the list and, with `label`, the dialog that it opens there. */
const onTab = (name: string, tab: string, label?: string): Stop => ({
  route: 'PetList',
  name,
  faces: label ? faces : ['full', 'empty'],
  async after(device) {
    await turnTo(device, tab);
    if (label) await device.text(label).click();
  },
});

const onDetail = (name: string, after: Stop['after']): Stop => ({
  route: 'PetDetail',
  name,
  faces,
  before: openList,
  reach: openPet,
  after,
});

export default [
  { route: 'PetList' },
  { route: 'PetList', name: 'PayPetModal', faces, after: ({ text }) => text('喂养').click() },
  { route: 'PetList', name: 'PetCommonModal', faces, after: ({ text }) => text('放生').click() },
  { route: 'PetList', name: 'PetLevelCap', faces, after: ({ labelled }) => labelled('等级说明').click() },
  onTab('PetList-cards', '未激活'),
  onTab('HatchPetModal', '未激活', '激活'),
  onTab('PetListModal', '未激活', '融合'),
  onTab('PetList-pack', '宠物背包'),
  onTab('UserPetProductModal', '宠物背包', '双倍经验卡'),
  { route: 'PetDetail', before: openList, reach: openPet },
  { ...onDetail('PetDetail-diary', (device) => turnTo(device, '成长日记')), faces: ['full', 'odd'] },
  onDetail('PetDetail-gifts', (device) => turnTo(device, '礼物列表')),
  {
    ...onDetail('PetLevelGiftsModal', ({ labelled }) => labelled('升级福利').click()),
    faces: ['full', 'odd'],
  },
  onDetail('UserListModal', ({ text }) => text('送礼').click()),
  { route: 'PetEdit', faces, before: openDetail },
  {
    route: 'PetGiftDetail',
    params: { gift: flower },
    faces: ['full', 'odd', 'failed'],
    async before(device) {
      await openDetail(device);
      await turnTo(device, '礼物列表');
    },
    reach: ({ text }) => text(flower.gift_name).click(),
  },
  { route: 'PetDress', before: openList, reach: openDress },
  {
    route: 'PetDress',
    name: 'PetDressModal',
    faces,
    before: openList,
    reach: openDress,
    after: ({ text }) => text('星夜小绅士').click(),
  },
  { route: 'PetStore', faces: ['full', 'odd', 'loading', 'failed'], before: openList },
  { route: 'PetStore', name: 'BuyPetDressModal', faces, after: ({ text }) => text('经典波点裙').click() },
  { route: 'LevelReward', faces },
] satisfies Stop[];
