import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { readDigest } from '@/core/platform/fileDigest';
import { raiseHostEvent, standInForHost } from '@/core/platform/host';
import type { BundleRelease } from '@/core/platform/hostTypes';
import { HotUpdateButton } from './HotUpdateButton';
import { defaultAfterDownload, defaultBeforeDownload, HotUpdateHelper } from './HotUpdateHelper';
import type { HotUpdateInfo, HotUpdateOptions } from './types';

jest.mock('@/core/platform/fileDigest', () => ({ readDigest: jest.fn() }));

const digest = 'ab'.repeat(16);
const release: BundleRelease = {
  resVersion: 2,
  taskId: 't2',
  resId: 'r2',
  resMd5: digest.toUpperCase(),
  resSize: 100,
  path: '/bundles/r2',
};

/** The release service: what it offers and hands out, and what it was told. */
let offer: { isSuccess?: boolean; resModel?: BundleRelease };
let download: () => Promise<{ resModel?: BundleRelease }>;
let saved: BundleRelease | null;
let told: string[];
const tell =
  (name: string) =>
  (...args: unknown[]) =>
    void told.push([name, ...args].join(' '));
standInForHost({
  BundleReleases: {
    addListener() {},
    removeListeners() {},
    getSaveBundleInfo: async () => saved,
    checkRemoteNewVersion: async () => offer,
    loadLatest: () => download(),
    reportResLoaded: tell('loaded'),
    reportResPulled: tell('pulled'),
    reportResDownloaded: tell('downloaded'),
    restartRNModule: tell('restart'),
    clearBundleInfo: () => {
      saved = null;
    },
    saveNewBundleInfo: (next) => {
      saved = next;
    },
  },
});

let events: string[];
const start = (options: Partial<HotUpdateOptions> = {}) => {
  told = [];
  events = [];
  return new HotUpdateHelper({
    appId: 'app',
    appKey: 'key',
    shiplyResName: 'main',
    beforeUpdateDownload: async () => true,
    afterUpdateDownload: async () => false,
    eventLogger: ({ type, data }) =>
      events.push([type, data.currentVersion ?? data.newVersion ?? data.errorMessage].join(' ')),
    ...options,
  }).getManager();
};

beforeEach(() => {
  saved = null;
  offer = { isSuccess: true, resModel: release };
  download = async () => ({ resModel: release });
  jest.mocked(readDigest).mockResolvedValue({ size: 100, md5: digest });
});

test('a new bundle is kept for the next start, reported there, and forgotten when it is withdrawn', async () => {
  await start().performUpdateCheck();
  expect([events, told]).toEqual([
    ['checking ', 'downloadSuccess 2'],
    ['pulled main t2 2', 'downloaded main t2 2'],
  ]);

  await start().performUpdateCheck();
  expect([events, told]).toEqual([
    ['checking 2'],
    ['loaded main t2 2', 'pulled main t2 2', 'downloaded main t2 2'],
  ]);

  offer = { isSuccess: false };
  await start().performUpdateCheck();
  expect(saved).not.toBeNull();
  offer = { isSuccess: true };
  await start().performUpdateCheck();
  expect(saved).toBeNull();
});

test.each([
  ['with another digest', { md5: '0'.repeat(32) }, {}],
  ['cut off', { size: 99 }, {}],
  ['released without a digest', {}, { resMd5: '' }],
])('a bundle %s is neither kept nor reported', async (_case, file, record) => {
  jest.mocked(readDigest).mockResolvedValue({ size: 100, md5: digest, ...file });
  download = async () => ({ resModel: { ...release, ...record } });
  await start().performUpdateCheck();
  expect([saved, told]).toEqual([null, ['pulled main t2 2']]);
  expect(events).toEqual(['checking ', expect.stringMatching(/^updateError ./)]);
});

test('what goes wrong on the way is told, and a release without a digest is not even downloaded', async () => {
  download = jest.fn().mockRejectedValue(new Error('no space'));
  await start().performUpdateCheck();
  expect(events).toEqual(['checking ', 'updateError no space']);

  offer = { isSuccess: true, resModel: { ...release, resMd5: undefined } };
  await start().performUpdateCheck();
  expect(download).toHaveBeenCalledTimes(1);

  await start({ beforeUpdateDownload: () => Promise.reject(new Error('no window')) }).performUpdateCheck();
  expect(events).toEqual(['checking ', 'checkError no window']);
});

test('checks keep their distance, and the user may say no', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(1_800_000_000_000);
  const beforeUpdateDownload = jest.fn(async () => false);
  const manager = start({ updateCheckIntervalLimit: 1000, beforeUpdateDownload });
  await manager.performUpdateCheck();
  await manager.performUpdateCheck();
  expect(beforeUpdateDownload).toHaveBeenCalledTimes(1);
  now.mockReturnValue(1_800_000_001_000);
  await manager.performUpdateCheck();
  expect([beforeUpdateDownload.mock.calls.length, saved]).toEqual([2, null]);

  await start({ beforeUpdateCheck: async () => false }).performUpdateCheck();
  expect(events).toEqual([]);
  now.mockRestore();
});

test('progress is handed on while a bundle arrives, and the app starts anew where that is wanted', async () => {
  const onDownloadProgress = jest.fn();
  download = async () => {
    raiseHostEvent('ShiplyDownloadProgress', { progress: 0.5 });
    return { resModel: release };
  };
  await start({ onDownloadProgress, afterUpdateDownload: async () => true }).performUpdateCheck();
  expect(onDownloadProgress.mock.calls).toEqual([[{ progress: 0.5 }]]);
  expect(told).toContain('restart r2');
});

test.each([
  ['', '发现新版本', '是否开始下载'],
  ['no JSON', '发现新版本', '是否开始下载'],
  ['{"title":"春节版","desc":"新地图"}', '春节版', '新地图 \n 是否开始下载'],
])('the user is asked about a release described as "%s"', async (fileExtra, title, message) => {
  const alert = jest
    .spyOn(Alert, 'alert')
    .mockImplementation((_title, _message, buttons) => buttons?.[1]?.onPress?.());
  expect(await defaultBeforeDownload({ fileExtra } as HotUpdateInfo)).toBe(true);
  expect(alert.mock.calls[0]?.slice(0, 2)).toEqual([title, message]);
  alert.mockImplementation((_title, _message, buttons) => buttons?.[0]?.onPress?.());
  expect(await defaultAfterDownload({} as HotUpdateInfo)).toBe(false);
  alert.mockRestore();
});

test('the button shows that it looks, with the first helper of the app', async () => {
  expect(HotUpdateHelper.getInstance()).toBeUndefined();
  const eventLogger = jest.fn();
  const first = HotUpdateHelper.getInstance({ appId: 'a', appKey: 'k', eventLogger });
  expect(HotUpdateHelper.getInstance({ appId: 'b', appKey: 'k' })).toBe(first);

  offer = {};
  render(<HotUpdateButton />);
  fireEvent.press(screen.getByText('检查更新'));
  expect(screen.queryByText('检查更新')).toBeNull();
  await act(async () => {});
  expect(screen.getByText('检查更新')).toBeTruthy();
  expect(eventLogger).toHaveBeenCalledTimes(1);
});
