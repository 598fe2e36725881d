import { DAY } from '@/constants/time';
import { imageCacheFiles as disk } from '@/core/platform/imageCacheFiles';
import type { CacheEntry } from '@/core/platform/imageCacheFilesTypes';
import { DB } from '@/core/storage';
import { whenIdle } from '@/core/utils/whenIdle';
import type { CacheFigures } from './CacheManager';
import { ImageCacheManager } from './ImageCacheManager';

export const imageCacheKeys = {
  count: 'rnImageCacheCount',
  size: 'rnImageCacheSize',
  sizeDisplay: 'rnImageCacheSizeDisplay',
  lastClearTime: 'rnImageCacheClearLastTime',
  prepareClear: 'rnImageCachePerpareClear',
} as const;

/** From so many files on the cache counts as full. */
export const FULL_COUNT = 10_000;
const PREPARE_COUNT = 5000;
const MAX_AGE = 30 * DAY;
/** Files asked about at once; taps and frames get their turn in between. */
const SLICE = 100;
const KB = 1024;
const MB = KB * KB;

const statusOf = (path: string) => disk.status(path).catch(() => null);
const keep = (key: string, value: number | string) => DB.put(key, String(value)).catch(() => {});
const pause = () => new Promise((resolve) => setTimeout(resolve, 0));

/** Kilobytes are cut off, not rounded. */
export const formatCacheSize = (bytes: number): string =>
  bytes < MB ? `${Math.trunc(bytes / KB)}KB` : `${(bytes / MB).toFixed(2)}MB`;

class CacheTool {
  private listing?: readonly CacheEntry[];
  private size = 0;

  async getFilesCount(path = disk.directory()): Promise<number> {
    if ((await statusOf(path))?.type !== 'directory') return 0;
    const count = await this.lstatCount(path);
    this.updateImageCacheManager({ cacheCount: count });
    await keep(imageCacheKeys.count, count);
    return count;
  }

  /** Counts by names alone. */
  async lstatCount(path: string): Promise<number> {
    if (typeof path !== 'string') throw Object.assign(new TypeError('Invalid path'), { code: 'EINVAL' });
    return (await disk.names(path)).length;
  }

  /** All files below the path, in the order of their directories. */
  async getFiles(path = disk.directory()): Promise<CacheEntry[]> {
    const entry = await statusOf(path);
    if (entry?.type !== 'directory') return entry ? [entry] : [];
    const names = await disk.names(path);
    const found: CacheEntry[] = [];
    for (let from = 0; from < names.length; from += SLICE) {
      if (from > 0) await pause();
      const slice = names.slice(from, from + SLICE).map((name) => this.getFiles(`${path}/${name}`));
      for (const entries of await Promise.all(slice)) for (const file of entries) found.push(file);
    }
    return found;
  }

  async getCacheSize(): Promise<number> {
    const listing = await this.getFiles();
    this.listing = listing;
    if (listing.length === 0) return 0;
    const size = listing.reduce((sum, file) => sum + file.size, 0);
    await this.keepSize(size);
    return size;
  }

  async getCacheSizeFormat(): Promise<string> {
    const sizeDisplay = formatCacheSize(await this.getCacheSize());
    this.updateImageCacheManager({ sizeDisplay });
    await keep(imageCacheKeys.sizeDisplay, sizeDisplay);
    return sizeDisplay;
  }

  /** Never fails. */
  async clearCache(): Promise<void> {
    if (await disk.clear().catch(() => false)) this.getCacheManager().then((manager) => manager.clearCache());
    await keep(imageCacheKeys.count, '');
  }

  /** Removes old pictures, at most once in thirty days. No screen starts it. */
  clearCacheRegular(): void {
    whenIdle(() => this.clearByAge().catch(() => {}));
  }

  async clearCacheWithFiles(listing: readonly CacheEntry[], now: number): Promise<void> {
    let cleared = 0;
    for (const { path, size, lastModified } of listing) {
      if (lastModified >= now - MAX_AGE) continue;
      cleared += await disk.remove(path).then(
        () => size,
        () => 0,
      );
    }
    if (this.size) await this.keepSize(this.size - cleared);
    this.updateImageCacheManager({ lastClearTime: now });
    await keep(imageCacheKeys.lastClearTime, now);
  }

  getCacheManager(): Promise<ImageCacheManager> {
    return ImageCacheManager.getInstance();
  }

  updateImageCacheManager(figures: Partial<CacheFigures>): void {
    this.getCacheManager().then((manager) => manager.setParams(figures));
  }

  private async clearByAge(): Promise<void> {
    const last = Number(await DB.get(imageCacheKeys.lastClearTime));
    const now = Date.now();
    if (!last) {
      const isLarge = (await this.getFilesCount()) >= PREPARE_COUNT;
      this.updateImageCacheManager(isLarge ? { clearPerpare: true } : { lastClearTime: now });
    } else if (now - last >= MAX_AGE) {
      if (!this.listing) await this.getCacheSize();
      await this.clearCacheWithFiles(this.listing ?? [], now);
    }
  }

  private keepSize(size: number): Promise<unknown> {
    this.size = size;
    this.updateImageCacheManager({ cacheSze: size });
    return keep(imageCacheKeys.size, size);
  }
}

/** Measures and empties the directory of the cached image view. */
export const ImageCacheTool = new CacheTool();

/** The stored number of files, or else a fresh one. */
export async function readCacheCount(): Promise<{ count: number; isFresh: boolean }> {
  const stored = Number(await DB.get(imageCacheKeys.count));
  return stored
    ? { count: stored, isFresh: false }
    : { count: await ImageCacheTool.getFilesCount(), isFresh: true };
}
