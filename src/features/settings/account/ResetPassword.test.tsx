import { screen } from '@testing-library/react-native';
import { DB, secureStorage } from '@/core/storage';
import { onEmptyPhone } from '@/testing';
import { tap, type } from '@/testing/screens';
import { openSignedIn } from '@/testing/signedIn';
import { leavePage } from '@/testing/touches';

onEmptyPhone();

test('the dialog comes back until a password is set, which only the secure store gets', async () => {
  const login = { loginType: 'id_login', uid: 100001 };
  await DB.put('LOGIN_TYPE', login);
  const putPassword = jest.spyOn(secureStorage, 'putPassword').mockResolvedValue(true);
  const { open, store, routes } = await openSignedIn({ route: 'ResetPassword' });
  const isDialogWanted = () => store.getState().app.setPasswordVisible;
  await leavePage();
  expect(isDialogWanted()).toBe(false);

  await open('ResetPassword', { hasPwd: 'false', enterFrom: 'password_dialog' });
  screen.getByText('设置密码');
  await leavePage();
  expect(isDialogWanted()).toBe(true);

  await open('ResetPassword', { hasPwd: true, enterFrom: 'password_dialog' });
  type('请输入密码', 'garden42');
  type('请再次输入密码', 'garden42');
  const states = new Set<string>();
  store.subscribe(() => states.add(JSON.stringify([store.getState().net, store.getState().login])));
  await tap('确定');
  expect([routes(), isDialogWanted()]).toEqual([['BottomTabScreen'], false]);
  expect(putPassword).toHaveBeenCalledWith(login, 'garden42');
  expect(JSON.stringify([...states, await DB.get('LOGIN_TYPE')])).not.toContain('garden42');
});
