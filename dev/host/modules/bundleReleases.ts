import { files } from '@/core/platform/files';
import type { BundleRelease, HostModules } from '@/core/platform/hostTypes';
import { launchProps } from '../../web/launchProps';
import { emit } from '../events';
import { record } from '../log';

const SAVED_KEY = 'standInHost.bundle';

const { host } = launchProps();

/**
 * `?release=new` offers a bundle. It arrives damaged with `broken`, cut off with `short`, and was released without
 * a digest with `unsigned`.
 */
const offered = () => new URLSearchParams(location.search).get('release');

async function latest(): Promise<BundleRelease | undefined> {
  const kind = offered();
  if (!kind) return undefined;
  const answer = await fetch(`${host}/release/latest/${kind}`);
  return (await answer.json()).data ?? undefined;
}

const report =
  (name: string) =>
  (...args: unknown[]) =>
    record(name, args);

/** The release service of the app's bundles. The saved one is only remembered: the page always runs its own. */
export const BundleReleases: HostModules['BundleReleases'] = {
  addListener() {},
  removeListeners() {},
  initReshubCenter: report('initReshubCenter'),
  initReshub: report('initReshub'),
  reportResLoaded: report('reportResLoaded'),
  reportResPulled: report('reportResPulled'),
  reportResDownloaded: report('reportResDownloaded'),
  getSaveBundleInfo: async () => JSON.parse(localStorage.getItem(SAVED_KEY) ?? 'null'),
  checkRemoteNewVersion: async () => ({ isSuccess: true, resModel: await latest() }),
  clearBundleInfo: () => localStorage.removeItem(SAVED_KEY),
  /** Checks nothing by itself, so that the app's own check can be tried. */
  async loadLatest() {
    const release = await latest();
    if (!release) return {};
    const path = `/bundles/${release.resId}`;
    emit('ShiplyDownloadProgress', { progress: 0 });
    await files.download(`${host}/release/file/${offered()}`, path).done;
    emit('ShiplyDownloadProgress', { progress: 1 });
    return { resModel: { ...release, path } };
  },
  saveNewBundleInfo(release) {
    record('saveNewBundleInfo', release);
    localStorage.setItem(SAVED_KEY, JSON.stringify(release));
  },
  restartRNModule: () => location.reload(),
};
