import { act, fireEvent, screen } from '@testing-library/react-native';
import { DB } from '@/core/storage';
import { ok, onEmptyPhone } from '@/testing';
import { pass, tap } from '@/testing/screens';
import { openSignedIn } from '@/testing/signedIn';
import { leavePage } from '@/testing/touches';
import { updateAppThemeStatus } from '../state/themeActions';

onEmptyPhone();
const LIST = '/app/theme/config';

test('the preview does not change on its way out', async () => {
  const { store } = await openSignedIn({
    route: 'AppStyleAndTheme',
    answers: { [LIST]: ok({ list: [{ type: 'starry', title: '星夜' }] }) },
  });
  act(() => void store.dispatch(updateAppThemeStatus({ theme: 'starry' })));
  await tap('星夜');
  await tap('卸下');
  expect(store.getState().appTheme.currentTheme).toBe('normal');
  expect([screen.queryAllByText('卸下').length, screen.queryAllByText('装扮').length]).toEqual([1, 0]);
});

test('a theme is put on and off; a home tapped before its page has settled is no theme', async () => {
  const { asked, host, open, store, toasts } = await openSignedIn({
    route: 'AppStyleAndTheme',
    answers: {
      [LIST]: ok({ list: [{ type: 'starry', title: '星夜' }] }),
      '/app_style_operator/setAppStyle': 'offline',
    },
  });
  const worn = () => store.getState().appTheme.currentTheme;
  await tap('一键卸下已装扮主题');
  await tap('星夜');
  await tap('装扮');
  expect(worn()).toBe('starry');
  await tap('星夜');
  await tap('卸下');
  await pass(500);

  fireEvent.press(screen.getByText('vu经典版', { includeHiddenElements: true }));
  fireEvent.press(screen.getByText('确定', { includeHiddenElements: true }));
  await pass();
  expect([worn(), store.getState().app.appHomeStyle]).toEqual(['normal', 'appStyleV2']);
  expect(await DB.get('APP_UI_STYLE')).toEqual({ style: 'appStyleV2' });
  expect(toasts()).toEqual(['切换成功', '当前网络不可用，请联网后重试']);
  expect(host.sent('ACTION_REPORT_EVENT').map(({ properties }) => properties)).toEqual([
    { currentTheme: '星夜' },
    { currentTheme: '默认主题' },
    { set_style_key: 'appStyleV2' },
  ]);

  await leavePage();
  await open('AppStyleAndTheme');
  expect(asked(LIST)).toHaveLength(1);
});
