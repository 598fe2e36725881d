import { navigate } from '@/core/routing/navigationService';
import { actionCreator } from '@/core/store/actionCreator';
import { createTestStore, ming } from '@/testing';
import { loginGuardMiddleware } from './loginGuardMiddleware';

jest.mock('@/core/routing/navigationService');

const marked = actionCreator({ type: 'SHOW_RN_MODAL', payload: { name: 'Gifts' }, needLogin: true });
const plain = actionCreator({ type: 'SHOW_RN_MODAL', payload: { name: 'Gifts' }, needLogin: false });
const question = { type: 'NEED_LOGIN' };

it.each([
  ['nobody', {}, marked, 0, true],
  ['a tourist', { data: ming, isTourist: true }, marked, 0, true],
  ['a tourist', { data: ming, isTourist: true }, question, 0, true],
  ['a tourist', { data: ming, isTourist: true }, plain, 1, false],
  ['a user', { data: ming }, marked, 1, false],
  ['a user', { data: ming }, question, 0, false],
])('for %s (%j) guards %j', (_who, user, action, passed, asksToSignIn) => {
  jest.mocked(navigate).mockClear();
  const { dispatch, actions } = createTestStore({ userInfoReducer: user as any }, [loginGuardMiddleware]);
  dispatch(action);
  expect(actions).toHaveLength(passed);
  expect(jest.mocked(navigate).mock.calls).toEqual(
    asksToSignIn ? [['SplashLogin', { updateBarColor: true }]] : [],
  );
});
