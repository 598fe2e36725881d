import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { storageKeys } from '@/constants/storageKeys';
import { simpleApi } from '@/core/api/simpleApi';
import { goTab, popRoutes, resetTab } from '@/core/routing/navigation';
import { navigationRef } from '@/core/routing/navigationService';
import { DB, secureStorage } from '@/core/storage';
import { logout } from '@/core/store/logout';
import { getAllFriends, initRealmManager, insertFriend } from '@/socialData/localDatabase';
import { createTestStore, hua, installHost, ming, settled } from '@/testing';
import { updateBindedEmail, updateUserBackFinishInfo } from './appActions';

/**
 * The `mock` prefix is required: Jest moves `jest.mock` above the imports and lets its factory use
 * only outer variables named this way. The map is touched only inside the methods, so it exists by
 * the time one of them runs.
 */
const mockSecrets = new Map<string, string>();
jest.mock('@/core/platform/secureStore', () => ({
  secureStore: {
    get: async (key: string) => mockSecrets.get(key) ?? null,
    set: async (key: string, text: string) => void mockSecrets.set(key, text),
    remove: async (key: string) => void mockSecrets.delete(key),
  },
}));

const Blank = () => null;

describe('signing out', () => {
  const phoneLogin = { loginType: 'phone_login', phone: '+8613800000000' };
  const face = { name: ming.name, image: ming.image, id: ming.id };

  // Columns after the name: the stored sign-in, whether to keep the account, what must be stored
  // afterwards, and the password left under `phoneLogin`. Keeping merges name, image and id into
  // the stored record; not keeping cuts it down to `loginType` and removes the password. In the
  // last row there is no stored sign-in, and the password stays although the account is not kept.
  it.each([
    ['keeps the account', phoneLogin, true, { ...phoneLogin, ...face }, 'secret'],
    ['keeps only the way to sign in', phoneLogin, false, { loginType: 'phone_login' }, null],
    ['keeps a face without a stored sign-in', null, true, face, 'secret'],
    ['has nothing to keep', null, false, null, 'secret'],
  ])('%s', async (_story, stored, keepAccount, kept, password) => {
    await DB.put(storageKeys.LOGIN_TYPE, stored);
    // An id that reads like a number: it must come back as the text '1e5', not as 100000.
    await DB.put(storageKeys.SIGNED_ON_DEVICE_ID, '1e5');
    await DB.put('userInfo', ming);
    await secureStorage.putPassword(phoneLogin, 'secret');
    const host = installHost();
    const { dispatch, actions } = createTestStore();
    const reset = jest.fn();

    logout(ming, reset, dispatch, keepAccount);
    // Nothing is awaited before these three checks, so the host message, the store's sign-out and
    // the jump to the splash screen must all happen within the call itself. The storage work is
    // checked only after `settled`.
    expect(host.messages).toEqual([{ action: 'ACTION_LOGIN_OUT', type: 'RN_Native' }]);
    expect(actions.map(({ type }) => type)).toEqual(['USER_LOGOUT']);
    expect(reset).toHaveBeenCalledWith({
      index: 0,
      routes: [{ name: 'Splash', params: { type: 'USER_LOGOUT' } }],
    });

    await settled();
    expect(await DB.get(storageKeys.LOGIN_TYPE)).toEqual(kept);
    const announced = actions
      .filter(({ type }) => type === 'UPDATE_LOGIN_TYPE')
      .map(({ payload }) => payload);
    // The announced record has `account: true` in addition, which the stored one must not have.
    // With nothing kept there is no announcement at all.
    expect(announced).toEqual(kept ? [{ ...kept, account: true }] : []);
    expect(actions).toContainEqual(
      expect.objectContaining({ type: 'SET_SIGNED_ON_DEVICE_ID', payload: { id: '1e5' } }),
    );
    expect(await secureStorage.getPassword(phoneLogin)).toBe(password);
    expect(await DB.get('userInfo')).toBeFalsy();
  });

  it('empties the database before the next user opens it', async () => {
    installHost();
    initRealmManager(ming.id, () => {});
    insertFriend(hua);
    expect(await getAllFriends()).toHaveLength(1);
    // No wait stands between the sign-out and the next user's opening of the database, so the one
    // friend of the former user must be gone without any help from the timing.
    logout(ming, jest.fn(), createTestStore().dispatch);
    initRealmManager(hua.id, () => {});
    expect(await getAllFriends()).toEqual([]);
  });

  it('forgets what the user picked for a post, and the access token', async () => {
    installHost();
    const keys = ['LOCATION_DATA', 'selectedSubject'];
    for (const key of keys) await DB.put(key, ['own']);
    simpleApi.initToken(ming.token);
    logout(ming, jest.fn(), createTestStore().dispatch);
    expect(await Promise.all(keys.map((key) => DB.get(key)))).toEqual([null, null]);
    expect(simpleApi.getHeaders()['x-access-token']).toBe('');
  });

  it('goes through when the host and the storage fail', async () => {
    installHost({
      sendMessageToNative: () => {
        throw new Error('host');
      },
    });
    // Reads reject from here on, so the store action and the reset must not depend on what storage
    // answers. The restore at the end gives later tests the real `get` back.
    jest.spyOn(DB, 'get').mockRejectedValue(new Error('disk'));
    const { dispatch, actions } = createTestStore();
    const reset = jest.fn();
    logout(ming, reset, dispatch);
    await settled();
    expect(actions[0]?.type).toBe('USER_LOGOUT');
    expect(reset).toHaveBeenCalled();
    jest.restoreAllMocks();
  });
});

