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

export default [
  { route: 'Splash', params: { type: 'USER_LOGOUT' }, faces: ['full', 'failed'] },
  ...forms.map((route): Stop => ({ route, faces: ['full'] })),
  { route: 'PerfectUserInfo', account: 'new', before: ({ page }) => closeTaskPage(page), faces: ['full'] },
] satisfies Stop[];
