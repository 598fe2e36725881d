/*
 * Keeps the folder of launch pictures small by deleting files that the stored configuration does
 * not name. A pass lists the folder, chooses its victims by number and age, deletes them one after
 * another, clears old unfinished downloads and sends a summary to the host. Failures are caught on
 * the way: a file that won't go is noted, and the pass continues. Scheduling joins calls through a
 * flag shared by the module, while clearing everything skips the choice of victims.
 */
import { storageKeys } from '@/constants/storageKeys';
import { DAY, MINUTE } from '@/constants/time';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { files } from '@/core/platform/files';
import type { ListedFile } from '@/core/platform/filesTypes';
import { DB } from '@/core/storage';
import { errorText } from '@/core/utils/values';
import { withTimeout } from '@/core/utils/withTimeout';
import type { LauncherConfig } from './launcherConfig';
import { cacheDirectory, cacheNamePrefix, PREFIX_LENGTH, tmpDirectory } from './launcherFiles';

/** With more files than this their age no longer protects them. */
const MAX_FILES = 10;
/**
 * Applies while there are at most MAX_FILES files.
 */
const MAX_AGE = 30 * DAY;
/**
 * For one cleaning pass; what is left over waits for a later one.
 */
const MAX_REMOVED = 10;
const BATCH = 10;
/**
 * A deletion that takes longer counts as failed, so that one stuck file can't hold up the rest.
 */
const REMOVE_TIMEOUT = 5000;
/** Younger files may still be downloading. */
const MAX_TMP_AGE = 10 * MINUTE;
const DELAY = 3000;
const IDLE_TIMEOUT = 5000;

const KB = 1024;
const MB = KB * KB;

interface Removal {
  removed: number;
  /** in bytes */
  freed: number;
  /**
   * Later failures are not recorded.
   */
  firstError?: { path: string; name: string; msg: string };
}

/**
 * True from the call until the pass begins, not until it ends: a call during a pass schedules
 * another.
 */
let isScheduled = false;

/** Cleans up in a quiet moment; until then further calls change nothing. */
export function scheduleLauncherCacheClean(): void {
  if (isScheduled) return;
  isScheduled = true;
  // Belongs to this one call. Both timers lead to `runCleanOnce`; the first to fire does the pass,
  // and the other finds the flag set, even if a new pass has been scheduled meanwhile.
  let hasRun = false;
  const runCleanOnce = () => {
    if (hasRun) return;
    hasRun = true;
    isScheduled = false;
    cleanLauncherCache();
  };
  try {
    globalThis.requestIdleCallback?.(() => setTimeout(runCleanOnce, DELAY), { timeout: IDLE_TIMEOUT });
  } catch {
    // the timer below does it
  }
  setTimeout(runCleanOnce, DELAY);
}

/** Removes pictures that the stored configuration no longer names. */
export async function cleanLauncherCache() {
  try {
    const found = await listFiles(cacheDirectory());
    // The configuration is read only when there are files to judge.
    const victims = found.length > 0 ? chooseVictims(found, await getKeepPrefixes()) : [];
    if (victims.length === 0) {
      await cleanTmpDir();
      return { removed: 0, freed: 0, total: found.length, skipped: true };
    }
    const removal = await deleteInBatches(victims);
    await cleanTmpDir();
    // Listed afresh, so that the summary tells what is really on the disk and not a difference
    // worked out from the counts.
    const left = await listFiles(cacheDirectory());
    log('launcherCacheCleaner', describe(found, victims, removal, left));
    const { removed, freed } = removal;
    return { removed, freed, total: found.length, skipped: false };
  } catch (error) {
    log('launcherCacheCleaner failed', errorText(error));
    return { removed: 0, freed: 0, total: 0, skipped: true };
  }
}

/** Removes every picture, also the one for the next start. */
export async function clearAllLauncherCache() {
  try {
    const { removed, freed } = await deleteInBatches(await listFiles(cacheDirectory()));
    await cleanTmpDir();
    return { removed, freed };
  } catch {
    return { removed: 0, freed: 0 };
  }
}

export async function getLauncherCacheStats() {
  try {
    const found = await listFiles(cacheDirectory());
    const size = found.reduce((sum, file) => sum + file.size, 0);
    return { count: found.length, size, sizeDisplay: formatSize(size) };
  } catch {
    return { count: 0, size: 0, sizeDisplay: '0KB' };
  }
}

