/**
 * Trouble on order, so that loading and failed states can be seen and tested.
 *
 * @typedef {object} Trouble
 * @property {string} path a path, or its beginning followed by "*"
 * @property {number} [delay] milliseconds before anything happens
 * @property {number} [code] answer this result code
 * @property {string} [message] with this message
 * @property {any} [data] and this data
 * @property {number} [status] an HTTP status
 * @property {string} [raw] this text in place of JSON
 * @property {boolean} [drop] close the connection without an answer
 * @property {number} [times] how often; until cleared when left out
 */
export function createTrouble() {
  /** @type {Trouble[]} */
  let ordered = [];
  const matches = (wanted, path) =>
    wanted.endsWith('*') ? path.startsWith(wanted.slice(0, -1)) : wanted === path;
  return {
    order(trouble) {
      ordered = ordered.filter((other) => other.path !== trouble.path);
      ordered.push({ ...trouble });
    },
    clear() {
      ordered = [];
    },
    /** The trouble ordered for a path, counted as used. */
    take(path) {
      const found = ordered.find((trouble) => matches(trouble.path, path));
      if (found?.times !== undefined) {
        found.times -= 1;
        if (found.times <= 0) ordered = ordered.filter((trouble) => trouble !== found);
      }
      return found ?? null;
    },
    list: () => ordered,
  };
}
