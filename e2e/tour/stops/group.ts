import type { Device } from '../../support/device';
import { worded } from '../../support/worded';
import type { Stop } from '../stop';

async function search({ page, text }: Device) {
  await page.getByPlaceholder(worded('房间号/用户ID/家族ID')).fill('8888');
  await page.getByTestId('search-button').click();
  await text('申请加入').waitFor();
}

export default [
  { route: 'GroupList' },
  { route: 'GroupList', name: 'GroupList-stars', after: ({ text }) => text('明星').click() },
  {
    route: 'GroupList',
    name: 'GroupList-podiums',
    faces: ['full'],
    after: async ({ text }) => {
      await text('明星').click();
      await text('歌唱之星').scrollIntoViewIfNeeded();
    },
  },
  {
    route: 'GroupList',
    name: 'GroupList-active',
    account: 'single',
    faces: ['full', 'odd'],
    after: ({ text }) => text('活跃').click(),
  },
  {
    route: 'GroupList',
    name: 'GroupList-ranking',
    faces: ['full'],
    after: ({ text }) => text('榜单').click(),
  },
  {
    route: 'GroupList',
    name: 'PromptLimitModal',
    account: 'single',
    faces: ['full'],
    after: ({ text }) => text('创建家族').click(),
  },
  { route: 'CreateGroup', account: 'single', faces: ['full'] },
  { route: 'SearchView', account: 'single', faces: ['full', 'odd'], after: search },
] satisfies Stop[];
