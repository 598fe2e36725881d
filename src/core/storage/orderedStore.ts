import { SECOND } from '@/constants/time';
import { type FoundEntry, keyValueStore } from '@/core/platform/storage';

/** For each key with work under way, the end of its last operation. */
const ends = new Map<string, Promise<void>>();

/**
 * Runs the operations on one key one after the other, in the order in which they were asked for: a read
 * that follows a write sees it. Other keys don't wait.
 */
async function inOrder<Result>(keys: readonly string[], operation: () => Promise<Result>): Promise<Result> {
  const before = keys.map((key) => ends.get(key)).filter((end) => end !== undefined);
  const result = before.length > 0 ? Promise.all(before).then(operation) : operation();
  const forget = () => {
    for (const key of keys) if (ends.get(key) === end) ends.delete(key);
  };
  const end: Promise<void> = result.then(forget, forget);
  for (const key of keys) ends.set(key, end);
  return result;
}

type Change = readonly [key: string, text: string | null];

/** What the device refused to write, as one without room does; null for a removal. Reads find it here. */
const unwritten = new Map<string, string | null>();
const NEXT_TRY = 10 * SECOND;
let isWaiting = false;

function tryLater(): void {
  if (!isWaiting) setTimeout(writeAgain, NEXT_TRY);
  isWaiting = true;
}

/** The caller hears of a failure at once, and the change is written later all the same. */
const write = (changes: readonly Change[], operation: () => Promise<void>): Promise<void> =>
  inOrder(
    changes.map(([key]) => key),
    async () => {
      try {
        await operation();
        for (const [key] of changes) unwritten.delete(key);
      } catch (error) {
        for (const [key, text] of changes) unwritten.set(key, text);
        tryLater();
        throw error;
      }
    },
  );

function writeAgain(): void {
  isWaiting = false;
  for (const key of unwritten.keys()) {
    inOrder([key], async () => {
      // A newer write may have had its turn first.
      const text = unwritten.get(key);
      if (text === undefined) return;
      await (text === null ? keyValueStore.remove(key) : keyValueStore.set(key, text));
      unwritten.delete(key);
    }).catch(tryLater);
  }
}

const newest = ([key, stored]: FoundEntry): FoundEntry => {
  const text = unwritten.get(key);
  return [key, text === undefined ? stored : text];
};

/** The device's store behind `DB` and `legacyStorage`, which share some keys. */
export const orderedStore: typeof keyValueStore = {
  get: (key) => inOrder([key], async () => newest([key, await keyValueStore.get(key)])[1]),
  set: (key, text) => write([[key, text]], () => keyValueStore.set(key, text)),
  remove: (key) => write([[key, null]], () => keyValueStore.remove(key)),
  setMany: (entries) => write(entries, () => keyValueStore.setMany(entries)),
  getMany: (keys) => inOrder(keys, async () => (await keyValueStore.getMany(keys)).map(newest)),
};
