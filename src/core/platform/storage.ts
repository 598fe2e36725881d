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
    try {
      return await read(keys);
    } catch (failure) {
      if (keys.length === 1) throw failure;
      // One that can't be read counts as missing, unless that holds for all of them.
      const found = await Promise.allSettled(keys.map((key) => read([key])));
      if (found.every(({ status }) => status === 'rejected')) throw failure;
      return found.map((result, at) =>
        result.status === 'fulfilled' ? (result.value[0] as FoundEntry) : [keys[at] as string, null],
      );
    }
  },
};

/** Left to itself, the library joins the reads of a moment, and an entry that the device can't read fails them all. */
async function read(keys: readonly string[]): Promise<FoundEntry[]> {
  const reading = settle(AsyncStorage.multiGet(keys));
  AsyncStorage.flushGetRequests();
  return (await reading).map(([key, text]) => [key, text ?? null]);
}

/** Operations on many entries fail with a list of errors; callers want one with a message. */
async function settle<Result>(operation: Promise<Result>): Promise<Result> {
  try {
    return await operation;
  } catch (failure) {
    throw Array.isArray(failure) ? failure[0] : failure;
  }
}
