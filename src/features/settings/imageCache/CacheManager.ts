import { Record } from 'immutable';
import { DB } from '@/core/storage';

const KEY = 'CacheManager';

/** Null until it has been measured. */
export interface CacheFigures {
  cacheCount: number | null;
  /** in bytes */
  cacheSze: number | null;
  sizeDisplay: string | null;
  lastClearTime: number | null;
  /** The first check of the files' age found many of them. */
  clearPerpare: boolean | null;
  remindedCount: null;
  lastReportId: null;
}

const unknown: CacheFigures = {
  cacheCount: null,
  cacheSze: null,
  sizeDisplay: null,
  lastClearTime: null,
  clearPerpare: null,
  remindedCount: null,
  lastReportId: null,
};

/** The stored statistics of the image cache. */
export class CacheManager extends Record(unknown, KEY) {
  static delete(): Promise<unknown> {
    return DB.remove(KEY);
  }

  save(): Promise<unknown> {
    return DB.put(KEY, this.toObject());
  }

  /** This record with the stored one over it. */
  // @ts-expect-error: it takes the place of the record's own `update`
  async update(): Promise<CacheManager> {
    const stored = await DB.get<Partial<CacheFigures>>(KEY);
    return stored && typeof stored === 'object' ? this.merge(stored) : this;
  }
}
