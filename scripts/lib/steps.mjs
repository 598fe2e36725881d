// The steps of the commands that take names. These check the names first and install afterwards, which npm's
// "pre" scripts can't do.
import { spawnSync } from 'node:child_process';
import { findChromium } from './chromium.mjs';
import { root } from './console.mjs';
import { browserBuild, expo } from './expo.mjs';

/** Runs a script of Node.js, and answers its exit code. */
export const node = (args, env) =>
  spawnSync(process.execPath, args, { cwd: root, stdio: 'inherit', env: { ...process.env, ...env } })
    .status ?? 1;

/** Installs what is missing, or ends the command. */
export function prepare(...options) {
  if (node(['scripts/prepare.mjs', ...options]) !== 0) process.exit(1);
}

/** Answers Jest's exit code. */
export const jest = (args, env) => node(['node_modules/jest/bin/jest.js', ...args], env);

/** `jest` against a new browser build, or the one that WEB_BUILD names. */
export async function jestInChromium(args, env) {
  if (!process.env.WEB_BUILD) {
    console.log('Building the app for the browser ...');
    await expo(browserBuild);
  }
  return jest(args, { CHROMIUM_PATH: findChromium(), ...env });
}
