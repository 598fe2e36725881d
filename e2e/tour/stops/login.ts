import { closeTaskPage } from '../../support/signIn';
import type { Stop } from '../stop';

const forms = [
  'SplashLogin',
  'LoginOther',
  'IDLogin',
  'Register',
  'RegisterUserInfo',
  'SelectCountry',
  'ChangePassword',
  'ForgetPwdEmail',
  'UserAgreement',
] as const;

export default [
  { route: 'Splash', params: { type: 'USER_LOGOUT' }, faces: ['full', 'failed'] },
  ...forms.map((route): Stop => ({ route, faces: ['full'] })),
  { route: 'PerfectUserInfo', account: 'new', before: ({ page }) => closeTaskPage(page), faces: ['full'] },
  { route: 'HtmlView', params: { url: '/aggrement' }, faces: ['full'] },
] satisfies Stop[];
