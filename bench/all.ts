import { readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { BenchRow } from './row';

const rows = join(__dirname, 'rows');

/** `bench/run.mjs` reads the results and prints them. */
test('figures', async () => {
  const figures = [];
  for (const file of readdirSync(rows).sort()) {
    if (!file.endsWith('.ts')) continue;
    const { name, goal, run } = require(join(rows, file)).default as BenchRow;
    figures.push({ name, goal, ...(await run()) });
  }
  writeFileSync(process.env.BENCH_RESULTS!, JSON.stringify(figures));
});
