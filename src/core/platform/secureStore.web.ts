import type { SecureStore } from './secureStoreTypes';

/**
 * A browser has no secure store. This stand-in is NOT secure: it keeps the texts readable, in memory and
 * for as long as the tab is open, so that one-tap login can be tried against the stand-in service.
 */
const memory = new Map<string, string>();
const PREFIX = 'secure:';

function tab(): Storage | undefined {
  try {
    return globalThis.sessionStorage;
  } catch {
    return undefined; // refused by the browser's settings
  }
}

export const secureStore: SecureStore = {
  async get(key) {
    return memory.get(key) ?? tab()?.getItem(PREFIX + key) ?? null;
  },
  async set(key, text) {
    memory.set(key, text);
    tab()?.setItem(PREFIX + key, text);
  },
  async remove(key) {
    memory.delete(key);
    tab()?.removeItem(PREFIX + key);
  },
};