export function formatSize(bytes: number): string {
  // Put this way round, the test also catches NaN and negative numbers. Below 1 MB whole KB are
  // shown, so 1536 bytes read as 2KB; 1572864 bytes read as 1.50MB.
  if (!(bytes > 0)) return '0KB';
  return bytes < MB ? `${Math.round(bytes / KB)}KB` : `${(bytes / MB).toFixed(2)}MB`;
}

/**
 * A missing folder and a failed listing both give an empty list. Names that begin with `._` are
 * left out, so they are neither counted nor deleted.
 */
async function listFiles(directory: string): Promise<ListedFile[]> {
  try {
    if (!(await files.exists(directory))) return [];
    return (await files.list(directory)).filter(({ name }) => !name.startsWith('._'));
  } catch {
    return [];
  }
}

/**
 * Entries without an address are passed over. When the configuration can't be read the set is
 * empty, and no file is protected by its name.
 */
async function getKeepPrefixes(): Promise<Set<string>> {
  try {
    const config = await DB.get<LauncherConfig>(storageKeys.LAUNCHER_CONFIG);
    const listed = Array.isArray(config?.urls) ? config.urls.map((entry) => entry?.url) : [];
    const addresses = [...listed, config?.defaultUrl];
    return new Set(addresses.flatMap((address) => (address ? [cacheNamePrefix(address)] : [])));
  } catch {
    return new Set();
  }
}

/**
 * Of 15 files with 2 named by the configuration, 13 are candidates; the 10 oldest go and 3 stay.
 * The 5 files left are then within MAX_FILES, so the next pass looks at age. Sorting changes only
 * the new array from `filter`, not `found`.
 */
function chooseVictims(found: readonly ListedFile[], keepPrefixes: ReadonlySet<string>): ListedFile[] {
  const candidates = found.filter(({ name }) => !keepPrefixes.has(name.slice(0, PREFIX_LENGTH)));
  const victims =
    found.length > MAX_FILES
      ? candidates.sort((a, b) => a.mtime - b.mtime)
      : candidates.filter(({ mtime }) => Date.now() - mtime > MAX_AGE);
  return victims.slice(0, MAX_REMOVED);
}

/**
 * The result is dropped, so these files appear in no count and no summary.
 */
async function cleanTmpDir(): Promise<void> {
  const found = await listFiles(tmpDirectory());
  await deleteInBatches(found.filter(({ mtime }) => Date.now() - mtime > MAX_TMP_AGE));
}

async function deleteInBatches(victims: readonly ListedFile[]): Promise<Removal> {
  const removal: Removal = { removed: 0, freed: 0 };
  for (const [at, { path, name, size }] of victims.entries()) {
    // Taps and frames get their turn between the batches.
    if (at > 0 && at % BATCH === 0) await new Promise((resolve) => setTimeout(resolve, 0));
    try {
      await withTimeout(files.remove(path), REMOVE_TIMEOUT, `timeout after ${REMOVE_TIMEOUT}ms: ${name}`);
      removal.removed += 1;
      removal.freed += size;
    } catch (error) {
      removal.firstError ??= { path, name, msg: errorText(error) };
    }
  }
  return removal;
}

/**
 * Expects at least one victim for the sample path, which is the oldest file when their number was
 * the reason. `freed` is turned from bytes into MB.
 */
function describe(
  found: readonly ListedFile[],
  victims: readonly ListedFile[],
  { removed, freed, firstError }: Removal,
  left: readonly ListedFile[],
): string {
  const lines = [
    '启动图缓存清理',
    `前: ${found.length} 个 / 候选 ${victims.length} 个`,
    `删: ${removed} 个 / ${(freed / MB).toFixed(2)}MB`,
    `后: ${left.length} 个`,
    `样本路径: ${victims[0]?.path}`,
  ].join('');
  return firstError ? `${lines}\n失败原因: ${firstError.msg}\n失败路径: ${firstError.path}` : lines;
}

function log(tag: string, msg: string): void {
  sendMessage({ action: 'ACTION_RN_LOGGER', params: { tag, msg } });
}

export default { scheduleLauncherCacheClean, cleanLauncherCache };
