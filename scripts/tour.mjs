// Opens every screen in Chromium, in each of its faces, and keeps the screenshots to look at.
//   npm run tour -- [feature | feature/Stop ...] [--faces full,empty] [--width 320] [--locale zh-Hant-TW] [--out FOLDER]
import { spawnSync } from 'node:child_process';
import { join, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { browserBuild } from './lib/browserBuild.mjs';
import { findChromium } from './lib/chromium.mjs';
import { fail, root } from './lib/console.mjs';

const text = { type: 'string' };
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { faces: text, width: text, locale: text, out: text },
});
const out = resolve(values.out ?? join(root, 'test-results/tour'));
const tour = {
  names: positionals,
  faces: values.faces?.split(','),
  width: Number(values.width) || undefined,
  out,
};

const node = (args, env) =>
  spawnSync(process.execPath, args, { cwd: root, stdio: 'inherit', env: { ...process.env, ...env } }).status;

if (!process.env.WEB_BUILD && node(browserBuild.args, browserBuild.env) !== 0)
  fail('The browser build failed.');
const status = node(
  [join(root, 'node_modules/jest/bin/jest.js'), '-c', 'e2e/tour/jest.config.js', '--noStackTrace'],
  {
    CHROMIUM_PATH: findChromium(),
    LOCALE: values.locale,
    TOUR: JSON.stringify(tour),
  },
);
console.log(`Screenshots and contact sheets: ${out}`);
process.exit(status ?? 1);
