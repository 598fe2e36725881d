import { withTimeout } from '@/core/utils/withTimeout';
import { LauncherTool } from '@/features/login/launcher/LauncherTool';
import { isCurrent, type LauncherConfig } from '@/features/login/launcher/launcherConfig';

export interface LaunchImage {
  /** "" for the built-in picture. */
  path: string;
  /** It stands in for the configured picture, so a tap on it opens nothing. */
  isDefault: boolean;
}

const PATIENCE = 1000;

/** The picture to start with, among those that an earlier run has downloaded. */
export async function findLaunchImage(config: LauncherConfig | null): Promise<LaunchImage> {
  const entry = Array.isArray(config?.urls) ? config.urls[0] : undefined;
  if (entry?.url && isCurrent(entry)) {
    const path = await cachedPath(entry.url);
    if (path) return { path, isDefault: false };
  }
  return { path: config?.defaultUrl ? await cachedPath(config.defaultUrl) : '', isDefault: true };
}

/** "" also when the device doesn't answer: the launch screen must not wait for it. */
const cachedPath = (address: string) =>
  withTimeout(
    new Promise<string>((answer) => void LauncherTool.getCachePath(address, answer)),
    PATIENCE,
  ).catch(() => '');
