// Prints the speed figures, each beside its yardstick from the same run. Goals, not gates.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import { startService } from '../dev/service/server.mjs';
import { findChromium } from '../scripts/lib/chromium.mjs';
import { fail, root } from '../scripts/lib/console.mjs';
import { buildDeviceBundle } from '../scripts/lib/deviceBundle.mjs';
import { deviceFigures } from './device/figures.mjs';
import { buildForBrowser } from './start/browserBuilds.mjs';
import { homeTimes } from './start/homeTimes.mjs';
import { loadTimes } from './start/loadTimes.mjs';
import { modulesRun } from './start/modulesRun.mjs';
import { printTable } from './table.mjs';

/**
 * Holds both builds and the results from Jest. It is removed before building and again after
 * printing, so a results file found here comes from the current run.
 */
const folder = join(root, 'build/bench');

async function startFigures(builds) {
  // Port 0 lets the system pick a free port for each service; `address` reads it back.
  const [app, oneText] = await Promise.all(
    [builds.app, builds.oneText].map((webRoot) => startService({ port: 0, webRoot, quiet: true })),
  );
  const browser = await chromium.launch({ executablePath: findChromium() });
  const address = ({ port }) => `http://127.0.0.1:${port}/`;
  try {
    // The entries are awaited one after another, so the page loads of one measurement don't slow
    // those of the next.
    return [
      ...(await loadTimes(browser, { app: address(app), oneText: address(oneText) })),
      await modulesRun(browser, address(app), builds.app),
      await homeTimes(browser, address(app)),
    ];
  } finally {
    // Also runs when a measurement throws; a browser or service left open could keep the process
    // from ending.
    await browser.close();
    await Promise.all([app.close(), oneText.close()]);
  }
}

/** The figures of `bench/rows/`, which run in Jest as the tests do. */
function codeFigures() {
  const results = join(folder, 'rows.json');
  const jest = join(root, 'node_modules/jest/bin/jest.js');
  const args = ['--expose-gc', jest, '-c', 'bench/jest.config.js', '--runInBand'];
  const env = { ...process.env, BENCH_RESULTS: results };
  // Jest's standard output is dropped and its error stream shown. Whether the results file exists
  // decides if the figures were taken, not the exit status.
  spawnSync(process.execPath, args, { cwd: root, stdio: ['ignore', 'ignore', 'inherit'], env });
  if (!existsSync(results)) fail('The figures of bench/rows/ could not be taken. The lines above say why.');
  return JSON.parse(readFileSync(results, 'utf8'));
}

rmSync(folder, { recursive: true, force: true });
console.log('Building the app for the browser and for Android ...');
/**
 * The builds may share the machine because nothing is timed yet. Measuring starts when both are
 * done.
 */
const [builds, android] = await Promise.all([
  buildForBrowser(folder),
  buildDeviceBundle('android', join(folder, 'android')),
]);
console.log('Measuring, a few minutes ...\n');
/**
 * The groups are measured in turn, never side by side, and stand in the table in this order.
 */
const figures = [
  ...(await startFigures(builds)),
  ...(await deviceFigures()),
  ...codeFigures(),
  { name: 'Android bundle', value: android.bytes / 1e6, unit: 'MB', details: android.largest.split(', ') },
];
printTable(figures);
rmSync(folder, { recursive: true, force: true });
