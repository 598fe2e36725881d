/*
 * Checks which launch pictures a cleaning pass deletes, what it reports to the host and when a
 * scheduled pass runs. Each test gets a new test disk and a stored configuration that names one
 * picture. Files are put there with a chosen age and a size of 1024 bytes, so the freed bytes tell
 * how many files went.
 */
import { DAY } from '@/constants/time';
import { DB } from '@/core/storage';
import { installHost } from '@/testing';
import { installFiles, type TestDisk } from '@/testing/files';
import { LauncherTool } from './LauncherTool';
import {
  cleanLauncherCache,
  clearAllLauncherCache,
  formatSize,
  getLauncherCacheStats,
  scheduleLauncherCacheClean,
} from './launcherCacheCleaner';

jest.mock('@/core/platform/files', () => jest.requireActual('@/core/platform/files.web'));

const DIRECTORY = '/cache/app-launcher-cache';
const KEPT = 'https://img.test/kept.jpg';

let disk: TestDisk;
const daysAgo = (days: number) => Date.now() - days * DAY;
const put = (names: readonly string[], days: number) => {
  for (const name of names) disk.put(`${DIRECTORY}/${name}`, { savedAt: daysAgo(days), size: 1024 });
};
const numbered = (count: number) => Array.from({ length: count }, (_, at) => `${at}.jpg`);

// The first entry has no address; the cleaner has to pass over it and still protect KEPT.
beforeEach(async () => {
  disk = installFiles();
  await DB.put('LAUNCHER_CONFIG', { urls: [{}, { url: KEPT }], defaultUrl: '' });
});

test('ten young files stay, an eleventh drives out all that the configuration does not name', async () => {
  const host = installHost();
  const kept = LauncherTool.getPath(KEPT, true);
  disk.put(kept, { savedAt: daysAgo(99) });
  // With KEPT this makes ten files, which is not above the limit, so age decides: nine are a day
  // old, and KEPT is protected by its name despite its 99 days.
  put(numbered(9), 1);
  put(['._hidden'], 99);
  expect(await cleanLauncherCache()).toEqual({ removed: 0, freed: 0, total: 10, skipped: true });

  put(['old.jpg'], 2);
  // Eleven files are over the limit. KEPT aside, ten candidates remain, just as many as one pass
  // may delete: 10 * 1024 = 10240 bytes.
  expect(await cleanLauncherCache()).toEqual({ removed: 10, freed: 10240, total: 11, skipped: false });
  expect(disk.paths()).toEqual([kept, `${DIRECTORY}/._hidden`]);
  expect(host.sent('ACTION_RN_LOGGER')).toEqual([
    {
      tag: 'launcherCacheCleaner',
      msg: `启动图缓存清理前: 11 个 / 候选 10 个删: 10 个 / 0.01MB后: 1 个样本路径: ${DIRECTORY}/old.jpg`,
    },
  ]);
});

test('files older than thirty days go, and downloads that never ended', async () => {
  put(['old.jpg'], 31);
  put(['young.jpg'], 29);
  // Unfinished downloads have a limit of ten minutes, so 11 go and 9 stay. They count neither in
  // `removed` nor in `total`.
  disk.put(`${DIRECTORY}/tmp/left.jpg`, { savedAt: Date.now() - 11 * 60 * 1000 });
  disk.put(`${DIRECTORY}/tmp/running.jpg`, { savedAt: Date.now() - 9 * 60 * 1000 });
  expect(await cleanLauncherCache()).toMatchObject({ removed: 1, total: 2 });
  expect(disk.paths()).toEqual([`${DIRECTORY}/young.jpg`, `${DIRECTORY}/tmp/running.jpg`]);
});

test('a file that cannot be deleted is reported and does not hold up the others', async () => {
  const host = installHost();
  put(numbered(3), 40);
  const { files } = require('@/core/platform/files');
  // Taken before the spy is set, so that the mock can still delete the other files.
  const remove = files.remove;
  const broken = jest
    .spyOn(files, 'remove')
    .mockImplementation((path: any) =>
      path.endsWith('0.jpg') ? Promise.reject(new Error('busy')) : remove(path),
    );
  expect(await cleanLauncherCache()).toMatchObject({ removed: 2, freed: 2048 });
  broken.mockRestore();
  expect(host.sent('ACTION_RN_LOGGER')[0].msg).toContain(`\n失败原因: busy\n失败路径: ${DIRECTORY}/0.jpg`);
});

test('statistics and the clearing of everything', async () => {
  put(numbered(12), 1);
  expect(await getLauncherCacheStats()).toEqual({ count: 12, size: 12288, sizeDisplay: '12KB' });
  // Twelve files go at once: neither their young age nor the limit of ten for a cleaning pass
  // applies here.
  expect(await clearAllLauncherCache()).toEqual({ removed: 12, freed: 12288 });
  expect(await getLauncherCacheStats()).toEqual({ count: 0, size: 0, sizeDisplay: '0KB' });
});

test.each([
  [0, '0KB'],
  [1048575, '1024KB'],
  [1048576, '1.00MB'],
])('%s bytes read as %s', (bytes, text) => expect(formatSize(bytes)).toBe(text));

test('one pass for all calls until it has run, then another', async () => {
  jest.useFakeTimers();
  const { files } = require('@/core/platform/files');
  // With no directory to be found, a pass asks `exists` twice, once for the pictures and once for
  // `tmp`, and ends.
  const passes = jest.spyOn(files, 'exists').mockResolvedValue(false);
  scheduleLauncherCacheClean();
  scheduleLauncherCacheClean();
  await jest.advanceTimersByTimeAsync(2999);
  expect(passes).not.toHaveBeenCalled();
  // Long enough for the idle route as well, 5000 + 3000 ms at most, so a second pass from it would
  // show in the count.
  await jest.advanceTimersByTimeAsync(9000);
  const callsOfOnePass = passes.mock.calls.length;
  expect(callsOfOnePass).toBe(2);
  scheduleLauncherCacheClean();
  await jest.advanceTimersByTimeAsync(9000);
  expect(passes.mock.calls.length).toBe(2 * callsOfOnePass);
  passes.mockRestore();
  jest.useRealTimers();
});
