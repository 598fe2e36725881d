import { act, render } from '@testing-library/react-native';
import { buildConfig } from '@/constants/buildConfig';
import { legacyStorageKeys } from '@/constants/storageKeys';
import { jumpToTab } from '@/core/routing/navigation';
import { dangerouslyGetState, navigate, navigationRef } from '@/core/routing/navigationService';
import { DB } from '@/core/storage';
import { musicPlayer } from '@/features/square/shared/music';
import { Moment } from '@/features/square/state/records';
import { installHost, installHttp, ming, ok, onEmptyPhone } from '@/testing';
import { pass } from '@/testing/screens';
import { createRoot } from './createRoot';
import { WrappedApp } from './WrappedApp';

const mockSounds: string[] = [];
jest.mock('@/core/platform/audioPlayer', () => ({
  loadSound: (address: string) => {
    mockSounds.push(address);
    return { release: () => mockSounds.splice(mockSounds.indexOf(address), 1) };
  },
}));
jest.mock('@/core/platform/network', () => ({ onNetworkChange: () => () => {} }));

onEmptyPhone();
// A debug build prints every action.
buildConfig.DEBUG = false;

let host: ReturnType<typeof installHost>;
beforeEach(async () => {
  const user = { ...ming, has_pwd: true, token: { access_token: ming.token } };
  await DB.put(legacyStorageKeys.USER_INFO, user);
  installHttp(({ url }) => ok(url.includes('/user/info') ? user : null));
  host = installHost();
});

const startRoot = () => {
  const Root = createRoot(async () => WrappedApp);
  return render(<Root />);
};
async function throughLaunch() {
  for (let second = 0; second < 4; second += 1) await pass(1000);
}
const routes = () => dangerouslyGetState()?.routes.map(({ name }) => name);
const followLink = () => host.push('app_goto', { url: 'action=showUserInfo&user_id=7' });

const play = (song: string) =>
  act(() => musicPlayer().playMusic(Moment({ _id: song, audios: [{ url: song, length: 60 }] })));

test('for who returns right after the back key, all works on once Android has ended the last root', async () => {
  const last = startRoot();
  await throughLaunch();
  play('last song');
  startRoot();
  await throughLaunch();
  last.unmount();
  await pass();

  const top = () => navigationRef.current?.getCurrentRoute()?.name;
  expect(top()).toBe('Home');
  act(() => jumpToTab('MainMessage'));
  expect(top()).toBe('MainMessage');
  act(() => navigate('Setting'));
  act(followLink);
  expect(routes()).toEqual(['BottomTabScreen', 'Setting', 'PersonalInfo']);
  play('next song');
  expect(mockSounds).toEqual(['next song']);
});

test('a link opens also for who returns by it while the last start restores its sign-in', async () => {
  const last = startRoot();
  await pass(300);
  startRoot();
  followLink();
  await pass(0);
  last.unmount();
  await throughLaunch();
  expect(routes()).toEqual(['BottomTabScreen', 'PersonalInfo']);
});
