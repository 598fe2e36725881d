/*
 * Runs the developer pages through the whole app, from a signed-in start to the toasts, the stored
 * values and the calls that reach the host. It covers the password gate, the saving of a host, the
 * page tester's message and the download of launch pictures. Time is moved on with pass, so delays
 * and timeouts are part of what is checked.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { settings } from '@/constants/settings';
import { sha256 } from '@/core/platform/sha256';
import { DB } from '@/core/storage';
import { orderedStore } from '@/core/storage/orderedStore';
import { onEmptyPhone } from '@/testing';
import { installFiles } from '@/testing/files';
import { pass, tap, type } from '@/testing/screens';
import { openSignedIn } from '@/testing/signedIn';

jest.mock('@/core/platform/files', () => jest.requireActual('@/core/platform/files.web'));
onEmptyPhone();

const staff = { type: 6 };

test.each(['Developer', 'DeveloperTest'] as const)(
  '%s opens to the configured password only',
  async (route) => {
    // The flag stored beforehand shows at the end that unlocking merges into the stored object and
    // doesn't replace it.
    await DB.put('ADMINISTRATOR_CONFIG', { administrator: true });
    // User type 5 must not be above the staff limit, or the gate would be open from the start; the
    // other tests use type 6 to get in without a password.
    const { toasts } = await openSignedIn({ route, user: { type: 5 } });
    const enter = async (password: string) => {
      type('输入操作密码', password);
      await tap('确定');
    };
    await enter('');
    await enter('secret');
    const digest = jest.replaceProperty(settings, 'developerPasswordDigest', sha256('secret'));
    // The trailing space must count: the password is hashed as typed, without trimming.
    await enter('secret ');
    expect(toasts()).toEqual(['密码不能为空', '密码错误，无下一步操作权限', '密码错误，无下一步操作权限']);
    expect(screen.queryByText(/^(保存|save)$/)).toBeNull();
    await enter('secret');
    digest.restore();
    screen.getByText(/^(保存|save)$/);
    expect(await DB.get('ADMINISTRATOR_CONFIG')).toEqual({ administrator: true, developer: true });
  },
);

test('a host counts as saved, and reaches the native side, only after its write', async () => {
  const { host, toasts } = await openSignedIn({ route: 'Developer', user: staff });
  const told = () => host.calls.filter(({ name }) => name === 'updateRequestUrl').map(({ args }) => args[0]);
  type('输入服务器地址', 'abc');
  await tap('保存');
  type('输入服务器地址', 'https://b.test');
  await pass(1001);
  // Only the next write fails, so the first save reports '保存失败' and the second, with the same
  // address, succeeds.
  jest.spyOn(orderedStore, 'set').mockRejectedValueOnce(new Error('full'));
  fireEvent.press(screen.getByText('保存'));
  await pass(2000);
  await tap('保存');
  // Right after the successful save the native side has still been told nothing; the call follows
  // within the next 1500 ms.
  expect([toasts(), told()]).toEqual([['请输入正确格式的地址', '保存失败', '保存成功'], []]);
  await pass(1500);
  expect(told()).toEqual(['https://b.test']);
  const stored = await DB.get<{ hostList: string[] }>('HOST_URL');
  expect(stored?.hostList.filter((known) => known === 'https://b.test')).toHaveLength(1);
});

// The first address is a subdomain of the own host with a port, and gets the token. The second
// merely begins with the own host's name and belongs to another domain, so it gets none.
test.each([
  [
    'https://a.own.example:8443/x?loadingPlatform=native&noTitleBar=true',
    { needToken: true, noTitleBar: true, webType: 'normal' },
  ],
  [
    'https://own.example.evil.test/?loadingPlatform=native&noTitleBar=1&webType=game',
    { needToken: false, noTitleBar: false, webType: 'game' },
  ],
])('the page tester hands %s to the host', async (url, expected) => {
  const { host } = await openSignedIn({ route: 'Developer', user: staff });
  type('输入h5活动地址链接', url);
  await tap('打开测试');
  expect(host.sent('ACTION_OPEN_WEBVIEW')).toEqual([{ url, ...expected }]);
});

test('one download runs at a time, six pictures at once, also across a clean pass', async () => {
  // The first picture never answers and the others fail with 404, so the first group of six stays
  // open until its timeout. The callback may use disk because it runs only after the assignment.
  const disk = installFiles((address) =>
    disk.requested.indexOf(address) === 0 ? new Promise(() => {}) : 404,
  );
  await openSignedIn({ route: 'LauncherCacheTestPage' });
  await tap('下载测试启动图');
  await tap('立即清理一次启动图缓存');
  await tap('下载测试启动图');
  expect(disk.requested).toHaveLength(6);
  await pass(30_000);
  // After 30 seconds the stuck picture counts as failed, and the other 24 groups run through: 150
  // failures in all.
  screen.getByText('下载完成  成功0 失败150');
});
