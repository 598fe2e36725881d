import { spawn } from 'node:child_process';
import { once } from 'node:events';
import test from 'node:test';
import { root } from './console.mjs';
import { freePorts, isTaken } from './ports.mjs';

const options = { skip: process.platform === 'win32', timeout: 20_000 };
test('the app ends when npm has been ended', options, async (context) => {
  const [port, service] = await freePorts([18080, 18090]);
  const command = `node scripts/start.mjs --port ${port} --service ${service}; :`;
  const env = { ...process.env, npm_lifecycle_event: 'start' };
  // As npm does it: by a shell, which alone hears of a SIGTERM.
  const shell = spawn(command, { cwd: root, env, shell: true, detached: true });
  const ended = once(shell, 'close');
  context.signal.addEventListener('abort', () => process.kill(-shell.pid));
  while (!(await isTaken(service))) await new Promise((again) => setTimeout(again, 100));
  shell.kill();
  await ended;
  for (const each of [service, port]) {
    while (await isTaken(each)) await new Promise((again) => setTimeout(again, 100));
  }
});
