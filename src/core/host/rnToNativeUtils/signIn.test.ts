import { settings } from '@/constants/settings';
import { DB } from '@/core/storage';
import { hua, installHost, ming, setPlatform, settled } from '@/testing';
import { initUserInfoToNative, loginSuccess, nativeLogout, onSetLocation, openChatMessage } from '.';

const signIn = ({ id, name, sex, image, token, uid }: typeof ming, extra?: object) =>
  initUserInfoToNative(id, name, sex, image, token, uid, false, extra);

beforeEach(async () => {
  await DB.remove('REQUEST_FRIEND_SERVER_DATA');
  await DB.remove('SIGNED_ON_DEVICE_ID');
});

it('hands each user who signs in to the host and remembers them on the device', async () => {
  const host = installHost();
  signIn({ ...ming, sex: 0 }, { avatar_box: { avatar_box_type: 'gold' } });
  await settled();
  await DB.put('REQUEST_FRIEND_SERVER_DATA', { [ming.id]: { userId: ming.id, serverTime: 5 } });
  signIn(ming);
  await settled();
  signIn(hua);
  await settled();

  const [data, login] = host.calls;
  const user = { id: ming.id, name: ming.name, sex: 2, uid: ming.uid, isTourist: false, isNewUser: false };
  expect(data.name).toBe('initUserData');
  expect(JSON.parse(data.args[0])).toEqual({ ...user, image: ming.image, token: ming.token });
  expect(login.name).toBe('syncLoginInfo');
  expect(JSON.parse(login.args[0])).toMatchObject({
    ...user,
    access_token: ming.token,
    avatar_box: { avatar_box_type: 'gold' },
  });
  const [filter] = host.sent('ACTION_RN_FILTER_LOBAL_MESSAGE')[0].data;
  expect(filter.type).toBe('notify_server');
  expect(filter.chlid).toHaveLength(9);
  expect(filter.chlid[0]).toEqual({ key: 'type', value: 'system_operation' });

  expect(await DB.get('SIGNED_ON_DEVICE_ID')).toBe(hua.id);
  expect(await DB.get('REQUEST_FRIEND_SERVER_DATA')).toEqual({
    [ming.id]: { userId: ming.id, serverTime: 5 },
    [hua.id]: { userId: hua.id },
  });
  openChatMessage({ id: 'x' });
  expect(host.sent('ACTION_START_CHAT')[0].self_name).toBe(hua.name);
});

it('signs a tourist in without remembering them, even on a host that fails', async () => {
  const fail = () => {
    throw new Error('not ready');
  };
  const host = installHost({ initUserData: fail, syncLoginInfo: fail });
  signIn({ ...ming, token: settings.defaultAccessToken });
  await settled();
  expect(host.calls.map(({ args }) => JSON.parse(args[0]).isTourist)).toEqual([true, true]);
  expect(host.sent('ACTION_RN_FILTER_LOBAL_MESSAGE')).toHaveLength(1);
  expect(await DB.get('SIGNED_ON_DEVICE_ID')).toBeNull();
});

it.each([
  ['android', 'initLeanCloud', ['token', false, '404', '', 1, 'i.png']],
  ['ios', 'loginSuccess', ['404', '', 1, 'i.png', 'token', false]],
] as const)('signs in to an older %s host, which takes only texts', (platform, name, args) => {
  setPlatform(platform);
  const host = installHost({ syncLoginInfo: null });
  const odd = { id: 404, name: { zh: '小明' } } as object;
  loginSuccess({ ...odd, image: 'i.png', access_token: 'token', isTourist: false });
  expect(host.calls).toEqual([{ name, args }]);
});

describe('signing out', () => {
  const chatEnd = ['closeLeanCloud', 'clearAllNotification'];

  it.each([
    ['android', [0], 'u1', ['permissionExit', ...chatEnd], 1],
    ['android', [0], '', ['permissionExit'], 1],
    ['android', [1], 'u1', ['permissionExit'], 0],
    ['ios', [null, 1], 'u1', ['couldLogout'], 1],
    ['ios', [true, 1], 'u1', ['couldLogout'], 1],
    ['ios', [null, 0], 'u1', ['couldLogout'], 0],
    ['ios', ['busy', 1], 'u1', ['couldLogout'], 0],
  ] as const)('on %s, answer %j, user "%s"', async (platform, answer, userId, calls, messages) => {
    setPlatform(platform);
    const ask = (callback: any) => callback(...answer);
    const host = installHost({ permissionExit: ask, couldLogout: ask });
    nativeLogout(userId);
    await settled();
    expect(host.calls.map(({ name }) => name)).toEqual(calls);
    expect(host.sent('ACTION_LOGIN_OUT')).toHaveLength(messages);
  });
});

it('keeps a chosen region for the next start', async () => {
  const host = installHost();
  onSetLocation('');
  await settled();
  expect(await DB.get('developer_config')).toBeNull();
  onSetLocation('TW');
  await settled();
  expect(host.calls).toEqual([{ name: 'setLocation', args: ['TW'] }]);
  expect(await DB.get('developer_config')).toEqual({ location: 'TW' });
});
