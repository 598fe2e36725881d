/**
 * Lays the figures out in padded columns, prints them, and then lists the details of those that
 * have any. Numbers from 100 up are shown whole, smaller ones with three digits: 152.4 becomes 152
 * and 0.5 becomes 0.500.
 */
const format = (value) => (value >= 100 ? value.toFixed(0) : value.toPrecision(3));

const HEAD = ['', 'measured', 'beside', 'times', 'goal'];

function cells({ name, value, yardstick, unit, goal }) {
  // Two empty cells take the place of a missing yardstick, so the goal stays in its column.
  const beside =
    yardstick === undefined ? ['', ''] : [`${format(yardstick)} ${unit}`, (value / yardstick).toFixed(2)];
  return [name, `${format(value)} ${unit}`.trim(), ...beside, goal ?? ''];
}

/** All figures in one table, and below it what some of them are made of. */
export function printTable(figures) {
  const lines = [HEAD, ...figures.map(cells)];
  const widths = HEAD.map((_, column) => Math.max(...lines.map((line) => line[column].length)));
  // Columns 1 to 3 hold figures and are aligned right; the name and the goal are aligned left.
  const isNumber = (column) => column > 0 && column < 4;
  for (const line of lines) {
    const padded = line.map((cell, column) =>
      isNumber(column) ? cell.padStart(widths[column]) : cell.padEnd(widths[column]),
    );
    console.log(padded.join('   ').trimEnd());
  }
  for (const { name, details } of figures) {
    if (details) console.log(`\n${name}, the largest:\n  ${details.join('\n  ')}`);
  }
}
