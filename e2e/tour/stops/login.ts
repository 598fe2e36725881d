import type { Device } from '../../support/device';
import { closeTaskPage } from '../../support/signIn';
import type { Stop } from '../stop';

const forms = [
  'SplashLogin',
  'LoginOther',
  'Register',
  'RegisterUserInfo',
  'SelectCountry',
  'ChangePassword',
  'UserAgreement',
] as const;

/** An account that has gone without a password for some days is asked for one when the app starts. */
async function startWithoutPassword({ page, text, trouble }: Device) {
  const user = await page.evaluate(() => {
    const stored = { ...JSON.parse(localStorage.getItem('userInfo') ?? '{}'), has_pwd: false, reg_time: 0 };
    localStorage.setItem('userInfo', JSON.stringify(stored));
    return stored;
  });
  await trouble({ path: '/user/info', code: 1000, data: user });
  await page.reload();
  await text(/^检测到您的账号安全等级不足/).waitFor();
}

export default [
  { route: 'Splash', params: { type: 'USER_LOGOUT' }, faces: ['full', 'failed'] },
  ...forms.map((route): Stop => ({ route, faces: ['full'] })),
  { route: 'PerfectUserInfo', account: 'new', before: ({ page }) => closeTaskPage(page), faces: ['full'] },
  { name: 'SetPasswordModal', before: startWithoutPassword, faces: ['full'] },
] satisfies Stop[];
