import { DB } from '@/core/storage';
import { createTestStore, installHost, settled } from '@/testing';
import { success } from '@/testing/posts';
import {
  initAppTheme,
  updateAppThemeStatus,
  updateAppThemeVersion,
  updateNoruDerssVersion,
  updateProfileMode,
  updateProfileModeStatus,
} from './themeActions';

const stored = async () => {
  await settled();
  return DB.get('LOCAL_THEME_V2');
};

it('keeps the theme on the device when its list is looked at before the configuration has come', async () => {
  await DB.put('LOCAL_THEME_V2', { theme: 'spring', theme_lv: 2, version: 3 });
  const store = createTestStore();
  const theme = () => store.getState().appTheme;
  store.dispatch(updateAppThemeVersion({ version: 0 }));
  expect(await stored()).toEqual({ theme: 'spring', theme_lv: 2, version: 3 });

  store.dispatch(updateAppThemeVersion({ version: 4 }));
  store.dispatch(updateAppThemeStatus({ theme: 'starry' }));
  expect(await stored()).toEqual({ theme: 'starry', theme_lv: 2, version: 4 });

  store.dispatch(initAppTheme({ theme: 'starry', theme_lv: 2, version: 4 }));
  store.dispatch(initAppTheme({ theme_lv: 0 }));
  expect(theme()).toMatchObject({ currentTheme: 'starry', currentThemeLv: 2, version: 4 });
  await DB.remove('LOCAL_THEME_V2');
  store.dispatch(updateAppThemeStatus({ theme: 'normal' }));
  expect(await stored()).toEqual({ theme: 'normal', theme_lv: 2, version: 4 });
});

it('takes the themes and tiles of the server, and keeps all but the companion at sign-out', () => {
  const store = createTestStore();
  const theme = () => store.getState().appTheme;
  expect([...theme().homeStyleMap.keys()]).toEqual(['appStyleV3', 'appStyleV1', 'appStyleV2']);

  const list = [
    { type: 'b', title: '旧' },
    { type: '10' },
    { type: 'a' },
    { type: 'b', title: '新' },
    { type: '2' },
  ];
  const tile = { replaceable: 'replaceable_1', name: '桌球' };
  store.dispatch(success('UPDATE_APP_THEME_LIST', { version: 7, list, style_v2: [tile], style_v3: [tile] }));
  expect([...theme().themeMapNew.keys()]).toEqual(['2', '10', 'b', 'a']);
  expect(theme().themeMapNew.get('b')?.title).toBe('新');

  store.dispatch(
    success('UPDATE_APP_THEME_LIST', { style_v2: [], style_v3: [{ replaceable: 'replaceable_2' }] }),
  );
  expect([theme().serverVersion, theme().themeMapNew.size]).toEqual([0, 0]);
  expect([...theme().styleV2ReplaceableMap.keys()]).toEqual(['replaceable_1']);
  expect([...theme().styleV3ReplaceableMap.keys()]).toEqual(['replaceable_2']);

  store.dispatch(success('UPDATE_NORU_DRESS_INFO', { version: 5, icons: ['hat.png'] }));
  store.dispatch(updateNoruDerssVersion({ version: 4 }));
  store.dispatch(updateNoruDerssVersion({ version: 0 }));
  expect(theme()).toMatchObject({ noruVersion: 5, noruLocalVersion: 4 });
  store.dispatch({ type: 'USER_LOGOUT' });
  expect(theme()).toMatchObject({ noruVersion: 0, noruLocalVersion: 0 });
  expect([theme().noruIcons.size, theme().styleV2ReplaceableMap.size]).toEqual([0, 1]);
});

it('tells the host which colours profiles have', () => {
  const host = installHost();
  const store = createTestStore();
  store.dispatch(updateProfileMode({ mode: '' }));
  store.dispatch(updateProfileMode({ mode: 'light' }));
  store.dispatch(updateProfileModeStatus({ status: 1 }));
  expect(host.sent('ACTION_UPDATE_PROFILE_MODE')).toEqual([{ mode: 'light' }]);
  expect(store.getState().appTheme).toMatchObject({ profileMode: 'light', profileModeStatus: 1 });
});
