import type { BundleRelease, HostModules } from '@/platform/hostTypes';
import { emit } from '../events';

const SAVED_KEY = 'standInHost.bundle';
const STEP_TIME = 250;

const release: BundleRelease = {
  resVersion: 2,
  taskId: 'task2',
  resId: 'bundle2',
  resMd5: '0123456789abcdef0123456789abcdef',
  resSize: 4_200_000,
  fileExtra: JSON.stringify({ title: '发现新版本', desc: '更多好玩的内容' }),
};

/** `?release=new` offers a bundle, `?release=broken` one whose download fails the check. */
const offered = () => new URLSearchParams(location.search).get('release');

/** The release service of the app's bundles. Nothing is really replaced: the saved release is only remembered. */
export const BundleReleases: HostModules['BundleReleases'] = {
  addListener() {},
  removeListeners() {},
  initReshubCenter() {},
  initReshub() {},
  reportResLoaded() {},
  reportResPulled() {},
  reportResDownloaded() {},
  getSaveBundleInfo: async () => JSON.parse(localStorage.getItem(SAVED_KEY) ?? 'null'),
  checkRemoteNewVersion: async () => ({ isSuccess: true, resModel: offered() ? release : undefined }),
  clearBundleInfo: () => localStorage.removeItem(SAVED_KEY),
  async loadLatest() {
    for (const progress of [0.2, 0.6, 1]) {
      await new Promise((resolve) => setTimeout(resolve, STEP_TIME));
      emit('ShiplyDownloadProgress', { progress });
    }
    if (offered() === 'broken') throw new Error('The digest of the bundle is wrong');
    return { resModel: release };
  },
  saveNewBundleInfo: (saved) => localStorage.setItem(SAVED_KEY, JSON.stringify(saved)),
  restartRNModule: () => location.reload(),
};
