/** How a request uses the response stored by an earlier, identical one. No request of the app names a policy yet. */
export const cacheType = {
  /** The stored response at once; the fresh one only replaces it, for the next request. */
  USE_LATEST: 'USE_LATEST',
  /** The stored response at once, then the fresh one. */
  DOUBLE_CB: 'DOUBLE_CB',
  /** As USE_LATEST, and nothing is sent while the stored response is younger than `cacheMap` allows. */
  ONLY_CACHE: 'ONLY_CACHE',
  NO_CACHE: 'NO_CACHE',
} as const;

export type CachePolicy = keyof typeof cacheType;

/** Request address → how long its stored response spares a request, in ms. */
export const cacheMap: ReadonlyMap<string, number> = new Map();
