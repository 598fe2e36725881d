import { fireEvent, screen } from '@testing-library/react-native';
import { settings } from '@/constants/settings';
import { navigationRef } from '@/core/routing/navigationService';
import { DB } from '@/core/storage';
import { ming, onEmptyPhone, setPlatform } from '@/testing';
import { installImageCache } from '@/testing/imageCache';
import { heldAnswers, pass, tap } from '@/testing/screens';
import { withConfig } from '@/testing/settings';
import { openSignedIn, type Scene } from '@/testing/signedIn';
import { leavePage, tapBack } from '@/testing/touches';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { shownRows } from './settingRows';

onEmptyPhone();

test('iOS shows some rows only to whom they are meant for', () => {
  setPlatform('ios');
  const keys = (uid: number, config: object | null) =>
    shownRows({ uid, config }).flatMap((rows) => rows.map(({ key }) => key));
  const special = ['switch_app_icon', 'upgrade', 'review', 'clearImageCache', 'settings'];
  jest.replaceProperty(settings, 'developerUserId', '7');
  expect(keys(8, null).filter((key) => special.includes(key))).toEqual([]);
  const config = { ios_upgrade: true, native_settings: true, debug: { img_count: 1 } };
  expect(keys(7, config).filter((key) => special.includes(key))).toEqual(special);
});

test('a full cache is marked, and cleaned also when the question is confirmed at once', async () => {
  const disk = installImageCache({ a: {} });
  await DB.put('rnImageCacheCount', '12000');
  const { host, store } = await openSignedIn({
    route: 'Setting',
    prepare: withConfig({ debug: { img_count: 1 } }),
  });
  const dots = () => screen.queryAllByText(iconGlyphs.redDot).length;
  const before = dots();
  await tap('清理缓存');
  fireEvent.press(screen.getByText('清理'));
  await pass(500);
  expect([disk.size, dots(), store.getState().loading.count]).toEqual([0, before - 1, 0]);
  expect(host.sent('ACTION_CLEAR_NATIVE_CACHE')).toHaveLength(1);
  // Left to the platform again: Android has no swipe that closes a page.
  expect(navigationRef.getCurrentOptions()).not.toMatchObject({ gestureEnabled: expect.anything() });
});

const answering = (...answer: unknown[]) =>
  ((callback: (...values: unknown[]) => void) => callback(...answer)) as never;

test.each<['android' | 'ios', Scene['host'], boolean]>([
  ['android', { permissionExit: answering(0) }, true],
  ['android', { permissionExit: answering(1) }, false],
  ['android', { permissionExit: null }, true],
  ['ios', { couldLogout: answering(true, 0) }, true],
  ['ios', { couldLogout: answering(false, 1) }, true],
  ['ios', { couldLogout: answering(null, 0) }, false],
  ['ios', { couldLogout: answering('busy') }, false],
])("%s, case %#: the host's answer decides the sign-out", async (platform, host, isOut) => {
  setPlatform(platform);
  const { routes } = await openSignedIn({ route: 'Setting', host });
  await tap('退出登录');
  expect(routes()).toEqual(isOut ? ['Splash'] : ['BottomTabScreen', 'Setting']);
});

test('the sign-out is sent once, and holds without a network', async () => {
  await DB.put('LOGIN_TYPE', { loginType: 'id_login', uid: ming.uid });
  const server = heldAnswers();
  const { asked, toasts, routes } = await openSignedIn({
    route: 'Setting',
    host: { permissionExit: null },
    answers: { '/user/logout': server.answer },
  });
  await tap('退出登录');
  await tap('退出登录');
  await server.give(0, 'offline');
  expect([asked('/user/logout').length, toasts(), routes()]).toEqual([1, ['正在操作中...'], ['Splash']]);
  expect(await DB.get('LOGIN_TYPE')).toEqual({ loginType: 'id_login' });
});

test('after a look at the home styles, going back also closes the page that led here', async () => {
  const { open, routes } = await openSignedIn({ route: 'Setting' });
  await open('Me');
  await open('Setting');
  await tap('首页版本与主题设置');
  await leavePage();
  await tapBack();
  expect(routes()).toEqual(['BottomTabScreen', 'Setting']);
});
