// All checks: types, lint, unit and screen tests, the stand-in service's tests, journeys in Chromium.
import { spawn } from 'node:child_process';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { findChromium } from './lib/chromium.mjs';
import { root } from './lib/console.mjs';
import { browserBuild, buildEnv, expoCli } from './lib/expo.mjs';

const RESULTS = join(root, 'test-results');

/** Runs a script of Node.js and answers its output whole, so that steps side by side don't mix. */
function run(args, env = {}) {
  const begun = Date.now();
  return new Promise((resolve) => {
    const child = spawn(process.execPath, args, {
      cwd: root,
      env: { ...process.env, FORCE_COLOR: '0', ...env },
    });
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
  const isOk = result.ok && passed > 0;
  total.passed += passed;
  // A step that broke before it could count is a failure too, and so is one that ran nothing.
  total.failed += failed || (isOk ? 0 : 1);
  console.log(
    `${isOk ? 'ok    ' : 'FAILED'} ${name}: ${passed} passed, ${failed} failed (${result.seconds.toFixed(0)} s)`,
  );
  if (!isOk) console.log(result.output.slice(-20000));
}

async function jest(name, args, env) {
  const file = join(RESULTS, `${name.replace(/\W+/g, '-')}.json`);
  const result = await run(
    ['node_modules/jest/bin/jest.js', ...args, '--json', `--outputFile=${file}`, '--silent'],
    env,
  );
  const counts = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : null;
  report(name, result, counts && { passed: counts.numPassedTests, failed: counts.numFailedTests });
}

const testsIn = (folder) =>
  readdirSync(join(root, folder))
    .filter((name) => name.endsWith('.test.mjs'))
    .map((name) => `${folder}/${name}`);

async function serviceTests() {
  // Releases of Node.js differ in whether they take folders, and in the report that they write unasked.
  const files = [...testsIn('dev/service'), ...testsIn('scripts/lib')];
  const result = await run(['--test', '--test-reporter=tap', ...files]);
  const count = (word) => Number(new RegExp(`^# ${word} (\\d+)`, 'm').exec(result.output)?.[1] ?? 0);
  report('stand-in service and scripts', result, { passed: count('pass'), failed: count('fail') });
}

async function check(name, ...args) {
  report(name, await run(args));
}

async function buildForBrowser() {
  const result = await run([expoCli, ...browserBuild], buildEnv);
  report('browser build', result);
  return result.ok;
}

rmSync(RESULTS, { recursive: true, force: true });
mkdirSync(RESULTS, { recursive: true });
console.log('Running types, lint, unit and screen tests, the service, the browser build and journeys ...');
const isBuilt = buildForBrowser();
await Promise.all([
  check('types', 'node_modules/typescript/bin/tsc', '--noEmit', '-p', '.'),
  check('lint', 'node_modules/@biomejs/biome/bin/biome', 'check', '.'),
  check('imports', 'scripts/checkImports.mjs'),
  check('docs/host.md', 'scripts/hostDocs.mjs', '--check'),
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
