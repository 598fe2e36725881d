import { Platform } from 'react-native';
import { HOUR } from '@/constants/time';
import { type HostModule, hostModule, onHostEvent } from '@/core/platform/host';
import type { BundleRelease } from '@/core/platform/hostTypes';
import { platformName } from '@/core/platform/system';
import { errorText } from '@/core/utils/values';
import { checkBundle, requireDigest } from './checkBundle';
import type { CompleteOptions, HotUpdateEvent, HotUpdateEventType, HotUpdateInfo } from './types';

const DEFAULT_INTERVAL = HOUR;
/** The last progress may come after the download has answered. */
const PROGRESS_REST = 100;

/** Finds, downloads and keeps new bundles of the app with the host's release service. */
export class HotUpdateManager {
  private readonly service: HostModule<'BundleReleases'> = hostModule('BundleReleases') ?? {};
  private readonly resource: string;
  private lastCheck = 0;
  private stopProgress = () => {};

  constructor(private readonly options: CompleteOptions) {
    const { appId, appKey, env, shiplyResName = '', deviceId = '', appVersion = '' } = options;
    const {
      isDebugPackage = false,
      customParamsByJson,
      deviceModel,
      deviceManufacturer,
      systemVersion,
    } = options;
    this.resource = shiplyResName;
    this.service.initReshubCenter?.({
      deviceId,
      appVersion,
      isDebugPackage,
      customParamsByJson,
      deviceModel,
      deviceManufacturer,
      systemVersion,
    });
    this.service.initReshub?.(appId, appKey, env || 'online');
    this.reportLoaded().catch(() => {});
  }

  /** Tells the service that the saved bundle runs. */
  async reportLoaded(): Promise<void> {
    const saved = await this.service.getSaveBundleInfo?.(this.resource);
    if (saved?.resVersion && saved.taskId) {
      this.service.reportResLoaded?.(this.resource, saved.taskId, saved.resVersion);
    }
  }

  /** Looks for a newer bundle and downloads it. What goes wrong becomes an event. */
  async performUpdateCheck(): Promise<void> {
    const { beforeUpdateCheck, updateCheckIntervalLimit: interval = DEFAULT_INTERVAL } = this.options;
    if (beforeUpdateCheck && !(await beforeUpdateCheck())) return;
    const now = Date.now();
    // A clock that was set back must not end the checks.
    if (now >= this.lastCheck && now - this.lastCheck < interval) return;
    this.lastCheck = now;
    try {
      const release = await this.findNewerRelease();
      if (release) await this.handleUpdate(infoOf(release));
    } catch (error) {
      this.logHotUpdateEvent('checkError', { errorMessage: errorText(error) });
    }
  }

  private async findNewerRelease(): Promise<BundleRelease | undefined> {
    const { service, resource } = this;
    const saved = await service.getSaveBundleInfo?.(resource);
    this.logHotUpdateEvent('checking', { currentVersion: String(saved?.resVersion ?? '') });
    const answer = await service.checkRemoteNewVersion?.(resource, true);
    const release = answer?.resModel;
    // The release was withdrawn: the next start is on the bundle that came with the native application.
    if (answer?.isSuccess && !release) service.clearBundleInfo?.(resource);
    if (!release?.resVersion) return undefined;

    const { taskId = '', resVersion } = release;
    service.reportResPulled?.(resource, taskId, resVersion);
    if (saved?.resVersion !== resVersion) return release;
    service.reportResDownloaded?.(resource, taskId, resVersion);
    return undefined;
  }

  /** Downloads a release and keeps it for the next start. */
  async handleUpdate(info: HotUpdateInfo): Promise<void> {
    if (!(await this.options.beforeUpdateDownload(info))) return;
    const { service, resource } = this;
    try {
      // Asked first, for a release that would be refused need not be downloaded.
      requireDigest(info);
      const release = await this.download();
      if (!release?.resVersion) return;
      await checkBundle(release);
      const { taskId = '', resVersion, resId = '' } = release;
      this.logHotUpdateEvent('downloadSuccess', { newVersion: String(resVersion) });
      service.reportResDownloaded?.(resource, taskId, resVersion);
      service.saveNewBundleInfo?.(release);
      if (await this.options.afterUpdateDownload(info)) service.restartRNModule?.(resId);
    } catch (error) {
      this.logHotUpdateEvent('updateError', { errorMessage: errorText(error) });
    }
  }

  private async download(): Promise<BundleRelease | undefined> {
    const { onDownloadProgress } = this.options;
    this.stopProgress();
    const stop = onDownloadProgress ? listenToProgress(onDownloadProgress) : () => {};
    this.stopProgress = stop;
    try {
      return (await this.service.loadLatest?.(this.resource, false))?.resModel;
    } finally {
      setTimeout(stop, PROGRESS_REST);
    }
  }

  logHotUpdateEvent(type: HotUpdateEventType, data: Partial<HotUpdateEvent['data']>): void {
    const { eventLogger, deviceId = '', appVersion = '' } = this.options;
    eventLogger?.({
      type,
      data: {
        clientInfo: { rnVersion: frameworkVersion(), osType: platformName(), deviceUuid: deviceId },
        packageVersion: appVersion,
        ...data,
      },
    });
  }
}

/** Without a source of events the download goes on unseen. */
function listenToProgress(listener: (progress: unknown) => void): () => void {
  try {
    return onHostEvent('ShiplyDownloadProgress', listener);
  } catch {
    return () => {};
  }
}

const infoOf = (release: BundleRelease): HotUpdateInfo => ({
  fileExtra: release.fileExtra ?? '',
  resId: release.resId ?? '',
  resMd5: release.resMd5 ?? '',
  resSize: release.resSize ?? 0,
  resVersion: release.resVersion ?? 0,
  taskId: release.taskId ?? '',
  hasUpdate: true,
});

function frameworkVersion(): string {
  const version = Platform.constants?.reactNativeVersion;
  return version ? `${version.major}.${version.minor}.${version.patch}` : '';
}
