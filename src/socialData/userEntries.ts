import { DB } from '@/core/storage';

/**
 * Writes to a stored map from user id to that user's entry. A newer entry replaces one that still waits,
 * so that a burst of messages costs few writes and the last state is the one that stays.
 */
export function createUserEntries(storageKey: string) {
  let waiting = new Map<string, unknown>();
  let clearFirst = false;
  let isWriting = false;

  async function write(): Promise<void> {
    if (isWriting) return;
    isWriting = true;
    try {
      while (clearFirst || waiting.size > 0) {
        const stored = await DB.get<Record<string, unknown>>(storageKey);
        // What came in meanwhile goes along.
        const kept = clearFirst ? null : stored;
        const entries = waiting;
        waiting = new Map();
        clearFirst = false;
        await DB.put(storageKey, entries.size > 0 ? { ...kept, ...Object.fromEntries(entries) } : kept);
      }
    } catch {
      // the slice keeps its state and hands it over with the next change
    } finally {
      isWriting = false;
    }
  }

  return {
    save(userId: string, entry: unknown): void {
      waiting.set(userId, entry);
      void write();
    },
    /** Forgets the entries of all users. */
    clear(): void {
      waiting.clear();
      clearFirst = true;
      void write();
    },
  };
}
