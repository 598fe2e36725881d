import { cacheMap, cacheType } from '@/core/api/cachePolicy';
import type { ApiResponse } from '@/core/api/callApi';
import { DB } from '@/core/storage';
import type { ApiRequest } from './request';

/** A response kept in the key-value store, under the request's key. */
export interface ApiCacheEntry {
  response: ApiResponse;
  /** ms since the epoch */
  updateAt: number;
}

/** None for a request that uses none. An entry that can't be read is as good as none. */
export async function readEntry({ key, options }: ApiRequest): Promise<ApiCacheEntry | null> {
  if (options.cache === cacheType.NO_CACHE) return null;
  try {
    const entry = await DB.get<ApiCacheEntry>(key);
    return entry?.response ? entry : null;
  } catch {
    return null;
  }
}

export function writeEntry({ key }: ApiRequest, response: ApiResponse): void {
  const entry: ApiCacheEntry = { response, updateAt: Date.now() };
  DB.put(key, entry).catch(() => {}); // the next request asks the server again
}

/** Whether the stored response spares this request. */
export function isFreshEnough({ url, options }: ApiRequest, entry: ApiCacheEntry): boolean {
  return options.cache === cacheType.ONLY_CACHE && Date.now() - entry.updateAt < (cacheMap.get(url) ?? 0);
}
