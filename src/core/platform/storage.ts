import AsyncStorage from '@react-native-async-storage/async-storage';

export type Entry = readonly [key: string, text: string];
export type FoundEntry = readonly [key: string, text: string | null];

/** The device's key-value store, which maps texts to texts; in a browser its local storage. */
export const keyValueStore = {
  /** The empty text is a value; `null` means that there is none. */
  async get(key: string): Promise<string | null> {
    // The library's `getItem` answers null for a stored empty text, `multiGet` doesn't.
    const [entry] = await keyValueStore.getMany([key]);
    return entry?.[1] ?? null;
  },
  async set(key: string, text: string): Promise<void> {
    await settle(AsyncStorage.setItem(key, text));
  },
  async remove(key: string): Promise<void> {
    await settle(AsyncStorage.removeItem(key));
  },
  async setMany(entries: readonly Entry[]): Promise<void> {
    if (entries.length > 0) await settle(AsyncStorage.multiSet(entries.map(([key, text]) => [key, text])));
  },
  async getMany(keys: readonly string[]): Promise<FoundEntry[]> {
    if (keys.length === 0) return [];
    const found = await settle(AsyncStorage.multiGet(keys));
    return found.map(([key, text]) => [key, text ?? null]);
  },
};

/** Operations on many entries fail with a list of errors; callers want one with a message. */
async function settle<Result>(operation: Promise<Result>): Promise<Result> {
  try {
    return await operation;
  } catch (failure) {
    throw Array.isArray(failure) ? failure[0] : failure;
  }
}
