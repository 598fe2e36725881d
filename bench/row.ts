/** One speed figure. `bench/rows/` holds a file for each, as its default export. */
export interface BenchRow {
  name: string;
  /** The goal in words, such as "under 1 ms". */
  goal: string;
  run: () => BenchResult | Promise<BenchResult>;
}

export interface BenchResult {
  value: number;
  unit: string;
  /** What the value is compared with, measured in the same run. */
  yardstick?: number;
}

/** Milliseconds, finer than the clock that the tests' set-up puts in place of the real one. */
export const now = () => Number(process.hrtime.bigint()) / 1e6;

/** Milliseconds that one call takes, from the fastest of some rounds. */
export function timeOf(work: () => void, calls = 1000, rounds = 7): number {
  let best = Number.POSITIVE_INFINITY;
  for (let round = 0; round < rounds; round++) {
    const begun = now();
    for (let call = 0; call < calls; call++) work();
    best = Math.min(best, (now() - begun) / calls);
  }
  return best;
}
