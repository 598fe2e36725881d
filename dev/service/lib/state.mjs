/**
 * Everything that the service remembers. Each feature keeps its part under a name of its own and
 * gives the function that makes it, so that a reset needs no list of features:
 *
 *     const rooms = (state) => state.part('rooms', makeRooms);
 */
export function createState() {
  const parts = new Map();
  const state = {
    /** @template T @param {string} name @param {(state: any) => T} make @returns {T} */
    part(name, make) {
      if (!parts.has(name)) parts.set(name, make(state));
      return parts.get(name);
    },
    reset: () => parts.clear(),
  };
  return state;
}

/** Fields of the app's configuration that were ordered to be otherwise. */
export const changedConfig = (state) => state.part('changedConfig', () => ({}));
