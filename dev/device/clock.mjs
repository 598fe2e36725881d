/** Timers whose time passes at once. */
export function makeClock() {
  let now = 0;
  let lastId = 0;
  let waiting = [];
  const add = (run, delay = 0, every) => {
    lastId += 1;
    waiting.push({ id: lastId, run, at: now + (Number(delay) || 0), every });
    return lastId;
  };
  const remove = (id) => {
    waiting = waiting.filter((timer) => timer.id !== id);
  };
  const timers = {
    setTimeout: (run, delay, ...args) => add(() => run(...args), delay),
    setInterval: (run, delay) => add(run, delay, Math.max(1, delay || 0)),
    requestAnimationFrame: (run) => add(() => run(now), 16),
    requestIdleCallback: (run) => add(() => run({ timeRemaining: () => 50 }), 1),
    cancelIdleCallback: remove,
    clearTimeout: remove,
    clearInterval: remove,
    cancelAnimationFrame: remove,
  };
  /** `settled` holds the time while something real, such as a request, is under way. */
  async function pass(milliseconds, settled) {
    const end = now + milliseconds;
    for (;;) {
      // Promises settle between two timers.
      await new Promise((resolve) => setImmediate(resolve));
      await settled();
      waiting.sort((a, b) => a.at - b.at || a.id - b.id);
      const [next] = waiting;
      if (!next || next.at > end) break;
      now = next.at;
      if (next.every) next.at += next.every;
      else remove(next.id);
      next.run();
    }
    now = end;
  }
  return { timers, pass, now: () => now, waiting: () => waiting.length };
}
