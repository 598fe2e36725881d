import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { fail, root } from './console.mjs';

export const expoCli = join(root, 'node_modules/expo/bin/cli');

/** What the bundler is asked for the browser build that journeys and the tour run against. */
export const browserBuild = ['export', '-p', 'web', '--output-dir', 'build/web'];

/** What ".env" files hold is meant for a start on this computer, and has no place in a build. */
export const buildEnv = { NODE_ENV: 'production', EXPO_NO_TELEMETRY: '1', EXPO_NO_DOTENV: '1' };

/** Runs the bundler's command line. A build that fails ends the command with the lines that say why. */
export function expo(args, env = {}) {
  const child = spawn(process.execPath, [expoCli, ...args], {
    cwd: root,
    stdio: ['ignore', 'pipe', 'pipe'],
    env: { ...process.env, ...buildEnv, ...env },
  });
  let log = '';
  const keep = (chunk) => {
    log += chunk;
  };
  child.stdout.on('data', keep);
  child.stderr.on('data', keep);
  return new Promise((resolve) => {
    child.on('exit', (code) => {
      if (code !== 0) fail(`${log.slice(-6000)}\n"expo ${args[0]}" failed. The lines above say why.`);
      resolve();
    });
  });
}
