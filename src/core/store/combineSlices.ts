import type { UnknownAction } from 'redux';
import type { StoreAction } from './actions';
import type { SliceReducer } from './createReducer';

// biome-ignore lint/suspicious/noExplicitAny: a reducer takes and gives its state, so no other type fits them all
type SliceTable = { readonly [key: string]: SliceReducer<any> };
type StateOf<Slices extends SliceTable> = { readonly [Key in keyof Slices]: ReturnType<Slices[Key]> };

/**
 * One reducer over all slices. An action reaches only the slices that name its type, so that its cost
 * does not grow with their number, and the state stays the same object when none of them changed.
 */
export function combineSlices<Slices extends SliceTable>(slices: Slices) {
  const listeners = new Map<string, string[]>();
  for (const [key, reducer] of Object.entries(slices)) {
    for (const type of Object.keys(reducer.handlers)) {
      const keys = listeners.get(type);
      if (keys) keys.push(key);
      else listeners.set(type, [key]);
    }
  }

  const start = (given: Partial<StateOf<Slices>> = {}): StateOf<Slices> => {
    const state: Record<string, unknown> = {};
    for (const [key, reducer] of Object.entries(slices)) {
      state[key] = reducer((given as Record<string, unknown>)[key], { type: '@@start' });
    }
    return state as StateOf<Slices>;
  };

  const rootReducer = (
    state: StateOf<Slices> | undefined,
    action: StoreAction | UnknownAction,
  ): StateOf<Slices> => {
    if (state === undefined) return start();
    const keys = listeners.get(action.type);
    if (!keys) return state;
    let next: Record<string, unknown> | undefined;
    for (const key of keys) {
      const before = state[key];
      const after = slices[key]!(before, action);
      if (after !== before) {
        next ??= { ...state };
        next[key] = after;
      }
    }
    return next ? (next as StateOf<Slices>) : state;
  };

  return { rootReducer, start };
}
