/**
 * A generator of numbers that gives the same row for the same seed, so that the seeded data look
 * alike after each start.
 * @param {string | number} seed
 */
export function randomFrom(seed) {
  let state = 2166136261;
  for (const char of String(seed)) {
    state = Math.imul(state ^ char.codePointAt(0), 16777619);
  }
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
  return {
    next,
    /** A whole number from `low` to `high`, both included. */
    int: (low, high) => low + Math.floor(next() * (high - low + 1)),
    /** @template T @param {readonly T[]} list @returns {T} */
    pick: (list) => list[Math.floor(next() * list.length)],
    chance: (share) => next() < share,
  };
}

/** A 24-digit id like those of a document database; the same for the same kind and number. */
export function idOf(kind, n) {
  let head = 2166136261;
  for (const char of kind) head = Math.imul(head ^ char.codePointAt(0), 16777619);
  return `${(head >>> 0).toString(16).padStart(8, '0')}${'5a6b7c8d'}${n.toString(16).padStart(8, '0')}`;
}

/** The number that `idOf` was given. */
export function numberOfId(id) {
  return Number.parseInt(String(id).slice(-8), 16);
}
