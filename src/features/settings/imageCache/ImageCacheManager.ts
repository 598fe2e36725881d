import { type CacheFigures, CacheManager } from './CacheManager';

let instance: Promise<ImageCacheManager> | undefined;

/** Holds the one record of statistics and saves each change of it. */
export class ImageCacheManager {
  static getInstance(): Promise<ImageCacheManager> {
    instance ??= new CacheManager()
      .update()
      .catch(() => new CacheManager())
      .then((record) => new ImageCacheManager(record));
    return instance;
  }

  private constructor(public record: CacheManager) {}

  setParams(figures: Partial<CacheFigures> = {}): void {
    this.record = this.record.merge(figures);
    this.record.save().catch(() => {});
  }

  clearCache(): void {
    this.setParams({ cacheCount: 0, cacheSze: 0, sizeDisplay: '0KB', lastClearTime: Date.now() });
  }
}
