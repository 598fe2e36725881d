import { worded } from '../../support/worded';
import type { Stop } from '../stop';

const faces = ['full'] as const;
const unlocked = { faces, stored: { ADMINISTRATOR_CONFIG: { developer: true } } };
const plain = [
  'Setting',
  'About',
  'AppTheme',
  'AppHomeStyle',
  'AppStyleAndTheme',
  'SetGesturePassword',
  'CheckGesturePassword',
  'LauncherCacheTestPage',
  'TestPage',
  'Developer',
] as const;

export default [
  ...plain.map((route): Stop => ({ route, faces })),
  { route: 'AppTheme', name: 'PreviewThemeModal', faces, after: ({ text }) => text('星夜').click() },
  { route: 'SettingPrivacy', faces, after: ({ text }) => text('说明').click() },
  {
    route: 'SettingPrivacy',
    name: 'SettingPrivacy-rooms',
    faces,
    after: ({ text }) => text('房间设置').click(),
  },
  {
    route: 'SearchLocation',
    params: { from: 'profile' },
    faces: ['full', 'odd', 'loading', 'failed'],
    before: ({ page }) => page.context().grantPermissions(['geolocation']),
    after: async ({ page, labelled }) => {
      await page.getByPlaceholder(worded('搜索地理位置')).fill('台');
      await labelled('搜索').click();
    },
  },
  { route: 'SecurityCenter', faces: ['full', 'failed'] },
  { route: 'DeviceLoginList', params: { user_id: 'me' } },
  { route: 'ResetPassword', params: { hasPwd: true }, faces },
  {
    route: 'CheckGesturePassword',
    name: 'GestureCommonModal',
    faces,
    after: ({ text }) => text('验证登录密码重置').click(),
  },
  { route: 'GiftPackage', faces },
  {
    route: 'GiftPackage',
    name: 'GetGiftModal',
    faces: ['full', 'odd'],
    after: async ({ labelled, text }) => {
      await labelled('输入激活码').fill(`VU${Date.now()}`);
      await text('确认').click();
      await text('礼品奖励').waitFor();
    },
  },
  { route: 'Developer', name: 'Developer-unlocked', ...unlocked },
  { route: 'DeveloperTest', ...unlocked },
  {
    route: 'UpdateMessage',
    params: {
      title: '远程更新包内容',
      message: { resVersion: 12, hasUpdate: true, fileExtra: { note: '修复若干问题' } },
    },
    faces,
  },
  { route: 'IDLogin', faces: ['full'] },
  { route: 'ForgetPwdEmail', faces: ['full'] },
] satisfies Stop[];
