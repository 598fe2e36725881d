import type { Middleware } from 'redux';
import type { RootState } from '@/core/store/types';
import { maskSecrets } from './maskSecrets';

/** Plain copies of slices, for as long as the slices live. */
const plainSlices = new WeakMap<object, unknown>();

/**
 * Prints each action, how long it took and the slices that it changed, without secrets. For debug builds
 * only: it copies what changed.
 */
export const logger: Middleware<{}, RootState> = (store) => (next) => (action) => {
  const before = store.getState();
  const startedAt = Date.now();
  const result = next(action);
  const duration = Date.now() - startedAt;
  const { type } = action as { type: string };
  // biome-ignore lint/suspicious/noConsole: printing is what it is for
  console.log(`${type} (${duration} ms)`, maskSecrets(action), changedSlices(before, store.getState()));
  return result;
};

function changedSlices(before: RootState, after: RootState): Record<string, unknown> {
  const names = Object.keys(after) as (keyof RootState)[];
  const changed = names.filter((name) => after[name] !== before[name]);
  return Object.fromEntries(changed.map((name) => [name, plainSlice(after[name])]));
}

function plainSlice(slice: unknown): unknown {
  if (typeof slice !== 'object' || slice === null) return slice;
  if (!plainSlices.has(slice)) plainSlices.set(slice, maskSecrets(slice));
  return plainSlices.get(slice);
}
