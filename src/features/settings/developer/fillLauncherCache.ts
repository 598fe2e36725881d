/*
 * Downloads the test pictures in groups of six and reports progress through a callback. Each
 * picture goes to a partial path and is moved to its cache path only when complete, so a broken
 * download leaves no half picture there. A failed picture counts as an outcome and doesn't stop
 * the run.
 */
import { files } from '@/core/platform/files';
import type { Download } from '@/core/platform/filesTypes';
import { withTimeout } from '@/core/utils/withTimeout';
import { LauncherTool } from '@/features/login/shared/launcherCache';
import { LAUNCHER_TEST_URLS } from './launcherTestUrls';

const AT_ONCE = 6;
const TIMEOUT = 30_000;

const remove = (path: string) => files.remove(path).catch(() => {});

async function fetchPicture(address: string): Promise<boolean> {
  const path = LauncherTool.getPath(address, true);
  const partial = LauncherTool.getPath(address, true, undefined, true);
  // Old files go first, so each run downloads all the pictures again.
  await Promise.all([remove(path), remove(partial)]);
  let download: Download | undefined;
  try {
    download = files.download(address, partial);
    await withTimeout(download.done, TIMEOUT, `timeout after ${TIMEOUT}ms: ${address}`);
    await files.move(partial, path);
    return true;
  } catch {
    // A timeout ends only the waiting, so the download itself is cancelled before its partial file
    // is removed.
    download?.cancel();
    await remove(partial);
    return false;
  }
}

/** Downloads the test pictures, and tells how far it is. */
export async function fillLauncherCache(tell: (status: string) => void): Promise<void> {
  const total = LAUNCHER_TEST_URLS.length;
  const outcomes: boolean[] = [];
  const score = () => {
    const successes = outcomes.filter(Boolean).length;
    return `成功${successes} 失败${outcomes.length - successes}`;
  };
  tell(`下载中 0/${total}`);
  try {
    // The number of outcomes is also the position in the list: after the first group, slice(6, 12)
    // takes the next. fetchPicture turns download failures into false, so each group adds as many
    // outcomes as it has addresses, and 150 pictures take 25 rounds.
    while (outcomes.length < total) {
      const group = LAUNCHER_TEST_URLS.slice(outcomes.length, outcomes.length + AT_ONCE);
      outcomes.push(...(await Promise.all(group.map(fetchPicture))));
      tell(`下载中 ${outcomes.length}/${total}  ${score()}`);
    }
    tell(`下载完成  ${score()}`);
  } catch (error) {
    tell(`下载异常: ${error instanceof Error ? error.message : error}`);
  }
}
