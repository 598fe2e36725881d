import { apiPaths } from '@/constants/apiPaths';
import { SUCCESS } from '@/constants/resultCodes';
import { storageKeys } from '@/constants/storageKeys';
import { refresh } from '@/core/api/refresh';
import { DB } from '@/core/storage';
import { LauncherTool } from '@/features/login/launcher/LauncherTool';
import { scheduleLauncherCacheClean } from '@/features/login/launcher/launcherCacheCleaner';
import type { LauncherConfig } from '@/features/login/launcher/launcherConfig';

declare global {
  interface Endpoints {
    [apiPaths.API_LAUNCHER_CONFIG]: { body: { app_id: string }; data: LauncherConfig | null };
  }
}

/** Gets what the next start shows while it loads: the description, and its pictures. */
export const loadLauncherConfig = () =>
  refresh('launch picture', {
    api: apiPaths.API_LAUNCHER_CONFIG,
    method: 'GET',
    body: { app_id: apiPaths.APP_KEY },
    success: ({ code, data }) => {
      if (code !== SUCCESS) return;
      DB.put(storageKeys.LAUNCHER_CONFIG, data ?? {}).catch(() => {});
      for (const uri of [data?.urls?.[0]?.url, data?.defaultUrl]) {
        if (uri) LauncherTool.on({ uri }, () => {}, true, 1);
      }
      scheduleLauncherCacheClean();
    },
    fail: () => {},
  });
