import { Set as ImmutableSet } from 'immutable';
import { DB } from '@/core/storage';

const IDS = 'ignoreRecommendList';
const LAST_TIME = 'ignoreRecommendListLastTime';

/** Nobody waits for these writes: the store already has the new list. */
const write = (key: string, value: unknown) => void DB.put(key, value).catch(() => {});

export const storeIgnoreList = (ids: ImmutableSet<string>): void => write(IDS, ids.toArray());

/** When the list last began anew. */
export const storeIgnoreListTime = (): void => write(LAST_TIME, String(Date.now()));

/** Nothing stored, and nothing readable, is an empty list. */
export async function loadIgnoreList(): Promise<ImmutableSet<string>> {
  const ids = await DB.get(IDS).catch(() => null);
  return ImmutableSet<string>(Array.isArray(ids) ? ids : []);
}
