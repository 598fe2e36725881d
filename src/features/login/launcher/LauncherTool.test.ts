/*
 * Runs the launch-picture cache against a test disk and plays app starts by loading the module
 * anew. A fresh load begins with an empty list of pictures while the disk keeps its files, which
 * is how one run differs from the next. Downloads go on after `on` has returned, so the tests wait
 * for `settled` before they look at the disk or at what the listeners heard.
 */
import { settled } from '@/testing';
import { installFiles } from '@/testing/files';
import type * as Tool from './LauncherTool';

jest.mock('@/core/platform/files', () => jest.requireActual('@/core/platform/files.web'));

const PICTURE = 'https://img.test/launch/b.jpg?imageslim';

/** A start of the app; the files of earlier runs stay. */
function start(window = { width: 375, height: 812 }) {
  // The order counts: LauncherTool reads the window size while it loads, so the spy must be in
  // place before that, on the copy of react-native loaded after the reset.
  jest.resetModules();
  const { Dimensions } = require('react-native');
  jest.spyOn(Dimensions, 'get').mockReturnValue(window);
  const { LauncherTool } = require('./LauncherTool') as typeof Tool;
  const cached = (address: string) =>
    new Promise<string>((answer) => void LauncherTool.getCachePath(address, answer));
  return { LauncherTool, cached };
}

test('one run downloads a picture once, the next finds it', async () => {
  const disk = installFiles();
  const first = start();
  const heard: string[] = [];
  expect(await first.cached(PICTURE)).toBe('');
  first.LauncherTool.on({ uri: PICTURE }, (path) => heard.push(`a ${path}`), true, 1);
  // This call comes before the first download starts; by the time its own lookup ends, `task` is
  // set, so one request serves both listeners.
  first.LauncherTool.on({ uri: PICTURE }, (path) => heard.push(`b ${path}`), true, 1);
  await settled();

  const [path] = disk.paths();
  expect(path).toMatch(/^\/cache\/app-launcher-cache\/[0-9a-f]{14}\.jpg$/);
  expect(disk.paths()).toHaveLength(1);
  expect(disk.requested).toEqual([PICTURE]);
  expect(heard).toEqual([`a ${path}`, `b ${path}`]);
  expect(await start().cached(PICTURE)).toBe(path);
});

test('an error page is no picture: nothing is kept, and the next run asks again', async () => {
  let status = 500;
  const disk = installFiles(() => status);
  const heard = jest.fn();
  start().LauncherTool.on({ uri: PICTURE }, heard, true);
  await settled();
  expect(heard).toHaveBeenCalledTimes(1);
  expect(disk.paths()).toEqual([]);

  status = 200;
  const { LauncherTool, cached } = start();
  LauncherTool.on({ uri: PICTURE }, heard, true);
  await settled();
  expect(await cached(PICTURE)).toBe(disk.paths()[0]);
});

test('a picture that cannot be moved into place is given up after a few downloads', async () => {
  const disk = installFiles();
  const { LauncherTool } = start();
  const { files } = require('@/core/platform/files');
  jest.spyOn(files, 'move').mockRejectedValue(new Error('no space'));
  const heard = jest.fn();
  LauncherTool.on({ uri: PICTURE }, heard, true);
  await settled();
  // One download and MOVE_RETRIES = 2 repeats make 3 requests; the listener is told once, after
  // the last.
  expect(disk.requested).toHaveLength(3);
  expect(heard).toHaveBeenCalledTimes(1);
  expect(disk.paths()).toEqual([]);
});

test('a cancelled download leaves nothing, and a listener that has gone hears nothing', async () => {
  const disk = installFiles(() => new Promise((answer) => setTimeout(answer, 5, 200)));
  const { LauncherTool } = start();
  const gone = jest.fn();
  LauncherTool.on({ uri: PICTURE }, gone, true);
  LauncherTool.dispose(PICTURE, gone);
  LauncherTool.dispose('unknown', gone);
  await Promise.resolve();
  // The answer takes 5 ms. After 2 ms the lookup on the disk is over and the download runs;
  // without a task, `cancel` would do nothing.
  await new Promise((done) => setTimeout(done, 2));
  LauncherTool.cancel(PICTURE);
  await settled();
  expect(disk.paths()).toEqual([]);
  expect(gone).not.toHaveBeenCalled();
});

test('a picture without a lasting name is downloaded anew on demand', async () => {
  const disk = installFiles();
  const { LauncherTool } = start();
  const heard: string[] = [];
  LauncherTool.on({ uri: PICTURE }, (path) => heard.push(path));
  await settled();
  // `bust` drops the path and downloads under a new random name; for an immutable entry it returns
  // at once.
  LauncherTool.bust(PICTURE);
  await settled();
  expect(new Set(heard).size).toBe(2);
  expect(heard[0]).toMatch(/\/[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}\.jpg$/);
  expect(disk.requested).toHaveLength(2);
  LauncherTool.clear();
  await settled();
  expect(disk.paths()).toEqual([]);
});

// The extension is sought after the last slash, even one in the query: `?x/format/jpg` leaves
// `/jpg`, which has no full stop, hence `.png`. In `a.gif?v=1.2` the last full stop lies behind
// the question mark, so the cut yields `?v=1` and again `.png`.
test.each([
  ['https://img.test/b.jpg', '.jpg'],
  ['https://img.test/b.jpg?imageslim', '.jpg'],
  ['https://img.test/b.jpg?x/format/jpg', '.png'],
  ['https://img.test/picture', '.png'],
  ['https://img.test/picture?size=2', '.png'],
  ['https://img.test/a.gif?v=1.2', '.png'],
])('%s is kept as %s', (address, extension) => {
  const { LauncherTool } = start();
  expect(LauncherTool.getPath(address, true)).toMatch(new RegExp(`/[0-9a-f]{14}\\${extension}$`));
});

// The border between the last two pictures lies near 1.939: 1.93 is 0.152 from 16/9 and 0.17 from
// 2.1, while 1.94 is 0.162 and 0.16 away.
test.each([
  [1.5, '4_3'],
  [1.93, '16_9'],
  [1.94, '2_1'],
  [2.0, '2_1'],
])('a window of %s to 1 gets the built-in picture %s', (ratio, shape) => {
  const { LauncherTool } = start({ width: 100, height: 100 * ratio });
  expect(LauncherTool._getDefaultLauncher()).toMatchObject({
    testUri: expect.stringContaining(`launcher${shape}`),
  });
});
