// The steps of the commands that take names. These check the names first and install afterwards, which npm's
// "pre" scripts can't do.
import { spawnSync } from 'node:child_process';
import { browserBuild } from './browserBuild.mjs';
import { findChromium } from './chromium.mjs';
import { fail, root } from './console.mjs';

const node = (args, env) =>
  spawnSync(process.execPath, args, { cwd: root, stdio: 'inherit', env: { ...process.env, ...env } })
    .status ?? 1;

/** Installs what is missing, or ends the command. */
export function prepare(...options) {
  if (node(['scripts/prepare.mjs', ...options]) !== 0) process.exit(1);
}

/** Answers Jest's exit code. */
export const jest = (args, env) => node(['node_modules/jest/bin/jest.js', ...args], env);

/** The same against a new browser build, or the one that WEB_BUILD names. */
export function jestInChromium(args, env) {
  if (!process.env.WEB_BUILD && node(browserBuild.args, browserBuild.env) !== 0)
    fail('The browser build failed.');
  return jest(args, { CHROMIUM_PATH: findChromium(), ...env });
}
