import { storageKeys } from '@/constants/storageKeys';
import { DB } from '@/core/storage';

/** What the next start needs to know of the theme. */
export interface StoredTheme {
  theme: string;
  /** the version of the list of themes that the user has seen */
  version: number;
  theme_lv: number;
}

let lastWrite: Promise<void> = Promise.resolve();

/**
 * Stores a change of the theme. Until the app's configuration has been answered, the store knows only its
 * defaults: then what didn't change stays as the device has it. Nobody waits for this, nor for its failure.
 */
export function storeTheme(known: StoredTheme, change: Partial<StoredTheme>, isSettled: boolean): void {
  lastWrite = lastWrite.then(async () => {
    try {
      const stored = isSettled ? null : await DB.get<Partial<StoredTheme>>(storageKeys.LOCAL_THEME_V2);
      await DB.put(storageKeys.LOCAL_THEME_V2, { ...known, ...stored, ...change });
    } catch {
      // the theme is worn all the same; the next start shows the one before
    }
  });
}
