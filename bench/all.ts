import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { BenchRow } from './row';

const rows = join(__dirname, 'rows');

test('figures', async () => {
  const lines = [];
  for (const file of readdirSync(rows).sort()) {
    const { name, goal, run } = require(join(rows, file)).default as BenchRow;
    const { value, unit, yardstick } = await run();
    const beside =
      yardstick === undefined
        ? ''
        : `, beside ${format(yardstick)} ${unit} (${format(value / yardstick)} times)`;
    lines.push(`${name}: ${format(value)} ${unit}${beside}. Goal: ${goal}.`);
  }
  process.stdout.write(`\n${lines.join('\n')}\n\n`);
});

const format = (value: number) => (value >= 100 ? value.toFixed(0) : value.toPrecision(3));
