/*
 * Writes 1,000 small values, then reads them all straight from the key-value store and again
 * through DB. The ratio of the two times is what DB adds to a read.
 */
import { perfReporter } from '@/core/perf/perfReporter';
import { keyValueStore } from '@/core/platform/storage';
import { DB } from '@/core/storage';
import { type BenchRow, now } from '../row';

const keys = Array.from({ length: 1000 }, (_, index) => `bench-${index}`);

/** Milliseconds to read every key once, from the fastest of some rounds. */
async function timeOfReads(read: (key: string) => Promise<unknown>): Promise<number> {
  let best = Number.POSITIVE_INFINITY;
  for (let round = 0; round < 15; round++) {
    const begun = now();
    // One read ends before the next begins, so the time is that of single reads and not of a
    // parallel burst.
    for (const key of keys) await read(key);
    best = Math.min(best, now() - begun);
  }
  return best;
}

const row: BenchRow = {
  name: '1,000 storage reads through DB, telemetry off, beside the bare store',
  goal: 'at most 3 times',
  async run() {
    // Comes before the reads, so that they run with telemetry off.
    perfReporter.applyRemoteConfig(undefined);
    await DB.multiSet(keys.map((key, index) => [key, { index }]));
    return {
      yardstick: await timeOfReads(keyValueStore.get),
      value: await timeOfReads((key) => DB.get(key)),
      unit: 'ms',
    };
  },
};
export default row;
