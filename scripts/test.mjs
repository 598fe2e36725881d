// All checks: types, lint, unit and screen tests, the stand-in service's tests, journeys in Chromium.
import { spawn } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { findChromium } from './lib/chromium.mjs';
import { root } from './lib/console.mjs';
import { browserBuild, expoCli } from './lib/expo.mjs';

const RESULTS = join(root, 'test-results');
const bin = (name) => join(root, 'node_modules/.bin', name);

/** Runs a command and answers its output whole, so that steps side by side don't mix. */
function run(command, args, env = {}) {
  const begun = Date.now();
  return new Promise((resolve) => {
    const child = spawn(command, args, { cwd: root, env: { ...process.env, FORCE_COLOR: '0', ...env } });
    let output = '';
    const keep = (chunk) => {
      output += chunk;
    };
    child.stdout.on('data', keep);
    child.stderr.on('data', keep);
    child.on('error', (error) => resolve({ ok: false, output: String(error), seconds: 0 }));
    child.on('exit', (code) => resolve({ ok: code === 0, output, seconds: (Date.now() - begun) / 1000 }));
  });
}

const total = { passed: 0, failed: 0 };

function report(name, result, counts) {
  const { passed, failed } = counts ?? { passed: result.ok ? 1 : 0, failed: result.ok ? 0 : 1 };
  total.passed += passed;
  // A step that broke before it could count is a failure too.
  total.failed += failed || (result.ok ? 0 : 1);
  console.log(
    `${result.ok ? 'ok    ' : 'FAILED'} ${name}: ${passed} passed, ${failed} failed (${result.seconds.toFixed(0)} s)`,
  );
  if (!result.ok) console.log(result.output.slice(-20000));
}

async function jest(name, args, env) {
  const file = join(RESULTS, `${name.replace(/\W+/g, '-')}.json`);
  const result = await run(bin('jest'), [...args, '--json', `--outputFile=${file}`, '--silent'], env);
  const counts = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : null;
  report(name, result, counts && { passed: counts.numPassedTests, failed: counts.numFailedTests });
}

async function serviceTests() {
  const result = await run(process.execPath, ['--test', 'dev/service/', 'scripts/lib/']);
  const count = (word) => Number(new RegExp(`^# ${word} (\\d+)`, 'm').exec(result.output)?.[1] ?? 0);
  report('stand-in service and scripts', result, { passed: count('pass'), failed: count('fail') });
}

async function check(name, command, args) {
  report(name, await run(command, args));
}

async function buildForBrowser() {
  const result = await run(process.execPath, [expoCli, ...browserBuild], { EXPO_NO_TELEMETRY: '1' });
  report('browser build', result);
  return result.ok;
}

rmSync(RESULTS, { recursive: true, force: true });
mkdirSync(RESULTS, { recursive: true });
console.log('Running types, lint, unit and screen tests, the service, the browser build and journeys ...');
const isBuilt = buildForBrowser();
await Promise.all([
  check('types', bin('tsc'), ['--noEmit', '-p', '.']),
  check('lint', bin('biome'), ['check', '.']),
  check('imports', process.execPath, ['scripts/checkImports.mjs']),
  check('docs/host.md', process.execPath, ['scripts/hostDocs.mjs', '--check']),
  jest('unit and screen tests', []),
  serviceTests(),
]);
if (await isBuilt) {
  const env = { CHROMIUM_PATH: findChromium() };
  await jest('journeys in Chromium', ['-c', 'e2e/jest.config.js'], env);
  await jest('tour of every screen', ['-c', 'e2e/tour/jest.config.js'], env);
}
if (total.failed > 0) console.log('Screenshots of failed journeys are in test-results/.');
console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exit(total.failed > 0 ? 1 : 0);
