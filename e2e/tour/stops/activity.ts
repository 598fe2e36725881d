import { fillActivityForm } from '../../support/activities';
import type { Device } from '../../support/device';
import { turnTo } from '../../support/lists';
import { restingBox } from '../../support/waiting';
import type { Stop } from '../stop';

const faces = ['full'] as const;

async function openEditor(device: Device) {
  await fillActivityForm(device, '夏夜音乐会');
  await device.text('编辑/预览').click();
  await restingBox(device.page.getByTestId('box-theme'));
}

const editor = (name: string, tapped?: string): Stop => ({
  route: 'PushActivity',
  name,
  faces,
  async after(device) {
    await openEditor(device);
    if (tapped) await device.text(tapped).click();
  },
});

export default [
  { route: 'MyActivity' },
  {
    route: 'MyActivity',
    name: 'MyActivity-created',
    faces,
    async after(device) {
      await turnTo(device, '我的创建');
      await device.labelled('更多').click();
    },
  },
  { route: 'PushActivity', faces, after: ({ labelled }) => labelled('招募信息').click() },
  editor('ActivityEdit'),
  editor('TextInputModal', '房间号:880023'),
  editor('ActivityTemplate', '模板'),
  { route: 'RecommendFriends' },
  { route: 'RecommendLikeList' },
  { route: 'EditRecommendInfo', params: { isFirst: true }, account: 'heavy', faces },
  { route: 'AnonymousPage' },
  {
    route: 'AnonymousPage',
    name: 'SetGenderModal',
    account: 'new',
    before: ({ page }) => page.frameLocator('iframe').getByText('知道了').click(),
    faces,
    after: ({ page }) => page.getByTestId('anonymous-theme').first().click(),
  },
] satisfies Stop[];
