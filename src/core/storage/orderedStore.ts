import { keyValueStore } from '@/core/platform/storage';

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

/** The device's store behind `DB` and `legacyStorage`, which share some keys. */
export const orderedStore: typeof keyValueStore = {
  get: (key) => inOrder([key], () => keyValueStore.get(key)),
  set: (key, text) => inOrder([key], () => keyValueStore.set(key, text)),
  remove: (key) => inOrder([key], () => keyValueStore.remove(key)),
  setMany: (entries) =>
    inOrder(
      entries.map(([key]) => key),
      () => keyValueStore.setMany(entries),
    ),
  getMany: (keys) => inOrder(keys, () => keyValueStore.getMany(keys)),
};
