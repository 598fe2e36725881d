import type { Device } from '../../../support/device';
import { turnTo } from '../../../support/lists';
import type { Stop } from '../../stop';

const full = ['full'] as const;

/** A page of the tab, and then what further steps make of it. */
const page = (
  name: string,
  label: string,
  faces?: Stop['faces'],
  then?: (device: Device) => Promise<unknown>,
): Stop => ({
  tab: 'VoiceRoomManager',
  name,
  faces,
  after: async (device) => {
    await turnTo(device, label);
    await then?.(device);
  },
});

export default [
  { tab: 'VoiceRoomManager' },
  page('AllTypes', '语音房', full, ({ labelled }) => labelled('全部类型').click()),
  page('Recommended', '推荐'),
  page('OwnRooms', '推荐', full, ({ text }) => text('我的足迹').scrollIntoViewIfNeeded()),
  page('CreateRoom', '推荐', full, ({ text }) => text('创 建').click()),
  page('SearchRoom', '推荐', full, ({ text }) => text('搜 索').click()),
  page('FM', 'FM', ['full', 'odd']),
  page('GameRooms', '游戏房', ['full', 'odd']),
  page('KTV', 'KTV', ['full', 'odd']),
  page('ThemeRooms', '主题房', ['full', 'odd']),
  page('Collected', '收藏', ['full', 'empty']),
  page('CollectSheet', '收藏', full, ({ labelled }) => labelled('编辑').click()),
  page('RoomNote', '收藏', full, async ({ labelled, text }) => {
    await labelled('编辑').click();
    await text('设置备注名').click();
    await text('修改').waitFor();
  }),
] satisfies Stop[];
