/*
 * Drives the login state through actions and checks what ends up in the store and, for the history
 * and the agreement, in `DB`. The tests that dispatch each start from a store of their own, while
 * the two about buttons build the defaults directly. Clock and platform are replaced inside a test
 * and put back by hand, because later tests share them.
 */
import { Platform } from 'react-native';
import { actionType, newActionTypes } from '@/constants/actionTypes';
import { DB } from '@/core/storage';
import {
  setSignedOnDeviceId,
  updateAggrement,
  updateLoginHistoryNumber,
  updateLoginType,
  updateThirdPartyStatus,
} from '@/core/store/state/appActions';
import { createTestStore, installHost, setPlatform } from '@/testing';
import { defaultLoginButtons } from './loginButtons';
import { loginReducer } from './loginReducer';

/**
 * `state` and `ids` are functions because every change replaces the immutable state; a value taken
 * before a dispatch would go on showing the old one.
 */
const login = (store = createTestStore()) => ({
  store,
  state: () => store.getState().login,
  ids: () =>
    store
      .getState()
      .login.idHistory.map(({ id }: { id: string }) => id)
      .toArray(),
});

test('each platform shows the buttons that work there', () => {
  // An undefined state makes the reducer build its initial state anew, so the list follows the
  // platform set just before the call.
  const shown = () =>
    loginReducer(undefined, { type: 'start' })
      .thirdPartyLogin.filter(({ visible }) => visible)
      .map(({ type }) => type)
      .toArray();
  setPlatform('android');
  expect(shown()).toEqual([
    'phone_login',
    'facebook_login',
    'we_chat_login',
    'line_login',
    'google_login',
    'qq_login',
  ]);
});

test.each([
  ['12.4', false],
  ['13.0', true],
])('on iOS %s the Apple button is shown: %s', (version, shown) => {
  setPlatform('ios');
  // `Version` is read through a getter here, so the spy needs 'get'. The buttons are built while
  // it is in place, and it is restored before the checks.
  const versionOf = jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  const buttons = defaultLoginButtons();
  versionOf.mockRestore();
  expect(buttons.find(({ type }) => type === 'apple_id_login')?.visible).toBe(shown);
  expect(buttons.find(({ type }) => type === 'qq_login')?.visible).toBe(false);
  setPlatform('android');
});

test('the history keeps the ten accounts used last, in the store and on the device', async () => {
  const { store, ids } = login();
  const change = (payload: object) =>
    store.dispatch(updateLoginHistoryNumber({ type: 'id', ...payload } as any));
  // The clock is set by hand because the order of the history depends on the time of each entry
  // alone.
  const now = jest.spyOn(Date, 'now');

  // One entry from the list and ten updates make eleven, so the oldest, '1' with time 1, has to
  // drop out.
  change({ action: 'all', list: [{ id: '1', time: 1 }] });
  for (let number = 2; number <= 11; number++) {
    now.mockReturnValue(number);
    change({ action: 'update', id: String(number) });
  }
  expect(ids()).toEqual(['11', '10', '9', '8', '7', '6', '5', '4', '3', '2']);

  // Of these four changes two count: '4' gets time 12 and moves to the front, and '9' goes. An
  // unknown id to delete and an empty id to add leave the list alone, so nine entries remain.
  now.mockReturnValue(12);
  change({ action: 'update', id: '4' });
  change({ action: 'delete', id: '9' });
  change({ action: 'delete', id: 'unknown' });
  change({ action: 'update', id: '' });
  now.mockRestore();
  expect(ids()).toEqual(['4', '11', '10', '8', '7', '6', '5', '3', '2']);
  expect((await DB.get<unknown[]>('LOGIN_ID_HISTORY'))?.slice(0, 2)).toEqual([
    { id: '4', time: 12 },
    { id: '11', time: 11 },
  ]);
  // The type 'id' reaches its own list only; phone numbers are kept apart.
  expect(store.getState().login.phoneHistory.size).toBe(0);

  // As at a start whose reading failed.
  change({ action: 'all' });
  // An 'all' without a list empties the store but is not written back: the device still has its
  // nine entries, so a failed reading costs no saved history.
  expect(ids()).toEqual([]);
  expect(await DB.get('LOGIN_ID_HISTORY')).toHaveLength(9);
});

test('every acceptance of the agreement starts the statistics of the host', async () => {
  const host = installHost();
  const { store, state } = login();
  // The second acceptance changes nothing in the state, yet the host is told again, hence two
  // equal messages.
  store.dispatch(updateAggrement(true));
  store.dispatch(updateAggrement(true));
  expect(host.messages).toEqual(Array(2).fill({ action: 'ACTION_INIT_UMENG_SDK', type: 'RN_Native' }));
  // Called without an argument it counts as a refusal, which is saved but sends the host nothing.
  store.dispatch(updateAggrement());
  expect(host.messages).toHaveLength(2);
  expect(state().userAggrement).toBe(false);
  expect(await DB.get('AGGREMENT_STATUS')).toEqual({ aggrement: false });
});

test('a sign-in is remembered, the next login type keeps its account, a sign-out empties only the devices', () => {
  const { store, state } = login();
  const account = { loginType: 'phone_login', phone: '+886912000001', account: true };
  store.dispatch(updateLoginType(account));
  // Without `account` only the login type changes, so the phone account stays the one on offer.
  store.dispatch(updateLoginType({ loginType: 'line_login' }));
  store.dispatch(setSignedOnDeviceId({ id: '' }));
  // The answer leaves out `type` and `message`; the defaults of `Device` fill them with "".
  store.dispatch({
    type: newActionTypes.GET_DEVICE_LOGIN_LIST,
    response: { data: { device: [{ device: 'Pixel', time: 5 }] } },
  });
  expect(state().loginDevice.toJS()).toEqual([{ device: 'Pixel', type: '', time: 5, message: '' }]);

  store.dispatch({ type: actionType.USER_LOGOUT });
  expect(state().loginDevice.size).toBe(0);
  expect(state()).toMatchObject({ loginType: 'line_login', historyAccount: account, signedId: '' });
});

test('captcha settings are kept by login type, each answer replacing the one before', () => {
  const { store, state } = login();
  const answer = (type: string | undefined, data?: object) =>
    store.dispatch({ type: actionType.UPDATE_LOGIN_CAPTCHA_CONFIG, response: { data }, others: { type } });
  // The second answer has no `captcha_id`, and the 'a' of the first must not survive it. The last
  // two lack data or a login type and are dropped.
  answer('line_login', { need_verify: true, captcha_id: 'a' });
  answer('line_login', { need_verify: false });
  answer('google_login');
  answer(undefined, { need_verify: true });
  expect(state().captchaConfig.toJS()).toEqual({ line_login: { need_verify: false } });
});

test('what changes nothing leaves the same object', () => {
  const { store, state } = login();
  const before = state();
  // Covers a type that no button has, two actions without a payload and a sign-out with no devices
  // listed.
  store.dispatch(updateThirdPartyStatus({ type: 'guest_login', visible: true }));
  store.dispatch({ type: actionType.UPDATE_THIRDPARTY_STATUS });
  store.dispatch({ type: actionType.UPDATE_LOGIN_TYPE });
  store.dispatch({ type: actionType.USER_LOGOUT });
  // `toBe` compares identity: equal contents in a new object would fail.
  expect(state()).toBe(before);
  store.dispatch(updateThirdPartyStatus({ type: 'huawei_login', visible: true }));
  expect(state().thirdPartyLogin.first()).toMatchObject({ type: 'huawei_login', visible: true });
});
