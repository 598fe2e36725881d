import { act, fireEvent, screen } from '@testing-library/react-native';
import { popRoute } from '@/core/routing/navigation';
import { updateBindedEmail } from '@/core/store/state/appActions';
import { ming, ok, onEmptyPhone } from '@/testing';
import { openProfileScreens } from '@/testing/profiles';
import { pass, tap } from '@/testing/screens';
import { backOutOfDialog, tapBack } from '@/testing/touches';

onEmptyPhone();

test('coming back reloads the relationships once a minute, and everything once in ten', async () => {
  const own = { group: { group_id: 'g' } };
  const { open, asked, host } = await openProfileScreens({ '/user/info': ok({ ...ming, ...own }) }, own);
  await open('Me');
  const comeBackAfter = async (ms: number) => {
    await open('Setting');
    await pass(ms);
    act(() => popRoute());
    await pass(10);
    return [asked('/nexus/list').length, asked('/user/info').length];
  };
  expect(await comeBackAfter(1000)).toEqual([1, 1]);
  expect(await comeBackAfter(60_000)).toEqual([2, 1]);
  expect(await comeBackAfter(600_000)).toEqual([3, 2]);
  expect(host.calls.filter(({ name }) => name === 'adjustReport')).toHaveLength(2);
});

test('of two quick taps on different rows only the first acts', async () => {
  const { open, routes, host } = await openProfileScreens();
  await open('Me');
  await tap('法官音效');
  fireEvent.press(screen.getByText('系统设置'));
  await pass();
  expect(host.sent('LAUNCH_ZUVOVERE_BACKGROUND_MUSIC')).toHaveLength(1);
  expect(routes()?.at(-1)).toBe('Me');
});

test('the configuration decides on rows, and on whether sharing asks first', async () => {
  const { open, store, host } = await openProfileScreens();
  const configure = (data: object) => act(() => void store.dispatch({ type: 'check_open_register', data }));
  const shares = () => host.calls.filter(({ name }) => ['share', 'rnShareMessage'].includes(name)).length;
  configure({ pet: 1, open_guard_gift: false, open_guard_gift_white_list: [ming.id] });
  await open('Me');
  expect(screen.queryByText('我的宠物')).toBeNull();
  expect(screen.getByText('我的守护')).toBeTruthy();

  await tap('分享给好友');
  await tap('分享APP');
  fireEvent.press(screen.getByText('分享APP'));
  expect(shares()).toBe(0);
  await pass(500);
  expect(shares()).toBe(1);

  configure({ share_new_modal: false });
  await tap('分享给好友');
  expect(shares()).toBe(2);
});

test('as a page it has a way back, also in a home that has it as a tab', async () => {
  const { open, routes } = await openProfileScreens();
  await open('Me');
  await tapBack();
  expect(routes()).not.toContain('Me');
});

test("Android's back key declines the question for an e-mail address", async () => {
  const { open, store } = await openProfileScreens();
  act(() => void store.dispatch(updateBindedEmail({ cur_email: '' }, false)));
  await open('Me');
  backOutOfDialog();
  await pass(500);
  expect(screen.queryByText('去绑定')).toBeNull();
});

test('a user without an e-mail address is asked for one, once', async () => {
  const { open, store, routes } = await openProfileScreens();
  act(() => void store.dispatch(updateBindedEmail({ cur_email: '' }, false)));
  await open('Me');
  await tap('去绑定');
  await pass(500);
  expect(routes()?.at(-1)).toBe('SecurityCenter');
  await open('Me');
  await pass(500);
  expect(screen.queryByText('去绑定')).toBeNull();
});