it('closes the login screen and all that was opened above it', () => {
  const Stack = createStackNavigator<any>();
  const names = ['Splash', 'BottomTabScreen', 'SplashLogin', 'IDLogin'];
  render(
    <NavigationContainer ref={navigationRef} initialState={{ routes: names.map((name) => ({ name })) }}>
      <Stack.Navigator>
        {names.map((name) => (
          <Stack.Screen key={name} name={name} component={Blank} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const open = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
  // A name that is not among the open routes closes nothing. Without a name the two login screens
  // go, and four routes become two.
  act(() => popRoutes('Register'));
  expect(open()).toEqual(names);
  act(() => popRoutes());
  expect(open()).toEqual(['Splash', 'BottomTabScreen']);
});

it('builds tab jumps by the places of the classic home', () => {
  expect(goTab(2, { tabIndex: 1 }).payload).toEqual({ name: 'VoiceRoomManager', params: { tabIndex: 1 } });
  // A place without a tab gives an empty route name instead of throwing.
  expect(goTab(7).payload).toMatchObject({ name: '' });
  expect(resetTab(0).payload).toEqual({ index: 0, routes: [{ name: 'BottomTabScreen' }] });
});

it('tells the host of a bound e-mail address unless the host reported it', () => {
  const host = installHost();
  const binding = { cur_email: 'a@b.example' };
  // `toBe` asks for the very object that was passed in, not an equal copy. The second call leaves
  // out the flag, and its default tells the host.
  expect(updateBindedEmail(binding, false).payload).toBe(binding);
  expect(host.messages).toEqual([]);
  updateBindedEmail(binding);
  expect(host.messages).toEqual([{ action: 'ACTION_UPDATE_BINDEDEMAIL', params: binding }]);
});

it('hands on comeback data in the form of an answer', () => {
  const { dispatch, getState } = createTestStore();
  dispatch(updateUserBackFinishInfo({ status: false, awarding: true }));
  // A `status` of false shows as level -1, and `awarding` counts as one finish, so the reducer has
  // read the data from under `response`.
  expect(getState().app).toMatchObject({ userBackActivityShowLevel: -1, userBackHadFinishCount: 1 });
});
